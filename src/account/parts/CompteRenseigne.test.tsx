/*
 * Tests the signed-in account page through what a player sees and taps. Authentication, navigation
 * and push detachment are mocked, while progress is real: sections get validated in storage before
 * the page mounts. Storage and mock calls are cleared before each test, so that none inherits
 * progress from another.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { detacherJeton } from '@/core/notifs';
import { monter } from '@/ui/essai';
import { JOURNEY, type SectionId, validateSection } from '../parcours';
import { CompteRenseigne } from './CompteRenseigne';

jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));
jest.mock('@/core/notifs', () => ({ detacherJeton: jest.fn() }));

const signOut = jest.fn(async () => {});

/**
 * Validates first and mounts after, so the first render already has the progress.
 */
function ouvrirCompte(faites: readonly SectionId[]) {
  for (const id of faites) validateSection(id);
  monter(<CompteRenseigne />);
}
const toucher = (nom: RegExp) => fireEvent.click(screen.getByRole('button', { name: nom }));

// clearAllMocks forgets calls but keeps return values, so useAuth is set again here; otherwise the
// unread account of one test would carry over to the next.
beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  jest.clearAllMocks();
  jest.mocked(useAuth).mockReturnValue({ signOut } as unknown as ReturnType<typeof useAuth>);
});

test('the journey goes on from here, while a section by itself opens outside of it', () => {
  // Only the button that continues adds parcours=1 to the link; the row of the same section leaves
  // it out.
  ouvrirCompte(['reliques_chateau', 'reliques_dragon']);
  toucher(/Keep filling in/);
  toucher(/Infrastructure/);
  expect(jest.mocked(ouvrir).mock.calls).toEqual([
    ['/ameliorations?b=infra&parcours=1'],
    ['/ameliorations?b=infra'],
  ]);
  // In page order: the overall ring comes first, then one badge for each group.
  expect(screen.getAllByText(/^\d+%$/).map((pct) => pct.textContent)).toEqual([
    '33%',
    '0%',
    '100%',
    '0%',
    '100%',
  ]);
});

test('an account that could not be read is not shown as empty, and can be left', () => {
  jest.mocked(useAuth).mockReturnValue({ nonLu: true } as ReturnType<typeof useAuth>);
  ouvrirCompte([]);
  expect(screen.queryAllByText('0%')).toEqual([]);
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(screen.getByRole('button', { name: /(Log|Sign) out/ })).toBeTruthy();
});

test('a complete account has nothing to go on with', () => {
  ouvrirCompte(JOURNEY);
  expect(screen.getByText(/Everything's filled in/)).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Keep filling in/ })).toBeNull();
  toucher(/See my armies/);
  expect(ouvrir).toHaveBeenCalledWith('/reco');
});

test('the phone stops receiving for the account before the session ends', async () => {
  // The promise hands out its resolve function, so the test decides when the detachment ends.
  let detacher = () => {};
  jest.mocked(detacherJeton).mockReturnValue(new Promise((fini) => (detacher = fini)));
  ouvrirCompte([]);
  toucher(/Sign out/);
  // The second tap comes while the first is still waiting, and must not start another sign-out.
  toucher(/Sign out/);
  expect(signOut).not.toHaveBeenCalled();
  await act(async () => detacher());
  expect(detacherJeton).toHaveBeenCalledTimes(1);
  expect(signOut).toHaveBeenCalledTimes(1);
});

test('a sign-out that left the session standing can be tried again', async () => {
  jest.mocked(detacherJeton).mockResolvedValue();
  ouvrirCompte([]);
  // The async act lets both awaits finish, so the row is enabled again before the next tap.
  await act(async () => toucher(/Sign out/));
  await act(async () => toucher(/Sign out/));
  expect(signOut).toHaveBeenCalledTimes(2);
});
