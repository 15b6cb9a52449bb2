import { WALL } from './land';
import { layered } from './noise';
import { HAUTEUR, LARGEUR, SIEGES } from './sieges';
import type { Terrain } from './terrain';

const SEA = 0;
/** Land that belongs to no territory: what lies beyond the Wall. */
const NOBODY = 255;

/** Borders wander instead of running straight between two seats. */
const wandering = (x: number, y: number) =>
  [x + 11 * layered(x * 0.05, y * 0.05, 4), y + 11 * layered(x * 0.05 + 80, y * 0.05, 4)] as const;

const SEATS = SIEGES.map(({ x, y }) => wandering(x, y));

/** The number of the territory at a place: its nearest seat's, from 1. */
export function territoryAt(terrain: Terrain, x: number, y: number): number {
  if (terrain.shore(x, y) <= 0) return SEA;
  if (y < WALL) return NOBODY;
  const [wx, wy] = wandering(x, y);
  let nearest = 0;
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < SEATS.length; i++) {
    const seat = SEATS[i]!;
    const far = (seat[0] - wx) ** 2 + (seat[1] - wy) ** 2;
    if (far >= least) continue;
    least = far;
    nearest = i + 1;
  }
  return nearest;
}

/** The territories over the whole plane of the kingdom, row by row. */
export const territories = (terrain: Terrain) =>
  new Uint8Array(LARGEUR * HAUTEUR).map((_, i) => territoryAt(terrain, i % LARGEUR, Math.floor(i / LARGEUR)));
