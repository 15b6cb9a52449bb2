/*
 * Shows that strength doesn't decide acceptance: 'Ab1!' scores 3 but is too short, while
 * 'abcdefg1' scores 2 and passes. Accented letters score as symbols.
 */
import { forceMotDePasse, motDePasseAccepte } from './motDePasse';

test.each([
  ['abc', 0, false],
  ['abcdefgh', 1, false],
  ['12345678', 2, false],
  ['abcdefg1', 2, true],
  ['Abcdefgh', 2, false],
  ['Abcdef!h', 3, false],
  ['Abcdefg1', 3, true],
  ['Abcdefg1!', 4, true],
  ['Ab1!', 3, false],
  ['abcdefghijk1!', 4, true],
  ['abcdefghijkl', 1, false],
  ['éééééééé1', 3, false],
])('"%s" has strength %d, accepted: %s', (mot, force, accepte) => {
  expect(forceMotDePasse(mot)).toBe(force);
  expect(motDePasseAccepte(mot)).toBe(accepte);
});
