/*
 * Draws a stage by marching one ray per pixel through a distance field. Where a ray meets the
 * surface, the materials found there are blended by weight, the normal is roughened with scales,
 * and the light of sky, lamps and spots is summed. The result goes through a tone curve and sRGB
 * encoding into bytes; pixels without a hit stay transparent. Two arrays for weights and places
 * are shared by all pixels, and the scale function leaves the tone of its scale in a module
 * variable, so the order of calls inside the shading matters.
 */
import { add, cross, distance, dot, type Field, matterAt, mix, scale, sub, unit, type Vec } from './field.ts';

/** Colours are linear light, 0 to 1 and beyond for what glows. */
export type Matter = {
  color: Vec;
  /** colour at the far end of a horn, a neck, a frill */
  tip?: Vec;
  /** colour of what faces down, and of what faces the sky */
  under?: Vec;
  back?: Vec;
  /** light out of the grooves between the scales */
  seams?: Vec;
  /** how much the colour turns with the angle of view, as mother-of-pearl does */
  pearl?: number;
  /** share of the scales that shine like stars */
  stars?: number;
  /** bands along the place, `[count, strength]` */
  bands?: readonly [number, number];
  shine: number;
  gloss: number;
  glow?: Vec;
  /** size and height of the scales */
  scales?: readonly [number, number];
  /** light that passes through: wings and frills */
  thin?: number;
  eye?: { center: Vec; look: Vec; iris: Vec; radius: number; round?: boolean };
};

/**
 * `from` points towards the light and must have unit length, as it is used directly in dot
 * products and as a marching direction. With `shadow` false the light is dimmed by the openness of
 * the place instead of a march.
 */
export type Light = { from: Vec; color: Vec; shadow?: boolean };
export type Spot = { at: Vec; color: Vec; reach: number };

export type Stage = {
  field: Field;
  matters: readonly Matter[];
  eye: Vec;
  target: Vec;
  /** height of the picture at the target, in the units of the field */
  span: number;
  /** distance from the eye decides how strong the perspective is */
  lights: readonly Light[];
  spots: readonly Spot[];
  sky: Vec;
  earth: Vec;
  fringe: Vec;
};

/**
 * A repeatable pseudo-random number from 0 up to but not including 1. `Math.imul` keeps the
 * products in 32 bits, and the final `>>> 0` makes the value unsigned before dividing.
 */
const hash = (x: number, y: number, z: number) => {
  let h = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(z, 1274126177);
  h = Math.imul(h ^ (h >>> 13), 1103515245);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
};

/** Tone of the scale measured last, -1 to 1: no two scales of a hide are alike. */
let tone = 0;

/** Height of a skin of scales: a dome per cell, raised towards the tail, with a groove around it. */
function scalesHeight(x: number, y: number, z: number): number {
  const cx = Math.floor(x);
  const cy = Math.floor(y);
  const cz = Math.floor(z);
  // Squared distances to the nearest and second nearest scale centre. The centre of the point's
  // own cell is at most about 1.97 away in these terms, so 9 is sure to be replaced.
  let f1 = 9;
  let f2 = 9;
  let back = 0;
  for (let i = -1; i <= 1; i++)
    for (let j = -1; j <= 1; j++)
      for (let k = -1; k <= 1; k++) {
        const gx = cx + i;
        const gy = cy + j;
        const gz = cz + k;
        // A centre strays up to 0.31 from the middle of its cell, which breaks up the grid.
        const dx = gx + 0.5 + 0.62 * (hash(gx, gy, gz) - 0.5) - x;
        const dy = gy + 0.5 + 0.62 * (hash(gy + 71, gz, gx) - 0.5) - y;
        const dz = gz + 0.5 + 0.62 * (hash(gz, gx + 37, gy) - 0.5) - z;
        const d = dx * dx + dy * dy + dz * dz;
        if (d < f1) {
          f2 = f1;
          f1 = d;
          back = dx * 0.8 + dy * 0.5;
          tone = hash(gx, gz, gy) * 2 - 1;
        } else if (d < f2) f2 = d;
      }
  // Zero on the border, where two centres are equally far, and full once the distances differ by
  // about 0.385. Smoothing this gives a flat groove and a rounded dome.
  const groove = Math.min(1, (Math.sqrt(f2) - Math.sqrt(f1)) * 2.6);
  return groove * groove * (3 - 2 * groove) * 0.62 - f1 * 0.35 + back * 0.4;
}

