import { useEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import type { Aimant } from './aimant';

/** A browser tells of no momentum: the strip rests when it has stopped scrolling. */
export const useAimant: Aimant = (_, auRepos) => {
  const attente = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The app scrolls the strip too, and a busy page may stall that halfway
  const aLaMain = useRef(false);
  const saisir = () => {
    aLaMain.current = true;
  };
  useEffect(() => () => clearTimeout(attente.current), []);
  return {
    bande: {
      style: { scrollSnapType: 'x mandatory' } as ViewStyle,
      scrollEventThrottle: 16,
      ...{
        onTouchMove: saisir,
        onMouseMove: ({ buttons }: MouseEvent) => buttons && saisir(),
        onWheel: ({ deltaX }: WheelEvent) => deltaX && saisir(),
      },
      onScroll: ({ nativeEvent }) => {
        clearTimeout(attente.current);
        if (!aLaMain.current) return;
        attente.current = setTimeout(() => {
          aLaMain.current = false;
          auRepos(nativeEvent.contentOffset.x);
        }, 200);
      },
    },
    carte: { scrollSnapAlign: 'center' } as ViewStyle,
  };
};
