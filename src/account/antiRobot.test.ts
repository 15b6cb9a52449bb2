/*
 * Pins both ends of the challenge's exchange: how a posted message is read back into a token, and
 * which language code the page is given.
 */
import { lireJeton, pageTurnstile } from './antiRobot';

test.each([
  ['{"jeton":"T1"}', 'T1'],
  ['{"jeton":null}', ''],
  ['{}', ''],
  ['null', ''],
  ['T1', ''],
])('the message %s holds the token "%s"', (message, jeton) => {
  expect(lireJeton(message)).toBe(jeton);
});

test.each([
  ['es-419', 'es'],
  ['pt-BR', 'pt-br'],
  ['ja', 'ja'],
] as const)('the challenge speaks %s as "%s"', (locale, langue) => {
  expect(pageTurnstile('dark', locale)).toContain(`"theme":"dark","language":"${langue}"`);
});
