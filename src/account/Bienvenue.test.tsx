import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { monter } from '@/ui/essai';
import { Bienvenue } from './Bienvenue';
import { validateSection } from './parcours';

const mockEcran = { chemin: '/' };
jest.mock('expo-router', () => ({ usePathname: () => mockEcran.chemin, useIsFocused: () => true }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));

const compte = { ready: true, fusionne: true, user: { id: 'ana' } };
const etre = (etat: Partial<Record<keyof typeof compte, unknown>> = {}) =>
  jest.mocked(useAuth).mockReturnValue({ ...compte, ...etat } as unknown as ReturnType<typeof useAuth>);
const commencer = () => screen.queryByRole('button', { name: /Start the walkthrough/ });

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  etre();
});

test.each(['/', '/fosse', '/plus', '/plans', '/compte/x'])('on %s an empty account is invited', (chemin) => {
  mockEcran.chemin = chemin;
  monter(<Bienvenue />);
  expect(commencer()).toBeTruthy();
});

test.each(
  '/compte /fosse/composer /reliques /ameliorations /connexion /site /p/abc /desabonnement /discord/relier'.split(
    ' ',
  ),
)('on %s nobody is interrupted', (chemin) => {
  mockEcran.chemin = chemin;
  monter(<Bienvenue />);
  expect(commencer()).toBeNull();
});

test('guests, accounts that are not read yet and accounts with a confirmed section are left alone', () => {
  mockEcran.chemin = '/';
  for (const etat of [{ user: null }, { ready: false }, { fusionne: false }]) {
    etre(etat);
    monter(<Bienvenue />);
  }
  etre();
  validateSection('dragons');
  monter(<Bienvenue />);
  expect(commencer()).toBeNull();
});

test('it opens the first section, and does not come back before the next start', async () => {
  mockEcran.chemin = '/';
  const { rerender } = monter(<Bienvenue />);
  fireEvent.click(commencer() as HTMLElement);
  expect(ouvrir).toHaveBeenCalledWith('/reliques?tab=realm&parcours=1');
  await waitFor(() => expect(commencer()).toBeNull());
  mockEcran.chemin = '/fosse';
  rerender(<Bienvenue />);
  expect(commencer()).toBeNull();
});
