import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Txt } from './texte/Txt';
import { F } from './theme';

/** A small caption in capitals. */
export function Etiquette({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) {
  return (
    <Txt c="faint" style={[styles.etiquette, style]}>
      {children}
    </Txt>
  );
}

const styles = StyleSheet.create({
  etiquette: {
    fontFamily: F.b,
    fontSize: 11.5,
    lineHeight: 15,
    letterSpacing: 1.4,
    textTransform: 'uppercase',
  },
});
