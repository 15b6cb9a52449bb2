import { StyleSheet } from 'react-native';
import { Press, Txt } from '@/ui';
import { F } from '@/ui/theme';

type Props = { label: string; c?: 'gold' | 'dim' | 'faint'; role?: 'link' | 'button'; onPress: () => void };

/** A line of text to tap. */
export function LienTexte({ label, c = 'gold', role = 'link', onPress }: Props) {
  return (
    <Press retour="selection" accessibilityRole={role} onPress={onPress} style={styles.zone}>
      <Txt c={c} center style={styles.texte}>
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  zone: { minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  texte: { fontFamily: F.sb, fontSize: 13.5, lineHeight: 19 },
});
