/*
 * Mounts the research and heirloom screens, taps their steppers and reads back what lands in
 * localStorage. The real Stepper sits behind a memo that logs its label on each draw, which shows
 * the tiles a tap redraws. A listener on REHYDRATE counts how often the rest of the app is told of
 * an edit. Fake timers hold back that signal until a test moves the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useAuth } from '@/core/auth';
import { ecouter, REHYDRATE } from '@/core/store';
import { monter } from '@/ui/essai';
import { Ameliorations } from './Ameliorations';
import { Reliques } from './Reliques';

/**
 * Named with `mock` because Jest lifts the factories above the imports and lets them reach only
 * outer variables with that prefix.
 */
const mockDessins: string[] = [];
jest.mock('@/ui/saisie/Stepper', () => {
  const { memo } = jest.requireActual('react');
  const { Stepper } = jest.requireActual('@/ui/saisie/Stepper');
  return {
    Stepper: memo((props: { label: string }) => {
      // Reached only when memo sees changed props, so a tile whose props stay equal leaves no
      // label here.
      mockDessins.push(props.label);
      return <Stepper {...props} />;
    }),
  };
});
/**
 * One shared object, changed in place: a `tab` set by one test is still there for the tests after
 * it.
 */
const mockParametres: Record<string, string> = {};
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useRouter: () => null,
  useLocalSearchParams: () => mockParametres,
  useNavigation: () => null,
}));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));
jest.mock('@/ui/page/usePeutRevenir', () => ({ usePeutRevenir: () => false }));

const entrer = (user: { id: string } | null) =>
  jest.mocked(useAuth).mockReturnValue({ ready: true, user } as never);
const stocke = (cle: string) => JSON.parse(localStorage.getItem(cle) ?? 'null');
const augmenter = (champ: string) =>
  fireEvent.click(screen.getByRole('button', { name: `${champ} · Increase` }));

/**
 * Subscribed once for the whole file, so each test clears the count instead of subscribing again.
 */
const relire = jest.fn();
ecouter(REHYDRATE, relire);

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  relire.mockClear();
  entrer({ id: 'u' });
});

test('a burst of taps is stored tap by tap, draws its own tile, and is told once', () => {
  // A flat map without `nodes`: the first tap must move both entries under `nodes`, even `ancien`.
  localStorage.setItem('df_research_v1', '{"tac_marche":2,"ancien":1}');
  const { unmount } = monter(<Ameliorations />);
  mockDessins.length = 0;
  // The fifth tap stays at 4, the top level.
  for (const niveau of [1, 2, 3, 4, 4]) {
    augmenter('Army Expansion');
    expect(stocke('df_research_v1')).toEqual({ nodes: { tac_marche: 2, ancien: 1, tac_slots: niveau } });
  }
  expect(new Set(mockDessins)).toEqual(new Set(['Army Expansion']));
  // The clock stands still during the taps, so the signal is due 400 ms after the last one: silent
  // at 399, sent at 400.
  act(() => jest.advanceTimersByTime(399));
  expect(relire).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(relire).toHaveBeenCalledTimes(1);

  // The clock does not move here, so the second signal can only come from the unmount.
  augmenter('Quick March');
  unmount();
  expect(relire).toHaveBeenCalledTimes(2);
});

test('an heirloom draws its own tile, and keeps what this version does not know', () => {
  mockParametres.tab = 'realm';
  // 20 is above the maximum of 15: it is shown as stored, and is down to 15 after the taps.
  localStorage.setItem('df_heirloom_v1', '{"houseLevel":1,"nodes":{"realm.0.1":20},"futur":1}');
  monter(<Reliques />);
  expect(screen.getByText('20/15')).toBeTruthy();
  const premier = 'Stronghold: time optimization';
  mockDessins.length = 0;
  augmenter(premier);
  expect(new Set(mockDessins)).toEqual(new Set([premier]));
  augmenter('Stronghold: wood cost optimization');
  expect(stocke('df_heirloom_v1')).toEqual({
    houseLevel: 1,
    currencies: {},
    nodes: { 'realm.0.0': 1, 'realm.0.1': 15 },
    futur: 1,
  });
});

test.each([
  ['research', <Ameliorations key="a" />, 'Army Expansion', 'df_research_v1', '{"tac_slots":3}'],
  ['heirlooms', <Reliques key="r" />, 'House Level', 'df_heirloom_v1', '{"houseLevel":9}'],
])('a guest sees %s at 0, and is asked in by a tap', (_, ecran, champ, cle, texte) => {
  // The stored 3 or 9 must read as 0 for a guest, and the text must stay identical after the tap.
  localStorage.setItem(cle, texte);
  entrer(null);
  monter(ecran);
  expect(screen.getByRole('slider', { name: champ }).getAttribute('aria-valuenow')).toBe('0');
  augmenter(champ);
  expect(screen.getByRole('button', { name: /Create an account — free/ })).toBeTruthy();
  expect(localStorage.getItem(cle)).toBe(texte);
});
