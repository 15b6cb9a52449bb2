import { apparence, lireTag } from './tag';

test.each([
  ['a control', 'A\u0007BC'],
  ['a format', 'A\u200bBC'],
  ['an annotation', 'A\ufff9BC'],
  ['a turn of direction', '\u202eABC'],
  ['the end of a line', 'A\u2028BC'],
  ['a sign of private use', 'A\ue000BC'],
  ['a sign that nobody has defined', 'A\u0378BC'],
  ['a variation', 'ABC\ufe0f'],
  ['a mark', 'AB\u0336C'],
  ['a blank symbol', 'ABC\u2800'],
  ['letters of another width', 'ＡＢＣ'],
  ['Cyrillic letters', '\u0410\u0412\u0421'],
  ['Greek letters', '\u0391\u0392C'],
  ['Cherokee letters', '\u13aa\u13f4\u13df'],
  ['Lisu letters', '\ua4ee\ua4d0\ua4da'],
])('%s makes no second [ABC]', (_, tag) => {
  expect(apparence(tag)).toBe('ABC');
});

test.each(['ÉTÉ', 'İST', 'СССР', 'が行', 'ต้น', 'A B', '♥7-'])('[%s] stays as its players write it', (tag) => {
  expect(lireTag(` ${tag.toLowerCase().normalize('NFD')} `)).toBe(tag);
});
