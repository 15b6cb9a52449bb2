/*
 * Pins down the counting, sorting and row layout of the pit on small hand-made pits and on the
 * whole catalogue.
 */
import { dragonNeuf, type Fosse } from '@/core/player';
import { DRAGONS } from '@/data/dragons';
import { completeness, ordonner, ownedCount, ranger } from './fosse';

const dragon = (owned: boolean, habits = [0, 0, 0, 0, 0], level = 1) => ({
  ...dragonNeuf(),
  owned,
  habits,
  level,
});
const tous = (owned: boolean, habits?: number[]): Fosse =>
  Object.fromEntries(DRAGONS.map(({ id }) => [id, dragon(owned, habits)]));

// An owned dragon is worth 0.4, plus 0.12 for each habit above zero: 40 % with none, 0.4 + 5 ×
// 0.12 = 100 % with five. One marked as not owned counts 1 in full, and an id outside the
// catalogue counts nothing.
test.each<[Fosse, number, number]>([
  [{}, 0, 0],
  [{ syrax: dragon(true) }, 1, 1],
  [{ syrax: dragon(false) }, 0, 3],
  [{ inconnu: dragon(true) }, 0, 0],
  [tous(true), DRAGONS.length, 40],
  [tous(true, [1, 2, 3, 4, 5]), DRAGONS.length, 100],
  [tous(false), 0, 100],
])('counts and completeness %#', (fosse, possedes, pct) => {
  expect([ownedCount(fosse), completeness(fosse)]).toEqual([possedes, pct]);
});

test('owned dragons come first, by level and then by score', () => {
  const fosse = {
    arrax: dragon(true, [], 40),
    syrax: dragon(true, [], 12),
    vhagar: dragon(true, [], 12),
    vermax: dragon(false, [], 60),
  };
  // Syrax and vhagar tie at level 12, so the score of 3 decides. Vermax is not owned, so its level
  // 60 is ignored and feskar's 9 leads the rest.
  const ordre = ordonner(fosse, { vhagar: 3, feskar: 9, toString: 1 } as never).map(({ id }) => id);
  expect(ordre.slice(0, 5)).toEqual(['arrax', 'vhagar', 'syrax', 'feskar', 'sheepstealer']);
  expect(ordre).toHaveLength(DRAGONS.length);
});

test('the pit is laid out in rows of its filter', () => {
  // Three dragons in two columns make a title, a full row and a row of one.
  const rangees = ranger({}, { rarete: 'Epic', race: 'Sentinelle', possedes: false }, 2);
  expect(rangees.map((r) => r.cle)).toEqual(['titre-Epic', 'velar+zivern', 'starshower']);
  expect(rangees[0]).toMatchObject({ n: 3, premiere: true });
  expect(ranger({}, { rarete: null, race: null, possedes: true }, 3)).toEqual([]);
  const titres = ranger(tous(true), { rarete: null, race: null, possedes: true }, 3).filter((r) => 'n' in r);
  expect(titres.map((r) => r.premiere)).toEqual([true, false, false]);
});
