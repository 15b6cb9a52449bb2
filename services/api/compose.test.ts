import { DRAGONS } from '@/data/dragons';
import { lancer, type Services } from '../essais/lancer';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterAll(() => services.arreter());

type Reponse = Record<string, unknown>;

/** Calls an endpoint as the app does: the JSON answer, whatever its status. */
async function appeler(chemin: string, corps?: unknown, jeton = ''): Promise<Reponse> {
  const reponse = await fetch(services.url + chemin, {
    method: corps === undefined ? 'GET' : 'POST',
    headers: { 'Content-Type': 'application/json', ...(jeton && { Authorization: `Bearer ${jeton}` }) },
    body: JSON.stringify(corps),
  });
  return (await reponse.json()) as Reponse;
}

const fosse = (nombre: number, level = 20) =>
  Object.fromEntries(
    DRAGONS.slice(0, nombre).map(({ id }) => [id, { owned: true, level, stars: 4, habits: [2, 2, 0, 0, 0] }]),
  );

const demande = (nombre: number, plus: object = {}) => ({
  data: fosse(nombre),
  research: {},
  heirloom: {},
  objective: 'brasier',
  capitales: [],
  k: 5,
  version: '',
  niveau50: false,
  ...plus,
});

/** Asks about a job until it ends. */
async function attendre(tache: Reponse, jeton: string): Promise<Reponse> {
  let etat = tache;
  while (etat.etat === 'attente' || etat.etat === 'calcul') {
    await new Promise((resoudre) => setTimeout(resoudre, 50));
    etat = await appeler('/api/compose', { id: tache.id }, jeton);
  }
  return etat;
}

test('a job goes through its steps and ends with the armies, for its player alone', async () => {
  const [anne, benoit] = [await services.joueur(), await services.joueur()];
  await services.controler('moteur', { retenir: true });
  const tache = await appeler('/api/compose', demande(9), anne.jeton);
  expect(tache).toMatchObject({ etat: 'attente', position: 1, secondes: expect.any(Number) });
  const etapes = [];
  for (let i = 0; i < 4; i++) {
    await services.controler('moteur', { avancer: true });
    const { etat, etape, etapes: sur } = await appeler('/api/compose', { id: tache.id }, anne.jeton);
    etapes.push([etat, etape, sur]);
  }
  expect(etapes).toEqual([1, 2, 3, 4].map((etape) => ['calcul', etape, 4]));
  expect(await appeler('/api/compose', { id: tache.id }, benoit.jeton)).toEqual({ error: 'unknown job' });
  await services.controler('moteur', { retenir: false });
  const { etat, resultat } = await attendre(tache, anne.jeton);
  expect([etat, (resultat as { armies: unknown[] }).armies.length]).toEqual(['prete', 3]);
});
