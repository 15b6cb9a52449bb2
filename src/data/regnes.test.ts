/*
 * Checks how server numbers are read, which faction colours a reign knows, and how bonuses fall on
 * the capitals of each map.
 */
import { couleurFaction, FACTIONS } from './factions';
import { CAPITALES_REGNE, carteDe, REGNES, serveurNum } from './regnes';

// Whole numbers from 1 to 9999 pass, even as `42.0` or with spaces around. The last row is an
// object that JavaScript can't convert to a primitive: `Number` would throw on it, yet the answer
// must be null.
test.each([
  ['12', 12],
  [' 12 ', 12],
  ['42.0', 42],
  [9999, 9999],
  ['10000', null],
  ['12.5', null],
  ['-3', null],
  ['0', null],
  ['', null],
  ['abc', null],
  [undefined, null],
  [{ toString: 1, valueOf: 1 }, null],
])('the server number in %p is %p', (value, expected) => {
  expect(serveurNum(value)).toBe(expected);
});

test('a faction has its colour in its own reign only', () => {
  expect(couleurFaction(4, 'dorne')).toBe('#D453C9');
  expect(couleurFaction(1, 'dorne')).toBeNull();
  expect(couleurFaction(0, 'dorne')).toBeNull();
  expect([1, 2, 3, 4].map((regne) => FACTIONS[regne]?.length)).toEqual([3, 3, 4, 4]);
});

test('every reign has the same eleven capitals and the same bonuses, on places of its own', () => {
  const lieux = (regne: number) => CAPITALES_REGNE[regne]?.map((c) => c.lieu).sort();
  const bonus = (regne: number, lieu: string) => CAPITALES_REGNE[regne]?.find((c) => c.lieu === lieu);
  expect(new Set(lieux(1)).size).toBe(11);
  for (const regne of REGNES) expect(lieux(regne)).toEqual(lieux(1));
  // Winterfell is second in the list of reigns 1 and 2, so it takes the second bonus; on the map
  // of reign 3 it is eighth and gives instincts.
  expect(bonus(2, 'winterfell')).toEqual({ lieu: 'winterfell', bonus: 'shield', moteur: 'casterlyrock' });
  expect(bonus(carteDe(4), 'winterfell')).toEqual({
    lieu: 'winterfell',
    bonus: 'instincts',
    moteur: 'winterfell',
  });
});
