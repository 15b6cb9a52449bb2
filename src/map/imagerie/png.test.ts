/*
 * Checks the PNG reader and writer against sharp and node's zlib. Reading is tried on files sharp
 * writes, on files put together here chunk by chunk, and on refused, damaged or cut ones. Writing
 * is checked byte for byte on the smallest picture, then by having both sharp and the reader
 * decode larger ones. The samples come from a fixed seed, so each run sees the same bytes.
 */
import { constants, crc32, deflateSync, type ZlibOptions } from 'node:zlib';
import sharp from 'sharp';
import { base64, png, pngPalette } from './ecrirePng';
import { lirePng } from './lirePng';

const [W, H] = [97, 61];

/** Flat areas, slopes and noise, so that an encoder finds use for every filter and for long and short matches. */
function echantillons(canaux: number) {
  // The seed's product stays below 2^53, so it is exact and the noise repeats from run to run.
  let graine = 7;
  return Buffer.from(
    Array.from({ length: W * H * canaux }, (_, i) => {
      const [x, y] = [Math.floor(i / canaux) % W, Math.floor(i / canaux / W)];
      graine = (graine * 48271) % 2147483647;
      // Steps 16 pixels wide for 15 rows, slopes with a noise of 0 to 2 for the next 30, then
      // noise alone. Buffer.from keeps the low byte of each number.
      return y < 15 ? 40 * (x >> 4) : y < 45 ? x * y + 9 * (i % canaux) + (graine % 3) : graine;
    }),
  );
}

const octetsDe = (adresse: string) => Buffer.from(adresse.replace('data:image/png;base64,', ''), 'base64');
const canalSelonSharp = async (fichier: Buffer) => [
  ...(await sharp(fichier).extractChannel(0).raw().toBuffer()),
];

/** With a checksum of zero: the reader doesn't look at it. */
function morceau(type: string, contenu: ArrayLike<number>) {
  const octets = Buffer.alloc(12 + contenu.length);
  octets.writeUInt32BE(contenu.length);
  octets.write(type, 4);
  octets.set(contenu, 8);
  return octets;
}

function fichier(w: number, h: number, morceaux: Buffer[], couleurs = 0) {
  // Width and height are filled in below; then come 8 bits a sample, the colour type, and zeros
  // for compression, filter method and interlacing.
  const entete = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, couleurs, 0, 0, 0]);
  entete.writeUInt32BE(w, 0);
  entete.writeUInt32BE(h, 4);
  const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
  return Buffer.concat([signature, morceau('IHDR', entete), ...morceaux, morceau('IEND', [])]);
}

const idat = (lignes: number[], options?: ZlibOptions) =>
  morceau('IDAT', deflateSync(Buffer.from(lignes), options));
const valeurs = (octets: Buffer) => [...lirePng(octets).canal];

