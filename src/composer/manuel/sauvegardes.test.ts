/*
 * Fills the stored list directly, replaces or removes one entry, then checks the length and the
 * last key left.
 */
import { poserMagasin } from '@/core/magasin.jest';
import { remplacerSauvegarde, type SauvegardeComposeur } from './sauvegardes';

const CLE = 'df_composeur_sauvegardes_v1';
const { textes } = poserMagasin();
const sauvee = (cle: string) => ({ cle }) as SauvegardeComposeur;

// A new entry pushes out only the oldest: 40 stay 40 and `y39` goes, 60 stay 60 and `y59` goes.
// Saving `y5` again pushes out none, and null stands for removing it.
test.each([
  ['at most the maximum', 40, 'new', 40, 'y38'],
  ['what two devices have saved together, but for the oldest', 60, 'new', 60, 'y58'],
  ['the others when one is saved again', 60, 'y5', 60, 'y59'],
  ['the others when one is removed', 60, null, 59, 'y59'],
])('the list keeps %s', (_, n, neuve, reste, derniere) => {
  textes.set(CLE, JSON.stringify(Array.from({ length: n }, (_, i) => sauvee(`y${i}`))));
  remplacerSauvegarde(neuve ?? 'y5', neuve ? sauvee(neuve) : undefined);
  const liste: SauvegardeComposeur[] = JSON.parse(textes.get(CLE) ?? '');
  expect([liste.length, liste.at(-1)?.cle]).toEqual([reste, derniere]);
});
