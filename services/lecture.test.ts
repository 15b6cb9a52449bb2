import { randomBytes } from 'node:crypto';
import { request } from 'node:http';
import type { Demande } from './echange';
import { lancer, type Services } from './essais/lancer';
import { lireFormulaire } from './lecture';

let services: Services;
let joueur: Awaited<ReturnType<Services['joueur']>>;
beforeAll(async () => {
  services = await lancer();
  joueur = await services.joueur();
});
afterAll(() => services.arreter());

/** The status of a request that `fetch` would refuse to send, or mend. */
const envoyer = (ligne: string, corps?: string, entetes: Record<string, string> = {}) =>
  new Promise((resoudre, rejeter) => {
    const [method, path] = ligne.split(' ');
    const headers = { authorization: `Bearer ${joueur.jeton}`, ...entetes };
    request(services.url, { method, path, headers }, (reponse) => resoudre(reponse.resume().statusCode))
      .on('error', rejeter)
      .end(corps);
  });

const listes = (niveaux: number) => '['.repeat(niveaux) + ']'.repeat(niveaux);
const FORMULAIRE = { 'content-type': 'application/x-www-form-urlencoded' };
const AUTORISER = 'POST /auth/v1/authorize?provider=google&code_challenge=x&code_challenge_method=s256';
const CONNEXION = 'POST /auth/v1/token?grant_type=password';
const COMPTE = { email: 'ana@example.org', password: 'Vhagar-1' };

test.each<[string, number, ...Parameters<typeof envoyer>]>([
  ['a deep filter', 400, `GET /rest/v1/user_state?data=eq.${'['.repeat(8000)}`],
  [
    'a deep filter that hides behind texts',
    400,
    `GET /rest/v1/user_state?data=eq.${'["]",'.repeat(100)}1${']'.repeat(100)}`,
  ],
  ['a deep row', 400, 'POST /rest/v1/user_state', `{"data":${listes(3000)}}`],
  ['a deep job', 400, 'POST /api/compose', `{"data":${listes(20_000)}}`],
  ['a million values', 413, 'POST /api/event', JSON.stringify(Array(1e6).fill(0))],
  ['NUL in a text', 400, 'POST /api/parcours', '{"compte":"\\u0000"}'],
  ['NUL in a key', 400, 'POST /api/parcours', '{"reglages":{"\\u0000":1}}'],
  ['NUL in an address', 400, 'GET /heads/a%00.webp'],
  ['NUL in a form', 400, 'POST /auth/v1/verify', 'password=Vhagar-1%00', FORMULAIRE],
  ['half a character', 400, 'POST /api/parcours', '{"compte":"\\ud83d"}'],
  [
    'a password that is a record',
    400,
    CONNEXION,
    '{"email":"joueur1@example.org","password":{"toString":1}}',
  ],
  ['a password in a list', 400, CONNEXION, '{"email":"joueur1@example.org","password":["Vhagar-1"]}'],
  [
    'a heavy account',
    400,
    'POST /auth/v1/signup',
    JSON.stringify({ ...COMPTE, data: { a: 'x'.repeat(5000) } }),
  ],
  ['an account made heavy', 400, 'PUT /auth/v1/user', JSON.stringify({ data: { a: 'x'.repeat(5000) } })],
  ['an endless e-mail address', 400, 'POST /auth/v1/recover', `{"email":"a@${'.'.repeat(5e6)} a"}`],
  ['a broken form', 400, AUTORISER, '--a', { 'content-type': 'multipart/form-data; boundary=a' }],
  ['a target that is no path', 400, 'GET *'],
])('%s is refused and harms nobody', async (_, statut, ...demande) => {
  expect(await envoyer(...demande)).toBe(statut);
  expect((await joueur.supabase.from('profiles').select('id')).data).toEqual([{ id: joueur.id }]);
});

test('whole characters pass, and so does a text that only spells a bad one', async () => {
  const data = { a: '🐉', b: JSON.stringify(['\0', '\ud83d']), c: listes(8000) };
  const gardee = joueur.supabase.from('user_state').upsert({ user_id: joueur.id, data }).select('data');
  expect((await gardee).data).toEqual([{ data }]);
});

test.each([
  [{}, 303],
  [{ origin: 'http://localhost:8081' }, 303],
  [{ host: '127.0.0.1:4310', origin: 'http://127.0.0.1:4310' }, 303],
  [{ origin: 'https://example.org' }, 403],
  [{ origin: 'http://localhost.example.org' }, 403],
  [{ origin: 'null' }, 403],
  [{ host: 'example.org:4310' }, 403],
])("only this machine's pages enter an account through the provider: %j", async (entetes, statut) => {
  expect(await envoyer(AUTORISER, 'email=bob@example.org', { ...FORMULAIRE, ...entetes })).toBe(statut);
});

test('a form with three pictures of several megabytes is read whole', async () => {
  const image = new Uint8Array(randomBytes(7e6));
  const body = new FormData();
  body.set('email', 'zoe@example.org');
  for (const nom of ['f1', 'f2', 'f3']) body.set(nom, new Blob([image], { type: 'image/png' }), `${nom}.png`);
  const envoi = new Request(services.url + AUTORISER.slice(5), { method: 'POST', body, redirect: 'manual' });
  expect((await fetch(envoi.clone())).status).toBe(303);

  const brut = Buffer.from(await envoi.arrayBuffer());
  const lu = await lireFormulaire({ brut, entetes: Object.fromEntries(envoi.headers) } as Demande);
  expect(Buffer.compare(await (lu.get('f3') as File).bytes(), image)).toBe(0);
});
