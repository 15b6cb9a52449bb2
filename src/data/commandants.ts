import { borner } from '@/core/borner';
import { somme } from '@/core/somme';

export type CleCommandant = 'youngrhaenyra' | 'corlys' | 'daemon' | 'criston' | 'youngalicent';
export type RoleCommandant = 'advisor' | 'strategist' | 'warlord' | 'warden';

export interface Commandant {
  /** Its name is the text `cmd.name.<k>`, that of its role `cmd.role.<role>`. */
  k: CleCommandant;
  role: RoleCommandant;
  /** English names of the talents, for a language that lacks their texts. */
  talents: readonly string[];
  /** Ids of the talents, in the same order. */
  ids: readonly string[];
}

const commandant = (k: CleCommandant, role: RoleCommandant, ...talents: string[]): Commandant => ({
  k,
  role,
  talents,
  ids: talents.map((_, i) => `talent_commander_${k}_slot${i + 1}_01`),
});

export const COMMANDANTS: readonly Commandant[] = [
  commandant('youngrhaenyra', 'advisor', "The Realm's Delight", 'Swift Counsel', "Heir's Reckoning"),
  commandant('corlys', 'strategist', 'The Sea Snake', 'Blockade', "Driftmark's Snare"),
  commandant('daemon', 'warlord', 'The Rogue Prince', 'Cloaked in Gold', 'No Quarter'),
  commandant('criston', 'warden', 'The Kingmaker', "Vanguard's Challenge", 'Strike and Vanish'),
  commandant('youngalicent', 'strategist', "The Seven's Grace", 'Steel Beneath Silk', "Hightower's Beacon"),
];

const estCommandant = (k: string) => COMMANDANTS.some((commandant) => commandant.k === k);

export const RANG_TALENT_MAX = 20;

/** The ranks of a commander's three talents; 0 is not learned. */
type Rangs = readonly number[];

const AUCUN: Rangs = [0, 0, 0];

/** The commanders that a player owns, in the order in which they were added. */
export type RangsCommandants = Readonly<Record<string, Rangs>>;

function rang(value: unknown): number {
  const n = typeof value === 'object' ? 0 : Math.round(Number(value));
  return borner(n || 0, 0, RANG_TALENT_MAX);
}

/** The sound part of a stored record. */
export function normalize(value: unknown): RangsCommandants {
  if (typeof value !== 'object' || value === null) return {};
  return Object.fromEntries(
    Object.entries(value)
      .filter(([k, rangs]) => estCommandant(k) && Array.isArray(rangs))
      .map(([k, rangs]) => [k, [rang(rangs[0]), rang(rangs[1]), rang(rangs[2])]]),
  );
}

/** Adds a commander with nothing learned yet, or takes it away with its ranks. */
export function basculer(rangs: RangsCommandants, k: CleCommandant): RangsCommandants {
  const { [k]: possede, ...autres } = rangs;
  return possede ? autres : { ...rangs, [k]: AUCUN };
}

export const poserRang = (rangs: RangsCommandants, k: CleCommandant, talent: number, rang: number) => ({
  ...rangs,
  [k]: (rangs[k] ?? AUCUN).map((ancien, i) => (i === talent ? rang : ancien)),
});

/** The commander's own rank. */
export const rankOf = (rangs: readonly number[]) => somme(rangs);

const BONUS_PAR_PALIER = [1, 2, 3, 4, 5, 6, 8, 10, 12, 14, 16, 18, 20];

/** The share of troops that a commander adds to its army, from rank 1 to 60: it grows every five ranks. */
export const TROOP_BONUS: readonly number[] = Array.from(
  { length: 3 * RANG_TALENT_MAX },
  (_, i) => (BONUS_PAR_PALIER[Math.floor((i + 1) / 5)] ?? 0) / 100,
);

export function troopBonus(k: string, rangs: readonly number[]): number {
  const rank = Math.min(rankOf(rangs), TROOP_BONUS.length);
  return estCommandant(k) ? (TROOP_BONUS[rank - 1] ?? 0) : 0;
}
