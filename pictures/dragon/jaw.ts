/*
 * Builds the lower jaw and the teeth of both jaws. `lowerJaw` lays everything out unopened, and
 * `head` turns the result about the hinge afterwards, so `gape` here only decides between a row of
 * teeth and a filled corner. `teeth` and `fang` also serve the upper lip and work from points on a
 * gum curve that runs from front to back.
 */
import type { Solid } from '../solids/field';
import { ball, both, curve, thorn, tube } from '../solids/shapes';
import { add, type Vec } from '../vec';
import { type Build, MATTER, type Muzzle } from './build';

const { hide, mouth, horn, tooth } = MATTER;

/** Teeth along a gum, from the front; `way` is -1 for the upper ones, which point down. */
export const teeth = (gum: readonly Vec[], lengths: readonly number[], way: 1 | -1): Solid[] =>
  lengths.map((long, i) => {
    // Spreads the teeth unevenly along the gum: seven lengths use points 1, 3, 6, 8, 11, 13 and
    // 15. On a gum whose last index is 24 there is room for ten, since an eleventh would ask for
    // point 25.
    const root = gum[1 + Math.round(i * 2.4)]!;
    const a = add(root, [0, 0.012 * way, 0]);
    // The tip leans back by 0.03. An upper tooth of length 0.1 ends 0.13 below the gum.
    const b = add(root, [-0.03, (0.03 + long) * way, -0.008]);
    return {
      matter: tooth,
      melt: 0.004,
      forms: [{ shape: 'limb', a, b, ra: 0.016 + long * 0.09, rb: 0.002 }],
    };
  });

export function lowerJaw({ width: w, jaw, beard, tusk, gape }: Build, muzzle: Muzzle, end: number): Solid[] {
  const gum = curve(
    [
      [end - 0.1, -0.21, 0.03 * w],
      [muzzle(0.72), -0.215, 0.1 * w],
      [muzzle(0.2), -0.22, 0.18 * w],
      [0.08, -0.24, 0.255 * w],
      [-0.18, -0.12, 0.3 * w],
    ],
    24,
  );
  // The underside of the jaw, -0.285 at `jaw` 1. The beard hangs from the same height, so it
  // follows a heavier jaw down.
  const low = -0.21 - 0.075 * jaw;
  // The sides grow with the square root of `jaw`, more slowly than the middle: a value of 4 only
  // doubles them. Tusks don't depend on `gape`, and the second is 0.6 times as long as the first.
  return [
    tube(
      [
        [0.0, low, 0],
        [muzzle(0.3), low + 0.01, 0],
        [end - 0.16, -0.25, 0],
      ],
      (t) => (0.085 - 0.03 * t) * jaw,
      { matter: hide, melt: 0.05, wide: 1.9 * w },
    ),
    ball([end - 0.14, -0.245, 0], [0.08, 0.05 * jaw, 0.075 * w], hide, 0.05),
    ...both([
      tube([gum[0]!, gum[6]!, gum[12]!, gum[18]!, gum[24]!], (t) => (0.026 + 0.036 * t) * jaw ** 0.5, {
        matter: hide,
        melt: 0.05,
        side: [0, 1, 0],
        wide: 1.45,
      }),
    ]),
    // the floor of the mouth, the tongue
    tube(
      [
        [0.02, -0.2, 0],
        [muzzle(0.3), -0.2, 0],
        [end - 0.2, -0.2, 0],
      ],
      (t) => 0.055 - 0.025 * t,
      { matter: mouth, melt: 0.01, wide: 2.4 * w },
    ),
    tube(
      [
        [0.05, -0.15, 0],
        [muzzle(0.2), -0.14, 0],
        [muzzle(0.68), -0.13, 0],
      ],
      (t) => 0.045 - 0.015 * t,
      { matter: mouth, melt: 0.01, wide: 1.5 },
    ),
    ...both([
      ...(gape > 0 ? teeth(gum, [0.08, 0.12, 0.06, 0.06, 0.05], 1) : [cornerOfMouth(gum)]),
      ...(tusk > 0 ? [tuskAt(gum[6]!, tusk), tuskAt(gum[9]!, tusk * 0.6)] : []),
    ]),
    ...(beard > 0 ? [0, 1, 2] : []).map((i) => {
      // The three thorns step back by 0.22 and shorten from 0.26 to 0.215 and 0.17 times `beard`.
      // Their roots lie 0.02 below `low`.
      const root: Vec = [muzzle(0.75) - 0.22 * i, low - 0.02, 0];
      const long = beard * (0.26 - 0.045 * i);
      return thorn(
        [root, add(root, [-0.35 * long, -0.7 * long, 0]), add(root, [-1.1 * long, -long, 0])],
        0.045,
        horn,
      );
    }),
  ];
}

/** A tooth that is seen from outside while the mouth is shut: it has a clear root. */
const outside = (points: readonly Vec[], thick: number): Solid => ({
  ...thorn(points, thick, tooth, 7),
  melt: 0.006,
});

/** Fills what a shut mouth would leave open at its corner. */
const cornerOfMouth = (gum: readonly Vec[]): Solid =>
  tube(
    [add(gum[10]!, [0, 0.03, 0]), add(gum[15]!, [0, 0.035, -0.005]), add(gum[19]!, [0, 0.03, 0])],
    () => 0.032,
    {
      matter: hide,
      melt: 0.02,
    },
  );

/** The one tooth that a shut mouth shows. */
export const fang = (root: Vec): Solid =>
  outside(
    [add(root, [0, 0.005, 0.012]), add(root, [0, -0.05, 0.028]), add(root, [-0.015, -0.115, 0.02])],
    0.022,
  );

/**
 * Rises and leans outwards, so that it stays visible beside a shut lip. At length 1 the tip is
 * 0.25 above the root point.
 */
const tuskAt = (root: Vec, long: number): Solid =>
  outside(
    [
      add(root, [0, -0.01, 0.02]),
      add(root, [0.02, 0.1 * long, 0.065]),
      add(root, [-0.03, 0.25 * long, 0.07]),
    ],
    0.03 + 0.012 * long,
  );
