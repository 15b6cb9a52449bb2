import type { Vec } from '../vec';
import { add, clamp, cross, dot, mix, scale, smooth, sub, unit } from '../vec';

/** Colours are linear light, 0 to 1, and beyond for what glows. */
export type Matter = {
  color: Vec;
  /** colour at the far end of a horn, a neck, a frill */
  tip?: Vec;
  /** colour of what faces down, and of what faces the sky */
  under?: Vec;
  back?: Vec;
  /** bands along the place, `[count, strength]` */
  bands?: readonly [number, number];
  shine: number;
  gloss: number;
  /** size and height of the scales */
  scales?: readonly [number, number];
  /** light out of the grooves between the scales */
  seams?: Vec;
  /** how much the colour turns with the angle of view, as mother-of-pearl does */
  pearl?: number;
  /** share of the scales that shine like stars */
  stars?: number;
  /** light that passes through: wings and frills */
  thin?: number;
  eye?: { center: Vec; look: Vec; iris: Vec };
};

export type Surface = {
  color: Vec;
  glow: Vec;
  /** the way it faces: `body` without the scales */
  normal: Vec;
  body: Vec;
  shine: number;
  gloss: number;
  thin: number;
};

const hash = (x: number, y: number, z: number) => {
  let h = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(z, 1274126177);
  h = Math.imul(h ^ (h >>> 13), 1103515245);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
};

/** Tone of the scale measured last, -1 to 1: no two scales of a hide are alike. */
let tone = 0;

/** Height of a skin of scales: a dome per cell, raised towards the tail, with a groove around it. */
function scaleHeight(x: number, y: number, z: number): number {
  const cx = Math.floor(x);
  const cy = Math.floor(y);
  const cz = Math.floor(z);
  let first = 9;
  let second = 9;
  let back = 0;
  for (let i = -1; i <= 1; i++)
    for (let j = -1; j <= 1; j++)
      for (let k = -1; k <= 1; k++) {
        const gx = cx + i;
        const gy = cy + j;
        const gz = cz + k;
        const dx = gx + 0.5 + 0.62 * (hash(gx, gy, gz) - 0.5) - x;
        const dy = gy + 0.5 + 0.62 * (hash(gy + 71, gz, gx) - 0.5) - y;
        const dz = gz + 0.5 + 0.62 * (hash(gz, gx + 37, gy) - 0.5) - z;
        const d = dx * dx + dy * dy + dz * dz;
        if (d < first) {
          second = first;
          first = d;
          back = dx * 0.8 + dy * 0.5;
          tone = hash(gx, gz, gy) * 2 - 1;
        } else if (d < second) second = d;
      }
  const groove = Math.min(1, (Math.sqrt(second) - Math.sqrt(first)) * 2.6);
  return groove * groove * (3 - 2 * groove) * 0.62 - first * 0.35 + back * 0.4;
}

/** A slit pupil in a bright iris; both glow a little, which lets the eye carry at the smallest size. */
function eyeColor({ center, look, iris }: NonNullable<Matter['eye']>, p: Vec): Vec {
  const out = unit(sub(p, center));
  const right = unit(cross([0, 1, 0], look));
  const x = dot(out, right);
  const y = dot(out, cross(look, right));
  const far = Math.sqrt(x * x + y * y);
  const pupil = 1 - smooth(0.75, 1.05, Math.sqrt((x * 6) ** 2 + (y * 1.45) ** 2));
  const ring = smooth(1, 0.7, far);
  const heart = mix(iris, add(scale(iris, 1.3), [0.35, 0.3, 0.2]), smooth(0.6, 0.1, far));
  return scale(heart, (0.2 + 0.8 * ring) * (1 - pupil));
}

function ownColor(matter: Matter, place: number, p: Vec, normal: Vec, facing: number): Vec {
  let own = matter.color;
  if (matter.tip) own = mix(own, matter.tip, smooth(0, 1, place));
  if (matter.under) own = mix(own, matter.under, smooth(0.05, -0.65, normal[1]));
  if (matter.back) own = mix(own, matter.back, smooth(0.15, 0.85, normal[1]));
  if (matter.pearl) {
    const turn = facing * 7 + p[0] * 2.2 - p[1] * 1.6;
    const wave = (shift: number) => 0.5 + 0.5 * Math.cos(turn - shift);
    own = mix(own, add(scale(own, 0.45), scale([wave(0), wave(2.1), wave(4.2)], 0.5)), matter.pearl);
  }
  if (matter.bands) {
    const wave = 0.5 + 0.5 * Math.cos(place * matter.bands[0] * 6.2832);
    own = scale(own, 1 - matter.bands[1] * wave * wave);
  }
  return own;
}

/** What the eye finds at a point of the body: its materials blended by weight. */
export function surfaceAt(
  matters: readonly Matter[],
  weights: Float64Array,
  places: Float64Array,
  p: Vec,
  body: Vec,
  ray: Vec,
): Surface {
  const facing = Math.max(0, -dot(body, ray));
  let color: Vec = [0, 0, 0];
  let glow: Vec = [0, 0, 0];
  let slope: Vec = [0, 0, 0];
  let shine = 0;
  let gloss = 0;
  let thin = 0;
  for (let m = 0; m < matters.length; m++) {
    const w = weights[m]!;
    if (w <= 0) continue;
    const matter = matters[m]!;
    let own = ownColor(matter, places[m]!, p, body, facing);
    if (matter.eye) {
      const iris = eyeColor(matter.eye, p);
      own = scale(iris, 0.5);
      glow = add(glow, scale(iris, 0.9 * w));
    }
    if (matter.scales) {
      const [size, height] = matter.scales;
      const [x, y, z] = scale(p, 1 / size);
      const e = 0.12;
      const at = scaleHeight(x, y, z);
      const shade = 1 + 0.16 * tone;
      const star = matter.stars !== undefined && tone > 1 - 2 * matter.stars;
      const rise: Vec = [
        scaleHeight(x + e, y, z) - at,
        scaleHeight(x, y + e, z) - at,
        scaleHeight(x, y, z + e) - at,
      ];
      slope = add(slope, scale(rise, (height * w) / e));
      own = scale(own, shade * (1 + 0.9 * height * (at - 0.35)));
      // embers glow deep in the body: strongest at the throat
      if (matter.seams)
        glow = add(
          glow,
          scale(matter.seams, w * smooth(0.1, -0.16, at) * (0.25 + 1.1 * smooth(0.3, -0.5, p[1]))),
        );
      if (star) glow = add(glow, scale([0.7, 0.8, 1], w * smooth(0.47, 0.58, at)));
    }
    color = add(color, scale(own, w));
    shine += matter.shine * w;
    gloss += matter.gloss * w;
    thin += (matter.thin ?? 0) * w;
  }
  const flat = sub(slope, scale(body, dot(slope, body)));
  return { color, glow, normal: unit(sub(body, flat)), body, shine, gloss, thin: clamp(thin) };
}
