// Solids as distance fields: soft shapes that melt into each other, which suits a living body far better than
// a mesh. A field answers "how far is the nearest surface from here".

export type Vec = readonly [number, number, number];

/** A limb from `a` to `b`; `wide` stretches its section along `side`. */
export type Limb = {
  shape: 'limb';
  a: Vec;
  b: Vec;
  ra: number;
  rb: number;
  /**
   * Must have length 1, as the measure uses it without normalising; left out, it is the z axis.
   */
  side?: Vec;
  /**
   * 2 doubles the section along `side`, and 1 leaves it round. `wideB` is the same at `b` and
   * falls back to this value.
   */
  wideA?: number;
  wideB?: number;
};
/**
 * An ellipsoid. The radii are divisors, so none may be zero; `turn` rotates it around the z axis,
 * in radians.
 */
export type Ball = { shape: 'ball'; a: Vec; radii: Vec; turn?: number };
/**
 * A triangle padded by `thick` on both faces, so 0.008 makes a sheet 0.016 thick.
 */
export type Skin = { shape: 'skin'; a: Vec; b: Vec; c: Vec; thick: number };

export type Solid = (Limb | Ball | Skin) & {
  /** index in the palette of materials */
  matter: number;
  /** how far it melts into what stands before it */
  melt?: number;
  /** carves instead of adding */
  carve?: boolean;
  /** place along a horn or a neck, from root to tip, for materials that change along it */
  from?: number;
  /**
   * Without it the place stays at `from` over the whole solid.
   */
  to?: number;
};

/**
 * Numbers per solid in `data`: 0 to 2 hold `a`, the next ones depend on the shape, and 20 to 22
 * hold melt, `from` and the span to `to`. `write`, `one` and `triangle` must agree on these
 * offsets.
 */
const STRIDE = 24;
/**
 * Cells along each edge. The cube has 85,184 of them and each measures all solids once, so the
 * cost grows with the third power.
 */
const CELLS = 44;

export type Field = {
  data: Float64Array;
  kind: Uint8Array;
  matter: Uint8Array;
  count: number;
  low: Vec;
  size: number;
  cell: number;
  /** per cell: the distance that can be skipped at once, or 0 where `lists` must be asked */
  free: Float32Array;
  /**
   * Indexes of the solids near a cell, in their original order; null where `free` applies.
   */
  lists: (Uint16Array | null)[];
};

export const add = (a: Vec, b: Vec): Vec => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const sub = (a: Vec, b: Vec): Vec => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const scale = (a: Vec, k: number): Vec => [a[0] * k, a[1] * k, a[2] * k];
export const dot = (a: Vec, b: Vec) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Vec, b: Vec): Vec => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const length = (a: Vec) => Math.sqrt(dot(a, a));
/**
 * A zero vector comes back as zero rather than NaN.
 */
export const unit = (a: Vec): Vec => scale(a, 1 / (length(a) || 1));
export const mix = (a: Vec, b: Vec, t: number): Vec => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
  a[2] + (b[2] - a[2]) * t,
];

function write(solids: readonly Solid[]) {
  const data = new Float64Array(solids.length * STRIDE);
  const kind = new Uint8Array(solids.length);
  const matter = new Uint8Array(solids.length);
  solids.forEach((solid, i) => {
    const o = i * STRIDE;
    matter[i] = solid.matter;
    data.set(solid.a, o);
    if (solid.shape === 'limb') {
      const along = sub(solid.b, solid.a);
      data.set(along, o + 3);
      // Stored inverted to spare a division per measure. The fallback keeps it finite when `a` and
      // `b` coincide, which makes the limb a ball.
      data[o + 6] = 1 / (dot(along, along) || 1e-9);
      data[o + 7] = solid.ra;
      data[o + 8] = solid.rb - solid.ra;
      data.set(solid.side ?? [0, 0, 1], o + 9);
      data[o + 12] = solid.wideA ?? 1;
      data[o + 13] = (solid.wideB ?? solid.wideA ?? 1) - (solid.wideA ?? 1);
    } else if (solid.shape === 'ball') {
      kind[i] = 1;
      data.set(solid.radii, o + 3);
      data[o + 6] = Math.cos(solid.turn ?? 0);
      data[o + 7] = Math.sin(solid.turn ?? 0);
    } else {
      kind[i] = 2;
      data.set(sub(solid.b, solid.a), o + 3);
      data.set(sub(solid.c, solid.a), o + 6);
      data.set(unit(cross(sub(solid.b, solid.a), sub(solid.c, solid.a))), o + 9);
      data[o + 12] = solid.thick;
    }
    // The low two bits hold the shape and this one marks a carving: a carving ball is 5, and 5 & 3
    // gives 1 again.
    if (solid.carve) kind[i]! |= 4;
    data[o + 20] = solid.melt ?? 0.02;
    data[o + 21] = solid.from ?? 0;
    data[o + 22] = (solid.to ?? solid.from ?? 0) - (solid.from ?? 0);
  });
  return { data, kind, matter, count: solids.length };
}

