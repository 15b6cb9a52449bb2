/*
 * Turns the measurements of a `Build` into the solids of a dragon's head and neck. In `head`,
 * parts on the middle plane go straight into `solids`, while paired parts gather in `side` and are
 * doubled by `mirror`; neck, belly plates and spikes follow. Most parts are tubes, chains of limbs
 * along a smooth curve. x points to the snout, y up and z away from the middle plane. The order of
 * the list matters, because the field joins solids in turn: a carving cuts only what stands before
 * it.
 */
import { add, mix, type Solid, scale, sub, unit, type Vec } from './field.ts';

/**
 * These values index the `weights` and `places` that `matterAt` fills, so those arrays need at
 * least eight entries.
 */
export const MATTER = { hide: 0, horn: 1, belly: 2, web: 3, eye: 4, tooth: 5, mouth: 6, plate: 7 } as const;

export type Horn = {
  /** root on the head: back to front, height, distance from the middle */
  root: Vec;
  /** the points it sweeps through, relative to the root */
  sweep: readonly Vec[];
  /**
   * A radius at the root, not a diameter; it shrinks towards the tip.
   */
  thick: number;
  /** number of rings along it */
  rings?: number;
};

/**
 * `depth`, `width`, `brow`, `eye` and `jaw` multiply built-in sizes, `gape` is an angle in
 * radians, and `snout` and `noseHorn` are lengths. Zero for `noseHorn`, `beard`, `frill` or a
 * `count` leaves that part out.
 */
export type Build = {
  snout: number;
  depth: number;
  width: number;
  hook: number;
  brow: number;
  eye: number;
  jaw: number;
  gape: number;
  horns: readonly Horn[];
  noseHorn: number;
  spikes: { count: number; height: number; lean: number };
  cheek: { count: number; length: number };
  beard: number;
  frill: number;
};

/** A smooth curve through points, sampled in `n` steps. */
export function curve(points: readonly Vec[], n: number): Vec[] {
  // Beyond either end the last point is repeated, so the curve has the four neighbours it needs
  // and still starts and stops on the given points.
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]!;
  const out: Vec[] = [];
  for (let s = 0; s <= n; s++) {
    const t = (s / n) * (points.length - 1);
    // Capped so that the last sample ends the last segment instead of opening a new one: with 4
    // points, t = 3 gives i = 2 and f = 1.
    const i = Math.min(points.length - 2, Math.floor(t));
    const f = t - i;
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // A Catmull-Rom spline: it passes through the given points, so they can be placed on the
    // anatomy directly.
    const part = (k: 0 | 1 | 2) =>
      0.5 *
      (2 * b[k] +
        (c[k] - a[k]) * f +
        (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * f * f +
        (3 * b[k] - a[k] - 3 * c[k] + d[k]) * f * f * f);
    out.push([part(0), part(1), part(2)]);
  }
  return out;
}

type Tube = {
  matter: number;
  melt?: number;
  /**
   * Melt of the first limb alone, so that a horn can blend into the skull while the rest of it
   * keeps its shape.
   */
  rootMelt?: number;
  steps?: number;
  side?: Vec;
  wide?: number;
  carve?: boolean;
};

/**
 * Neighbouring limbs share an end point and its radius, which leaves no step between them. `from`
 * and `to` carry the position on: with 4 steps the second limb runs from 0.25 to 0.5.
 */
export function tube(points: readonly Vec[], radius: (t: number) => number, tube: Tube): Solid[] {
  const n = tube.steps ?? points.length * 3;
  const line = curve(points, n);
  return line.slice(1).map((b, i) => ({
    shape: 'limb',
    a: line[i]!,
    b,
    ra: radius(i / n),
    rb: radius((i + 1) / n),
    side: tube.side,
    wideA: tube.wide,
    matter: tube.matter,
    melt: i === 0 ? (tube.rootMelt ?? tube.melt) : tube.melt,
    carve: tube.carve,
    from: i / n,
    to: (i + 1) / n,
  }));
}

const flip = (v: Vec): Vec => [v[0], v[1], -v[2]];

