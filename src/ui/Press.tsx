import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { tapDouble } from './tapDouble';
import { RESSORT } from './theme';
import { type Retour, vibrer } from './vibrer';

const Zone = Animated.createAnimatedComponent(Pressable);

export type PropsPress = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Scale and opacity while held. */
  echelle?: number;
  voile?: number;
  retour?: Retour;
  /** Holds tappable things of its own, which a screen reader must reach one by one. */
  conteneur?: boolean;
  /**
   * Takes no second tap of a double one. For what deletes or decides something, and for what may have come under the
   * finger since the first.
   */
  prudent?: boolean;
};

export function Press({
  echelle = 0.97,
  voile = 0.86,
  retour = 'leger',
  conteneur = false,
  prudent = false,
  disabled = false,
  accessibilityState: etat,
  onPressIn,
  onPressOut,
  onPress,
  style,
  ...reste
}: PropsPress) {
  const p = useSharedValue(0);
  const anime = useAnimatedStyle(() => ({
    opacity: disabled ? 0.5 : 1 - (1 - voile) * p.get(),
    transform: [{ scale: 1 - (1 - echelle) * p.get() }],
  }));
  // in a browser only a tab is selected: another button that stays chosen is pressed
  const choisi =
    Platform.OS === 'web' && reste.accessibilityRole !== 'tab' ? 'aria-pressed' : 'aria-selected';
  return (
    <Zone
      accessible={!conteneur}
      accessibilityRole={conteneur ? 'none' : 'button'}
      // nor does a browser's keyboard stop at it
      tabIndex={conteneur && Platform.OS === 'web' ? -1 : undefined}
      // a browser knows the states by these names only
      aria-busy={etat?.busy}
      aria-checked={etat?.checked}
      aria-expanded={etat?.expanded}
      {...{ [choisi]: etat?.selected }}
      // a button at its limit is announced as disabled, yet still takes presses
      aria-disabled={etat?.disabled}
      {...reste}
      disabled={disabled || undefined}
      onPressIn={(evenement: GestureResponderEvent) => {
        p.set(withSpring(1, RESSORT.vif));
        onPressIn?.(evenement);
      }}
      onPressOut={(evenement: GestureResponderEvent) => {
        p.set(withSpring(0, RESSORT.vif));
        onPressOut?.(evenement);
      }}
      onPress={(evenement: GestureResponderEvent) => {
        if (tapDouble(evenement, prudent)) return;
        vibrer(retour);
        onPress?.(evenement);
      }}
      style={[style, anime]}
    />
  );
}
