import { mkdtempSync, rmSync } from 'node:fs';
import { Agent, type ClientRequest, request } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { allNodes } from '@/data/recherche';
import { LIMITES, pointLibre } from '@/plans/modele';
import { ordre } from '@/plans/plan.jest';
import { demandeExemple } from './essais/exemple';
import { lancer, type Services } from './essais/lancer';
import { demander, joueurSur } from './essais/serveurs';
import { encombrement } from './lecture';

let services: Services;
let joueur: Awaited<ReturnType<Services['joueur']>>;
beforeAll(async () => {
  services = await lancer();
  joueur = await services.joueur();
});
afterAll(() => services.arreter());

/** The status of a request that `fetch` would refuse to send, or mend. */
const envoyer = (ligne: string, corps?: string, entetes: Record<string, string> = {}, agent?: Agent) =>
  new Promise((resoudre, rejeter) => {
    const [method, path] = ligne.split(' ');
    const headers = { authorization: `Bearer ${joueur.jeton}`, ...entetes };
    request(services.url, { method, path, headers, agent }, (reponse) =>
      resoudre(reponse.resume().statusCode),
    )
      .on('error', rejeter)
      .end(corps);
  });

const listes = (niveaux: number) => '['.repeat(niveaux) + ']'.repeat(niveaux);
const FORMULAIRE = { 'content-type': 'application/x-www-form-urlencoded' };
const enParties = (limite: string) => ({ 'content-type': `multipart/form-data; boundary=${limite}` });
const partie = (nom: string, limite: string) =>
  `--${limite}\r\ncontent-disposition: form-data; name="${nom}"\r\n\r\n1\r\n`;
const PARTIES = `${partie('a', 'a').repeat(1000)}--a--`;
const enChamps = (nom: string, limite: string) =>
  `${partie(nom, limite)}${partie('content', limite)}--${limite}--`;
const PUBLIER = 'POST /api/plans/ABCDEFGH/discord';
const LONG = 'a'.repeat(8000);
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
  ['an address of hundreds of parameters', 400, `GET /api/serveurs?${'a&'.repeat(200)}`],
  ['a deep row', 400, 'POST /rest/v1/user_state', `{"data":${listes(3000)}}`],
  ['a deep job', 400, 'POST /api/compose', `{"data":${listes(20_000)}}`],
  ['a body full of empty records', 413, 'POST /api/parcours', JSON.stringify(Array(40_000).fill({}))],
  ['a million values', 413, 'POST /rest/v1/user_state', JSON.stringify(Array(1e6).fill(0))],
  ['thousands of small objects', 413, 'POST /api/event', JSON.stringify(Array(6000).fill({ 34: 1 }))],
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
  [
    'a server that is a record',
    400,
    'POST /api/serveurs/candidature',
    '{"serveur":{"toString":1,"valueOf":1}}',
  ],
  ['a password in a list', 400, CONNEXION, '{"email":"joueur1@example.org","password":["Vhagar-1"]}'],
  [
    'a heavy account',
    400,
    'POST /auth/v1/signup',
    JSON.stringify({ ...COMPTE, data: { a: 'x'.repeat(5000) } }),
  ],
  ['an account made heavy', 400, 'PUT /auth/v1/user', JSON.stringify({ data: { a: 'x'.repeat(5000) } })],
  ['an endless e-mail address', 400, 'POST /auth/v1/recover', `{"email":"a@${'.'.repeat(1e5)} a"}`],
  ['a broken form', 400, AUTORISER, '--a', enParties('a')],
  ['a form of a thousand fields', 413, 'POST /auth/v1/verify', 'a&'.repeat(1000), FORMULAIRE],
  // Read all the same, it would end the process
  [
    'a form of 30 MB without a boundary',
    413,
    PUBLIER,
    '+'.repeat(3e7),
    { 'content-type': 'multipart/mixed' },
  ],
  ['a form of a thousand parts', 413, AUTORISER, PARTIES, enParties('a')],
  [
    'one that names another boundary first',
    400,
    AUTORISER,
    PARTIES,
    enParties('b, multipart/form-data; boundary=a'),
  ],
  // The parser drops the backslash, and would find them
  [
    'one whose boundary hides a thousand parts',
    413,
    PUBLIER,
    `${partie('a', 'ab')}--a\\b--\r\n${partie('a', 'ab').repeat(1000)}--ab--`,
    enParties('a\\b'),
  ],
  // Read all the same, both would find no plan: longer ones would take the parser minutes
  ['a boundary of thousands of signs', 400, PUBLIER, enChamps('a', LONG), enParties(LONG)],
  ['a field with a name as long', 400, PUBLIER, enChamps(LONG, 'a'), enParties('a')],
  [
    'a field as long as a picture',
    413,
    PUBLIER,
    enChamps('a', 'a').replace('1', 'x'.repeat(2e5)),
    enParties('a'),
  ],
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

