/*
 * Shows one figure as a tile, with a short label above and an optional caption below. The tile is
 * a single element for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { encre } from './couleurs';

type Props = {
  label: string;
  valeur: string;
  sous?: string;
  couleur?: string;
  taille?: number;
  /**
   * Read out in place of the visible texts; without it, the screen reader goes by the texts
   * inside.
   */
  annonce?: string;
};

/** A figure under its label. */
export function Tuile({ label, valeur, sous, couleur, taille = 24, annonce }: Props) {
  return (
    <View
      accessible
      accessibilityLabel={annonce}
      style={[styles.tuile, { backgroundColor: encre(useTheme()) }]}
    >
      <Txt v="eyebrow" c="faint" size={9.5} numberOfLines={1} style={styles.etiquette}>
        {label}
      </Txt>
      <Txt v="num" size={taille} color={couleur} numberOfLines={1}>
        {valeur}
      </Txt>
      {!!sous && <Txt v="caption">{sous}</Txt>}
    </View>
  );
}

/**
 * `flex: 1` lets tiles side by side share the width equally, so the label and the figure are held
 * to one line each.
 */
const styles = StyleSheet.create({
  tuile: { flex: 1, gap: 4, padding: 10, paddingRight: 4, borderRadius: R.tuile },
  etiquette: { letterSpacing: 0.4 },
});
