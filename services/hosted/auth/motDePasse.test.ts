import { hacherMotDePasse, verifierMotDePasse } from './motDePasse';

test.each([
  [256, true],
  [257, false],
])('a password of %i signs can be right: %s', async (longueur, juste) => {
  const motDePasse = 'a1'.repeat(200).slice(0, longueur);
  expect(await verifierMotDePasse(motDePasse, await hacherMotDePasse(motDePasse))).toBe(juste);
});
