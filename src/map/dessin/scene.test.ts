/*
 * Checks what a map view shows: which places get markers and names, how matches are coloured and
 * numbered, how a dense set becomes ring paths, and which kingdom names find room. The views are
 * all 400 by 800 pixels with no shift, so scale alone decides how much of the world they cover.
 * Places and names are compared in sequence, so their order counts as much as their presence.
 */
import { vueDe } from '../camera';
import { lieu } from '../lieu.jest';
import type { PoiCarte } from '../lieux';
import { type Choix, SANS_CHOIX } from '../selection';
import { classer, largeur, poserRoyaumes, tracerDense } from './scene';

const vue = (s: number) => vueDe({ tx: 0, ty: 0, s }, { w: 400, h: 800, haut: 0, bas: 800 });
const scene = (s: number, pois: PoiCarte[], choix: Partial<Choix> = {}) =>
  classer(vue(s), pois, null, { ...SANS_CHOIX, ...choix });

const CAPITALE = lieu({ cle: 'capitale', cat: 'capital' });
const POIS = [
  CAPITALE,
  lieu({ cle: 'siege', cat: 'sop', palier: 1, terr: 2 }),
  lieu({ cle: 'ville', cat: 'town', palier: 3, terr: 2 }),
  lieu({ cle: 'loin', cat: 'town', x: 9000, niv: 2 }),
];

// Scales sit on both sides of strict limits: a capital's name needs more than 0.2, a seat's more
// than 0.75. A lit territory shows its places whatever their `palier`, so the town of 3 already
// appears at 0.2.
test.each<[number, Partial<Choix>, string, string, string]>([
  [0.2, {}, 'capitale normal', '', ''],
  [0.21, {}, 'capitale normal', '', 'capitale'],
  [0.75, {}, 'capitale normal, siege normal', '', 'capitale'],
  [0.76, { sel: CAPITALE }, 'capitale normal, siege normal', '', 'siege'],
  [0.2, { terr: 2 }, 'capitale normal, siege allume, ville allume', '', ''],
  [0.2, { terr: 2, cat: 'town' }, 'capitale normal, siege eteint, ville allume', '', ''],
  [0.4, { terr: 2, filtre: { cat: 'town', niv: null } }, 'capitale filtre', 'ville', ''],
  [0.76, { filtre: { cat: 'town', niv: null } }, 'capitale filtre, siege filtre', 'ville', 'ville'],
])('at scale %d with %j', (s, choix, marqueurs, trouves, noms) => {
  const { ordinaires, retenus, libelles } = scene(s, POIS, choix);
  expect(ordinaires.map((vu) => `${vu.lieu[4]} ${vu.eclat}`).join(', ')).toBe(marqueurs);
  expect([retenus, libelles].map((vus) => vus.map((vu) => vu.lieu[4]).join())).toEqual([trouves, noms]);
});

// The last three rows straddle both limits for numbers: 150 matches pass at 0.31 and 151 do not,
// but from 0.32 on the count no longer matters.
test.each([
  ['one level', 1, null, 10, 1, false, false],
  ['one level, chosen', 1, 1, 10, 0.2, true, true],
  ['150 of two levels from afar', 2, null, 150, 0.31, true, true],
  ['151 from afar', 2, null, 151, 0.31, true, false],
  ['151 from nearer', 2, null, 151, 0.32, true, true],
])('colours and numbers of matches: %s', (_, niveaux, niv, length, s, plusieurs, chiffre) => {
  // what lies out of view counts too
  const pois = Array.from({ length }, (_, i) => lieu({ x: i ? 9000 : 100, niv: 1 + (i % niveaux) }));
  expect(scene(s, pois, { filtre: { cat: 'castle', niv } })).toMatchObject({ plusieurs, chiffre });
});

test('the dense drawing has chunks of 120 rings, a path for each colour, and nothing far from the view', () => {
  // Place 0, at x 441, is one unit past the box's edge of 440, which leaves 301 rings.
  const retenus = Array.from({ length: 302 }, (_, i) => ({
    i,
    lieu: lieu({ x: i ? 100 : 441, niv: 1 + (i % 2) }),
  }));
  const { boite, halo, tranches } = tracerDense(vue(1), retenus, true);
  const cercles = (chemin: string) => chemin.split('M').length - 1;
  expect(boite).toEqual({ x0: -40, y0: -40, x1: 440, y1: 880 });
  expect([halo, ...tranches.map(({ contour }) => contour)].map(cercles)).toEqual([301, 120, 120, 61]);
  // The last chunk holds places 241 to 301: 31 odd ones of level 2, then 30 even ones of level 1.
  // The colour met first comes first.
  expect([...(tranches[2]?.couleurs ?? [])].map(([couleur, chemin]) => [couleur, cercles(chemin)])).toEqual([
    ['#3C82C4', 31],
    ['#4E9F5B', 30],
  ]);
  expect(tranches[0]?.contour).toMatch(/^M82.6 100.0a17.36 17.36 0 1 0 34.72 0a17.36 17.36 0 1 0 -34.72 0M/);
});

test('a kingdom is named where its whole name has room', () => {
  // At scale 0.5 the text size is 29, so names less than 43.5 pixels apart in height may clash.
  // VAL lies 30 below NORD and is dropped; having no place, it cannot block BIEF, 50 below NORD.
  // The others fail on width (355 over 248), the left edge, the buttons' corner and the lower
  // limit (900 over 860).
  const royaumes = [
    { k: 'NORD', x: 400, y: 200 },
    { k: 'VAL', x: 500, y: 260 },
    { k: 'BIEF', x: 400, y: 300 },
    { k: 'BEAUCOUP TROP LONG', x: 400, y: 600 },
    { k: 'BORD', x: 60, y: 800 },
    { k: 'ZOOM', x: 620, y: 1400 },
    { k: 'SUD', x: 200, y: 1400 },
    { k: 'LOIN', x: 400, y: 1800 },
  ];
  const noms = (s: number) =>
    poserRoyaumes(vue(s), royaumes, String, { x: 328, y: 650 }).map(({ nom }) => nom);
  expect([noms(0.5), noms(0.95)]).toEqual([['NORD', 'BIEF', 'SUD'], []]);
  expect([largeur('北部', 10, 0.68), largeur('Ab', 10, 0.68)]).toEqual([21, 14]);
});
