import { lancer, type Services } from '../essais/lancer';
import { demander, joueurSur } from '../essais/serveurs';

const WEBHOOK = 'https://discord.com/api/webhooks/1234/secret';
const PNG = Buffer.from('89504e470d0a1a0a00', 'hex');

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterEach(() => services.controler('remise', {}));
afterAll(() => services.arreter());

const repondre = (statut: number, corps?: object) =>
  services.controler('regles', { chemin: '/api/webhooks/*/*', statut, corps });

async function preparer() {
  const ana = await joueurSur(services, { alliance: 'KRV' });
  const brancher = (webhook: string) =>
    demander(services, ana, '/api/serveurs/12/alliances', { action: 'modifier', id: ana.alliance, webhook });
  await brancher(WEBHOOK);
  const chemin = `/api/plans/${(await demander(services, ana, '/api/serveurs/12/plans', {})).d.id}`;
  async function publier(qui: { jeton: string } | null, champs: Record<string, string | File> = {}) {
    const body = new FormData();
    for (const [champ, valeur] of Object.entries({ alliance: `${ana.alliance}`, content: 'a', ...champs }))
      body.set(champ, valeur);
    const headers = qui ? { authorization: `Bearer ${qui.jeton}` } : undefined;
    const reponse = await fetch(`${services.url}${chemin}/discord`, { method: 'POST', headers, body });
    expect(await reponse.text()).not.toContain('secret');
    return reponse.status;
  }
  return { ana, chemin, brancher, publier };
}

test("the text and the pictures go to the stored address, and call only the teams' roles", async () => {
  const { ana, chemin, publier } = await preparer();
  const equipes = [{ id: 'q', al: ana.alliance, role: '100001' }];
  await demander(services, ana, chemin, { els: [], equipes, force: true }, 'PUT');
  await repondre(200);
  const content = `@everyone\n${'a'.repeat(1989)}`;
  const images = { f1: new File([PNG], 'plan-A-carte.png'), f2: new File([PNG], 'run.exe') };
  expect(await publier(ana, { content: `${content}🐉`, ...images })).toBe(204);

  const [{ corps, ...envoi }] = await services.controler('envois');
  expect(envoi).toMatchObject({ chemin: `${WEBHOOK}?wait=true`, redirection: 'error' });
  expect(envoi.entetes.authorization).toBeUndefined();
  expect({ ...corps, payload_json: JSON.parse(corps.payload_json) }).toEqual({
    payload_json: { content, allowed_mentions: { parse: [], roles: ['100001'] } },
    'files[0]': { nom: 'plan-A-carte.png', type: 'image/png', taille: PNG.length },
    'files[1]': { nom: 'plan-2.png', type: 'image/png', taille: PNG.length },
  });
});

test("only the alliance's members and the server's ambassador publish", async () => {
  const { publier } = await preparer();
  expect(await publier(null)).toBe(401);
  for (const [place, statut] of [
    [{ alliance: 'NRD' }, 403],
    [{ alliance: 'KRV', enAttente: true }, 403],
    [{ serveur: 13, ambassadeur: true }, 403],
    [{ alliance: 'KRV' }, 204],
    [{ ambassadeur: true }, 204],
  ] as const) {
    await repondre(200);
    expect(await publier(await joueurSur(services, place))).toBe(statut);
  }
  expect(await services.controler('envois')).toHaveLength(2);
});

test('what the chat has not taken is a failure, and what is unsound never leaves', async () => {
  const { ana, brancher, publier } = await preparer();
  for (const statut of [0, 302, 404]) {
    await repondre(statut, { message: WEBHOOK });
    expect(await publier(ana)).toBe(502);
  }
  expect(await publier(ana, { content: '' })).toBe(400);
  expect(await publier(ana, { f1: new File(['<html>'], 'a.png') })).toBe(400);
  await brancher('');
  expect(await publier(ana)).toBe(409);
  expect(await services.controler('envois')).toHaveLength(3);
});
