// The camera's arithmetic. It runs on the display thread: every function is a worklet, and stands above its
// callers, since a worklet isn't hoisted.
import { type Boite, WORLD_H, WORLD_W } from './monde';

/** A world point (x, y) shows at (tx + s × x, ty + s × y) of the gesture area. */
export type Pose = { tx: number; ty: number; s: number };
export type Point = { x: number; y: number };
/** The gesture area, and the band of it that the screen's bars leave free. */
export type CadreCamera = { w: number; h: number; haut: number; bas: number };
type Limites = { sMin: number; sMax: number };

/** `vx0` to `vy1` is what shows; `x0` to `y1` adds a margin, so that a small move needs no new drawing. */
export type VueCarte = Boite & {
  vx0: number;
  vy0: number;
  vx1: number;
  vy1: number;
  s: number;
  w: number;
  h: number;
};

/** The world point under the screen point (px, py) goes from `a0` to `a1`, the scale from `s0` to `s1`. */
export type Vol = {
  px: number;
  py: number;
  a0x: number;
  a0y: number;
  a1x: number;
  a1y: number;
  s0: number;
  s1: number;
  /** A zoom: its scale grows by a constant factor, not by a constant step. */
  geo: boolean;
};

/** The scales at which the map's drawing changes. */
export const SEUILS = [0.2, 0.32, 0.34, 0.5, 0.68, 0.75, 0.9, 0.95, 1.6];
/** A change of the scale's logarithm that calls for a new drawing. */
export const ECART_ECHELLE = 0.12;
export const MARGE_VUE = 0.35;
/** What is left of a pan beyond the bounds, and the power of a pinch beyond the limits. */
const ELASTIQUE = 0.35;
const RESISTANCE = 0.3;

export function borne(valeur: number, min: number, max: number): number {
  'worklet';
  return Math.min(max, Math.max(min, valeur));
}

export function centreZone({ w, haut, bas }: CadreCamera): Point {
  'worklet';
  return { x: w / 2, y: (haut + bas) / 2 };
}

/** The translations that keep the centre of the band over the world. */
export function bornes(cadre: CadreCamera, s: number): Boite {
  'worklet';
  const { x, y } = centreZone(cadre);
  return { x0: x - WORLD_W * s, x1: x, y0: y - WORLD_H * s, y1: y };
}

/** The whole world, centred in the band; null when there is no band. */
export function poseEntiere(cadre: CadreCamera): Pose | null {
  'worklet';
  if (!cadre.w || cadre.bas <= cadre.haut) return null;
  const s = Math.min(cadre.w / WORLD_W, (cadre.bas - cadre.haut) / WORLD_H) * 0.98;
  const { x, y } = centreZone(cadre);
  return { tx: x - (WORLD_W / 2) * s, ty: y - (WORLD_H / 2) * s, s };
}

export function versMonde({ tx, ty, s }: Pose, { x, y }: Point): Point {
  'worklet';
  return { x: (x - tx) / s, y: (y - ty) / s };
}

/** A flight that brings `cible` under `ancre`, or without one a zoom around `ancre`. It ends inside the bounds. */
export function tracerVol(
  pose: Pose,
  cadre: CadreCamera,
  ancre: Point,
  cible: Point | null,
  s1: number,
): Vol {
  'worklet';
  const depart = versMonde(pose, ancre);
  const { x, y } = cible ?? depart;
  const { x0, x1, y0, y1 } = bornes(cadre, s1);
  const fin = { tx: borne(ancre.x - x * s1, x0, x1), ty: borne(ancre.y - y * s1, y0, y1), s: s1 };
  const arrivee = versMonde(fin, ancre);
  return {
    px: ancre.x,
    py: ancre.y,
    a0x: depart.x,
    a0y: depart.y,
    a1x: arrivee.x,
    a1y: arrivee.y,
    s0: pose.s,
    s1,
    geo: !cible,
  };
}

export function poseEnVol({ px, py, a0x, a0y, a1x, a1y, s0, s1, geo }: Vol, progres: number): Pose {
  'worklet';
  // exactly the limit at the end: a rounding beyond it would count as a pinch gone too far
  const s = progres === 1 ? s1 : geo ? s0 * (s1 / s0) ** progres : s0 + (s1 - s0) * progres;
  return { tx: px - (a0x + (a1x - a0x) * progres) * s, ty: py - (a0y + (a1y - a0y) * progres) * s, s };
}

/** One axis after a finger's step, which is held back while it leads out of the bounds. */
export function glisser(position: number, pas: number, min: number, max: number): number {
  'worklet';
  const sort = pas < 0 ? position + pas < min : position + pas > max;
  return position + (sort ? ELASTIQUE * pas : pas);
}

/** The world point under `foyer` stays there. */
export function pincer({ tx, ty, s }: Pose, facteur: number, foyer: Point, { sMin, sMax }: Limites): Pose {
  'worklet';
  const sort = facteur > 1 ? s * facteur > sMax : s * facteur < sMin;
  const k = sort ? facteur ** RESISTANCE : facteur;
  return { tx: foyer.x - (foyer.x - tx) * k, ty: foyer.y - (foyer.y - ty) * k, s: s * k };
}

export function vueDe({ tx, ty, s }: Pose, { w, h }: CadreCamera): VueCarte {
  'worklet';
  const vx0 = -tx / s;
  const vy0 = -ty / s;
  const vx1 = (w - tx) / s;
  const vy1 = (h - ty) / s;
  const mx = (vx1 - vx0) * MARGE_VUE;
  const my = (vy1 - vy0) * MARGE_VUE;
  return { x0: vx0 - mx, y0: vy0 - my, x1: vx1 + mx, y1: vy1 + my, vx0, vy0, vx1, vy1, s, w, h };
}

/** Whether what was drawn for the view `envoyee` still serves for `vue`. */
export function sertEncore(envoyee: VueCarte, vue: VueCarte): boolean {
  'worklet';
  return (
    vue.vx0 >= envoyee.x0 &&
    vue.vy0 >= envoyee.y0 &&
    vue.vx1 <= envoyee.x1 &&
    vue.vy1 <= envoyee.y1 &&
    Math.abs(Math.log(vue.s / envoyee.s)) < ECART_ECHELLE &&
    (vue.s === envoyee.s || SEUILS.every((seuil) => vue.s >= seuil === envoyee.s >= seuil))
  );
}
