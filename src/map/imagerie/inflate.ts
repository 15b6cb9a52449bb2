// A decoder of the DEFLATE format (RFC 1951). Every step uses up input, so a damaged stream can't make it loop.

const BITS_MAX = 15;
const FIN_DE_BLOC = 256;
const ORDRE_DES_LONGUEURS = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];

const abime = () => new Error('PNG : données abîmées');

/** Reads bits, the lowest of each byte first. */
class Flux {
  private readonly octets: Uint8Array;
  private position = 0;

  constructor(octets: Uint8Array) {
    this.octets = octets;
  }

  bit(): number {
    const octet = this.octets[this.position >>> 3];
    if (octet === undefined) throw abime();
    return (octet >> (this.position++ & 7)) & 1;
  }

  bits(nombre: number): number {
    let valeur = 0;
    for (let rang = 0; rang < nombre; rang++) valeur |= this.bit() << rang;
    return valeur;
  }

  /** The bytes of a stored block: after the current byte, their number, its complement, then themselves. */
  blocStocke(): Uint8Array {
    this.position = Math.ceil(this.position / 8) * 8;
    const longueur = this.bits(16);
    const debut = this.position / 8 + 2;
    if (debut + longueur > this.octets.length) throw abime();
    this.position = (debut + longueur) * 8;
    return this.octets.subarray(debut, debut + longueur);
  }
}

/** A canonical Huffman code: how many words it has of each length, and its symbols in the order of their words. */
type Code = { parLongueur: number[]; symboles: number[] };

function construire(longueurs: Uint8Array): Code {
  const groupes = Array.from({ length: BITS_MAX + 1 }, (): number[] => []);
  longueurs.forEach((longueur, symbole) => {
    if (longueur) groupes[longueur]?.push(symbole);
  });
  return { parLongueur: groupes.map((groupe) => groupe.length), symboles: groupes.flat() };
}

function lireSymbole(flux: Flux, { parLongueur, symboles }: Code): number {
  // the place of the bits read so far among the words of their length, and the symbols of shorter words
  let rang = 0;
  let passes = 0;
  for (let longueur = 1; longueur <= BITS_MAX; longueur++) {
    rang = 2 * rang + flux.bit();
    const mots = parLongueur[longueur] as number;
    if (rang < mots) return symboles[passes + rang] as number;
    rang -= mots;
    passes += mots;
  }
  throw abime();
}

type Codes = { litteraux: Code; distances: Code };

const codesFixes = (): Codes => ({
  litteraux: construire(new Uint8Array(288).fill(8).fill(9, 144, 256).fill(7, 256, 280)),
  distances: construire(new Uint8Array(30).fill(5)),
});

function lireCodes(flux: Flux): Codes {
  const litteraux = flux.bits(5) + 257;
  const longueurs = new Uint8Array(litteraux + flux.bits(5) + 1);
  const longueursDuCode = new Uint8Array(19);
  for (const symbole of ORDRE_DES_LONGUEURS.slice(0, flux.bits(4) + 4))
    longueursDuCode[symbole] = flux.bits(3);
  const code = construire(longueursDuCode);

  for (let lues = 0; lues < longueurs.length; ) {
    const symbole = lireSymbole(flux, code);
    if (symbole < 16) {
      longueurs[lues++] = symbole;
      continue;
    }
    const repetee = symbole === 16 ? longueurs[lues - 1] : 0;
    const fois = symbole === 16 ? 3 + flux.bits(2) : symbole === 17 ? 3 + flux.bits(3) : 11 + flux.bits(7);
    if (repetee === undefined || lues + fois > longueurs.length) throw abime();
    longueurs.fill(repetee, lues, lues + fois);
    lues += fois;
  }
  return {
    litteraux: construire(longueurs.subarray(0, litteraux)),
    distances: construire(longueurs.subarray(litteraux)),
  };
}

/** After the first eight, lengths come in groups of four, each group with one more extra bit. */
function lireLongueur(flux: Flux, symbole: number): number {
  if (symbole > 285) throw abime();
  if (symbole === 285) return 258;
  const rang = symbole - 257;
  if (rang < 8) return 3 + rang;
  const extra = (rang >> 2) - 1;
  return 3 + ((4 + (rang & 3)) << extra) + flux.bits(extra);
}

/** After the first four, distances come in pairs. */
function lireDistance(flux: Flux, symbole: number): number {
  if (symbole > 29) throw abime();
  if (symbole < 4) return 1 + symbole;
  const extra = (symbole >> 1) - 1;
  return 1 + ((2 + (symbole & 1)) << extra) + flux.bits(extra);
}

/** Decodes one block from `debut` on, and tells where it ended. What falls past the output's end is dropped. */
function decoderBloc(flux: Flux, { litteraux, distances }: Codes, sortie: Uint8Array, debut: number): number {
  let ecrits = debut;
  for (;;) {
    const symbole = lireSymbole(flux, litteraux);
    if (symbole === FIN_DE_BLOC) return ecrits;
    if (symbole < FIN_DE_BLOC) {
      if (ecrits < sortie.length) sortie[ecrits] = symbole;
      ecrits++;
      continue;
    }
    const longueur = lireLongueur(flux, symbole);
    const distance = lireDistance(flux, lireSymbole(flux, distances));
    if (distance > ecrits) throw abime();
    const fin = Math.min(ecrits + longueur, sortie.length);
    for (let i = ecrits; i < fin; i++) sortie[i] = sortie[i - distance] as number;
    ecrits += longueur;
  }
}

/** The first `taille` bytes of a stream; zeros where it ends sooner. */
export function inflate(octets: Uint8Array, taille: number): Uint8Array {
  const flux = new Flux(octets);
  const sortie = new Uint8Array(taille);
  const fixes = codesFixes();
  let ecrits = 0;
  for (let dernier = false; !dernier; ) {
    dernier = flux.bit() === 1;
    const type = flux.bits(2);
    if (type === 3) throw new Error('PNG : bloc invalide');
    if (type !== 0) {
      ecrits = decoderBloc(flux, type === 1 ? fixes : lireCodes(flux), sortie, ecrits);
      continue;
    }
    const bloc = flux.blocStocke();
    if (!bloc.length) continue;
    if (ecrits + bloc.length > taille) throw abime();
    sortie.set(bloc, ecrits);
    ecrits += bloc.length;
  }
  return sortie;
}
