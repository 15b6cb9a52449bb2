// Solids as a distance field: soft shapes that melt into each other, which suits a living body far better than
// a mesh. A field answers "how far is the nearest surface from here".

import type { Vec } from '../vec';
import { type Form, measure, place, ROW, SPHERE, write } from './forms';

export type Solid = {
  /** they join without a seam into one body */
  forms: readonly Form[];
  /** index in the palette of materials */
  matter: number;
  /** how far it melts into what stands before it */
  melt: number;
  /** carves instead of adding; what it lays bare shows its material */
  carve?: boolean;
};

const CELLS = 128;

export type Field = {
  solids: readonly Solid[];
  /** all forms, row by row, and the solid that each belongs to */
  data: Float64Array;
  owner: Uint16Array;
  melt: Float64Array;
  carve: Uint8Array;
  low: Vec;
  size: number;
  /** per cell: the distance that can be skipped at once, or 0 where `lists` must be asked */
  free: Float32Array;
  /** the least that `free` ever holds */
  clear: number;
  lists: (Uint16Array | null)[];
};

/** Measures the solids once over a grid, so that a ray skips the empty air and asks few forms. */
export function createField(solids: readonly Solid[], low: Vec, size: number): Field {
  const forms = solids.flatMap((solid) => solid.forms);
  const field: Field = {
    solids,
    data: new Float64Array(forms.length * ROW),
    owner: Uint16Array.from(solids.flatMap((solid, i) => solid.forms.map(() => i))),
    melt: Float64Array.from(solids, (solid) => solid.melt),
    carve: Uint8Array.from(solids, (solid) => Number(solid.carve ?? false)),
    low,
    size,
    free: new Float32Array(CELLS ** 3),
    clear: (1.2 * Math.sqrt(3) * size) / CELLS / 2,
    lists: new Array(CELLS ** 3).fill(null),
  };
  forms.forEach((form, i) => {
    write(form, field.data, i * ROW);
  });

  const sort = (ix: number, iy: number, iz: number, wide: number, near: Uint16Array) => {
    const side = (wide * size) / CELLS;
    const half = (side * Math.sqrt(3)) / 2;
    const x = low[0] + (ix * size) / CELLS + side / 2;
    const y = low[1] + (iy * size) / CELLS + side / 2;
    const z = low[2] + (iz * size) / CELLS + side / 2;
    const d = join(field, near, x, y, z);
    if (d > half * 2.2) {
      for (let k = iz; k < iz + wide; k++)
        for (let j = iy; j < iy + wide; j++)
          field.free.fill(d - half, (k * CELLS + j) * CELLS + ix, (k * CELLS + j) * CELLS + ix + wide);
      return;
    }
    // a solid still shapes the melted surface this far outside itself
    let melt = 0;
    for (const i of near) melt = Math.max(melt, field.melt[field.owner[i]!]!);
    const reach = Math.max(d, 0) + 2.2 * half + melt;
    const kept = near.filter((i) => measure(field.data, i * ROW, x, y, z) < reach);
    if (wide === 1) {
      field.lists[(iz * CELLS + iy) * CELLS + ix] = kept;
      return;
    }
    const h = wide / 2;
    for (let n = 0; n < 8; n++)
      sort(ix + (n & 1 ? h : 0), iy + (n & 2 ? h : 0), iz + (n & 4 ? h : 0), h, kept);
  };
  sort(
    0,
    0,
    0,
    CELLS,
    new Uint16Array(forms.length).map((_, i) => i),
  );
  return field;
}

/** The distance to the solids joined in their order. */
function join(
  { data, owner, melt, carve }: Field,
  list: Uint16Array,
  x: number,
  y: number,
  z: number,
): number {
  let d = 1e3;
  for (let n = 0; n < list.length; ) {
    const solid = owner[list[n]!]!;
    const k = melt[solid]!;
    let e = 1e3;
    for (; n < list.length && owner[list[n]!] === solid; n++) {
      const o = list[n]! * ROW;
      const dx = x - data[o + SPHERE]!;
      const dy = y - data[o + SPHERE + 1]!;
      const dz = z - data[o + SPHERE + 2]!;
      // what stands farther than this changes nothing
      const reach = data[o + SPHERE + 3]! + Math.min(e, k + Math.abs(d));
      if (dx * dx + dy * dy + dz * dz < reach * reach) e = Math.min(e, measure(data, o, x, y, z));
    }
    if (carve[solid]) {
      const h = Math.max(0, k - Math.abs(d + e));
      d = Math.max(d, -e) + (h * h) / (4 * k);
    } else {
      const h = Math.max(0, k - Math.abs(d - e));
      d = Math.min(d, e) - (h * h) / (4 * k);
    }
  }
  return d;
}

function cellOf({ low, size }: Field, x: number, y: number, z: number): number {
  const k = CELLS / size;
  const ix = Math.floor((x - low[0]) * k);
  const iy = Math.floor((y - low[1]) * k);
  const iz = Math.floor((z - low[2]) * k);
  return ix < 0 || iy < 0 || iz < 0 || ix >= CELLS || iy >= CELLS || iz >= CELLS
    ? -1
    : (iz * CELLS + iy) * CELLS + ix;
}

export function distance(field: Field, x: number, y: number, z: number): number {
  const at = cellOf(field, x, y, z);
  if (at < 0) return field.clear;
  const list = field.lists[at];
  return list ? join(field, list, x, y, z) : field.free[at]!;
}

/** Weight of each material at a point of the surface, and the place along the nearest form made of it. */
export function matterAt(field: Field, p: Vec, weights: Float64Array, places: Float64Array): void {
  const { data, owner, melt, carve, solids } = field;
  weights.fill(0);
  const list = field.lists[cellOf(field, p[0], p[1], p[2])];
  if (!list) return;
  let d = 1e3;
  for (let n = 0; n < list.length; ) {
    const solid = owner[list[n]!]!;
    let e = 1e3;
    let along = 0;
    for (; n < list.length && owner[list[n]!] === solid; n++) {
      const o = list[n]! * ROW;
      const near = measure(data, o, p[0], p[1], p[2]);
      if (near >= e) continue;
      e = near;
      along = data[o + 16]! + data[o + 17]! * place;
    }
    // colours change faster than shapes where two solids melt
    const k = 0.006 + melt[solid]! * 0.5;
    const gain = carve[solid] ? -e - d : d - e;
    const share = Math.max(0, Math.min(0.5 + (0.5 * gain) / k, 1));
    d = carve[solid] ? Math.max(d, -e) : Math.min(d, e);
    if (share <= 0) continue;
    const m = solids[solid]!.matter;
    for (let i = 0; i < weights.length; i++) weights[i]! *= 1 - share;
    places[m] = (places[m]! * weights[m]! + along * share) / (weights[m]! + share);
    weights[m]! += share;
  }
}
