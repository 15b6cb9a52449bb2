import type { Demande } from '../../echange';
import { demandeExemple } from '../../essais/exemple';
import { calculer } from '../taches';
import { manuel } from './manuel';

jest.mock('../taches', () => ({ calculer: jest.fn() }));

async function statut(compte: string | null, corps: object) {
  const recue = { corps, utilisateur: compte && { sub: compte } };
  const reponse = await manuel['POST /api/composer-manuel']!(recue as unknown as Demande, undefined as never);
  return reponse.statut;
}

test.each([
  [{ habitudes: [] }, 200],
  [{ erreur: 'demande_invalide' }, 400],
  [{ etat: 'echec' }, 503],
])('%j of the engine is answered with %s', async (resultat, attendu) => {
  jest.mocked(calculer).mockResolvedValueOnce(resultat);
  expect(await statut('anne', { action: 'habitudes' })).toBe(attendu);
});

test('a guest gets nothing', async () => {
  expect(await statut(null, { ...demandeExemple(3), action: 'fiches' })).toBe(401);
});