/** The same solids on the other side of the head. */
export function mirror(solids: readonly Solid[]): Solid[] {
  // Expects solids beside the middle plane; one lying on it would be doubled in place. The copy is
  // shallow, but `flip` makes new vectors, so the original stays unchanged. A ball's `turn` needs
  // no flip, as it rotates within the x-y plane.
  return solids.flatMap((solid) => {
    const other = { ...solid, a: flip(solid.a) };
    if (other.shape !== 'ball') {
      other.b = flip(other.b);
      if (other.shape === 'skin') other.c = flip(other.c);
      else if (other.side) other.side = flip(other.side);
    }
    return [solid, other];
  });
}

/**
 * Rotates in the x-y plane, counterclockwise for a positive angle, and leaves z alone.
 */
const turn = (v: Vec, around: Vec, angle: number): Vec => {
  const c = Math.cos(angle);
  const s = Math.sin(angle);
  const p = sub(v, around);
  return [around[0] + c * p[0] - s * p[1], around[1] + s * p[0] + c * p[1], v[2]];
};

const spine: readonly Vec[] = [
  [-0.2, 0.02, 0],
  [-0.62, -0.12, 0],
  [-0.95, -0.55, 0],
  [-1.0, -1.2, 0],
  [-0.75, -2.0, 0],
];

