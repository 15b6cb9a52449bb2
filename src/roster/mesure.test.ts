/*
 * Checks team mates and ranks against the real measured table.
 */
import { coequipiers, mesureDe } from './mesure';

test.each([
  ['antares', ['kalspire', 'caraxes']],
  ['zivern', ['moondancer', 'vhagar']],
  ['starshower', ['malachite', 'moondancer']],
  ['kalspire', ['malachite', 'vermithor', 'meleys', 'caraxes', 'moondancer']],
  ['inconnu', []],
])('%s plays with %j', (id, voulus) => {
  // Kalspire shows the default limit of five, an unknown id the empty list.
  expect(coequipiers(id)).toEqual(voulus);
});

test('the rank is the place in the measured list', () => {
  expect(mesureDe('vermithor')).toMatchObject({ rang: 2, total: 38, tier: 'S' });
  // An inherited property name must not pass for a dragon.
  expect(mesureDe('toString')).toBeNull();
});
