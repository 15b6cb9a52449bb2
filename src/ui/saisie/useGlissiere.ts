import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { RESSORT } from '../theme';

/** The style of a mark that springs to the chosen one of a row's slots, each `place` wide. */
export function useGlissiere(choisi: number, place: number) {
  const x = useSharedValue(choisi);
  useEffect(() => {
    x.set(withSpring(choisi, RESSORT.vif));
  }, [choisi, x]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: x.get() * place }] }));
}
