/*
 * Checks the two heirloom trees: their total ranks and house levels, their keys, and that nodes
 * and catalogue match.
 */
import { content } from '@/i18n/catalogues/fr/content';
import { HTREES, nodeId } from './reliques';

const [dragon, realm] = HTREES;

test('each tree spends the ranks that the game gives it', () => {
  const rangs = HTREES.map((arbre) =>
    arbre.clusters.reduce((n, c) => n + c.ampMax + c.nodes.reduce((m, node) => m + node.max, 0), 0),
  );
  // Nodes plus one amplifier per cluster, at 15 ranks each: (51 + 9) × 15 = 900 and (43 + 9) × 15
  // = 780.
  expect(rangs).toEqual([900, 780]);
  // The ninth cluster opens 8 × 11 levels after the first: 6 + 88 = 94 and 1 + 88 = 89.
  expect([dragon?.clusters[8]?.gate, realm?.clusters[8]?.gate]).toEqual([94, 89]);
});

test('a key names the input whose text the player reads', () => {
  // Both positions count from 0.
  expect(nodeId('dragon', 4, 5)).toBe('dragon.4.5');
  expect(dragon?.clusters[4]?.nodes[5]?.name).toBe('Chasseur : Instinct');
  expect(nodeId('realm', 0, 'a')).toBe('realm.0.a');
  expect(realm?.clusters[0]?.ampName).toBe("Amplificateur d'Expansion de royaume I");
});

test('every heirloom text of the catalogue has its node', () => {
  const noms = HTREES.flatMap((arbre) => arbre.clusters.flatMap((c) => c.nodes.map((node) => node.name)));
  expect(noms).not.toContain('');
  expect(noms).toHaveLength(
    Object.keys(content).filter((key) => /^heirloom\..*\.n\d+\.name$/.test(key)).length,
  );
});
