import { hexRgb, melange } from '@/core/couleur';
import { BORD, FRONT, LIBRE, MER, TERRE } from './couleurs';
import { pngPalette } from './ecrirePng';
import { EAU, HORS_TERRITOIRE, type IndexTerritoires, voisins } from './territoires';

const FIXES = [MER, TERRE, LIBRE, BORD, FRONT];
const ENTREE = { mer: 0, terre: 1, libre: 2, bord: 3, front: 4 };
const PALETTE_MAX = 256;
const FORCE_TEINTE = 0.78;

/** The holder's colour as "#rrggbb", or nothing. */
type CouleurDe = (territoire: number) => string | null | undefined;

/** The palette, and for each value of the index its entry and its holder's colour. */
function teinter(couleurDe: CouleurDe) {
  const palette = [...FIXES];
  const entrees = new Uint8Array(256).fill(ENTREE.libre);
  entrees[EAU] = ENTREE.mer;
  entrees[HORS_TERRITOIRE] = ENTREE.terre;
  const couleurs = new Map<number, string>();
  const connues = new Map<string, number>();

  for (let territoire = 1; territoire < HORS_TERRITOIRE; territoire++) {
    const couleur = couleurDe(territoire);
    if (!couleur) continue;
    couleurs.set(territoire, couleur);
    const teinte = melange(LIBRE, hexRgb(couleur), FORCE_TEINTE);
    const cle = teinte.join();
    if (!connues.has(cle) && palette.length < PALETTE_MAX) connues.set(cle, palette.push(teinte) - 1);
    entrees[territoire] = connues.get(cle) ?? ENTREE.libre;
  }
  return { palette, entrees, couleurs };
}

/** The kingdom in the colours of its holders, as a data address. Fronts are red where two colours meet. */
export function peindreCarte(index: IndexTerritoires, couleurDe: CouleurDe, fronts: boolean): string {
  const { w, h, px, bord, contact } = index;
  const { palette, entrees, couleurs } = teinter(couleurDe);
  // each row begins with its filter byte, which puts a pixel y + 1 bytes further
  const lignes = new Uint8Array(h * (w + 1));
  for (let y = 0, pixel = 0; y < h; y++) {
    for (const fin = pixel + w; pixel < fin; pixel++) {
      lignes[pixel + y + 1] = bord[pixel] ? ENTREE.bord : (entrees[px[pixel] as number] as number);
    }
  }
  for (const pixel of fronts ? contact : []) {
    const couleur = couleurs.get(px[pixel] as number);
    if (couleur && voisins(index, pixel).some((voisin) => (couleurs.get(voisin) ?? couleur) !== couleur)) {
      lignes[pixel + Math.floor(pixel / w) + 1] = ENTREE.front;
    }
  }
  return pngPalette(w, h, palette, lignes);
}

/** Two SVG paths in index pixels: a territory's area, and its outermost pixels. */
type TraceTerritoire = { fond: string; cerne: string };

const bande = (x: number, y: number, longueur: number) => `M${x} ${y}h${longueur}v1h${-longueur}z`;

function tracer(index: IndexTerritoires, territoire: number): TraceTerritoire {
  const segments = index.segments.get(territoire) ?? [];
  const auBord = (x: number, y: number) => voisins(index, y * index.w + x).some((v) => v !== territoire);
  let fond = '';
  let cerne = '';
  for (let i = 0; i < segments.length; i += 3) {
    const [y = 0, x0 = 0, longueur = 0] = segments.slice(i, i + 3);
    fond += bande(x0, y, longueur);
    for (let x = x0, debut = x0; x <= x0 + longueur; x++) {
      if (x < x0 + longueur && auBord(x, y)) continue;
      if (x > debut) cerne += bande(debut, y, x - debut);
      debut = x + 1;
    }
  }
  return { fond, cerne };
}

const traces = new WeakMap<IndexTerritoires, Map<number, TraceTerritoire>>();

export function traceTerritoire(index: IndexTerritoires, territoire: number): TraceTerritoire {
  const connues = traces.get(index) ?? new Map<number, TraceTerritoire>();
  const trace = connues.get(territoire) ?? tracer(index, territoire);
  traces.set(index, connues.set(territoire, trace));
  return trace;
}
