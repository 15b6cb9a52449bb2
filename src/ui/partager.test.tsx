/*
 * Runs the share helper against a mocked clipboard and reads what the player is told from the
 * toast that the mounted host shows. Each case sets its own `navigator.share`: absent, or one that
 * rejects.
 */
import { act, screen } from '@testing-library/react';
import { setStringAsync } from 'expo-clipboard';
import { traduction } from '@/i18n/intl';
import { ToastHost } from './calques/Toast';
import { monter } from './essai';
import { partager } from './partager';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
const { t } = traduction('fr');

async function envoyer(copie: boolean, share?: () => Promise<void>) {
  // Called without `share`, this sets it to undefined, which takes away any function that an
  // earlier case left on the shared `navigator`.
  Object.assign(navigator, { share });
  // Calls counted in earlier cases are dropped first, since the last test expects none at all.
  jest.mocked(setStringAsync).mockClear().mockResolvedValue(copie);
  monter(<ToastHost />);
  await act(() => partager({ title: 'Mon armée', message: 'Syrax' }, t));
  return screen.queryByRole('alert')?.textContent;
}

test('a browser without a share sheet copies the message and says so', async () => {
  expect(await envoyer(true)).toBe(t('codes.copied'));
  expect(setStringAsync).toHaveBeenCalledWith('Syrax');
});

test('a copy that is refused is told too', async () => {
  expect(await envoyer(false)).toBe(t('plans.erreur'));
});

test('a sheet that the player closes copies nothing', async () => {
  const fermer = () => Promise.reject(Object.assign(new Error(), { name: 'AbortError' }));
  expect(await envoyer(true, fermer)).toBeUndefined();
  expect(setStringAsync).not.toHaveBeenCalled();
});
