/*
 * Draws a horizontal bar filled in proportion to a share from 0 to 1, in one of two colours.
 */
import { StyleSheet, View } from 'react-native';
import { borner } from '@/core/borner';
import { alpha, useTheme } from '@/ui/theme';

/** Green from one half upwards. */
export function Jauge({ part, largeur = 72 }: { part: number; largeur?: number }) {
  const { rgb } = useTheme();
  const bornee = borner(part, 0, 1);
  // The colour is chosen before the width is rounded: 0.496 draws a bar of 50% that isn't green
  // yet.
  const backgroundColor = bornee >= 0.5 ? '#2E9E5B' : '#D4491F';
  return (
    <View style={[styles.piste, { width: largeur, backgroundColor: alpha(rgb.ink, 0.08) }]}>
      <View style={[styles.piste, { width: `${Math.round(bornee * 100)}%`, backgroundColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({ piste: { height: 8, borderRadius: 4, overflow: 'hidden' } });
