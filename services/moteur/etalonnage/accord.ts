import { MESURES, METHODE } from '@/data/mesures';
import { areneDe, idsDe } from '../arene/arene';
import { jouerTout } from '../arene/joutes';
import { lireJoueur } from '../joueur';

export type Facteurs = Readonly<Record<string, number>>;
type Trio = { ids: readonly string[]; note: number };

/** Every trio, best first, in the conditions of the measured table. A dragon without a factor has 1. */
export function jouerLaTable(facteurs: Facteurs): Trio[] {
  const egal = {
    owned: true,
    level: METHODE.level,
    stars: METHODE.stars,
    habits: Array(5).fill(METHODE.habits),
  };
  const joueur = lireJoueur({ data: Object.fromEntries(MESURES.map(({ id }) => [id, egal])) });
  const dragons = joueur.dragons.map((dragon) => ({ ...dragon, facteur: facteurs[dragon.fiche.id] ?? 1 }));
  const arene = areneDe({ ...joueur, dragons });
  return jouerTout(arene).map((armee) => ({ ids: idsDe(arene, armee), note: armee.note }));
}

/** Each dragon's note as the table defines it: its mean place as the third of a pair, from 0 (last) to 1 (first). */
export function notesDe(trios: readonly Trio[]): Map<string, number> {
  const tiers = Map.groupBy(
    trios.flatMap(({ ids }) =>
      ids.map((id) => ({
        id,
        paire: ids
          .filter((autre) => autre !== id)
          .sort()
          .join(),
      })),
    ),
    ({ paire }) => paire,
  );
  const places = [...tiers.values()].flatMap((liste) =>
    liste.map(({ id }, i) => ({ id, place: 1 - i / (liste.length - 1) })),
  );
  return new Map(
    [...Map.groupBy(places, ({ id }) => id)].map(([id, siennes]) => [
      id,
      siennes.reduce((total, { place }) => total + place, 0) / siennes.length,
    ]),
  );
}

/** The rank correlation of these notes with the table's. */
export function correlation(notes: ReadonlyMap<string, number>) {
  const rangs = [...notes].sort((a, b) => b[1] - a[1]).map(([id]) => id);
  const ecarts = MESURES.reduce((total, { id }, rang) => total + (rangs.indexOf(id) - rang) ** 2, 0);
  return 1 - (6 * ecarts) / (MESURES.length * (MESURES.length ** 2 - 1));
}

/** Where the table's best trios stand among ours. Nothing is fitted to them, so that this stays a check. */
export function rangMedian(trios: readonly Trio[]) {
  const cle = (ids: readonly string[]) => ids.toSorted().join();
  const meilleurs = new Set(MESURES.map(({ bestTrio }) => cle(bestTrio)));
  const rangs = trios.flatMap(({ ids }, i) => (meilleurs.has(cle(ids)) ? [i + 1] : []));
  return { trios: rangs.length, rang: rangs[Math.floor(rangs.length / 2)]! };
}
