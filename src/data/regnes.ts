import { nombre } from '@/core/lecture';

/** The reigns that a player can choose. The game also has a fourth, played on the map of the third. */
export const REGNES = [1, 2, 3] as const;
export const REGNE_DEFAUT = 3;

export const carteDe = (regne: number) => (regne === 4 ? 3 : regne);

/** A server's number as a player or a link gives it, or null. */
export function serveurNum(value: unknown): number | null {
  const n = nombre(value);
  return Number.isInteger(n) && n >= 1 && n <= 9999 ? n : null;
}

export type BonusCapitale =
  | 'cavalry'
  | 'shield'
  | 'spear'
  | 'archer'
  | 'initiative'
  | 'strength'
  | 'intelligence'
  | 'instincts'
  | 'build'
  | 'pillage'
  | 'recruit'
  | 'champion'
  | 'sentinel'
  | 'warrior'
  | 'hunter';

/**
 * The engine names a combat bonus after the capital that gives it in reign 3. In the other reigns the bonus
 * may belong to another place.
 */
export type CapitaleMoteur =
  | 'theeyrie'
  | 'casterlyrock'
  | 'stormsend'
  | 'riverrun'
  | 'kingslanding'
  | 'harrenhal'
  | 'dragonstone'
  | 'winterfell';

export interface Capitale {
  /** Its name is the text `season.place.<lieu>`. */
  lieu: string;
  /** Its text is `season.bonus.<bonus>`. */
  bonus: BonusCapitale;
  /** Null where the bonus doesn't work in combat. */
  moteur: CapitaleMoteur | null;
}

const BONUS: readonly (readonly [BonusCapitale, CapitaleMoteur | null])[] = [
  ['cavalry', 'theeyrie'],
  ['shield', 'casterlyrock'],
  ['spear', 'stormsend'],
  ['archer', 'riverrun'],
  ['initiative', 'kingslanding'],
  ['strength', 'harrenhal'],
  ['intelligence', 'dragonstone'],
  ['instincts', 'winterfell'],
  ['build', null],
  ['pillage', null],
  ['recruit', null],
];

/** `lieux` names the capitals in the order of their bonuses above. */
const capitales = (lieux: string): readonly Capitale[] =>
  lieux.split(' ').map((lieu, i) => {
    const [bonus, moteur] = BONUS[i] as (typeof BONUS)[number];
    return { lieu, bonus, moteur };
  });

const REGNES_1_2 = capitales(
  'theeyrie winterfell oldtown riverrun kingslanding harrenhal dragonstone stormsend casterlyrock pyke sunspear',
);

/** By the reign whose map is played (`carteDe`), in the order in which the composer offers them. */
export const CAPITALES_REGNE: Readonly<Record<number, readonly Capitale[]>> = {
  1: REGNES_1_2,
  2: REGNES_1_2,
  3: capitales(
    'theeyrie casterlyrock stormsend riverrun kingslanding harrenhal dragonstone winterfell oldtown pyke sunspear',
  ),
};
