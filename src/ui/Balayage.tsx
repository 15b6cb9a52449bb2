import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Props = { onBalayer: (vers: 'gauche' | 'droite') => void; children: ReactNode };

/** The left edge is the system's, for going back. */
const BORD = 28;

/** Hears a sideways swipe anywhere on a screen; vertical scrolling wins. */
export function Balayage({ onBalayer, children }: Props) {
  // The library counts from where the gesture activates, not from where the finger came down
  const depart = useSharedValue({ x: 0, y: 0 });
  const geste = usePanGesture({
    activeOffsetX: [-24, 24],
    failOffsetY: [-14, 14],
    hitSlop: { left: -BORD },
    onBegin: ({ absoluteX, absoluteY }) => {
      'worklet';
      depart.set({ x: absoluteX, y: absoluteY });
    },
    onDeactivate: ({ absoluteX, absoluteY, canceled }) => {
      'worklet';
      const dx = absoluteX - depart.get().x;
      const dy = absoluteY - depart.get().y;
      if (!canceled && Math.abs(dx) > Math.max(70, 2 * Math.abs(dy)))
        scheduleOnRN(onBalayer, dx < 0 ? 'gauche' : 'droite');
    },
  });
  return (
    <GestureDetector gesture={geste} touchAction="pan-y">
      <View collapsable={false} style={styles.plein}>
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ plein: { flex: 1 } });
