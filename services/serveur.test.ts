import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { lancer, type Services } from './essais/lancer';

let services: Services;
beforeAll(async () => {
  services = await lancer({ env: { EXPO_PUBLIC_CONTACT_EMAIL: 'equipe@example.org' } });
});
afterAll(() => services.arreter());

const poster = (chemin: string, corps: unknown, jeton = '') =>
  fetch(services.url + chemin, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(jeton && { authorization: `Bearer ${jeton}` }) },
    body: JSON.stringify(corps),
  });

const MESSAGE = { kind: 'bug', name: null, email: null, message: 'The map is upside down', company: '' };

test.each([
  [{}, 204, undefined],
  [{ message: ' a ' }, 400, /court/],
  [{ email: 'ana@' }, 400, /e-mail/],
])('the contact form takes a message or says what is wrong with it: %j', async (champs, statut, erreur) => {
  const reponse = await poster('/api/contact', { ...MESSAGE, ...champs });
  expect(reponse.status).toBe(statut);
  if (erreur) expect((await reponse.json()).error).toMatch(erreur);
});

test('a contact message reaches the team, unless a machine filled the hidden field', async () => {
  await poster('/api/contact', { ...MESSAGE, message: 'From a person' });
  await poster('/api/contact', { ...MESSAGE, message: 'From a machine', company: 'ACME' });
  const recus = await services.controler('courrier');
  expect(recus.at(-1)).toMatchObject({ a: 'equipe@example.org', citation: 'From a person' });
});

test("an announcement's link unsubscribes its reader and nobody else", async () => {
  const [ana, bob] = [await services.joueur(), await services.joueur()];
  const { desabonnement: lien } = await services.controler(`liens/${ana.id}`);
  for (const [corps, ok] of [
    [{ ...lien, undo: false }, true],
    [{ ...lien, undo: true }, true],
    [{ ...lien, u: bob.id, undo: false }, false],
  ])
    expect(await (await poster('/api/desabonnement', corps)).json()).toEqual({ ok });
});

test("the chat bot's code links a Discord account for 15 minutes", async () => {
  const { id, jeton } = await services.joueur();
  const { discord, discordExpire } = await services.controler(`liens/${id}`);
  const relier = async (code: string, porteur?: string) =>
    (await poster('/api/discord/relier', { code }, porteur)).status;
  expect(await relier(discord)).toBe(401);
  expect(await relier(discord, jeton)).toBe(204);
  for (const [porteur, relie] of [
    [jeton, true],
    [(await services.joueur()).jeton, false],
  ] as const) {
    const encore = await poster('/api/discord/relier', { code: discord }, porteur);
    expect([encore.status, await encore.json()]).toMatchObject([410, { relie }]);
  }
  expect(await relier(discordExpire, jeton)).toBe(410);
  expect(await relier(`${discord}x`, jeton)).toBe(400);
});

test('a test fixes, delays and reads back what the app asks for', async () => {
  await services.controler('regles', { chemin: '/api/*', statut: 503, corps: { error: 'later' }, fois: 2 });
  const statuts = [];
  for (let i = 0; i < 3; i++) statuts.push((await poster('/api/event', { name: 'x', i })).status);
  expect(statuts).toEqual([503, 503, 204]);

  await services.controler('regles', { methode: 'POST', chemin: '/api/event', statut: 0 });
  await expect(poster('/api/event', {})).rejects.toThrow();

  const demandes = await services.controler('demandes');
  expect(demandes.at(-2)).toMatchObject({
    methode: 'POST',
    chemin: '/api/event',
    corps: { name: 'x', i: 2 },
  });

  await services.joueur();
  await services.controler('remise', {});
  expect(await services.controler('lignes/profiles')).toEqual([]);
  expect(await services.controler('courrier')).toEqual([]);
});

test('the site stands where the app shows it within itself; other paths are the app', async () => {
  const lire = async (entetes: Record<string, string>) =>
    (await fetch(`${services.url}/en/patch<1>`, { headers: entetes })).text();
  expect(await lire({ 'user-agent': 'Mozilla/5.0 KorvaneApp/1.0' })).toContain('<h1>/en/patch&lt;1&gt;</h1>');
  expect(await lire({ 'sec-fetch-dest': 'iframe' })).toContain('<h1>/en/patch&lt;1&gt;</h1>');
  expect(await lire({})).not.toContain('patch');
  expect((await fetch(`${services.url}/%2e%2e/%2e%2e/package.json`)).status).toBe(404);
  expect((await fetch(`${services.url}/api/unknown`)).status).toBe(404);
});

test('accounts outlive a killed process; tests control nothing there', async () => {
  const dossier = mkdtempSync(join(tmpdir(), 'korvane-'));
  try {
    const entree = { email: 'ana@example.org', password: 'Vhagar-1' };
    const avant = await lancer({ dossier });
    await expect(avant.controler('courrier')).rejects.toThrow('404');
    await avant.client().auth.signUp(entree);
    await avant.arreter('SIGKILL');

    const apres = await lancer({ dossier });
    const { error } = await apres.client().auth.signInWithPassword(entree);
    expect(error?.code).toBe('email_not_confirmed');
    await expect(lancer({ dossier })).rejects.toThrow('Other services are using the data');
    await apres.arreter();
  } finally {
    rmSync(dossier, { recursive: true });
  }
});
