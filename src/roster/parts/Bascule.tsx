/*
 * Draws a switch from a single progress value, 0 for off and 1 for on, which moves the knob and
 * tints the track together. It handles no press itself.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { alpha, RESSORT, useTheme } from '@/ui/theme';

/** The drawing of a switch, in a row that takes the press. */
export function Bascule({ on }: { on: boolean }) {
  const eteint = alpha(useTheme().rgb.ink, 0.18);
  // Starts at the current state, so a switch already on does not slide when it appears.
  const p = useSharedValue(on ? 1 : 0);
  useEffect(() => {
    p.set(withSpring(on ? 1 : 0, RESSORT.vif));
  }, [on, p]);
  const piste = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(p.get(), [0, 1], [eteint, '#2E9E5B']),
  }));
  // 16 is the free travel: 42 of track, less 3 of padding on each side and 20 of knob.
  const bouton = useAnimatedStyle(() => ({ transform: [{ translateX: 16 * p.get() }] }));
  return (
    <Animated.View style={[styles.piste, piste]}>
      <Animated.View style={[styles.bouton, bouton]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  piste: { width: 42, height: 26, borderRadius: 13, padding: 3 },
  bouton: { width: 20, height: 20, borderRadius: 10, backgroundColor: '#FFFFFF' },
});
