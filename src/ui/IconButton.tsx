import { StyleSheet } from 'react-native';
import { Icon } from './Icon';
import type { NomIcone } from './icones';
import { Press, type PropsPress } from './Press';
import { relief } from './Surfaces';
import { R, useTheme } from './theme';

type Props = Omit<PropsPress, 'children'> & {
  name: NomIcone;
  /** The diameter. */
  taille?: number;
  couleur?: string;
  /** Whether it lies on glass. */
  fond?: boolean;
  accessibilityLabel: string;
};

export function IconButton({ name, taille = 40, couleur, fond = true, style, ...reste }: Props) {
  const theme = useTheme();
  const verre = {
    backgroundColor: theme.verrePlus,
    borderWidth: 1,
    borderColor: theme.bord,
    boxShadow: relief(theme, [2, 8, 0.06]),
  };
  return (
    <Press
      hitSlop={6}
      {...reste}
      style={[styles.rond, { width: taille, height: taille }, fond && verre, style]}
    >
      <Icon name={name} size={Math.round(taille / 2)} stroke={1.9} color={couleur} />
    </Press>
  );
}

const styles = StyleSheet.create({
  rond: { alignItems: 'center', justifyContent: 'center', borderRadius: R.pill },
});
