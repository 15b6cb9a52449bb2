import type { TypeTroupe } from './dragons';

/** In display order. */
export const TROUPES: readonly TypeTroupe[] = ['cavalerie', 'arc', 'piquier', 'bouclier', 'siege'];

export type AffiniteTroupe = 'green' | 'red' | 'neutral';

export const COULEUR_AFFINITE = { green: '#2E9E5B', red: '#D4491F', neutral: '#827963' };

interface Affinites {
  green: readonly string[];
  red: readonly string[];
}

export function affinityOf(dragon: Affinites, troupe: string): AffiniteTroupe {
  if (dragon.green.includes(troupe)) return 'green';
  return dragon.red.includes(troupe) ? 'red' : 'neutral';
}

/** In a circle in which each troop beats the next. */
export const CODES_TROUPE = ['Cavalry', 'Shield', 'Range', 'Spear'] as const;

/** The engine's name of a troop. */
export type CodeTroupe = (typeof CODES_TROUPE)[number];

/** The app's troop by the engine's name of it. "Siege" occurs in answers only. */
export const TROUPE_SITE: ReadonlyMap<string, TypeTroupe> = new Map([
  ['Cavalry', 'cavalerie'],
  ['Shield', 'bouclier'],
  ['Range', 'arc'],
  ['Spear', 'piquier'],
  ['Siege', 'siege'],
]);
