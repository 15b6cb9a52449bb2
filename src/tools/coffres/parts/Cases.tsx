/*
 * Draws a box for each slot of a chest, with a bar of the rarity shares, its legend and a line for
 * the odds of a single dragon. Bar, legend and lines all pass through presentes, so they show the
 * same order and leave out what a slot can't give. The "sides" slot gets one box though it stands
 * for two rewards.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { pourcentage } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Point } from '@/ui/Point';
import { alpha, R, useTheme } from '@/ui/theme';
import { num } from '../calcul';
import { type Coffre, type ParRarete, RARITIES } from '../chances';

const RARITY_KEY = {
  rare: 'common.rarity.Rare',
  epic: 'common.rarity.Epic',
  legendary: 'common.rarity.Legendary',
} as const;
/**
 * Shared by the bar and the legend's dots, which is what ties a segment to its label; they don't
 * vary with the theme.
 */
const COULEURS = { rare: '#4A7BC8', epic: '#8E44AD', legendary: '#B8862F' };

/**
 * Goes by the order of RARITIES, not that of the object's keys. A missing rarity counts as 0 and
 * is dropped, so the premium chest starts at epic.
 */
const presentes = (valeurs: ParRarete) =>
  RARITIES.map((rarete) => ({ rarete, valeur: valeurs[rarete] ?? 0 })).filter(({ valeur }) => valeur > 0);

/** The rewards of one opening, each with its odds. */
export function Cases({ coffre }: { coffre: Coffre }) {
  const { t, locale } = useT();
  const { trait } = useTheme();
  return coffre.slots.map(({ slot, rarity, perDragon, count }) => (
    <View key={slot} style={[styles.case, { borderColor: trait }]}>
      <Etiquette>{t(`coffres.slot.${slot}`)}</Etiquette>
      <BarreRarete parts={rarity} />
      {presentes(perDragon).map(({ rarete, valeur }) => (
        <Txt key={rarete} v="small" c="dim">
          {t('coffres.perDragonLine', {
            pct: num(valeur, locale),
            rarity: t(RARITY_KEY[rarete]),
            n: count[rarete] ?? 0,
          })}
        </Txt>
      ))}
    </View>
  ));
}

/**
 * The shares serve directly as widths, so they must add up to 100 to fill the bar: 65, 25 and 10
 * for a middle slot. With less, the tinted background would show at the end.
 */
function BarreRarete({ parts }: { parts: ParRarete }) {
  const { t, locale } = useT();
  const { rgb, sombre } = useTheme();
  return (
    <>
      <View style={[styles.barre, { backgroundColor: alpha(rgb.ink, sombre ? 0.14 : 0.06) }]}>
        {presentes(parts).map(({ rarete, valeur }) => (
          <View key={rarete} style={{ width: `${valeur}%`, backgroundColor: COULEURS[rarete] }} />
        ))}
      </View>
      <View style={styles.legende}>
        {presentes(parts).map(({ rarete, valeur }) => (
          <View key={rarete} style={styles.entree}>
            <Point couleur={COULEURS[rarete]} taille={8} />
            <Txt v="smallB">{`${pourcentage(num(valeur, locale), locale)} ${t(RARITY_KEY[rarete])}`}</Txt>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The segments have square corners; barre's hidden overflow gives the bar its round ends.
 */
const styles = StyleSheet.create({
  case: { gap: 8, padding: 12, borderRadius: R.row, borderWidth: 1 },
  barre: { height: 12, flexDirection: 'row', borderRadius: 6, overflow: 'hidden' },
  legende: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 2 },
  entree: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
