type Membres = Record<string, unknown>;

const membres = (valeur: unknown) => (typeof valeur === 'object' && valeur !== null ? valeur : {}) as Membres;

/** An hour, as records tell when they were written. */
const estHeure = (valeur: unknown) =>
  typeof valeur === 'string' ? /^\d{4}-\d\d-\d\dT/.test(valeur) : typeof valeur === 'number' && valeur > 1e12;

const pareils = (a: unknown, b: unknown) => (a ?? null) === (b ?? null) || (estHeure(a) && estHeure(b));

/** Whether a figure that was changed to `ici` goes on the same way to `autre`. */
const poursuit = (avant: unknown, ici: unknown, autre: unknown) =>
  typeof ici === 'number' && typeof autre === 'number' && (autre - ici) * (ici - (Number(avant) || 0)) > 0;

/**
 * Whether anything that was changed in a record since `avant` is gone when another version takes its place. When
 * either was written says nothing. Of what may have reached the others (`envoye`), a figure that they have moved
 * on is not gone.
 */
export function perd(avant: unknown, ici: unknown, autre: unknown, envoye = false): boolean {
  if (typeof ici !== 'object' || ici === null)
    return !pareils(ici, autre) && !pareils(ici, avant) && !(envoye && poursuit(avant, ici, autre));
  const [a, i, o] = [avant, ici, autre].map(membres) as [Membres, Membres, Membres];
  return Object.keys({ ...a, ...i }).some((cle) => perd(a[cle], i[cle], o[cle], envoye));
}
