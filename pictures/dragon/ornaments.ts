/*
 * Makes the optional growths of a head: whiskers, keel, horns, cheek thorns and frill. They take
 * their places from the build's width and depth or from the muzzle mapping, so they move with the
 * skull beneath. Paired growths are made for one side, and `head` has them doubled, while the keel
 * and the nose horn stand on the middle plane at z 0.
 */
import type { Solid } from '../solids/field';
import { thorn, tube } from '../solids/shapes';
import { add, mix, type Vec } from '../vec';
import { type Build, MATTER, type Muzzle } from './build';

const { horn } = MATTER;

/**
 * The first bend has a fixed drop and forward reach, so even a short whisker leaves the lip in the
 * same way. The radius falls from 0.022 to 0.004.
 */
export const whisker = (long: number, root: Vec): Solid =>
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

export const keel = ({ keel: tall, depth: h, arch }: Build, muzzle: Muzzle): Solid[] =>
  [0, 1, 2, 3, 4].map((i) => {
    const t = 0.06 + i * 0.17;
    const x = muzzle(t);
    // Approximates the slope of the nose, with a bulge from `arch` that is greatest halfway. The
    // thorn starts 0.05 below this height, so its foot is sunk into the hide.
    const y = (0.28 - 0.42 * t ** 0.7 + 0.05 * arch * Math.sin(Math.PI * t)) * h + 0.07;
    // Heights shrink towards the nostrils, from 0.1 to 0.052 times `tall`.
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

export const horns = ({ horns: all, depth: h, width: w }: Build): Solid[] =>
  all.map(({ root: [x, y, z], sweep, thick, rings = 0 }) => {
    // Only the root is fitted to the skull. The sweep is added unscaled, so a wide head doesn't
    // distort the horn.
    const root: Vec = [x, y * h, z * w];
    // The cosine swells and narrows the horn by 6%, once per ring, and needs the doubled steps to
    // show. The added 0.004 keeps the tip from reaching zero.
    return tube(
      [root, ...sweep.map((s) => add(root, s))],
      (t) => thick * (1 - t) ** 0.75 * (1 + (rings ? 0.06 * Math.cos(t * rings * 6.28) : 0)) + 0.004,
      { matter: horn, melt: 0.07, steps: rings ? 28 : 14 },
    );
  });

export function noseHorn(long: number, x: number): Solid {
  const root: Vec = [x, 0.03, 0];
  return thorn(
    [root, add(root, [0.02, 0.5 * long, 0]), add(root, [-0.1 * long, long, 0])],
    0.05 + 0.07 * long,
    horn,
    9,
  );
}

export const cheekThorns = ({ cheek, width: w }: Build): Solid[] =>
  Array.from({ length: cheek.count }, (_, i) => {
    // A single thorn sits in the middle, which avoids dividing 0 by 0. A count of zero gives no
    // thorns.
    const t = cheek.count === 1 ? 0.5 : i / (cheek.count - 1);
    const root: Vec = [-0.25 + 0.12 * t, 0.1 - 0.32 * t, (0.33 - 0.03 * t) * w];
    // Longest at t = 0.35, a little above the middle of the row.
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
export function frill({ frill: size, width: w }: Build): Solid[] {
  const rays = 5;
  const base: Vec = [-0.2, 0, 0.3 * w];
  const tips = Array.from({ length: rays }, (_, i): Vec => {
    // Fans from 1.15 down to -1.25 radians. Rays 1 and 2 are the longest at 0.67 times the size,
    // and the lowest has 0.47.
    const angle = 1.15 - (i / (rays - 1)) * 2.4;
    const long = size * (0.72 - 0.1 * Math.abs(i - 1.5));
    return add(base, [-Math.cos(angle) * long * 0.72, Math.sin(angle) * long, long * 0.42]);
  });
  // `slice(1)` shifts the index, so `tips[i]` is the ray before `tip`. Five rays leave four gaps
  // of two skins each. They meet at a dip 0.8 of the way out, which hollows the edge, and end at
  // 0.94 of a ray, so the points stick out.
  return [
    {
      matter: MATTER.web,
      melt: 0.01,
      forms: tips.slice(1).flatMap((tip, i) => {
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
