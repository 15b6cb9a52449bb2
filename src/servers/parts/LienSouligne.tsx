/*
 * An underlined text link, small to look at but with a touch area that reaches 8 points past its
 * edges.
 */
import { StyleSheet } from 'react-native';
import { Press, Txt } from '@/ui';
import type { PropsPress } from '@/ui/Press';
import type { Teinte } from '@/ui/texte/Txt';

type Props = Omit<PropsPress, 'children' | 'style'> & { label: string; c?: Teinte };

/**
 * `reste` is spread after the two defaults, so a caller can replace them, and before `style`,
 * which stays fixed.
 */
export function LienSouligne({ label, c = 'gold', ...reste }: Props) {
  return (
    <Press retour="selection" hitSlop={8} {...reste} style={styles.lien}>
      <Txt v="smallB" c={c} style={styles.texte}>
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  lien: { minHeight: 28, justifyContent: 'center', alignSelf: 'flex-start' },
  texte: { textDecorationLine: 'underline' },
});
