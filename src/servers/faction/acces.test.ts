/*
 * Pins down the pure rules behind the faction form: time offsets, what is sent, the reason for a
 * refusal and how a lock's time reads.
 */
import { traduction } from '@/i18n/intl';
import { candidatureFaction, duree, ficheVide, refusDe } from './acces';

// Stands in for the native module, with a device that reports no language.
jest.mock('expo-localization', () => ({ getLocales: () => [] }));

test("the device's offset is a whole hour, with a half rounded down", () => {
  // -330 minutes is 5.5 hours ahead and gives 5, while -345 gives 6. -900 would be 15 and is
  // capped at 14.
  expect([-330, 210, -345, 0, -900].map((retard) => ficheVide(retard).tzOffset)).toEqual([5, -4, 6, 0, 14]);
});

test("hours go out in order, in the player's time and in the game's", () => {
  // At UTC+2, local midnight becomes 22 the day before: (0 - 2 + 24) % 24.
  expect(
    candidatureFaction('4821', { ...ficheVide(-120), hoursLocal: [23, 0, 22], power: '007' }),
  ).toMatchObject({ power: 7, hoursLocal: [0, 22, 23], hoursUtc: [20, 21, 22] });
});

test('only the services can say that a code is wrong', () => {
  const refus = { ok: false, statut: 403 };
  expect([{}, null].map((d) => refusDe({ ...refus, d }))).toEqual(['faction.err.code', 'faction.sendErr']);
});

test('a lock reads in minutes from the sixtieth second on', () => {
  const { t } = traduction('fr');
  expect([300, 65, 59].map((secondes) => duree(secondes, t))).toEqual(['5 min 00', '1 min 05', '59 s']);
  expect(duree(65, traduction('ja').t)).toBe('1分05秒');
});
