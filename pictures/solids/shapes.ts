import { add, scale, type Vec } from '../vec';
import type { Solid } from './field';
import type { Ball, Form } from './forms';

/** A smooth curve through points, sampled in `n` steps. */
export function curve(points: readonly Vec[], n: number): Vec[] {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]!;
  const out: Vec[] = [];
  for (let s = 0; s <= n; s++) {
    const t = (s / n) * (points.length - 1);
    const i = Math.min(points.length - 2, Math.floor(t));
    const f = t - i;
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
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

type Look = { matter: number; melt?: number; steps?: number; side?: Vec; wide?: number };

/** A round body along a smooth curve; `radius` is asked from 0 at the root to 1 at the tip. */
export function tube(points: readonly Vec[], radius: (t: number) => number, look: Look): Solid {
  const n = look.steps ?? points.length * 3;
  const line = curve(points, n);
  return {
    matter: look.matter,
    melt: look.melt ?? 0.02,
    forms: line.slice(1).map((b, i) => ({
      shape: 'limb',
      a: line[i]!,
      b,
      ra: radius(i / n),
      rb: radius((i + 1) / n),
      side: look.side,
      wide: look.wide,
      from: i / n,
      to: (i + 1) / n,
    })),
  };
}

/** A thorn: a tube that runs to a point. */
export const thorn = (points: readonly Vec[], thick: number, matter: number, steps = 5, wide = 1): Solid =>
  tube(points, (t) => thick * (1 - t) ** 0.85 + 0.003, { matter, melt: 0.045, steps, wide });

export const ball = (a: Vec, radii: Vec, matter: number, melt: number, axes?: Ball['axes']): Solid => ({
  matter,
  melt,
  forms: [{ shape: 'ball', a, radii, axes }],
});

export const carved = (solid: Solid): Solid => ({ ...solid, carve: true });

/** Turns, sizes and places a group of solids: `axes` are where its x, y and z point. */
export function moved(
  solids: readonly Solid[],
  axes: readonly [Vec, Vec, Vec],
  size: number,
  to: Vec,
): Solid[] {
  const turned = (v: Vec): Vec => add(add(scale(axes[0], v[0]), scale(axes[1], v[1])), scale(axes[2], v[2]));
  const put = (v: Vec) => add(to, scale(turned(v), size));
  const form = (form: Form): Form => {
    const a = put(form.a);
    if (form.shape === 'limb') {
      const side = turned(form.side ?? [0, 0, 1]);
      return { ...form, a, b: put(form.b), ra: form.ra * size, rb: form.rb * size, side };
    }
    if (form.shape === 'skin')
      return { ...form, a, b: put(form.b), c: put(form.c), thick: form.thick * size };
    const own = form.axes ?? tilted(0);
    return {
      ...form,
      a,
      radii: scale(form.radii, size),
      axes: [turned(own[0]), turned(own[1]), turned(own[2])],
    };
  };
  return solids.map((solid) => ({ ...solid, melt: solid.melt * size, forms: solid.forms.map(form) }));
}

/** Axes turned by an angle in the plane of the head: forward and up. */
export const tilted = (angle: number): [Vec, Vec, Vec] => [
  [Math.cos(angle), Math.sin(angle), 0],
  [-Math.sin(angle), Math.cos(angle), 0],
  [0, 0, 1],
];

const flip = (v: Vec): Vec => [v[0], v[1], -v[2]];

/** The same solids on the other side of the body. */
export const mirrored = (solids: readonly Solid[]): Solid[] =>
  solids.map((solid) => ({
    ...solid,
    forms: solid.forms.map((form) => {
      const a = flip(form.a);
      if (form.shape === 'limb') return { ...form, a, b: flip(form.b), side: form.side && flip(form.side) };
      if (form.shape === 'skin') return { ...form, a, b: flip(form.b), c: flip(form.c) };
      return { ...form, a, axes: form.axes && [flip(form.axes[0]), flip(form.axes[1]), flip(form.axes[2])] };
    }),
  }));

export const both = (solids: readonly Solid[]): Solid[] => [...solids, ...mirrored(solids)];
