// Gives the phone the browser's synchronous localStorage, over SQLite.
import 'expo-sqlite/localStorage/install';

/** Tells which key another window has changed, null for all of them. A phone has one window. */
export function surAutreFenetre(_ecouteur: (cle: string | null) => void) {}
