import { type Combattant, TROUPES, type TroupeArmee } from './combattant';
import { GROUPES } from './volets';

/** Three dragons from the left flank to the right one. */
export type Equipe = readonly [Combattant, Combattant, Combattant];

export const CENTRE = 1;

export type Armee = {
  equipe: Equipe;
  /** Its place in `TROUPES`; -1 for an army that the troops' circle doesn't touch. */
  troupe: number;
  /** One of the game's own enemies. */
  sauvage: boolean;
  /** The seats in each of `GROUPES`, a bit for each. */
  groupes: readonly number[];
};

/** How hard a dragon's basic attack hits, whoever takes it. */
const elan = ({ troupes, stats, type, frappe }: Combattant) => troupes * stats[type]! * frappe;

export function aligner(equipe: Equipe, troupe: TroupeArmee | null, sauvage = false): Armee {
  const sieges = (test: (dragon: Combattant) => boolean) =>
    (test(equipe[0]) ? 1 : 0) | (test(equipe[1]) ? 2 : 0) | (test(equipe[2]) ? 4 : 0);
  const record = Math.max(elan(equipe[0]), elan(equipe[1]), elan(equipe[2]));
  const groupes: Record<(typeof GROUPES)[number], number> = {
    gauche: 1,
    centre: 2,
    droit: 4,
    flancs: 5,
    fort: sieges((dragon) => elan(dragon) === record),
    feu: sieges(({ type }) => type === 2),
    tactique: sieges(({ type }) => type === 1),
    sentinelle: sieges(({ race }) => race === 'Sentinelle'),
  };
  return {
    equipe,
    troupe: troupe ? TROUPES.indexOf(troupe) : -1,
    sauvage,
    groupes: GROUPES.map((groupe) => groupes[groupe]),
  };
}
