/*
 * Assembles the solids of a head from the proportions in a `Build`, with x forward, y up and z
 * across. `head` first derives what the parts share: the mapping along the muzzle, the lip line
 * and the turn of the jaw. The helpers then return solids for the skull, eyes and nostrils, with
 * paired parts written for positive z and handed to `both`. The jaw is turned about its hinge
 * before the nod is applied to everything. Eye and mouth positions take the same turns as numbers,
 * so that they still match the solids.
 */
import type { Solid } from '../solids/field';
import { ball, both, carved, curve, moved, thorn, tilted, tube } from '../solids/shapes';
import { add, sub, type Vec } from '../vec';
import { type Build, MATTER, type Muzzle } from './build';
import { fang, lowerJaw, teeth } from './jaw';
import { cheekThorns, frill, horns, keel, noseHorn, whisker } from './ornaments';

/**
 * The eye at positive z comes first. `matters` relies on this order when it gives the two eyes
 * opposite sideways looks.
 */
type Head = { solids: Solid[]; eyes: [Vec, Vec]; mouth: Vec };

const { hide, mouth, horn } = MATTER;

/** A head that looks along x, with its nape near the origin. */
export function head(build: Build): Head {
  const { width: w } = build;
  const end = 0.45 + build.snout;
  // Maps 0 to the root of the muzzle at x 0.42 and 1 to its end. With a snout of 0.5 the end is
  // 0.95 and `muzzle(0.5)` is 0.685. Parts placed through it stretch with the snout, while those
  // with a plain x stay fixed to the skull.
  const muzzle: Muzzle = (t) => 0.42 + (end - 0.42) * t;
  const eyeAt: Vec = [0.3, 0.125, 0.235 * w];
  // Runs from the front to the corner of the mouth. The lip tube, the fang and the upper teeth
  // pick points by index up to 24, so the number of steps can't change alone.
  const lip = curve(
    [
      [end - 0.03, -0.165, 0.05 * w],
      [muzzle(0.8), -0.15, 0.125 * w],
      [muzzle(0.4), -0.14, 0.17 * w],
      [0.35, -0.17, 0.225 * w],
      [0.02, -0.2, 0.275 * w],
    ],
    24,
  );

  const hinge: Vec = [-0.1, -0.17, 0];
  // a shut mouth bites a little, so that the lips meet all along
  const shut = build.gape === 0;
  const jawAxes = tilted(shut ? 0.035 : -build.gape);
  // Turns a point about the hinge instead of the origin. For the origin itself this gives the
  // hinge minus the turned hinge, the shift that `moved` needs to swing the whole jaw about the
  // same pivot.
  const open = (v: Vec) => add(hinge, turned(jawAxes, sub(v, hinge)));
  const nod = tilted(build.nod);
  // A shut mouth gets a single fang per side and an open one a row of seven teeth. Ornaments whose
  // measure is zero are left out entirely. The mouth point is opened first and nodded second, the
  // same order as the jaw solids.
  return {
    solids: moved(
      [
        ...skull(build, muzzle, end),
        ...both([
          tube([lip[0]!, lip[6]!, lip[12]!, lip[18]!, lip[24]!], () => 0.032, { matter: hide, melt: 0.04 }),
          ...eyeAndBrow(build, eyeAt, muzzle),
          ...nostril(w, muzzle),
          ...(shut ? [fang(lip[6]!)] : teeth(lip, [0.1, 0.15, 0.07, 0.08, 0.075, 0.065, 0.06], -1)),
          ...horns(build),
          ...cheekThorns(build),
          ...(build.frill > 0 ? frill(build) : []),
          ...(build.whisker > 0 ? [whisker(build.whisker, [muzzle(0.84), -0.06, 0.13 * w])] : []),
        ]),
        ...(build.keel > 0 ? keel(build, muzzle) : []),
        ...(build.noseHorn > 0 ? [noseHorn(build.noseHorn, muzzle(0.8))] : []),
        ...moved(lowerJaw(build, muzzle, end), jawAxes, 1, open([0, 0, 0])),
      ],
      nod,
      1,
      [0, 0, 0],
    ),
    eyes: [turned(nod, eyeAt), turned(nod, [eyeAt[0], eyeAt[1], -eyeAt[2]])],
    mouth: turned(nod, open([0.3, -0.16, 0])),
  };
}

/**
 * Expects axes that turn within the xy plane: the first two are where x and y end up, and z passes
 * through unchanged. With axes [0, 1, 0] and [-1, 0, 0], the point [1, 0, 0] becomes [0, 1, 0].
 */
const turned = (axes: readonly [Vec, Vec, Vec], v: Vec): Vec => [
  axes[0][0] * v[0] + axes[1][0] * v[1],
  axes[0][1] * v[0] + axes[1][1] * v[1],
  v[2],
];

