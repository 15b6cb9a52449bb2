// The forms that a body is built of, and how far a point is from each. They are written as rows of numbers,
// since a picture measures them some hundred million times.

import { add, cross, dot, length, scale, sub, unit, type Vec } from '../vec';

/** A limb from `a` to `b`; `wide` stretches its section along `side`. */
type Limb = { shape: 'limb'; a: Vec; b: Vec; ra: number; rb: number; side?: Vec; wide?: number };
/** An egg with its own axes. */
export type Ball = { shape: 'ball'; a: Vec; radii: Vec; axes?: readonly [Vec, Vec, Vec] };
/** A taut skin between three points. */
type Skin = { shape: 'skin'; a: Vec; b: Vec; c: Vec; thick: number };

export type Form = (Limb | Ball | Skin) & {
  /** place along a horn or a neck, from root to tip, for materials that change along it */
  from?: number;
  to?: number;
};

/** Numbers in a row, and where its bounding sphere stands: centre and radius. */
export const ROW = 22;
export const SPHERE = 18;

function sphere(form: Form): readonly [Vec, number] {
  if (form.shape === 'ball') return [form.a, Math.max(...form.radii)];
  const points = form.shape === 'limb' ? [form.a, form.b] : [form.a, form.b, form.c];
  const center = scale(
    points.reduce((sum, p) => add(sum, p)),
    1 / points.length,
  );
  const far = Math.max(...points.map((p) => length(sub(p, center))));
  const thick = form.shape === 'limb' ? Math.max(form.ra, form.rb) * Math.max(1, form.wide ?? 1) : form.thick;
  return [center, far + thick];
}

export function write(form: Form, data: Float64Array, o: number): void {
  data.set(form.a, o);
  if (form.shape === 'limb') {
    const along = sub(form.b, form.a);
    data.set(along, o + 3);
    data[o + 6] = 1 / (dot(along, along) || 1e-9);
    data[o + 7] = form.ra;
    data[o + 8] = form.rb - form.ra;
    data.set(form.side ?? [0, 0, 1], o + 9);
    data[o + 12] = form.wide ?? 1;
  } else if (form.shape === 'ball') {
    data.set(form.radii, o + 3);
    data.set((form.axes ?? [1, 0, 0, 0, 1, 0, 0, 0, 1]).flat(), o + 6);
  } else {
    data.set(sub(form.b, form.a), o + 3);
    data.set(sub(form.c, form.a), o + 6);
    data.set(unit(cross(sub(form.b, form.a), sub(form.c, form.a))), o + 9);
    data[o + 12] = form.thick;
  }
  const [center, radius] = sphere(form);
  data.set(center, o + SPHERE);
  data[o + SPHERE + 3] = radius;
  data[o + 15] = ['limb', 'ball', 'skin'].indexOf(form.shape);
  data[o + 16] = form.from ?? 0;
  data[o + 17] = (form.to ?? form.from ?? 0) - (form.from ?? 0);
}

/** Place along the form measured last, 0 at its root and 1 at its end. */
export let place = 0;

/** How far a point is from the form written at `o`; sets `place`. */
export function measure(data: Float64Array, o: number, x: number, y: number, z: number): number {
  const px = x - data[o]!;
  const py = y - data[o + 1]!;
  const pz = z - data[o + 2]!;
  const form = data[o + 15]!;
  if (form === 0) {
    const bx = data[o + 3]!;
    const by = data[o + 4]!;
    const bz = data[o + 5]!;
    let h = (px * bx + py * by + pz * bz) * data[o + 6]!;
    h = h < 0 ? 0 : Math.min(h, 1);
    place = h;
    const qx = px - bx * h;
    const qy = py - by * h;
    const qz = pz - bz * h;
    const r = data[o + 7]! + data[o + 8]! * h;
    const wide = data[o + 12]!;
    if (wide === 1) return Math.sqrt(qx * qx + qy * qy + qz * qz) - r;
    const nx = data[o + 9]!;
    const ny = data[o + 10]!;
    const nz = data[o + 11]!;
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
    const slope = Math.sqrt(gx * gx + gy * gy + gz * gz);
    return slope < 1e-6 ? -r : ((len - r) * len) / slope;
  }
  if (form === 1) {
    const qx = (px * data[o + 6]! + py * data[o + 7]! + pz * data[o + 8]!) / data[o + 3]!;
    const qy = (px * data[o + 9]! + py * data[o + 10]! + pz * data[o + 11]!) / data[o + 4]!;
    const qz = (px * data[o + 12]! + py * data[o + 13]! + pz * data[o + 14]!) / data[o + 5]!;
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
  const v = (cc * pb - bc * pc) * det;
  const w = (bb * pc - bc * pb) * det;
  place = v + w < 0 ? 0 : Math.min(v + w, 1);
  if (v >= 0 && w >= 0 && v + w <= 1)
    return Math.abs(px * data[o + 9]! + py * data[o + 10]! + pz * data[o + 11]!);
  return Math.sqrt(
    Math.min(
      edge(px, py, pz, bx, by, bz),
      edge(px, py, pz, cx, cy, cz),
      edge(px - bx, py - by, pz - bz, cx - bx, cy - by, cz - bz),
    ),
  );
}

/** Squared distance from a point to the edge that leaves the origin. */
function edge(px: number, py: number, pz: number, ex: number, ey: number, ez: number): number {
  const along = (px * ex + py * ey + pz * ez) / (ex * ex + ey * ey + ez * ez || 1e-12);
  const t = along < 0 ? 0 : Math.min(along, 1);
  const dx = px - ex * t;
  const dy = py - ey * t;
  const dz = pz - ez * t;
  return dx * dx + dy * dy + dz * dz;
}
