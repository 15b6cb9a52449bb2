/*
 * Builds the questions of the whole catalogue in French and English, and looks for holes in the
 * texts: a brace left unfilled, an `undefined` or a bare message key.
 */
import { DRAGONS, findDragon } from '@/data/dragons';
import { traduction } from '@/i18n/intl';
import { questions } from './faq';
import { mesureDe } from './mesure';

jest.mock('expo-localization', () => ({ getLocales: () => [] }));

const nom = (id: string) => findDragon(id)?.nameFr ?? id;

test('every dragon has an answer to each question, in both languages', () => {
  for (const locale of ['fr', 'en'] as const)
    for (const d of DRAGONS) {
      const liste = questions(d, nom, traduction(locale));
      // Three of them come from the measured table
      expect(liste).toHaveLength(mesureDe(d.id) ? 5 : 2);
      for (const { question, reponse } of liste)
        expect(question + reponse).not.toMatch(/[{}]|undefined|faq\./);
    }
});

test('a siege engine is no troop to give', () => {
  const kalspire = findDragon('kalspire');
  // Index 2 is the troops question only because the two measured ones, formation and rank, come
  // before it.
  const troupes = kalspire && questions(kalspire, nom, traduction('fr'))[2]?.reponse;
  expect(troupes).toContain('Cavalerie et Boucliers');
});
