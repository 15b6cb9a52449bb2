/*
 * Draws an underlined text link that runs the handler it is given, so where it leads is up to the
 * caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Press, Txt } from '@/ui';

type Props = { label: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function Lien({ label, onPress, style }: Props) {
  return (
    <Press
      retour="selection"
      hitSlop={4}
      accessibilityRole="link"
      onPress={onPress}
      style={[styles.lien, style]}
    >
      <Txt v="smallB" size={12.5} c="dim" style={styles.texte}>
        {label}
      </Txt>
    </Press>
  );
}

/**
 * In a column, flex-start keeps the press area as wide as the words instead of the whole row.
 */
const styles = StyleSheet.create({
  lien: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 40 },
  texte: { textDecorationLine: 'underline' },
});
