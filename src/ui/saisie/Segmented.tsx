/*
 * Draws a row of equal segments with one gilded thumb that slides behind the chosen one. The owner
 * holds the value; the only local state is the measured width of the row, from which the thumb's
 * width and travel are computed. A press reports the option's value, the owner renders again, and
 * `useGlissiere` springs the thumb to the new index.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Dore } from '../Dore';
import { Press } from '../Press';
import { relief } from '../Surfaces';
import { Txt } from '../texte/Txt';
import { F, R, useTheme } from '../theme';
import { useGlissiere } from './useGlissiere';

/** Between the track's edge and the thumb. */
const JEU = 4;

type Props<V> = {
  options: readonly { value: V; label: string }[];
  value: V;
  onChange: (value: V) => void;
  style?: StyleProp<ViewStyle>;
};

export function Segmented<V>({ options, value, onChange, style }: Props<V>) {
  const theme = useTheme();
  const [largeur, setLargeur] = useState(0);
  // One slot's width once the padding on both sides is taken off: a row of 308 with three options
  // gives (308 - 8) / 3 = 100. Before the first layout the width is 0 and this is negative, which
  // is why the thumb waits for `largeur > 0`.
  const part = (largeur - 2 * JEU) / options.length;
  // `findIndex` gives -1 for a value that is not among the options; the thumb then rests on the
  // first slot instead of sliding out of the track.
  const choisi = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );
  const glisse = useGlissiere(choisi, part);

  return (
    <View
      style={[
        styles.piste,
        { backgroundColor: theme.verre, borderColor: theme.bord, boxShadow: relief(theme) },
        style,
      ]}
    >
      <View
        accessibilityRole="tablist"
        style={styles.rangee}
        onLayout={(e) => setLargeur(e.nativeEvent.layout.width)}
      >
        {largeur > 0 && (
          <Animated.View style={[styles.pouce, { width: part }, glisse]}>
            <Dore />
          </Animated.View>
        )}
        {options.map((option) => {
          // Compared by value and not by `choisi`, so that under an unknown value the first
          // segment has the thumb yet can still be chosen.
          const actif = option.value === value;
          return (
            <Press
              key={option.label}
              echelle={0.98}
              retour="selection"
              accessibilityRole="tab"
              accessibilityState={{ selected: actif }}
              style={styles.segment}
              onPress={() => {
                if (!actif) onChange(option.value);
              }}
            >
              <Txt numberOfLines={1} color={actif ? theme.surOr : theme.hx('6B6557')} style={styles.label}>
                {option.label}
              </Txt>
            </Press>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  piste: { borderRadius: R.pill, borderWidth: 1 },
  rangee: { flexDirection: 'row', padding: JEU },
  pouce: {
    position: 'absolute',
    left: JEU,
    top: JEU,
    bottom: JEU,
    borderRadius: R.pill,
    overflow: 'hidden',
    boxShadow: '0 4px 12px rgba(184,134,47,0.30)',
    pointerEvents: 'none',
  },
  segment: {
    borderRadius: R.pill,
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  label: { fontFamily: F.b, fontSize: 13.5, lineHeight: 19 },
});
