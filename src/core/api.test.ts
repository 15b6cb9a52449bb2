import { api, apiBrut, appel, ErreurApi, lire, poserChemin, track } from './api';

let mockAcces = '';
jest.mock('./supabase', () => ({ jeton: async () => mockAcces }));

const requete = jest.fn<Promise<Response>, [string, RequestInit]>();
const repondre = (corps: string, status = 200) =>
  requete.mockResolvedValue(new Response(status === 204 ? null : corps, { status }));
const derniere = () => {
  const [url, { method, headers, body }] = requete.mock.lastCall ?? ['', {}];
  return { chemin: new URL(url).pathname, method, headers: Object.fromEntries(new Headers(headers)), body };
};

beforeEach(() => {
  mockAcces = 'acces';
  globalThis.fetch = requete as never;
  repondre('{"ok":true}');
});

test.each([
  [{}, 'GET', { accept: 'application/json', authorization: 'Bearer acces' }, undefined],
  [
    { auth: false, headers: { 'content-type': 'a/b' } },
    'GET',
    { accept: 'application/json', 'content-type': 'a/b' },
    undefined,
  ],
  [
    { body: null, method: 'PUT', headers: { 'content-type': 'a/b', accept: 'c/d' }, auth: false },
    'PUT',
    { accept: 'c/d', 'content-type': 'application/json' },
    'null',
  ],
  [
    { body: { a: 1 }, auth: false },
    'POST',
    { accept: 'application/json', 'content-type': 'application/json' },
    '{"a":1}',
  ],
])('%j is sent as a %s', async (options, method, headers, body) => {
  await apiBrut('/api/x', options);
  expect(derniere()).toEqual({ chemin: '/api/x', method, headers, body });
});

test('a form keeps the type that its boundary gives it', async () => {
  const body = new FormData();
  await apiBrut('/api/x', { body });
  expect(derniere().body).toBe(body);
  expect(derniere().headers['content-type']).toBeUndefined();
});

test.each([
  ['e'.repeat(40_000), true],
  ['é'.repeat(40_000), false],
])('a request outlives its page only when a browser would take it (%#)', async (body, keepalive) => {
  await apiBrut('/api/x', { body, keepalive: true });
  expect(requete.mock.lastCall?.[1].keepalive).toBe(keepalive);
});

test('without a session no token is sent', async () => {
  mockAcces = '';
  await apiBrut('/api/x');
  expect(derniere().headers.authorization).toBeUndefined();
});

test.each([
  [404, '{"error":"Inconnu"}', 'Inconnu', { error: 'Inconnu' }],
  [502, '<html>', 'HTTP 502', null],
])('a refusal %d raises an error that says why', async (status, texte, message, corps) => {
  repondre(texte, status);
  const erreur = await api('/api/x').catch((e) => e);
  expect(erreur).toBeInstanceOf(ErreurApi);
  expect(erreur).toMatchObject({ status, message, corps });
});

test('the light wrappers never fail', async () => {
  repondre('', 204);
  expect(await api('/api/x')).toBeNull();
  repondre('{"ferme":true}', 503);
  expect(await appel('/api/x')).toEqual({ ferme: true });
  repondre('{"ferme":true}', 503);
  expect(await lire('/x.json')).toBeNull();
  requete.mockRejectedValue(new TypeError('offline'));
  expect([await appel('/api/x', {}), await lire('/x.json')]).toEqual([null, null]);
});

test('an event tells the screen and carries its token in the body', async () => {
  poserChemin('/reco');
  track('essai', { appli: 'autre', n: 2 });
  await new Promise(setImmediate);
  const { headers, body } = derniere();
  expect(headers).toEqual({ 'content-type': 'application/json' });
  expect(JSON.parse(String(body))).toEqual({
    name: 'essai',
    props: { appli: 'android', n: 2 },
    path: '/app/reco',
    token: 'acces',
  });
});