/** Place along the last solid measured, for `along`. */
let place = 0;

/**
 * Distance from a point to solid `i`, negative inside, with the carving bit left to the caller.
 * Limbs and skins also set `place`; a ball leaves it as it was, which has no effect while its
 * `from` and `to` are equal.
 */
function one(data: Float64Array, kind: number, i: number, x: number, y: number, z: number): number {
  const o = i * STRIDE;
  const px = x - data[o]!;
  const py = y - data[o + 1]!;
  const pz = z - data[o + 2]!;
  const form = kind & 3;
  if (form === 0) {
    const bx = data[o + 3]!;
    const by = data[o + 4]!;
    const bz = data[o + 5]!;
    let h = (px * bx + py * by + pz * bz) * data[o + 6]!;
    // Clamping to the segment is what rounds off both ends.
    h = h < 0 ? 0 : Math.min(h, 1);
    place = h;
    const qx = px - bx * h;
    const qy = py - by * h;
    const qz = pz - bz * h;
    const r = data[o + 7]! + data[o + 8]! * h;
    const wide = data[o + 12]! + data[o + 13]! * h;
    if (wide === 1) return Math.sqrt(qx * qx + qy * qy + qz * qz) - r;
    const nx = data[o + 9]!;
    const ny = data[o + 10]!;
    const nz = data[o + 11]!;
    // Squeezes space along `side` so that the stretched section becomes round: for `wide` 2 that
    // part is halved.
    const k = 1 / wide - 1;
    const s = (qx * nx + qy * ny + qz * nz) * k;
    const ux = qx + nx * s;
    const uy = qy + ny * s;
    const uz = qz + nz * s;
    const len = Math.sqrt(ux * ux + uy * uy + uz * uz);
    const t = (ux * nx + uy * ny + uz * nz) * k;
    const gx = ux + nx * t;
    const gy = uy + ny * t;
    const gz = uz + nz * t;
    // Squeezed space distorts distances, so the result is divided by its slope. With `wide` 2, r
    // 0.1 and a point 0.3 out along `side`: (0.15 - 0.1) * 0.15 / 0.075 = 0.1, the true gap. On
    // the centre line there is no slope, hence `-r`.
    const slope = Math.sqrt(gx * gx + gy * gy + gz * gz);
    return slope < 1e-6 ? -r : ((len - r) * len) / slope;
  }
  if (form === 1) {
    const c = data[o + 6]!;
    const s = data[o + 7]!;
    const qx = (c * px + s * py) / data[o + 3]!;
    const qy = (c * py - s * px) / data[o + 4]!;
    const qz = pz / data[o + 5]!;
    // An estimate, exact along the axes: with radii 2, 1, 1 a point at x = 3 gives 1.5 * 0.5 /
    // 0.75 = 1. At the centre, where it would be 0 / 0, the smallest radius stands in.
    const k0 = Math.sqrt(qx * qx + qy * qy + qz * qz);
    const gx = qx / data[o + 3]!;
    const gy = qy / data[o + 4]!;
    const gz = qz / data[o + 5]!;
    const k1 = Math.sqrt(gx * gx + gy * gy + gz * gz);
    return k1 < 1e-6 ? -Math.min(data[o + 3]!, data[o + 4]!, data[o + 5]!) : (k0 * (k0 - 1)) / k1;
  }
  return triangle(data, o, px, py, pz) - data[o + 12]!;
}

