import { reporter } from './reporter';

test.each<[string, unknown, unknown, unknown, unknown]>([
  ['a change', 'war', 'raid', 'siege', 'siege'],
  ['no change', 'war', 'raid', 'raid', 'war'],
  ['what is added and taken', ['a', 'b', 'c'], ['a', 'b'], ['b', 'd'], ['b', 'c', 'd']],
  ['what both have added', ['a'], [], ['a'], ['a']],
  [
    'each field by itself',
    { nom: 'war', voir: { qui: 'tous', ecrit: ['a'] } },
    { nom: 'raid', voir: { qui: 'staff', ecrit: [] } },
    { nom: 'siege', voir: { qui: 'staff', ecrit: ['b'] } },
    { nom: 'siege', voir: { qui: 'tous', ecrit: ['a', 'b'] } },
  ],
])('%s is done to another state', (_, ici, avant, apres, suite) => {
  expect(reporter(ici, avant, apres)).toEqual(suite);
});
