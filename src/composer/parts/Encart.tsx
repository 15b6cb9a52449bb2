import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { alpha, R, type Triplet, useTheme } from '@/ui/theme';
import { OR, ROUGE } from './teintes';

/** Colour, and opacity of the border and of the fill by theme. */
const TONS = {
  or: { rgb: OR, bord: 0.38, clair: 0.07, sombre: 0.14 },
  vert: { rgb: [110, 154, 78] as Triplet, bord: 0.45, clair: 0.09, sombre: 0.16 },
  orange: { rgb: [208, 138, 30] as Triplet, bord: 0.45, clair: 0.08, sombre: 0.16 },
  rouge: { rgb: ROUGE, bord: 0.38, clair: 0.05, sombre: 0.14 },
};

type PropsEncart = ViewProps & { ton?: keyof typeof TONS; compact?: boolean; children: ReactNode };

/** A tinted box: a notice in gold, green when something is done, orange when it is out of date, red when it failed. */
export function Encart({ ton = 'or', compact = false, style, ...reste }: PropsEncart) {
  const { sombre } = useTheme();
  const { rgb, bord, ...fond } = TONS[ton];
  return (
    <View
      {...reste}
      style={[
        styles.encart,
        compact && styles.compact,
        { borderColor: alpha(rgb, bord), backgroundColor: alpha(rgb, fond[sombre ? 'sombre' : 'clair']) },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  encart: { paddingHorizontal: 16, paddingVertical: 14, borderWidth: 1, borderRadius: R.card },
  compact: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: R.row },
});
