import type { Rgb } from '@/core/couleur';
import { comprimerSuites } from './deflate';

const SIGNATURE = [137, 80, 78, 71, 13, 10, 26, 10];
const BLOC_MAX = 65535;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
/** Characters made in one call: the arguments of a call are limited in number. */
const TRANCHE = 8192;

const codes = (texte: string) => Uint8Array.from(texte, (lettre) => lettre.charCodeAt(0));

const LETTRES = codes(ALPHABET);

export function base64(octets: Uint8Array): string {
  const lettres = new Uint8Array(4 * Math.ceil(octets.length / 3));
  for (let lu = 0, ecrit = 0; lu < octets.length; lu += 3) {
    const groupe = ((octets[lu] as number) << 16) | ((octets[lu + 1] ?? 0) << 8) | (octets[lu + 2] ?? 0);
    lettres[ecrit++] = LETTRES[groupe >> 18] as number;
    lettres[ecrit++] = LETTRES[(groupe >> 12) & 63] as number;
    lettres[ecrit++] = LETTRES[(groupe >> 6) & 63] as number;
    lettres[ecrit++] = LETTRES[groupe & 63] as number;
  }
  const manquants = (3 - (octets.length % 3)) % 3;
  lettres.fill('='.charCodeAt(0), lettres.length - manquants);

  let texte = '';
  for (let debut = 0; debut < lettres.length; debut += TRANCHE) {
    texte += Reflect.apply(String.fromCharCode, null, lettres.subarray(debut, debut + TRANCHE));
  }
  return texte;
}

const TABLE_CRC = Int32Array.from({ length: 256 }, (_, octet) => {
  let reste = octet;
  for (let bit = 0; bit < 8; bit++) reste = (reste >>> 1) ^ (reste & 1 ? 0xedb88320 : 0);
  return reste;
});

function crc32(octets: Uint8Array): number {
  let crc = -1;
  for (let i = 0; i < octets.length; i++) {
    crc = (crc >>> 8) ^ (TABLE_CRC[(crc ^ (octets[i] as number)) & 255] as number);
  }
  return ~crc >>> 0;
}

function adler32(octets: Uint8Array): number {
  // the most bytes that the sums can take before they leave 32 bits
  const SERIE = 5552;
  let somme = 1;
  let cumul = 0;
  for (let debut = 0; debut < octets.length; debut += SERIE) {
    const fin = Math.min(debut + SERIE, octets.length);
    for (let i = debut; i < fin; i++) {
      somme += octets[i] as number;
      cumul += somme;
    }
    somme %= 65521;
    cumul %= 65521;
  }
  return cumul * 65536 + somme;
}

const quatreOctets = (n: number) => [n >>> 24, (n >>> 16) & 255, (n >>> 8) & 255, n & 255];

type Octets = ArrayLike<number>;
/** A chunk's data stays in pieces until it is copied into the file. */
type Morceau = { type: string; pieces: Octets[] };

/** A zlib stream of stored blocks: compressing would cost a phone more than it saves. */
function zlib(lignes: Uint8Array): Octets[] {
  const pieces: Octets[] = [[0x78, 0x01]];
  for (let debut = 0; debut < lignes.length; debut += BLOC_MAX) {
    const bloc = lignes.subarray(debut, debut + BLOC_MAX);
    const dernier = debut + BLOC_MAX >= lignes.length;
    const [bas, haut] = [bloc.length & 255, bloc.length >> 8];
    pieces.push([Number(dernier), bas, haut, 255 - bas, 255 - haut], bloc);
  }
  return [...pieces, quatreOctets(adler32(lignes))];
}

const longueur = ({ pieces }: Morceau) => pieces.reduce((total, { length }) => total + length, 0);
const poids = (morceaux: Morceau[], signature: Octets) =>
  morceaux.reduce((total, morceau) => total + 12 + longueur(morceau), signature.length);

