/*
 * Builds the head of a dragon out of solids from a set of measures. The skull, the side features
 * and the lower jaw are modelled in a resting pose that looks along x; side parts are made at
 * positive z and doubled by mirroring, while parts on the middle line are made once. The lower jaw
 * is then turned about its hinge, and last of all the whole head is nodded about the origin. The
 * returned eye and mouth points pass through the same turns, so they stay on the finished solids.
 * Many positions share one function that maps 0 to 1 onto the muzzle, so features slide along as
 * the snout grows.
 */
import type { Solid } from './field';
import { ball, carved, curve, mirrored, moved, thorn, tilted, tube } from './shapes';
import { add, mix, sub, type Vec } from './vec';

/** What a surface is made of: the index of its material. */
export const MATTER = {
  hide: 0,
  neck: 1,
  belly: 2,
  horn: 3,
  plate: 4,
  web: 5,
  tooth: 6,
  mouth: 7,
  eye: 8,
  otherEye: 9,
  /** the dark rim around the eye */
  lid: 10,
} as const;

export type Horn = {
  /** root on the head: back to front, height, distance from the middle */
  root: Vec;
  /** the points it sweeps through, relative to the root */
  sweep: readonly Vec[];
  /**
   * Radius at the root, before the taper and the small constant that `horns` adds.
   */
  thick: number;
  /** number of rings along it */
  rings?: number;
};

/** The build of a head. Measures without a unit are 1 for an ordinary dragon. */
export type Build = {
  /** length from the eye to the nose */
  snout: number;
  /**
   * Scales heights, and with them the thickness of the skull and muzzle; the lip and gum lines do
   * not follow it.
   */
  depth: number;
  width: number;
  /** bulge (or hollow, below 0) of the bridge of the nose */
  arch: number;
  /** how far the tip of the upper jaw bends down */
  hook: number;
  brow: number;
  /**
   * Stretches the eyeball in length and height but not sideways, and lowers the lower lid to
   * match.
   */
  eye: number;
  jaw: number;
  /** angle of the open mouth */
  gape: number;
  /** angle of the head on its neck, up when positive */
  nod: number;
  /**
   * Horns of one side; `head` mirrors them, so an entry gives a pair.
   */
  horns: readonly Horn[];
  noseHorn: number;
  /**
   * Thorns for one side of the head; a count of 0 gives none.
   */
  cheek: { count: number; length: number };
  beard: number;
  frill: number;
  /** lower fangs that stand out of the closed mouth */
  tusk: number;
  /** tendrils at the nose */
  whisker: number;
  /** a row of thorns along the bridge of the nose */
  keel: number;
};

/**
 * The first eye is the one at positive z. Callers pair the eyes with materials by this order.
 */
export type Head = { solids: Solid[]; eyes: [Vec, Vec]; mouth: Vec };

const { hide, mouth, horn, tooth } = MATTER;
/**
 * Keeps the given solids and appends their mirror images, so what goes in must be built for one
 * side only.
 */
const both = (solids: readonly Solid[]) => [...solids, ...mirrored(solids)];

