export type Objet = Record<string, unknown>;

/** A JSON record: no list, not null. */
export const objet = (valeur: unknown): valeur is Objet =>
  typeof valeur === 'object' && valeur !== null && !Array.isArray(valeur);

/** What converts to a number; 0 for the rest. */
export const nombre = (valeur: unknown): number => {
  const n = Number(valeur);
  return Number.isFinite(n) ? n : 0;
};

export const texte = (valeur: unknown): string => (typeof valeur === 'string' ? valeur : '');

/** The sound items of a list, each read by `lire`; none when it is no list. */
export const liste = <T>(valeur: unknown, lire: (item: unknown) => T | null): T[] =>
  Array.isArray(valeur) ? valeur.map(lire).filter((item) => item !== null) : [];
