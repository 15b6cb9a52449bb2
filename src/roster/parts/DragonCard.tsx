/*
 * Draws one card of the pit: a medallion with its badges, the name, the breed with its role, and a
 * row of troop affinities. A press anywhere on it opens the dragon's page. The card is memoized on
 * the catalogue entry and the `owned` flag, so a list can draw again without redrawing cards whose
 * two props are the same.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { ouvrir } from '@/core/liens';
import { BREED_ICON, COULEUR_RARETE, type DragonCatalogue, isAvailable, isNewDragon } from '@/data/dragons';
import { affinityOf, TROUPES } from '@/data/troupes';
import { DragonThumb } from '@/game/DragonThumb';
import { BREEDS } from '@/game/images';
import { NomSerre } from '@/game/NomSerre';
import { useNomDragon } from '@/game/useNomDragon';
import { jour } from '@/i18n/date';
import { useT } from '@/i18n/intl';
import { deuxPoints, motEntier } from '@/i18n/typographie';
import { Card, Icon, Press, Txt } from '@/ui';
import { encreSur } from '@/ui/encre';
import { Image } from '@/ui/Image';
import { F, R, useTheme } from '@/ui/theme';

/** No emoji stands for a siege: its catapult is drawn. */
const SIGNES = { cavalerie: '🐎', arc: '🏹', piquier: '🗡', bouclier: '🛡', siege: null };

/**
 * Keyed by the results of `affinityOf`. Neutral has no tint, and its chip is faded as well by
 * `styles.neutre`.
 */
const TEINTES = { green: 'rgba(46,158,91,.18)', red: 'rgba(212,73,31,.16)', neutral: 'transparent' };

/** One dragon of the pit. */
export const DragonCard = memo(function DragonCard({ d, owned }: { d: DragonCatalogue; owned: boolean }) {
  const { t } = useT();
  // The hook returns a naming function, called at once for this dragon. The result is both the
  // visible name and the label of the link.
  const nom = useNomDragon()(d.id);
  return (
    <Press
      echelle={0.975}
      accessibilityRole="link"
      accessibilityLabel={nom}
      onPress={() => ouvrir(`/dragon/${d.id}`)}
      style={styles.place}
    >
      <Card pad={12} style={styles.carte}>
        <Medaillon d={d} owned={owned} />
        <NomSerre center numberOfLines={2} size={16} largeur={13} style={styles.nom}>
          {nom}
        </NomSerre>
        <View style={styles.race}>
          <Image source={BREEDS[BREED_ICON[d.breed]]} style={styles.icone} />
          <Txt center v="caption" c="faint" numberOfLines={2} style={styles.texteRace}>
            {motEntier(t(`common.breed.${d.breed}`))} · {motEntier(t(`common.breedRole.${d.breed}`))}
          </Txt>
        </View>
        <Affinites d={d} />
      </Card>
    </Press>
  );
});

/**
 * The round portrait and the badges laid over it. The badges are siblings of the disc, not
 * children, because the disc clips whatever leaves its circle.
 */
function Medaillon({ d, owned }: { d: DragonCatalogue; owned: boolean }) {
  const { t, locale } = useT();
  const { vert, surface } = useTheme();
  // The rarity colour serves the ring and the labels. With `1f` added it becomes the disc's fill
  // at about 12 % opacity (31 of 255).
  const couleur = COULEUR_RARETE[d.rarity];
  // Before release the portrait is dimmed. The date label needs `availableAt` as well, so a dragon
  // without a date is only dimmed.
  const sorti = isAvailable(d);
  return (
    <View style={styles.medaillon}>
      <View style={[styles.disque, { borderColor: couleur, backgroundColor: `${couleur}1f` }]}>
        <DragonThumb d={d} style={[styles.tete, !sorti && styles.aVenir]} />
      </View>
      {owned && (
        <View style={[styles.possede, { backgroundColor: vert, borderColor: surface }]}>
          <Icon name="coche" size={13} stroke={3} color="#fff" />
        </View>
      )}
      {isNewDragon(d.id) && (
        <Etiquette texte={t('common.new')} couleur={couleur} capitales style={styles.nouveau} />
      )}
      {d.availableAt && !sorti && (
        <Etiquette
          texte={t('common.comingSoonOn', { date: jour(d.availableAt, locale) })}
          couleur={couleur}
          capitales
          style={styles.bientot}
        />
      )}
      <Etiquette texte={t(`common.rarity.${d.rarity}`)} couleur={couleur} style={styles.rarete} />
    </View>
  );
}

