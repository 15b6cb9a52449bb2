import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { alpha, R, useTheme } from './theme';

type Props = {
  /** From 0 to 1. */
  part: number;
  /** What a screen reader says. */
  label: string;
  /** Of the move to a new share, in ms. */
  duree?: number;
};

/** A progress bar. A sliver shows from the start, so that it reads as one. */
export function Avancement({ part, label, duree = 600 }: Props) {
  const { gold, rgb } = useTheme();
  const visee = Math.min(1, Math.max(0.03, part));
  const montree = useSharedValue(visee);
  useEffect(() => {
    montree.set(withTiming(visee, { duration: duree }));
  }, [montree, visee, duree]);
  const largeur = useAnimatedStyle(() => ({ width: `${100 * montree.get()}%` }));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * part)}
      style={[styles.piste, { backgroundColor: alpha(rgb.ink, 0.1) }]}
    >
      <Animated.View style={[styles.barre, { backgroundColor: gold }, largeur]} />
    </View>
  );
}

const styles = StyleSheet.create({
  piste: { height: 6, borderRadius: R.pill, overflow: 'hidden' },
  barre: { height: '100%', borderRadius: R.pill },
});
