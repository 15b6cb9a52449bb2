import { signe } from './lecture';
import { capables, duelsDe, ecart, frappeur, lireRapport, niv1, tuileRasee } from './rapport';

const lot = (...armees: object[]) => lireRapport({ partition: armees }).partition;
const frappes = (...valeurs: number[]) => lot(...valeurs.map((frappe) => ({ frappe })));

test('what a report lacks or garbles reads as empty', () => {
  const rapport = lireRapport({
    cinq: 3,
    lots: [null, { regle: 'x' }],
    roster: [{ role: 'pather' }],
  });
  expect(rapport).toMatchObject({
    cinq: null,
    lots: [{ regle: 'x', lot: null }],
    farm: { chasse: [] },
    roster: [{ role: 'repos', meilleure: null }],
  });
});

test("an army's figures", () => {
  const tuiles = [1, 0.999, 0.998].map((rasee, i) => ({ niveau: i + 1, rasee }));
  const joueurs = [30, 18, 9].map((gagnes) => ({ gagnes, perdus: 2, nonResolus: 5 }));
  const armees = lot({ ids: ['a', 'b', 'c'], kills: [1, 5, 5], tuiles, joueurs }, { combat: 7, garde: 0.4 });
  expect(armees.map(frappeur)).toEqual(['b', '']);
  expect(armees.map(tuileRasee)).toEqual([2, undefined]);
  expect(armees.map((armee) => [armee.frappe, niv1(armee).garde])).toContainEqual([7, 0.4]);
  expect(duelsDe(armees)).toEqual({ duels: 18, n: 25 });
});

test('sets are judged by their first army, and compared over their first three', () => {
  expect([capables(frappes(100, 50, 49)), capables(frappes(0, 0))]).toEqual([2, 2]);
  expect(ecart(frappes(60, 30, 20, 99), frappes(50, 30, 20, 1))).toBeCloseTo(0.1);
  expect([2.5, -2.5, -0.2].map(signe)).toEqual(['+3', '-2', '+0']);
});
