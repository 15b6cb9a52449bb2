import { champs, nombreOuNul, objet, parmi, texte } from '@/core/lecture';
import { lireJson } from '@/core/store';
import { DRAGONS, type DragonCatalogue } from '@/data/dragons';
import { MESURES, METHODE } from '@/data/mesures';
import { type Tier, tierOf } from '@/data/tiers';
import type { CodeTroupe } from '@/data/troupes';

export const TIERS = ['S', 'A', 'B', 'C'] as const satisfies readonly Tier[];
export const TIERLIST_METHOD = METHODE;
export const PERSO_KEY = 'df_tierlist_perso_v1';
/** With fewer, no pair has two dragons to choose its third from. */
export const DRAGONS_MIN = 4;

export type DragonClasse = {
  d: DragonCatalogue;
  score: number;
  tier: Tier;
  bestTrio: readonly string[];
  bestTroop: CodeTroupe;
};

/** The general ranking, best first. */
export const rankedDragons = (): DragonClasse[] =>
  DRAGONS.flatMap((d) =>
    MESURES.filter(({ id }) => id === d.id).map(({ note, tier, bestTrio, bestTroop }) => ({
      d,
      score: note,
      tier,
      bestTrio,
      bestTroop,
    })),
  ).sort((a, b) => b.score - a.score);

export function byTier() {
  const tiers: Record<Tier, DragonClasse[]> = { S: [], A: [], B: [], C: [] };
  for (const classe of rankedDragons()) tiers[classe.tier].push(classe);
  return tiers;
}

export type ScoreTrio = { ids: string[]; score: number };
export type NoteDragonPerso = { id: string; note: number; tier: Tier };

const cleTrio = (ids: readonly unknown[]) => [...ids].sort().join(',');

/**
 * Ranks dragons by how good a third they make for each pair of the others, so that none is carried by its
 * partners. `scores` are the engine's `ScoreTrio`s; anything else among them is skipped.
 */
export function pairedRanking(scores: readonly unknown[], possedes: readonly string[]): NoteDragonPerso[] {
  const meilleurs = new Map<string, number>();
  for (const { ids, score } of scores.map(champs)) {
    const valeur = nombreOuNul(score);
    if (valeur === null || !Array.isArray(ids) || ids.length !== 3) continue;
    meilleurs.set(cleTrio(ids), Math.max(valeur, meilleurs.get(cleTrio(ids)) ?? valeur));
  }

  const dragons = possedes.map((id) => ({ id, somme: 0, paires: 0 }));
  for (const [i, a] of possedes.entries())
    for (const b of possedes.slice(i + 1)) {
      const troisiemes = dragons.flatMap((dragon) => {
        const score =
          dragon.id === a || dragon.id === b ? undefined : meilleurs.get(cleTrio([a, b, dragon.id]));
        return score === undefined ? [] : [{ dragon, score }];
      });
      if (troisiemes.length < 2) continue;
      for (const [place, { dragon }] of troisiemes.sort((x, y) => x.score - y.score).entries()) {
        dragon.somme += place / (troisiemes.length - 1);
        dragon.paires++;
      }
    }

  return dragons
    .filter(({ paires }) => paires > 0)
    .map(({ id, somme, paires }) => ({ id, note: somme / paires, tier: tierOf(somme / paires) }))
    .sort((a, b) => b.note - a.note);
}

export type ClassementPerso = {
  /** When it was computed, in ms. */
  at: number | null;
  /** At which the dragons were compared. */
  level: number | null;
  ranking: (Omit<NoteDragonPerso, 'tier'> & { tier: Tier | null })[];
  /** Whose dragons these are; empty when the record doesn't say. */
  compte: string;
};

/** The last personal ranking that was computed on this device. */
export function readPersonal(): ClassementPerso | null {
  const lu = lireJson<unknown>(PERSO_KEY, null);
  if (!objet(lu) || !Array.isArray(lu.ranking) || lu.ranking.length < DRAGONS_MIN) return null;
  return {
    at: nombreOuNul(lu.at),
    level: nombreOuNul(lu.level),
    ranking: lu.ranking.map(champs).map(({ id, note, tier }) => ({
      id: texte(id),
      note: nombreOuNul(note) ?? 0,
      tier: parmi(TIERS, tier),
    })),
    compte: texte(lu.compte),
  };
}
