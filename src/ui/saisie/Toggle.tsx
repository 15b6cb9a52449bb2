/*
 * Draws an on/off switch whose position follows `value`. A press only reports the opposite value;
 * once the owner passes it back, an effect springs the shared value `p`, and both the track's
 * colour and the thumb's place are derived from it. If the owner refuses the change, the switch
 * stays where it is.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { Press } from '../Press';
import { alpha, RESSORT, useTheme } from '../theme';
import { vibrer } from '../vibrer';

type Props = {
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** What a screen reader says. */
  label?: string;
  /** Takes no second tap of a double one: turning it off deletes something. */
  prudent?: boolean;
};

/** A switch. It moves when its owner hands it the new value, not when it is pressed. */
export function Toggle({ value, onChange, disabled = false, label, prudent }: Props) {
  const { rgb, sombre } = useTheme();
  const eteint = alpha(rgb.ink, sombre ? 0.22 : 0.16);
  // 0 is off and 1 is on. Starting at the current value keeps a switch that mounts as on from
  // sliding there.
  const p = useSharedValue(value ? 1 : 0);
  useEffect(() => {
    p.set(withSpring(value ? 1 : 0, RESSORT.vif));
  }, [value, p]);
  const piste = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(p.get(), [0, 1], [eteint, '#B8862F']),
  }));
  // The full travel is 20: the track's 50, less 3 of padding on each side, less the thumb's 24.
  const bouton = useAnimatedStyle(() => ({ transform: [{ translateX: 20 * p.get() }] }));
  return (
    <Press
      echelle={1}
      voile={1}
      retour="aucun"
      hitSlop={8}
      prudent={prudent}
      disabled={disabled}
      accessibilityRole="switch"
      accessibilityLabel={label}
      accessibilityState={{ checked: value, disabled }}
      onPress={() => {
        // The tick comes from here, before the owner is told; `retour` is "aucun" on the `Press`
        // so that it isn't felt twice.
        vibrer('selection');
        onChange(!value);
      }}
      style={styles.zone}
    >
      <Animated.View style={[styles.piste, piste]}>
        <Animated.View style={[styles.bouton, bouton]} />
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  zone: { borderRadius: 15 },
  piste: { width: 50, height: 30, borderRadius: 15, padding: 3 },
  bouton: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 5px rgba(0,0,0,0.22)',
  },
});
