// A browser has no secure store: every call fails, and the session lives in the local store.
const absent = async (): Promise<never> => {
  throw new Error('no secure store');
};

export const getItemAsync: (cle: string) => Promise<string | null> = absent;
export const setItemAsync: (cle: string, valeur: string) => Promise<void> = absent;
export const deleteItemAsync: (cle: string) => Promise<void> = absent;
