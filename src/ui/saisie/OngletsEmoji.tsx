/*
 * Draws a row of equal-width tabs and reports a tap on one that is not selected. It holds no state
 * of its own: `actif` decides which tab is filled, a tap hands that tab's value to `onChange`, and
 * the selection moves only when the owner renders again with a new `actif`.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '../Press';
import { relief } from '../Surfaces';
import { Txt } from '../texte/Txt';
import { F, useTheme } from '../theme';

type Props<V> = {
  /**
   * Values must differ from one another, since each also serves as the React key of its tab.
   */
  options: readonly { value: V; emoji: string; label: string }[];
  actif: V;
  onChange: (value: V) => void;
};

/** A strip of tabs, each an emoji over its name. */
export function Onglets<V extends string | number>({ options, actif, onChange }: Props<V>) {
  const theme = useTheme();
  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.onglets,
        {
          backgroundColor: theme.verre,
          borderColor: theme.bord,
          boxShadow: relief(theme),
        },
      ]}
    >
      {options.map(({ value, emoji, label }) => {
        // Strict equality: an `actif` that matches no option leaves each tab unselected and open
        // to a tap.
        const choisi = value === actif;
        return (
          <Press
            key={value}
            echelle={0.96}
            retour="selection"
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected: choisi }}
            onPress={() => {
              // A tap on the selected tab still reaches `Press`, but the owner hears nothing, so
              // it need not filter repeats.
              if (!choisi) onChange(value);
            }}
            style={[styles.onglet, choisi && { backgroundColor: theme.ink }]}
          >
            <Txt style={styles.emoji}>{emoji}</Txt>
            <Txt numberOfLines={1} color={choisi ? theme.bg : theme.inkDim} style={styles.texteOnglet}>
              {label}
            </Txt>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  onglets: { flexDirection: 'row', gap: 4, padding: 4, borderRadius: 16, borderWidth: 1 },
  onglet: {
    flex: 1,
    minHeight: 50,
    gap: 2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 12,
  },
  emoji: { fontSize: 17, lineHeight: 21 },
  texteOnglet: { fontFamily: F.xb, fontSize: 12, lineHeight: 15 },
});
