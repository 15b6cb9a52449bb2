/*
 * Checks that a dragon absent from the measured table still comes out with a positive score.
 */
import { MESURES, METHODE } from '@/data/mesures';
import type { TrioJoue } from './jouer';
import { relever } from './relever';

test('a dragon that nobody has measured yet gets a score all the same', () => {
  // One trio for each measured dragon, because the scale looks up every one of them.
  const joues = MESURES.map(
    ({ id }, i): TrioJoue => ({
      ids: ['nouveau', id, 'autre'],
      troupe: 'Range',
      note: 2 - i / 100,
      etoiles: [],
    }),
  );
  const lignes = relever(new Map([[METHODE.stars, joues]]), []).etoiles[METHODE.stars] ?? [];
  expect(lignes.find(([ids]) => ids.includes('nouveau'))?.[2]).toBeGreaterThan(0);
});