function assembler(morceaux: Morceau[], signature = SIGNATURE): Uint8Array {
  const fichier = new Uint8Array(poids(morceaux, signature));
  let position = 0;
  const ecrire = (octets: Octets) => {
    fichier.set(octets, position);
    position += octets.length;
  };
  ecrire(signature);
  for (const morceau of morceaux) {
    ecrire(quatreOctets(longueur(morceau)));
    const debut = position;
    ecrire(codes(morceau.type));
    morceau.pieces.forEach(ecrire);
    ecrire(quatreOctets(crc32(fichier.subarray(debut, position))));
  }
  return fichier;
}

const entete = (w: number, h: number, couleurs: Octets, alphas: Octets | null): Morceau[] => [
  { type: 'IHDR', pieces: [quatreOctets(w), quatreOctets(h), [8, 3, 0, 0, 0]] },
  { type: 'PLTE', pieces: [couleurs] },
  ...(alphas ? [{ type: 'tRNS', pieces: [alphas] }] : []),
];

/**
 * A paletted PNG as a data address. `couleurs` holds three bytes for each entry and `alphas` one; each of the `h`
 * rows of `lignes` is a zero, then the entries of its `w` pixels.
 */
export function png(
  w: number,
  h: number,
  couleurs: Octets,
  alphas: Octets | null,
  lignes: Uint8Array,
): string {
  const fichier = assembler([
    ...entete(w, h, couleurs, alphas),
    { type: 'IDAT', pieces: zlib(lignes) },
    { type: 'IEND', pieces: [] },
  ]);
  return `data:image/png;base64,${base64(fichier)}`;
}

/** The same, opaque. */
export const pngPalette = (w: number, h: number, palette: readonly Rgb[], lignes: Uint8Array) =>
  png(w, h, palette.flat(), null, lignes);

/** The rows of one band. */
const BANDE = 8;
const BLOC_VIDE = [0, 0, 0, 255, 255];

/** Ends a piece of a file with image data, padded with empty blocks until base64 can cut the file after it. */
function troncon(avant: Morceau[], donnees: Octets[], signature: number[]): string {
  const morceaux = [...avant, { type: 'IDAT', pieces: donnees }];
  if (poids(morceaux, signature) % 3) return troncon(avant, [...donnees, BLOC_VIDE], signature);
  return base64(assembler(morceaux, signature));
}

/**
 * Writes a picture whose `lignes` are painted over and over. Each band of rows is a chunk of its own,
 * kept as text: only those with a row that was `touchee` since are written again. It is compressed, since the whole
 * address has to be joined, handed to the view and decoded at each stroke.
 */
export function pngRetouchable(w: number, h: number, lignes: Uint8Array) {
  const bandes: ({ texte: string; adler: number; taille: number } | undefined)[] = [];

  function ecrireBande(rang: number) {
    const bloc = lignes.subarray(rang * BANDE * (w + 1), (rang + 1) * BANDE * (w + 1));
    const texte = troncon([], [comprimerSuites(bloc)], []);
    return { texte, adler: adler32(bloc), taille: bloc.length };
  }

  return {
    touchee(y: number) {
      bandes[Math.floor(y / BANDE)] = undefined;
    },
    ecrire(couleurs: Octets, alphas: Octets | null = null): string {
      const textes = [
        'data:image/png;base64,',
        troncon(entete(w, h, couleurs, alphas), [[0x78, 0x01]], SIGNATURE),
      ];
      let [somme, cumul] = [1, 0];
      for (let rang = 0; rang * BANDE < h; rang++) {
        const bande = bandes[rang] ?? ecrireBande(rang);
        bandes[rang] = bande;
        textes.push(bande.texte);
        // a band's own sums started from 1
        cumul = (cumul + (bande.adler >>> 16) + bande.taille * (somme + 65520)) % 65521;
        somme = (somme + (bande.adler & 65535) + 65520) % 65521;
      }
      const fin = [
        { type: 'IDAT', pieces: [[1, 0, 0, 255, 255], quatreOctets(cumul * 65536 + somme)] },
        { type: 'IEND', pieces: [] },
      ];
      return textes.join('') + base64(assembler(fin, []));
    },
  };
}
