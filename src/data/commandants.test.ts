import { normalize, troopBonus } from './commandants';
import { DRAGONS } from './dragons';
import { INFOS } from './infosCommandants';

test.each([
  ['null', {}],
  ['[[1,2,3]]', {}],
  ['{"daemon":[25,-3,"7",9],"toString":[1,1,1],"corlys":5}', { daemon: [20, 0, 7] }],
  ['{"corlys":[2.5,0.49,null],"daemon":[]}', { corlys: [3, 0, 0], daemon: [0, 0, 0] }],
  ['{"corlys":[true,"x",[4]]}', { corlys: [1, 0, 0] }],
])('the record %s reads as %j', (stored, expected) => {
  expect(normalize(JSON.parse(stored))).toEqual(expected);
});

test.each([
  ['daemon', [0, 0, 0], 0],
  ['daemon', [4, 0, 0], 0.01],
  ['daemon', [5, 0, 0], 0.02],
  ['daemon', [10, 10, 10], 0.08],
  ['daemon', [20, 20, 19], 0.18],
  ['daemon', [20, 20, 20], 0.2],
  ['daemon', [99, 0, 0], 0.2],
  ['constructor', [20, 20, 20], 0],
])('%s at %j adds %d of troops', (k, rangs, bonus) => {
  expect(troopBonus(k, rangs)).toBe(bonus);
});

test('every dragon carries one trait, and every trait serves a commander', () => {
  expect(Object.values(INFOS.traits).flat().sort()).toEqual(DRAGONS.map((d) => d.id).sort());
  const recherches = Object.values(INFOS.commanders).flatMap((infos) => infos.traits);
  expect(new Set(recherches)).toEqual(new Set(Object.keys(INFOS.traits)));
});

test('the rarities follow one another up to the highest rank', () => {
  const suite = INFOS.rarityByRank.map((bande) => bande.from);
  expect([1, ...INFOS.rarityByRank.map((bande) => bande.to + 1)]).toEqual([...suite, INFOS.maxRank + 1]);
  expect(INFOS.talentPower).toHaveLength(INFOS.maxTalentRank);
  expect(INFOS.talentRankCost.reduce((a, b) => a + b)).toBe(112_810);
});
