/**
 * Turns coordinates into repeatable noise without any stored state. The hash gives each
 * whole-numbered corner a fixed value from 0 up to 1, noise blends the four corners around a
 * point, and layered and crests add up ever finer copies. Changing a constant here changes
 * whatever is built on the noise.
 */
const hash = (x: number, y: number) => {
  let h = Math.imul(x, 374761393) ^ Math.imul(y, 668265263);
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
};

/** Smooth noise between -1 and 1, the same at each place for ever. */
export function noise(x: number, y: number): number {
  const ix = Math.floor(x);
  const iy = Math.floor(y);
  const fx = x - ix;
  const fy = y - iy;
  // This curve is flat at 0 and 1, so no crease shows between cells.
  const u = fx * fx * fx * (fx * (fx * 6 - 15) + 10);
  const v = fy * fy * fy * (fy * (fy * 6 - 15) + 10);
  const a = hash(ix, iy);
  const b = hash(ix + 1, iy);
  const c = hash(ix, iy + 1);
  const d = hash(ix + 1, iy + 1);
  return 2 * (a + (b - a) * u + (c - a) * v + (a - b - c + d) * u * v) - 1;
}

/** Noise of several sizes, the finer the weaker. */
export function layered(x: number, y: number, layers: number): number {
  let sum = 0;
  let weight = 0.5;
  for (let i = 0; i < layers; i++) {
    sum += noise(x, y) * weight;
    // Turns the point and doubles its distance from the origin, as 1.6 and 1.2 make a length of 2.
    const turned = x * 1.6 - y * 1.2;
    y = x * 1.2 + y * 1.6 + 17.3;
    x = turned;
    weight *= 0.5;
  }
  return sum;
}

/** Sharp crests with smooth flanks, 0 to 1. */
export function crests(x: number, y: number, layers: number): number {
  let sum = 0;
  let weight = 0.55;
  let above = 1;
  for (let i = 0; i < layers; i++) {
    const crest = (1 - Math.abs(noise(x, y))) ** 2 * above;
    sum += crest * weight;
    // Finer crests fade where this one is below 0.625.
    above = Math.min(1, crest * 1.6);
    const turned = x * 1.6 - y * 1.2;
    y = x * 1.2 + y * 1.6 + 9.1;
    x = turned;
    weight *= 0.5;
  }
  return sum;
}
