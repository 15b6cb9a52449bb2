import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Icon } from './Icon';
import { RESSORT } from './theme';

type Props = { ouvert: boolean; color: string; size?: number; stroke?: number };

/** The chevron of a fold: it points down, and turns to point up while the fold is open. */
export function ChevronPli({ ouvert, color, size = 16, stroke = 2.2 }: Props) {
  const tour = useSharedValue(ouvert ? 180 : 0);
  useEffect(() => {
    tour.set(withSpring(ouvert ? 180 : 0, RESSORT.vif));
  }, [ouvert, tour]);
  const tourne = useAnimatedStyle(() => ({ transform: [{ rotate: `${tour.get()}deg` }] }));
  return (
    <Animated.View style={tourne}>
      <Icon name="chevronB" size={size} stroke={stroke} color={color} />
    </Animated.View>
  );
}
