/*
 * Builds a whole dragon out of solids from a pose, and returns with them the points of its eyes
 * and mouth in the same space. dragon() turns the spine into a line of points, wraps a tube around
 * it as thick as girth() says, and sets belly and thorns along it. Wings and legs are built on one
 * side; the second set goes through mirrored(). The head comes from head() in its own measures and
 * is turned, scaled and moved to the nape last.
 */
import type { Solid } from '../solids/field';
import type { Form } from '../solids/forms';
import { ball, curve, mirrored, moved, thorn, tube } from '../solids/shapes';
import { add, cross, mix, scale, sub, unit, type Vec } from '../vec';
import { type Build, MATTER } from './build';
import { head } from './head';
import type { Spikes } from './neck';

/** How a whole dragon holds itself. It has two legs, and wings for arms. */
export type Pose = {
  /** from the nape over the shoulders and the hips to the tip of the tail */
  spine: readonly Vec[];
  /** where the head looks */
  look: Vec;
  /** one wing, its other follows: shoulder, elbow, wrist, then the tips of the fingers from the first */
  wing: readonly [Vec, Vec, Vec, ...Vec[]];
  /** the other wing, where it differs */
  otherWing?: Pose['wing'];
  /** hip, knee, heel, toes */
  leg: readonly [Vec, Vec, Vec, Vec];
  /**
   * Given on the same side as the first leg, because dragon() mirrors it afterwards.
   */
  otherLeg?: Pose['leg'];
};

type Whole = { solids: Solid[]; eyes: [Vec, Vec]; look: Vec; mouth: Vec };

const HEAD = 0.42;
const STEPS = 72;

/** Thickness along the spine: nape, neck, chest, waist, hips, tail. */
const GIRTH: readonly (readonly [number, number])[] = [
  [0, 0.095],
  [0.2, 0.12],
  [0.33, 0.25],
  [0.42, 0.29],
  [0.54, 0.2],
  [0.62, 0.19],
  [0.72, 0.1],
  [1, 0.008],
];

function girth(t: number): number {
  // At t = 0 the search finds entry 0, which has none before it, so the index is raised to 1.
  // Callers keep t within 0 and 1.
  const i = Math.max(
    1,
    GIRTH.findIndex(([at]) => at >= t),
  );
  const [a, ra] = GIRTH[i - 1]!;
  const [b, rb] = GIRTH[i]!;
  // Eased, so the outline has no kink at an entry: t = 0.48 is halfway from 0.42 to 0.54 and gives
  // 0.245.
  const f = (t - a) / (b - a);
  return ra + (rb - ra) * f * f * (3 - 2 * f);
}

export function dragon(build: Build, spikes: Spikes, pose: Pose): Whole {
  const line = curve(pose.spine, STEPS);
  const along = (i: number) => unit(sub(line[Math.min(STEPS, i + 1)]!, line[Math.max(0, i - 1)]!));
  const stout = 0.4 + 0.6 * build.depth;
  const thick = (t: number) => girth(t) * stout;
  const solids: Solid[] = [tube(pose.spine, thick, { matter: MATTER.neck, melt: 0.05, steps: 40 })];

  // Rounding the steps of 1.5 picks points 4, 6, 7, 9, 10 and so on up to 61, which leaves the end
  // of the tail without belly.
  for (let i = 4; i < STEPS * 0.85; i += 1.5 as number) {
    const at = Math.round(i);
    const way = along(at);
    // The spine must not run straight up or down here, or the cross product is zero and gives no
    // side.
    const side = unit(cross(way, [0, 1, 0]));
    const down = cross(way, side);
    const r = thick(at / STEPS);
    solids.push(
      ball(add(line[at]!, scale(down, r * 0.42)), [0.05, r * 0.66, r * 0.74], MATTER.belly, 0.02, [
        way,
        down,
        side,
      ]),
    );
  }
  const count = spikes.count * 3;
  for (let n = 0; n < count; n++) {
    const t = (n + 0.5) / count;
    const at = Math.round(t * STEPS * 0.96);
    const way = along(at);
    const up = cross(unit(cross(way, [0, 1, 0])), way);
    // Without the cap at 1 the sine would fall below 0 near the tail, and a negative number to the
    // power 1.5 is NaN.
    const tall = spikes.height * 0.5 * (0.35 + 0.9 * Math.sin(Math.PI * Math.min(1, t * 0.95 + 0.12)) ** 1.5);
    const root = add(line[at]!, scale(up, thick(at / STEPS) * 0.88));
    const point = add(root, scale(unit(add(up, scale(way, spikes.lean))), tall + 0.02));
    solids.push(
      thorn(
        [root, mix(root, point, 0.6), add(point, scale(way, tall * 0.2))],
        0.016 + 0.2 * tall,
        MATTER.plate,
        3,
      ),
    );
  }

  // the skin of a wing ends at the hip
  const hip = Math.round(STEPS * 0.55);
  const flank = add(line[hip]!, [0, 0.04, thick(0.55) * 0.8]);
  // Both wings use the same flank, as the other one is mirrored only after it is built.
  const otherWing = wing(pose.otherWing ?? pose.wing, flank);
  const otherLeg = pose.otherLeg ? leg(pose.otherLeg, stout) : leg(pose.leg, stout);
  solids.push(...wing(pose.wing, flank), ...leg(pose.leg, stout), ...mirrored([...otherWing, ...otherLeg]));

  const ahead = unit(pose.look);
  const right = unit(cross(ahead, [0, 1, 0]));
  const axes: [Vec, Vec, Vec] = [ahead, cross(right, ahead), right];
  const to = add(line[0]!, scale(ahead, 0.06));
  const face = head(build);
  // Must do to a point what moved() does to the head's solids, or the eyes and mouth part from the
  // face: [1, 0, 0] lands 0.42 ahead of the neck joint.
  const put = (v: Vec): Vec =>
    add(to, scale(add(add(scale(axes[0], v[0]), scale(axes[1], v[1])), scale(axes[2], v[2])), HEAD));
  return {
    solids: [...solids, ...moved(face.solids, axes, HEAD, to)],
    eyes: [put(face.eyes[0]), put(face.eyes[1])],
    look: ahead,
    mouth: put(face.mouth),
  };
}