/**
 * Takes four samples at the corners of a tetrahedron and combines them by their signs, which gives
 * the gradient with fewer samples than two per axis.
 */
function normalAt(field: Field, p: Vec, e: number): Vec {
  const [x, y, z] = p;
  const a = distance(field, x + e, y - e, z - e);
  const b = distance(field, x - e, y - e, z + e);
  const c = distance(field, x - e, y + e, z - e);
  const d = distance(field, x + e, y + e, z + e);
  return unit([a - b - c + d, -a - b + c + d, -a + b - c + d]);
}

/**
 * Marches towards the light and keeps the narrowest clearance met on the way, which makes soft
 * edges. At t = 0.45 a clearance of 0.05 or more counts as fully lit, and 0.025 as half. The start
 * of 0.03 keeps the surface from shading itself.
 */
function shadow(field: Field, p: Vec, to: Vec): number {
  let t = 0.03;
  let lit = 1;
  for (let i = 0; i < 40 && t < 4; i++) {
    const d = distance(field, p[0] + to[0] * t, p[1] + to[1] * t, p[2] + to[2] * t);
    if (d < 0.0015) return 0;
    // in free air the field only gives a lower bound, never below 0.095: nothing there may cast a half-shadow
    lit = Math.min(lit, d / Math.min(t / 9, 0.095));
    t += Math.max(0.012, d);
  }
  return lit * lit * (3 - 2 * lit);
}

/**
 * Compares the distance field with the height above the surface at five growing heights, from
 * 0.0265 to 0.4225. Where the field is smaller than the height, something is close by and the
 * place darkens; open places give 1.
 */
function openness(field: Field, p: Vec, n: Vec): number {
  let shut = 0;
  let weight = 1;
  for (let i = 1; i <= 5; i++) {
    const h = 0.03 * i * i * 0.55 + 0.01;
    shut += weight * Math.max(0, h - distance(field, p[0] + n[0] * h, p[1] + n[1] * h, p[2] + n[2] * h));
    weight *= 0.62;
  }
  return Math.max(0, 1 - 2.4 * shut);
}

const clamp = (v: number) => (v < 0 ? 0 : Math.min(v, 1));
/**
 * Also runs downwards when `a` is above `b`: `smooth(0.05, -0.65, v)` is 0 at 0.05 and 1 at -0.65.
 * The two must differ.
 */
const smooth = (a: number, b: number, v: number) => {
  const t = clamp((v - a) / (b - a));
  return t * t * (3 - 2 * t);
};

function eyeColor(matter: Matter, p: Vec): { color: Vec; glow: Vec } {
  const eye = matter.eye!;
  const out = unit(sub(p, eye.center));
  const right = unit(cross([0, 1, 0], eye.look));
  const up = cross(eye.look, right);
  const x = dot(out, right);
  const y = dot(out, up);
  const r = Math.sqrt(x * x + y * y);
  // The sideways part weighs far more than the upright one, so the pupil is a narrow vertical
  // slit: its dark core reaches about 0.12 to the side but 0.53 up and down.
  const slit = eye.round ? r * 2.6 : Math.sqrt((x * 6.5) ** 2 + (y * 1.5) ** 2);
  const pupil = 1 - smooth(0.8, 1.05, slit);
  const ring = smooth(0.98, 0.72, r);
  const heart = mix(eye.iris, [1.5, 1.35, 0.9], 0.45 * smooth(0.55, 0.05, r));
  const iris = scale(heart, (0.25 + 0.9 * ring) * (1 - pupil));
  return { color: scale(iris, 0.5), glow: scale(iris, 0.85) };
}

