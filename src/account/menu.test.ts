/*
 * Keeps the menu and its icon table in step: the same paths in the same order, with 20 different
 * icons.
 */
import { estNatif } from '@/core/chemins';
import { ICONE_CHEMIN, MENU } from './menu';

test('every line of the menu opens a screen of the app and has an icon of its own', () => {
  const chemins = MENU.flatMap(({ liens }) => liens.map(({ href }) => href));
  expect(chemins.filter((chemin) => !estNatif(chemin))).toEqual([]);
  expect(chemins).toEqual(Object.keys(ICONE_CHEMIN));
  expect(new Set(Object.values(ICONE_CHEMIN)).size).toBe(20);
});
