import { poserMagasin } from './magasin.jest';
import {
  ecrireFaction,
  ecrireRegne,
  ecrireServeur,
  K_SERVEUR,
  lireFaction,
  lireRegne,
  lireRegneServeur,
  lireServeur,
} from './serveur';
import { ecouter, REHYDRATE } from './store';

const { textes } = poserMagasin();
const relire = jest.fn();
ecouter(REHYDRATE, relire);

const fiche = () => JSON.parse(textes.get(K_SERVEUR) ?? 'null');

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-12-01') });
  textes.clear();
  relire.mockClear();
});

test.each([
  ['{"regne":"2","serveur":"12000","faction":"north"}', [2, 2, 12000, 'north']],
  ['{"regne":4,"serveur":4.5,"faction":""}', [4, 3, null, null]],
  ['{"regne":5,"serveur":-3,"faction":7}', [null, null, null, null]],
  ['{"regne":2.5,"serveur":0}', [null, null, null, null]],
  ['null', [null, null, null, null]],
  ['{"regne":', [null, null, null, null]],
])('%s reads as %j', (texte, attendu) => {
  textes.set(K_SERVEUR, texte);
  expect([lireRegneServeur(), lireRegne(), lireServeur(), lireFaction()]).toEqual(attendu);
});

test('another reign clears the faction, the same one keeps it, and unknown fields stay', () => {
  const date = '2026-12-01T00:00:00.000Z';
  ecrireRegne(2);
  expect(textes.get(K_SERVEUR)).toBe(`{"faction":null,"regne":2,"regneDate":"${date}"}`);
  textes.set(K_SERVEUR, '{"futur":[1],"regne":2}');
  ecrireFaction('south');
  ecrireRegne(2);
  expect(fiche()).toEqual({ futur: [1], regne: 2, regneDate: date, faction: 'south', factionDate: date });
  expect(relire).toHaveBeenCalledTimes(3);
  ecrireServeur(12);
  expect(relire).toHaveBeenCalledTimes(3);
  ecrireRegne(3);
  expect(fiche()).toMatchObject({ futur: [1], serveur: 12, regne: 3, faction: null });
});

test('a record that cannot be read stays, until a server is written', () => {
  textes.set(K_SERVEUR, '{');
  ecrireRegne(3);
  ecrireFaction('vale');
  expect([textes.get(K_SERVEUR), relire.mock.calls]).toEqual(['{', []]);
  ecrireServeur(7);
  expect(fiche()).toEqual({ serveur: 7, date: '2026-12-01T00:00:00.000Z' });
});
