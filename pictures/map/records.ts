// A map as the app reads it: the records of its files.
import type { PoiCarte } from '@/map/lieux';
import { chance } from '../chance';
import { smooth } from '../vec';
import type { Kingdom, Place, Position, Seat } from './kingdom';
import type { IconKey } from './paths';
import type { Category } from './places';
import { HEIGHT, WIDTH } from './plane';

export type Territoire = {
  i: number;
  siege: string;
  /** In pixels of the index image. */
  x: number;
  y: number;
  /**
   * World units, four to a pixel, with gy growing northwards while y grows southwards.
   */
  gx: number;
  gy: number;
  cap: boolean;
  niv: number;
  pv: number;
  /**
   * Left out altogether for a seat that isn't neutral, so it is never false.
   */
  neutre?: true;
};

export type Lieu = [
  numero: number,
  x: number,
  y: number,
  categorie: Category,
  niveau: number,
  territoire: number,
  gx: number,
  gy: number,
  relies: number[],
];

/**
 * World units to index pixels. The vertical axis is turned over, 3308 being four times the 827
 * rows of the index: gx 952 and gy 2388 give x 238 and y 230.
 */
const onIndex = ({ gx, gy }: Position) => [gx / 4, (3308 - gy) / 4] as const;
/**
 * Stays in world units and only turns the vertical axis over: gy 2388 gives 923. The two
 * conversions aren't interchangeable, since this one neither divides by four nor starts from the
 * same height.
 */
const inWorld = ({ gx, gy }: Position) => [gx, 3311 - gy] as const;

/** Where names compete for room, the earlier seat has its name drawn. */
const byRank = (seats: Seat[]) =>
  [...seats].sort(
    (a, b) => Number(b.capital) - Number(a.capital) || b.level - a.level || a.number - b.number,
  );

export function territoriesOf({ map, seats }: Kingdom) {
  const territoires = byRank(seats).map((seat): Territoire => {
    const [x, y] = onIndex(seat);
    const { number: i, key: siege, gx, gy, capital: cap, level: niv } = seat;
    // A seat of level 3 gets 50,000 + 3 × 350,000 = 1,100,000; for a capital the level plays no
    // part.
    const pv = cap ? 2_500_000 : 50_000 + 350_000 * niv;
    return { i, siege, x, y, gx, gy, cap, niv, pv, ...(seat.neutral && { neutre: true }) };
  });
  return { regne: map, w: WIDTH, h: HEIGHT, territoires };
}

/** The places that a plan can name. Their number is their position, so it needs no table. */
export const placesOf = ({ places }: Kingdom) =>
  places
    .filter(({ category }) => category !== 'ruin')
    .map((place): Lieu => {
      const { gx, gy, category, level, territory, joins } = place;
      // gx 952 and gy 2388 give 10,000 + 9,520,000 + 2388 = 9,532,388. Numbers stay distinct as
      // long as gy is below 10,000 and no two places share a position.
      return [10_000 + 10_000 * gx + gy, ...onIndex(place), category, level, territory, gx, gy, joins];
    });

const ICONS: Record<Category, IconKey> = {
  dragonsanctum: 'DragonlordSanctum',
  castle: 'Stronghold',
  town: 'Town',
  harbor: 'Harbor',
  bridge: 'CrossingBridge',
  crossing: 'CrossingDock',
  tunnel: 'CrossingTunnel',
  ruin: 'Ruin',
};

/** Everything that the map screen marks, in the three parts that it loads one after the other. */
export function poisOf({ seats, places }: Kingdom): Record<'a' | 'b' | 'c', PoiCarte[]> {
  // The result follows the order of the categories asked for, and within one category the order of
  // the kingdom's places.
  const of = (tier: number, ...categories: Category[]) =>
    categories.flatMap((wanted) =>
      places
        .filter(({ category }) => category === wanted)
        .map(
          (place: Place): PoiCarte => [
            ...inWorld(place),
            ICONS[wanted],
            tier,
            '',
            wanted,
            place.level,
            place.territory,
          ],
        ),
    );
  return {
    a: byRank(seats).map((seat): PoiCarte => {
      // Capitals go in tier 0 and other seats in tier 1; a seat of level 3 takes the icon
      // SOP_Level_03.
      const { key, capital, level, number } = seat;
      return capital
        ? [...inWorld(seat), 'Capital', 0, key, 'capital', level, number]
        : [...inWorld(seat), `SOP_Level_0${level}`, 1, key, 'sop', level, number];
    }),
    b: [...of(2, 'castle', 'dragonsanctum'), ...of(3, 'town')],
    c: of(3, 'harbor', 'bridge', 'crossing', 'tunnel', 'ruin'),
  };
}

export const regionsOf = ({ seats }: Kingdom) => ({
  seats: Object.fromEntries(seats.map(({ key, number }) => [key, number])),
});

/** A tenth of a territory's tiles yield something: more wood in the north, more fields in the middle lands. */
export function economyOf({ map, index, seats }: Kingdom) {
  // Seeded by the map's number, so a map gets the same figures each time. Five numbers are drawn
  // for each seat, so changing the order of the seats or the number of leanings changes the
  // results that follow.
  const random = chance(4100 + map);
  // One counter for each value from 0 to 255; a territory's number has to fit in that range to be
  // counted.
  const pixels = new Uint32Array(256);
  for (const value of index) pixels[value]!++;
  const entries = seats.map(({ number, level, capital, gy }) => {
    // A pixel is four world units wide and four high, hence 16 tiles for each pixel counted.
    const t = 16 * pixels[number]!;
    const north = smooth(1700, 2700, gy);
    const south = smooth(750, 450, gy);
    const fertile = 1 - 0.6 * (north + south);
    const leanings = {
      field: 3 * fertile,
      food: 1 + 2 * fertile,
      wood: 2 + 2 * north - 1.5 * south,
      iron: 1.5,
      stone: 1.5 + south,
    };
    const weights = Object.entries(leanings).map(
      ([name, leaning]) => [name, leaning * (0.6 + 0.8 * random())] as const,
    );
    // Each resource takes its share of what is still left, so rounding errors pass on to the next
    // one and the sum stays exact. With 100 tiles and three equal weights the shares are 33, then
    // 34 of the remaining 67, then 33.
    let tiles = Math.round(t / 10);
    let weight = weights.reduce((sum, [, own]) => sum + own, 0);
    const r: Record<string, number> = {};
    const h: Record<string, number> = {};
    for (const [name, own] of weights) {
      r[name] = Math.round((tiles * own) / weight);
      // Two hundredths, and one more for each level: at level 3, 200 tiles give 10.
      h[name] = Math.round(r[name] * (0.02 + 0.01 * level));
      tiles -= r[name];
      weight -= own;
    }
    return [number, { t, r, h, d: capital ? 50_000 : 10_000 + 5000 * level }] as const;
  });
  return Object.fromEntries(entries);
}
