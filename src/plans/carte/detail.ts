import type { IndexTerritoires } from '@/map/imagerie/territoires';
import type { Brouillon } from '../edition';
import { boite, type Geo, type LieuCarte, MX, MY, type Position } from '../geometrie';
import { estLibre, libreVersImage, type OrdrePlan, PASSAGE, type PointPlan } from '../modele';

type Detail = {
  geo: Geo;
  ouverts: readonly number[];
  els: readonly OrdrePlan[];
  brouillon: Brouillon | null;
};

/** The widths of icons, in screen pixels. */
export const largeurSiege = (ouvert: boolean) => (ouvert ? 44 : 30);
export const largeurLieu = (lieu: LieuCarte) => (PASSAGE.has(lieu[3]) ? 26 : 32);

/** How far above its point a mark is centred: an icon stands on its point, a free point is its own middle. */
export const hauteurMarque = (point: PointPlan) => (estLibre(point) ? 0 : 6);

export const utilisesDe = ({ els, brouillon }: Detail): ReadonlySet<PointPlan> =>
  new Set([...els.flatMap(({ d, pts }) => (d ? pts : [])), ...(brouillon?.pts ?? [])]);

/** Those in use, those of the open territories, and the passages that lead there. */
export const lieuxMontres = ({ geo, ouverts }: Detail, utilises: ReadonlySet<PointPlan>) =>
  [...geo.lieux.values()].filter(
    (lieu) =>
      utilises.has(lieu[0]) ||
      ouverts.includes(lieu[5]) ||
      (PASSAGE.has(lieu[3]) && lieu[8].some((territoire) => ouverts.includes(territoire))),
  );

/** The nearest point within reach of a finger, which is at a point of the world shown at the scale `s`. */
export function pointVise(detail: Detail, x: number, y: number, s: number): PointPlan | null {
  const { geo, ouverts } = detail;
  const utilises = utilisesDe(detail);
  let vise: PointPlan | null = null;
  let meilleure = Number.POSITIVE_INFINITY;
  const essayer = (point: PointPlan, [ix, iy]: Position, portee: number) => {
    const distance = Math.hypot((MX(ix) - x) * s, (MY(iy) - y) * s - hauteurMarque(point));
    if (distance < portee + 10 && distance < meilleure) [vise, meilleure] = [point, distance];
  };
  for (const { i, x: ix, y: iy } of geo.carte.territoires)
    if (ouverts.includes(i) || utilises.has(i)) essayer(i, [ix, iy], 0.6 * largeurSiege(ouverts.includes(i)));
  for (const lieu of lieuxMontres(detail, utilises))
    essayer(lieu[0], [lieu[1], lieu[2]], 0.7 * largeurLieu(lieu));
  for (const point of utilises) if (estLibre(point)) essayer(point, libreVersImage(point), 12);
  return vise;
}

/** The point of the world and the scale at which the open territories fill an area, with a margin. */
export function cadreDetail(index: IndexTerritoires, ouverts: readonly number[], w: number, h: number) {
  const { cx, cy, bw, bh } = boite(index, ouverts);
  return { x: MX(cx), y: MY(cy), s: Math.min(w / bw, h / bh) / (4 * 1.15) };
}
