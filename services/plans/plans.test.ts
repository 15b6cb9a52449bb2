import { ordre } from '@/plans/plan.jest';
import { lancer, type Services } from '../essais/lancer';
import { demander, joueurSur } from '../essais/serveurs';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterEach(() => services.controler('remise', {}));
afterAll(() => services.arreter());

type Qui = { jeton: string } | null;

async function ouvrir() {
  const ana = await joueurSur(services, { alliance: 'KRV' });
  const chemin = `/api/plans/${(await demander(services, ana, '/api/serveurs/12/plans', {})).d.id}`;
  return {
    ana,
    lire: (qui: Qui) => demander(services, qui, chemin),
    ecrire: (qui: Qui, corps: object) => demander(services, qui, chemin, { els: [], ...corps }, 'PUT'),
    supprimer: (qui: Qui) => demander(services, qui, chemin, undefined, 'DELETE'),
  };
}

test('anyone reads, its alliances edit, and only its author deletes', async () => {
  const { ana, lire, ecrire, supprimer } = await ouvrir();
  const allie = await joueurSur(services, { alliance: 'KRV' });
  const attend = await joueurSur(services, { alliance: 'KRV', enAttente: true });
  const rival = await joueurSur(services, { alliance: 'NRD' });
  for (const [qui, statut] of [
    [null, 401],
    [attend, 403],
    [rival, 403],
    [allie, 200],
  ] as const) {
    expect((await lire(qui)).d).toMatchObject({ peutModifier: statut === 200, mien: false, connecte: !!qui });
    expect((await ecrire(qui, { title: 'a', force: true, alliances: [rival.alliance] })).statut).toBe(statut);
    expect((await supprimer(qui)).statut).toBe(qui ? 403 : 401);
  }
  expect((await lire(rival)).d.peutModifier).toBe(false);
  await ecrire(ana, { els: [ordre({ al: [rival.alliance] })], force: true });
  expect((await lire(rival)).d.peutModifier).toBe(true);
  expect((await supprimer(ana)).statut).toBe(204);
  expect((await lire(ana)).statut).toBe(404);
});

test("an alliance that is named no more loses the plan, unless it is the author's or the editor's", async () => {
  const { ana, lire, ecrire } = await ouvrir();
  const rival = await joueurSur(services, { alliance: 'NRD' });
  const apres = async (qui: Qui, corps: object) => (await ecrire(qui, { ...corps, force: true })).d.alliances;
  const toutes = [ana.alliance, rival.alliance];
  expect(await apres(ana, { els: [ordre({ al: [rival.alliance] })] })).toEqual(toutes);
  expect(await apres(rival, { title: 'a' })).toEqual(toutes);
  expect(await apres(ana, { title: 'b' })).toEqual([ana.alliance]);
  expect((await lire(rival)).d.peutModifier).toBe(false);
  expect((await demander(services, rival, '/api/serveurs/12/plans')).d.plans).toEqual([]);
});

test('of two saves from one version one is stored; sent again it is harmless', async () => {
  const { ana, lire, ecrire } = await ouvrir();
  const base = (await lire(ana)).d.plan.updated;
  const reponses = await Promise.all(['a', 'b'].map((title) => ecrire(ana, { title, base })));
  expect(reponses.map(({ statut }) => statut).sort()).toEqual([200, 409]);
  const { title, updated, auteur, parQui } = (await lire(ana)).d.plan;
  expect([updated > base, parQui]).toEqual([true, undefined]);
  expect((await ecrire(ana, { title, base })).d.updated).toBe(updated);
  expect(await ecrire(ana, { title: 'c' })).toEqual({ statut: 409, d: { par: auteur } });
  expect((await ecrire(ana, { els: null, force: true })).statut).toBe(400);
});

test("only the map's own points and the server's own alliances are stored", async () => {
  const { ana, lire, ecrire } = await ouvrir();
  const ailleurs = await joueurSur(services, { serveur: 13, alliance: 'NRD' });
  const els = [ordre({ k: 'zone', pts: [1, 254, 10_001], al: [ailleurs.alliance, ana.alliance] })];
  await ecrire(ana, { els, force: true });
  expect((await lire(null)).d.plan.els).toEqual([ordre({ k: 'zone', al: [ana.alliance] })]);
});