/** `frame` holds the points that a portrait must show. */
export function head(build: Build): { solids: Solid[]; eyes: Vec[]; mouth: Vec; frame: Vec[] } {
  const { hide, horn, eye, tooth, mouth, plate, belly, web } = MATTER;
  // The x of the snout's tip: a `snout` of 0.55 puts it at 1.0, and `muzzle(0.5)` then lies at
  // 0.71.
  const end = 0.45 + build.snout;
  const w = build.width;
  const h = build.depth;
  const solids: Solid[] = [];
  const side: Solid[] = [];
  /** a point of the muzzle: 0 at the eye, 1 at its tip */
  const muzzle = (t: number) => 0.42 + (end - 0.42) * t;

  // skull, muzzle, bridge of the nose, nose
  solids.push(
    { shape: 'ball', a: [-0.08, 0.06, 0], radii: [0.46, 0.31 * h, 0.34 * w], matter: hide },
    ...tube(
      [
        [0.05, 0.05, 0],
        [muzzle(0.15), 0.0, 0],
        [muzzle(0.62), -0.05, 0],
        [muzzle(0.93), -0.075, 0],
      ],
      (t) => (0.25 - 0.125 * Math.min(1, t * 1.25) ** 0.9) * h,
      { matter: hide, melt: 0.12, wide: w, steps: 9 },
    ),
    ...tube(
      [
        [0.05, 0.3 * h, 0],
        [muzzle(0), 0.2 * h, 0],
        [muzzle(0.5), 0.075 * h, 0],
        [muzzle(0.88), 0.045 * h, 0],
      ],
      (t) => 0.085 - 0.035 * t,
      { matter: hide, melt: 0.07 },
    ),
    {
      shape: 'ball',
      a: [muzzle(0.92), -0.02, 0],
      radii: [0.12, 0.095 * h, 0.13 * w],
      matter: hide,
      melt: 0.06,
    },
    ...tube(
      [
        [muzzle(0.9), -0.1, 0],
        [end + 0.015, -0.13, 0],
        [end + 0.005, -0.15 - 0.13 * build.hook, 0],
      ],
      (t) => 0.075 - 0.05 * t * t,
      { matter: hide, melt: 0.05, steps: 5 },
    ),
  );

  const eyeAt: Vec = [0.3, 0.125, 0.235 * w];
  // Runs from front to back in 25 samples. The lip's tube takes every sixth one and the upper
  // teeth hang from the odd ones, so another sample count would shift both.
  const lip = curve(
    [
      [end - 0.03, -0.165, 0.06 * w],
      [muzzle(0.8), -0.15, 0.125 * w],
      [muzzle(0.4), -0.135, 0.165 * w],
      [0.35, -0.17, 0.225 * w],
      [0.02, -0.2, 0.27 * w],
    ],
    24,
  );
  // The socket has to follow the skull and cheek that it hollows, and precede the brow, eyeball
  // and lower lid, which it would otherwise cut away too. The nostril likewise comes after its
  // rim.
  side.push(
    // cheek, lip, jaw muscle
    ...tube(
      [
        [muzzle(0.25), -0.05, 0.15 * w],
        [0.22, -0.03, 0.25 * w],
        [-0.18, -0.02, 0.3 * w],
      ],
      (t) => 0.07 + 0.06 * t,
      { matter: hide, melt: 0.08 },
    ),
    ...tube([lip[0]!, lip[6]!, lip[12]!, lip[18]!, lip[24]!], () => 0.032, { matter: hide, melt: 0.035 }),
    // socket, then the brow over it
    {
      shape: 'ball',
      a: [0.34, 0.11, 0.31 * w],
      radii: [0.16, 0.085, 0.1],
      matter: hide,
      carve: true,
      melt: 0.05,
      turn: 0.2,
    },
    ...tube(
      [
        [muzzle(0.22), 0.085 * h, 0.13 * w],
        [0.47, 0.18 * h, 0.225 * w],
        [0.28, 0.265 * h, 0.285 * w],
        [0.05, 0.33 * h, 0.295 * w],
        [-0.16, 0.37 * h, 0.3 * w],
      ],
      (t) => (0.02 + 0.06 * Math.sin(Math.PI * Math.min(1, 0.1 + t * 0.85))) * build.brow,
      { matter: hide, melt: 0.035 },
    ),
    {
      shape: 'ball',
      a: eyeAt,
      radii: [0.085 * build.eye, 0.085 * build.eye, 0.07],
      matter: eye,
      melt: 0.003,
    },
    ...tube(
      [
        [0.46, 0.085, 0.215 * w],
        [0.33, 0.045, 0.29 * w],
        [0.17, 0.08, 0.31 * w],
      ],
      () => 0.022,
      { matter: hide, melt: 0.025 },
    ),
    // nostril with its rim
    ...tube(
      [
        [muzzle(0.85), 0.03, 0.08 * w],
        [muzzle(0.93), 0.045, 0.1 * w],
        [muzzle(1) - 0.01, 0.0, 0.09 * w],
      ],
      () => 0.032,
      { matter: hide, melt: 0.03 },
    ),
    {
      shape: 'ball',
      a: [muzzle(0.94), 0.0, 0.135 * w],
      radii: [0.055, 0.025, 0.045],
      matter: hide,
      carve: true,
      melt: 0.02,
      turn: -0.6,
    },
  );

  // lower jaw, turned around its hinge
  const hinge: Vec = [-0.1, -0.18, 0];
  // The jaw lies ahead of the hinge, so the negative angle lowers it: at a `gape` of 0.3 a point
  // one unit ahead drops by about 0.3. Points of the lower jaw must pass through here, or they
  // stay where the closed mouth has them.
  const j = (v: Vec) => turn(v, hinge, -build.gape);
  solids.push(
    ...tube(
      [j([0.05, -0.29, 0]), j([0.5, -0.265, 0]), j([end - 0.1, -0.235, 0])],
      (t) => (0.1 - 0.045 * t) * build.jaw,
      {
        matter: hide,
        melt: 0.05,
        wide: 1.4 * w,
      },
    ),
    // tongue
    ...tube([j([0.0, -0.2, 0]), j([0.5, -0.19, 0]), j([end - 0.22, -0.15, 0])], (t) => 0.05 - 0.02 * t, {
      matter: mouth,
      melt: 0.01,
      wide: 1.6,
    }),
  );
  const gum = curve(
    [
      j([end - 0.09, -0.2, 0.03 * w]),
      j([muzzle(0.72), -0.2, 0.1 * w]),
      j([muzzle(0.2), -0.2, 0.17 * w]),
      j([0.08, -0.24, 0.25 * w]),
      j([-0.2, -0.16, 0.29 * w]),
    ],
    24,
  );
  side.push(
    ...tube([gum[0]!, gum[6]!, gum[12]!, gum[18]!, gum[24]!], (t) => (0.035 + 0.06 * t) * build.jaw, {
      matter: hide,
      melt: 0.045,
    }),
  );
  // Upper teeth use samples 1 to 15 of 24 and lower ones 1 to 11, which leaves the back of the
  // mouth bare.
  for (let i = 0; i < 8; i++) {
    const up = lip[1 + i * 2]!;
    // The second tooth is the fang at 0.14 and the first has 0.1; from the third on they shrink
    // from 0.073 to 0.043.
    const long = i === 1 ? 0.14 : i === 0 ? 0.1 : 0.085 - 0.006 * i;
    side.push({
      shape: 'limb',
      a: add(up, [0, -0.015, 0]),
      b: add(up, [-0.025, -0.03 - long, -0.008]),
      ra: 0.021,
      rb: 0.002,
      matter: tooth,
    });
    if (i < 6) {
      // Only the root follows the jaw; the offsets are added after the turn, so lower teeth stand
      // upright at any `gape`.
      const low = gum[1 + i * 2]!;
      side.push({
        shape: 'limb',
        a: add(low, [0, 0.015, 0]),
        b: add(low, [-0.01, i === 1 ? 0.135 : 0.085, 0]),
        ra: 0.018,
        rb: 0.002,
        matter: tooth,
      });
    }
  }

  for (const one of build.horns) {
    // The root follows the proportions of the skull, while the sweep keeps its own size, so a
    // wider head moves its horns apart without distorting them.
    const root: Vec = [one.root[0], one.root[1] * h, one.root[2] * w];
    const points = [root, ...one.sweep.map((s) => add(root, s))];
    const rings = one.rings ?? 0;
    // Rings are a 7% ripple of the radius. The 28 limbs give 7 rings four samples each; beyond 14
    // rings the ripple would no longer be sampled properly.
    side.push(
      ...tube(
        points,
        (t) => one.thick * (1 - t) ** 0.75 * (1 + (rings ? 0.07 * Math.cos(t * rings * 6.28) : 0)) + 0.004,
        { matter: horn, melt: 0.015, rootMelt: 0.07, steps: rings ? 28 : 12 },
      ),
    );
  }
  if (build.noseHorn > 0) {
    const root: Vec = [muzzle(0.8), 0.03, 0];
    const long = build.noseHorn;
    solids.push(
      ...tube(
        [root, add(root, [0.02, 0.5 * long, 0]), add(root, [-0.1 * long, long, 0])],
        (t) => (0.05 + 0.07 * long) * (1 - t) ** 0.9 + 0.004,
        { matter: horn, rootMelt: 0.06, melt: 0.01 },
      ),
    );
  }

  for (let i = 0; i < build.cheek.count; i++) {
    // A single spike sits in the middle, which also avoids dividing zero by zero.
    const t = build.cheek.count === 1 ? 0.5 : i / (build.cheek.count - 1);
    const root: Vec = [-0.25 + 0.12 * t, 0.08 - 0.3 * t, (0.33 - 0.03 * t) * w];
    // Longest at t = 0.35; the last of several keeps about 77% of the length.
    const long = build.cheek.length * (1 - 0.35 * Math.abs(t - 0.35));
    side.push(
      ...tube(
        [
          root,
          add(root, [-0.5 * long, 0.0, 0.32 * long]),
          add(root, [-long, (0.15 - 0.3 * t) * long, 0.4 * long]),
        ],
        (s) => (0.035 + 0.08 * long) * (1 - s) + 0.004,
        { matter: horn, rootMelt: 0.06, melt: 0.01, steps: 5 },
      ),
    );
  }
  if (build.beard > 0)
    for (let i = 0; i < 3; i++) {
      // The root moves with the jaw but the strands are not turned, so they hang the same way when
      // the mouth opens.
      const root = j([muzzle(0.75) - 0.24 * i, -0.32, 0]);
      const long = build.beard * (0.24 - 0.04 * i);
      solids.push(
        ...tube(
          [root, add(root, [-0.4 * long, -0.7 * long, 0]), add(root, [-1.1 * long, -long, 0])],
          (t) => 0.045 * (1 - t) + 0.004,
          { matter: horn, rootMelt: 0.05, melt: 0.01, steps: 4 },
        ),
      );
    }

  // frill: rays with a web between them
  if (build.frill > 0) {
    const rays = 5;
    const fan: Vec[] = [];
    const base: Vec = [-0.2, 0.0, 0.3 * w];
    for (let i = 0; i < rays; i++) {
      // The rays fan out backwards from 1.15 radians above the horizontal to 1.25 below it, 0.6
      // apart.
      const a = 1.15 - (i / (rays - 1)) * 2.4;
      // The second and third rays are the longest at 0.67 of `frill`; the lowest has 0.47.
      const long = build.frill * (0.72 - 0.1 * Math.abs(i - 1.5));
      const point = add(base, [-Math.cos(a) * long * 0.72, Math.sin(a) * long, long * 0.42]);
      fan.push(point);
      side.push({
        shape: 'limb',
        a: base,
        b: point,
        ra: 0.04,
        rb: 0.008,
        matter: horn,
        melt: 0.02,
        from: 0,
        to: 1,
      });
    }
    for (let i = 1; i < rays; i++) {
      // The web sags between two rays: the middle of their tips is pulled back to 80% of its way
      // from the base. Two triangles fill each gap and stop at 94% of the rays, whose tips
      // therefore stick out.
      const dip = mix(base, mix(fan[i - 1]!, fan[i]!, 0.5), 0.8);
      for (const [b, c] of [
        [mix(base, fan[i - 1]!, 0.94), dip],
        [dip, mix(base, fan[i]!, 0.94)],
      ] as const)
        side.push({ shape: 'skin', a: base, b, c, thick: 0.008, matter: web, melt: 0.02, to: 1 });
    }
  }

  solids.push(...mirror(side));
  // Taken before the neck and spikes are added, so a portrait is not obliged to show them. It
  // holds the ends of limbs without their radii; balls and skins do not count.
  const frame = solids.flatMap((one) => (one.shape === 'limb' ? [one.a, one.b] : []));

  solids.push(...tube(spine, (t) => 0.25 + 0.2 * t, { matter: hide, melt: 0.14, steps: 10, wide: 0.95 * w }));
  // The spine moved towards the chest, by 0.08 at the skull and 0.32 at the lower end.
  const throat = spine.map((p, i): Vec => add(p, [0.08 + 0.06 * i, -0.1 + 0.03 * i, 0]));
  const line = curve(throat, 18);
  line.forEach((p, i) => {
    // Skips the first three samples, next to the head, and leaves 16 plates.
    if (i < 3) return;
    const t = i / 18;
    const next = unit(sub(line[Math.min(18, i + 1)]!, line[i - 1]!));
    // The direction of the neck turned a quarter towards the chest: where the neck runs straight
    // down, this points along +x.
    const front: Vec = [-next[1], next[0], 0];
    solids.push({
      shape: 'ball',
      a: add(p, scale(front, 0.05 + 0.06 * t)),
      radii: [0.075 + 0.025 * t, 0.2 + 0.13 * t, (0.19 + 0.12 * t) * w],
      turn: Math.atan2(next[1], next[0]),
      matter: belly,
      melt: 0.03,
    });
  });
  const back = curve(
    [
      [0.1, 0.34 * h, 0],
      [-0.2, 0.36 * h, 0],
      [-0.62, 0.16, 0],
      [-1.13, -0.36, 0],
      [-1.33, -1.2, 0],
      [-1.15, -2.0, 0],
    ],
    60,
  );
  for (let i = 0; i < build.spikes.count; i++) {
    const t = (i + 0.5) / build.spikes.count;
    // Stays between 3 and 57 of the 61 samples, so both neighbours used for `along` exist. With 9
    // spikes the first sits at 6 and the last at 54.
    const at = Math.round(3 + t * 54);
    const along = unit(sub(back[at + 1]!, back[at - 1]!));
    // The opposite quarter turn from `front`: where the back runs down, it points away from the
    // chest.
    const out: Vec = [along[1], -along[0], 0];
    const dir = unit(add(out, scale(along, build.spikes.lean)));
    // The spikes rise to 1.25 times `height` a little before the middle of the row and fall
    // towards 0.55 at its end.
    const tall = build.spikes.height * (0.55 + 0.7 * Math.sin(Math.PI * Math.min(1, t * 0.9 + 0.1)));
    // Sunk slightly below the back line, so that the spike grows out of the body.
    const root = add(back[at]!, scale(out, -0.05));
    solids.push(
      ...tube(
        [
          root,
          add(root, scale(dir, tall * 0.6)),
          add(add(root, scale(dir, tall)), scale(along, tall * 0.25)),
        ],
        (s) => (0.035 + 0.2 * tall) * (1 - s) ** 0.9 + 0.004,
        { matter: plate, rootMelt: 0.06, melt: 0.01, steps: 4, wide: 0.5 },
      ),
    );
  }
  return { solids, eyes: [eyeAt, flip(eyeAt)], mouth: j([0.35, -0.17, 0]), frame };
}
