import { StyleSheet, View, type ViewProps } from 'react-native';
import { R, useTheme } from '@/ui/theme';

/** The frame of a row. It has no shadow: a list holds two hundred. */
export function Cadre({ bord, rangee, style, ...reste }: ViewProps & { bord?: string; rangee?: boolean }) {
  const theme = useTheme();
  const couleurs = { backgroundColor: theme.verre, borderColor: bord ?? theme.trait };
  return <View {...reste} style={[styles.cadre, rangee && styles.rangee, couleurs, style]} />;
}

const styles = StyleSheet.create({
  cadre: { gap: 8, paddingHorizontal: 12, paddingVertical: 10, borderWidth: 1, borderRadius: R.row },
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 50, paddingVertical: 6 },
});
