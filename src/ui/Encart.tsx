import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from './texte/Txt';
import { R, useTheme } from './theme';

/** A gold-tinted box for what is good to know. */
export function Encart({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  return (
    <View
      style={[styles.encart, { backgroundColor: `rgba(184,134,47,${theme.sombre ? 0.14 : 0.08})` }, style]}
    >
      {typeof children === 'string' ? (
        <Txt color={theme.hx('7A5A1C')} style={styles.texteEncart}>
          {children}
        </Txt>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  encart: {
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderRadius: R.row,
    borderWidth: 1,
    borderColor: 'rgba(184,134,47,.4)',
  },
  texteEncart: { fontSize: 14, lineHeight: 21 },
});
