/*
 * Checks how map files are fetched, shared and handed over, then the small rules for scales, tiles
 * and names. The loading tests fill `site` with the files that exist, and the stubbed `fetch`
 * serves them, answers 500 for the rest and logs each path in `demandes`. Replacing `site` halfway
 * through a test plays a server that recovers, which shows that a failure was not kept.
 */
import { pngPalette } from './imagerie/ecrirePng';
import { iconSize, named, nivColor, nomDe, type PoiCarte, palierMax, terrOf } from './lieux';
import { niveauTuiles, tuilesDe } from './monde';

// Paths pass through unchanged, so the keys of `site` match what `fetch` is asked for.
jest.mock('@/core/config', () => ({ imageSite: (chemin: string) => chemin }));

let site: Record<string, unknown>;
let demandes: string[];
let fichiers: typeof import('./fichiers');
let donnees: typeof import('./donnees');

beforeEach(() => {
  // The loads are remembered inside `fichiers`, so without a reset one test's files would answer
  // the next. Both modules are required after it, and so share one new memory.
  jest.resetModules();
  fichiers = require('./fichiers');
  donnees = require('./donnees');
  demandes = [];
  globalThis.fetch = (async (chemin: string) => {
    demandes.push(chemin);
    const contenu = site[chemin];
    if (!contenu) return new Response('', { status: 500 });
    return new Response(Buffer.isBuffer(contenu) ? new Uint8Array(contenu) : JSON.stringify(contenu));
  }) as typeof fetch;
});

test('readers share one request, and a failed one is made again', async () => {
  site = { '/serveurs/regne1.png': { pas: 'une image' } };
  await expect(Promise.all([fichiers.indexRegne(4), fichiers.indexRegne(4)])).rejects.toThrow('HTTP 500');
  await expect(fichiers.indexRegne(1)).rejects.toThrow('PNG');
  // One pixel: the row is a filter byte of zero, then palette entry 0. The base64 of the file
  // starts after the comma.
  const image = pngPalette(1, 1, [[12, 0, 0]], Uint8Array.of(0, 0)).split(',')[1] ?? '';
  site = { '/serveurs/regne3.png': Buffer.from(image, 'base64') };
  const index = await fichiers.indexRegne(4);
  expect([...index.px]).toEqual([12]);
  expect(await fichiers.indexRegne(3)).toBe(index);
  // Reigns 3 and 4 use the same picture. The two readers at the start made one request, and the
  // last read made none.
  expect(demandes).toEqual(['/serveurs/regne3.png', '/serveurs/regne1.png', '/serveurs/regne3.png']);
});

test('a file of another shape, such as a sign-in page, is a failure, and is asked for again', async () => {
  site = { '/carte/r1/pois_a.json': { connexion: true }, '/carte/names.json': ['pyke'] };
  const arrivees: unknown[] = [];
  await donnees.chargerRegne(1, (arrivee) => arrivees.push(arrivee));
  expect(arrivees).toEqual([{ erreur: true }]);
  expect((await donnees.chargerCommunes()).noms).toBeNull();
  await expect(fichiers.carteRegne(3)).rejects.toThrow();
  site = { '/serveurs/regne3.json': { territoires: [] }, '/carte/names.json': {} };
  expect(await fichiers.carteRegne(3)).toEqual({ territoires: [] });
  expect(await fichiers.nomsSieges()).toEqual({});
});

