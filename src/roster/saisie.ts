import { propre } from '@/core/lecture';
import type { DragonJoueur, Fosse } from '@/core/player';
import { chiffresDe } from '@/core/texte';
import { DRAGONS } from '@/data/dragons';

/** The digits of a typed text as a number; null when it has none. */
function lireNombre(texte: string): number | null {
  const chiffres = chiffresDe(texte);
  return chiffres ? Number(chiffres) : null;
}

/** What a dragon was when its power was read in the game. */
const etatDe = ({ level, stars, habits }: DragonJoueur) => ({ level, stars, habits: habits ?? [] });

/** A power belongs to the level, stars and habits of its moment; none or 0 removes both. */
export function changerPuissance(dragon: DragonJoueur, texte: string): Partial<DragonJoueur> {
  const power = lireNombre(texte) || undefined;
  return { power, powerAt: power ? etatDe(dragon) : undefined };
}

export const changerTroupes = (texte: string): Partial<DragonJoueur> => ({
  troops: lireNombre(texte) ?? undefined,
});

export function changerHabitude({ habits }: DragonJoueur, i: number, niveau: number): Partial<DragonJoueur> {
  return { habits: [0, 1, 2, 3, 4].map((n) => (n === i ? niveau : (habits?.[n] ?? 0))) };
}

/** Powers that don't say when they were read are taken for today's. */
export function dater(fosse: Fosse): [string, Partial<DragonJoueur>][] {
  return DRAGONS.flatMap(({ id }) => {
    const dragon = propre(fosse, id);
    if (!dragon?.owned || !dragon.power || dragon.powerAt) return [];
    return [[id, { powerAt: etatDe(dragon) }]];
  });
}

/** The web service's strength of each dragon. */
export function lireScores(reponse: unknown): Record<string, number> | null {
  const scores = (reponse as { scores?: unknown } | null)?.scores;
  if (!scores || typeof scores !== 'object') return null;
  return Object.fromEntries(Object.entries(scores).filter(([, n]) => Number.isFinite(n)));
}
