/** The words in which orders, habits, vanguard abilities and commanders' talents are all written. */

export const TYPES = ['physique', 'tactique', 'feu'] as const;
export type TypeDegats = (typeof TYPES)[number];

/** In the order of the heirlooms' nodes. Each of `TYPES` strikes with the stat at its place, against the next. */
export const STATS = ['force', 'inst', 'intel', 'init'] as const;
export type Stat = (typeof STATS)[number];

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

/** What a modifier moves: a stat, the damage dealt or taken (all, or one kind), healing received, damage sent back. */
export type Quoi = Stat | 'inflige' | 'subi' | `${'inflige' | 'subi'}.${TypeDegats}` | 'soins' | 'renvoi';

/** Dragons of an army that are known before the fight. */
export const GROUPES = [
  'gauche',
  'centre',
  'droit',
  'flancs',
  'fort',
  'feu',
  'tactique',
  'sentinelle',
] as const;

export type Cible =
  | 'soi'
  | 'allies'
  | `allie.${(typeof GROUPES)[number] | 'faible'}`
  /** The enemies that the dragon reaches from its seat. */
  | 'ligne'
  /** An enemy beside the one in its lane. */
  | 'voisin'
  /** Enemies in any lane. */
  | 'ennemis'
  | `ennemi.${'fort' | 'faible' | 'rapide'}`;

/** Multiplies a part by `avec` as far as the state holds, and by `sans` (1 unless said) as far as it doesn't. */
type Condition = {
  etat: TagCombat | 'champion';
  /** Who must be in that state: the target, unless said. */
  chez?: 'soi' | 'ennemis';
  avec: number;
  sans?: number;
};

type Portee = {
  sur?: Cible;
  cibles?: 1 | 2 | 3;
  chance?: number;
  /** The stars from which this part works. */
  etoiles?: number;
  /** It works only under this share of the dragon's own troops; what it gives itself then stays to the end. */
  sous?: number;
  si?: Condition;
  /** Its force, or else its chance, goes up to `max` with the rank of a habit, counted from 0. */
  selon?: { habitude: number; max: number };
};

type Duree = { duree?: number };
/** A basic attack has force 1. `montee` is the force that it grows to by a round; it strikes `fois` times. */
type Frappe = { force: number; fois?: number; montee?: { force: number; manche: number } };
/** With `charges` it adds up, that many times at most, and lasts to the end. */
type Cumul = Duree & { charges?: number };

/** One thing that an ability does, in given rounds. A figure that the game doesn't tell is left out. */
export type Volet = Portee & { manches: readonly number[] } & (
    | ({ genre: 'coup'; type: TypeDegats | 'meilleur' } & Frappe)
    /** One more basic attack. */
    | { genre: 'attaque' }
    /** A Recovery has force 1; with `pertes`, the force is a share of the troops that the target has lost. */
    | { genre: 'soin'; force: number; pertes?: true }
    | ({ genre: 'etat'; etat: TagCombat; valeur?: number } & Duree)
    | ({ genre: 'modif'; quoi: Quoi; valeur: number } & Cumul)
    /** Takes its buffs from the target. */
    | { genre: 'purge' }
  );

/** Whether a part does more than strike or serve its own dragon. */
export const aideLesAutres = ({ genre, sur }: Volet) =>
  genre !== 'coup' && genre !== 'attaque' && sur !== 'soi';

export const MANCHES = 10;
export const TOUTES = Array.from({ length: MANCHES }, (_, i) => i + 1);
export const PAIRES = TOUTES.filter((n) => n % 2 === 0);
export const IMPAIRES = TOUTES.filter((n) => n % 2 === 1);

type Manches = readonly number[];

export const coup = (
  manches: Manches,
  type: TypeDegats | 'meilleur',
  force: number,
  plus?: Portee & Partial<Frappe>,
): Volet => ({ genre: 'coup', manches, type, force, ...plus });

export const soin = (manches: Manches, plus?: Portee & { force?: number; pertes?: true }): Volet => ({
  genre: 'soin',
  manches,
  force: 1,
  sur: 'allies',
  ...plus,
});

export const etat = (
  manches: Manches,
  tag: TagCombat,
  plus?: Portee & Duree & { valeur?: number },
): Volet => ({
  genre: 'etat',
  manches,
  etat: tag,
  ...plus,
});

export const modif = (manches: Manches, quoi: Quoi, valeur: number, plus?: Portee & Cumul): Volet => ({
  genre: 'modif',
  manches,
  quoi,
  valeur,
  ...plus,
});

/** How many rounds a state or a modifier lasts where its text doesn't say. Our figure. */
export const DUREE = 2;

/**
 * What each state does: a modifier, or a blow of its kind in each round. The modifiers' figures are those of the
 * commanders' talents; the force of the blows and the durations are ours.
 */
export const ETATS: Readonly<
  Record<
    TagCombat,
    { modifie?: readonly [Quoi, number]; ronge?: readonly [TypeDegats, number]; duree?: number }
  >
> = {
  advantage: { modifie: ['inflige', 0.15] },
  weakened: { modifie: ['inflige', -0.15] },
  resistance: { modifie: ['subi', -0.2] },
  vulnerable: { modifie: ['subi', 0.1] },
  slow: { modifie: ['init', -0.15] },
  bleed: { ronge: ['physique', 0.2] },
  panic: { ronge: ['tactique', 0.2] },
  burn: { ronge: ['feu', 0.2] },
  // The fight itself reads these three: a turn lost, a turn taken first, a basic attack drawn
  control: { duree: 1 },
  firststrike: { duree: 1 },
  taunt: { duree: 1 },
};
