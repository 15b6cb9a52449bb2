/*
 * Checks the size, order and texts of the research trees, then samples tiers whose ids are built
 * from a prefix and a list.
 */
import { content } from '@/i18n/catalogues/fr/content';
import { AMELIORATIONS_REGNE_3, allNodes, TREES } from './recherche';

test('the three branches hold 71 nodes, each with its texts', () => {
  const nodes = allNodes();
  const ids = nodes.map((node) => node.id);
  // 17 + 26 + 28 = 71, the number of labels that the catalogue must hold too.
  expect(Object.values(TREES).map((paliers) => paliers.flatMap((p) => p.nodes).length)).toEqual([17, 26, 28]);
  expect([ids[0], ids.at(-1)]).toEqual(['inf_grenier', 'soin_def2_chasseur']);
  expect(Object.keys(content).filter((key) => /^research\.node\..*\.label$/.test(key))).toHaveLength(71);
  expect(new Set(ids).size).toBe(71);
  // A missing text reads as an empty string, so this finds ids without a catalogue entry.
  expect(nodes.filter((node) => !node.label || !node.effect)).toEqual([]);
  expect(ids).toEqual(expect.arrayContaining([...AMELIORATIONS_REGNE_3]));
});

test('families run through troops and breeds in their order', () => {
  expect(TREES.tactiques[2]?.nodes.map((node) => [node.id, node.max])).toEqual([
    ['tac_dmg1_cavalerie', 5],
    ['tac_dmg1_arc', 5],
    ['tac_dmg1_piquier', 5],
    ['tac_dmg1_bouclier', 5],
  ]);
  // Index 9 is tier 10, and index 1 the second breed.
  expect(TREES.soins[9]?.nodes[1]).toMatchObject({
    id: 'soin_def2_guerrier',
    max: 10,
    label: 'Défense des Guerriers II',
  });
});
