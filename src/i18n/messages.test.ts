import { resolve } from './messages';

test.each([
  ['Bonjour {name} !', { name: 'Ana' }, 'fr', 'Bonjour Ana !'],
  ['{n, plural, one {# résultat} other {# résultats}}', { n: 0 }, 'fr', '0 résultat'],
  ['{n, plural, one {# result} other {# results}}', { n: 0 }, 'en', '0 results'],
  ['{n, plural, =0 {rien} other {{a} et {n}}}', { n: 0, a: 'x' }, 'fr', 'rien'],
  ['{n, plural, one {# бой} few {# боя} many {# боёв} other {# боя}}', { n: 3 }, 'ru', '3 боя'],
  ['{n, plural, one {a} other {b}}', {}, 'es-419', 'b'],
  ['{g, select, f {prête} other {prêt}}', { g: 'f' }, 'fr', 'prête'],
  ['{g, select, f {prête} other {prêt}}', { g: 'constructor' }, 'fr', 'prêt'],
  ['{toString}|{absent}', {}, 'fr', '|'],
  ['reste {ouvert', { ouvert: 1 }, 'fr', 'reste 1'],
])('%s %j in %s', (message, values, locale, text) => {
  expect(resolve(message, values, locale)).toBe(text);
});
