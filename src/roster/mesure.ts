import { MESURES } from '@/data/mesures';
import { type CodeTroupe, TROUPE_SITE } from '@/data/troupes';

export { METHODE } from '@/data/mesures';

/** Message keys of a trio's places, from its left flank. */
export const POSITION_CLE = [
  'common.position.flancGauche',
  'common.position.centre',
  'common.position.flancDroit',
] as const;

/** How the engine ranks a dragon, and the best trio it found for it. */
export function mesureDe(id: string) {
  const rang = MESURES.findIndex((mesure) => mesure.id === id);
  const mesure = MESURES[rang];
  if (!mesure) return null;
  const { tier, bestTrio, bestTroop } = mesure;
  return { tier, rang: rang + 1, total: MESURES.length, trio: bestTrio, troupe: bestTroop };
}

export const troupeDe = (code: CodeTroupe) => TROUPE_SITE.get(code) ?? 'cavalerie';

/** The dragons that most often share a best trio with this one; the better ranked first when equal. */
export function coequipiers(id: string, n = 5): string[] {
  const partages = new Map<string, number>();
  for (const { bestTrio } of MESURES)
    if (bestTrio.includes(id))
      for (const autre of bestTrio) if (autre !== id) partages.set(autre, (partages.get(autre) ?? 0) + 1);
  const rang = (dragon: string) => mesureDe(dragon)?.rang ?? 99;
  return [...partages]
    .sort(([a, x], [b, y]) => y - x || rang(a) - rang(b))
    .slice(0, n)
    .map(([dragon]) => dragon);
}
