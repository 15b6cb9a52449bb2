import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Press } from './Press';
import { Txt } from './texte/Txt';
import { F } from './theme';

type Props = { label: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function LienOr({ label, onPress, style }: Props) {
  return (
    <Press retour="selection" accessibilityRole="link" onPress={onPress} style={[styles.lien, style]}>
      <Txt c="gold" style={styles.texteLien}>
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  lien: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' },
  texteLien: { fontFamily: F.sb, fontSize: 13.5, lineHeight: 18 },
});
