import { act, fireEvent, screen } from '@testing-library/react';
import { useAuth } from '@/core/auth';
import { supabase } from '@/core/supabase';
import { monter } from '@/ui/essai';
import { Connexion } from './Connexion';

const mockNavigation = {
  params: {},
  getState: () => ({ key: 'racine', index: 1 }),
  dispatch: jest.fn(),
  replace: jest.fn(),
};
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => mockNavigation.params,
  useIsFocused: () => true,
  useNavigation: () => mockNavigation,
  useRouter: () => mockNavigation,
}));
jest.mock('expo-router/react-navigation', () => ({ StackActions: { pop: () => ({ type: 'POP' }) } }));
jest.mock('expo-image', () => ({ Image: () => null }));
jest.mock('@/core/api', () => ({ track: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));
jest.mock('@/core/supabase', () => ({
  supabase: { auth: { signInWithPassword: jest.fn(), signUp: jest.fn(), resetPasswordForEmail: jest.fn() } },
}));
jest.mock('@/core/config', () => ({
  ...jest.requireActual('@/core/config'),
  TURNSTILE_SITE_KEY: 'cle',
}));
// each challenge gives another token
let mockDefis = 0;
jest.mock('@/platform/CadreHtml', () => {
  const { useEffect } = jest.requireActual('react');
  return {
    CadreHtml({ onMessage }: { onMessage: (message: string) => void }) {
      useEffect(() => onMessage(`{"jeton":"T${++mockDefis}"}`), []);
      return null;
    },
  };
});
jest.mock('@/ui/page/Screen', () => ({ Screen: ({ children }: { children: unknown }) => children }));

const auth = jest.mocked(supabase.auth);
const connecter = (id: string | null) =>
  jest
    .mocked(useAuth)
    .mockReturnValue({ ready: true, user: id && { id } } as unknown as ReturnType<typeof useAuth>);
const refuse = { data: {}, error: new Error('Too many requests') } as never;
const accepte = { data: {}, error: null } as never;
const taper = (nom: string, value: string) =>
  fireEvent.change(screen.getByLabelText(nom), { target: { value } });
const appuyer = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const jetons = (appel: jest.Mock) =>
  appel.mock.calls.map(([demande, options]) => (options ?? demande.options).captchaToken);

beforeEach(() => {
  localStorage.setItem('kr-locale', 'en');
  jest.clearAllMocks();
  mockDefis = 0;
  mockNavigation.params = { mode: 'login' };
  connecter(null);
});

test('"go" is sent once while a request runs, and each request takes a token of its own', async () => {
  monter(<Connexion />);
  taper('Email', ' ana@example.org ');
  taper('Password', 'x');
  let repondre: (reponse: never) => void = () => {};
  auth.signInWithPassword.mockReturnValueOnce(new Promise((fini) => (repondre = fini)));
  const aller = () => fireEvent.keyDown(screen.getByLabelText('Password'), { key: 'Enter' });
  aller();
  aller();
  await act(async () => repondre(refuse));
  expect(screen.getByText('Too many requests')).toBeTruthy();

  auth.signInWithPassword.mockResolvedValueOnce(accepte);
  await act(async () => void aller());
  expect(jetons(auth.signInWithPassword as jest.Mock)).toEqual(['T1', 'T2']);
  expect(auth.signInWithPassword.mock.lastCall?.[0]).toMatchObject({
    email: 'ana@example.org',
    password: 'x',
  });
  // until the account is there
  expect(screen.getByRole('button', { name: 'Log in' }).ariaBusy).toBe('true');
});

test('a reset that failed looks like a failure', async () => {
  monter(<Connexion />);
  await appuyer('Forgot your password?');
  const couleur = () =>
    getComputedStyle(screen.getByRole('alert').firstElementChild as Element).backgroundColor;
  const erreur = couleur();
  taper('Email', 'ana@example.org');
  auth.resetPasswordForEmail.mockResolvedValueOnce(refuse).mockResolvedValueOnce(accepte);
  await appuyer('Forgot your password?');
  expect(screen.getByText("Couldn't send the link right now.")).toBeTruthy();
  expect(couleur()).toBe(erreur);
  await appuyer('Forgot your password?');
  expect(screen.getByText(/has just been sent/)).toBeTruthy();
  expect(couleur()).not.toBe(erreur);
  expect(jetons(auth.resetPasswordForEmail as jest.Mock)).toEqual(['T1', 'T2']);
});

test('a reset shows that it is asked for, and without an answer may have been sent', async () => {
  monter(<Connexion />);
  taper('Email', 'ana@example.org');
  let repondre: (reponse: never) => void = () => {};
  auth.resetPasswordForEmail.mockReturnValueOnce(new Promise((fini) => (repondre = fini)));
  await appuyer('Forgot your password?');
  const lien = screen.getByRole('button', { name: 'Forgot your password?' });
  expect(lien.ariaBusy).toBe('true');
  const error = Object.assign(new Error('Failed to fetch'), { status: 0 });
  await act(async () => repondre({ data: null, error } as never));
  expect(lien.ariaBusy).toBe('false');
  expect(screen.getByText(/^No answer/)).toBeTruthy();
});

test('the screen closes once when the player is signed in, itself and nothing else', () => {
  const { rerender } = monter(<Connexion />);
  expect(mockNavigation.dispatch).not.toHaveBeenCalled();
  // the session is renewed at every return to the app
  for (let i = 0; i < 2; i++) {
    connecter('ana');
    rerender(<Connexion />);
  }
  expect(mockNavigation.dispatch.mock.calls).toEqual([[{ type: 'POP', target: 'racine' }]]);
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});