/** A head that looks along x, with its nape near the origin. */
export function head(build: Build): Head {
  const { width: w } = build;
  const end = 0.45 + build.snout;
  /** forward along the muzzle: 0 at the eye, 1 at the tip */
  const muzzle = (t: number) => 0.42 + (end - 0.42) * t;
  // The eyeball is placed here, and the same point is returned in `eyes` as the centre for
  // colouring the iris. Moving one without the other would put the pupil off the ball.
  const eyeAt: Vec = [0.3, 0.125, 0.235 * w];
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

  // The lower jaw turns about this point. A gape of 0 or more is expected: `head` tests for
  // exactly 0 and `lowerJaw` for more than 0, and the two agree just in that range.
  const hinge: Vec = [-0.1, -0.17, 0];
  // a shut mouth bites a little, so that the lips meet all along
  const shut = build.gape === 0;
  const jawAxes = tilted(shut ? 0.035 : -build.gape);
  // Turns a point about the hinge instead of the origin. Its value at the origin is the hinge
  // minus the turned hinge, which is the offset that makes a plain turn of the jaw solids equal to
  // a turn about the hinge.
  const open = (v: Vec) => add(hinge, turned(jawAxes, sub(v, hinge)));
  const nod = tilted(build.nod);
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
 * Applies the first two axes and passes z through, so it fits just turns about z, such as the gape
 * and the nod. The third axis is not read.
 */
const turned = (axes: readonly [Vec, Vec, Vec], v: Vec): Vec => [
  axes[0][0] * v[0] + axes[1][0] * v[1],
  axes[0][1] * v[0] + axes[1][1] * v[1],
  v[2],
];

type Muzzle = (t: number) => number;

/**
 * The muzzle tube narrows from 0.25 of the depth to half of that at t = 0.8 and then stays even.
 * The middle of the nose bridge lies at 0.085 of the depth for an arch of 0 and at 0.155 for an
 * arch of 1. The mouth is cut out by a wide, flat tube that runs 0.1 past the tip, so the cut is
 * open at the front. The last tube forms the beak: a hook of 0.5 brings its end down to -0.205.
 */
function skull({ width: w, depth: h, arch, hook }: Build, muzzle: Muzzle, end: number): Solid[] {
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
  // The brow line runs from the muzzle backwards over the eye. The ridge follows its full length
  // and is thickest near the middle, about 0.068 times `brow`; the horny thorn starts at the third
  // point and leaves the ridge upwards and outwards.
  const line: [Vec, Vec, Vec, Vec, Vec] = [
    [muzzle(0.24), 0.09 * h, 0.13 * w],
    [0.47, 0.175 * h, 0.225 * w],
    [0.29, 0.26 * h, 0.29 * w],
    [0.08, 0.325 * h, 0.3 * w],
    [-0.14, 0.35 * h, 0.29 * w],
  ];
  // The socket is carved around the place of the eyeball. The lower lid sinks with the size of the
  // eye: for an eye of 1 its middle is at 0.043, just above the lowest point of the ball at 0.037,
  // so it covers the edge.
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

/** Teeth along a gum, from the front; `way` is -1 for the upper ones, which point down. */
const teeth = (gum: readonly Vec[], lengths: readonly number[], way: 1 | -1): Solid[] =>
  lengths.map((long, i) => {
    // Spreads the teeth over the gum points: i = 0, 1, 2, 3 take points 1, 3, 6, 8. Ten lengths
    // end at point 23; an eleventh would ask for point 25, past the highest index used elsewhere
    // on these curves.
    const root = gum[1 + Math.round(i * 2.4)]!;
    const a = add(root, [0, 0.012 * way, 0]);
    // The tip leans backwards and slightly inwards. An upper tooth of length 0.15 ends 0.18 below
    // its gum point.
    const b = add(root, [-0.03, (0.03 + long) * way, -0.008]);
    return {
      matter: tooth,
      melt: 0.004,
      forms: [{ shape: 'limb', a, b, ra: 0.016 + long * 0.09, rb: 0.002 }],
    };
  });

/**
 * Models the jaw in its closed position; `head` opens it afterwards. Rows of teeth are built for
 * an open mouth, while a closed one gets a filler at the corner instead.
 */
function lowerJaw({ width: w, jaw, beard, tusk, gape }: Build, muzzle: Muzzle, end: number): Solid[] {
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
  // Centre height of the underside. A heavier jaw hangs lower: -0.285 for a jaw of 1, -0.36 for 2.
  // The beard is rooted relative to it, so it follows.
  const low = -0.21 - 0.075 * jaw;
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
      // Three thorns, set 0.22 further back one after the other and getting shorter: 0.26, 0.215
      // and 0.17 for a beard of 1.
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

/**
 * The offsets in z push the tooth outwards over the lip, since it is built at positive z before
 * mirroring.
 */
const fang = (root: Vec): Solid =>
  outside(
    [add(root, [0, 0.005, 0.012]), add(root, [0, -0.05, 0.028]), add(root, [-0.015, -0.115, 0.02])],
    0.022,
  );

/**
 * Rises from the gum and swings outwards past the upper lip. For a length of 1 the tip is 0.25
 * above the gum point and 0.07 to the side.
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

const whisker = (long: number, root: Vec): Solid =>
  tube(
    [
      root,
      add(root, [0.04, -0.1, 0.12 * long]),
      add(root, [-0.16 * long, -0.32 * long, 0.22 * long]),
      add(root, [-0.5 * long, -0.46 * long, 0.26 * long]),
      add(root, [-0.74 * long, -0.7 * long, 0.2 * long]),
    ],
    (t) => 0.022 - 0.018 * t,
    { matter: horn, melt: 0.03, steps: 16 },
  );

/**
 * Five thorns at t = 0.06 to 0.74, lower towards the nose. The height formula follows the falling
 * bridge: with depth 1 and no arch it goes from about 0.29 down to 0.01. Roots start 0.05 below
 * that line, so that they sit in the hide.
 */
const keel = ({ keel: tall, depth: h, arch }: Build, muzzle: Muzzle): Solid[] =>
  [0, 1, 2, 3, 4].map((i) => {
    const t = 0.06 + i * 0.17;
    const x = muzzle(t);
    const y = (0.28 - 0.42 * t ** 0.7 + 0.05 * arch * Math.sin(Math.PI * t)) * h + 0.07;
    const high = tall * (0.1 - 0.012 * i);
    return thorn(
      [
        [x, y - 0.05, 0],
        [x - 0.02, y + 0.5 * high, 0],
        [x - 0.07, y + high, 0],
      ],
      0.045,
      MATTER.plate,
      4,
      0.6,
    );
  });

/**
 * Depth and width move the root with the skull, but the sweep is added unscaled, so a horn keeps
 * its shape on a broader head. Rings swell the radius by up to 6 percent and need twice the steps,
 * or the ripples would be lost between samples. The added 0.004 keeps the tip from shrinking to
 * nothing.
 */
const horns = ({ horns: all, depth: h, width: w }: Build): Solid[] =>
  all.map(({ root: [x, y, z], sweep, thick, rings = 0 }) => {
    const root: Vec = [x, y * h, z * w];
    return tube(
      [root, ...sweep.map((s) => add(root, s))],
      (t) => thick * (1 - t) ** 0.75 * (1 + (rings ? 0.06 * Math.cos(t * rings * 6.28) : 0)) + 0.004,
      { matter: horn, melt: 0.07, steps: rings ? 28 : 14 },
    );
  });

function noseHorn(long: number, x: number): Solid {
  const root: Vec = [x, 0.03, 0];
  return thorn(
    [root, add(root, [0.02, 0.5 * long, 0]), add(root, [-0.1 * long, long, 0])],
    0.05 + 0.07 * long,
    horn,
    9,
  );
}

const cheekThorns = ({ cheek, width: w }: Build): Solid[] =>
  Array.from({ length: cheek.count }, (_, i) => {
    // A single thorn goes to the middle, which also avoids dividing 0 by 0. The row runs from top
    // to bottom and is longest near t = 0.35: three thorns of length 0.3 come out at about 0.26,
    // 0.28 and 0.23.
    const t = cheek.count === 1 ? 0.5 : i / (cheek.count - 1);
    const root: Vec = [-0.25 + 0.12 * t, 0.1 - 0.32 * t, (0.33 - 0.03 * t) * w];
    const long = cheek.length * (1 - 0.35 * Math.abs(t - 0.35));
    return thorn(
      [
        root,
        add(root, [-0.5 * long, 0, 0.32 * long]),
        add(root, [-long, (0.15 - 0.3 * t) * long, 0.4 * long]),
      ],
      0.035 + 0.08 * long,
      horn,
    );
  });

/** Rays behind the cheek with a web between them. */
function frill({ frill: size, width: w }: Build): Solid[] {
  const rays = 5;
  const base: Vec = [-0.2, 0, 0.3 * w];
  const tips = Array.from({ length: rays }, (_, i): Vec => {
    // The rays fan from 1.15 down to -1.25 radians in steps of 0.6, and the second and third are
    // the longest.
    const angle = 1.15 - (i / (rays - 1)) * 2.4;
    const long = size * (0.72 - 0.1 * Math.abs(i - 1.5));
    return add(base, [-Math.cos(angle) * long * 0.72, Math.sin(angle) * long, long * 0.42]);
  });
  return [
    {
      matter: MATTER.web,
      melt: 0.01,
      forms: tips.slice(1).flatMap((tip, i) => {
        // `slice(1)` shifts the index by one, so `tips[i]` is the ray before `tip`. A gap is
        // closed by two triangles that meet at a point 80 percent of the way out, which lets the
        // edge of the web sag. The web stops at 94 percent of a ray, so the tip stands free.
        const before = tips[i]!;
        const dip = mix(base, mix(before, tip, 0.5), 0.8);
        const web = { shape: 'skin', a: base, thick: 0.008, to: 1 } as const;
        return [
          { ...web, b: mix(base, before, 0.94), c: dip },
          { ...web, b: dip, c: mix(base, tip, 0.94) },
        ];
      }),
    },
    ...tips.map((tip) => thorn([base, mix(base, tip, 0.5), tip], 0.04, horn)),
  ];
}
