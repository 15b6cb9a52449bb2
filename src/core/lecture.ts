export type Objet = Record<string, unknown>;

/** A JSON record: no list, not null. */
export const objet = (valeur: unknown): valeur is Objet =>
  typeof valeur === 'object' && valeur !== null && !Array.isArray(valeur);

/** What converts to a number; 0 for the rest. A record can make the conversion itself fail. */
export const nombre = (valeur: unknown): number => {
  const n = typeof valeur === 'object' ? 0 : Number(valeur);
  return Number.isFinite(n) ? n : 0;
};

export const texte = (valeur: unknown): string => (typeof valeur === 'string' ? valeur : '');

/** The sound items of a list, each read by `lire`; none when it is no list. */
export const liste = <T>(valeur: unknown, lire: (item: unknown) => T | null): T[] =>
  Array.isArray(valeur) ? valeur.map(lire).filter((item) => item !== null) : [];

/** The record, or an empty one, whose fields then all read as absent. */
export const champs = (valeur: unknown): Objet => (objet(valeur) ? valeur : {});

/** For a figure that may be missing, where 0 would say something else. */
export const nombreOuNul = (valeur: unknown): number | null =>
  typeof valeur === 'number' && Number.isFinite(valeur) ? valeur : null;

/** The texts of a list that aren't empty. */
export const textes = (valeur: unknown): string[] => liste(valeur, (item) => texte(item) || null);

/** The value if it is one of these. */
export const parmi = <T>(permis: readonly T[], valeur: unknown): T | null =>
  permis.find((item) => item === valeur) ?? null;

/** A table's own entry for a key from outside, which could as well be "constructor". */
export const propre = <T>(table: Readonly<Record<string, T>> | null | undefined, cle: string) =>
  table && Object.hasOwn(table, cle) ? table[cle] : undefined;

/** The records of a list, each read by `lire`. */
export const objets = <T>(valeur: unknown, lire: (item: Objet) => T | null): T[] =>
  liste(valeur, (item) => (objet(item) ? lire(item) : null));

/** What a JSON text stands for; null when it is none. */
export function analyser(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return null;
  }
}
