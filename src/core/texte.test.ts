import { couper, plier } from './texte';

test.each([
  ['dragon', 4, 'drag'],
  ['ab🐉', 4, 'ab🐉'],
  ['ab🐉', 3, 'ab'],
  ['🐉🐉🐉', 4, '🐉🐉'],
  ['🐉', 1, ''],
])('%j cut to %i is %j', (texte, limite, coupe) => expect(couper(texte, limite)).toBe(coupe));

test.each([
  ['Işıltı', 'ışıltı', true],
  ['İnci', 'inci', true],
  ['シラックス', 'ｼﾗｯｸｽ', true],
  ['Port-Réal', 'REAL', true],
  ['Port-Réal', 'port real', true],
  ['Questeuse de l’Aube', "l'aube", true],
  ['Винтерфелл', 'винтер', true],
  ['ガーネット', 'ガー', true],
  ['ガーネット', 'カ', false],
])('%j searched by %j: %s', (nom, requete, trouve) =>
  expect(plier(nom).includes(plier(requete))).toBe(trouve),
);
