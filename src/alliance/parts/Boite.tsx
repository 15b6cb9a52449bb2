import { StyleSheet, View, type ViewProps } from 'react-native';
import { R, useTheme } from '@/ui/theme';

/** A tinted box within a card; `or` calls for attention. */
export function Boite({ ton, style, ...reste }: ViewProps & { ton?: 'or' | 'vert' | 'discord' }) {
  const { voile, gold } = useTheme();
  const tons = {
    or: { borderWidth: 2, borderColor: gold, backgroundColor: 'rgba(184,134,47,.06)' },
    vert: { backgroundColor: 'rgba(46,158,91,.1)' },
    discord: { backgroundColor: 'rgba(88,101,242,.1)' },
  };
  return <View {...reste} style={[styles.boite, ton ? tons[ton] : { backgroundColor: voile }, style]} />;
}

const styles = StyleSheet.create({ boite: { gap: 8, padding: 12, borderRadius: R.row } });
