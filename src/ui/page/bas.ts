import { createContext, useContext, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the header bar, below the status bar. */
export const BARRE_H = 48;
/** Height of the floating tab bar. */
export const ONGLETS_H = 62;
/** Height of the save bar with two lines of text, and the gap above it. */
const SAUVEGARDE_H = 60;
const ECART = 8;

/** True for everything inside the tabs: it leaves room for their bar. */
export const SousOnglets = createContext(false);

/** How far the tab bar floats above the screen's edge, also where no gesture area keeps it away. */
export function useBasOnglets(): number {
  return Math.max(useSafeAreaInsets().bottom, 10);
}

/** The room above the screen's edge and the tab bar. A page's shell takes `usePlaceEnBas`. */
export function useBas(): number {
  const { bottom } = useSafeAreaInsets();
  const barre = useBasOnglets() + ONGLETS_H + 18;
  return useContext(SousOnglets) ? barre : bottom + 24;
}

let placeDeLaBarre = 0;
const ecouteurs = new Set<() => void>();
const lireBarre = () => placeDeLaBarre;

function suivreBarre(ecouteur: () => void) {
  ecouteurs.add(ecouteur);
  return () => void ecouteurs.delete(ecouteur);
}

/** For the save bar, to tell the pages how high it is, or with null that it has gone. */
export function annoncerBarre(hauteur: number | null) {
  placeDeLaBarre = hauteur === null ? 0 : Math.max(SAUVEGARDE_H, hauteur + ECART);
  for (const ecouteur of ecouteurs) ecouteur();
}

/** The room that the save bar takes, while it shows. */
export const usePlaceDeLaBarre = () => useSyncExternalStore(suivreBarre, lireBarre, lireBarre);

/**
 * The room that a page leaves for all that floats at its bottom. `fin` comes after what scrolls, and always
 * counts the save bar, so that no row moves when it comes or goes. `fixe` lies under what stays in place, and
 * counts the bar while it shows.
 */
export function usePlaceEnBas() {
  const bas = useBas();
  const barre = usePlaceDeLaBarre();
  return useContext(SousOnglets)
    ? { fin: bas + Math.max(SAUVEGARDE_H, barre), fixe: bas + barre }
    : { fin: bas, fixe: bas };
}
