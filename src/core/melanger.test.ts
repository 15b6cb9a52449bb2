import { melanger } from './melanger';

test('every number has its turn', () => {
  expect(melanger(25).sort((a, b) => a - b)).toEqual(Array.from({ length: 25 }, (_, i) => i + 1));
});
