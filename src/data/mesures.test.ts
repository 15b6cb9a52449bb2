/*
 * Checks the ranking table against the dragon list: tier limits, order, and agreement between rows
 * that share a trio.
 */
import { DRAGONS } from './dragons';
import { MESURES } from './mesures';
import { tierOf } from './tiers';

// Each limit belongs to the higher tier: 0.8 is still S, and 0.7999 is already A.
test.each([
  [0.8, 'S'],
  [0.7999, 'A'],
  [0.62, 'A'],
  [0.33, 'B'],
  [0.3299, 'C'],
])('a note of %d is tier %s', (note, tier) => {
  expect(tierOf(note)).toBe(tier);
});

test('no dragon is ranked twice, and the best come first', () => {
  const notes = MESURES.map((m) => m.note);
  const connus = DRAGONS.filter((d) => MESURES.some((m) => m.id === d.id));
  // A repeated id or one missing from `DRAGONS` fails here, while a dragon without a measure is
  // let through.
  expect(MESURES.map((m) => m.id).sort()).toEqual(connus.map((d) => d.id).sort());
  // The set drops equal notes, so a tie fails as well as a wrong order.
  expect(notes).toEqual([...new Set(notes)].sort((a, b) => b - a));
  expect(MESURES.map((m) => m.tier).join('')).toBe(
    'S'.repeat(9) + 'A'.repeat(6) + 'B'.repeat(11) + 'C'.repeat(12),
  );
});

test('the best trio of a dragon holds it, and no trio has two scores', () => {
  const scores = new Map<string, number>();
  for (const { id, best, bestTrio } of MESURES) {
    expect(new Set(bestTrio).size).toBe(3);
    expect(bestTrio).toContain(id);
    // The key keeps the flank order: the same three dragons placed otherwise count as another
    // trio.
    const trio = bestTrio.join();
    expect(scores.get(trio) ?? best).toBe(best);
    scores.set(trio, best);
  }
  const ensemble = (a: string, b: string) =>
    MESURES.filter((m) => m.bestTrio.includes(a) && m.bestTrio.includes(b)).length;
  expect(['malachite', 'vermithor', 'meleys', 'caraxes'].map((id) => ensemble('kalspire', id))).toEqual([
    16, 5, 3, 2,
  ]);
});
