import { perd } from './perte';

const niveau = (level: number) => ({ syrax: { owned: true, level } });
const LE = '2026-01-02T03:04:05.678Z';

test.each([
  ['a value changed on both sides', niveau(10), niveau(11), niveau(12), true],
  ['a value changed here and kept there', niveau(10), niveau(11), niveau(10), true],
  [
    'the same change on both sides',
    niveau(10),
    niveau(11),
    { ...niveau(11), vhagar: { owned: true } },
    false,
  ],
  ['a value changed there alone', niveau(10), { ...niveau(10), vhagar: null }, niveau(12), false],
  ['what was taken away here', { nodes: { a: 3 } }, { nodes: {} }, { nodes: { a: 3 } }, true],
  ['what was taken away there', { nodes: { a: 3 } }, { nodes: { a: 3, b: 1 } }, { nodes: { b: 1 } }, false],
  ['what a guest chose, as the account has it', undefined, { regne: 2 }, { serveur: 12, regne: 2 }, false],
  ['what a guest chose otherwise', undefined, { regne: 3 }, { serveur: 12, regne: 2 }, true],
  ['an hour', { a: 1.7e12, le: LE }, { a: 1.8e12, le: LE }, { a: 1.9e12, le: LE.replace('2', '3') }, false],
  ['a new item of a list', ['a'], ['b', 'a'], ['a'], true],
])('%s', (_, avant, ici, autre, perdu) => {
  expect(perd(avant, ici, autre)).toBe(perdu);
});

test.each([
  ['a figure that went on', 11, 12, false],
  ['one that went back', 11, 9, true],
])('of what may have reached the others: %s', (_, ici, autre, perdu) => {
  expect(perd(niveau(10), niveau(ici), niveau(autre), true)).toBe(perdu);
});
