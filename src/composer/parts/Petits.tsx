/*
 * Draws the small pieces that dragon lists and choices are built from: portraits, stars, troop
 * affinities, pills, bullets and a busy panel. The dragon pieces take an id and look it up with
 * `findDragon`, so callers pass ids and not whole dragons. Rarity and affinity colours come from
 * the fixed tables at the top, while most others come from the theme. `Tetes` builds on `Tete` and
 * `LigneDragon` on `Etoiles`.
 */
import { type ReactNode, useCallback, useEffect } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { findDragon } from '@/data/dragons';
import { affinityOf, COULEUR_AFFINITE, type CodeTroupe } from '@/data/troupes';
import { DragonThumb } from '@/game/DragonThumb';
import { NomSerre } from '@/game/NomSerre';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import type { PropsPress } from '@/ui/Press';
import { alpha, F, type Jetons, R, useTheme } from '@/ui/theme';
import { TR, VISIBLE } from '../formats';

/**
 * The keys are the rarities: `Tete` indexes this with `dragon.rarity` to colour its ring.
 */
export const GLOW = { Legendary: '#E0B042', Epic: '#9A6BE8', Rare: '#5B8FE0' };
/**
 * There is no entry for `neutral`, so `Affinites` has to leave before it looks a neutral troop up.
 */
export const AFF = { green: COULEUR_AFFINITE.green, red: COULEUR_AFFINITE.red };
export const STAT_C = { force: '#C2410C', inst: '#7A4FD0', intel: '#2563EB', speed: '#B8862F' };

/** The colour of a change: neutral for one that shows as 0.0 %. */
export function useSigne() {
  const { posTexte, neg, faibleTexte } = useTheme();
  // Both bounds are inclusive: a change of exactly `VISIBLE` is coloured, and anything strictly
  // between the two is faint. The function stays the same until one of the colours changes, so it
  // can be a hook dependency.
  return useCallback(
    (x: number) => (x >= VISIBLE ? posTexte : x <= -VISIBLE ? neg : faibleTexte),
    [posTexte, neg, faibleTexte],
  );
}

/** A faint wash for rows. */
export const encre = ({ rgb, sombre }: Jetons) => alpha(rgb.ink, sombre ? 0.08 : 0.04);

/**
 * A plain function and not a hook, so the theme is passed in. It reads `styles`, declared at the
 * end of the module, and so must not be called while the module is still loading.
 */
export const petitePastille = (theme: Jetons, choisie = false): ViewStyle => ({
  ...styles.pastille,
  borderColor: choisie ? theme.gold : theme.trait,
  backgroundColor: choisie ? theme.orVoile : theme.verrePlus,
});

type PropsPastille = PropsPress & { label: string; choisie?: boolean; pale?: boolean };

/** A small action, or one of a few choices. */
export function Pastille({ label, choisie, pale = false, style, ...reste }: PropsPastille) {
  // The order of the props matters: `reste` comes after the defaults, so a caller can replace
  // `retour` or the whole `accessibilityState`, and would then have to give `selected` itself.
  // `style` is taken out of `reste` because it is merged after the pill's own style, not put in
  // its place.
  const theme = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityState={{ selected: choisie }}
      {...reste}
      style={[petitePastille(theme, choisie), style]}
    >
      <Txt v="label" center c={pale ? 'faint' : 'pill'} color={choisie ? theme.hx('7A5A1C') : undefined}>
        {label}
      </Txt>
    </Press>
  );
}

type PropsTete = { id: string; taille: number; anneau?: number; style?: StyleProp<ViewStyle> };

/** A portrait in the ring of its rarity; `taille` is its inner diameter. */
export function Tete({ id, taille, anneau = 3, style }: PropsTete) {
  const { hx } = useTheme();
  const dragon = findDragon(id);
  // An id without a dragon draws nothing rather than an empty ring.
  if (!dragon) return null;
  // React Native counts a border inside the width, so the ring is added on both sides: a `taille`
  // of 40 with a ring of 3 makes a box of 46, with 40 left for the portrait.
  const cote = taille + 2 * anneau;
  const cadre = { width: cote, height: cote, borderWidth: anneau, borderColor: GLOW[dragon.rarity] };
  return (
    <View style={[styles.tete, cadre, { backgroundColor: hx('F3ECDD') }, style]}>
      <DragonThumb d={dragon} taille={taille} />
    </View>
  );
}

export function Tetes({
  ids,
  taille,
  anneau = 2,
}: {
  ids: readonly string[];
  taille: number;
  anneau?: number;
}) {
  // Each portrait after the first slides left over its neighbour by 28 % of the inner diameter: at
  // 40 that is 11.2, rounded to 11.
  const recul = { marginLeft: -Math.round(taille * 0.28) };
  // The place goes into the key so that the same dragon can stand twice in the row.
  const tetes = ids.map((id, place) => ({ id, place }));
  return (
    <View style={styles.tetes}>
      {tetes.map(({ id, place }) => (
        <Tete key={id + place} id={id} taille={taille} anneau={anneau} style={place > 0 && recul} />
      ))}
    </View>
  );
}

/**
 * The first five stars are gold and those above five are red, after the gold ones: 7 shows five
 * gold and two red.
 */
export function Etoiles({ n, taille = 12 }: { n: number; taille?: number }) {
  const forme = { fontSize: taille, lineHeight: taille + 4, letterSpacing: -0.5 };
  // `repeat` throws on a negative count, hence the lower bound: with 3 stars the second run asks
  // for -2 and gets an empty string. The upper bound stops each run at five, so ten stars is the
  // most that can show.
  const etoiles = (combien: number) => '★'.repeat(Math.min(5, Math.max(0, combien)));
  return (
    <Txt numberOfLines={1} color="#C9921F" style={forme}>
      {etoiles(n)}
      <Txt color="#D4491F" style={forme}>
        {etoiles(n - 5)}
      </Txt>
    </Txt>
  );
}

/** The troops that a dragon leads well or badly; the army's own is outlined. */
export function Affinites({
  id,
  troupe,
  petit = false,
}: {
  id: string;
  troupe: CodeTroupe;
  petit?: boolean;
}) {
  const { t } = useT();
  const dragon = findDragon(id);
  if (!dragon) return null;
  return (
    <View style={styles.ligne}>
      {[...Object.values(TR), 'siege' as const].map((cle) => {
        const affinite = affinityOf(dragon, cle);
        // Neutral troops get no label, so a dragon that is neutral to them all leaves an empty
        // row.
        if (affinite === 'neutral') return null;
        const couleur = AFF[affinite];
        // `1A` is appended as the alpha byte, 26 of 255 or about 10 %, which needs the colours in
        // `AFF` to be six-digit hex. Labels that are not the army's keep a transparent border, so
        // they have the same size as the outlined one.
        const forme = {
          backgroundColor: `${couleur}1A`,
          borderColor: cle === TR[troupe] ? couleur : 'transparent',
        };
        return (
          <View key={cle} style={[styles.affinite, forme]}>
            <Txt v="label" size={petit ? 10.5 : 12} c={affinite === 'green' ? 'pos' : 'neg'}>
              {t(`common.troop.${cle}`)}
            </Txt>
          </View>
        );
      })}
    </View>
  );
}

type PropsLigne = { id: string; niveau: number; etoiles: number; nom: string };

export function LigneDragon({ id, niveau, etoiles, nom }: PropsLigne) {
  const { t } = useT();
  // An unknown id leaves just the rarity blank, since the name, level and stars come from the
  // props.
  const rarete = findDragon(id)?.rarity;
  return (
    <View>
      <NomSerre v="serif" size={15} numberOfLines={2}>
        {nom}
      </NomSerre>
      <View style={styles.ligne}>
        <Txt v="caption">{`${rarete ? t(`common.rarity.${rarete}`) : ''} · ${t('as.niveau', { n: niveau })} ·`}</Txt>
        <Etoiles n={etoiles} />
      </View>
    </View>
  );
}

export const SousTitre = ({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) => (
  <Txt v="eyebrow" c="gold" accessibilityRole="header" style={[styles.sousTitre, style]}>
    {children}
  </Txt>
);

/** A bullet before a block of several lines. */
export function Puce({ children }: { children: ReactNode }) {
  // The children go into a view and not a text, which lets them be several blocks; a bare string
  // would need a text element of its own.
  const { gold } = useTheme();
  return (
    <View style={styles.puce}>
      <View style={[styles.point, { backgroundColor: gold }]} />
      <View style={styles.plein}>{children}</View>
    </View>
  );
}

/** Says that the engine is at work. */
export function Calcul({ texte }: { texte: string }) {
  const { gold, orVoile } = useTheme();
  const pouls = useSharedValue(0);
  useEffect(() => {
    // The pulse runs from 0 to 1 in 1100 ms and back: -1 repeats it without end and `true`
    // reverses every second run. It would not end by itself, so the cleanup cancels it.
    pouls.set(withRepeat(withTiming(1, { duration: 1100 }), -1, true));
    return () => cancelAnimation(pouls);
  }, [pouls]);
  // A pulse of 0 gives an opacity of 0.35 and a pulse of 1 gives full opacity, so the bar never
  // fades out entirely.
  const bat = useAnimatedStyle(() => ({ opacity: 0.35 + 0.65 * pouls.get() }));
  return (
    <View style={[styles.calcul, { backgroundColor: orVoile }]}>
      <View style={styles.attente}>
        <ActivityIndicator size="small" color={gold} />
        <Txt v="small" style={[styles.plein, { fontFamily: F.sb }]}>
          {texte}
        </Txt>
      </View>
      <View style={styles.piste}>
        <Animated.View style={[styles.barre, { backgroundColor: gold }, bat]} />
      </View>
    </View>
  );
}

/**
 * `barre` covers a fixed third of its track. Its opacity moves and its width does not, so it says
 * nothing about how much is done.
 */
const styles = StyleSheet.create({
  plein: { flex: 1 },
  pastille: {
    minHeight: 36,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: R.pill,
  },
  tete: { borderRadius: R.pill, overflow: 'hidden' },
  tetes: { flexDirection: 'row' },
  ligne: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  affinite: { paddingHorizontal: 6, paddingVertical: 1, borderWidth: 1, borderRadius: R.pill },
  sousTitre: { marginBottom: 4 },
  puce: { flexDirection: 'row', gap: 10 },
  point: { width: 6, height: 6, marginTop: 7, borderRadius: 3 },
  calcul: { gap: 10, padding: 12, borderRadius: R.row },
  attente: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  piste: { height: 4, borderRadius: 2, backgroundColor: 'rgba(184,134,47,.15)' },
  barre: { width: '33%', height: 4, borderRadius: 2 },
});