describe('reading', () => {
  test.each([
    ['grey', 1, 0, {}],
    ['grey, filtered', 1, 0, { adaptiveFiltering: true }],
    ['grey, stored', 1, 0, { compressionLevel: 0 }],
    ['grey with alpha', 2, 4, { adaptiveFiltering: true }],
    ['true colour', 3, 2, { adaptiveFiltering: true, compressionLevel: 9 }],
    ['true colour with alpha', 4, 6, { adaptiveFiltering: true }],
    ['a palette', 3, 3, { palette: true }],
  ] as const)('%s written by sharp', async (_, channels, type, options) => {
    const ecrit = await sharp(echantillons(channels), { raw: { width: W, height: H, channels } })
      .toColourspace(channels < 3 ? 'b-w' : 'srgb')
      .png(options)
      .toBuffer();
    // Byte 25 is the colour type. Without this check, sharp could pick another one and the case
    // would no longer test what its name says.
    expect(ecrit[25]).toBe(type);
    const { w, h, canal } = lirePng(ecrit);
    expect([w, h, [...canal]]).toEqual([W, H, await canalSelonSharp(ecrit)]);
  });

  test('each filter is undone as sharp undoes it', async () => {
    // A row is 31 bytes: its filter, then 10 pixels of 3. The filters run 4, 3, 2, 1, 0 and again,
    // so the first row already uses Paeth with nothing above it.
    const lignes = [...echantillons(3).subarray(-10 * 31)].map((octet, i) =>
      i % 31 ? octet : 4 - ((i / 31) % 5),
    );
    const ecrit = fichier(10, 10, [idat(lignes)], 2);
    // Gives each chunk its real checksum, taken over type and data, for sharp's sake. The write
    // returns the offset just after the checksum, which is where the next chunk starts.
    for (let debut = 8; debut < ecrit.length; ) {
      const fin = debut + 8 + ecrit.readUInt32BE(debut);
      debut = ecrit.writeUInt32BE(crc32(ecrit.subarray(debut + 4, fin)), fin);
    }
    expect(valeurs(ecrit)).toEqual(await canalSelonSharp(ecrit));
  });

  test.each([
    ['fixed codes', { strategy: constants.Z_FIXED }],
    ['runs', { strategy: constants.Z_RLE }],
    ['many small blocks', { memLevel: 1 }],
  ])('a stream of %s, far matches included', (_, options) => {
    const bruit = [...echantillons(3).subarray(-3000)];
    // The noise comes back 28,000 bytes later, still inside deflate's window of 32,768, so an
    // encoder that looks that far can copy it.
    const ligne = [...bruit, ...Array(25_000).fill(9), ...bruit];
    expect(valeurs(fichier(ligne.length, 1, [idat([0, ...ligne], options)]))).toEqual(ligne);
  });

  // Two rows of two pixels, each after a filter byte of 0: 1 2, then 3 4.
  const flux = deflateSync(Buffer.from([0, 1, 2, 0, 3, 4]));
  test.each([
    [
      'data in two chunks, a text between them',
      [morceau('IDAT', flux.subarray(0, 5)), morceau('tEXt', [1]), morceau('IDAT', flux.subarray(5))],
      0,
      [1, 2, 3, 4],
    ],
    [
      'a dictionary number',
      [morceau('IDAT', [0x78, 0x20, 9, 9, 9, 9, ...flux.subarray(2)])],
      0,
      [1, 2, 3, 4],
    ],
    ['an unknown filter', [idat([7, 1, 2, 7, 3, 4])], 0, [1, 2, 3, 4]],
    ['too few rows', [idat([0, 1, 2])], 0, [1, 2, 0, 0]],
    ['too many rows', [idat([0, 1, 2, 0, 3, 4, ...Array(600).fill(5)])], 0, [1, 2, 3, 4]],
    ['entries without a palette', [morceau('IDAT', flux)], 3, [1, 2, 3, 4]],
    [
      'entries past the palette',
      [morceau('PLTE', [5, 0, 0, 6, 0, 0]), morceau('IDAT', flux)],
      3,
      [6, 0, 0, 0],
    ],
  ])('%s', (_, morceaux, couleurs, attendues) => {
    // With the palette of two entries, whose reds are 5 and 6, entry 1 gives 6 and entries 2 to 4
    // fall past its end, giving 0.
    expect(valeurs(fichier(2, 2, morceaux, couleurs))).toEqual(attendues);
  });

  test('other formats and huge headers are refused', async () => {
    const image = () => sharp(echantillons(3), { raw: { width: W, height: H, channels: 3 } });
    // In turn: interlaced, 16 bits a sample, fewer than 8 bits a sample, 16,004,000 pixels where
    // 16,000,000 are allowed, a width of 0, and a file shorter than a header.
    const refuses = [
      await image().png({ progressive: true }).toBuffer(),
      await image().toColourspace('rgb16').png().toBuffer(),
      await image().png({ palette: true, colours: 4 }).toBuffer(),
      fichier(4001, 4000, [idat([0])]),
      fichier(0, 0xffffffff, [idat([0])]),
      Buffer.from('<html>'),
    ];
    for (const octets of refuses) expect(() => lirePng(octets)).toThrow('PNG : format non pris en charge');
  });

  // Bits are read from the lowest. In the second case 1 marks the last block and 1, 0 the fixed
  // codes; then 0000001 is symbol 257, a match of length 3, and five zeros are distance 1, with
  // nothing written yet. In the third, 7 stored bytes exceed the 6 that two rows of 1 + 2 bytes
  // need.
  test.each([
    ['a block of type 3', [0b111], 'PNG : bloc invalide'],
    ['a match before the start', [0b011, 0b10, 0], 'PNG : données abîmées'],
    ['a stored block larger than the picture', [1, 7, 0, 0, 0, 1, 2, 3, 4, 5, 6, 7], 'PNG : données abîmées'],
    ['no last block', [0, 1, 0, 0, 0, 1], 'PNG : données abîmées'],
  ])('%s fails', (_, octets, message) => {
    expect(() => lirePng(fichier(2, 2, [morceau('IDAT', [0x78, 1, ...octets])]))).toThrow(message);
  });

  test('a file cut anywhere in its data fails, and a damaged one comes to an end', () => {
    // Rows of 96 pixels and a filter byte use up 97 samples. The sample at x = 0 serves as the
    // filter, and in these rows it is 0, 1 or 2.
    const entier = fichier(W - 1, 20, [idat([...echantillons(1).subarray(0, 20 * W)])]);
    // after the data come its two checksums and the closing chunk
    for (let fin = 0; fin < entier.length - 20; fin++) {
      expect(() => lirePng(entier.subarray(0, fin))).toThrow(/^PNG : /);
      const abime = Buffer.from(entier);
      // The mask flips four bits, so the byte does change. The result may still decode; if it
      // doesn't, the error must be one of the reader's own and not, say, a RangeError.
      abime[fin] = (abime[fin] ?? 0) ^ 0x55;
      try {
        lirePng(abime);
      } catch (erreur) {
        expect(String(erreur)).toMatch(/PNG : /);
      }
    }
  });
});