test("a full roster passes, and so does the largest copy of a player's records", async () => {
  await services.controler('moteur', { retenir: true });
  const research = Object.fromEntries(allNodes().map(({ id }) => [id, 50]));
  const tache = await demander(services, joueur, '/api/compose', demandeExemple(99, { research }));
  expect(tache.d).toMatchObject({ id: expect.any(String) });

  const copie = { user_id: joueur.id, data: { df_player_v1: 'x'.repeat(7_999_900) } };
  expect((await joueur.supabase.from('user_state').upsert(copie)).error).toBeNull();
});

const liste = <T>(length: number, creer: (i: number) => T) => Array.from({ length }, (_, i) => creer(i));

test('a plan at its limits passes, and so do its three pictures', async () => {
  const ana = await joueurSur(services, { alliance: 'KRV' });
  const els = liste(LIMITES.ordres, (y) => {
    const pts = liste(LIMITES.points, (x) => pointLibre(x, y));
    return ordre({ id: `${y}`, k: 'parcours', pts, note: '龍'.repeat(LIMITES.note) });
  });
  const equipes = liste(LIMITES.equipes, (n) => {
    const membres = liste(LIMITES.membres, (i) => `${n} ${i}`.padEnd(24, '龍'));
    return { id: `${n}`, al: ana.alliance, membres };
  });
  const chemin = `/api/plans/${(await demander(services, ana, '/api/serveurs/12/plans', {})).d.id}`;
  await demander(services, ana, chemin, { els, equipes, force: true }, 'PUT');
  expect((await demander(services, ana, chemin)).d.plan).toMatchObject({ els, equipes });

  const webhook = 'https://discord.com/api/webhooks/1234/secret';
  const brancher = { action: 'modifier', id: ana.alliance, webhook };
  await demander(services, ana, '/api/serveurs/12/alliances', brancher);
  await services.controler('regles', { chemin: '/api/webhooks/*/*', statut: 200 });
  const image = Buffer.alloc(10e6);
  image.write('89504e470d0a1a0a', 'hex');
  const body = new FormData();
  body.set('alliance', `${ana.alliance}`);
  body.set('content', 'a');
  for (const champ of ['f1', 'f2', 'f3']) body.set(champ, new File([image], 'a.png'));
  const headers = { authorization: `Bearer ${ana.jeton}` };
  const { status } = await fetch(`${services.url}${chemin}/discord`, { method: 'POST', headers, body });
  expect(status).toBe(204);
  const [{ corps }] = await services.controler('envois');
  expect([0, 1, 2].map((n) => corps[`files[${n}]`].taille)).toEqual([10e6, 10e6, 10e6]);
});

const PLAN = 'PUT /api/plans/ABCDEFGH';

test('a body that is too large is refused, and its connection serves on', async () => {
  const agent = new Agent({ keepAlive: true, maxSockets: 1 });
  const connexions = jest.spyOn(agent, 'createConnection');
  const cas: [string, number, Record<string, string>, number][] = [
    ['POST /nowhere', 2e5, {}, 413],
    ['POST /api/event', 2e5, {}, 413],
    ['POST /rest/v1/answers', 2e5, {}, 413],
    [PLAN, 2e5, { authorization: '' }, 413],
    [PLAN, 2e6, {}, 413],
    [PLAN, 2e5, {}, 404],
  ];
  for (const [ligne, taille, qui, statut] of cas)
    for (const entetes of [qui, { ...qui, 'transfer-encoding': 'chunked' }]) {
      const recu = await envoyer(ligne, 'x'.repeat(taille), entetes, agent);
      expect({ ligne, taille, entetes, recu }).toEqual({ ligne, taille, entetes, recu: statut });
    }
  expect(connexions).toHaveBeenCalledTimes(1);
  agent.destroy();
});

