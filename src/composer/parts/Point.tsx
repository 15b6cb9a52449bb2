/*
 * Draws a round dot whose opacity swings between 1 and 0.3 while `bat` is true and settles at 1
 * when it is not.
 */
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** A status dot that beats while its work runs. */
export function Point({
  couleur,
  bat = false,
  taille = 9,
}: {
  couleur: string;
  bat?: boolean;
  taille?: number;
}) {
  const opacite = useSharedValue(1);
  useEffect(() => {
    // When `bat` changes, the cleanup first cancels the endless loop; the 150 ms fade then starts
    // from whatever opacity the loop had reached.
    opacite.set(
      bat ? withRepeat(withTiming(0.3, { duration: 750 }), -1, true) : withTiming(1, { duration: 150 }),
    );
    return () => cancelAnimation(opacite);
  }, [bat, opacite]);
  const anime = useAnimatedStyle(() => ({ opacity: opacite.get() }));
  return (
    <Animated.View
      style={[{ width: taille, height: taille, borderRadius: taille / 2, backgroundColor: couleur }, anime]}
    />
  );
}
