/*
 * Checks troop affinities, and that dragons and vanguard abilities match in both directions.
 */
import { VANGUARDS, vanguardOf } from './avantGardes';
import { DRAGONS, findDragon } from './dragons';
import { affinityOf } from './troupes';

// A troop in neither list is neutral, even an unknown one like `catapulte`.
test.each([
  ['vhagar', 'siege', 'green'],
  ['syrax', 'siege', 'red'],
  ['sheepstealer', 'siege', 'neutral'],
  ['vhagar', 'catapulte', 'neutral'],
])('%s leads %s: %s', (id, troupe, affinite) => {
  expect(affinityOf(findDragon(id) ?? { green: [], red: [] }, troupe)).toBe(affinite);
});

test('every dragon has a vanguard ability of its own breed', () => {
  for (const d of DRAGONS) expect([d.id, vanguardOf(d.id)?.breed]).toEqual([d.id, d.breed]);
  // An ability that no dragon uses would make the sets differ.
  expect(new Set(DRAGONS.map((d) => vanguardOf(d.id)))).toEqual(new Set(VANGUARDS));
  expect(vanguardOf('constructor')).toBeNull();
});
