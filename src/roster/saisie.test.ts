import { changer, dragonNeuf, type Fosse } from '@/core/player';
import { changerHabitude, changerPuissance, changerTroupes, dater, lireScores } from './saisie';

const syrax = { ...dragonNeuf(), owned: true, level: 30, stars: 4 };

test.each([
  ['12 500', { power: 12500, powerAt: { level: 30, stars: 4, habits: [0, 0, 0, 0, 0] } }],
  ['000', {}],
  ['abc', {}],
])('a power typed as "%s"', (texte, voulu) => {
  const avant = { ...syrax, power: 1, powerAt: { level: 1, stars: 1, habits: [] } };
  const { syrax: apres } = changer({ syrax: avant }, 'syrax', changerPuissance(avant, texte));
  expect(apres).toEqual({ ...syrax, ...voulu });
});

test('no troops is not zero troops', () => {
  const avant = { syrax: { ...syrax, ...changerTroupes('3') } };
  const { syrax: sans } = changer(avant, 'syrax', changerTroupes(''));
  expect(sans).toEqual(syrax);
  expect(changerTroupes('0')).toEqual({ troops: 0 });
});

test('a habit changes alone, also in a record that has none', () => {
  expect(changerHabitude({ ...syrax, habits: [1, 2, 3, 4, 5] }, 2, 0).habits).toEqual([1, 2, 0, 4, 5]);
  expect(changerHabitude({ ...syrax, habits: undefined as never }, 4, 5).habits).toEqual([0, 0, 0, 0, 5]);
});

test('a power without its moment gets that of today, once', () => {
  const fosse = {
    syrax: { ...syrax, power: 9 },
    arrax: { ...syrax, owned: false, power: 9 },
    inconnu: { ...syrax, power: 9 },
  };
  const dates = dater(fosse);
  expect(dates.map(([id]) => id)).toEqual(['syrax']);
  expect(dater(dates.reduce<Fosse>((f, [id, c]) => changer(f, id, c), fosse))).toEqual([]);
});

test('scores are numbers or nothing', () => {
  expect(lireScores({ scores: { syrax: 3, arrax: 'x', vhagar: null } })).toEqual({ syrax: 3 });
  expect([lireScores(null), lireScores({}), lireScores({ scores: 4 })]).toEqual([null, null, null]);
});
