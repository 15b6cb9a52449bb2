/*
 * Turns a PNG file into the values of its first channel. The header is checked before anything is
 * allocated; then the chunks are walked for the compressed data and the palette, the data is
 * inflated to the size the header calls for, and the filters are undone row by row. For a palette
 * picture, the entries are last exchanged for their reds.
 */
import { inflate } from './inflate';

/** One byte for each pixel, row by row: its grey, or its red. */
export type ImageLue = { w: number; h: number; canal: Uint8Array };

const PIXELS_MAX = 16_000_000;
const SIGNATURE = 8;
/**
 * Signature 8, length 4, type 4 and 13 bytes of header: the last byte read there is at 28.
 */
const FIN_ENTETE = 29;
const A_PALETTE = 3;
/** By colour type; any other has four. */
const OCTETS_PAR_PIXEL: Record<number, number> = { 0: 1, 2: 3, 3: 1, 4: 2 };

const nonPrisEnCharge = () => new Error('PNG : format non pris en charge');

function lireMorceaux(fichier: Uint8Array, vue: DataView) {
  const donnees: Uint8Array[] = [];
  let palette: Uint8Array | null = null;
  for (let debut = SIGNATURE; debut + 8 <= fichier.length; ) {
    const longueur = vue.getUint32(debut);
    const type = String.fromCharCode(...fichier.subarray(debut + 4, debut + 8));
    const contenu = fichier.subarray(debut + 8, debut + 8 + longueur);
    if (type === 'IEND') break;
    if (type === 'IDAT') donnees.push(contenu);
    if (type === 'PLTE') palette = contenu;
    // Length, type and checksum take 12 bytes, so even an empty chunk moves the walk on.
    debut += 12 + longueur;
  }
  const zlib = new Uint8Array(donnees.reduce((total, { length }) => total + length, 0));
  let joints = 0;
  for (const contenu of donnees) {
    zlib.set(contenu, joints);
    joints += contenu.length;
  }
  // Two bytes of zlib header come before the data, and four more when this bit announces a
  // dictionary number.
  const avecDictionnaire = (zlib[1] ?? 0) & 32;
  return { flux: zlib.subarray(avecDictionnaire ? 6 : 2), palette };
}

function paeth(gauche: number, dessus: number, coin: number): number {
  // The distances from gauche + dessus - coin to each neighbour. With 10, 20 and 12 the estimate
  // is 18, the distances 8, 2 and 6, so 20 wins. Ties go to the left, then above.
  const versGauche = Math.abs(dessus - coin);
  const versDessus = Math.abs(gauche - coin);
  const versCoin = Math.abs(gauche + dessus - 2 * coin);
  if (versGauche <= versDessus && versGauche <= versCoin) return gauche;
  return versDessus <= versCoin ? dessus : coin;
}

function prediction(filtre: number, gauche: number, dessus: number, coin: number): number {
  if (filtre === 1) return gauche;
  if (filtre === 2) return dessus;
  if (filtre === 3) return (gauche + dessus) >> 1;
  return filtre === 4 ? paeth(gauche, dessus, coin) : 0;
}

/** A filter predicts a sample from the same sample of its neighbours, so the first channel can be undone alone. */
function premierCanal(lignes: Uint8Array, w: number, h: number, pas: number): Uint8Array {
  const canal = new Uint8Array(w * h);
  for (let y = 0; y < h; y++) {
    const debut = y * (1 + w * pas);
    const filtre = lignes[debut] as number;
    let gauche = 0;
    let coin = 0;
    for (let x = 0, pixel = y * w; x < w; x++, pixel++) {
      const dessus = y ? (canal[pixel - w] as number) : 0;
      const predit = filtre && prediction(filtre, gauche, dessus, coin);
      // Sums wrap at 256: 200 + 100 gives 44.
      gauche = ((lignes[debut + 1 + x * pas] as number) + predit) & 255;
      canal[pixel] = gauche;
      coin = dessus;
    }
  }
  return canal;
}

/** Reads a PNG of 8 bits a sample that isn't interlaced. No checksum is verified. */
export function lirePng(fichier: Uint8Array): ImageLue {
  if (fichier.length < FIN_ENTETE) throw nonPrisEnCharge();
  const vue = new DataView(fichier.buffer, fichier.byteOffset, fichier.length);
  const w = vue.getUint32(16);
  const h = vue.getUint32(20);
  const couleurs = vue.getUint8(25);
  const entrelacee = vue.getUint8(28) !== 0;
  // The product is a floating-point number, so huge sizes can't wrap round to a small one.
  if (vue.getUint8(24) !== 8 || entrelacee || !w || !h || w * h > PIXELS_MAX) throw nonPrisEnCharge();

  const { flux, palette } = lireMorceaux(fichier, vue);
  const pas = OCTETS_PAR_PIXEL[couleurs] ?? 4;
  const canal = premierCanal(inflate(flux, h * (1 + w * pas)), w, h, pas);
  if (couleurs !== A_PALETTE || !palette) return { w, h, canal };
  return { w, h, canal: canal.map((entree) => palette[3 * entree] ?? 0) };
}
