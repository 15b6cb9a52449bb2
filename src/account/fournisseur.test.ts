/*
 * Covers the two decisions of a provider sign-in that need no browser; the native modules and the
 * client are therefore empty mocks.
 */
import { codeDeRetour, vientDeNaitre } from './fournisseur';

jest.mock('@/core/supabase', () => ({ supabase: {} }));
jest.mock('expo-linking', () => ({}));
jest.mock('expo-web-browser', () => ({}));

const MAINTENANT = Date.parse('2026-12-26T10:00:00Z');

// The limit is 09:57:00, three minutes before: 179 seconds is new, 181 isn't. An empty date gives
// NaN, which compares false.
test.each([
  ['2026-12-26T09:57:01Z', true],
  ['2026-12-26T09:56:59Z', false],
  ['', false],
])('an account made at %s is new: %s', (creation, neuf) => {
  expect(vientDeNaitre(creation, MAINTENANT)).toBe(neuf);
});

test('only a single code in the address signs the player in', () => {
  expect(codeDeRetour('korvane://connexion?x=1&code=a%2Fb')).toBe('a/b');
  for (const fin of ['', '?code=', '?error=access_denied', '?code=a&code=b'])
    expect(() => codeDeRetour(`korvane://connexion${fin}`)).toThrow('no code');
});
