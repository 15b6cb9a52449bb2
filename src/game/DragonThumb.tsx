/*
 * Shows a dragon's picture in a tinted frame, or a medallion with its initials when no picture is
 * found. The frame follows the given size or fills its parent, and the medallion derives its own
 * diameter and text size from that same size. Both take their colour from the rarity.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borner } from '@/core/borner';
import { couleurRarete, type DragonCatalogue, hasDragonImage } from '@/data/dragons';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { encreSur } from '@/ui/encre';
import { Image } from '@/ui/Image';
import { F, R } from '@/ui/theme';
import { HEADS } from './images';
import { initiales } from './initiales';

type Props = {
  /**
   * Asks for little of the catalogue's type and takes the rarity as a plain string, so that other
   * records with these fields fit as well.
   */
  d: Pick<DragonCatalogue, 'id' | 'nameFr'> & { rarity: string };
  /** Without a size it fills its parent. */
  taille?: number;
  /**
   * A circle by default; `false` gives the corners of a row.
   */
  rond?: boolean;
  /** Says under a medallion that the picture is still to come. */
  label?: boolean;
  /**
   * Comes last in the style list, so it can override the frame's size, corners and tint.
   */
  style?: StyleProp<ViewStyle>;
};

/** A dragon's head on the tint of its rarity; its initials while there is no picture of it. */
export function DragonThumb({ d, taille, rond = true, label = false, style }: Props) {
  const { tc } = useT();
  const cote = taille ?? '100%';
  const tete = hasDragonImage(d.id) ? HEADS[d.id] : undefined;
  // The suffix `22` is a hexadecimal alpha of about 13%, which holds just for a colour of "#" and
  // six digits.
  const cadre = {
    width: cote,
    height: cote,
    borderRadius: rond ? R.pill : R.row,
    backgroundColor: `${couleurRarete(d.rarity)}22`,
  } as const;
  return (
    <View style={[styles.cadre, cadre, style]}>
      {tete ? (
        <Image
          source={tete}
          contentFit="contain"
          transition={120}
          accessibilityLabel={tc(`dragon.${d.id}.name`, d.nameFr)}
          style={styles.tete}
        />
      ) : (
        <Medaillon d={d} taille={taille} label={label} />
      )}
    </View>
  );
}

function Medaillon({ d, taille, label }: Pick<Props, 'd' | 'taille' | 'label'>) {
  const { t } = useT();
  const couleur = couleurRarete(d.rarity);
  // A little under half the frame, kept between 26 and 60: a size of 40 gives 18.4 and so 26, 100
  // gives 46, 200 gives 92 and so 60. Without a size there is nothing to measure from, hence 44.
  const diametre = taille ? borner(taille * 0.46, 26, 60) : 44;
  const cercle = {
    width: diametre,
    height: diametre,
    backgroundColor: couleur,
    boxShadow: `0 6px 16px ${couleur}66`,
  };
  // Never under 11: a circle of 26 would give 9.36. The text ignores the system's font scaling,
  // because the circle doesn't grow with it.
  const texte = Math.max(11, diametre * 0.36);
  return (
    <>
      <View style={[styles.medaillon, cercle]}>
        <Txt color={encreSur(couleur)} maxFontSizeMultiplier={1} size={texte} style={styles.initiales}>
          {initiales(d.nameFr)}
        </Txt>
      </View>
      {label && (
        <Txt center color={couleur} style={styles.label}>
          {t('dragon.img.soon')}
        </Txt>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cadre: { alignItems: 'center', justifyContent: 'center', gap: 8, overflow: 'hidden' },
  tete: { width: '100%', height: '100%' },
  medaillon: { alignItems: 'center', justifyContent: 'center', borderRadius: R.pill },
  initiales: { fontFamily: F.serif, letterSpacing: 0.5 },
  label: { fontFamily: F.b, fontSize: 10.5, lineHeight: 14, letterSpacing: 1, textTransform: 'uppercase' },
});