test('a download that hangs, be it in its body, is given up and made again', async () => {
  const { fetch } = globalThis;
  jest.useFakeTimers();
  globalThis.fetch = async () => new Response(new ReadableStream());
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const perdue = expect(fichiers.nomsSieges()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(30_000);
  await perdue;
  jest.useRealTimers();
  globalThis.fetch = fetch;
  site = { '/carte/names.json': {} };
  expect(await fichiers.nomsSieges()).toEqual({});
});

test('one missing common file holds back none of the others', async () => {
  site = { '/carte/names.json': { pyke: { en: 'Pyke' } } };
  expect(await donnees.chargerCommunes()).toEqual({
    royaumes: [],
    noms: site['/carte/names.json'],
    icones: null,
  });
});

// The letters name the parts that exist. Parts b and c are awaited together, so without b the c
// that did arrive is dropped and `complet` is never sent. Without a, neither is asked for, and the
// error is the only arrival.
test.each([
  [3, '/carte', 'abc', [{ pois: ['a'] }, { pois: ['a', 'b', 'c'], complet: true }]],
  [1, '/carte/r1', 'ac', [{ pois: ['a'] }]],
  [2, '/carte/r2', 'bc', [{ erreur: true }]],
])('reign %i from %s, with the files %s', async (regne, dossier, presents, attendues) => {
  site = Object.fromEntries([...presents].map((part) => [`${dossier}/pois_${part}.json`, [part]]));
  const arrivees: unknown[] = [];
  await donnees.chargerRegne(regne, (arrivee) => arrivees.push(arrivee));
  expect(arrivees).toEqual(attendues);
});

test('what changes with the scale', () => {
  expect([0.49, 0.5, 0.89, 0.9, 1.59, 1.6].map(palierMax)).toEqual([0, 1, 1, 2, 2, 3]);
  expect([0.3399, 0.34, 0.6799, 0.68].map((s) => niveauTuiles(s).z)).toEqual([0, 1, 1, 2]);
  expect([iconSize('capital', 0.1), iconSize('capital', 1), iconSize('ruin', 0.5)]).toEqual([13, 58, 12]);
  expect([7, -1].map(nivColor)).toEqual(['#D2453A', '#8A8F98']);
});

test('fine tiles lie over coarse ones, and end with the grid', () => {
  const cles = tuilesDe(niveauTuiles(1), { x0: 1900, y0: -50, x1: 3000, y1: 256 }).map(({ cle }) => cle);
  // The array's order is the drawing order, coarse first. The box runs on to x 3000 and starts
  // above zero, yet no column past 8 and no negative row comes back.
  expect(cles).toEqual(['0/1_0', '0/2_0', '2/7_0', '2/8_0', '2/7_1', '2/8_1']);
  expect(tuilesDe(niveauTuiles(0.2), { x0: -900, y0: -900, x1: 5000, y1: 5000 })).toHaveLength(12);
});

test('names and territories of places', () => {
  const lieu = (cle: string, categorie: PoiCarte[5]): PoiCarte => [0, 0, '', 0, cle, categorie, 0, 5];
  const noms = { pyke: { fr: 'Pyk', it: '', en: 'Pyke' } };
  // An empty translation counts as missing: both `it` and the absent `es-419` fall back to
  // English.
  expect(['fr', 'it', 'es-419'].map((locale) => nomDe('pyke', noms, locale))).toEqual([
    'Pyk',
    'Pyke',
    'Pyke',
  ]);
  // Any plain object inherits `constructor`, so a bare lookup would return a function instead of
  // falling back to the key.
  expect(['', 'constructor'].map((cle) => nomDe(cle, noms, 'fr'))).toEqual(['', 'constructor']);
  const regions = { seats: { pyke: 9 } };
  // A key without a seat of its own falls back to the place's last field, here 5.
  expect(['pyke', '', 'constructor'].map((cle) => terrOf(lieu(cle, 'sop'), regions))).toEqual([9, 5, 5]);
  const lieux = [
    lieu('b', 'sop'),
    lieu('a', 'sop'),
    lieu('', 'sop'),
    lieu('c', 'town'),
    lieu('z', 'capital'),
  ];
  // Capitals come before seats, and seats go by key; the town and the seat without a key are left
  // out.
  expect(named(lieux).map((nomme) => nomme[4])).toEqual(['z', 'a', 'b']);
});
