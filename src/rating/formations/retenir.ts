import { CODES_TROUPE } from '@/data/troupes';
import type { Palmares, TrioPlace } from './formes';

/** What is shown of trios that are given best first. */
export function retenir<T extends TrioPlace>(trios: readonly T[]): Palmares<T> {
  const parDragon: Record<string, T> = {};
  for (const trio of trios) for (const id of trio.ids) parDragon[id] ??= trio;
  const parTroupe = CODES_TROUPE.map((code) => [
    code,
    trios.filter(({ troupe }) => troupe === code).slice(0, 3),
  ]);
  return { top: trios.slice(0, 12), parTroupe: Object.fromEntries(parTroupe), parDragon };
}
