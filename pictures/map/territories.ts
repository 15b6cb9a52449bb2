// Where the seats of a map stand, and the land that each of them holds.
import type { Random } from '../chance';
import { layered } from './noise';
import { between, distances, length, type Point, pixelAt, pointOf, SIDES, WIDTH } from './plane';
import { OPEN, terrain, WILD } from './terrain';

const CORNERS = [WIDTH + 1, WIDTH - 1, 1 - WIDTH, -1 - WIDTH];

/** Adds seats to the given ones until there are `count`, each where there is most room left. */
export function scatterSeats(given: readonly Point[], count: number, random: Random): Point[] {
  const { ground, inland, banks } = terrain();
  const toWild = distances((pixel) => ground[pixel] === WILD);
  const sites: { point: Point; room: number; appeal: number }[] = [];
  while (sites.length < 9000) {
    const pixel = Math.floor(random() * ground.length);
    // A border may run along a river, but not along the coast
    if (toWild[pixel]! < 10 || inland[pixel]! < 5 || banks[pixel]! < 7.5) continue;
    const point = pointOf(pixel);
    sites.push({ point, room: 60, appeal: 0.85 + 0.15 * random() });
  }
  const seats: Point[] = [];
  const settle = (seat: Point) => {
    seats.push(seat);
    for (const site of sites) site.room = Math.min(site.room, between(site.point, seat));
  };
  given.forEach(settle);
  const worth = ({ room, appeal }: (typeof sites)[number]) => (room < 21 ? room / 2 : room * appeal);
  while (seats.length < count)
    settle(sites.reduce((best, site) => (worth(site) > worth(best) ? site : best)).point);
  return seats;
}

/** Spreads the owners of `from` over the pixels that have a cost, the cheapest way first. */
function spread(owners: Uint8Array, from: number[], cost: (pixel: number) => number): void {
  const paid = new Int32Array(owners.length).fill(2 ** 30);
  for (const pixel of from) paid[pixel] = 0;
  const waves: number[][] = [from];
  for (let price = 0; price < waves.length; price++)
    for (const pixel of waves[price] ?? []) {
      if (paid[pixel] !== price) continue;
      for (let way = 0; way < 8; way++) {
        const next = pixel + (way < 4 ? SIDES[way]! : CORNERS[way - 4]!);
        const step = cost(next);
        const total = price + (way < 4 ? step : Math.round(step * 1.4));
        if (!step || total >= paid[next]!) continue;
        paid[next] = total;
        owners[next] = owners[pixel]!;
        waves[total] ??= [];
        waves[total].push(next);
      }
    }
}

/** The index image: each seat's land grows until it meets water, a range or a neighbour. Seat 0 has number 1. */
export function growTerritories(seats: readonly Point[], seed: number): Uint8Array {
  const { ground, inland } = terrain();
  // Going is harder in some places than in others, so that borders wander
  const going = ground.map((kind, pixel) => {
    if (kind !== OPEN) return 0;
    const [x, y] = pointOf(pixel);
    return Math.max(8, Math.round(20 + 22 * layered(x * 0.13 + seed * 50, y * 0.13, 3)));
  });
  const owners = new Uint8Array(ground.length);
  const homes = seats.flatMap(([x, y], i) => {
    // The land around a seat is its own whatever the going, as far as no river cuts it off
    const home = [pixelAt(x, y)];
    owners[home[0]!] = i + 1;
    for (const pixel of home)
      for (const side of SIDES) {
        const [px, py] = pointOf(pixel + side);
        if (owners[pixel + side] || !going[pixel + side] || length(px - x, py - y) > 8) continue;
        owners[pixel + side] = i + 1;
        home.push(pixel + side);
      }
    return home;
  });
  spread(owners, homes, (pixel) => going[pixel] ?? 0);

  // Islands and valleys without a seat go to whoever is nearest
  const held: number[] = [];
  owners.forEach((owner, pixel) => {
    if (owner && SIDES.some((side) => !owners[pixel + side])) held.push(pixel);
  });
  const nearest = owners.slice();
  spread(nearest, held, (pixel) => (owners[pixel] === 0 && inland[pixel]! > -30 ? 5 : 0));
  for (const shore of unclaimed(owners)) {
    const piece = owners[shore] ? [] : [shore];
    for (const pixel of piece) {
      owners[pixel] = nearest[shore]!;
      for (const side of SIDES)
        if (going[pixel + side] && !owners[pixel + side]) {
          owners[pixel + side] = nearest[shore]!;
          piece.push(pixel + side);
        }
    }
  }
  return owners.map((owner, pixel) => (ground[pixel] === OPEN ? owner || WILD : ground[pixel]!));
}

/** The open pixels that nobody holds yet, those next to held land first. */
function unclaimed(owners: Uint8Array): number[] {
  const { ground } = terrain();
  const far = distances((pixel) => owners[pixel] !== 0);
  const free: number[] = [];
  ground.forEach((kind, pixel) => {
    if (kind === OPEN && !owners[pixel]) free.push(pixel);
  });
  return free.sort((a, b) => far[a]! - far[b]! || a - b);
}
