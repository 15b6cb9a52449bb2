import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { WORLD_H, WORLD_W } from '../monde';
import type { CameraCarte } from './camera/useCamera';

type Props = Pick<CameraCarte, 'tx' | 'ty' | 's'> & { children: ReactNode };

/**
 * The layer that a camera moves; its children are placed in world units. Translation and scale have a view each:
 * a browser then slides what it has already painted, and paints it sharp again when the scale changes.
 */
export function PlanMonde({ tx, ty, s, children }: Props) {
  const translation = useAnimatedStyle(() => ({
    transform: [{ translateX: tx.get() }, { translateY: ty.get() }],
  }));
  const echelle = useAnimatedStyle(() => ({ transform: [{ scale: s.get() }] }));
  return (
    <Animated.View style={[styles.origine, translation]}>
      <Animated.View testID="monde" style={[styles.monde, echelle]}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  origine: { position: 'absolute', left: 0, top: 0, pointerEvents: 'none', willChange: 'transform' },
  monde: { width: WORLD_W, height: WORLD_H, transformOrigin: '0 0' },
});
