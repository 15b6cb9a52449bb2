import type { GestureHandlerRootView } from 'react-native-gesture-handler';

// The root alone: the library's entry evaluates some 180 files, which can wait for a screen with a gesture
export const RacineGestes: typeof GestureHandlerRootView =
  require('react-native-gesture-handler/lib/module/components/GestureHandlerRootView').default;
