/** A record outside React: each change sees the one before it, also within one tick. */
export function creerEtat<T extends object>(depart: T) {
  let etat = depart;
  const ecouteurs = new Set<() => void>();
  return {
    lire: () => etat,
    poser(champs: Partial<T>) {
      if ((Object.keys(champs) as (keyof T)[]).every((cle) => champs[cle] === etat[cle])) return;
      etat = { ...etat, ...champs };
      for (const ecouteur of [...ecouteurs]) ecouteur();
    },
    ecouter(ecouteur: () => void) {
      ecouteurs.add(ecouteur);
      return () => void ecouteurs.delete(ecouteur);
    },
  };
}
