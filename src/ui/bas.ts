import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the header bar, below the status bar. */
export const BARRE_H = 48;
/** Height of the floating tab bar. */
export const ONGLETS_H = 62;

/** True for everything inside the tabs: it leaves room for their bar. */
export const SousOnglets = createContext(false);

/** How far the tab bar floats above the screen's edge, also where no gesture area keeps it away. */
export function useBasOnglets(): number {
  return Math.max(useSafeAreaInsets().bottom, 10);
}

/** The room that a page leaves under its content. */
export function useBas(): number {
  const { bottom } = useSafeAreaInsets();
  const barre = useBasOnglets() + ONGLETS_H + 18;
  return useContext(SousOnglets) ? barre : bottom + 24;
}