test('an account has three large bodies under way at most, and stands in nobody else’s way', async () => {
  const porteur = ({ jeton }: { jeton: string }) => ({ authorization: `Bearer ${jeton}` });
  const grand = (entetes = {}) => envoyer(PLAN, 'x'.repeat(2e5), entetes);
  const commencer = () => {
    const headers = { ...porteur(joueur), 'content-length': 2e5, expect: '100-continue' };
    const debut = request(`${services.url}/api/plans/ABCDEFGH`, { method: 'PUT', headers });
    debut.on('error', () => {}).flushHeaders();
    return new Promise<ClientRequest>((resoudre) => debut.once('continue', () => resoudre(debut)));
  };
  const debuts = await Promise.all([commencer(), commencer(), commencer()]);
  expect(await grand()).toBe(429);
  expect(await envoyer(PLAN, '{}')).toBe(404);
  expect(await grand(porteur(await services.joueur()))).toBe(404);
  for (const debut of debuts) debut.destroy();
  while ((await grand()) === 429);
  expect(await grand()).toBe(404);
});

test.each([
  ['sends byte by byte', `POST /api/event HTTP/1.1\r\ntransfer-encoding: chunked`, '1\r\n \r\n'.repeat(500)],
  [
    'asks again before it has its answer',
    'GET /api/version HTTP/1.1',
    'GET / HTTP/1.1\r\nhost: localhost\r\n\r\n',
  ],
])('a connection that %s ends unanswered', async (_, ligne, suite) => {
  const prise = connect(Number(new URL(services.url).port), '127.0.0.1').on('error', () => {});
  const recu: string[] = [];
  prise.on('data', (texte) => recu.push(`${texte}`));
  prise.write(`${ligne}\r\nhost: localhost\r\n\r\n${suite}0\r\n\r\n`);
  await new Promise((resoudre) => prise.once('close', resoudre));
  expect(recu).toEqual([]);
});

test.each([
  ['pages', 2000, 'GET /', undefined],
  ['passwords to check', 40, CONNEXION, JSON.stringify(COMPTE)],
])('whoever asks for many %s at once lets others through', async (_, fois, ligne, corps) => {
  let finies = 0;
  const toutes = Array.from({ length: fois }, async () => {
    await envoyer(ligne, corps);
    finies++;
  });
  await Promise.race(toutes);
  await envoyer('GET /', undefined, { authorization: '' }, new Agent({ localAddress: '127.0.0.2' }));
  expect(finies).toBeLessThan(fois / 2);
  await Promise.all(toutes);
});

// Last: what it leaves under way takes the process a moment
test('who fills the memory with unfinished requests loses them, and nobody else does', async () => {
  const tete = `POST /api/event HTTP/1.1\r\nhost: localhost\r\nx: ${'a'.repeat(15_000)}\r\ncontent-length: 2\r\n\r\n{`;
  const port = Number(new URL(services.url).port);
  const commencer = (localAddress: string) => {
    const prise = connect({ port, host: '127.0.0.1', localAddress }).on('error', () => {});
    prise.write(tete);
    return prise;
  };
  const honnete = commencer('127.0.0.2');
  const autres = Array.from({ length: 2500 }, () => commencer('127.0.0.3'));
  await Promise.race(autres.map((prise) => new Promise((resoudre) => prise.once('close', resoudre))));
  honnete.write('}');
  const reponse = await new Promise((resoudre) => honnete.once('data', resoudre).once('close', resoudre));
  expect(`${reponse}`).toMatch('HTTP/1.1 204');
  for (const prise of [honnete, ...autres]) prise.destroy();
});

test.each([
  [
    'an ordinary body by its text',
    JSON.stringify(Array(500).fill({ name: 'dragon'.repeat(30), level: 40 })),
    102e3,
  ],
  ['small objects by what they take once read', JSON.stringify(Array(5000).fill({ 34: 1 })), 314e3],
  ['nothing as more than what is read at all', '['.repeat(100e3), 314e3],
])('a caller’s share counts %s', (_, texte, poids) => {
  const compte = encombrement(Buffer.from(texte));
  expect(compte / poids).toBeCloseTo(1, 1);
  // Fractions that are added and taken away again leave a trifle for ever
  expect(compte % 1).toBe(0);
});

test('many bodies at once, each full of small values, leave a small process alive', async () => {
  const dossier = mkdtempSync(join(tmpdir(), 'korvane-'));
  const petits = await lancer({ dossier, env: { NODE_OPTIONS: '--max-old-space-size=160' } });
  const records = Array.from({ length: 3000 }, (_, i) => ({ [`k${i}`]: 1 }));
  const body = JSON.stringify({ ...COMPTE, records });
  const entrer = async () => {
    const { status } = await fetch(`${petits.url}${CONNEXION.split(' ')[1]}`, { method: 'POST', body });
    return status;
  };
  try {
    expect(new Set(await Promise.all(Array.from({ length: 200 }, entrer)))).toEqual(new Set([400]));
  } finally {
    await petits.arreter();
    rmSync(dossier, { recursive: true });
  }
});
