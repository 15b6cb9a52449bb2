// The map of a reign, made from a fixed seed. Stored plans and ownership records hold its territory and place
// numbers: whatever changes them breaks those, and kingdom.test.ts says so.
import { chance, type Random } from '../chance';
import { INVENTED_KEYS } from './names';
import { type Category, scatterPlaces } from './places';
import { between, type Point } from './plane';
import { CAPITALS, SECOND_STARTS } from './seats';
import { growTerritories, scatterSeats } from './territories';

const TERRITORIES = 150;
const NEUTRALS = 4;

/** In the game's coordinates, whose y grows northwards. */
export type Position = { gx: number; gy: number };
export type Seat = Position & {
  number: number;
  key: string;
  capital: boolean;
  level: number;
  neutral: boolean;
};
export type Place = Position & { category: Category; level: number; territory: number; joins: number[] };

export type Kingdom = {
  map: number;
  /** By pixel: 0 water, 255 nobody's land, else the territory's number. */
  index: Uint8Array;
  /** By number. */
  seats: Seat[];
  places: Place[];
};

/** The middle of a pixel of the index. */
const position = ([x, y]: Point): Position => ({ gx: 4 * x + 2, gy: 3308 - 4 * y - 2 });

/** Seats are stronger the nearer they stand to the throne: the share of each level, from 5 down. */
const LEVELS = [0.08, 0.24, 0.48, 0.74, 1];

function createSeats(map: number, random: Random): (Seat & { point: Point })[] {
  const given = Object.entries(map === 3 ? { ...CAPITALS, ...SECOND_STARTS } : CAPITALS);
  const points = scatterSeats(
    given.map(([, point]) => point),
    TERRITORIES,
    random,
  );
  const others = points.slice(given.length).sort((a, b) => a[1] - b[1] || a[0] - b[0]);
  const remoteness = others.map((point) => between(point, CAPITALS.kingslanding!) + 260 * random());
  const ranks = remoteness.map((far) => remoteness.filter((other) => other < far).length);
  const seats = [
    ...given.map(([key, point]) => {
      const capital = Object.hasOwn(CAPITALS, key);
      return { key, point, capital, level: capital ? 5 : 4, neutral: false };
    }),
    ...others.map((point, i) => ({
      key: INVENTED_KEYS[Math.floor((i * INVENTED_KEYS.length) / others.length)]!,
      point,
      capital: false,
      level: 5 - LEVELS.findIndex((share) => ranks[i]! < share * others.length),
      neutral: ranks[i]! >= others.length - NEUTRALS,
    })),
  ];
  return seats.map((seat, i) => ({ ...seat, ...position(seat.point), number: i + 1 }));
}

function createKingdom(map: number): Kingdom {
  const random = chance(7300 + map);
  const seats = createSeats(map, random);
  const points = seats.map(({ point }) => point);
  const index = growTerritories(points, map);
  const places = scatterPlaces(index, points, random).map(({ point, ...site }) => {
    const level = seats[site.territory - 1]!.level + Math.floor(random() * 3) - 1;
    // Off the pixel's middle by a unit or none, or the places would stand on a visible grid
    const { gx, gy } = position(point);
    return {
      ...site,
      gx: gx + Math.floor(random() * 3) - 1,
      gy: gy + Math.floor(random() * 3) - 1,
      level: site.category === 'ruin' ? 0 : Math.max(1, Math.min(5, level)),
    };
  });
  return { map, index, seats, places };
}

const made = new Map<number, Kingdom>();

export function kingdom(map: number): Kingdom {
  if (!made.has(map)) made.set(map, createKingdom(map));
  return made.get(map)!;
}
