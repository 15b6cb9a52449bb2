import { gunzipSync } from 'node:zlib';
import { compresser } from './compression';

const LONG = 'Dracarys é '.repeat(500);
const reponse = (type: string, corps = LONG, entetes = {}) => ({
  statut: 200,
  corps,
  entetes: { 'content-type': type, ...entetes },
});

test.each([
  ['text/javascript; charset=utf-8', 'gzip, deflate, br', true],
  ['application/json; charset=utf-8', 'br;q=1.0, GZIP;q=0.5', true],
  ['font/ttf', 'gzip', true],
  ['image/webp', 'gzip', false],
  ['font/ttf', undefined, false],
  ['font/ttf', 'br, gzip;q=0', false],
])('%s for a caller that takes %s: compressed %s', async (type, accepte, compresse) => {
  const { corps = '', entetes } = await compresser(reponse(type), accepte);
  expect(entetes?.['content-encoding']).toBe(compresse ? 'gzip' : undefined);
  expect(String(compresse ? gunzipSync(corps) : corps)).toBe(LONG);
});

test('two files that never change are not taken for each other', async () => {
  for (const texte of [LONG, `${LONG}!`, LONG]) {
    const { corps = '' } = await compresser({ ...reponse('font/ttf'), corps: Buffer.from(texte) }, 'gzip');
    expect(String(gunzipSync(corps))).toBe(texte);
  }
});
