import type { Commande } from './ouvriers';
import { deposer, montrer, trouver } from './taches';

const mockCommandes: Commande[] = [];
jest.mock('./ouvriers', () => ({
  creerOuvriers: () => ({
    commander: (commande: Commande) => mockCommandes.push(commande),
    commandes: () => mockCommandes,
  }),
}));

/** A job of this account's that has ended. */
function finir(compte: string, demande: Record<string, unknown>) {
  const tache = deposer(compte, { travail: 'composer', demande })!;
  mockCommandes.pop()!.finir('armées');
  return tache;
}

test('an ended job is kept to be read, without its request', () => {
  const tache = finir('anne', { data: 'longue' });
  expect(montrer(tache)).toEqual({ id: tache.id, etat: 'prete', resultat: 'armées' });
  expect(JSON.stringify(tache)).not.toContain('longue');
});

test('only the latest ended jobs are kept, however many accounts there are', () => {
  const taches = Array.from({ length: 150 }, (_, i) => finir(`compte ${i}`, {}));
  const gardees = taches.filter(({ compte, id }) => trouver(compte, id));
  expect(gardees.length).toBeLessThanOrEqual(101);
  expect(gardees.at(-1)).toBe(taches.at(-1));
});
