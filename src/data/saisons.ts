import { couleurFaction } from './factions';
import { type BonusCapitale, CAPITALES_REGNE } from './regnes';

export interface FactionVariante {
  /** As in `FACTIONS`. */
  id: string;
  couleur: string;
  /** Places: their names are the texts `season.place.<key>`. */
  capitale: string;
  autreDepart: string | null;
}

/** A way to play a season: its camps or factions, and the game's maps for it. */
export interface VarianteSaison {
  id: 's1' | 's2' | 's2b' | 's3' | 's3x';
  saison: number;
  regne: number;
  cartes: readonly string[];
  factions: readonly FactionVariante[];
  /** Only some servers play it. */
  rare?: true;
}

const faction = (
  regne: number,
  id: string,
  capitale: string,
  autreDepart: string | null = null,
): FactionVariante => ({
  id,
  couleur: couleurFaction(regne, id) ?? '#8A8578',
  capitale,
  autreDepart,
});

const nord = (regne: number) => faction(regne, 'north', 'winterfell');
const sud = (regne: number) => faction(regne, 'south', 'sunspear');
const centre = (regne: number) => faction(regne, 'central', 'dragonstone');

const TROIS_FACTIONS = [
  faction(3, 'westerlands', 'casterlyrock', 'widowswatch'),
  faction(3, 'stormlands', 'stormsend', 'ashenvale'),
  faction(3, 'vale', 'theeyrie', 'starfall'),
];

export const VARIANTES: readonly VarianteSaison[] = [
  {
    id: 's1',
    saison: 1,
    regne: 1,
    cartes: ['Alpha_5', 'Alpha_6', 'Alpha_7'],
    factions: [nord(1), sud(1), centre(1)],
  },
  {
    id: 's2',
    saison: 2,
    regne: 2,
    cartes: ['Bravo_3', 'Bravo_4', 'Bravo_5', 'Bravo_6'],
    factions: [nord(2), sud(2), centre(2)],
  },
  { id: 's2b', saison: 2, regne: 2, cartes: [], factions: [nord(2), sud(2)], rare: true },
  { id: 's3', saison: 3, regne: 3, cartes: ['Charlie_2', 'Charlie_3'], factions: TROIS_FACTIONS },
  {
    id: 's3x',
    saison: 3,
    regne: 3,
    cartes: ['CharlieX_1'],
    factions: [...TROIS_FACTIONS, faction(3, 'dorne', 'sunspear', 'skagos')],
  },
];

/** Season 4 keeps the factions of a variant, on a map and with start bonuses of its own. */
export const SAISON_4 = { carte: 'Delta_1', variante: 's3x', commandants: true } as const;

export const CAPITALES_S4: ReadonlyMap<string, BonusCapitale> = new Map([
  ['oldtown', 'spear'],
  ['casterlyrock', 'champion'],
  ['harrenhal', 'strength'],
  ['winterfell', 'shield'],
  ['pyke', 'cavalry'],
  ['riverrun', 'archer'],
  ['theeyrie', 'sentinel'],
  ['dragonstone', 'intelligence'],
  ['stormsend', 'warrior'],
  ['sunspear', 'hunter'],
  ['kingslanding', 'initiative'],
]);

/** The bonus of the capital that a faction starts with. The alternative start gives none. */
export const bonusDepart = (regne: number, f: FactionVariante): BonusCapitale | null =>
  CAPITALES_REGNE[regne]?.find((capitale) => capitale.lieu === f.capitale)?.bonus ?? null;

export const bonusDepartS4 = (f: FactionVariante): BonusCapitale | null =>
  CAPITALES_S4.get(f.capitale) ?? null;
