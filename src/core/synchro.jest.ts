import type { Magasin, Textes } from './registre';
import type { Nuage } from './synchro';

/** Lets everything run that can. */
export const souffler = () => new Promise((suite) => setImmediate(suite));

/** A device's store, with `place` for so many characters. It refuses every text for the keys of `refusees`. */
export function creerMagasin(place = Number.POSITIVE_INFINITY) {
  const textes = new Map<string, string>();
  const magasin = {
    textes,
    place,
    refusees: [] as string[],
    signaux: 0,
    occupe: () => [...textes].flat().join('').length,
    lire: (cle: string) => textes.get(cle) ?? null,
    ecrire(cle: string, texte: string | null): boolean {
      if (texte === null) {
        textes.delete(cle);
        return true;
      }
      const enPlus = texte.length - (textes.get(cle)?.length ?? -cle.length);
      if (magasin.refusees.includes(cle) || magasin.occupe() + enPlus > magasin.place) return false;
      textes.set(cle, texte);
      return true;
    },
    signaler() {
      magasin.signaux++;
    },
    seul: ((operation) => operation()) as Magasin['seul'],
  };
  return magasin;
}

/** Carries a call to the cloud and its answer back, or fails to. `textes` are those of an upload. */
type Reseau = <T>(servir: () => T, textes?: Textes) => Promise<T>;

/** The account's row, and the cloud as a device sees it over its network. */
export function creerLigne() {
  let ligne: { data: Textes; updated_at: string } | null = null;
  return {
    textes: (): Textes => ligne?.data ?? {},
    par: (reseau: Reseau): Nuage => ({
      lire: () => reseau(() => ligne),
      dater: () => reseau(() => ligne?.updated_at ?? null),
      remplacer: (textes, date, lu) =>
        reseau(() => {
          if ((ligne?.updated_at ?? null) !== lu) return false;
          ligne = { data: { ...textes }, updated_at: date };
          return true;
        }, textes),
    }),
  };
}
