import type { Demande } from '../../echange';
import { demandeExemple } from '../../essais/exemple';
import { calculer } from '../taches';
import { manuel } from './manuel';

jest.mock('../taches', () => ({ calculer: jest.fn() }));

async function statut(compte: string | null, corps: object) {
  const recue = { corps, brut: JSON.stringify(corps), utilisateur: compte && { sub: compte } };
  const reponse = await manuel['POST /api/composer-manuel']!(recue as unknown as Demande, undefined as never);
  return reponse.statut;
}

beforeEach(() => jest.mocked(calculer).mockReset().mockResolvedValue({ habitudes: [] }));

test("a player's question is computed once, also when it comes twice at a time", async () => {
  const corps = { action: 'habitudes' };
  await Promise.all([statut('anne', corps), statut('anne', corps)]);
  expect(await statut('anne', corps)).toBe(200);
  await statut('benoit', corps);
  expect(jest.mocked(calculer).mock.calls.map(([compte]) => compte)).toEqual(['anne', 'benoit']);
});

test('a failure is told as one, and not remembered', async () => {
  jest.mocked(calculer).mockResolvedValueOnce({ etat: 'echec' });
  const corps = { action: 'ajuster' };
  expect([await statut('anne', corps), await statut('anne', corps)]).toEqual([503, 200]);
});

test('whoever asks what somebody else asked and left gets an answer of their own', async () => {
  jest.mocked(calculer).mockResolvedValueOnce(null);
  const corps = { action: 'conseil' };
  expect(await Promise.all([statut('anne', corps), statut('anne', corps)])).toEqual([429, 200]);
});

test('a guest gets nothing', async () => {
  expect(await statut(null, { ...demandeExemple(3), action: 'fiches' })).toBe(401);
});
