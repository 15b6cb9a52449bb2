import { Stack, useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { PlayerEcran } from '@/core/player';
import { useTheme } from '@/ui/theme';

const Ecran = ({ children }: { children: ReactNode }) => (
  <PlayerEcran devant={useIsFocused()}>{children}</PlayerEcran>
);

/** One tab's own stack of the shared screens. */
export function PileOnglet() {
  const { bg } = useTheme();
  return (
    <Stack
      screenLayout={({ children }) => <Ecran>{children}</Ecran>}
      screenOptions={{
        headerShown: false,
        fullScreenGestureEnabled: true,
        contentStyle: { backgroundColor: bg },
      }}
    />
  );
}
