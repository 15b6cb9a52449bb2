import { act, renderHook, waitFor } from '@testing-library/react';
import * as notifs from '@/core/notifs';
import { useEcranActif } from '@/core/visibilite';
import { useNotifications } from './useNotifications';

jest.mock('@/core/visibilite', () => ({ useEcranActif: jest.fn() }));
jest.mock('@/core/notifs', () => ({
  annulerCategorie: jest.fn(),
  demanderPermission: jest.fn(),
  ecrirePrefs: jest.fn(),
  etatPermission: jest.fn(),
  lirePrefs: () => ({ minuteurs: false, compos: true, codes: true, actus: true }),
}));

const n = jest.mocked(notifs);
const devant = (actif: boolean) => jest.mocked(useEcranActif).mockReturnValue({ actif, reveil: 0 });

async function ouvrir(etat: notifs.EtatPermission) {
  devant(true);
  n.etatPermission.mockResolvedValue(etat);
  const rendu = renderHook(() => useNotifications());
  await waitFor(() => expect(rendu.result.current.permission).toBe(etat));
  return rendu;
}

beforeEach(() => jest.clearAllMocks());

test('switching a category on asks the phone first, and a refusal leaves it as it was', async () => {
  const { result } = await ouvrir('a-demander');
  n.demanderPermission.mockResolvedValue(false);
  n.etatPermission.mockResolvedValue('refusee');
  await act(() => result.current.basculerCategorie('minuteurs', true));
  expect(result.current).toMatchObject({ permission: 'refusee', prefs: { minuteurs: false } });
  expect(notifs.ecrirePrefs).not.toHaveBeenCalled();

  n.demanderPermission.mockResolvedValue(true);
  n.etatPermission.mockResolvedValue('accordee');
  await act(() => result.current.basculerCategorie('minuteurs', true));
  expect(result.current).toMatchObject({ permission: 'accordee', prefs: { minuteurs: true } });
  expect(notifs.ecrirePrefs).toHaveBeenCalledWith({
    minuteurs: true,
    compos: true,
    codes: true,
    actus: true,
  });
});

test('switching one off cancels what is planned of it, and asks for nothing', async () => {
  const { result } = await ouvrir('accordee');
  await act(() => result.current.basculerCategorie('compos', false));
  expect(notifs.annulerCategorie).toHaveBeenCalledWith('compos');
  expect(result.current.prefs.compos).toBe(false);
  expect(notifs.demanderPermission).not.toHaveBeenCalled();
});

test("a player who comes back from the phone's settings finds the new state", async () => {
  const { result, rerender } = await ouvrir('refusee');
  devant(false);
  rerender();
  n.etatPermission.mockResolvedValue('accordee');
  devant(true);
  rerender();
  await waitFor(() => expect(result.current.permission).toBe('accordee'));
});
