import { propre } from '@/core/lecture';
import { changer, type DragonJoueur, ecrireFosse, type Fosse, lireFosse } from '@/core/player';
import { signaler } from '@/core/store';
import { chiffresDe } from '@/core/texte';
import { DRAGONS } from '@/data/dragons';
import { lireRecherche } from './recherche';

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

/** Whether a research node adds troops to every dragon. */
export const agranditArmees = (noeud: string) => noeud.startsWith('soin_army');

/** Troops belong to their moment too: they grow with what is raised after it. */
export function changerTroupes(texte: string): Partial<DragonJoueur> {
  const troops = lireNombre(texte) ?? undefined;
  return { troops, troopsNew: troops ? true : undefined, troopsAt: undefined };
}

/**
 * Goes with each raise, and notes what the dragon was before the first one. A note beside another number is what an
 * older version, which doesn't know it, has left there.
 */
function daterTroupes(dragon: DragonJoueur): Partial<DragonJoueur> {
  const { troops, troopsNew, troopsAt, level, stars } = dragon;
  if (!troops || troopsNew || troopsAt?.troops === troops) return {};
  const army = Object.fromEntries(Object.entries(lireRecherche()).filter(([id]) => agranditArmees(id)));
  return { troopsAt: { troops, level, stars, army } };
}

export const changerNiveau = (dragon: DragonJoueur, level: number): Partial<DragonJoueur> => ({
  ...daterTroupes(dragon),
  level,
});

function changerTous(changements: (dragon: DragonJoueur) => Partial<DragonJoueur>) {
  const avant = lireFosse();
  const apres = Object.entries(avant).reduce((fosse, [id, dragon]) => {
    const nouveau = dragon ? changements(dragon) : {};
    return Object.keys(nouveau).length > 0 ? changer(fosse, id, nouveau) : fosse;
  }, avant);
  if (apres !== avant && ecrireFosse(apres)) signaler();
}

/** Before research makes all armies larger. */
export const daterArmees = () => changerTous(daterTroupes);

/** When armies are asked for: what the player has filled in until now, in any order, was one moment. */
export const figerTroupes = () => changerTous(({ troopsNew }) => (troopsNew ? { troopsNew: undefined } : {}));

export function changerHabitude({ habits }: DragonJoueur, i: number, niveau: number): Partial<DragonJoueur> {
  return { habits: [0, 1, 2, 3, 4].map((n) => (n === i ? niveau : (habits?.[n] ?? 0))) };
}

/** Powers stored by an older version don't say when they were read: they are taken for today's. */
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
