/*
 * Draws one tier as a card with a coloured band, and the dragons in it as cells of a wrapping
 * grid. The band's ink is derived from the tier's colour. Each cell takes its width from the
 * number of columns and opens the dragon's page at a tap. Its head falls back on `DragonThumb`
 * when there is no picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { BREED_ICON, COULEUR_RARETE, type DragonCatalogue, hasDragonImage } from '@/data/dragons';
import { COULEUR_TIER, type Tier } from '@/data/tiers';
import { useT } from '@/i18n/intl';
import { Card, Press, Txt } from '@/ui';
import { encreSur } from '@/ui/encre';
import { Image } from '@/ui/Image';
import { F, R } from '@/ui/theme';
import { DragonThumb } from './DragonThumb';
import { BREEDS, HEADS } from './images';
import { NomSerre } from './NomSerre';
import { useNomDragon } from './useNomDragon';

/** A tier and its dragons, which are `CaseDragon`s. */
export function BlocTier({ tier, children }: { tier: Tier; children?: ReactNode }) {
  const { t } = useT();
  const couleur = COULEUR_TIER[tier];
  const encre = encreSur(couleur);
  return (
    <Card pad={0} style={styles.carte}>
      <View accessibilityRole="header" style={[styles.bandeau, { backgroundColor: couleur }]}>
        <Txt color={encre} style={styles.lettre}>
          {tier}
        </Txt>
        <Txt color={encre} style={styles.label}>
          {t(`tier.label.${tier}`)}
        </Txt>
      </View>
      <View style={styles.corps}>{children}</View>
    </Card>
  );
}

/**
 * The column count is passed to every cell, since a cell can't learn it from the block around it.
 */
type PropsCase = {
  d: DragonCatalogue;
  /** Cells in a row. */
  colonnes: number;
  /**
   * Small line under the name; absent or empty, it takes no room.
   */
  note?: string;
};

export function CaseDragon({ d, colonnes, note }: PropsCase) {
  const { t } = useT();
  const nommer = useNomDragon();
  const nom = nommer(d.id);
  // The width is a share of the row: 4 columns give 25%. The space between cells is padding inside
  // that width; a column gap would come on top of the 100% and push the last cell to the next row.
  // The label speaks the breed too, which is otherwise shown just by the small icon.
  return (
    <View style={[styles.case, { width: `${100 / colonnes}%` }]}>
      <Press
        accessibilityRole="link"
        accessibilityLabel={`${nom}, ${t(`common.breed.${d.breed}`)}`}
        style={styles.dragon}
        onPress={() => ouvrir(`/dragon/${d.id}`)}
      >
        <View style={styles.tete}>
          <Tete d={d} />
          <Image source={BREEDS[BREED_ICON[d.breed]]} contentFit="contain" style={styles.race} />
        </View>
        <NomSerre center style={styles.nom}>
          {nom}
        </NomSerre>
        {!!note && (
          <Txt center c="faint" style={styles.note}>
            {note}
          </Txt>
        )}
      </Press>
    </View>
  );
}

/** A dragon's head over a glow in the colour of its rarity, as large as its parent. */
function Tete({ d }: { d: DragonCatalogue }) {
  // Both the catalogue's check and the table of heads must agree on a picture. Otherwise
  // `DragonThumb` is drawn without a size, so it fills the same square.
  const tete = hasDragonImage(d.id) ? HEADS[d.id] : undefined;
  if (!tete) return <DragonThumb d={d} />;
  return (
    <>
      <View style={[styles.lueur, { boxShadow: `0 5px 12px ${COULEUR_RARETE[d.rarity]}55` }]} />
      <Image source={tete} contentFit="contain" transition={120} style={StyleSheet.absoluteFill} />
    </>
  );
}

/**
 * `tete` needs its aspect ratio: the glow, the head and the breed icon are placed absolutely and
 * give it no height of their own.
 */
const styles = StyleSheet.create({
  carte: { overflow: 'hidden' },
  bandeau: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  lettre: { fontFamily: F.xb, fontSize: 32, lineHeight: 34 },
  label: {
    flexShrink: 1,
    fontFamily: F.b,
    fontSize: 11,
    lineHeight: 14,
    letterSpacing: 0.4,
    textTransform: 'uppercase',
  },
  corps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 6, paddingVertical: 16 },
  case: { paddingHorizontal: 6 },
  dragon: { alignItems: 'center', gap: 5 },
  tete: { width: '100%', aspectRatio: 1 },
  lueur: {
    position: 'absolute',
    top: '9%',
    right: '9%',
    bottom: '9%',
    left: '9%',
    borderRadius: R.pill,
    pointerEvents: 'none',
  },
  race: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20 },
  nom: { fontFamily: F.sb, fontSize: 11.5, lineHeight: 14 },
  note: { fontFamily: F.m, fontSize: 10.5, lineHeight: 13, fontVariant: ['tabular-nums'] },
});
