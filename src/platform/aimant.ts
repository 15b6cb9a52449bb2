import type { ScrollViewProps, ViewStyle } from 'react-native';

/** What makes a horizontal strip rest on one of its cards, and tell the offset at which it does. */
export type Aimant = (
  pas: number,
  auRepos: (x: number) => void,
) => { bande: ScrollViewProps; carte?: ViewStyle };

export const useAimant: Aimant = (pas, auRepos) => ({
  bande: {
    snapToInterval: pas,
    decelerationRate: 'fast',
    onMomentumScrollEnd: ({ nativeEvent }) => auRepos(nativeEvent.contentOffset.x),
  },
});
