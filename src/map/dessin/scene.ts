// What a view shows, worked out at each view report.
import { borne, type Point, type VueCarte } from '../camera';
import {
  type AncreRoyaume,
  iconSize,
  nivColor,
  type PoiCarte,
  palierMax,
  type RegionsCarte,
  terrOf,
} from '../lieux';
import { type Boite, WORLD_H, WORLD_W } from '../monde';
import { type Choix, correspond } from '../selection';

/** Above this many matches in view, one drawing stands for their markers; it is stroked in chunks. */
export const SEUIL_DENSE = 300;
export const TRANCHE_DENSE = 120;
export const OR = '#FFD98A';

/** The estimated width of a text in pixels; `facteur` is that of a letter outside the wide scripts, in ems. */
export const largeur = (texte: string, taille: number, facteur: number) =>
  Math.ceil(
    [...texte].reduce((ems, lettre) => ems + (lettre.charCodeAt(0) > 0x2e80 ? 1.05 : facteur), 0) * taille,
  );

const dans = ({ x0, y0, x1, y1 }: Boite, lieu: PoiCarte) =>
  lieu[0] >= x0 && lieu[0] <= x1 && lieu[1] >= y0 && lieu[1] <= y1;

/** `i` is the place's rank in the list: its identity from one view to the next. */
export type LieuVu = { i: number; lieu: PoiCarte };
/** "allume" and "eteint" are places of the lit territory, in and outside the chosen category. */
export type Eclat = 'normal' | 'allume' | 'eteint' | 'filtre';

export function classer(
  vue: Boite & { s: number },
  pois: readonly PoiCarte[],
  regions: RegionsCarte | null,
  { sel, terr, cat, filtre }: Choix,
) {
  const { s } = vue;
  const palier = palierMax(s);
  const ordinaires: (LieuVu & { eclat: Eclat })[] = [];
  /** The matches of the filter in view; then, of those on the whole map, the levels and the number. */
  const retenus: LieuVu[] = [];
  const niveaux = new Set<number>();
  let trouves = 0;

  pois.forEach((lieu, i) => {
    if (filtre && correspond(lieu, filtre)) {
      trouves++;
      niveaux.add(lieu[6]);
      if (dans(vue, lieu)) retenus.push({ i, lieu });
    } else if (!dans(vue, lieu)) {
      return;
    } else if (!filtre && terr !== null && terrOf(lieu, regions) === terr) {
      ordinaires.push({ i, lieu, eclat: cat === null || cat === lieu[5] ? 'allume' : 'eteint' });
    } else if (lieu[3] <= palier) {
      ordinaires.push({ i, lieu, eclat: filtre ? 'filtre' : 'normal' });
    }
  });

  const lisible = (lieu: PoiCarte) =>
    filtre ? s > 0.75 : (lieu[5] === 'capital' && s > 0.2) || (lieu[5] === 'sop' && s > 0.75);
  const libelles = (filtre ? retenus : ordinaires).filter(
    ({ lieu }) => lieu[4] && lieu !== sel && lisible(lieu),
  );
  /** The rings take the colours of the levels, and carry their numbers where there is room. */
  const plusieurs = filtre !== null && (niveaux.size > 1 || filtre.niv !== null);
  return { ordinaires, retenus, libelles, plusieurs, chiffre: plusieurs && (s >= 0.32 || trouves <= 150) };
}

/** The radius of a match's ring on screen, for an icon that is `px` wide. */
export const rayonAnneau = (px: number) => Math.max(7, 0.62 * px);

export function cheminCercle(x: number, y: number, r: number): string {
  const arc = (dx: number) => `a${r.toFixed(2)} ${r.toFixed(2)} 0 1 0 ${dx.toFixed(2)} 0`;
  return `M${(x - r).toFixed(1)} ${y.toFixed(1)}${arc(2 * r)}${arc(-2 * r)}`;
}

/** The rings of many matches as a few long paths in world units, over a little more than what shows. */
export function tracerDense(
  { vx0, vy0, vx1, vy1, s }: VueCarte,
  retenus: readonly LieuVu[],
  plusieurs: boolean,
) {
  const [mx, my] = [0.1 * (vx1 - vx0), 0.1 * (vy1 - vy0)];
  const boite = {
    x0: Math.max(-40, vx0 - mx),
    y0: Math.max(-40, vy0 - my),
    x1: Math.min(WORLD_W + 40, vx1 + mx),
    y1: Math.min(WORLD_H + 40, vy1 + my),
  };
  const lieux = retenus.map(({ lieu }) => lieu).filter((lieu) => dans(boite, lieu));
  const tranches: { contour: string; couleurs: Map<string, string> }[] = [];
  let halo = '';
  for (let debut = 0; debut < lieux.length; debut += TRANCHE_DENSE) {
    const tranche = { contour: '', couleurs: new Map<string, string>() };
    for (const lieu of lieux.slice(debut, debut + TRANCHE_DENSE)) {
      const r = rayonAnneau(iconSize(lieu[5], s)) / s;
      const cercle = cheminCercle(lieu[0], lieu[1], r);
      const couleur = plusieurs ? nivColor(lieu[6]) : OR;
      halo += cheminCercle(lieu[0], lieu[1], 1.5 * r);
      tranche.contour += cercle;
      tranche.couleurs.set(couleur, (tranche.couleurs.get(couleur) ?? '') + cercle);
    }
    tranches.push(tranche);
  }
  return { boite, halo, tranches };
}

/** From this scale on, the kingdoms have no names. */
export const FIN_ROYAUMES = 0.95;

export function tailleRoyaume(s: number): number {
  'worklet';
  return borne(58 * s, 11, 30);
}

/** The kingdoms' names that fit in the view, clear of each other and of the corner that starts at `boutons`. */
export function poserRoyaumes(
  { vx0, vy0, s, w, h }: VueCarte,
  royaumes: readonly AncreRoyaume[],
  nomDe: (cle: string) => string,
  boutons: Point,
) {
  const taille = Math.round(tailleRoyaume(s));
  const poses: (AncreRoyaume & { nom: string; taille: number; px: number; py: number; demi: number })[] = [];
  for (const ancre of s < FIN_ROYAUMES ? royaumes : []) {
    const nom = nomDe(ancre.k);
    const demi = largeur(nom, taille, 0.68) / 2;
    const [px, py] = [(ancre.x - vx0) * s, (ancre.y - vy0) * s];
    const tient = py >= -60 && py <= h + 60 && 2 * demi <= 0.62 * w && px - demi >= 6 && px + demi <= w - 6;
    const sousBoutons = py > boutons.y && px + demi > boutons.x;
    const gene = poses.some(
      (autre) => Math.abs(autre.py - py) < 1.5 * taille && Math.abs(autre.px - px) < autre.demi + demi + 8,
    );
    if (tient && !sousBoutons && !gene) poses.push({ ...ancre, nom, taille, px, py, demi });
  }
  return poses;
}
