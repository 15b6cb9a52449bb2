// The first coat of the map: land and water, pixel by pixel. A pixel's colour depends on its place alone, so
// that tiles join without a seam.
import { clamp, mix, scale, smooth, type Vec } from '../vec';
import { waters } from './brooks';
import { type Climate, climate, SNOW_ENDS, snowCover } from './climate';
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
const RIVER: Vec = [88, 140, 164];
const BANK: Vec = [44, 72, 84];
const MEADOW: Vec = [104, 140, 88];
const SNOW: Vec = [204, 213, 218];
const SAND: Vec = [208, 194, 150];
const INK: Vec = [48, 46, 40];

/** Lines of surf follow the coast: how far out, and how strong. */
const SURF = [
  { far: 1.1, strength: 0.42 },
  { far: 2.5, strength: 0.26 },
  { far: 4.3, strength: 0.14 },
];
const SURF_REACH = 5;

/** 1 within the world, 0 at its edges and beyond. */
export const presence = (x: number, y: number) =>
  smooth(0, 84, x) *
  smooth(WIDTH, WIDTH - 72, x) *
  smooth(-0.5, 14 + 0.16 * Math.abs(x - 280), y) *
  smooth(HEIGHT, HEIGHT - 58, y);

function soil({ snow, north, desert, wood, marsh, farm }: Climate, x: number, y: number): Vec {
  const patches = clamp(0.5 + 1.1 * layered(x * 0.035 + 3, y * 0.035, 3));
  let color = mix([128, 152, 100], [168, 170, 116], patches);
  color = mix(color, [172, 172, 112], 0.5 * farm);
  color = mix(color, mix([122, 146, 118], [152, 160, 130], patches), north);
  color = mix(color, mix([188, 154, 108], [204, 178, 128], patches), desert);
  color = mix(color, [98, 122, 100], 0.85 * marsh);
  color = mix(color, [84, 110, 76], 0.5 * wood);
  color = mix(
    color,
    mix([144, 144, 122], [172, 136, 100], desert),
    0.8 * smooth(7, -4, read(terrain().foothills, x, y)),
  );
  return mix(color, [172, 184, 184], 0.75 * snow);
}

/** The colour of the ground at a place, for the foot of what stands there. */
export const ground = (x: number, y: number) =>
  mix(soil(climate(x, y), x, y), SNOW, 0.9 * snowCover(x, y, 4));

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

/** The colour of one pixel while it is mixed: changed in place, as there are millions. */
const brush = new Float64Array(3);

function dab(color: Vec, share: number): void {
  if (share > 0) for (let i = 0; i < 3; i++) brush[i]! += (color[i]! - brush[i]!) * share;
}

/** Loads the brush with a colour that changes slowly: taken at every few pixels, and read smoothly in between. */
function sampled({ x, y, step, width, height }: Window, every: number, color: (x: number, y: number) => Vec) {
  const columns = Math.ceil(width / every) + 1;
  const known = new Float32Array(3 * columns * (Math.ceil(height / every) + 1));
  const add = (column: number, row: number, share: number) => {
    const at = 3 * (row * columns + column);
    if (!known[at]) known.set(color(x + column * every * step, y + row * every * step), at);
    for (let i = 0; i < 3; i++) brush[i]! += known[at + i]! * share;
  };
  return (column: number, row: number) => {
    const i = Math.floor(column / every);
    const j = Math.floor(row / every);
    const across = column / every - i;
    const down = row / every - j;
    brush[0] = brush[1] = brush[2] = 0;
    add(i, j, (1 - across) * (1 - down));
    add(i + 1, j, across * (1 - down));
    add(i, j + 1, (1 - across) * down);
    add(i + 1, j + 1, across * down);
  };
}

/** RGB, row by row. */
export function wash(window: Window, edges: Edges): Uint8ClampedArray {
  const { shores } = terrain();
  const { step, width, height } = window;
  const dry = enclosed(shores, window);
  const toShore = nearness(
    shores.map((path) => ({ path, radius: () => 0 })),
    window,
    SURF_REACH,
  );
  const toRiver = nearness(waters().courses, window, 3);
  const loadSea = sampled(window, 4, sea);
  const loadLand = sampled(window, 2, (x, y) => scale(soil(climate(x, y), x, y), light(x, y)));
  /** How much of a pixel a line covers that passes so far from its centre. */
  const line = (far: number, half: number) =>
    clamp((half - Math.abs(far)) / step + 0.5) * Math.min(1, (2 * half) / step + 0.3);
  const pen = 0.09 + 0.2 * step;

  function onLand(x: number, y: number, shore: number, river: number) {
    if (river < 3) dab(MEADOW, 0.4 * smooth(3, 0, river) * smooth(110, 190, y));
    // Snow lies in drifts with a clean edge, which the slow colours would blur
    const lying = y < SNOW_ENDS ? snowCover(x, y, step) : 0;
    if (lying) dab(scale(SNOW, 1 + 0.8 * (light(x, y) - 1)), 0.9 * lying);
    if (shore < 2) dab(SAND, 0.7 * smooth(1.7, 0.2, shore) * (1 - lying));
    if (river > 1) return;
    dab(mix(SHALLOW, RIVER, smooth(0, 5, shore)), clamp(0.6 - river / step));
    dab(BANK, 0.55 * line(river, 0.5 * pen));
  }

  const out = new Uint8ClampedArray(width * height * 3);
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++, at++) {
      const x = window.x + (column + 0.5) * step;
      const y = window.y + (row + 0.5) * step;
      const shore = toShore[at]!;
      const river = toRiver[at]!;
      const seen = dry[at] || edges === 'open' ? 1 : presence(x, y);
      if (dry[at]) {
        loadLand(column, row);
        onLand(x, y, shore, river);
      } else if (seen) {
        loadSea(column, row);
        if (shore < SURF_REACH)
          for (const { far, strength } of SURF) dab(FOAM, strength * line(shore - far, 0.11));
      }
      // The coast's line opens for a river's mouth
      if (shore < 1) dab(INK, 0.85 * line(shore, pen) * clamp(river / step + 0.5));
      const paper = seen && 1 + 0.02 * noise(x * 2.3, y * 2.3);
      for (let i = 0; i < 3; i++) brush[i]! *= paper;
      dab(BACKGROUND, 1 - seen);
      for (let i = 0; i < 3; i++) out[3 * at + i] = brush[i]!;
    }
  return out;
}
