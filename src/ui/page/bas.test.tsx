/*
 * Checks the room left at the bottom, inside and outside the tabs, with and without a gesture
 * area.
 */
import { renderHook } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SousOnglets, useBas, useBasOnglets } from './bas';

// Under the tabs, an inset of 34 gives 34 + 62 + 18 = 114; an inset of 0 counts as 10, hence 90.
test.each([
  { bottom: 0, onglets: true, bas: 90, barre: 10 },
  { bottom: 34, onglets: true, bas: 114, barre: 34 },
  { bottom: 0, onglets: false, bas: 24, barre: 10 },
  { bottom: 34, onglets: false, bas: 58, barre: 34 },
])('room at the bottom: %j', ({ bottom, onglets, bas, barre }) => {
  const { result } = renderHook(() => [useBas(), useBasOnglets()], {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext.Provider value={{ top: 0, left: 0, right: 0, bottom }}>
        <SousOnglets.Provider value={onglets}>{children}</SousOnglets.Provider>
      </SafeAreaInsetsContext.Provider>
    ),
  });
  expect(result.current).toEqual([bas, barre]);
});