function triangle(data: Float64Array, o: number, px: number, py: number, pz: number): number {
  const bx = data[o + 3]!;
  const by = data[o + 4]!;
  const bz = data[o + 5]!;
  const cx = data[o + 6]!;
  const cy = data[o + 7]!;
  const cz = data[o + 8]!;
  const bb = bx * bx + by * by + bz * bz;
  const bc = bx * cx + by * cy + bz * cz;
  const cc = cx * cx + cy * cy + cz * cz;
  const pb = px * bx + py * by + pz * bz;
  const pc = px * cx + py * cy + pz * cz;
  const det = 1 / (bb * cc - bc * bc || 1e-12);
  // `v` and `w` are the shares of the two sides leaving `a`. Their sum is the place: 0 at `a`, 1
  // on the opposite edge.
  const v = (cc * pb - bc * pc) * det;
  const w = (bb * pc - bc * pb) * det;
  place = v + w < 0 ? 0 : Math.min(v + w, 1);
  if (v >= 0 && w >= 0 && v + w <= 1)
    return Math.abs(px * data[o + 9]! + py * data[o + 10]! + pz * data[o + 11]!);
  // Squared distance to one edge, so that a single root after the minimum suffices.
  const edge = (ax: number, ay: number, az: number, ex: number, ey: number, ez: number) => {
    const qx = px - ax;
    const qy = py - ay;
    const qz = pz - az;
    let t = (qx * ex + qy * ey + qz * ez) / (ex * ex + ey * ey + ez * ez || 1e-12);
    t = t < 0 ? 0 : Math.min(t, 1);
    const dx = qx - ex * t;
    const dy = qy - ey * t;
    const dz = qz - ez * t;
    return dx * dx + dy * dy + dz * dz;
  };
  return Math.sqrt(
    Math.min(
      edge(0, 0, 0, bx, by, bz),
      edge(0, 0, 0, cx, cy, cz),
      edge(bx, by, bz, cx - bx, cy - by, cz - bz),
    ),
  );
}

function join(
  data: Float64Array,
  kind: Uint8Array,
  list: Uint16Array,
  x: number,
  y: number,
  z: number,
): number {
  // Far away from everything; an empty list returns this value.
  let d = 1e3;
  for (let n = 0; n < list.length; n++) {
    const i = list[n]!;
    const k = data[i * STRIDE + 20]!;
    let e = one(data, kind[i]!, i, x, y, z);
    if (kind[i]! & 4) {
      // Negated, the inside of a carving counts as outside, and the larger distance wins.
      e = -e;
      const h = k - Math.abs(d - e);
      d = Math.max(d, e) + (h > 0 ? (h * h) / (4 * k) : 0);
    } else {
      // Blends only where the two distances differ by less than the melt `k`. For d = e = 0.1 and
      // k = 0.04 the result is 0.1 - 0.0016 / 0.16 = 0.09, a bulge of a quarter of `k`. With `k`
      // at 0, `h` is never positive and nothing is divided.
      const h = k - Math.abs(d - e);
      d = Math.min(d, e) - (h > 0 ? (h * h) / (4 * k) : 0);
    }
  }
  return d;
}

