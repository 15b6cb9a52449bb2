import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { monter } from '../essai';
import { BarreSauvegarde } from '../page/SaveBar';
import { Txt } from '../texte/Txt';
import { Sheet } from './Sheet';
import { ToastHost, toast, useToast } from './Toast';

let mockPresent: string | undefined;
jest.mock('@/core/auth', () => ({
  useAuth: () => ({ user: { id: 'ana' } }),
  proprietaire: () => mockPresent,
}));
jest.mock('../vibrer');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// an animation is over at its first frame: the faked frames carry another clock than Reanimated's
const attendre = (ms: number) => act(() => jest.advanceTimersByTime(ms));

describe('a sheet', () => {
  const onClose = jest.fn();
  const feuille = (ouvert: boolean, texte = 'contenu') => (
    <Sheet ouvert={ouvert} onClose={onClose} titre="Choisir">
      <Txt>{texte}</Txt>
    </Sheet>
  );

  test('keeps what it showed until it has slid away', () => {
    const { rerender } = monter(feuille(true));
    attendre(1000);
    rerender(feuille(false, 'vide'));
    expect(screen.getByText('contenu')).toBeTruthy();
    attendre(500);
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  test('stays when it is opened again while it closes', () => {
    const { rerender } = monter(feuille(true));
    attendre(1000);
    rerender(feuille(false));
    rerender(feuille(true, 'autre'));
    attendre(1000);
    expect(screen.getByText('autre')).toBeTruthy();
  });

  test('asks its owner to close it on Escape and on a press beside it', () => {
    monter(feuille(true));
    fireEvent.keyUp(document, { key: 'Escape' });
    fireEvent.click(screen.getByRole('button', { name: 'Close' }));
    expect(onClose).toHaveBeenCalledTimes(2);
  });
});

test('a newer toast takes the place and stays its own two seconds', () => {
  monter(<ToastHost />);
  act(() => toast('un'));
  attendre(1500);
  act(() => toast('deux'));
  expect(screen.queryByText('un')).toBeNull();
  attendre(1900);
  expect(screen.getByText('deux')).toBeTruthy();
  attendre(200);
  act(() => toast('trois'));
  attendre(1000);
  expect(screen.getByText('trois')).toBeTruthy();
  attendre(1500);
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  ['its player', 'ana', 1],
  ['nobody, its player having signed out', undefined, 1],
  ['another account, which is not told', 'bob', 0],
])('a write ends and finds %s', (_, present, fois) => {
  monter(<ToastHost />);
  const { result } = renderHook(() => useToast());
  mockPresent = present;
  act(() => result.current('un'));
  expect(screen.queryAllByRole('alert')).toHaveLength(fois);
});

const AU_REPOS = {
  user: { id: 'u', created_at: '' },
  ...{ nonLu: false, dirty: false, saving: false, flash: false, pulled: false },
  ...{ echec: false, refus: false, saveNow: async () => {}, pullFromCloud: async () => false },
  ...{ cedees: '', oublierCedees() {}, finie: false, reste: false, openAuth() {} },
};

test('the save bar offers to save, confirms, and fades with what it last said', () => {
  const saveNow = jest.fn(async () => {});
  const compte = { ...AU_REPOS, saveNow };
  const barre = (etat: Partial<ComponentProps<typeof BarreSauvegarde>>) => (
    <BarreSauvegarde {...compte} {...etat} />
  );
  const { rerender } = monter(barre({ user: null, dirty: true }));
  expect(screen.queryByRole('button')).toBeNull();
  rerender(barre({ dirty: true }));
  const sauver = screen.getByRole('button', { name: 'Save' });
  fireEvent.click(sauver);
  expect(saveNow).toHaveBeenCalledTimes(1);
  const oublierCedees = jest.fn();
  const cedees = 'df_player_v1,df_armees_v1,df_composeur_sauvegardes_v1,df_saison_v1';
  rerender(barre({ dirty: true, echec: true, cedees, oublierCedees }));
  expect(screen.getByRole('alert').textContent).toMatch(/: My dragons, Armies, My account\.$/);
  // kept for the next message, it would still save at a tap that follows at once
  expect(sauver.isConnected).toBe(false);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(oublierCedees).toHaveBeenCalledTimes(1);
  rerender(barre({ flash: true, pulled: true }));
  attendre(500);
  rerender(barre({}));
  expect(screen.getByRole('status').textContent).toBe('✓ Changes saved');
  attendre(500);
  expect(screen.queryByRole('status')).toBeNull();
});
