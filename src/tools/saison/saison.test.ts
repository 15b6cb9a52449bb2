import { findDragon } from '@/data/dragons';
import { FRANCAIS } from '@/i18n/catalogues';
import { AUTRES, CUMULS } from './saison4';
import { aVenir, RELEASES } from './sorties';

test('the pages name only dragons of the catalogue, and each other change has its text', () => {
  const ids = [...RELEASES, ...CUMULS].map(({ id }) => id).concat(...Object.values(AUTRES));
  expect(ids.filter((id) => !findDragon(id))).toEqual([]);
  const cles = Object.entries(AUTRES).flatMap(([groupe, dragons]) =>
    dragons.map((id) => `s4.dr.${groupe}.${id}`),
  );
  expect(cles.filter((cle) => !FRANCAIS.m[cle])).toEqual([]);
});

test.each([
  ['2026-09-24', '2026-09-23T23:59:59Z', true],
  ['2026-09-24', '2026-09-24T00:00:00Z', false],
  [undefined, '2020-01-01T00:00:00Z', false],
])('a dragon of %s is still to come at %s: %s', (date, instant, attendu) =>
  expect(aVenir({ id: 'meleys', date }, Date.parse(instant))).toBe(attendu),
);
