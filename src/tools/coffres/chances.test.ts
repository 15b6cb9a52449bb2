/*
 * Checks the odds tables against the dragon data and against worked results, then the reign on
 * which the page opens. A slip in a dragon list, a count or a percentage breaks the agreement
 * between them.
 */
import { poserMagasin } from '@/core/magasin.jest';
import { findDragon } from '@/data/dragons';
import { calculer, vedettes } from './calcul';
import { COFFRES, chestOf, dragonOdds, KINDS, poolOf, RARITIES, REIGNS } from './chances';
import { regneDeDepart } from './regne';

test.each(REIGNS)("the odds of reign %i agree with its chests' dragons", (regne) => {
  for (const { rarity, perDragon, count, dragons } of KINDS.flatMap((kind) => chestOf(regne, kind).slots))
    for (const rarete of RARITIES.filter((presente) => rarity[presente])) {
      expect(dragons?.[rarete]?.map((id) => findDragon(id)?.rarity.toLowerCase())).toEqual(
        Array(count[rarete]).fill(rarete),
      );
      // For example, in reign 3 the middle slot gives 10 / 13 = 0.769, and the table holds 0.77.
      expect(perDragon[rarete]).toBeCloseTo(Number(rarity[rarete]) / Number(count[rarete]), 2);
    }
  // Reign 1 has 12 rare, 11 epic and 11 legendary dragons, so 34; premium has no rare, so 22. Each
  // later reign adds one epic and one legendary.
  expect(KINDS.map((kind) => poolOf(chestOf(regne, kind)).size)).toEqual([32 + 2 * regne, 20 + 2 * regne]);
});

// For velar: 1 - 0.9923² × 0.9808 = 0.034246, the side slot counting twice. The 100 for arrax is a
// rounded 99.997, not a certainty.
test.each([
  [1, 'standard', 'arrax', 0.19075, 100, 6],
  [3, 'standard', 'velar', 0.034246, 82.5, 30],
  [3, 'standard', 'vhagar', 0.0077, 32.1, 130],
  [3, 'premium', 'vhagar', 0.0192, 62.1, 53],
] as const)('reign %i, %s chest, 50 pulls for %s', (regne, kind, id, chance, pct, moyenne) => {
  expect(dragonOdds(chestOf(regne, kind), id)).toBeCloseTo(chance, 5);
  expect(calculer(chestOf(regne, kind), id, 50, String)).toMatchObject({ cible: id, pct, moyenne });
});

test("a dragon that a chest lacks has no chance, and the chest's first stands in", () => {
  expect(dragonOdds(chestOf(2, 'standard'), 'meleys')).toBe(0);
  // The event chest lists no dragons, so any id gets 0.
  expect(dragonOdds(COFFRES.event, 'vhagar')).toBe(0);
  expect(calculer(chestOf(3, 'premium'), 'arrax', 1, String).cible).toBe('caraxes');
});

test("an event's featured dragons", () =>
  expect(vedettes()).toEqual({ n: 24, boost: 7, epic: 12.5, leg: 5 }));

// The server's reign wins over the pick and is capped at 3; a pick that isn't a reign gives 3.
test.each([
  [4, '1', 3],
  [2, '1', 2],
  [null, '1', 1],
  [null, '4', 3],
  [null, 'un', 3],
])('with a server in reign %s and "%s" picked, the page opens on reign %i', (regne, choisi, attendu) => {
  poserMagasin().textes.set('df_serveur_v1', JSON.stringify({ regne })).set('df_reign', choisi);
  expect(regneDeDepart()).toBe(attendu);
});
