import type { CarteTerritoires } from './territoires';

/** The platform's own. Without a name, a browser would draw a map's texts with serifs. */
export const POLICE_CARTE = 'sans-serif';

/** A seat's name where it found room. Lengths are index pixels. */
export type LibellePose = {
  i: number;
  label: string;
  /** The centre of the name. */
  tx: number;
  cy: number;
  taille: number;
  /** A capital, or a forced territory. */
  grand: boolean;
  niv: number | undefined;
  /** The diameter of the level's disc, 0 without one, and the x of its centre. */
  d: number;
  bx0: number;
  /** A browser draws the name to exactly this width; a phone at its font's own, around the same centre. */
  tw: number;
};

/** In ems. */
function largeurLettre(lettre: string): number {
  const code = lettre.codePointAt(0) ?? 0;
  if (code >= 0x2e80) return 1;
  if (lettre >= 'A' && lettre <= 'Z') return 0.68;
  if (lettre === ' ') return 0.28;
  if (code >= 0x400 && code <= 0x4ff) return 0.6;
  if ("iljtf.,'’-".includes(lettre)) return 0.34;
  return lettre === 'm' || lettre === 'w' ? 0.82 : 0.57;
}

const largeurNom = (nom: string, taille: number, gras: boolean) =>
  [...nom].reduce((total, lettre) => total + largeurLettre(lettre), 0) * taille * (gras ? 1.05 : 1);

type Cadre = { x: number; y: number; w: number; h: number };

const chevauche = (a: Cadre, b: Cadre) =>
  a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h;

/** Where a length centred on a point starts, kept 2 pixels inside the map. */
const caler = (centre: number, longueur: number, carte: number) =>
  Math.min(Math.max(centre - longueur / 2, 2), carte - longueur - 2);

/** Forced names first, wherever they fall; then the capitals, then the others, where there is still room. */
export function poserNoms(
  carte: CarteTerritoires,
  nomDe: (siege: string) => string,
  force: (territoire: number) => boolean,
): LibellePose[] {
  const candidats = carte.territoires.map((territoire) => ({ ...territoire, impose: force(territoire.i) }));
  const rang = ({ impose, cap }: (typeof candidats)[number]) => (impose ? 0 : cap ? 1 : 2);
  const pris: Cadre[] = [];
  const poses: LibellePose[] = [];

  for (const { i, siege, x, y, cap, niv, impose } of candidats.sort((a, b) => rang(a) - rang(b))) {
    const grand = impose || Boolean(cap);
    const taille = grand ? 11.5 : 9;
    const label = nomDe(siege);
    const tw = largeurNom(label, taille, grand);
    const d = niv ? taille * 1.05 : 0;
    const disque = d && d + 2;
    const w = tw + 4 + disque;
    const h = Math.max(taille, d) + 2;
    const cadre = { x: caler(x, w, carte.w), y: caler(y, h, carte.h), w, h };
    if (!impose && pris.some((autre) => chevauche(cadre, autre))) continue;
    pris.push(cadre);
    const tx = cadre.x + w / 2 + disque / 2;
    poses.push({
      i,
      label,
      tx,
      cy: cadre.y + h / 2,
      taille,
      grand,
      niv,
      d,
      bx0: tx - tw / 2 - d / 2 - 2,
      tw,
    });
  }
  return poses;
}