function shade(stage: Stage, p: Vec, ray: Vec, weights: Float64Array, places: Float64Array): Vec {
  const { field } = stage;
  matterAt(field, p, weights, places);
  let n = normalAt(field, p, 0.004);
  let color: Vec = [0, 0, 0];
  let glow: Vec = [0, 0, 0];
  let shine = 0;
  let gloss = 0;
  let thin = 0;
  let size = 0;
  let height = 0;
  let seams: Vec = [0, 0, 0];
  let stars = 0;
  // Kept from before the scales bend the normal; the shadow fade, the shadow start and most of the
  // gloss rely on the smooth body.
  const smoothN = n;
  const facingEye = Math.max(0, -dot(n, ray));
  for (let m = 0; m < stage.matters.length; m++) {
    const w = weights[m]!;
    if (w <= 0) continue;
    const matter = stage.matters[m]!;
    const place = places[m]!;
    let own = matter.color;
    if (matter.tip) own = mix(own, matter.tip, smooth(0, 1, place));
    // The tints are applied in turn, so the back colour lies over the underside colour, and pearl
    // and bands change what came before.
    if (matter.under) own = mix(own, matter.under, smooth(0.05, -0.65, n[1]));
    if (matter.back) own = mix(own, matter.back, smooth(0.15, 0.85, n[1]));
    if (matter.pearl) {
      const turn = facingEye * 7 + p[0] * 2.2 - p[1] * 1.6;
      const sheen: Vec = [
        0.5 + 0.5 * Math.cos(turn),
        0.5 + 0.5 * Math.cos(turn - 2.1),
        0.5 + 0.5 * Math.cos(turn - 4.2),
      ];
      own = mix(own, add(scale(own, 0.45), scale(sheen, 0.5)), matter.pearl);
    }
    if (matter.bands) {
      const wave = 0.5 + 0.5 * Math.cos(place * matter.bands[0] * 6.2832);
      own = scale(own, 1 - matter.bands[1] * wave * wave);
    }
    if (matter.eye) {
      const eye = eyeColor(matter, p);
      own = eye.color;
      glow = add(glow, scale(eye.glow, w));
    }
    if (matter.glow) glow = add(glow, scale(matter.glow, w));
    color = add(color, scale(own, w));
    shine += matter.shine * w;
    gloss += matter.gloss * w;
    thin += (matter.thin ?? 0) * w;
    if (matter.scales) {
      // The size is taken over, not blended: where two scaled materials meet, the later index
      // decides. Height, seams and stars are blended by weight.
      size = matter.scales[0];
      height += matter.scales[1] * w;
      if (matter.seams) seams = add(seams, scale(matter.seams, w));
      stars += (matter.stars ?? 0) * w;
    }
  }
  if (height > 0) {
    const k = 1 / size;
    const e = 0.12;
    const [x, y, z] = scale(p, k);
    const h = scalesHeight(x, y, z);
    // Must be read before the slope is measured, because the next three calls overwrite `tone`
    // with that of a neighbouring point.
    const own = tone;
    const slope: Vec = [
      scalesHeight(x + e, y, z) - h,
      scalesHeight(x, y + e, z) - h,
      scalesHeight(x, y, z + e) - h,
    ];
    // Drops the part of the slope along the normal, so the scales tilt the normal without
    // stretching it.
    const flat = sub(slope, scale(n, dot(slope, n)));
    n = unit(sub(n, scale(flat, height / e)));
    if (seams[0] + seams[1] + seams[2] > 0) glow = add(glow, scale(seams, smooth(0.16, -0.12, h)));
    // Tones are spread over -1 to 1, so a share of 0.1 lights up scales with a tone above 0.8,
    // about one in ten.
    if (stars > 0 && own > 1 - 2 * stars) glow = add(glow, [0.9, 0.95, 1.1]);
    color = scale(color, (1 + 0.9 * height * (h - 0.35)) * (1 + 0.16 * own));
  }
  const view = scale(ray, -1);
  // gloss follows the body more than the single scale, or it breaks into glitter
  const polish = unit(mix(smoothN, n, 0.35));
  const open = openness(field, p, n);
  const up = 0.5 + 0.5 * n[1];
  let sum: Vec = mul(color, scale(mix(stage.earth, stage.sky, up), open));
  for (const light of stage.lights) {
    const facing = dot(n, light.from);
    // Fades the light out around the edge of the shaded side. Where it reaches 0 the shadow march
    // is skipped, except for thin matter, which also needs light from behind.
    const turned = smooth(-0.15, 0.12, dot(smoothN, light.from));
    const lit =
      light.shadow === false
        ? open
        : turned > 0 || thin > 0
          ? shadow(field, add(p, scale(smoothN, 0.015)), light.from) * (thin > 0 ? 1 : turned)
          : 0;
    // Light reaches a little past the edge: a facing of -0.12 gives 0 and a facing of 1 gives 1.
    const wrap = Math.max(0, (facing + 0.12) / 1.12);
    sum = add(sum, mul(color, scale(light.color, wrap * lit)));
    if (thin > 0) sum = add(sum, mul(color, scale(light.color, thin * Math.max(0, -facing) * 0.9)));
    const half = unit(add(light.from, view));
    // The factor with `gloss + 8` makes tight highlights brighter, to balance their smaller area.
    const spark = Math.max(0, dot(polish, half)) ** gloss * shine * (gloss + 8) * 0.04;
    if (facing > 0) sum = add(sum, scale(light.color, spark * lit * facing));
  }
  for (const spot of stage.spots) {
    const to = sub(spot.at, p);
    const far = Math.sqrt(dot(to, to));
    const facing = Math.max(0, dot(n, to) / far + 0.25) / 1.25;
    // Falls to nothing at `reach`; at half that distance a quarter is left.
    const fall = Math.max(0, 1 - far / spot.reach) ** 2;
    sum = add(sum, mul(add(color, [0.04, 0.04, 0.04]), scale(spot.color, facing * fall)));
  }
  const edge = (1 - Math.max(0, dot(n, view))) ** 3.2;
  sum = add(sum, scale(stage.fringe, edge * open * (0.35 + 0.65 * up)));
  // Glow is added after the lighting, so shadows do not dim it.
  return add(sum, glow);
}

