import { crests, layered, noise } from './map/noise';
import { clamp, dot, mix, scale, smooth, unit, type Vec } from './vec';

/** Mountains under a low sun, seen from a height. Colours are 0 to 255, places shares of the picture. */
export type Landscape = {
  width: number;
  height: number;
  /** the sky from its top to the horizon */
  sky: readonly [Vec, Vec, Vec];
  sun: Vec;
  at: readonly [x: number, y: number];
  rock: Vec;
  snow: Vec;
  haze: Vec;
  horizon: number;
  /** where in the endless land the eye stands */
  seed: number;
};

const FOCAL = 1.15;

/** Peaks with valleys between them. */
function rise(x: number, z: number): number {
  const crest = crests(x * 0.27, z * 0.27, 9);
  return 3.1 * crest * crest * (0.75 + 0.5 * noise(x * 0.13 + 4, z * 0.13)) + 0.03 * layered(x * 2, z * 2, 3);
}

function skyAt({ sky, sun, at, haze, seed }: Landscape, x: number, y: number, ratio: number): Vec {
  const far = Math.sqrt(((x - at[0]) * ratio) ** 2 + (y - at[1]) ** 2);
  const high =
    y < 0.35 ? mix(sky[0], sky[1], smooth(-0.05, 0.35, y)) : mix(sky[1], sky[2], smooth(0.35, 0.7, y));
  const cloud = smooth(-0.05, 0.5, layered(x * ratio * 1.7 + seed, y * 7, 6));
  const shine = smooth(0.8, 0, far) ** 2;
  const lit = mix(high, mix(haze, sun, 0.3 + 0.7 * shine), 0.5 * cloud);
  return mix(lit, sun, clamp(0.72 * shine + smooth(0.045, 0.025, far)));
}

/** Paints column by column, from the near ground to the far ranges: what is behind a crest stays hidden. */
export function landscape(land: Landscape): Uint8ClampedArray {
  const { width, height, sun, at, rock, snow, haze, horizon, seed } = land;
  const ratio = width / height;
  const out = new Uint8ClampedArray(width * height * 3);
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) out.set(skyAt(land, i / width, j / height, ratio), (j * width + i) * 3);

  const light = unit([(at[0] - 0.5) * 2.2, 0.62, 0.8]);
  const eye = 1.35;
  for (let i = 0; i < width; i++) {
    const side = (i / width - 0.5) * ratio;
    let top = height;
    for (let t = 1.2; t < 46 && top > 0; t *= 1 + 1.6 / height) {
      const x = seed + (side / FOCAL) * t;
      const z = seed + t;
      const h = rise(x, z);
      const y = Math.floor((horizon + ((eye - h) / t) * FOCAL) * height);
      if (y >= top) continue;
      const e = 0.006 * t;
      const facing = unit([h - rise(x + e, z), e, h - rise(x, z + e)]);
      const sunny = Math.max(0, dot(facing, light));
      const white = smooth(0.5, 0.8, facing[1]) * smooth(0.4, 1.1, h);
      const stone = mix(scale(rock, 0.75 + 0.5 * noise(x * 9, z * 9)), snow, white);
      const shone = mix(
        scale(stone, 0.34 + 0.2 * facing[1]),
        sun,
        0.62 * sunny ** 1.5 * (0.45 + 0.55 * white),
      );
      const far = Math.sqrt(((i / width - at[0]) * ratio) ** 2 + (y / height - at[1]) ** 2);
      const air = mix(haze, sun, 0.6 * smooth(0.7, 0, far) ** 2);
      const color = mix(shone, air, 1 - Math.exp(-(((t - 1) / 15) ** 1.25)));
      for (let j = Math.max(0, y); j < top; j++) out.set(color, (j * width + i) * 3);
      top = y;
    }
  }
  return out;
}
