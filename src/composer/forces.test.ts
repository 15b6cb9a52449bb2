import { forces } from './forces';

const dragon = { owned: true, level: 9, stars: 1, habits: [2, 0, 0, 0, 0] };
const fiches = {
  data: { syrax: dragon, arrax: dragon, vhagar: { ...dragon, owned: false } },
  research: { tac_assaut: 2 },
  heirloom: { houseLevel: 17, nodes: { 'dragon.1.a': 2 } },
};

test.each([
  ['a level', { data: { ...fiches.data, syrax: { ...dragon, level: 10 } } }, false],
  ['typed troops', { data: { ...fiches.data, syrax: { ...dragon, troops: 900 } } }, false],
  ['research', { research: { ...fiches.research, soin_army3: 1 } }, false],
  ['an heirloom', { heirloom: { houseLevel: 17, nodes: { 'dragon.1.a': 3 } } }, false],
  ['a house level that closes it', { heirloom: { ...fiches.heirloom, houseLevel: 1 } }, false],
  ["a dragon that isn't owned", { data: { arrax: dragon, syrax: dragon } }, true],
  ['a granary', { research: { inf_grenier: 3, ...fiches.research, soin_army3: 0 } }, true],
  ['a level without a text', { research: { ...fiches.research, a: { toString: 1 } } }, true],
  [
    "the realm's heirlooms",
    { heirloom: { houseLevel: 18, nodes: { 'dragon.1.a': 2, 'realm.0.1': 1 } } },
    true,
  ],
])('a record fights otherwise after a change of %s: only when a fight knows it', (_, change, memes) => {
  expect(forces({ ...fiches, ...change }) === forces(fiches)).toBe(memes);
});
