/*
 * Checks what the alliance page shows when a request is refused or lost. Each test mounts the page
 * with navigation, sign-in and parameters fixed by mocks, then settles the held requests by their
 * index. The indexes thus spell out the expected order of calls, and an extra request from the
 * page would shift them.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { monter } from '@/ui/essai';
import { retenirRequetes } from './essai';
import { PageAlliance } from './PageAlliance';

jest.mock('expo-router', () => ({ useIsFocused: () => true, useRouter: () => null }));
jest.mock('@/ui/page/usePeutRevenir', () => ({ usePeutRevenir: () => false }));
jest.mock('@/core/api', () => ({ ...jest.requireActual('@/core/api'), tenter: jest.fn() }));
jest.mock('@/core/auth', () => ({
  useAuth: () => ({ ready: true, user: { id: 'ana' } }),
  proprietaire: () => 'ana',
}));
jest.mock('@/core/parametres', () => ({
  useParametres: () => ({ id: '7', onglet: 'pointage', jour: '2024-03-31' }),
}));

test('a leader who has lost their place learns so from the first refusal, on any tab', async () => {
  const { requetes, repondre } = retenirRequetes();
  monter(<PageAlliance />);
  const alliance = { id: 7, tag: 'NRD' };
  await repondre(0, { alliance, role: 'council' });
  await repondre(1, { jour: '2024-03-31', lignes: [{ id: 1, pseudo: 'Bob' }] });
  await act(async () => void fireEvent.click(screen.getByText('50%')));
  // Request 2 is the write that the tap on 50% sent. Its refusal makes the page read the alliance
  // again, as request 3.
  await act(async () => requetes[2]?.finir({ ok: false, statut: 403, d: { raison: 'role' } }));
  await repondre(3, { alliance, connecte: true, aUnChef: true });
  expect(screen.queryByText('50%')).toBeNull();
  expect(screen.getByText(/leadership team/)).toBeTruthy();
});

test.each([
  ["a change that it can't show", true, /^That didn't work/],
  ['a lost answer, and of nothing else', false, /^No answer/],
])("when the alliance can't be read after a write, the page tells of %s", async (_, prise, mots) => {
  const { repondre, perdre } = retenirRequetes();
  monter(<PageAlliance />);
  await repondre(0, { alliance: { id: 7, tag: 'NRD' }, connecte: true, peutPrendre: true });
  await act(async () => void fireEvent.click(screen.getByText(/Take charge/)));
  // prise tells whether the write gets an answer at all; the read that follows it is lost in both
  // cases.
  await (prise ? repondre(1) : perdre(1));
  await perdre(2);
  // Comparing the whole list proves that the expected message stands alone, not merely that it is
  // there.
  expect(screen.getAllByText(/^(That didn't work|No answer)/)).toEqual([screen.getByText(mots)]);
});
