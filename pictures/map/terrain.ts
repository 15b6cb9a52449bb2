// The land that all reigns share: the outlines of land.ts, given their bays, bends and ragged edges.
import { chance, type Random } from '../chance';
import { LAKES, LANDS, RANGES, RIVERS, ring, WALL } from './land';
import { layered, noise } from './noise';
import {
  between,
  distances,
  enclosed,
  INDEX,
  nearness,
  type Path,
  type Point,
  pixelAt,
  pointOf,
  type Stroke,
} from './plane';
import { CAPITALS, SECOND_STARTS } from './seats';

export const WATER = 0;
export const OPEN = 1;
/** Land that belongs to nobody: the ranges, and all beyond the Wall. */
export const WILD = 255;

type Terrain = {
  /** The shores of lands and lakes, each ending where it began. */
  shores: Path[];
  rivers: Stroke[];
  /** By pixel of the index: distance to the shore, negative at sea. */
  inland: Float32Array;
  /** By pixel: distance to the edge of a range, negative within it, 24 at most. */
  foothills: Float32Array;
  /** By pixel: distance to a river's bank, 8 at most. */
  banks: Float32Array;
  /** By pixel: `WATER`, `OPEN` or `WILD`. */
  ground: Uint8Array;
};

/** Breaks each side of a ring at its middle again and again: cliffs in some stretches, beaches in others. */
function roughened(outline: Path, random: Random): Path {
  const out: Point[] = [outline[0]!];
  const split = (a: Point, b: Point) => {
    const far = between(a, b);
    if (far < 0.8) return void out.push(b);
    const rough = far > 18 ? 0.36 : (far > 3 ? 0.68 : 0.48) + 0.26 * noise(a[0] * 0.03, a[1] * 0.03);
    const aside = (random() - 0.5) * rough;
    const middle: Point = [
      (a[0] + b[0]) / 2 + (b[1] - a[1]) * aside,
      (a[1] + b[1]) / 2 - (b[0] - a[0]) * aside,
    ];
    split(a, middle);
    split(middle, b);
  };
  for (let i = 0; i < outline.length; i++) split(outline[i]!, outline[(i + 1) % outline.length]!);
  return out;
}

/** Rocks and islets off the rougher coasts. */
function skerries(offshore: Float32Array, random: Random): Path[] {
  const found: Point[] = [];
  const rings: Path[] = [];
  for (let i = 0; i < 4200; i++) {
    const pixel = Math.floor(random() * offshore.length);
    const [x, y] = pointOf(pixel);
    const size = 0.8 + 3.6 * random() * random();
    const far = offshore[pixel]!;
    if (far < size * 1.5 + 1.5 || far > 11 || y < 24 || noise(x * 0.03, y * 0.03) < 0.12) continue;
    if (found.some((other) => between(other, [x, y]) < 7)) continue;
    found.push([x, y]);
    rings.push(roughened(ring(x, y, size * (0.8 + 0.5 * random()), size * 0.8, i), random));
  }
  return rings;
}

const toward = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];

/** A course with its corners cut, in short steps, winding. */
function meandering(course: Path): Point[] {
  const corners = course.slice(1).flatMap((b, i) => [0.25, 0.75].map((t) => toward(course[i]!, b, t)));
  const round = [course[0]!, ...corners, course.at(-1)!];
  return round.slice(1).flatMap((b, i) => {
    const steps = Math.ceil(between(round[i]!, b) / 0.6);
    return Array.from({ length: steps }, (_, step): Point => {
      const [x, y] = toward(round[i]!, b, step / steps);
      return [x + 8 * layered(x * 0.08, y * 0.08, 3), y + 8 * layered(x * 0.08 + 31, y * 0.08, 3)];
    });
  });
}

function flowing(land: Uint8Array): Stroke[] {
  const rivers: Stroke[] = [];
  for (const course of RIVERS) {
    const path = meandering(course);
    const end = path.at(-1)!;
    if (land[pixelAt(...end)]) {
      const others = rivers.flatMap((river) => river.path);
      path.push(others.reduce((best, point) => (between(point, end) < between(best, end) ? point : best)));
    }
    rivers.push({ path, radius: (i) => Math.min(1.15, 0.1 + 0.058 * Math.sqrt(i)) });
  }
  return rivers;
}

function ranges(): Float32Array {
  const ridges = RANGES.map(([path, reach]) => ({ path, radius: () => reach }));
  const seats = Object.values({ ...CAPITALS, ...SECOND_STARTS });
  const clearings = nearness(
    seats.map((seat) => ({ path: [seat, seat], radius: () => 11 })),
    INDEX,
    12,
  );
  return nearness(ridges, INDEX, 24).map((far, pixel) => {
    if (far >= 24) return far;
    const [x, y] = pointOf(pixel);
    const ragged = far + 7 * layered(x * 0.08, y * 0.08 + 9, 3) * Math.min(1, (24 - far) / 12);
    return clearings[pixel]! < 12 ? Math.max(ragged, -clearings[pixel]!) : ragged;
  });
}

function createTerrain(): Terrain {
  const random = chance(1105);
  const coasts = LANDS.map((outline) => roughened(outline, random));
  const mainlands = enclosed(coasts, INDEX);
  const offshore = distances((pixel) => mainlands[pixel] === 1);
  const lakes = LAKES.map((outline) => roughened(outline, random));
  const shores = [...coasts, ...lakes, ...skerries(offshore, random)];
  const land = enclosed(shores, INDEX);
  const toLand = distances((pixel) => land[pixel] === 1);
  const inland = distances((pixel) => land[pixel] === 0).map((far, pixel) => far - toLand[pixel]!);
  const rivers = flowing(land);
  // Past its first stretch a river parts its banks, however thin it is painted
  const wide = rivers.map(({ path }) => ({ path: path.slice(20), radius: () => 0 }));
  const beds = nearness(wide, INDEX, 2);
  const foothills = ranges();
  const ground = land.map((dry, pixel) => {
    if (!dry || beds[pixel]! < 1) return WATER;
    return foothills[pixel]! < 0 || pixel < pixelAt(0, WALL) ? WILD : OPEN;
  });
  return { shores, rivers, inland, foothills, banks: nearness(rivers, INDEX, 8), ground };
}

let made: Terrain | undefined;

export function terrain(): Terrain {
  made ??= createTerrain();
  return made;
}
