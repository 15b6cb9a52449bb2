/*
 * Sets a small gold dot to the left of its children, which take the rest of the width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/ui/theme';

/** A bullet before a block of several lines. */
export function Puce({ children }: { children: ReactNode }) {
  const { gold } = useTheme();
  return (
    <View style={styles.puce}>
      <View style={[styles.point, { backgroundColor: gold }]} />
      <View style={styles.plein}>{children}</View>
    </View>
  );
}

/**
 * With a top margin of 7 and a radius of 3, the dot's centre lies 10 points below the top of the
 * block, beside its first line however tall the block grows.
 */
const styles = StyleSheet.create({
  plein: { flex: 1 },
  puce: { flexDirection: 'row', gap: 10 },
  point: { width: 6, height: 6, marginTop: 7, borderRadius: 3 },
});
