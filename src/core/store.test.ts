import { poserMagasin } from './magasin.jest';
import { ecouter, ecrireJson, lireJson, signaler } from './store';

let magasin: ReturnType<typeof poserMagasin>;
beforeEach(() => {
  magasin = poserMagasin();
});

test.each([
  [undefined, 'défaut'],
  ['', 'défaut'],
  ['{cassé', 'défaut'],
  ['null', null],
  ['{"a":1}', { a: 1 }],
])('a key that holds %j reads as %j', (texte, valeur) => {
  if (texte !== undefined) magasin.textes.set('df_x', texte);
  expect(lireJson<unknown>('df_x', 'défaut')).toEqual(valeur);
});

test('a write signals, also when the store refuses it, and says so', () => {
  const vu = jest.fn();
  const cesser = ecouter('df-store-rehydrate', vu);
  expect(ecrireJson('df_x', [1])).toBe(true);
  magasin.plein = true;
  expect(ecrireJson('df_x', [2])).toBe(false);
  expect(vu).toHaveBeenCalledTimes(2);
  expect(lireJson('df_x', null)).toEqual([1]);
  cesser();
  signaler();
  expect(vu).toHaveBeenCalledTimes(2);
});

test('listeners run once each, in order, whatever the others do', () => {
  const ordre: string[] = [];
  const a = () => {
    ordre.push('a');
    cesser.push(ecouter('e', d));
    throw new Error('a');
  };
  const b = () => ordre.push('b');
  const d = () => ordre.push('d');
  const cesser = [ecouter('e', a), ecouter('e', b), ecouter('e', b)];
  signaler('e');
  expect(ordre).toEqual(['a', 'b']);
  for (const c of cesser) c();
  signaler('e');
  expect(ordre).toEqual(['a', 'b']);
});
