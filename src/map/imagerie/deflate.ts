/** The longest repeat that the general rule for lengths can say. */
const SUITE_MAX = 257;

/** DEFLATE's fixed code of each symbol: its bits in the order in which they are written, and their number. */
function codeFixe(symbole: number): [bits: number, longueur: number] {
  const [code, longueur] =
    symbole < 144
      ? [symbole + 48, 8]
      : symbole < 256
        ? [symbole + 256, 9]
        : symbole < 280
          ? [symbole - 256, 7]
          : [symbole - 88, 8];
  let bits = 0;
  for (let i = 0; i < longueur; i++) bits = (bits << 1) | ((code >> i) & 1);
  return [bits, longueur];
}

let codes: ReturnType<typeof codeFixe>[] | undefined;

/**
 * A piece of a DEFLATE stream that only shortens runs of one byte, which is nearly all of a painted map. It ends
 * on a whole byte and refers to nothing before it, so that pieces can be strung together.
 */
export function comprimerSuites(octets: Uint8Array): number[] {
  codes ??= Array.from({ length: 285 }, (_, symbole) => codeFixe(symbole));
  const table = codes;
  const sortie: number[] = [];
  let [tampon, tenus] = [0, 0];
  function ecrire(bits: number, longueur: number) {
    tampon |= bits << tenus;
    for (tenus += longueur; tenus >= 8; tenus -= 8, tampon >>>= 8) sortie.push(tampon & 255);
  }
  const dire = (symbole: number) => {
    const code = table[symbole] as [number, number];
    ecrire(code[0], code[1]);
  };

  // a block with the fixed code, and not the last
  ecrire(0b010, 3);
  for (let i = 0; i < octets.length; ) {
    const octet = octets[i++] as number;
    dire(octet);
    const borne = Math.min(octets.length, i + SUITE_MAX);
    let fin = i;
    while (fin < borne && octets[fin] === octet) fin++;
    const surplus = fin - i - 3;
    if (surplus < 0) continue;
    const bits = Math.max(0, 29 - Math.clz32(surplus));
    dire(257 + 4 * bits + (surplus >> bits));
    // the rest of the length, then five zeros for a distance of one
    ecrire(surplus & ((1 << bits) - 1), bits + 5);
    i = fin;
  }
  dire(256);
  // an empty stored block leads to the next whole byte
  ecrire(0, 3);
  ecrire(0, (8 - tenus) % 8);
  sortie.push(0, 0, 255, 255);
  return sortie;
}
