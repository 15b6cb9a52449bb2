/*
 * Draws one list line with a gold dot, deriving the line height and the dot's offset from
 * `taille`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';

/** A line of a list, its dot level with the first line of text. */
export function Puce({ children, taille = 13.5 }: { children: ReactNode; taille?: number }) {
  // At the default 13.5 the line height is 20.925, rounded to 21, and the dot starts 8 below the
  // top. Being 6 high, its middle is at 11, next to the line's own middle at 10.5.
  const { gold } = useTheme();
  return (
    <View style={styles.puce}>
      <View style={[styles.pointPuce, { marginTop: Math.round(taille * 0.6), backgroundColor: gold }]} />
      <Txt
        v="small"
        c="dim"
        style={[styles.textePuce, { fontSize: taille, lineHeight: Math.round(taille * 1.55) }]}
      >
        {children}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  puce: { flexDirection: 'row', gap: 10 },
  pointPuce: { width: 6, height: 6, borderRadius: 3 },
  textePuce: { flex: 1 },
});
