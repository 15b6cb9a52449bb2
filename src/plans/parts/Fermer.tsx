import { StyleSheet } from 'react-native';
import { Icon, Press } from '@/ui';
import { useTheme } from '@/ui/theme';

type Props = { label: string; onPress: () => void; couleur?: string; cote?: number };

/** A round cross. `couleur` is its ink on a dark surface. */
export function Fermer({ label, onPress, couleur, cote = 32 }: Props) {
  const { inkDim } = useTheme();
  return (
    <Press
      accessibilityLabel={label}
      hitSlop={8}
      onPress={() => onPress()}
      style={[styles.rond, { width: cote, height: cote }]}
    >
      <Icon name="fermer" size={cote / 2} color={couleur ?? inkDim} />
    </Press>
  );
}

const styles = StyleSheet.create({
  rond: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(140,130,110,.2)',
  },
});
