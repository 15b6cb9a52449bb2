/*
 * Shows its children as a small gold heading with the header role for screen readers; the caller's
 * style comes last and can replace the margin.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Txt } from '@/ui';

export const SousTitre = ({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) => (
  <Txt v="eyebrow" c="gold" accessibilityRole="header" style={[styles.sousTitre, style]}>
    {children}
  </Txt>
);

const styles = StyleSheet.create({
  sousTitre: { marginBottom: 4 },
});
