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
