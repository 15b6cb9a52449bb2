/*
 * Follows the record of confirmed sections from the stored text to the percentages, the next step
 * and the links. The tests share one stored key, and a fresh store before each keeps confirmations
 * from leaking into the next.
 */
import { poserMagasin } from '@/core/magasin.jest';
import {
  allValidated,
  groupPercent,
  JOURNEY,
  lienParcours,
  nextSection,
  overallPercent,
  readProgress,
  SECTIONS,
  type SectionId,
  validateSection,
} from './parcours';

const CLE = 'df_progress_v1';
let magasin: ReturnType<typeof poserMagasin>;
beforeEach(() => {
  magasin = poserMagasin();
});

// Shares are rounded: 1 of 6 sections gives 17, 4 of 6 gives 67. The next section follows the
// journey and not the order of confirmation, so with amelio_soins done, amelio_tactiques still
// comes up.
test.each<[SectionId[], number, [number, number, number], SectionId | null]>([
  [[], 0, [0, 0, 0], 'reliques_chateau'],
  [['dragons'], 17, [100, 0, 0], 'reliques_chateau'],
  [['reliques_chateau', 'amelio_infra'], 33, [0, 50, 33], 'reliques_dragon'],
  [
    ['amelio_infra', 'amelio_soins', 'reliques_chateau', 'reliques_dragon'],
    67,
    [0, 100, 67],
    'amelio_tactiques',
  ],
  [JOURNEY.slice(0, 5), 83, [0, 100, 100], 'dragons'],
  [[...JOURNEY], 100, [100, 100, 100], null],
])('with %j confirmed the account is filled in at %i %%', (faites, total, groupes, suivante) => {
  for (const id of faites) validateSection(id);
  expect(overallPercent()).toBe(total);
  expect([groupPercent('dragons'), groupPercent('reliques'), groupPercent('ameliorations')]).toEqual(groupes);
  expect(nextSection()).toBe(suivante);
  expect(allValidated()).toBe(suivante === null);
});

test.each(['', '{cassé', 'null', '[1]', '3'])(
  'a stored text %j counts for nothing and is replaced',
  (texte) => {
    magasin.textes.set(CLE, texte);
    expect(readProgress()).toEqual({});
    validateSection('dragons', 5);
    expect(magasin.textes.get(CLE)).toBe('{"dragons":5}');
  },
);

// A time of 0 counts as unconfirmed. The unknown 'commandants' is kept but not counted, hence 1 of
// 6.
test('a confirmation keeps entries that this version does not know, and fills one that held 0', () => {
  magasin.textes.set(CLE, '{"commandants":7,"dragons":0}');
  expect(overallPercent()).toBe(0);
  expect(validateSection('dragons', 5)).toEqual({ commandants: 7, dragons: 5 });
  expect(readProgress()).toEqual({ commandants: 7, dragons: 5 });
  expect(overallPercent()).toBe(17);
});

// Both lists are sorted because the journey puts the dragons last and SECTIONS puts them first.
test('every section has its step, and a link that keeps its own parameters', () => {
  expect([...JOURNEY].sort()).toEqual(SECTIONS.map(({ id }) => id).sort());
  expect(lienParcours('dragons')).toBe('/fosse/composer?parcours=1');
  expect(lienParcours('reliques_chateau')).toBe('/reliques?tab=realm&parcours=1');
});
