import { poserMagasin } from '@/core/magasin.jest';
import { changer, type DragonJoueur, dragonNeuf, type Fosse, lireFosse } from '@/core/player';
import {
  changerHabitude,
  changerNiveau,
  changerPuissance,
  changerTroupes,
  dater,
  daterArmees,
  figerTroupes,
  lireScores,
} from './saisie';

const { textes } = poserMagasin();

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

test('what is filled in until armies are asked for belongs to the moment of typed troops', () => {
  const stocke = () => lireFosse().syrax ?? syrax;
  const poser = (changements: Partial<DragonJoueur>) =>
    textes.set('df_player_v1', JSON.stringify(changer({ syrax: stocke() }, 'syrax', changements)));
  textes.set('df_player_v1', JSON.stringify({ syrax }));
  poser(changerTroupes('9 000'));
  poser(changerNiveau(stocke(), 40));
  daterArmees();
  textes.set('df_research_v1', '{"nodes":{"soin_army1":2,"soin_force1":3}}');
  expect(stocke().troopsAt).toBeUndefined();

  figerTroupes();
  poser(changerNiveau(stocke(), 41));
  poser(changerNiveau(stocke(), 42));
  const troopsAt = { troops: 9000, level: 40, stars: 4, army: { soin_army1: 2 } };
  expect(stocke()).toEqual({ ...syrax, level: 42, troops: 9000, troopsAt });

  const apres = textes.get('df_player_v1');
  figerTroupes();
  daterArmees();
  expect(textes.get('df_player_v1')).toBe(apres);
});

test('asking for armies changes nothing in a roster of before: another device may hold changes of it', () => {
  const ancienne = JSON.stringify({ syrax: { ...syrax, troops: 8000 }, arrax: { ...syrax, troops: 7000 } });
  textes.set('df_player_v1', ancienne);
  figerTroupes();
  expect(textes.get('df_player_v1')).toBe(ancienne);
});

test.each([
  ['without their moment', {}],
  ['beside the moment of another number', { troopsAt: { troops: 9000, level: 2, stars: 1, army: {} } }],
])('troops that an older version stored %s get theirs with the first raise', (_, plus) => {
  const ancienne = { ...syrax, troops: 8000, ...plus };
  expect(changerNiveau(ancienne, 31)).toMatchObject({ level: 31, troopsAt: { troops: 8000, level: 30 } });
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
