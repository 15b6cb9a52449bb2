/*
 * Gives a tab its headerless stack, and wraps each screen in it with its focus state for the
 * player and a fresh start for another account.
 */
import { Stack, useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { PlayerEcran } from '@/core/player';
import { useTheme } from '@/ui/theme';
import { EcranDuCompte } from './EcranDuCompte';

/**
 * A component, since screenLayout is a plain function and useIsFocused needs a component inside
 * the screen.
 */
const Ecran = ({ children }: { children: ReactNode }) => (
  <PlayerEcran devant={useIsFocused()}>
    <EcranDuCompte>{children}</EcranDuCompte>
  </PlayerEcran>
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
