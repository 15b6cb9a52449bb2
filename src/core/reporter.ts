import { objet } from './lecture';

/**
 * What changed from `avant` to `apres`, done to `ici`: whatever else has changed there since stays.
 * A list is a set of keys.
 */
export function reporter<T>(ici: T, avant: T, apres: T): T;
export function reporter(ici: unknown, avant: unknown, apres: unknown): unknown {
  if (Array.isArray(ici) && Array.isArray(avant) && Array.isArray(apres))
    return [
      ...ici.filter((cle) => apres.includes(cle) || !avant.includes(cle)),
      ...apres.filter((cle) => !avant.includes(cle) && !ici.includes(cle)),
    ];
  if (objet(ici) && objet(avant) && objet(apres))
    return Object.fromEntries(
      Object.keys({ ...ici, ...apres }).map((champ) => [
        champ,
        reporter(ici[champ], avant[champ], apres[champ]),
      ]),
    );
  return apres === avant ? ici : apres;
}
