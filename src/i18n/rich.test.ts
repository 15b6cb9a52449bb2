import { decouper } from './rich';

test('each tagged run goes to its renderer; what pairs with nothing stays as written', () => {
  const b = (texte: string) => `[${texte}]`;
  expect(decouper('<b>x</b> y <i>z', { b })).toEqual(['[x]', ' y <i>z']);
  expect(decouper('<a>x\n</a><b>y<b>z</b></b>', { b })).toEqual(['x\n', '[y<b>z]', '</b>']);
  expect(decouper('<constructor>x</constructor>', {})).toEqual(['x']);
});
