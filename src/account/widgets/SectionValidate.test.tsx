import { act, fireEvent, screen } from '@testing-library/react';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { monter } from '@/ui/essai';
import { JOURNEY, readProgress, type SectionId, validateSection } from '../parcours';
import { SectionValidate } from './SectionValidate';
import { ValiderBarre } from './ValiderBarre';

const mockEcran = { params: {}, devant: true };
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => mockEcran.params,
  useIsFocused: () => mockEcran.devant,
}));
jest.mock('@/core/auth', () => ({ useAuth: jest.fn() }));
jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));

let enregistre: () => void;
const saveNow = jest.fn(() => new Promise<void>((fini) => (enregistre = fini)));
const connecter = (user: { id: string } | null) =>
  jest.mocked(useAuth).mockReturnValue({ user, saveNow } as unknown as ReturnType<typeof useAuth>);

const bouton = (nom: RegExp) => screen.getByRole('button', { name: nom });
const finirEnvoi = () => act(async () => enregistre());

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('kr-locale', 'en');
  jest.clearAllMocks();
  connecter({ id: 'ana' });
  Object.assign(mockEcran, { params: { parcours: '1' }, devant: true });
});

test('a guest is offered no confirmation', () => {
  connecter(null);
  monter(
    <>
      <SectionValidate section="dragons" />
      <ValiderBarre section="dragons" />
    </>,
  );
  expect(screen.queryByRole('button')).toBeNull();
});

test.each<[SectionId, SectionId[], string]>([
  ['reliques_chateau', [], '/reliques?tab=dragon&parcours=1'],
  ['amelio_infra', ['reliques_chateau'], '/reliques?tab=dragon&parcours=1'],
  ['amelio_soins', JOURNEY.slice(0, 5), '/fosse/composer?parcours=1'],
  ['dragons', JOURNEY.slice(0, 5), '/reco'],
])('in the journey, %s after %j leads on to %s once it is saved', async (section, faites, suite) => {
  for (const id of faites) validateSection(id, 1);
  monter(<SectionValidate section={section} />);
  expect(screen.getByText(`Journey · step ${JOURNEY.indexOf(section) + 1}/6`)).toBeTruthy();
  const continuer = bouton(/continue/);
  const mots = document.body.textContent;
  fireEvent.click(continuer);
  fireEvent.click(continuer);
  expect(readProgress()[section]).toBeGreaterThan(1);
  expect(ouvrir).not.toHaveBeenCalled();
  // other words would move the buttons
  expect(document.body.textContent).toBe(mots);
  await finirEnvoi();
  expect(saveNow).toHaveBeenCalledTimes(1);
  expect(jest.mocked(ouvrir).mock.calls).toEqual([[suite]]);
});

test('a player who has left the screen before the upload ended stays where they are', async () => {
  const { rerender } = monter(<SectionValidate section="dragons" />);
  fireEvent.click(bouton(/continue/));
  fireEvent.click(bouton(/Later/));
  mockEcran.devant = false;
  rerender(<SectionValidate section="dragons" />);
  await finirEnvoi();
  expect(jest.mocked(ouvrir).mock.calls).toEqual([['/compte']]);
});

test('outside the journey the screen stays, and card and header button agree', async () => {
  mockEcran.params = {};
  monter(
    <>
      <ValiderBarre section="dragons" />
      <SectionValidate section="dragons" />
    </>,
  );
  expect(screen.getAllByRole('button', { name: /Confirm this section/ })).toHaveLength(2);
  fireEvent.click(screen.getAllByRole('button')[0] as HTMLElement);
  await finirEnvoi();
  expect(screen.getAllByRole('button', { name: /Re-confirm/ })).toHaveLength(2);
  expect(screen.getByText('✓ Section filled in.')).toBeTruthy();
  expect(ouvrir).not.toHaveBeenCalled();
});

test('what has just appeared lets the second of two quick taps pass', () => {
  jest.useFakeTimers();
  monter(
    <>
      <ValiderBarre section="dragons" />
      <SectionValidate section="dragons" />
    </>,
  );
  const touchables = () =>
    screen.getAllByRole('button').map((element) => !element.closest('[style*="pointer-events: none"]'));
  act(() => jest.advanceTimersByTime(300));
  expect(touchables()).toEqual([false, false, false]);
  act(() => jest.advanceTimersByTime(300));
  expect(touchables()).toEqual([true, true, true]);
  jest.useRealTimers();
});
