import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Advice that is being replaced stays in sight, dimmed and out of reach. */
export const Perime = ({ oui, children }: { oui: boolean; children: ReactNode }) => (
  <View aria-busy={oui} pointerEvents={oui ? 'none' : 'auto'} style={oui && styles.perime}>
    {children}
  </View>
);

const styles = StyleSheet.create({ perime: { opacity: 0.35 } });
