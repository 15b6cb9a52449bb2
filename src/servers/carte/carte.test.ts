/*
 * Pins the edge cases of the map's pure calculations: shares above the whole, points outside the
 * picture and the limits of a day.
 */
import { forcesDe, pourcent, valeurSous } from './forces';
import { carteAu, finDuJour } from './historique';

// Three held out of a total of two leave 2 - 3 = -1, which is cut to 0. The two factions with none
// keep their given order.
test('a neutral territory counts for its holder, and leaves nobody no less than nothing', () => {
  const territoires = [1, 2, 3].map((i) => ({ i, siege: '', x: 0, y: 0, neutre: i === 3 }));
  const tenu = { f: 'south', at: '' };
  const { classees, partLibre } = forcesDe(
    1,
    { regne: 1, w: 1, h: 1, territoires },
    { 1: tenu, 2: tenu, 3: tenu },
  );
  expect(classees.map(({ id, compte }) => [id, compte])).toEqual([
    ['south', 3],
    ['north', 0],
    ['central', 0],
  ]);
  expect(pourcent(partLibre, 'fr')).toBe('0 %');
});

// At x 10 and y 60 the point is in column 0, row 1, so index 2 holds 3. At x 100 the column is 2,
// already outside.
test('a tap outside the picture, or without a position, hits nothing', () => {
  const index = { w: 2, h: 2, px: Uint8Array.of(1, 2, 3, 4) };
  expect([10, 60, 100, Number.NaN].map((x) => valeurSous(index, 100, x, 60))).toEqual([
    3,
    4,
    undefined,
    undefined,
  ]);
});

// One day back ends at the very instant of the older change, which is kept; two days back undoes
// both.
test('days end in UTC, and a change made at their last instant belongs to them', () => {
  const changements = [
    { i: 1, f: 'south', avant: 'north', at: '2026-12-26T00:00:00.000Z' },
    { i: 1, f: 'north', avant: null, at: '2026-12-25T23:59:59.999Z' },
  ];
  const tenant = (jours: number) =>
    carteAu({ 1: { f: 'south', at: '' } }, changements, finDuJour(jours, Date.parse('2026-12-26T01:00Z')))[1]
      ?.f;
  expect([0, 1, 2].map(tenant)).toEqual(['south', 'north', null]);
});
