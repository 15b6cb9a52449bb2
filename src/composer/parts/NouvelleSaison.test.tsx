/*
 * Opens the season card over real stored data, presses its buttons by their English labels and
 * reads the dragon's level back from local storage. Just the tracking call and the account are
 * mocked, so the reset and its undoing run for real. The clock stands at 1 October 2026 before
 * each test, and the second test moves it.
 */
import { fireEvent, screen } from '@testing-library/react';
import { track } from '@/core/api';
import { useAuth } from '@/core/auth';
import { PlayerProvider } from '@/core/player';
import { monter } from '@/ui/essai';
import { NouvelleSaison } from './NouvelleSaison';

jest.mock('@/core/api', () => ({ track: jest.fn() }));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));

const niveau = () => JSON.parse(localStorage.getItem('df_player_v1') ?? '{}').syrax.level;
const toucher = (nom: string) => fireEvent.click(screen.getByRole('button', { name: nom }));

/**
 * Without a date, `Date.parse` gives NaN, which compares false, so the account counts as older
 * than the season.
 */
function ouvrir(created_at?: string) {
  const compte = { user: { id: 'u', created_at }, saveNow: jest.fn() };
  jest.mocked(useAuth).mockReturnValue(compte as unknown as ReturnType<typeof useAuth>);
  return monter(
    <PlayerProvider>
      <NouvelleSaison />
    </PlayerProvider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-10-01') });
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  localStorage.setItem('df_player_v1', '{"syrax":{"owned":true,"level":40,"stars":7}}');
  localStorage.setItem('df_serveur_v1', '{"serveur":132,"regne":3,"faction":"vale"}');
});
afterEach(() => jest.useRealTimers());

test('a reset is asked for once, and undone within a week', () => {
  ouvrir();
  toucher('Yes, reset');
  expect(niveau()).toBe(1);
  toucher('Undo the reset');
  expect(niveau()).toBe(40);
  // The whole list is compared, so reporting a choice twice would fail here.
  expect(jest.mocked(track).mock.calls).toEqual([
    ['saison_remise', { choix: 'oui' }],
    ['saison_remise', { choix: 'annule' }],
  ]);
});

test('the card goes when the week is over', () => {
  const premiere = ouvrir();
  toucher('Yes, reset');
  premiere.unmount();
  // The reset is made at midnight UTC on 1 October, so seven full days end as the 8th begins.
  for (const [instant, montre] of [
    ['2026-10-07T23:59:59.999Z', true],
    ['2026-10-08T00:00:00.000Z', false],
  ] as const) {
    jest.setSystemTime(Date.parse(instant));
    const { container, unmount } = ouvrir();
    expect(container.textContent?.includes('Undo the reset')).toBe(montre);
    unmount();
  }
});

test('an account that is younger than the season is asked nothing', () => {
  // An account made one millisecond before the season's start is asked; one made at that very
  // instant is not.
  for (const [creation, demande] of [
    ['2026-09-24T13:59:59.999Z', true],
    ['2026-09-24T14:00:00Z', false],
  ] as const) {
    const { container, unmount } = ouvrir(creation);
    expect(container.textContent?.includes('Yes, reset')).toBe(demande);
    unmount();
  }
});
