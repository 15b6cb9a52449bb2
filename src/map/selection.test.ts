/*
 * Checks the pure functions that turn taps, filters and typed text into a choice, a list of places
 * or a camera position. Places come from the `lieu` helper, which overrides a few fields of a
 * default place; the cases count on that default standing at 100, 100 in territory 1. Names come
 * from a small table, so that accents can be tested without the game's texts.
 */
import { lieu } from './lieu.jest';
import type { PoiCarte } from './lieux';
import {
  type Choix,
  cadrage,
  chercher,
  filtrer,
  indexDe,
  lieuTouche,
  SANS_CHOIX,
  selectionner,
  siegeDe,
} from './selection';

const NOMS: Record<string, string> = { sunspear: 'Lancehélion', theeyrie: 'Les Eyrié', isle: 'Île' };
const nom = ([, , , , cle]: PoiCarte) => NOMS[cle] ?? cle;

// The second column is in world units and is multiplied by the scale: 13 at scale 2 is 26 screen
// pixels, already out of reach because the limit itself is excluded. Both places have `palier` 2,
// too high to show at scale 0.6 unless the territory or the filter lets them through.
test.each<[string, number, number, Partial<Choix>, boolean]>([
  ['25 pixels away', 25, 1, {}, true],
  ['26 pixels away', 26, 1, {}, false],
  ['26 pixels away at another scale', 13, 2, {}, false],
  ['on a place too small for the scale', 0, 0.6, {}, false],
  ['on it in the lit territory', 0, 0.6, { terr: 1 }, true],
  ['on it as a match of the filter', 0, 0.6, { filtre: { cat: 'castle', niv: 1 } }, true],
  ['on a place of another level than the filter', 0, 2, { filtre: { cat: 'castle', niv: 2 } }, false],
])('a tap %s', (_, ecart, echelle, choix, touche) => {
  // of two places that are equally near, the first
  const pois = [lieu({ palier: 2 }), lieu({ palier: 2, cle: 'second' })];
  const trouve = lieuTouche(
    { pois, regions: null },
    { ...SANS_CHOIX, ...choix },
    { x: 100 + ecart, y: 100 },
    echelle,
  );
  // `toBe` compares identity, so an equal copy or the second place would fail.
  expect(trouve).toBe(touche ? pois[0] : null);
});

test('a category lasts as long as its territory is the lit one', () => {
  const choix: Choix = { ...SANS_CHOIX, sel: lieu(), terr: 1, cat: 'town' };
  expect(selectionner(choix, lieu({ x: 5 }), null)).toMatchObject({ terr: 1, cat: 'town' });
  expect(selectionner(choix, lieu({ terr: -1 }), null)).toMatchObject({ terr: 1, cat: 'town' });
  // The place's own territory is 1, but the seats' table gives its key 2, and the table wins.
  expect(selectionner(choix, lieu({ cle: 'pyke' }), { seats: { pyke: 2 } })).toMatchObject({
    terr: 2,
    cat: null,
  });
  const filtre = { cat: 'ruin', niv: null } as const;
  // A filter puts out the territory and its category but keeps the selected place; deselecting,
  // below, keeps only the filter.
  expect(filtrer(choix, filtre)).toEqual({ ...SANS_CHOIX, sel: choix.sel, filtre });
  expect(selectionner({ ...choix, filtre }, null, null)).toEqual({ ...SANS_CHOIX, filtre });
});

test('a place links to the seat of its territory, unless it is that seat', () => {
  const lieux = [lieu(), lieu({ cle: 'pyke' }), lieu({ terr: 2 })];
  // The last place gets null for another reason: territory 2 has no seat in the table.
  expect(lieux.map((un) => siegeDe(un, { seats: { pyke: 1 } }))).toEqual(['pyke', null, null]);
});

// One letter is too short to search. Nine forts match but eight are returned. Five digits are no
// coordinate, so that text is searched for as a name and finds nothing.
test.each([
  ['l', []],
  [' LANCEHELION ', ['sunspear']],
  ['suns', ['sunspear']],
  ['eyrié', ['theeyrie']],
  ['fort', ['fort0', 'fort1', 'fort2', 'fort3', 'fort4', 'fort5', 'fort6', 'fort7']],
  ['10400, 1656', []],
])('a search for "%s"', (texte, cles) => {
  const forts = Array.from({ length: 9 }, (_, i) => `fort${i}`);
  const pois = ['', 'sunspear', 'theeyrie', ...forts].map((cle) => lieu({ cle }));
  expect(chercher(texte, pois, nom).map((trouve) => trouve[4])).toEqual(cles);
});

test.each(['012, 340', '012;340', '012 340', '012 : 340'])('"%s" are coordinates', (texte) => {
  // The label keeps the zero as typed while the number drops it, and y is converted: 340 becomes
  // 2971.
  expect(chercher(texte, [], nom)).toEqual([[12, 2971, '', 0, '012, 340', 'coord', 0, -1]]);
});

test("the index has the capitals first, then the alphabet of the player's language", () => {
  const pois = [
    lieu({ cle: 'Jade', cat: 'sop' }),
    lieu({ cle: 'isle', cat: 'sop' }),
    lieu({ cle: 'sunspear', cat: 'capital' }),
  ];
  // Comparing character codes would put Île after Jade; the collator sorts it under I.
  expect(indexDe(pois, nom, 'fr').map(nom)).toEqual(['Lancehélion', 'Île', 'Jade']);
});

test('places are framed with some room, a single one as a square of 60', () => {
  const cadre = { w: 240, h: 800, haut: 100, bas: 600 };
  // The spans are 200 and 1000, so the scale is min(240 / 200, 500 / 1000) × 0.78 = 0.39. For the
  // single place below it is 240 / 60 × 0.78 = 3.12.
  expect(cadrage([lieu(), lieu({ x: 300, y: 1100 })], cadre)).toEqual({ x: 200, y: 600, s: 0.39 });
  expect(cadrage([lieu()], cadre)).toEqual({ x: 100, y: 100, s: 3.12 });
  expect(cadrage([], cadre)).toBeNull();
});
