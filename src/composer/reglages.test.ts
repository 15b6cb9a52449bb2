import { poserMagasin } from '@/core/magasin.jest';
import { capitalesTenues } from './capitales';
import { ecrireCapitales, readCapitales } from './reglages';

const { textes } = poserMagasin();

test.each([
  ['["winterfell","theeyrie","winterfell","pyke"]', ['theeyrie', 'winterfell']],
  ['{"theeyrie":true}', []],
  ['[', []],
])('the stored capitals are read in their order: %s', (texte, capitales) => {
  textes.set('df_capitales_v1', texte);
  expect(readCapitales()).toEqual(capitales);
});

test('the capitals that a faction holds are found on the map of its server', () => {
  const royaume = {
    territoires: [
      { i: 1, cap: true, siege: 'Riverrun' },
      { i: 2, cap: true, siege: 'the_eyrie' },
      { i: 3, cap: false, siege: 'harrenhal' },
      { i: 4, cap: true, siege: 'winterfell' },
      // no bonus in combat
      { i: 5, cap: true, siege: 'pyke' },
    ],
  };
  const carte = { 1: { f: 'vale' }, 2: { f: 'vale' }, 3: { f: 'vale' }, 4: { f: 'dorne' }, 5: { f: 'vale' } };
  const tenues = capitalesTenues(3, 'vale', { regne: 3, carte }, royaume);
  expect(tenues?.map(({ lieu }) => lieu)).toEqual(['riverrun', 'theeyrie']);
  ecrireCapitales(tenues?.map(({ moteur }) => moteur) ?? []);
  expect(textes.get('df_capitales_v1')).toBe('["theeyrie","riverrun"]');

  expect(capitalesTenues(3, 'westerlands', { regne: 3, carte }, royaume)).toEqual([]);
  expect(capitalesTenues(3, 'vale', { regne: 4, carte }, royaume)).toBeNull();
  expect(capitalesTenues(3, 'vale', { regne: 3, carte: {} }, royaume)).toBeNull();
  expect(capitalesTenues(3, 'vale', { regne: 3, carte }, null)).toBeNull();
});
