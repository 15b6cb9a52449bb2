/*
 * Checks the path from an index picture to a painted map, on pictures written as strings with one
 * character a pixel. The strings are analysed into borders, contacts and runs, which the painting
 * and the outlines then use; the painted file is decoded by sharp and turned back into letters.
 * The placing of names is tested apart, on lists of territories without a picture.
 */
import sharp from 'sharp';
import { BORD, FRONT, LIBRE, MER, TERRE } from './couleurs';
import { poserNoms } from './noms';
import { peindreCarte, traceTerritoire } from './peinture';
import { analyserIndex, type TerritoireCarte } from './territoires';

/** "~" is water, "^" land outside the territories. */
const index = (...lignes: string[]) =>
  analyserIndex({
    w: lignes[0]?.length ?? 0,
    h: lignes.length,
    canal: Uint8Array.from(lignes.join(''), (c) => (c === '~' ? 0 : c === '^' ? 255 : Number(c))),
  });

test('borders lie left of and above a boundary on land; only territories make contact', () => {
  // The 1 and the 2 that meet in the first row are at offsets 2 and 3. A 1 beside "^" gets a
  // border but no contact, and water gives neither.
  const { bord, contact, segments } = index('~1122', '^11~2', '^^~3~');
  expect(bord.join('')).toBe('00100' + '11000' + '00000');
  expect([...contact]).toEqual([2, 3]);
  expect([...segments]).toEqual([
    [1, [0, 1, 2, 1, 1, 2]],
    [2, [0, 3, 2, 1, 4, 1]],
    [3, [2, 3, 1]],
  ]);
});

describe('painting', () => {
  const ROUGE = [253, 53, 51];
  const BLEU = [54, 53, 250];
  const LETTRES = new Map(
    Object.entries({ '~': MER, '^': TERRE, '.': LIBRE, '|': BORD, X: FRONT, r: ROUGE, b: BLEU }).map(
      ([lettre, rgb]) => [rgb.join(), lettre],
    ),
  );
  // By territory: 1 and 2 share a holder's colour, 3 has another, and 4, past the end, has none.
  const couleurs = [null, '#FF0000', '#FF0000', '#0000FF'];

  test.each([
    [false, '~rr|rr|bb|..|^'],
    [true, '~rr|rrXXb|..|^'],
  ])('fronts %s', async (fronts, attendu) => {
    // Only 2 against 3 becomes a front, on both its sides. Between 1 and 2 the colour is the same,
    // and 4 has no holder, so those borders stay.
    const adresse = peindreCarte(index('~111222333444^'), (territoire) => couleurs[territoire], fronts);
    const fichier = Buffer.from(adresse.split(',')[1] ?? '', 'base64');
    const pixels = await sharp(fichier).raw().toBuffer();
    const lus = Array.from(attendu, (_, x) => LETTRES.get(pixels.subarray(3 * x, 3 * x + 3).join()));
    expect(lus.join('')).toBe(attendu);
    // five fixed entries and two tints
    expect(fichier.readUInt32BE(fichier.indexOf('PLTE') - 4)).toBe(3 * 7);
  });

  test("an outline leaves the picture's edge open, and is made once", () => {
    const carte = index('1111~', '11112', '1^111');
    expect(traceTerritoire(carte, 1)).toEqual({
      fond: 'M0 0h4v1h-4zM0 1h4v1h-4zM0 2h1v1h-1zM2 2h3v1h-3z',
      cerne: 'M3 0h1v1h-1zM1 1h1v1h-1zM3 1h1v1h-1zM0 2h1v1h-1zM2 2h1v1h-1zM4 2h1v1h-1z',
    });
    // The same object, not just an equal one: the trace is kept for each index.
    expect(traceTerritoire(carte, 1)).toBe(traceTerritoire(carte, 1));
    expect(traceTerritoire(carte, 9)).toEqual({ fond: '', cerne: '' });
  });
});

describe('seat names', () => {
  const poser = (territoires: TerritoireCarte[], forces: number[] = []) =>
    poserNoms({ regne: 3, w: 200, h: 100, territoires }, String, (i) => forces.includes(i));
  const ici = { siege: 'abc', x: 100, y: 50 };

  test.each([
    [[], [2, 4]],
    [[3], [3, 4]],
    [
      [1, 3],
      [1, 3, 4],
    ],
  ])('with %j forced, %j find room', (forces, attendus) => {
    // Three names want the same spot and the fourth lies 30 pixels lower. Unforced, the capital
    // goes first and shuts out 1 and 3. Forced names are placed even over each other, but still
    // block the capital.
    const territoires = [
      { ...ici, i: 1 },
      { ...ici, i: 2, cap: true },
      { ...ici, i: 3 },
      { ...ici, i: 4, y: 80 },
    ];
    expect(poser(territoires, forces).map(({ i }) => i)).toEqual(attendus);
  });

  test('a name stays inside the map, its disc on its left', () => {
    const [pose] = poser([{ i: 1, siege: 'Wim Яa城', x: 200, y: 0, niv: 7 }]);
    // One width for each letter, in ems, at size 9. The frame ends 2 pixels before the edge at 200
    // and has 2 more of padding, so the name ends at 196.
    const tw = (0.68 + 0.34 + 0.82 + 0.28 + 0.6 + 0.57 + 1) * 9;
    expect(pose).toMatchObject({
      tw: expect.closeTo(tw),
      tx: expect.closeTo(196 - tw / 2),
      cy: expect.closeTo(2 + 11.45 / 2),
      bx0: expect.closeTo(196 - tw - 2 - 9.45 / 2),
    });
    // Without a level there is no disc to make room for, so the name is centred on its seat.
    expect(poser([{ ...ici, i: 1 }])[0]).toMatchObject({ tx: 100, cy: 50, d: 0 });
  });
});
