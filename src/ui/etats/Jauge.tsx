/*
 * Draws a horizontal bar filled to a percentage and slides it to each new value. The share is
 * clamped first, then held in a shared value that drives the width of the inner view.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { borner } from '@/core/borner';
import { alpha, DUREE, useTheme } from '../theme';

type Props = {
  pct: number;
  couleur: string;
  h?: number;
  /** Of the move to a new share, in ms. */
  duree?: number;
  style?: StyleProp<ViewStyle>;
};

export function Jauge({ pct, couleur, h = 6, duree = DUREE.normal, style }: Props) {
  const theme = useTheme();
  // NaN and both infinities give an empty bar: 150 becomes 100, but Infinity becomes 0.
  const part = Number.isFinite(pct) ? borner(pct, 0, 100) : 0;
  // Starts at the given share, so the first drawing doesn't grow from zero; later changes are
  // animated by the effect.
  const p = useSharedValue(part);
  useEffect(() => p.set(withTiming(part, { duration: duree })), [part, duree, p]);
  const anime = useAnimatedStyle(() => ({ width: `${p.get()}%` }));
  const fond = alpha(theme.rgb.ink, theme.sombre ? 0.13 : 0.08);
  return (
    <View style={[styles.jauge, { height: h, borderRadius: h / 2, backgroundColor: fond }, style]}>
      <Animated.View style={[{ height: h, borderRadius: h / 2, backgroundColor: couleur }, anime]} />
    </View>
  );
}

const styles = StyleSheet.create({
  jauge: { overflow: 'hidden' },
});
