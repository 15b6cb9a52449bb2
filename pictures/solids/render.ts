import { add, clamp, cross, dot, length, mix, scale, smooth, sub, times, unit, type Vec } from '../vec';
import { distance, type Field, matterAt } from './field';
import { type Matter, type Surface, surfaceAt } from './surface';

type Light = { from: Vec; color: Vec; shadow?: boolean };
/** A light inside the scene: the fire in a throat. */
type Spot = { at: Vec; color: Vec; reach: number };

export type Stage = {
  field: Field;
  matters: readonly Matter[];
  eye: Vec;
  target: Vec;
  /** height of the picture at the target, in the units of the field */
  span: number;
  lights: readonly Light[];
  spots: readonly Spot[];
  /** light from above and from below */
  sky: Vec;
  earth: Vec;
  /** light around the outline */
  fringe: Vec;
};

function normalAt(field: Field, p: Vec, e: number): Vec {
  const [x, y, z] = p;
  const a = distance(field, x + e, y - e, z - e);
  const b = distance(field, x - e, y - e, z + e);
  const c = distance(field, x - e, y + e, z - e);
  const d = distance(field, x + e, y + e, z + e);
  return unit([a - b - c + d, -a - b + c + d, -a + b - c + d]);
}

function shadow(field: Field, p: Vec, to: Vec): number {
  let t = 0.03;
  let lit = 1;
  for (let i = 0; i < 40 && t < field.size; i++) {
    const d = distance(field, p[0] + to[0] * t, p[1] + to[1] * t, p[2] + to[2] * t);
    if (d < 0.0015) return 0;
    // in free air the field only gives a lower bound: nothing there may cast a half-shadow
    lit = Math.min(lit, d / Math.min(t / 9, field.clear));
    t += Math.max(0.012, d);
  }
  return lit * lit * (3 - 2 * lit);
}

/** How much of the sky a point sees past its neighbours. */
function openness(field: Field, p: Vec, n: Vec): number {
  let shut = 0;
  let weight = 1;
  for (let i = 1; i <= 5; i++) {
    const h = 0.0165 * i * i + 0.01;
    shut += weight * Math.max(0, h - distance(field, p[0] + n[0] * h, p[1] + n[1] * h, p[2] + n[2] * h));
    weight *= 0.62;
  }
  return Math.max(0, 1 - 2.4 * shut);
}

function lightOn(stage: Stage, p: Vec, ray: Vec, surface: Surface): Vec {
  const { color, normal, body, shine, gloss, thin } = surface;
  const { field } = stage;
  const view = scale(ray, -1);
  // gloss follows the body more than the single scale, or it breaks into glitter
  const polish = unit(mix(body, normal, 0.35));
  const open = openness(field, p, body);
  const up = 0.5 + 0.5 * normal[1];
  let sum = times(color, scale(mix(stage.earth, stage.sky, up), open));
  for (const light of stage.lights) {
    const facing = dot(normal, light.from);
    const turned = smooth(-0.15, 0.12, dot(body, light.from));
    const seen =
      light.shadow === false
        ? open
        : turned > 0 || thin > 0
          ? shadow(field, add(p, scale(body, 0.015)), light.from) * (thin > 0 ? 1 : turned)
          : 0;
    const through = thin * Math.max(0, -facing) * 0.9;
    sum = add(sum, times(color, scale(light.color, (Math.max(0, (facing + 0.12) / 1.12) + through) * seen)));
    const half = unit(add(light.from, view));
    const spark = Math.max(0, dot(polish, half)) ** gloss * shine * (gloss + 8) * 0.04;
    sum = add(sum, scale(light.color, spark * seen * turned));
  }
  for (const spot of stage.spots) {
    const to = sub(spot.at, p);
    const far = Math.sqrt(dot(to, to));
    const facing = Math.max(0, dot(normal, to) / far + 0.25) / 1.25;
    const fall = Math.max(0, 1 - far / spot.reach) ** 2;
    sum = add(sum, times(add(color, [0.04, 0.04, 0.04]), scale(spot.color, facing * fall)));
  }
  const edge = (1 - Math.max(0, dot(polish, view))) ** 3.2;
  return add(sum, scale(stage.fringe, edge * open * (0.35 + 0.65 * up)));
}

