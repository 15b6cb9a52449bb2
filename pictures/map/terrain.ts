import { clamp, smooth } from '../vec';
import { LANDS, type Point, RANGES, RIVERS, WOODS } from './land';
import { crests, layered } from './noise';
import { HAUTEUR, LARGEUR } from './sieges';

type Path = readonly Point[];

/** Distance to a path. Points are read by index: this runs some ten million times. */
function toPath(x: number, y: number, path: Path): number {
  let least = 1e6;
  for (let i = 1; i < path.length; i++) {
    const a = path[i - 1]!;
    const b = path[i]!;
    const ex = b[0] - a[0];
    const ey = b[1] - a[1];
    const along = ((x - a[0]) * ex + (y - a[1]) * ey) / (ex * ex + ey * ey || 1);
    const t = along < 0 ? 0 : Math.min(along, 1);
    const dx = x - a[0] - ex * t;
    const dy = y - a[1] - ey * t;
    least = Math.min(least, dx * dx + dy * dy);
  }
  return Math.sqrt(least);
}

function inside(x: number, y: number, path: Path): boolean {
  let odd = false;
  for (let i = 1; i < path.length; i++) {
    const a = path[i - 1]!;
    const b = path[i]!;
    if (a[1] > y !== b[1] > y && x < ((b[0] - a[0]) * (y - a[1])) / (b[1] - a[1]) + a[0]) odd = !odd;
  }
  return odd;
}

/** A measure of the plane, taken at every few units when first asked there, and read smoothly in between. */
function grid(every: number, measure: (x: number, y: number) => number): (x: number, y: number) => number {
  const columns = Math.ceil(LARGEUR / every) + 1;
  const rows = Math.ceil(HAUTEUR / every) + 1;
  const values = new Float32Array(columns * rows).fill(Number.NaN);
  const at = (i: number) => {
    const known = values[i]!;
    if (!Number.isNaN(known)) return known;
    const value = measure((i % columns) * every, Math.floor(i / columns) * every);
    values[i] = value;
    return value;
  };
  return (x, y) => {
    const cx = Math.max(0, Math.min(x / every, columns - 1.001));
    const cy = Math.max(0, Math.min(y / every, rows - 1.001));
    const i = Math.floor(cy) * columns + Math.floor(cx);
    const fx = cx % 1;
    const above = at(i) + (at(i + 1) - at(i)) * fx;
    const below = at(i + columns) + (at(i + columns + 1) - at(i + columns)) * fx;
    return above + (below - above) * (cy % 1);
  };
}

export type Terrain = ReturnType<typeof createTerrain>;

/** The land as it can be asked at any place, as fine as one looks. */
export function createTerrain() {
  const closed = LANDS.map((land) => [...land, land[0]!]);
  const shore = grid(1.5, (x, y) => {
    let best = -1e3;
    for (const land of closed) {
      const far = toPath(x, y, land);
      best = Math.max(best, inside(x, y, land) ? far : -far);
    }
    return best;
  });
  const range = grid(4, (x, y) =>
    Math.max(...RANGES.map(([ridge, width, height]) => height * smooth(width, 0, toPath(x, y, ridge)))),
  );
  const river = grid(1, (x, y) => Math.min(...RIVERS.map((path) => toPath(x, y, path))));
  const wood = grid(4, (x, y) =>
    Math.max(...WOODS.map(([[cx, cy], reach]) => smooth(reach, reach * 0.45, Math.hypot(x - cx, y - cy)))),
  );

  return {
    /** Distance to the coast, positive on land. Its bays and capes are finer the closer one looks. */
    shore: (x: number, y: number) =>
      shore(x + 7 * layered(x * 0.045, y * 0.045, 3), y + 7 * layered(x * 0.045 + 50, y * 0.045, 3)) +
      3.6 * layered(x * 0.14, y * 0.14, 6),
    /** How high the land rises over its plains: 0 to about 1. */
    height(x: number, y: number): number {
      const hills = 0.07 + 0.13 * layered(x * 0.06 + 40, y * 0.06, 6);
      const mass = range(x + 6 * layered(x * 0.07, y * 0.07, 3), y + 6 * layered(x * 0.07 + 9, y * 0.07, 3));
      return hills + mass * (0.14 + 0.95 * crests(x * 0.075, y * 0.075, 6));
    },
    river: (x: number, y: number) =>
      river(x + 5 * layered(x * 0.1, y * 0.1, 4), y + 5 * layered(x * 0.1 + 31, y * 0.1, 4)),
    wood: (x: number, y: number) => clamp(wood(x, y) + 0.55 * layered(x * 0.2, y * 0.2 + 70, 4)),
  };
}
