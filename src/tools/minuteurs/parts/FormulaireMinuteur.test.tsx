/*
 * Checks the form's permission banner and the vibration at the end of a timer, with the
 * notification platform and `vibrer` mocked. Timers are really stored by `lancer` and read back by
 * the components, and the clock moves only when `attendre` advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import * as Plateforme from '@/platform/notifications';
import { vibrer } from '@/ui';
import { monter } from '@/ui/essai';
import { lancer } from '../minuteur';
import { FormulaireMinuteur } from './FormulaireMinuteur';
import { ListeMinuteurs } from './ListeMinuteurs';

jest.mock('@/core/api');
jest.mock('@/ui/vibrer');
jest.mock('@/platform/notifications', () => {
  // The request functions change these same objects, so a later read of the permission sees the
  // yes.
  const [notifications, alarmes] = [{ granted: false, canAskAgain: true }, { granted: false }];
  return {
    estTelephone: () => false,
    getPermissionsAsync: async () => notifications,
    requestPermissionsAsync: async () => Object.assign(notifications, { granted: true }),
    getExactAlarmPermissionsAsync: async () => alarmes,
    requestExactAlarmPermissionsAsync: async () => Object.assign(alarmes, { granted: true }),
    // Lists the identifier that scheduling returns, so a recorded notification doesn't look
    // vanished and get scheduled once more.
    getAllScheduledNotificationsAsync: async () => [
      { identifier: 'n', content: { data: { categorie: 'minuteurs' } } },
    ],
    scheduleNotificationAsync: jest.fn(async () => 'n'),
    cancelScheduledNotificationAsync: async () => {},
  };
});

const attendre = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
});
afterEach(() => jest.useRealTimers());

test('the banner asks for notifications, then for exact alarms, and each yes schedules the end of the running timer', async () => {
  lancer('March', 30);
  const trigger = expect.objectContaining({ date: new Date(Date.now() + 30 * 60_000) });
  monter(<FormulaireMinuteur actif reveil={0} />);
  // The counts add up: one call after the first yes, two after the second, because alarms set as
  // approximate are set anew.
  for (const [n, demande] of [/Enable notifications/, /Allow alarms/].entries()) {
    await attendre();
    fireEvent.click(screen.getByText(demande));
    await attendre();
    expect(screen.queryByText(demande)).toBeNull();
    expect(Plateforme.scheduleNotificationAsync).toHaveBeenCalledTimes(n + 1);
    expect(Plateforme.scheduleNotificationAsync).toHaveBeenLastCalledWith(
      expect.objectContaining({ trigger }),
    );
  }
});

test.each([
  [true, [['succes']]],
  [false, []],
])('an end is felt only by who watches it (%s)', async (actif, vibrations) => {
  lancer('March', 1);
  const { rerender } = monter(<ListeMinuteurs actif={actif} />);
  // The timer lasts 60 seconds, so 65 steps of one second pass its end with a render between
  // ticks.
  for (let seconde = 0; seconde < 65; seconde++) await attendre(1000);
  expect(screen.queryByText('Done') !== null).toBe(actif);
  rerender(<ListeMinuteurs actif />);
  await attendre();
  expect(screen.getByText('Done')).toBeTruthy();
  // The list that was inactive shows the end on its return, but must not vibrate for it.
  expect(jest.mocked(vibrer).mock.calls).toEqual(vibrations);
});
