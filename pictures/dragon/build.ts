import type { Vec } from '../vec';

/** What a surface is made of: the index of its material. */
export const MATTER = {
  hide: 0,
  neck: 1,
  belly: 2,
  horn: 3,
  plate: 4,
  web: 5,
  tooth: 6,
  mouth: 7,
  eye: 8,
  otherEye: 9,
  /** the dark rim around the eye */
  lid: 10,
} as const;

export type Horn = {
  /** root on the head: back to front, height, distance from the middle */
  root: Vec;
  /** the points it sweeps through, relative to the root */
  sweep: readonly Vec[];
  thick: number;
  /** number of rings along it */
  rings?: number;
};

/** The build of a head. Measures without a unit are 1 for an ordinary dragon. */
export type Build = {
  /** length from the eye to the nose */
  snout: number;
  depth: number;
  width: number;
  /** bulge (or hollow, below 0) of the bridge of the nose */
  arch: number;
  /** how far the tip of the upper jaw bends down */
  hook: number;
  brow: number;
  eye: number;
  jaw: number;
  /** angle of the open mouth */
  gape: number;
  /** angle of the head on its neck, up when positive */
  nod: number;
  horns: readonly Horn[];
  noseHorn: number;
  cheek: { count: number; length: number };
  beard: number;
  frill: number;
  /** lower fangs that stand out of the closed mouth */
  tusk: number;
  /** tendrils at the nose */
  whisker: number;
  /** a row of thorns along the bridge of the nose */
  keel: number;
};

/** Forward along the muzzle: 0 at the eye, 1 at its tip. */
export type Muzzle = (t: number) => number;

/** An ordinary dragon; a description tells how another differs. */
export const PLAIN: Build = {
  snout: 0.85,
  depth: 1,
  width: 1,
  arch: 0,
  hook: 0.5,
  brow: 1,
  eye: 1,
  jaw: 1,
  gape: 0.2,
  nod: 0,
  horns: [],
  noseHorn: 0,
  cheek: { count: 3, length: 0.3 },
  beard: 0,
  frill: 0,
  tusk: 0,
  whisker: 0,
  keel: 0,
};

export const SPIKES = { count: 12, height: 0.22, lean: 0.5 };
