import { imageSite } from '@/core/config';

/** The world plane, in the game's own units: x to the right, y downwards. */
export const WORLD_W = 2080;
export const WORLD_H = 3312;
/** The side of a tile of the finest level. */
export const TILE = 256;
/** A scale is a number of screen pixels for one world unit. */
export const MAX_ZOOM = 4;
/** What shows wherever no tile covers the view. */
export const OCEAN = '#30343a';

/** The game counts y upwards. The same sum leads there and back. */
export const yJeu = (y: number) => WORLD_H - 1 - y;

/** A rectangle of the world, from its top left corner to its bottom right one. */
export type Boite = { x0: number; y0: number; x1: number; y1: number };

/** `div` is the side of a tile in multiples of `TILE`. */
type NiveauTuiles = { z: number; div: number; cols: number; rows: number };

export const LEVELS = [
  { z: 0, div: 4, cols: 3, rows: 4 },
  { z: 1, div: 2, cols: 5, rows: 7 },
  { z: 2, div: 1, cols: 9, rows: 13 },
] as const satisfies readonly NiveauTuiles[];

export const niveauTuiles = (echelle: number): NiveauTuiles =>
  LEVELS[echelle < 0.34 ? 0 : echelle < 0.68 ? 1 : 2];

type TuileCarte = { cle: string; x: number; y: number; cote: number };

function couvrir({ z, div, cols, rows }: NiveauTuiles, { x0, y0, x1, y1 }: Boite): TuileCarte[] {
  const cote = TILE * div;
  const premier = (bord: number) => Math.max(0, Math.floor(bord / cote));
  const dernier = (bord: number, nombre: number) => Math.min(nombre - 1, Math.floor(bord / cote));
  const tuiles: TuileCarte[] = [];
  for (let rang = premier(y0); rang <= dernier(y1, rows); rang++) {
    for (let colonne = premier(x0); colonne <= dernier(x1, cols); colonne++) {
      tuiles.push({ cle: `${z}/${colonne}_${rang}`, x: colonne * cote, y: rang * cote, cote });
    }
  }
  return tuiles;
}

/** The tiles to draw, lowest first: the coarsest level lies under a finer one and shows until that arrives. */
export const tuilesDe = (niveau: NiveauTuiles, boite: Boite): TuileCarte[] =>
  niveau.z === 0 ? couvrir(niveau, boite) : [...couvrir(LEVELS[0], boite), ...couvrir(niveau, boite)];

export const adresseTuile = (cle: string) => imageSite(`carte/tiles/${cle}.webp`);
