import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export type StyleAncre = ComponentProps<typeof Animated.View>['style'];

/**
 * The style that keeps what an anchor carries at its size on screen. Each anchor that joins a style makes
 * Reanimated update all its others: share one among tens of anchors, not hundreds.
 */
export const useContreEchelle = (s: SharedValue<number>): StyleAncre =>
  useAnimatedStyle(() => ({ transform: [{ scale: 1 / s.get() }] }));

type Props = { x: number; y: number; style: StyleAncre; children: ReactNode };

/** A point of the world. It has no size, so its style scales its children around it. */
export function Ancre({ x, y, style, children }: Props) {
  return <Animated.View style={[styles.point, { left: x, top: y }, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ point: { position: 'absolute', width: 0, height: 0 } });
