import { creerEcritures } from './ecritures';

test.each([
  [[true, true], 2],
  [[true, false], 1],
  [[false, true], 2],
  [[false, false], 0],
  [[true, 'throws', false], 1],
])('quick changes answered %j are sent one by one and leave %i', async (reponses, reste) => {
  const ecritures = creerEcritures<number>();
  const journal: string[] = [];
  let montree = 0;
  let connue = 0;
  for (const reponse of reponses) {
    const avant = montree++;
    ecritures.ecrire('ana', {
      avant,
      async envoyer(tenue) {
        journal.push(`sent ${avant}`);
        expect(tenue).toBe(connue);
        await new Promise(setImmediate);
        journal.push(`answered ${avant}`);
        if (reponse === 'throws') throw new Error('lost');
        if (!reponse) return null;
        connue = avant + 1;
        return { tenue: connue };
      },
      remettre: (valeur) => {
        montree = valeur;
      },
    });
  }
  expect([ecritures.enCours('ana'), ecritures.enCours('bob')]).toEqual([true, false]);
  await ecritures.attendre();
  expect(journal).toEqual(reponses.flatMap((_, i) => [`sent ${i}`, `answered ${i}`]));
  expect(montree).toBe(reste);
  expect(ecritures.enCours('ana')).toBe(false);
});

test('a slow change holds up no other key', async () => {
  const { ecrire } = creerEcritures<number>();
  const changement = { avant: 0, remettre() {} };
  ecrire('ana', { ...changement, envoyer: () => new Promise(() => {}) });
  const prise = { tenue: 1 };
  expect(await ecrire('bob', { ...changement, envoyer: async () => prise })).toBe(prise);
});