function leg([hip, knee, heel, toes]: Pose['leg'], stout: number): Solid[] {
  const { neck, horn } = MATTER;
  const ahead = unit(sub(toes, heel));
  const side = unit(cross(ahead, [0, 1, 0]));
  // The thigh ends as thick as the shin begins, 0.085, so the knee shows no step.
  return [
    tube([hip, mix(hip, knee, 0.5), knee], (t) => (0.17 - 0.085 * t) * stout, { matter: neck, melt: 0.07 }),
    tube([knee, mix(knee, heel, 0.5), heel], (t) => (0.085 - 0.035 * t) * stout, {
      matter: neck,
      melt: 0.03,
    }),
    ...[-1, 0, 1].flatMap((n) => {
      const spread = add(toes, scale(side, n * 0.08));
      const claw = add(add(spread, scale(ahead, 0.09)), [0, -0.05, 0]);
      return [
        tube([heel, mix(heel, spread, 0.6), spread], () => 0.034 * stout, { matter: neck, melt: 0.02 }),
        thorn([spread, add(spread, scale(ahead, 0.05)), claw], 0.03, horn, 4),
      ];
    }),
  ];
}

/** Arm, fingers, and the skin between them, hollow at its free edge and full of air. */
function wing([shoulder, elbow, wrist, ...tips]: Pose['wing'], flank: Vec): Solid[] {
  const { neck, web, horn } = MATTER;
  const bones = tips.map((tip, i): Vec[] => {
    const out = scale(sub(tip, wrist), 0.5);
    // Bends the middle of a finger towards the one before it. At either end the finger itself
    // stands in for the missing neighbour, so a wing needs two fingers or more.
    const bow = scale(unit(sub(tips[Math.max(0, i - 1)]!, tips[Math.min(tips.length - 1, i + 1)]!)), 0.09);
    return [wrist, add(add(wrist, out), bow), tip];
  });
  const armpit = mix(shoulder, flank, 0.4);
  // All rays are cut into the same number of steps, because panel() pairs their points by index.
  const rays = [
    ...bones.map((bone) => curve(bone, 4)),
    curve([wrist, elbow, mix(armpit, flank, 0.5), flank], 4),
  ];
  const forms: Form[] = rays
    .slice(1)
    .flatMap((ray, i) => panel(rays[i]!, ray, i === rays.length - 2 ? 0.2 : 0.24));
  forms.push({ shape: 'skin', a: elbow, b: shoulder, c: flank, thick: 0.008, to: 1 });
  return [
    { matter: web, melt: 0.012, forms },
    tube([shoulder, mix(shoulder, elbow, 0.5), elbow], (t) => 0.11 - 0.05 * t, { matter: neck, melt: 0.08 }),
    tube([elbow, mix(elbow, wrist, 0.5), wrist], (t) => 0.06 - 0.02 * t, { matter: neck, melt: 0.02 }),
    ...bones.map((bone) => tube(bone, (t) => 0.03 - 0.024 * t, { matter: neck, melt: 0.012, steps: 6 })),
    thorn(
      [wrist, add(wrist, scale(unit(sub(wrist, elbow)), 0.1)), add(wrist, [0.05, 0.2, 0.02])],
      0.035,
      horn,
      4,
    ),
  ];
}

/** The skin between two rays of the wing. */
function panel(a: readonly Vec[], b: readonly Vec[], hollow: number): Form[] {
  const across = 3;
  const n = a.length - 1;
  const at = (i: number, j: number): Vec => {
    const u = j / across;
    const arch = Math.sin(Math.PI * u);
    // On the rays the arch is 0, so neighbouring panels meet; between them the skin falls short.
    // With hollow 0.24 the free edge ends at about 0.79 of the ray.
    const t = (i / n) * (1 - hollow * arch);
    const on = (ray: readonly Vec[]) => {
      // Capped so that t = 1 still has a point after it to mix with.
      const k = Math.min(n - 1, Math.floor(t * n));
      return mix(ray[k]!, ray[k + 1]!, t * n - k);
    };
    return add(mix(on(a), on(b), u), [0, 0.1 * arch * t, 0]);
  };
  const forms: Form[] = [];
  for (let i = 0; i < n; i++)
    for (let j = 0; j < across; j++) {
      const [p, q, r, s] = [at(i, j), at(i + 1, j), at(i, j + 1), at(i + 1, j + 1)];
      const skin = { shape: 'skin', thick: 0.008, from: i / n, to: (i + 1) / n } as const;
      forms.push({ ...skin, a: p, b: q, c: s });
      // Rays that start at the wrist share their first point, so in the first row this triangle
      // would have no area.
      if (i > 0) forms.push({ ...skin, a: p, b: s, c: r });
    }
  return forms;
}
