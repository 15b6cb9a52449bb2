import { useNavigationState, useRoute } from 'expo-router/react-navigation';
import { createContext, useContext } from 'react';

/** True inside tabs that lie over another screen, where even their first screen can go back. */
export const TabsEmpiles = createContext(false);

/**
 * Whether the screen is not the first of its stack. The router's own answer is also true at the root of a
 * tab, where going back means leaving it.
 */
export function usePeutRevenir(): boolean {
  const empiles = useContext(TabsEmpiles);
  const { key } = useRoute();
  // not the stack's index: the first screen would show a way back while the next one slides over it
  const dessus = useNavigationState(({ routes }) => routes[0]?.key !== key);
  return dessus || empiles;
}
