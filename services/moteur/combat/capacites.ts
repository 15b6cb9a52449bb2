import type { CleCommandant } from '@/data/commandants';
import type { TraitCommandant } from '@/data/infosCommandants';

export type TypeDegats = 'physique' | 'tactique' | 'feu';

/** The states of a fight, by the names that the app's texts know. */
export const TAGS = [
  'advantage',
  'bleed',
  'burn',
  'control',
  'firststrike',
  'panic',
  'resistance',
  'slow',
  'taunt',
  'vulnerable',
  'weakened',
] as const;
export type TagCombat = (typeof TAGS)[number];

type Etat = TagCombat | 'soin';

/** What an effect moves: the blows, their weight on who takes them, the turn order, the troops themselves. */
export type Quoi = 'degats' | 'tenue' | 'initiative' | 'troupes';
export type Sur = 'soi' | 'allies' | 'ennemis';

/** On the army's own side an effect helps by `valeur`; on the enemies it harms them by as much. */
export type Effet = { sur: Sur; quoi: Quoi; valeur: number; manches: readonly number[] };

export const MANCHES = 10;
const TOUTES = Array.from({ length: MANCHES }, (_, i) => i + 1);
const PAIRES = TOUTES.filter((n) => n % 2 === 0);
const IMPAIRES = TOUTES.filter((n) => n % 2 === 1);

/** The strength of each state on one dragon. A taunt has no strength: it draws the enemy's blows. */
const ETATS: Record<Exclude<Etat, 'taunt'>, readonly [Sur, Quoi, number]> = {
  advantage: ['allies', 'degats', 0.15],
  firststrike: ['allies', 'initiative', 0.5],
  resistance: ['allies', 'tenue', 0.2],
  soin: ['allies', 'troupes', 0.3],
  bleed: ['ennemis', 'troupes', 0.015],
  burn: ['ennemis', 'troupes', 0.015],
  control: ['ennemis', 'degats', 0.4],
  panic: ['ennemis', 'degats', 0.12],
  slow: ['ennemis', 'initiative', 0.25],
  vulnerable: ['ennemis', 'tenue', 0.12],
  weakened: ['ennemis', 'degats', 0.12],
};

/** A state that an order may put on some dragons, in given rounds. */
export type Pose = readonly [etat: Etat, chance: number, cibles: 1 | 2 | 3, manches: readonly number[]];

export type Ordre = {
  /** What its dragon strikes with, its basic attacks included. */
  degats: TypeDegats;
  manches: readonly number[];
  /** The blow on all its targets together, a basic attack being 1. */
  force: number;
  poses: readonly Pose[];
  /** A state that makes the blow stronger, and by how much. */
  combo?: readonly [TagCombat, number];
};

/** The natures of the dragon's five habits, in order: the keys of `NATURES`. */
type Capacites = Ordre & { habits: string };

const ordre = (
  habits: string,
  degats: TypeDegats,
  manches: readonly number[],
  force: number,
  poses: readonly Pose[] = [],
  combo?: Ordre['combo'],
): Capacites => ({ habits, degats, manches, force, poses, combo });

