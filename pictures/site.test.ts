import { DISTANTS } from '@/game/distants';
import { DRAGONS } from './dragon/dragons';
import { dessinerFichierDuSite } from './site';

test.each([
  '/official/unknown-portrait-thumb.webp',
  'official/syrax-fullbody-9.webp',
  '/official/../../package.json',
  'heads',
  '',
])('nothing is drawn for %j', async (path) => {
  expect(await dessinerFichierDuSite(path)).toBeNull();
});

test('every dragon that the site shows has a description to draw it from', () => {
  const shown = [...DISTANTS.official, ...DISTANTS.dragons].map((file) => file.split(/[-.]/)[0] ?? '');
  expect(shown.filter((dragon) => !Object.hasOwn(DRAGONS, dragon))).toEqual([]);
});
