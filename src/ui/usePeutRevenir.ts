import { useNavigationState } from 'expo-router/react-navigation';

/**
 * Whether the screen is not the first of its stack. The router's own answer is also true at the root of a
 * tab, where going back means leaving it.
 */
export function usePeutRevenir(): boolean {
  return useNavigationState((etat) => etat.type === 'stack' && (etat.index ?? 0) > 0);
}