/** The orders as the game tells them, with the habits by what their names promise. */
export const CAPACITES: Readonly<Record<string, Capacites>> = {
  antares: ordre('FVOFS', 'feu', TOUTES, 0.2, [['vulnerable', 0.8, 1, TOUTES]]),
  arrax: ordre('FRPUO', 'physique', [2, 5, 8], 0.8, [['weakened', 0.25, 1, [2, 5, 8]]], ['bleed', 1]),
  arulix: ordre('LFORM', 'physique', PAIRES, 0.3, [['weakened', 0.25, 1, PAIRES]]),
  bevlorin: ordre('UFSSO', 'physique', [], 0, [
    ['soin', 1, 2, [2, 6]],
    ['weakened', 0.3, 1, TOUTES],
  ]),
  caraxes: ordre('TVLBO', 'feu', [3, 6, 9], 2.4, [], ['firststrike', 0.5]),
  crimson: ordre('LFORB', 'feu', IMPAIRES, 1.6, [['slow', 0.4, 2, IMPAIRES]]),
  daemoros: ordre('TVPTO', 'physique', IMPAIRES, 1.25, [['burn', 0.2, 1, IMPAIRES]]),
  dawnseeker: ordre('UPSVO', 'feu', [3, 6, 9], 1.2, [['resistance', 0.2, 1, TOUTES]], ['panic', 0.5]),
  feskar: ordre('PMUVO', 'tactique', [2, 5, 8], 1, [['weakened', 1, 1, TOUTES]]),
  jagadrix: ordre('LSBVO', 'feu', [], 0, [['slow', 0.4, 3, IMPAIRES]]),
  kalspire: ordre('FFBFO', 'tactique', TOUTES, 0.8, [
    ['bleed', 0.3, 1, TOUTES],
    ['panic', 0.15, 1, TOUTES],
  ]),
  malachite: ordre('FRTMO', 'tactique', [], 0, [
    ['soin', 1, 3, [2, 5, 8]],
    ['advantage', 1, 1, [2, 5, 8]],
  ]),
  meleys: ordre('URBFO', 'physique', IMPAIRES, 1.35, [['slow', 0.3, 1, IMPAIRES]], ['bleed', 0.5]),
  moondancer: ordre('PVMFO', 'physique', PAIRES, 1.2, [['advantage', 0.3, 1, PAIRES]]),
  nyrena: ordre('TMBFO', 'physique', PAIRES, 0.75, [['weakened', 0.8, 3, [1, 3]]]),
  rhysarion: ordre('TRMPO', 'tactique', [2, 6], 1.8, [['weakened', 0.25, 1, TOUTES]], ['control', 0.5]),
  seasmoke: ordre('VVUFO', 'tactique', [2, 4, 7, 9], 0.9, [['weakened', 0.5, 1, [2, 4, 7, 9]]]),
  shadowrend: ordre('TRPFO', 'physique', [3, 6, 9], 1.1, [['slow', 0.4, 1, [3, 6]]]),
  shadowsong: ordre('LFUFO', 'feu', [2, 4, 7, 9], 1.3, [['advantage', 0.2, 1, TOUTES]], ['panic', 1]),
  sheepstealer: ordre('SFBRO', 'feu', [2, 5, 8], 1.7, [['vulnerable', 0.6, 1, [2, 5, 8]]], ['control', 0.5]),
  shimmer: ordre('MFPPO', 'tactique', [], 0, [
    ['advantage', 0.25, 1, TOUTES],
    ['firststrike', 0.05, 1, TOUTES],
  ]),
  smoketail: ordre('RUVLO', 'feu', [2, 5, 8], 1.1, [['resistance', 0.3, 1, [2, 5, 8]]]),
  solstryker: ordre('BTFFO', 'tactique', [2, 5, 8], 0.7, [['slow', 0.3, 2, TOUTES]], ['vulnerable', 0.125]),
  starshower: ordre('PTLBO', 'tactique', [1, 4, 7], 1.1, [
    ['control', 0.25, 3, [1, 4, 7]],
    ['advantage', 0.5, 1, [1, 4, 7]],
  ]),
  sunfyre: ordre('MUFRO', 'tactique', IMPAIRES, 1.1, [['burn', 0.3, 2, [5, 7, 9]]]),
  syrax: ordre('MVSUO', 'tactique', [1, 4, 6, 9], 1.1, [
    ['firststrike', 0.2, 1, TOUTES],
    ['soin', 0.5, 1, [1, 4, 6, 9]],
  ]),
  tairax: ordre('TUFMO', 'feu', [2, 5, 8], 1.1, [
    ['burn', 0.5, 2, [2, 5, 8]],
    ['resistance', 1, 1, [1]],
  ]),
  tashix: ordre('LFVBO', 'feu', [3, 6, 9], 1.6, [['advantage', 0.6, 1, TOUTES]]),
  tessarion: ordre('FMBVO', 'feu', [3, 6, 9], 2.4, [
    ['vulnerable', 0.25, 3, [3, 6, 9]],
    ['advantage', 0.6, 3, [1]],
  ]),
  thunderstrike: ordre('VFUBO', 'physique', TOUTES, 0.6, [['control', 0.25, 1, IMPAIRES]]),
  vaeldra: ordre('RLPFO', 'physique', PAIRES, 0.9, [['taunt', 0.25, 2, TOUTES]]),
  velar: ordre('MVFMS', 'tactique', [1, 4, 6, 9], 0.75, [['advantage', 0.25, 2, TOUTES]]),
  venator: ordre('BFFBO', 'physique', TOUTES, 0.5),
  vermax: ordre('RVMRO', 'physique', TOUTES, 0.5, [['advantage', 0.3, 1, TOUTES]]),
  vermithor: ordre('PRPFO', 'physique', IMPAIRES, 1.5, [['resistance', 1, 1, [1]]]),
  vesper: ordre('MFSMO', 'tactique', [1, 3, 6, 8], 0.7, [['slow', 0.2, 1, TOUTES]]),
  vhagar: ordre('PMRFO', 'physique', PAIRES, 1.2, [['taunt', 0.25, 3, TOUTES]]),
  zivern: ordre('FFBPO', 'tactique', [1, 4, 7], 0.85, [['vulnerable', 1, 1, [1, 4, 7]]]),
};

