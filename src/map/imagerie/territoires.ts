import type { ImageLue } from './lirePng';

/** The two values of the index picture that are no territory. */
export const EAU = 0;
export const HORS_TERRITOIRE = 255;

export const estTerritoire = (valeur: number) => valeur !== EAU && valeur !== HORS_TERRITOIRE;

/** The index picture of a map, analysed. A pixel's offset is y × `w` + x. */
export type IndexTerritoires = {
  w: number;
  h: number;
  /** The territory of each pixel. */
  px: Uint8Array;
  /** 1 on the pixel left of or above a boundary on land. */
  bord: Uint8Array;
  /** The offsets of the pixels that touch another territory, ascending. */
  contact: Int32Array;
  /** The horizontal runs of each territory, in threes: row, first column, length. */
  segments: ReadonlyMap<number, readonly number[]>;
};

export type TerritoireCarte = {
  /** The value of its pixels; servers and stored plans know it by this number. */
  i: number;
  /** The name key of its seat. */
  siege: string;
  /** The seat, in index pixels. */
  x: number;
  y: number;
  /** The seat, as the game shows it. */
  gx?: number;
  gy?: number;
  cap?: boolean;
  /** 1 to 5; 0 for none. */
  niv?: number;
  /** Left out of the factions' shares. */
  neutre?: boolean;
  /** The seat's hit points. */
  pv?: number;
};

/** `regne` is the map's number, `w` and `h` the size of its index picture. */
export type CarteTerritoires = {
  regne: number;
  w: number;
  h: number;
  territoires: readonly TerritoireCarte[];
};

const toucheUnAutre = (territoire: number, autour: number[]) =>
  autour.some((voisin) => voisin !== territoire && estTerritoire(voisin));

export function analyserIndex({ w, h, canal: px }: ImageLue): IndexTerritoires {
  const bord = new Uint8Array(w * h);
  const contact: number[] = [];
  const segments = new Map<number, number[]>();

  for (let y = 0, pixel = 0; y < h; y++) {
    for (let x = 0, debut = 0; x < w; x++, pixel++) {
      const valeur = px[pixel] as number;
      if (valeur === EAU) {
        debut = x + 1;
        continue;
      }
      // beyond the picture, a neighbour counts as equal
      const droite = x + 1 < w ? (px[pixel + 1] as number) : valeur;
      const dessous = y + 1 < h ? (px[pixel + w] as number) : valeur;
      if ((droite !== valeur && droite !== EAU) || (dessous !== valeur && dessous !== EAU)) bord[pixel] = 1;
      if (valeur === HORS_TERRITOIRE) {
        debut = x + 1;
        continue;
      }

      const gauche = x ? (px[pixel - 1] as number) : valeur;
      const dessus = y ? (px[pixel - w] as number) : valeur;
      const interieur = droite === valeur && dessous === valeur && gauche === valeur && dessus === valeur;
      if (!interieur && toucheUnAutre(valeur, [droite, dessous, gauche, dessus])) contact.push(pixel);

      if (droite !== valeur || x + 1 === w) {
        if (!segments.has(valeur)) segments.set(valeur, []);
        segments.get(valeur)?.push(y, debut, x + 1 - debut);
        debut = x + 1;
      }
    }
  }
  return { w, h, px, bord, contact: Int32Array.from(contact), segments };
}

/** The values right of, below, left of and above a pixel; its own beyond the picture. */
export function voisins({ w, h, px }: IndexTerritoires, pixel: number): number[] {
  const x = pixel % w;
  const y = (pixel - x) / w;
  const pas = [x + 1 < w ? 1 : 0, y + 1 < h ? w : 0, x ? -1 : 0, y ? -w : 0];
  return pas.map((ecart) => px[pixel + ecart] as number);
}
