import { View } from 'react-native';
import { useTheme } from './theme';

/** A coloured dot, ringed where its colour may be the background's. */
export function Point({
  couleur,
  taille = 10,
  cerne,
}: {
  couleur: string;
  taille?: number;
  cerne?: boolean;
}) {
  const { bord } = useTheme();
  return (
    <View
      style={[
        { width: taille, height: taille, borderRadius: taille / 2, backgroundColor: couleur },
        cerne && { borderWidth: 1, borderColor: bord },
      ]}
    />
  );
}
