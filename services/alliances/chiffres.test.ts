import { pointageDuCode } from '@/alliance/pointage/jour';
import { chiffrer } from './chiffres';

/** Members with one code per day; an empty one is a day without a record. */
const bilan = (membres: Record<string, string>) =>
  chiffrer(
    Object.keys(membres).map((pseudo, id) => ({ id, pseudo, groupe: null })),
    Object.values(membres).flatMap((codes, membre) =>
      [...Map.groupBy(codes.split(' '), (code) => code)].flatMap(([code, { length: fois }]) => {
        const pointage = pointageDuCode(code, 'Ana');
        return pointage ? [{ ...pointage, membre, promis: false, fois }] : [];
      }),
    ),
  );

test.each([
  ['p-100 abs abs abs', 25, 4],
  ['p-100 exc exc exc', 100, 1],
  ['p-50 p-0 exc', 25, 2],
  ['abs', 0, 1],
  ['exc exc', null, 0],
  ['', null, 0],
])('"%s" is a participation of %s over %i days', (codes, participation, jours) => {
  expect(bilan({ Bob: codes }).membres).toMatchObject([{ participation, jours }]);
});

test('on uneven attendance every figure agrees with the members below it', () => {
  const { membres, ...alliance } = bilan({
    Absent: 'p-100 abs abs abs',
    Assidu: 'p-75 p-75 p-100 p-50',
    Excuse: 'p-100 exc exc exc',
    Mou: 'p-25 p-0 exc exc',
    Rare: 'p-50 abs abs exc',
    Vacances: 'exc exc exc exc',
  });
  expect(membres.map(({ pseudo, participation }) => `${pseudo} ${participation}`)).toEqual([
    'Excuse 100',
    'Assidu 75',
    'Absent 25',
    'Rare 17',
    'Mou 13',
    'Vacances null',
  ]);
  expect(alliance).toMatchObject({
    participation: 46,
    presents: 5,
    total: 6,
    // The days on which they came: 100, 75, 100, 50 and 13
    participationPresents: 68,
    actifs: 2,
    top: [{ pseudo: 'Excuse', participation: 100 }, { pseudo: 'Assidu' }],
    aRelancer: [{ pseudo: 'Absent' }, { pseudo: 'Mou' }],
    absents: [{ pseudo: 'Absent', absences: 3 }, { pseudo: 'Rare' }],
  });
});