/** Measures the solids once over a coarse grid, so that a ray skips the empty air and asks few solids. */
export function createField(solids: readonly Solid[], low: Vec, size: number): Field {
  const { data, kind, matter, count } = write(solids);
  const all = Uint16Array.from(solids, (_, i) => i);
  const cell = size / CELLS;
  // Half the diagonal of a cell, the farthest a point in it can be from its centre.
  const half = (cell * Math.sqrt(3)) / 2;
  // a solid still shapes the melted surface this far outside itself
  const reach = 2.2 * half + Math.max(...solids.map((solid) => solid.melt ?? 0));
  const free = new Float32Array(CELLS ** 3);
  const lists: (Uint16Array | null)[] = new Array(CELLS ** 3).fill(null);
  for (let iz = 0; iz < CELLS; iz++)
    for (let iy = 0; iy < CELLS; iy++)
      for (let ix = 0; ix < CELLS; ix++) {
        const x = low[0] + (ix + 0.5) * cell;
        const y = low[1] + (iy + 0.5) * cell;
        const z = low[2] + (iz + 0.5) * cell;
        const d = join(data, kind, all, x, y, z);
        const at = (iz * CELLS + iy) * CELLS + ix;
        if (d > half * 2.2) {
          // The distance at the centre less that half diagonal holds for the whole cell. The test
          // above keeps it over 1.2 * `half`, so a skip is never 0.
          free[at] = d - half;
          continue;
        }
        // Filled in ascending order, because `join` depends on the order of the solids.
        const near: number[] = [];
        for (let i = 0; i < count; i++)
          if (one(data, kind[i]!, i, x, y, z) < Math.max(d, 0) + reach) near.push(i);
        lists[at] = Uint16Array.from(near);
      }
  return { data, kind, matter, count, low, size, cell, free, lists };
}

const NONE = new Uint16Array(0);

function cellOf(field: Field, x: number, y: number, z: number): number {
  const ix = ((x - field.low[0]) / field.cell) | 0;
  const iy = ((y - field.low[1]) / field.cell) | 0;
  const iz = ((z - field.low[2]) / field.cell) | 0;
  // The truncation above rounds towards zero, so a point just below `low` would land in cell 0;
  // hence the comparison with `low` itself.
  return x < field.low[0] || y < field.low[1] || z < field.low[2] || ix >= CELLS || iy >= CELLS || iz >= CELLS
    ? -1
    : (iz * CELLS + iy) * CELLS + ix;
}

export function distance(field: Field, x: number, y: number, z: number): number {
  const at = cellOf(field, x, y, z);
  // Outside the cube this is a step of one cell, not a measured distance.
  if (at < 0) return field.cell;
  const list = field.lists[at];
  return list ? join(field.data, field.kind, list, x, y, z) : field.free[at]!;
}

/** Weight of each material at a point of the surface, and the place along the nearest solid of it. */
export function matterAt(field: Field, p: Vec, weights: Float64Array, places: Float64Array): void {
  // Only the weights are cleared: a place means something only where its material has weight. In a
  // cell without a list all weights stay 0.
  weights.fill(0);
  const at = cellOf(field, p[0], p[1], p[2]);
  const list = (at < 0 ? null : field.lists[at]) ?? NONE;
  let best = 1e3;
  for (const i of list) {
    // Carvings lend no material, so a hollow shows that of the solid it was cut from.
    if (field.kind[i]! & 4) continue;
    const d = one(field.data, field.kind[i]!, i, p[0], p[1], p[2]);
    if (d < best) best = d;
  }
  let sum = 0;
  for (const i of list) {
    if (field.kind[i]! & 4) continue;
    const d = one(field.data, field.kind[i]!, i, p[0], p[1], p[2]);
    // A larger melt widens the transition between materials: a melt of 0.02 gives 0.017, and 0.12
    // gives 0.042. Halfway through it the weight is down to a quarter.
    const soft = 0.012 + field.data[i * STRIDE + 20]! * 0.25;
    const w = Math.max(0, 1 - (d - best) / soft) ** 2;
    if (w <= 0) continue;
    const m = field.matter[i]!;
    weights[m]! += w;
    // Reads the `place` that the call to `one` above has just set, so no other measure may come
    // between. A limb from 0.25 to 0.5, touched at its middle, gives 0.375.
    places[m] = field.data[i * STRIDE + 21]! + field.data[i * STRIDE + 22]! * place;
    sum += w;
  }
  // Makes the weights add up to 1, or leaves them at 0 when no solid was near.
  for (let m = 0; m < weights.length; m++) weights[m]! /= sum || 1;
}
