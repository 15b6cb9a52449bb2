import { tableur } from './tableur';

test('no text runs as a formula or shifts a column, and numbers stay numbers', () => {
  const lignes = [
    ['=1+1', '@a', '-b', -3],
    ['a;b', 'dit "non"', '+a\nb', 'Éloi'],
  ];
  expect(tableur(lignes)).toBe(`\ufeff'=1+1;'@a;'-b;-3\n"a;b";"dit ""non""";"'+a\nb";Éloi`);
});