function skull({ width: w, depth: h, arch, hook }: Build, muzzle: Muzzle, end: number): Solid[] {
  // The muzzle tube narrows from 0.25 to 0.125 times the depth by t = 0.8 and then holds, because
  // of the `Math.min`. The long carved tube reaches 0.1 beyond the end, so the mouth is cut
  // through at the front. `hook` lowers only the last point of the beak, from -0.14 at 0 to -0.27
  // at 1.
  return [
    ball([-0.08, 0.06, 0], [0.46, 0.31 * h, 0.33 * w], hide, 0.01),
    tube(
      [
        [0.05, 0.05, 0],
        [muzzle(0.15), 0.0, 0],
        [muzzle(0.62), -0.04, 0],
        [muzzle(0.93), -0.065, 0],
      ],
      (t) => (0.25 - 0.125 * Math.min(1, t * 1.25) ** 0.9) * h,
      { matter: hide, melt: 0.14, wide: w, steps: 9 },
    ),
    tube(
      [
        [0.05, 0.3 * h, 0],
        [muzzle(0), 0.2 * h, 0],
        [muzzle(0.45), (0.085 + 0.07 * arch) * h, 0],
        [muzzle(0.88), 0.045 * h, 0],
      ],
      (t) => 0.08 - 0.035 * t,
      { matter: hide, melt: 0.09 },
    ),
    ball([muzzle(0.92), -0.02, 0], [0.12, 0.095 * h, 0.13 * w], hide, 0.07),
    ...both([
      // the hollow between eye and nostril, the cheekbone, the muscle of the jaw
      carved(ball([muzzle(0.48), 0.045 * h, 0.215 * w], [0.2, 0.04, 0.06], hide, 0.09, tilted(-0.16))),
      tube(
        [
          [muzzle(0.35), -0.06, 0.15 * w],
          [0.24, -0.02, 0.255 * w],
          [-0.14, 0.0, 0.31 * w],
        ],
        (t) => 0.045 + 0.05 * t,
        { matter: hide, melt: 0.09 },
      ),
      ball([-0.12, -0.1, 0.21 * w], [0.2, 0.17, 0.11 * w], hide, 0.1),
    ]),
    carved(
      tube(
        [
          [-0.02, -0.3, 0],
          [muzzle(0.4), -0.285, 0],
          [end + 0.1, -0.29, 0],
        ],
        () => 0.125,
        { matter: mouth, melt: 0.01, wide: 3 },
      ),
    ),
    tube(
      [
        [muzzle(0.88), -0.09, 0],
        [end + 0.01, -0.12, 0],
        [end + 0.005, -0.14 - 0.13 * hook, 0],
      ],
      (t) => 0.075 - 0.052 * t * t,
      { matter: hide, melt: 0.05, steps: 5 },
    ),
  ];
}

function eyeAndBrow({ width: w, depth: h, brow, eye }: Build, at: Vec, muzzle: Muzzle): Solid[] {
  // Follows the brow from the muzzle to behind the eye. Ridge and thorn both use it, so moving a
  // point moves them together.
  const line: [Vec, Vec, Vec, Vec, Vec] = [
    [muzzle(0.24), 0.09 * h, 0.13 * w],
    [0.47, 0.175 * h, 0.225 * w],
    [0.29, 0.26 * h, 0.29 * w],
    [0.08, 0.325 * h, 0.3 * w],
    [-0.14, 0.35 * h, 0.29 * w],
  ];
  // The ridge is thickest near its middle, 0.068 times `brow`. The lower lid sinks as the eye
  // grows: at `eye` 1 its middle lies at 0.043, just above the bottom of the eyeball at 0.037.
  return [
    carved(ball([0.34, 0.11, 0.31 * w], [0.16, 0.085, 0.1], MATTER.lid, 0.05, tilted(0.2))),
    tube(line, (t) => (0.018 + 0.05 * Math.sin(Math.PI * Math.min(1, 0.12 + t * 0.8))) * brow, {
      matter: hide,
      melt: 0.045,
    }),
    thorn(
      [line[2], add(line[3], [0.02, 0.05 * brow, 0.03]), add(line[4], [-0.02, 0.1 * brow, 0.07])],
      0.045 * brow,
      horn,
    ),
    ball(at, [0.088 * eye, 0.088 * eye, 0.072], MATTER.eye, 0.002),
    tube(
      [
        [0.46, 0.085, 0.215 * w],
        [0.33, 0.125 - 0.082 * eye, 0.29 * w],
        [0.16, 0.085, 0.31 * w],
      ],
      () => 0.02,
      { matter: hide, melt: 0.025 },
    ),
  ];
}

/**
 * A raised rim and a carved pit for one side. The rim stops 0.01 short of the end of the muzzle.
 */
const nostril = (w: number, muzzle: Muzzle): Solid[] => [
  tube(
    [
      [muzzle(0.84), 0.03, 0.08 * w],
      [muzzle(0.92), 0.05, 0.1 * w],
      [muzzle(1) - 0.01, 0.005, 0.09 * w],
    ],
    () => 0.032,
    { matter: hide, melt: 0.035 },
  ),
  carved(ball([muzzle(0.93), 0.005, 0.135 * w], [0.055, 0.022, 0.045], mouth, 0.015, tilted(-0.6))),
];
