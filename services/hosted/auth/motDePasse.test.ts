import crypto from 'node:crypto';
import { hacherMotDePasse, verifierMotDePasse } from './motDePasse';

test.each([
  [256, true],
  [257, false],
])('a password of %i signs can be right: %s', async (longueur, juste) => {
  const motDePasse = 'a1'.repeat(200).slice(0, longueur);
  const garde = await hacherMotDePasse(motDePasse, 'dan');
  expect(await verifierMotDePasse(motDePasse, garde, 'dan')).toBe(juste);
});

test('two passwords are tried at a time, and one address keeps no other waiting', async () => {
  let enCours = 0;
  jest.spyOn(crypto, 'scrypt').mockImplementation((...demande: unknown[]) => {
    expect(++enCours).toBeLessThanOrEqual(2);
    setImmediate(() => {
      enCours--;
      (demande.at(-1) as (erreur: null, cle: Buffer) => void)(null, Buffer.alloc(32));
    });
  });
  const essayes: string[] = [];
  await Promise.all(
    ['eve', 'eve', 'eve', 'eve', 'bob', 'ana'].map((adresse) =>
      verifierMotDePasse('Vhagar-1', null, adresse).then(() => essayes.push(adresse)),
    ),
  );
  expect(essayes).toEqual(['eve', 'bob', 'ana', 'eve', 'eve', 'eve']);
});
