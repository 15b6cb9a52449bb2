import { SIEGES } from './sieges';
import { createTerrain } from './terrain';
import { territoryAt } from './territories';

test('every seat stands on dry land, in the territory of its number', () => {
  const terrain = createTerrain();
  const wrong = SIEGES.filter(({ x, y }, i) => territoryAt(terrain, x, y) !== i + 1);
  expect(wrong.map(({ siege }) => siege)).toEqual([]);
});
