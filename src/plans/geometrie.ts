import { carteDe } from '@/data/regnes';
import { lire } from '@/map/fichiers';
import { type CarteTerritoires, estTerritoire, type IndexTerritoires } from '@/map/imagerie/territoires';
import {
  type CategoriePlan,
  estLibre,
  estLieu,
  libreVersImage,
  type OrdrePlan,
  type PointPlan,
} from './modele';

/** A place that a plan can name. `x` and `y` are index pixels, `gx` and `gy` what the game shows. */
export type LieuCarte = readonly [
  numero: number,
  x: number,
  y: number,
  categorie: CategoriePlan,
  niveau: number,
  territoire: number,
  gx: number,
  gy: number,
  relies: readonly number[],
];

export type Position = readonly [x: number, y: number];

/** A reign's map, as far as it has arrived. */
export type Geo = {
  carte: CarteTerritoires;
  lieux: ReadonlyMap<number, LieuCarte>;
  index: Uint8Array | null;
};

export async function lieuxRegne(regne: number): Promise<ReadonlyMap<number, LieuCarte>> {
  const lieux = await lire<LieuCarte[]>(`/serveurs/lieux${carteDe(regne)}.json`, Array.isArray);
  return new Map(lieux.map((lieu) => [lieu[0], lieu]));
}

/** From index pixels to world units, and back. */
export const MX = (x: number) => 4 * x;
export const MY = (y: number) => 4 * y + 3;
export const versIndex = (x: number, y: number): Position => [x / 4, (y - 3) / 4];

/** The value of the index picture at a position; that of water beyond its edges. */
export const valeurA = (px: Uint8Array, w: number, [x, y]: Position) =>
  x >= 0 && x < w ? (px[Math.floor(y) * w + Math.floor(x)] ?? 0) : 0;

export function terrPoint({ carte, lieux, index }: Geo, point: PointPlan): number | null {
  if (estLieu(point)) return lieux.get(point)?.[5] ?? null;
  if (!estLibre(point)) return point;
  const valeur = index ? valeurA(index, carte.w, libreVersImage(point)) : 0;
  return estTerritoire(valeur) ? valeur : null;
}

/** In index pixels. */
export function posPoint({ carte, lieux }: Geo, point: PointPlan): Position | null {
  if (estLibre(point)) return libreVersImage(point);
  const lieu = lieux.get(point);
  if (lieu) return [lieu[1], lieu[2]];
  const territoire = carte.territoires.find(({ i }) => i === point);
  return territoire ? [territoire.x, territoire.y] : null;
}

export const territoiresDe = (geo: Geo | null, { pts }: OrdrePlan): number[] =>
  geo ? [...new Set(pts.flatMap((point) => terrPoint(geo, point) ?? []))] : [];

/** A centre and a size, in index pixels. */
type Cadre = { cx: number; cy: number; bw: number; bh: number };

/** The box around some territories, 24 pixels a side at least; the whole picture when they have no pixel. */
export function boite({ w, h, segments }: IndexTerritoires, territoires: Iterable<number>): Cadre {
  let [x0, y0, x1, y1] = [w, h, 0, 0];
  for (const territoire of territoires) {
    const suites = segments.get(territoire) ?? [];
    for (let i = 0; i < suites.length; i += 3) {
      const [y = 0, x = 0, longueur = 0] = suites.slice(i, i + 3);
      [x0, y0, x1, y1] = [Math.min(x0, x), Math.min(y0, y), Math.max(x1, x + longueur), Math.max(y1, y + 1)];
    }
  }
  if (x1 === 0) return { cx: w / 2, cy: h / 2, bw: w, bh: h };
  return { cx: (x0 + x1) / 2, cy: (y0 + y1) / 2, bw: Math.max(24, x1 - x0), bh: Math.max(24, y1 - y0) };
}

/** The territories that detail orders link, in the order in which they are first met. */
export function groupesDetail(geo: Geo, ordres: readonly OrdrePlan[]): number[][] {
  const parents = new Map<number, number>();
  const racine = (territoire: number): number => {
    const parent = parents.get(territoire) ?? territoire;
    const trouvee = parent === territoire ? territoire : racine(parent);
    parents.set(territoire, trouvee);
    return trouvee;
  };
  for (const ordre of ordres.filter(({ d }) => d)) {
    const [premiere = 0, ...autres] = territoiresDe(geo, ordre).map(racine);
    for (const autre of autres) parents.set(autre, premiere);
  }
  const groupes = new Map<number, number[]>();
  for (const territoire of [...parents.keys()])
    groupes.set(racine(territoire), [...(groupes.get(racine(territoire)) ?? []), territoire]);
  return [...groupes.values()];
}

/** How far beside a territory a finger may land, in index pixels. */
const TOLERANCE = 5;

/** The accepted territory under a position, else the nearest one around it. */
export function territoireA(
  { w, h, px }: IndexTerritoires,
  accepte: (territoire: number) => boolean,
  x: number,
  y: number,
): number | null {
  if (!(x >= 0 && x < w && y >= 0 && y < h)) return null;
  let trouve: number | null = null;
  let distance = Number.POSITIVE_INFINITY;
  for (let dy = -TOLERANCE; dy <= TOLERANCE; dy++) {
    for (let dx = -TOLERANCE; dx <= TOLERANCE; dx++) {
      const valeur = valeurA(px, w, [x + dx, y + dy]);
      if (dx * dx + dy * dy < distance && estTerritoire(valeur) && accepte(valeur))
        [trouve, distance] = [valeur, dx * dx + dy * dy];
    }
  }
  return trouve;
}
