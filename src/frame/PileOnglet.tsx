import { Stack } from 'expo-router';
import { useTheme } from '@/ui/theme';

/** One tab's own stack of the shared screens. */
export function PileOnglet() {
  const { bg } = useTheme();
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        fullScreenGestureEnabled: true,
        contentStyle: { backgroundColor: bg },
      }}
    />
  );
}
