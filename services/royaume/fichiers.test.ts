import sharp from 'sharp';
import { CAPITALES_REGNE } from '@/data/regnes';
import { general as anglais } from '@/i18n/catalogues/en/general';
import { general as francais } from '@/i18n/catalogues/fr/general';
import { LOCALES } from '@/i18n/locale';
import type { Lieu, Territoire } from '../../pictures/map/records';
import { lancer, type Services } from '../essais/lancer';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterAll(() => services.arreter());

async function octets(chemin: string) {
  const reponse = await fetch(services.url + chemin);
  if (!reponse.ok) throw new Error(`${chemin}: ${reponse.status}`);
  return Buffer.from(await reponse.arrayBuffer());
}
const lire = async (chemin: string) => JSON.parse(String(await octets(chemin)));
const pixels = async (chemin: string) =>
  sharp(await octets(chemin))
    .raw()
    .toBuffer();

describe.each([
  [1, '/carte/r1'],
  [2, '/carte/r2'],
  [3, '/carte'],
])('map %i', (numero, dossier) => {
  let territoires: Territoire[];
  beforeAll(async () => {
    ({ territoires } = await lire(`/serveurs/regne${numero}.json`));
  });

  test('its index is a plain grey PNG in which each seat stands on its own number', async () => {
    const image = await octets(`/serveurs/regne${numero}.png`);
    // Width, height; 8 bits, grey, not interlaced
    expect([image.readUInt32BE(16), image.readUInt32BE(20), ...image.subarray(24, 29)]).toEqual([
      519, 827, 8, 0, 0, 0, 0,
    ]);
    const index = await sharp(image).extractChannel(0).raw().toBuffer();
    expect(territoires.filter(({ i, x, y }) => index[Math.floor(y) * 519 + Math.floor(x)] !== i)).toEqual([]);
    expect(new Set(index)).toEqual(new Set([0, 255, ...territoires.map(({ i }) => i)]));
  });

  test("its capitals are the reign's and come first, and every seat has ten names", async () => {
    expect(new Set(territoires.slice(0, 11).map(({ siege, cap }) => cap && siege))).toEqual(
      new Set(CAPITALES_REGNE[numero]?.map(({ lieu }) => lieu)),
    );
    const noms = await lire('/carte/names.json');
    for (const { code } of LOCALES)
      expect(new Set(territoires.map(({ siege }) => noms[siege][code]).filter(Boolean)).size).toBe(150);
  });

  test('the map screen and the plans are told the same', async () => {
    const pois = (await Promise.all([...'abc'].map((part) => lire(`${dossier}/pois_${part}.json`)))).flat();
    const vus = new Set(pois.map(([x, y, , , cle, ...reste]) => `${[x, 3311 - y, cle, ...reste]}`));
    const lieux: Lieu[] = await lire(`/serveurs/lieux${numero}.json`);
    const attendus = [
      ...territoires.map((t) => `${[t.gx, t.gy, t.siege, t.cap ? 'capital' : 'sop', t.niv, t.i]}`),
      ...lieux.map(
        ([, , , categorie, niveau, territoire, gx, gy]) => `${[gx, gy, '', categorie, niveau, territoire]}`,
      ),
    ];
    expect(attendus.filter((lieu) => !vus.has(lieu))).toEqual([]);
    expect(vus.size - attendus.length).toBe(1100);

    const { seats } = await lire(`${dossier}/regions.json`);
    const economie = await lire(`${dossier}/econ.json`);
    for (const { i, siege } of territoires) {
      const { t, r }: { t: number; r: Record<string, number> } = economie[i];
      expect([seats[siege], Object.values(r).reduce((a, b) => a + b)]).toEqual([i, Math.round(t / 10)]);
    }
    const icones = await lire('/carte/icons/icons.json');
    expect(pois.filter(([, , icone]) => !icones[icone])).toEqual([]);
  });
});

test('a seat that the interface names is called the same on the map', async () => {
  const noms = await lire('/carte/names.json');
  for (const [langue, textes] of Object.entries({ fr: francais, en: anglais }))
    for (const [cle, nom] of Object.entries(textes))
      if (cle.startsWith('season.place.')) expect(noms[cle.replace('season.place.', '')][langue]).toBe(nom);
});

test('every icon has the size that is announced', async () => {
  for (const [cle, taille] of Object.entries(await lire('/carte/icons/icons.json'))) {
    const { width, height } = await sharp(await octets(`/carte/icons/${cle}.webp`)).metadata();
    expect({ w: width, h: height }).toEqual(taille);
  }
});

test("the sea ends in the screen's background, and nothing is drawn off the grid", async () => {
  const tuile = await pixels('/carte/tiles/0/0_1.webp');
  const bord = Array.from({ length: 512 }, (_, y) =>
    [0x30, 0x34, 0x3a].map((fond, i) => Math.abs(Number(tuile[y * 512 * 3 + i]) - fond)),
  );
  expect(Math.max(...bord.flat())).toBeLessThanOrEqual(3);
  for (const chemin of ['/carte/tiles/0/3_0.webp', '/carte/tiles/3/0_0.webp', '/carte/r4/econ.json'])
    await expect(octets(chemin)).rejects.toThrow('404');
});

test('places of the third reign have their hit points by level', async () => {
  const { bastion, regnes } = await lire('/serveurs/pv_lieux.json');
  expect(bastion).toEqual([600000, 750000]);
  expect(regnes[3].castle).toEqual({ 1: 100000, 2: 150000, 3: 200000, 4: 250000, 5: 300000 });
});
