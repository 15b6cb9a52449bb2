/*
 * Draws a round colour swatch that acts as a radio button. The owner holds the choice: `actif`
 * sets the border, the 1.12 scale and the checked state, while `onPress` runs on a chosen swatch
 * as well.
 */
import { View } from 'react-native';
import { Press } from '../Press';
import { alpha, useTheme } from '../theme';

/**
 * Without a `label`, a screen reader is given the `couleur` string itself.
 */
type Props = { couleur: string; actif: boolean; onPress: () => void; taille?: number; label?: string };

/** One colour of a choice. */
export function Pastille({ couleur, actif, onPress, taille = 28, label = couleur }: Props) {
  const theme = useTheme();
  return (
    <Press
      retour="selection"
      hitSlop={6}
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked: actif }}
      onPress={onPress}
    >
      <View
        style={{
          width: taille,
          height: taille,
          borderRadius: taille / 2,
          borderWidth: 2,
          borderColor: actif ? theme.hx('1A1712') : alpha(theme.rgb.ink, 0.15),
          backgroundColor: couleur,
          transform: [{ scale: actif ? 1.12 : 1 }],
        }}
      />
    </Press>
  );
}
