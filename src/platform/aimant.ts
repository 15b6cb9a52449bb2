import { useRef } from 'react';
import type { ScrollViewProps, ViewStyle } from 'react-native';

/** What makes a horizontal strip rest on one of its cards, and tell the offset at which it does. */
export type Aimant = (
  pas: number,
  auRepos: (x: number) => void,
) => { bande: ScrollViewProps; carte?: ViewStyle };

export const useAimant: Aimant = (pas, auRepos) => {
  // Android also reports the end of the app's own scrolling, even when that is cut short
  const aLaMain = useRef(false);
  return {
    bande: {
      snapToInterval: pas,
      decelerationRate: 'fast',
      onScrollBeginDrag: () => {
        aLaMain.current = true;
      },
      onMomentumScrollEnd: ({ nativeEvent }) => {
        if (aLaMain.current) auRepos(nativeEvent.contentOffset.x);
        aLaMain.current = false;
      },
    },
  };
};
