import { norm } from './membres';

test.each([
  ['Éric-Dü 42', 'ericdu42'],
  ['Иван', 'иван'],
  [' ★ - ', ''],
])('%s is matched as "%s"', (nom, cle) => {
  expect(norm(nom)).toBe(cle);
});
