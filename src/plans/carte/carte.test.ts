/*
 * Pins down how the map is painted and laid out, from compressed bytes to the places of badges.
 * The picture tests share a 40 by 21 index and decode the painted data addresses to compare
 * pixels. The layout tests use three hand-placed seats instead, two of them so close that their
 * names collide.
 */
import { inflateRawSync } from 'node:zlib';
import sharp from 'sharp';
import { comprimerSuites } from '@/map/imagerie/deflate';
import { indexDe, ordre } from '../plan.jest';
import { pointVise } from './detail';
import { creerPeintre, type Motifs } from './fond';
import { poserEtiquettes, poserOrdres } from './scene';
import { frontieres, peindreVoile } from './voile';

// Sea, then three territories of ten columns each
const index = indexDe(40, 21, (x) => Math.floor(x / 10));
/**
 * Only territory 3 has a holder, so 1 and 2 keep the untinted land colour.
 */
const teintes = new Map([[3, '#0000FF']]);
const RIEN: Motifs = { zones: [], fronts: [], enCours: [] };

/** Read by a decoder that isn't ours, and that minds the checksums. */
const pixels = (adresse: string) =>
  sharp(Buffer.from(adresse.split(',')[1] ?? '', 'base64'), { failOn: 'warning' })
    .ensureAlpha()
    .raw()
    .toBuffer();
/**
 * The row length of 40 is that of `index`, at four bytes a pixel: the point [14, 0] is read from
 * bytes 56 to 59.
 */
async function couleurs(adresse: string, ...points: [number, number][]) {
  const octets = await pixels(adresse);
  return points.map(([x, y]) => [...octets.subarray(4 * (y * 40 + x), 4 * (y * 40 + x + 1))].join());
}

test('runs of every length and every byte come back from their compression', () => {
  // Run `i` repeats the byte `i % 256` `i` times: the first run is empty, and run 256 starts again
  // at byte 0.
  const octets = Buffer.concat(Array.from({ length: 600 }, (_, i) => Buffer.alloc(i, i % 256)));
  const flux = [...comprimerSuites(octets), 1, 0, 0, 255, 255];
  expect(inflateRawSync(Buffer.from(flux)).equals(octets)).toBe(true);
});

test('zones are hatched inside their edge, and fronts dashed along land only', async () => {
  const peindre = creerPeintre(index, teintes);
  // Column 19 is the border of territory 1. Territory 3 mixes 32% of its blue into the land: red
  // falls from 246 to 167.
  expect(await couleurs(peindre(RIEN), [0, 0], [15, 0], [19, 0], [35, 0])).toEqual([
    '221,231,236,255',
    '246,241,231,255',
    '170,158,134,255',
    '167,164,239,255',
  ]);
  // The zone's red is 100. Its edge is darkened by 30% to 70 and its hatching by 12% to 88, while
  // plain land is half of each: (246 + 100) / 2 = 173.
  const zone = peindre({ ...RIEN, zones: [{ pts: [1, 2], col: '#640000' }] });
  // The coast, hatching, plain, and no edge between its two territories
  expect(await couleurs(zone, [10, 0], [14, 0], [16, 0], [20, 0])).toEqual([
    '70,0,0,255',
    '88,0,0,255',
    '173,121,116,255',
    '173,121,116,255',
  ]);
  // The front looks two pixels around: from column 18 it reaches territory 2, from column 10 only
  // the sea. Dashes follow (x + y) % 10, so 20 gives ink and 18 a white gap.
  const front = peindre({ ...RIEN, fronts: [{ pts: [1], col: null }] });
  expect(await couleurs(front, [10, 0], [18, 2], [18, 0])).toEqual([
    '246,241,231,255',
    '26,23,18,255',
    '255,255,255,255',
  ]);
});

test('a picture painted over many times is the one painted at once', async () => {
  const peindre = creerPeintre(index, teintes);
  // Reads the three lowest bits as a list of territories: 5 gives [1, 3].
  const parmi = (bits: number) => [1, 2, 3].filter((i) => bits & (1 << (i - 1)));
  // More colours than a palette holds
  for (let i = 0; i < 150; i++) {
    // Every round gets a new colour of six hex digits: #100000, then #110307. This fills the
    // palette and makes the reused painter start over.
    const col = `#${(0x100000 + i * 0x010307).toString(16)}`;
    const motifs = {
      zones: [
        { pts: parmi(i >> 2), col: '#00AA00' },
        { pts: parmi(i), col },
      ],
      fronts: [{ pts: parmi(i >> 4), col: null }],
      enCours: parmi(i % 5),
    };
    // Pixels are compared rather than addresses, since the two painters may number the same
    // colours differently.
    const [repeinte, neuve] = [
      await pixels(peindre(motifs)),
      await pixels(creerPeintre(index, teintes)(motifs)),
    ];
    // The round is part of the comparison so that a failure names it.
    expect([i, repeinte.equals(neuve)]).toEqual([i, true]);
  }
});

test('the veil and the borders set the open territories apart', async () => {
  const voile = await couleurs(peindreVoile(index, [1, 3], teintes), [0, 0], [15, 0], [25, 0], [35, 20]);
  expect(voile.map((couleur) => couleur.split(',')[3])).toEqual(['0', '0', '150', '60']);
  // The box begins at 2.5, yet lines are expected from the whole row 2, seven rows long.
  const boite = { x0: 0, y0: 2.5, x1: 99, y1: 9 };
  expect(frontieres(index, [1], boite, true)).toEqual({ fort: 'M20 2v7', fin: 'M10 2v7M30 2v7' });
  expect(frontieres(index, [1], boite, false).fin).toBe('');
});

const territoires = [
  { i: 1, siege: 'a', x: 100, y: 100, cap: true },
  { i: 2, siege: 'b', x: 104, y: 102 },
  { i: 3, siege: 'c', x: 0, y: 300 },
];
const geo = { carte: { regne: 3, w: 519, h: 827, territoires }, lieux: new Map(), index: null };

test('a name that the plan uses wins its place, and numbers keep clear of each other', () => {
  // Territory 2 is in use and goes first, so the capital beside it loses its name. The third seat,
  // at x = 0, has its name pushed inside the picture.
  const etiquettes = poserEtiquettes(geo.carte, new Set([2]), () => 'Nom', 1);
  expect(etiquettes.map(({ i }) => i)).toEqual([2, 3]);
  expect(etiquettes[1]?.x).toBeCloseTo((etiquettes[1]?.tw ?? 0) / 2 + 4);

  // The second order is a detail one: it gets no badge but keeps its number, hence 1 and 3, and
  // the magnifier counts it.
  const els = [ordre(), ordre({ id: 'b', d: true }), ordre({ id: 'c' })];
  const sujet = {
    geo,
    els,
    equipes: [],
    alliances: [],
    groupes: [[1]],
    choisi: null,
    recents: null,
    attenue: () => false,
  };
  const { dessins, loupes } = poserOrdres(sujet, etiquettes, 1);
  expect(dessins.map(({ numero, rond }) => [numero, ...rond.centre])).toEqual([
    [1, 115, 69],
    [3, 85, 69],
  ]);
  expect(loupes).toMatchObject([{ txt: '🔍 1' }]);
});

test("an open seat is within a finger's reach up to 36 pixels", () => {
  // An open seat's icon is 44 wide, so its reach is 0.6 × 44 + 10 = 36.4 pixels.
  const a = (ecart: number) =>
    pointVise({ geo, ouverts: [1], els: [], brouillon: null }, 400 + ecart, 397, 1);
  expect([a(36), a(36.5)]).toEqual([1, null]);
});