/** Where a ray enters and leaves the box of the field. */
function crossing({ low, size }: Field, from: Vec, ray: Vec): [number, number] {
  let enter = 0;
  let leave = 1e3;
  for (const k of [0, 1, 2] as const) {
    const a = (low[k] - from[k]) / ray[k];
    const b = (low[k] + size - from[k]) / ray[k];
    enter = Math.max(enter, Math.min(a, b) + 1e-4);
    leave = Math.min(leave, Math.max(a, b));
  }
  return [enter, leave];
}

function hit(field: Field, eye: Vec, ray: Vec): Vec | null {
  let [t, end] = crossing(field, eye, ray);
  for (let step = 0; step < 200 && t < end; step++) {
    const d = distance(field, eye[0] + ray[0] * t, eye[1] + ray[1] * t, eye[2] + ray[2] * t);
    if (d < 0.0012) return add(eye, scale(ray, t));
    t += d * 0.9;
  }
  return null;
}

/** Filmic curve: bright parts roll off instead of burning out. */
const film = (v: number) => clamp((v * (2.51 * v + 0.03)) / (v * (2.43 * v + 0.59) + 0.14));
const gamma = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);
const byte = (v: number) => gamma(film(v)) * 255;

export type Frame = {
  /** what the light shows, without a ground: RGBA, 8 bits */
  body: Uint8ClampedArray;
  /** what shines by itself, for a halo around it: RGB */
  glow: Uint8ClampedArray;
  /** the main material of each pixel */
  matter: Uint8Array;
};

/** Draws the stage. Pixels that differ from a neighbour are drawn again, finer, so that no edge is jagged. */
export function render(stage: Stage, width: number, height: number): Frame {
  const { eye, target, span } = stage;
  const ahead = unit(sub(target, eye));
  const right = unit(cross(ahead, [0, 1, 0]));
  const up = cross(right, ahead);
  const away = length(sub(target, eye));
  const weights = new Float64Array(stage.matters.length);
  const places = new Float64Array(stage.matters.length);
  const body = new Uint8ClampedArray(width * height * 4);
  const glow = new Uint8ClampedArray(width * height * 3);
  const matter = new Uint8Array(width * height);

  const look = (i: number, j: number): [Vec, Vec] | null => {
    const x = ((i - width / 2) / height / away) * span;
    const y = ((height / 2 - j) / height / away) * span;
    const ray = unit(add(ahead, add(scale(right, x), scale(up, y))));
    const p = hit(stage.field, eye, ray);
    if (!p) return null;
    matterAt(stage.field, p, weights, places);
    const surface = surfaceAt(stage.matters, weights, places, p, normalAt(stage.field, p, 0.004), ray);
    return [add(lightOn(stage, p, ray, surface), surface.glow), surface.glow];
  };
  /** The mean of some looks at one pixel, as the eye would blend them. */
  const paint = (at: number, looks: readonly ([Vec, Vec] | null)[]) => {
    const seen = looks.filter((one) => one !== null);
    for (const k of [0, 1, 2] as const) {
      body[at * 4 + k] = seen.reduce((sum, [lit]) => sum + byte(lit[k]), 0) / (seen.length || 1);
      glow[at * 3 + k] = seen.reduce((sum, [, own]) => sum + byte(own[k]), 0) / looks.length;
    }
    body[at * 4 + 3] = (255 * seen.length) / looks.length;
  };

  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      weights.fill(0);
      paint(j * width + i, [look(i + 0.5, j + 0.5)]);
      matter[j * width + i] = weights.indexOf(Math.max(...weights));
    }

  const first = body.slice();
  const differ = (a: number, b: number) => {
    let sum = 0;
    for (let k = 0; k < 4; k++) sum += Math.abs(first[a * 4 + k]! - first[b * 4 + k]!);
    return sum > 96;
  };
  for (let j = 1; j < height - 1; j++)
    for (let i = 1; i < width - 1; i++) {
      const at = j * width + i;
      if (!differ(at, at + 1) && !differ(at, at - 1) && !differ(at, at + width) && !differ(at, at - width))
        continue;
      paint(at, [
        look(i + 0.125, j + 0.375),
        look(i + 0.625, j + 0.125),
        look(i + 0.875, j + 0.625),
        look(i + 0.375, j + 0.875),
      ]);
    }
  return { body, glow, matter };
}