const mul = (a: Vec, b: Vec): Vec => [a[0] * b[0], a[1] * b[1], a[2] * b[2]];

/** Filmic curve: bright parts roll off instead of burning out. */
const film = (v: number) => clamp((v * (2.51 * v + 0.03)) / (v * (2.43 * v + 0.59) + 0.14));
const gamma = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

/** Draws the stage without a ground: RGBA, 8 bits, not premultiplied. */
export function render(stage: Stage, width: number, height: number): Uint8ClampedArray {
  const { field, eye, target, span } = stage;
  const ahead = unit(sub(target, eye));
  const right = unit(cross(ahead, [0, 1, 0]));
  const up = cross(right, ahead);
  const away = Math.sqrt(dot(sub(target, eye), sub(target, eye)));
  // Allocated once and refilled for each hit by `matterAt`, so a call to `shade` must be done with
  // them before the next starts.
  const weights = new Float64Array(stage.matters.length);
  const places = new Float64Array(stage.matters.length);
  const out = new Uint8ClampedArray(width * height * 4);
  // Skips the empty stretch between the camera and the field; 0 covers a camera that is close to
  // it.
  const start = Math.max(0, away - field.size);
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      // Both directions are divided by the height, which keeps pixels square in a picture that is
      // not.
      const sx = (((i + 0.5) / height - (0.5 * width) / height) * span) / away;
      const sy = ((0.5 - (j + 0.5) / height) * span) / away;
      const ray = unit(add(ahead, add(scale(right, sx), scale(up, sy))));
      let t = start;
      let hit = false;
      for (let step = 0; step < 160 && t < away + field.size; step++) {
        const d = distance(field, eye[0] + ray[0] * t, eye[1] + ray[1] * t, eye[2] + ray[2] * t);
        if (d < 0.0012) {
          hit = true;
          break;
        }
        // Goes just 90 percent of the measured distance, a margin against stepping through the
        // surface where the field overstates it slightly.
        t += d * 0.9;
      }
      if (!hit) continue;
      const c = shade(stage, add(eye, scale(ray, t)), ray, weights, places);
      const o = (j * width + i) * 4;
      out[o] = gamma(film(c[0])) * 255;
      out[o + 1] = gamma(film(c[1])) * 255;
      out[o + 2] = gamma(film(c[2])) * 255;
      out[o + 3] = 255;
    }
  return out;
}
