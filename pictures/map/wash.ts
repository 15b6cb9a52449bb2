// The first coat of the map: land and water, pixel by pixel. A pixel's colour depends on its place alone, so
// that tiles join without a seam.
import { clamp, mix, scale, smooth, type Vec } from '../vec';
import { type Climate, climate } from './climate';
import { layered, noise } from './noise';
import { enclosed, HEIGHT, nearness, read, WIDTH, type Window } from './plane';
import { terrain } from './terrain';

/** Whether the sea fades into the map screen's background towards the edges of the world, or goes on. */
export type Edges = 'fading' | 'open';

const BACKGROUND: Vec = [0x30, 0x34, 0x3a];
const DEEP: Vec = [55, 82, 99];
const SEA: Vec = [70, 110, 126];
const SHALLOW: Vec = [116, 160, 162];
const FOAM: Vec = [206, 226, 218];
const RIVER: Vec = [98, 146, 160];
const SAND: Vec = [208, 194, 150];
const INK: Vec = [48, 46, 40];

/** Lines of surf follow the coast: how far out, and how strong. */
const SURF = [
  [1.1, 0.42],
  [2.5, 0.26],
  [4.3, 0.14],
] as const;
const SURF_REACH = 5;

/** 1 within the world, 0 at its edges and beyond. */
export const presence = (x: number, y: number) =>
  smooth(0, 84, x) * smooth(WIDTH, WIDTH - 72, x) * smooth(-0.5, 46, y) * smooth(HEIGHT, HEIGHT - 58, y);

export function soil({ snow, north, desert, wood, marsh, farm }: Climate, x: number, y: number): Vec {
  const patches = clamp(0.5 + 1.1 * layered(x * 0.035 + 3, y * 0.035, 3));
  let color = mix([130, 152, 92], [172, 170, 106], patches);
  color = mix(color, [178, 172, 104], 0.5 * farm);
  color = mix(color, mix([122, 142, 112], [156, 156, 124], patches), north);
  color = mix(color, mix([190, 150, 100], [208, 178, 122], patches), desert);
  color = mix(color, [98, 122, 100], 0.85 * marsh);
  color = mix(color, [84, 110, 76], 0.6 * wood);
  color = mix(
    color,
    mix([150, 140, 120], [170, 124, 88], desert),
    0.8 * smooth(7, -4, read(terrain().foothills, x, y)),
  );
  return mix(color, mix([192, 204, 208], [210, 216, 214], patches), snow * (1 - 0.25 * wood));
}

/** The light on the swell of the land, from the north-west: about 1. */
function light(x: number, y: number): number {
  const height = (dx: number) => layered((x + dx) * 0.07 + 40, (y + dx) * 0.07, 5);
  const rugged =
    0.75 + 0.4 * noise(x * 0.02, y * 0.02 + 7) + 0.7 * smooth(20, 0, read(terrain().foothills, x, y));
  return 1 + 0.62 * rugged * (height(0.5) - height(-0.5));
}

function sea(x: number, y: number): Vec {
  const beyond = Math.max(0, -x, x - WIDTH, -y, y - HEIGHT);
  const out = beyond - read(terrain().inland, x, y);
  const depth = out * (1 + 0.9 * layered(x * 0.035, y * 0.035, 4));
  const color = mix(mix(SHALLOW, SEA, smooth(-4, 15, depth)), DEEP, smooth(10, 80, depth));
  return scale(color, 1 + 0.05 * layered(x * 0.05, y * 0.12, 4));
}

/** A colour that changes slowly, taken at every few pixels of the whole plane and read smoothly in between. */
function sampled({ x, y, step, width }: Window, every: number, color: (x: number, y: number) => Vec) {
  const columns = Math.ceil(width / every) + 2;
  const known: Vec[] = [];
  const at = (column: number, row: number) =>
    (known[row * columns + column] ??= color(x + column * every * step, y + row * every * step));
  return (column: number, row: number): Vec => {
    const i = Math.floor(column / every);
    const j = Math.floor(row / every);
    const across = column / every - i;
    return mix(
      mix(at(i, j), at(i + 1, j), across),
      mix(at(i, j + 1), at(i + 1, j + 1), across),
      row / every - j,
    );
  };
}

/** RGB, row by row. */
export function wash(window: Window, edges: Edges): Uint8ClampedArray {
  const { shores, rivers } = terrain();
  const { step, width, height } = window;
  const dry = enclosed(shores, window);
  const toShore = nearness(
    shores.map((path) => ({ path, radius: () => 0 })),
    window,
    SURF_REACH,
  );
  const toRiver = nearness(rivers, window, 3);
  const seaAt = sampled(window, 4, sea);
  const landAt = sampled(window, 2, (x, y) => scale(soil(climate(x, y), x, y), light(x, y)));
  /** How much of a pixel a line covers that passes so far from its centre. */
  const line = (far: number, half: number) =>
    clamp((half - Math.abs(far)) / step + 0.5) * Math.min(1, (2 * half) / step + 0.3);
  const pen = 0.09 + 0.16 * step;

  const out = new Uint8ClampedArray(width * height * 3);
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++, at++) {
      const x = window.x + (column + 0.5) * step;
      const y = window.y + (row + 0.5) * step;
      const shore = toShore[at]!;
      const river = toRiver[at]!;
      let color: Vec;
      let seen = 1;
      if (dry[at]) {
        color = landAt(column, row);
        if (river < 3) color = mix(color, [104, 140, 88], 0.4 * smooth(3, 0, river) * smooth(110, 190, y));
        if (shore < 2) color = mix(color, SAND, 0.7 * smooth(1.7, 0.2, shore) * smooth(60, 170, y));
        if (river < 1) {
          color = mix(color, mix(SHALLOW, RIVER, smooth(0, 5, shore)), clamp(0.5 - river / step));
          color = mix(color, INK, 0.5 * line(river, 0.6 * pen));
        }
      } else {
        color = seaAt(column, row);
        if (shore < SURF_REACH)
          for (const [far, strength] of SURF) color = mix(color, FOAM, strength * line(shore - far, 0.11));
        if (edges === 'fading') seen = presence(x, y);
      }
      // The coast's line opens for a river's mouth
      if (shore < 1) color = mix(color, INK, 0.85 * line(shore, pen) * clamp(river / step + 0.5));
      const grain = 1 + 0.016 * noise(x * 1.9, y * 1.9) + 0.012 * noise(x * 0.6, y * 0.6);
      for (let i = 0; i < 3; i++)
        out[3 * at + i] = BACKGROUND[i]! + (color[i]! * grain - BACKGROUND[i]!) * seen;
    }
  return out;
}
