import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Chips on as many lines as they need. */
export const Pastilles = ({ children }: { children: ReactNode }) => (
  <View style={styles.rangee}>{children}</View>
);

const styles = StyleSheet.create({ rangee: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
