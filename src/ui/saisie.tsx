/*
 * Blends accent colours towards black or white, delays a store signal, and draws a gauge, a row of
 * tabs and a small text pill. The gauge and the tabs take their value from props and, in an effect
 * after a change, animate a shared value towards it. The tabs also need their own measured width,
 * so their pill is drawn only after the first layout. The delayed signal keeps one timer for each
 * hook instance, and the function that the timer calls also serves as the effect's cleanup.
 */
import { useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { signaler } from '@/core/store';
import { Press } from './Press';
import { relief } from './Surfaces';
import { borner } from './steps';
import { Txt } from './Txt';
import { alpha, DUREE, F, R, RESSORT, useTheme } from './theme';

/** Brings a colour of "#" and six digits nearer to black (0) or white (255); leaves any other as it is. */
function approcher(couleur: string, bout: 0 | 255, part: number): string {
  // The slices below read fixed positions, so any other notation has to leave before them.
  if (!/^#[\da-f]{6}$/i.test(couleur)) return couleur;
  const canaux = [1, 3, 5].map((i) => {
    // Towards 0 by 0.28, the red of #B8862F goes from 184 to 184 - 51.52 = 132.48, written as 132.
    const canal = Number.parseInt(couleur.slice(i, i + 2), 16);
    return Math.round(canal + (bout - canal) * part);
  });
  return `rgb(${canaux.join(',')})`;
}

/** An accent colour as an icon or a large text: lighter on a dark background. */
export const encre = (couleur: string, sombre: boolean) => (sombre ? approcher(couleur, 255, 0.42) : couleur);

/** An accent colour as small text, which has to be darker on a light background. */
export const encreTexte = (couleur: string, sombre: boolean) =>
  sombre ? encre(couleur, true) : approcher(couleur, 0, 0.28);

/** Tells the other holders of the store when a burst of edits is over, or at once when the editor closes. */
export function useSignalDiffere(delai = 400) {
  // The memo keeps the same timer and functions from one render to the next. A new pair at each
  // render would run the cleanup below each time and send the signal in the middle of a burst.
  const { differer, envoyer } = useMemo(() => signalDiffere(delai), [delai]);
  // `envoyer` is returned as the cleanup, not called here: it runs on unmount or when `delai`
  // changes, and sends what is still pending.
  useEffect(() => envoyer, [envoyer]);
  return differer;
}

function signalDiffere(delai: number) {
  let attente: ReturnType<typeof setTimeout> | undefined;
  const envoyer = () => {
    // Undefined means that nothing is pending, so closing an editor without a recent edit sends
    // nothing. The variable is reset before the signal goes out, which keeps a later cleanup from
    // sending it twice.
    if (attente === undefined) return;
    clearTimeout(attente);
    attente = undefined;
    signaler();
  };
  const differer = () => {
    // Each edit replaces the timer before it, so the delay counts from the last edit and a burst
    // ends in one signal.
    clearTimeout(attente);
    attente = setTimeout(envoyer, delai);
  };
  return { differer, envoyer };
}

type PropsJauge = { pct: number; couleur: string; h?: number; style?: StyleProp<ViewStyle> };

export function Jauge({ pct, couleur, h = 6, style }: PropsJauge) {
  const theme = useTheme();
  // NaN and both infinities draw an empty gauge; finite values are held within the range, so 150
  // fills it to 100 and -5 to 0.
  const part = Number.isFinite(pct) ? borner(pct, 0, 100) : 0;
  const p = useSharedValue(part);
  useEffect(() => p.set(withTiming(part, { duration: DUREE.normal })), [part, p]);
  const anime = useAnimatedStyle(() => ({ width: `${p.get()}%` }));
  const fond = alpha(theme.rgb.ink, theme.sombre ? 0.13 : 0.08);
  return (
    <View style={[styles.jauge, { height: h, borderRadius: h / 2, backgroundColor: fond }, style]}>
      <Animated.View style={[{ height: h, borderRadius: h / 2, backgroundColor: couleur }, anime]} />
    </View>
  );
}

type PropsOnglets<V> = {
  /** Each accent is "#" and six digits. */
  options: readonly { value: V; label: string; accent: string }[];
  value: V;
  onChange: (value: V) => void;
  taille?: number;
  style?: StyleProp<ViewStyle>;
};

/** A choice among a few, marked by a pill that slides and takes the colour of the chosen one. */
export function Onglets<V>({ options, value, onChange, taille = 13, style }: PropsOnglets<V>) {
  const theme = useTheme();
  const [largeur, setLargeur] = useState(0);
  // `findIndex` gives -1 for a value that is not among the options. The pill then rests at the
  // first one, while no tab is marked as selected, because `actif` compares the values themselves.
  const choisi = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );
  const x = useSharedValue(choisi);
  useEffect(() => x.set(withSpring(choisi, RESSORT.vif)), [choisi, x]);
  // The 10 is the row's padding of 4 and border of 1 on both sides: a width of 210 with two
  // options leaves 100 for each. A `style` that changes either would put the pill out of line.
  const place = largeur > 0 ? (largeur - 10) / options.length : 0;
  const anime = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() * place }] }), [place]);
  // The pill's shadow appends two hex digits of opacity to this string, hence the six-digit rule
  // on `accent`.
  const accent = options[choisi]?.accent;

  return (
    <View
      accessibilityRole="tablist"
      onLayout={(evenement) => setLargeur(evenement.nativeEvent.layout.width)}
      style={[
        styles.onglets,
        {
          backgroundColor: theme.verre,
          borderColor: theme.bord,
          boxShadow: relief(theme),
        },
        style,
      ]}
    >
      {place > 0 && (
        <Animated.View
          style={[
            styles.pastille,
            { width: place, backgroundColor: accent, boxShadow: `0 4px 12px ${accent}55` },
            anime,
          ]}
        />
      )}
      {options.map((option) => {
        const actif = option.value === value;
        return (
          <Press
            key={option.label}
            echelle={0.98}
            retour="selection"
            accessibilityRole="tab"
            accessibilityState={{ selected: actif }}
            onPress={() => {
              if (!actif) onChange(option.value);
            }}
            style={styles.onglet}
          >
            <Txt
              center
              numberOfLines={2}
              // larger, a long word would break
              maxFontSizeMultiplier={1.05}
              color={actif ? '#FFFFFF' : theme.hx('6B6557')}
              style={{ fontFamily: F.b, fontSize: taille, lineHeight: Math.round(taille * 1.22) }}
            >
              {option.label}
            </Txt>
          </Press>
        );
      })}
    </View>
  );
}

type PropsEtiquette = { texte: string; couleur: string; fond: string; taille?: number };

export function Etiquette({ texte, couleur, fond, taille = 12 }: PropsEtiquette) {
  // The line height follows the text size and is rounded to a whole number: 12 * 1.42 = 17.04
  // gives 17.
  return (
    <View style={[styles.etiquette, { backgroundColor: fond, paddingHorizontal: taille >= 12 ? 8 : 9 }]}>
      <Txt
        color={couleur}
        style={[styles.texte, { fontSize: taille, lineHeight: Math.round(taille * 1.42) }]}
      >
        {texte}
      </Txt>
    </View>
  );
}

/**
 * The pill's `left` of 4 repeats the row's padding, so that with no translation it lies exactly
 * under the first tab.
 */
const styles = StyleSheet.create({
  jauge: { overflow: 'hidden' },
  onglets: { flexDirection: 'row', padding: 4, borderRadius: 26, borderWidth: 1 },
  pastille: { position: 'absolute', left: 4, top: 4, bottom: 4, borderRadius: 22 },
  onglet: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    paddingVertical: 5,
  },
  etiquette: { borderRadius: R.pill, paddingVertical: 2 },
  texte: { fontFamily: F.b, fontVariant: ['tabular-nums'] },
});
