import { act } from '@testing-library/react';
import { appel } from '@/core/api';
import { monter } from '@/ui/essai';
import type { ComposeurOuvert } from '../useComposeur';
import { Resultat } from './Resultat';

jest.mock('@/core/api', () => ({ appel: jest.fn(async () => ({ gains: [] })) }));
const mockPause = async () => {};
jest.mock('@/core/visibilite', () => ({ useVisible: () => ({ pause: mockPause }) }));
jest.mock('./ArmyCard', () => ({ ArmyCard: () => null }));
jest.mock('./ArmeesRestantes', () => ({ ArmeesRestantes: () => null }));
jest.mock('../../parts/ArmeesSiege', () => ({ ArmeesSiege: () => null }));

test('what to raise first is measured anew for the same armies from a raised account, not at each raise', async () => {
  const vue = (niveau: number, compte: string) => {
    const composeur = {
      research: { soin_army1: niveau },
      armies: [{ dragons: [] }],
      alloc: { picks: [{}] },
      objective: 'arbitre',
      caches: { arbitre: { compte } },
      reglages: { capitales: [] },
    };
    return <Resultat composeur={composeur as unknown as ComposeurOuvert} lancer={() => {}} />;
  };
  const { rerender } = monter(vue(0, 'before'));
  for (const compte of ['before', 'after']) await act(async () => rerender(vue(1, compte)));
  const mesures = jest.mocked(appel).mock.calls.map(([, demande]) => demande);
  expect(mesures).toMatchObject([{ research: { soin_army1: 0 } }, { research: { soin_army1: 1 } }]);
});