/**
 * `style` is required because the shared style sets absolute positioning but no place: each caller
 * says where the label sits.
 */
type PropsEtiquette = { texte: string; couleur: string; capitales?: boolean; style: StyleProp<ViewStyle> };

/**
 * The text colour is worked out from the background, since the rarity colours differ. `capitales`
 * swaps in a smaller, spaced capital style, used for the news and release labels but not for the
 * rarity.
 */
const Etiquette = ({ texte, couleur, capitales, style }: PropsEtiquette) => (
  <View style={[styles.etiquette, { backgroundColor: couleur }, style]}>
    <Txt
      color={encreSur(couleur)}
      numberOfLines={1}
      style={capitales ? styles.capitales : styles.texteEtiquette}
    >
      {texte}
    </Txt>
  </View>
);

/**
 * One chip for each troop, in the order of TROUPES, so the same place means the same troop on
 * every card. Colour alone would say nothing to a screen reader, so each chip carries the troop
 * and its affinity in words.
 */
function Affinites({ d }: { d: DragonCatalogue }) {
  const { t, locale } = useT();
  const { bordFin, hx } = useTheme();
  return (
    <View accessibilityLabel={t('dragon.affinities.eyebrow')} style={styles.affinites}>
      {TROUPES.map((troupe) => {
        // Null for the siege, which sends the chip to the drawn catapult. The emoji ignore the
        // system's text scale, since a chip is fixed at 25 by 25.
        const signe = SIGNES[troupe];
        const affinite = affinityOf(d, troupe);
        return (
          <View
            key={troupe}
            accessible
            accessibilityLabel={deuxPoints(
              t(`common.troop.${troupe}`),
              t(`dragon.affinity.${affinite}`),
              locale,
            )}
            style={[
              styles.puce,
              { backgroundColor: TEINTES[affinite], borderColor: bordFin },
              affinite === 'neutral' && styles.neutre,
            ]}
          >
            {signe ? (
              <Txt maxFontSizeMultiplier={1} style={styles.signe}>
                {signe}
              </Txt>
            ) : (
              <Catapulte couleur={hx('3A352C')} />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The view box matches the drawn size, so one unit is one point. A base and a raised arm, two
 * wheels, and the stone at the arm's tip.
 */
const Catapulte = ({ couleur }: { couleur: string }) => (
  <Svg width={16} height={16} viewBox="0 0 16 16">
    <Path d="M2 11h12M6 11 12.5 4" stroke={couleur} strokeWidth={1.4} strokeLinecap="round" />
    <Circle cx={4.5} cy={12.6} r={1.9} stroke={couleur} strokeWidth={1.3} fill="none" />
    <Circle cx={11.5} cy={12.6} r={1.9} stroke={couleur} strokeWidth={1.3} fill="none" />
    <Circle cx={13} cy={3.3} r={1.7} fill={couleur} />
  </Svg>
);

/**
 * `place` and `carte` both stretch, so cards side by side can share a height. The rarity label
 * hangs 9 below the medallion, and its bottom margin of 14 keeps the name clear of it.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  carte: { flex: 1, alignItems: 'center', paddingHorizontal: 5 },
  medaillon: { width: '81%', aspectRatio: 1, marginBottom: 14 },
  disque: { flex: 1, borderRadius: R.pill, borderWidth: 2, overflow: 'hidden' },
  tete: { backgroundColor: 'transparent', borderRadius: 0 },
  aVenir: { opacity: 0.55 },
  possede: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  nouveau: { top: 0, left: 0 },
  bientot: { top: -4, alignSelf: 'center' },
  rarete: { bottom: -9, alignSelf: 'center' },
  etiquette: { position: 'absolute', borderRadius: R.pill, paddingHorizontal: 9, paddingVertical: 2 },
  texteEtiquette: { fontFamily: F.b, fontSize: 10.5, lineHeight: 14 },
  capitales: {
    fontFamily: F.xb,
    fontSize: 9,
    lineHeight: 12,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  nom: { fontFamily: F.serifSb, lineHeight: 20 },
  race: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4, maxWidth: '100%' },
  icone: { width: 16, height: 16 },
  texteRace: { flexShrink: 1 },
  affinites: { flexDirection: 'row', gap: 4, marginTop: 10 },
  puce: {
    width: 25,
    height: 25,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  neutre: { opacity: 0.32 },
  signe: { fontSize: 13, lineHeight: 17 },
});
