/*
 * Checks the start bonuses, colours and capitals of the season variants, with season 4 beside the
 * season that each variant belongs to.
 */
import { FACTIONS } from './factions';
import { bonusDepart, bonusDepartS4, CAPITALES_S4, SAISON_4, VARIANTES } from './saisons';

// Bonuses follow the order of the factions. In `s1` the south starts at sunspear, which gives
// recruit in reign 1 but hunter in season 4.
test.each([
  ['s1', 'shield recruit intelligence', 'shield hunter intelligence'],
  ['s2', 'shield recruit intelligence', 'shield hunter intelligence'],
  ['s2b', 'shield recruit', 'shield hunter'],
  ['s3', 'shield spear cavalry', 'champion warrior sentinel'],
  ['s3x', 'shield spear cavalry recruit', 'champion warrior sentinel hunter'],
])('the factions of %s start with %s, in season 4 with %s', (id, bonus, bonusS4) => {
  const v = VARIANTES.find((variante) => variante.id === id);
  expect(v?.factions.map((f) => bonusDepart(v.regne, f)).join(' ')).toBe(bonus);
  expect(v?.factions.map(bonusDepartS4).join(' ')).toBe(bonusS4);
});

test('a faction wears the colour of its reign', () => {
  for (const v of VARIANTES) {
    // A faction unknown to its reign would get the grey fallback colour and fail here.
    for (const f of v.factions) expect(FACTIONS[v.regne]).toContainEqual({ id: f.id, couleur: f.couleur });
  }
});

test('a place that is no capital gives no bonus', () => {
  // The alternative start is a real capital, so null also proves that it is ignored.
  const ailleurs = { id: 'north', couleur: '#06B5C0', capitale: 'constructor', autreDepart: 'winterfell' };
  expect([bonusDepart(1, ailleurs), bonusDepartS4(ailleurs)]).toEqual([null, null]);
  expect(CAPITALES_S4.size).toBe(11);
  expect(VARIANTES.map((v) => v.id)).toContain(SAISON_4.variante);
});