describe('writing', () => {
  test('the smallest picture, byte for byte', () => {
    const octets = octetsDe(pngPalette(1, 1, [[1, 2, 3]], Uint8Array.of(0, 0)));
    expect(octets).toHaveLength(85);
    // The zlib header, a last stored block of length 2 with its complement, the filter byte and
    // the pixel, then the Adler-32 checksum of two zeros. The data starts at 56: signature 8,
    // header chunk 25, palette chunk 15, then length and type.
    expect([...octets.subarray(56, 69)]).toEqual([0x78, 1, 1, 2, 0, 253, 255, 0, 0, 0, 2, 0, 1]);
    expect(octets.readUInt32BE(69)).toBe(crc32(octets.subarray(52, 69)));
  });

  // A stored block holds at most 65,535 bytes. 257 rows of 255 bytes fill one exactly, 256 rows of
  // 256 need one byte more, and 827 rows of 520 make 430,040 bytes, so seven blocks.
  test.each([
    [254, 257, 1],
    [255, 256, 2],
    [519, 827, 7],
  ])('sharp reads %i × %i, written in %i blocks', async (w, h, blocs) => {
    const entree = (x: number, y: number) => (x * 7 + y) % 256;
    const lignes = Uint8Array.from({ length: h * (w + 1) }, (_, i) =>
      i % (w + 1) ? entree((i % (w + 1)) - 1, Math.floor(i / (w + 1))) : 0,
    );
    const alphas = Array.from({ length: 256 }, (_, i) => 255 - i);
    const couleurs = alphas.flatMap((_, i) => [i, 10, 20]);
    const octets = octetsDe(png(w, h, couleurs, alphas, lignes));
    // Two bytes of header, four of checksum, and five in front of each block. The chunk's length
    // stands just before its type.
    expect(octets.readUInt32BE(octets.indexOf('IDAT') - 4)).toBe(6 + lignes.length + 5 * blocs);

    const attendus = Array.from({ length: w * h }, (_, i) => entree(i % w, Math.floor(i / w)));
    const lus = await sharp(octets).raw().toBuffer();
    expect(lus.equals(Buffer.from(attendus.flatMap((i) => [i, 10, 20, 255 - i])))).toBe(true);
    // Each entry's red is its own number, so the reader must give back the entries themselves.
    expect(Buffer.from(attendus).equals(lirePng(octets).canal)).toBe(true);
    expect(octetsDe(png(w, h, couleurs, null, lignes)).includes('tRNS')).toBe(false);
  });

  // The small lengths cover each remainder by 3, hence each padding. Reversing puts the noise
  // first, so that short inputs aren't all zeros.
  test.each([0, 1, 2, 3, 4, 17_000])('base64 of %i bytes', (longueur) => {
    const octets = echantillons(3).reverse().subarray(0, longueur);
    expect(base64(octets)).toBe(octets.toString('base64'));
  });
});
