// The places of a map beside its seats: passages where territories face each other, the others where there is room.
import type { Random } from '../chance';
import { between, distances, length, type Point, pointOf, SIDES, WIDTH } from './plane';
import { terrain, WATER, WILD } from './terrain';

export type Category =
  'dragonsanctum' | 'castle' | 'town' | 'harbor' | 'bridge' | 'crossing' | 'tunnel' | 'ruin';

/** A bridge stands on its river, so `territory` is not always that of the pixel. */
type Site = { category: Category; point: Point; territory: number; joins: number[] };

/** From one territory straight over water or through a range to another. */
type Gap = { from: number; way: number; span: number; ends: [number, number]; through: number };

const WIDEST_GAP = 44;
const held = (value: number) => value !== WATER && value !== WILD;

function gaps(index: Uint8Array): Gap[] {
  const found: Gap[] = [];
  for (let from = 0; from < index.length; from++) {
    if (!held(index[from]!)) continue;
    for (const way of SIDES) {
      const through = index[from + way]!;
      if (held(through)) continue;
      let span = 1;
      while (span <= WIDEST_GAP && index[from + way * (span + 1)] === through) span++;
      const other = index[from + way * (span + 1)] ?? WATER;
      if (held(other) && other !== index[from])
        found.push({ from, way, span, through, ends: [index[from]!, other] });
    }
  }
  return found;
}

/** Gives the same number for all territories that hang together over land or over a river. */
function landmasses(index: Uint8Array, rivers: Gap[]): (territory: number) => number {
  const leaders = Uint8Array.from({ length: 256 }, (_, i) => i);
  const leader = (of: number): number => (leaders[of] === of ? of : leader(leaders[of]!));
  const unite = (a: number, b: number) => {
    if (a !== b && held(a) && held(b)) leaders[leader(a)] = leader(b);
  };
  for (let pixel = 0; pixel < index.length - WIDTH; pixel++) {
    unite(index[pixel]!, index[pixel + 1]!);
    unite(index[pixel]!, index[pixel + WIDTH]!);
  }
  for (const { ends } of rivers) unite(...ends);
  return leader;
}

function shuffled<T>(items: T[], random: Random): T[] {
  for (let i = items.length - 1; i > 0; i--) {
    const other = Math.floor(random() * (i + 1));
    [items[i], items[other]] = [items[other]!, items[i]!];
  }
  return items;
}

export function scatterPlaces(index: Uint8Array, seats: readonly Point[], random: Random): Site[] {
  const { inland, banks } = terrain();
  const sites: Site[] = [];
  /** By pixel: how far the nearest place is, as far as it matters. */
  const room = new Float32Array(index.length).fill(99);
  const occupy = ([x, y]: Point, size: number) => {
    for (let dy = -9; dy <= 9; dy++)
      for (let dx = -9; dx <= 9; dx++) {
        const pixel = (y + dy) * WIDTH + x + dx;
        room[pixel] = Math.min(room[pixel]!, length(dx, dy) - size);
      }
  };
  for (const seat of seats) occupy(seat, 3);

  /** Takes `count` of the candidates, in their order: first well apart, then closer while some are missing. */
  function choose(category: Category, count: number, apart: number, candidates: [number, Gap?][]) {
    const chosen: Site[] = [];
    const pairs = new Set<string>();
    for (const ease of [1, 0.75, 0.5, 0.3])
      for (const [pixel, gap] of candidates) {
        if (chosen.length === count) break;
        if (room[pixel]! < 3 + 3 * ease) continue;
        const point = pointOf(pixel);
        const joins = gap ? [...gap.ends].sort((a, b) => a - b) : [];
        // Each two territories get one passage before any get a second
        const near = gap && !pairs.has(`${joins}`) ? 0 : apart * ease;
        if (gap && near && ease === 1) continue;
        if (near && chosen.some((site) => between(site.point, point) < near)) continue;
        pairs.add(`${joins}`);
        chosen.push({ category, point, territory: gap?.ends[0] ?? index[pixel]!, joins });
        occupy(point, 0);
      }
    sites.push(...chosen);
  }

  const all = shuffled(gaps(index), random);
  const middle = ({ from, way, span }: Gap) => from + way * Math.ceil(span / 2);
  const overRiver = (gap: Gap) => gap.through === WATER && gap.span <= 3 && inland[middle(gap)]! > 2;
  const fromItsEnd = (gap: Gap): [number, Gap] => [gap.from, gap];
  const rivers = all.filter(overRiver);
  const straits = all
    .filter((gap) => gap.through === WATER && inland[middle(gap)]! < -1.5)
    .sort((a, b) => a.span - b.span);
  // The islands need their docks more than any other shore
  const landOf = landmasses(index, rivers);
  const ferries = straits.filter(({ ends }) => landOf(ends[0]) !== landOf(ends[1]));
  choose('crossing', 50, 14, [...ferries, ...straits, ...rivers].map(fromItsEnd));
  choose(
    'bridge',
    70,
    14,
    rivers.map((gap) => [middle(gap), gap]),
  );
  choose('tunnel', 30, 14, all.filter((gap) => gap.through === WILD && gap.span > 12).map(fromItsEnd));

  const toEdge = distances((pixel) => !held(index[pixel]!));
  const land: number[] = [];
  index.forEach((value, pixel) => {
    if (held(value)) land.push(pixel);
  });
  shuffled(land, random);
  const where = (fits: (pixel: number) => boolean) => land.filter(fits).map((pixel): [number] => [pixel]);
  const onCoast = (pixel: number) =>
    inland[pixel]! < 1.5 && banks[pixel]! > 2 && SIDES.some((way) => inland[pixel + 3 * way]! > 3);
  choose('harbor', 60, 26, where(onCoast));
  const dry = where((pixel) => toEdge[pixel]! > 2.5 && banks[pixel]! > 1.5);
  choose('dragonsanctum', 24, 58, dry);
  choose('castle', 180, 20, dry);
  choose('town', 320, 14, dry);
  choose('ruin', 1100, 0, dry);
  return sites;
}
