import { ecrireTexte, lireTexte } from './store';

export type Coffre = {
  getItemAsync(cle: string): Promise<string | null>;
  setItemAsync(cle: string, valeur: string): Promise<void>;
  deleteItemAsync(cle: string): Promise<void>;
};

/**
 * Keeps the session in the secure store, and in the local store when that one fails. A local copy is always
 * the newer one: it is there after a failed write or when it was not moved yet.
 */
export function rangement(coffre: Coffre) {
  const files = new Map<string, Promise<unknown>>();

  /** One operation at a time on a key, in the order in which they were asked for. */
  function enFile<T>(cle: string, operation: () => Promise<T>): Promise<T> {
    const suite = (files.get(cle) ?? Promise.resolve()).then(operation, operation);
    files.set(cle, suite);
    return suite;
  }

  const ranger = async (cle: string, valeur: string) => {
    try {
      await coffre.setItemAsync(cle, valeur);
      return ecrireTexte(cle, null);
    } catch {
      return false;
    }
  };

  return {
    getItem: (cle: string) =>
      enFile(cle, async () => {
        const local = lireTexte(cle);
        if (local === null) return coffre.getItemAsync(cle).catch(() => null);
        await ranger(cle, local);
        return local;
      }),
    setItem: (cle: string, valeur: string) =>
      enFile(cle, async () => {
        if (!(await ranger(cle, valeur))) ecrireTexte(cle, valeur);
      }),
    removeItem: (cle: string) =>
      enFile(cle, async () => {
        await coffre.deleteItemAsync(cle).catch(() => {});
        ecrireTexte(cle, null);
      }),
  };
}
