/*
 * Lays out keyed tiles in rows. Keys must be unique, as a row borrows that of its first tile, and
 * `colonnes` must be at least 1.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

/** Tiles in rows of equal places; the last row keeps its empty ones. */
export function Rangees({ colonnes, children }: { colonnes: number; children: ReactElement[] }) {
  // Seven tiles in 3 columns make 3 rows. The last has one tile and a filler of flex 2, whose
  // margin of 8 replaces the missing gap.
  const rangees = Array.from({ length: Math.ceil(children.length / colonnes) }, (_, i) =>
    children.slice(i * colonnes, (i + 1) * colonnes),
  );
  return rangees.map((rangee) => (
    <View key={rangee[0]?.key} style={styles.rangee}>
      {rangee.map((tuile) => (
        <View key={tuile.key} style={styles.place}>
          {tuile}
        </View>
      ))}
      {rangee.length < colonnes && (
        <View style={{ flex: colonnes - rangee.length, marginLeft: 8 * (colonnes - rangee.length - 1) }} />
      )}
    </View>
  ));
}

const styles = StyleSheet.create({ rangee: { flexDirection: 'row', gap: 8 }, place: { flex: 1 } });
