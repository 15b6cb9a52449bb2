import { StyleSheet, View, type ViewProps } from 'react-native';

/** A row that wraps. */
export function Rang({ gap = 6, style, ...reste }: ViewProps & { gap?: number }) {
  return <View {...reste} style={[styles.rang, { gap }, style]} />;
}

const styles = StyleSheet.create({ rang: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } });
