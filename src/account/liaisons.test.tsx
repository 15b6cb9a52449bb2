/*
 * Mounts the two screens that finish what a player began in a mail or a Discord chat, with the
 * real logic of liaisons.ts between them and a mocked `tenter`. A test sets the address parameters
 * and the session, queues the answers in the order in which they will be asked for, then reads the
 * resulting heading. The store is real too, which lets a link that has worked be remembered from
 * one mounting to the next within a test.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { type ReponseApi, tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { analyser } from '@/core/lecture';
import { monter } from '@/ui/essai';
import { Desabonnement } from './Desabonnement';
import { RelierDiscord } from './RelierDiscord';

/**
 * Jest lifts the mocks above the imports and lets their factories refer to outer variables only if
 * the name starts with `mock`, so this prefix must stay.
 */
let mockParametres: Record<string, string | string[]>;
jest.mock('expo-router', () => ({ useLocalSearchParams: () => mockParametres }));
jest.mock('@/core/api', () => ({ tenter: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));
jest.mock('@/ui/page/Screen', () => ({ Screen: ({ children }: { children: unknown }) => children }));

const envoye = jest.mocked(tenter);
/**
 * Queues one answer. The body goes through the app's own `analyser`, so rows can hold HTML or
 * nothing at all, as a failing server might send.
 */
const repondre = (status: number, corps?: string) =>
  envoye.mockResolvedValueOnce({ ok: status < 300, statut: status, d: analyser(corps ?? '') });
const openAuth = jest.fn();
const connecter = (id: string | null, ready = true) =>
  jest
    .mocked(useAuth)
    .mockReturnValue({ ready, user: id && { id }, openAuth } as unknown as ReturnType<typeof useAuth>);
/**
 * The empty `act` lets the request sent on mounting settle before the test looks at the screen.
 * The function returned redraws the same tree, which keeps the state of its components.
 */
const afficher = async (vue: React.ReactNode) => {
  const { rerender } = monter(vue);
  await act(async () => {});
  return (suite: React.ReactNode) => act(async () => rerender(suite));
};

// Clearing the store forgets the last linked code, which would otherwise answer 'ok' without a
// request. The reset also drops queued answers that a test left unused. The locale is fixed
// because headings are matched in English.
beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  jest.resetAllMocks();
});

// Below 500 the body decides, not the status: a 400 with ok true is a success, and a 200 without
// it is a refused link.
test.each([
  [400, '{"ok":true}', /Done/],
  [200, '<html>', /no longer valid/],
  [200, '{"ok":false}', /no longer valid/],
  [500, '', /unavailable/],
])('an unsubscribe link answered with %d %s', async (status, corps, titre) => {
  mockParametres = { u: 'ana', t: 'signe' };
  repondre(status, corps);
  await afficher(<Desabonnement />);
  expect(screen.getByRole('heading', { name: titre })).toBeTruthy();
});

test('leaving the list can be taken back, both times without the player’s token', async () => {
  mockParametres = { u: 'ana', t: 'signe' };
  repondre(200, '{"ok":true}');
  await afficher(<Desabonnement />);
  repondre(200, '{"ok":true}');
  await act(async () => fireEvent.click(screen.getByRole('button', { name: /Resubscribe/ })));
  expect(screen.getByRole('heading', { name: 'You’re back' })).toBeTruthy();
  expect(envoye.mock.calls).toEqual(
    [false, true].map((undo) => [
      '/api/desabonnement',
      { body: { u: 'ana', t: 'signe', undo }, auth: false },
    ]),
  );
});

test('without network the link is not blamed, and can be tried again', async () => {
  mockParametres = { u: 'ana', t: 'signe' };
  envoye.mockResolvedValueOnce({ ok: false, statut: 0, d: null });
  await afficher(<Desabonnement />);
  expect(screen.queryByText(/no longer valid/)).toBeNull();
  repondre(200, '{"ok":true}');
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Try again' })));
  expect(screen.getByRole('heading', { name: /Done/ })).toBeTruthy();
});

// A parameter that occurs twice arrives as an array. It must count as a missing signature and not
// be sent.
test('a link cut short by the mail program sends nothing', async () => {
  mockParametres = { u: 'ana', t: ['a', 'b'] };
  await afficher(<Desabonnement />);
  expect(screen.getByRole('link', { name: 'Contact us' })).toBeTruthy();
  expect(envoye).not.toHaveBeenCalled();
});

// A 410 alone means expired, but with `relie` true the code was spent by this player, whose link
// therefore stands.
test.each([
  [204, '', 'Account linked!'],
  [410, '', 'Link expired'],
  [410, '{"relie":false}', 'Link expired'],
  [410, '{"relie":true}', 'Account linked!'],
  [500, '', "That didn't work"],
])('a Discord code answered with %d %s', async (status, corps, titre) => {
  mockParametres = { code: 'c1' };
  connecter('ana');
  repondre(status, corps);
  await afficher(<RelierDiscord />);
  expect(screen.getByRole('heading', { name: titre })).toBeTruthy();
});

test('a Discord code waits for the player to sign in, and is sent once whatever the session does', async () => {
  mockParametres = { code: 'c1' };
  connecter(null);
  const redessiner = await afficher(<RelierDiscord />);
  fireEvent.click(screen.getByRole('button', { name: 'Sign in' }));
  expect(openAuth).toHaveBeenCalledWith('login');

  // The answer is held back so that the session can change while the request is under way. Signing
  // out and in again must neither send the code twice nor lose the answer.
  let arriver: (reponse: ReponseApi) => void = () => {};
  envoye.mockReturnValueOnce(new Promise((fini) => (arriver = fini)));
  for (const id of ['ana', null, 'ana']) {
    connecter(id);
    await redessiner(<RelierDiscord />);
  }
  expect(screen.getByRole('heading', { name: 'Linking…' })).toBeTruthy();
  await act(async () => arriver({ ok: true, statut: 204, d: null }));
  expect(screen.getByRole('heading', { name: 'Account linked!' })).toBeTruthy();
  expect(envoye.mock.calls).toEqual([['/api/discord/relier', { body: { code: 'c1' } }]]);
});

// Status 0 stores nothing, so the second try does reach the service, which then reports that the
// first one had worked.
test('a Discord link whose answer is lost can be tried again', async () => {
  mockParametres = { code: 'c1' };
  connecter('ana');
  envoye.mockResolvedValueOnce({ ok: false, statut: 0, d: null });
  await afficher(<RelierDiscord />);
  repondre(410, '{"relie":true}');
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Try again' })));
  expect(screen.getByRole('heading', { name: 'Account linked!' })).toBeTruthy();
});

// The first 'ana' takes the 204 and stores "ana c1". The second finds that text and sends nothing,
// which leaves the queued 410 for 'bo', whose "bo c1" doesn't match. Hence two calls for three
// mountings.
test('a Discord link that has worked says so when it is loaded again, to its own player only', async () => {
  mockParametres = { code: 'c1' };
  repondre(204);
  repondre(410);
  const titres = [];
  for (const id of ['ana', 'ana', 'bo']) {
    connecter(id);
    await afficher(<RelierDiscord />);
    titres.push(screen.getByRole('heading').textContent);
    cleanup();
  }
  expect(titres).toEqual(['Account linked!', 'Account linked!', 'Link expired']);
  expect(envoye).toHaveBeenCalledTimes(2);
});
