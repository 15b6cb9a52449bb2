/*
 * Holds the horn shapes as functions of length and thickness, and `horns` picks one by name and
 * runs it. A horn is a root on the skull, a sweep of offsets from that root, a thickness and
 * perhaps a number of rings. Size passes through `grow` into the sweep, while the main roots stay
 * put. Shapes are given for positive z only, and the code that builds the solids fits the roots to
 * the skull.
 */
import { add, type Vec } from '../vec';
import type { Horn } from './build';

/**
 * Offsets from the root, not from the previous point. The last one therefore lies 1.15 behind the
 * root, not 2.25.
 */
const swept: readonly Vec[] = [
  [-0.35, 0.26, 0.1],
  [-0.75, 0.4, 0.18],
  [-1.15, 0.38, 0.18],
];

/** The horns that a dragon can wear; `size` lengthens them, `thick` makes them stouter. */
// biome-ignore format: a horn reads as one line
const styles = {
  // `grow` is declared further down, which works because a style's body runs only when `horns` is
  // called, after the module has loaded.
  swept: (s, k) => [{ root: [-0.12, 0.3, 0.2], sweep: grow(swept, s), thick: 0.1 * k, rings: 7 }],
  // The second pair has no `rings`, which the solids treat as 0: a smooth horn with fewer steps.
  spires: (s, k) => [
    { root: [-0.02, 0.31, 0.17], sweep: grow([[-0.1, 0.35, 0.06], [-0.24, 0.8, 0.1]], s), thick: 0.085 * k, rings: 6 },
    { root: [-0.22, 0.28, 0.22], sweep: grow([[-0.2, 0.22, 0.1], [-0.42, 0.5, 0.18]], s), thick: 0.065 * k },
  ],
  // The sweep goes back, down and forward again while z keeps growing from 0.12 to 0.42, so the
  // curl winds outwards and clears its own start.
  ram: (s, k) => [
    { root: [-0.1, 0.27, 0.22], sweep: grow([[-0.24, 0.16, 0.12], [-0.5, 0.02, 0.24], [-0.46, -0.28, 0.33], [-0.18, -0.36, 0.38], [-0.02, -0.16, 0.42]], s), thick: 0.13 * k, rings: 12 },
  ],
  bull: (s, k) => [
    { root: [-0.08, 0.26, 0.26], sweep: grow([[-0.14, 0.1, 0.26], [-0.06, 0.32, 0.42], [0.14, 0.56, 0.44]], s), thick: 0.11 * k, rings: 5 },
  ],
  scythe: (s, k) => [
    { root: [-0.12, 0.3, 0.18], sweep: grow([[-0.24, 0.3, 0.1], [-0.16, 0.62, 0.15], [0.16, 0.8, 0.14], [0.42, 0.76, 0.1]], s), thick: 0.1 * k },
  ],
  lyre: (s, k) => [
    { root: [-0.08, 0.31, 0.17], sweep: grow([[-0.22, 0.24, 0.1], [-0.52, 0.4, 0.18], [-0.66, 0.72, 0.16], [-0.6, 0.98, 0.1]], s), thick: 0.075 * k, rings: 11 },
  ],
  needle: (s, k) => [
    { root: [-0.14, 0.3, 0.17], sweep: grow([[-0.5, 0.16, 0.1], [-1.15, 0.34, 0.2]], s), thick: 0.07 * k },
    { root: [-0.24, 0.2, 0.26], sweep: grow([[-0.4, 0.05, 0.12], [-0.85, 0.1, 0.22]], s), thick: 0.05 * k },
  ],
  crown: (s, k) => [
    { root: [0.06, 0.33, 0.13], sweep: grow([[-0.06, 0.2, 0.03], [-0.16, 0.42, 0.05]], s), thick: 0.055 * k },
    { root: [-0.1, 0.33, 0.2], sweep: grow([[-0.16, 0.26, 0.07], [-0.36, 0.58, 0.12]], s), thick: 0.07 * k },
    { root: [-0.24, 0.24, 0.26], sweep: grow([[-0.28, 0.16, 0.12], [-0.62, 0.4, 0.22]], s), thick: 0.06 * k },
    { root: [-0.28, 0.1, 0.31], sweep: grow([[-0.28, 0.03, 0.14], [-0.58, 0.1, 0.24]], s), thick: 0.045 * k },
  ],
  antlers: (s, k) => {
    const root: Vec = [-0.1, 0.3, 0.17];
    const beam = grow([[-0.2, 0.22, 0.12], [-0.48, 0.46, 0.24], [-0.56, 0.86, 0.26]], s);
    // `on` is an index into the three points of the beam, so it must be 0, 1 or 2. The beam has
    // already been grown, and the root of a tine moves with `s`: at size 2, tine 0 starts at
    // [-0.5, 0.74, 0.41]. Only its own sweep still needs growing.
    const tine = (on: number, ...sweep: Vec[]): Horn => ({ root: add(root, beam[on]!), sweep: grow(sweep, s), thick: 0.042 * k });
    return [
      { root, sweep: beam, thick: 0.07 * k },
      tine(0, [0.08, 0.18, 0.04], [0.2, 0.34, 0.05]),
      tine(1, [-0.16, 0.1, 0.06], [-0.38, 0.18, 0.1]),
      tine(1, [0.1, 0.2, 0.02], [0.12, 0.42, 0.02]),
    ];
  },
  stump: (s, k) => [
    { root: [-0.1, 0.29, 0.2], sweep: grow([[-0.2, 0.14, 0.08], [-0.38, 0.2, 0.12]], s), thick: 0.12 * k, rings: 3 },
    { root: [-0.25, 0.18, 0.28], sweep: grow([[-0.18, 0.05, 0.1], [-0.34, 0.08, 0.16]], s), thick: 0.07 * k },
  ],
  hooks: (s, k) => [
    { root: [-0.1, 0.3, 0.2], sweep: grow([[-0.3, 0.34, 0.14], [-0.72, 0.42, 0.24], [-0.98, 0.18, 0.26], [-0.94, -0.04, 0.24]], s), thick: 0.105 * k, rings: 8 },
  ],
} satisfies Record<string, (size: number, thick: number) => Horn[]>;

/**
 * Scales about the root, as the points are offsets, and returns new points, so the shared `swept`
 * is never altered.
 */
const grow = (points: readonly Vec[], s: number): Vec[] => points.map(([x, y, z]) => [x * s, y * s, z * s]);

/**
 * Taken from the keys of the table, so a new entry there is at once a valid name. `satisfies`
 * checks the entries without widening those keys to string.
 */
export type HornStyle = keyof typeof styles;

export const horns = (style: HornStyle, size = 1, thick = 1): Horn[] => styles[style](size, thick);