/** What each rank of a habit brings. "O" makes the order itself stronger. */
export const NATURES: Readonly<Record<string, Effet>> = {
  F: { sur: 'soi', quoi: 'degats', valeur: 0.02, manches: TOUTES },
  R: { sur: 'soi', quoi: 'tenue', valeur: 0.02, manches: TOUTES },
  V: { sur: 'soi', quoi: 'initiative', valeur: 0.04, manches: TOUTES },
  M: { sur: 'allies', quoi: 'degats', valeur: 0.02, manches: IMPAIRES },
  P: { sur: 'allies', quoi: 'tenue', valeur: 0.02, manches: PAIRES },
  S: { sur: 'allies', quoi: 'troupes', valeur: 0.03, manches: [2, 5, 8] },
  B: { sur: 'ennemis', quoi: 'tenue', valeur: 0.02, manches: [2, 3, 6, 7] },
  T: { sur: 'ennemis', quoi: 'degats', valeur: 0.02, manches: [1, 2, 5, 6] },
  L: { sur: 'ennemis', quoi: 'initiative', valeur: 0.03, manches: [1, 3, 5, 7] },
  U: { sur: 'ennemis', quoi: 'troupes', valeur: 0.001, manches: TOUTES },
};
export const ORDRE_RENFORCE = 'O';
export const RENFORT_ORDRE = 0.06;

/** Whether a habit does more than strengthen its own dragon. */
export function aideLesAutres(dragon: string, habitude: number) {
  const effet = NATURES[CAPACITES[dragon]!.habits[habitude]!];
  return effet !== undefined && effet.sur !== 'soi';
}

/** A state lasts into the round after the one in which it is put. */
const dure = (manches: readonly number[]) =>
  TOUTES.filter((n) => manches.includes(n) || manches.includes(n - 1));

/** The part of the army that a state reaches on average. */
export const presence = ([, chance, cibles, manches]: Pose) =>
  (chance * cibles * dure(manches).length) / (3 * MANCHES);

export function effetDe([etat, chance, cibles, manches]: Pose): Effet | null {
  if (etat === 'taunt') return null;
  const [sur, quoi, valeur] = ETATS[etat];
  return { sur, quoi, valeur: (valeur * chance * cibles) / 3, manches: dure(manches) };
}

/** A talent, and the trait of a dragon that makes it half as strong again. */
type Talent = readonly [
  Exclude<Sur, 'soi'> | 'centre' | 'droit',
  Quoi,
  number,
  readonly number[],
  TraitCommandant?,
];

/** The commanders' talents at their highest rank. */
export const TALENTS: Readonly<Record<CleCommandant, readonly Talent[]>> = {
  youngrhaenyra: [
    ['allies', 'tenue', 0.08, TOUTES, 'nimble'],
    ['allies', 'tenue', 0.03, TOUTES, 'nimble'],
    ['ennemis', 'degats', 0.05, [3, 4, 6, 7], 'stalwart'],
  ],
  corlys: [
    ['ennemis', 'tenue', 0.06, [1, 2], 'cunning'],
    ['ennemis', 'degats', 0.04, TOUTES, 'relentless'],
    ['allies', 'tenue', 0.05, [2, 4, 6], 'cunning'],
  ],
  daemon: [
    ['ennemis', 'troupes', 0.03, [2], 'volatile'],
    ['droit', 'degats', 0.1, TOUTES, 'ruthless'],
    ['ennemis', 'tenue', 0.07, TOUTES],
  ],
  criston: [
    ['centre', 'tenue', 0.15, TOUTES, 'stalwart'],
    ['centre', 'degats', 0.15, TOUTES, 'dominant'],
    ['allies', 'initiative', 0.1, [1, 3, 5], 'dominant'],
  ],
  youngalicent: [
    ['allies', 'tenue', 0.12, [1, 2, 3], 'willful'],
    ['allies', 'troupes', 0.15, [2, 5, 8], 'cunning'],
    ['allies', 'initiative', 0.3, [1, 2], 'willful'],
  ],
};
