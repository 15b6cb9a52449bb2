import { creerJeton, DUREE_ACCES, lireJeton } from './jetons';

test('an access token holds for an hour, for whoever has the secret', () => {
  const secret = Buffer.from('a secret');
  const utilisateur = { sub: 'u1', email: 'ana@example.org', session_id: 's1' };
  const debut = Date.UTC(2026, 0, 1);
  const jeton = creerJeton(secret, utilisateur, debut);
  const fin = debut + DUREE_ACCES * 1000;
  expect(lireJeton(secret, jeton, fin - 1)).toEqual(utilisateur);
  expect(lireJeton(secret, jeton, fin)).toBeNull();
  expect(lireJeton(Buffer.from('another'), jeton, debut)).toBeNull();
});
