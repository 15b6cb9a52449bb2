/*
 * Draws a round glass button with an icon, or with a spinner while its action runs. Being busy
 * also takes the press handler away, so that a second tap can't start the action again, and is
 * announced through the accessibility state.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon } from '../Icon';
import type { NomIcone } from '../icones';
import { Press } from '../Press';
import { Glass } from '../Surfaces';
import { useTheme } from '../theme';

type Props = {
  icone: NomIcone;
  onPress?: () => void;
  /** What a screen reader says. */
  label: string;
  /**
   * Colours the icon and the spinner alike; the theme's `ink` when left out.
   */
  couleur?: string;
  occupe?: boolean;
};

/** The round button of a header. */
export function BoutonBarre({ icone, onPress, label, couleur, occupe = false }: Props) {
  const { ink } = useTheme();
  return (
    <Press
      retour="selection"
      hitSlop={8}
      accessibilityLabel={label}
      accessibilityState={{ busy: occupe }}
      onPress={occupe ? undefined : onPress}
      style={styles.zone}
    >
      <Glass radius={20} interactif style={styles.rond}>
        {occupe ? (
          <ActivityIndicator size="small" color={couleur ?? ink} />
        ) : (
          <Icon name={icone} size={20} stroke={2.1} color={couleur ?? ink} />
        )}
      </Glass>
    </Press>
  );
}

/**
 * The radius of 20, here and on the glass, is half of the 40 wide button: change them together.
 */
const styles = StyleSheet.create({
  // gives a browser's focus ring its shape
  zone: { borderRadius: 20 },
  rond: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
