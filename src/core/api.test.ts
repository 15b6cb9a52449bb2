import { api, appel, ErreurApi, lire, poserChemin, tenter, track } from './api';

let mockAcces: string | Promise<string> = '';
jest.mock('./supabase', () => ({ jeton: async (compte = 'ana') => (compte === 'ana' ? mockAcces : '') }));

const requete = jest.fn<Promise<Response>, [string, RequestInit]>();
const repondre = (corps: string, status = 200) =>
  requete.mockImplementation(async () => new Response(status === 204 ? null : corps, { status }));
const derniere = () => {
  const [url, { method, headers, body }] = requete.mock.lastCall ?? ['', {}];
  return { chemin: new URL(url).pathname, method, headers: Object.fromEntries(new Headers(headers)), body };
};

beforeEach(() => {
  requete.mockClear();
  mockAcces = 'acces';
  globalThis.fetch = requete as never;
  repondre('{"ok":true}');
});

test.each([
  [{}, 'GET', { accept: 'application/json', authorization: 'Bearer acces' }, undefined],
  [{ compte: 'ana' }, 'GET', { accept: 'application/json', authorization: 'Bearer acces' }, undefined],
  [{ compte: 'bob' }, 'GET', { accept: 'application/json' }, undefined],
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
  await api('/api/x', options);
  expect(derniere()).toEqual({ chemin: '/api/x', method, headers, body });
});

test('a form keeps the type that its boundary gives it', async () => {
  const body = new FormData();
  await api('/api/x', { body });
  expect(derniere().body).toBe(body);
  expect(derniere().headers['content-type']).toBeUndefined();
});

test.each([
  ['e'.repeat(40_000), true],
  ['é'.repeat(40_000), false],
])('a request outlives its page only when a browser would take it (%#)', async (body, keepalive) => {
  await api('/api/x', { body, keepalive: true });
  expect(requete.mock.lastCall?.[1].keepalive).toBe(keepalive);
});

test('without a session no token is sent', async () => {
  mockAcces = '';
  await api('/api/x');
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

const JAMAIS = new Promise<never>(() => {});

describe('an answer that never comes', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['its headers', {}, 15_000, () => JAMAIS],
    ['its body', {}, 15_000, async () => new Response(new ReadableStream())],
    ['longer work', { patience: 60_000 }, 60_000, () => JAMAIS],
    ['a large body', { body: 'e'.repeat(999_998) }, 65_000, () => JAMAIS],
    ['files', { body: new FormData(), octets: 2_000_000 }, 115_000, () => JAMAIS],
  ])('is lost, and its request called off, once the time for %s is over', async (_, options, ms, hang) => {
    jest.useFakeTimers();
    requete.mockImplementation(hang);
    const fini = jest.fn();
    tenter('/api/x', options).then(fini);
    await jest.advanceTimersByTimeAsync(ms - 1);
    expect(fini).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(fini).toHaveBeenCalledWith({ ok: false, statut: 0, d: null });
    expect(requete.mock.lastCall?.[1].signal?.aborted).toBe(true);
  });

  test('a write whose token came too late is not sent any more', async () => {
    jest.useFakeTimers();
    mockAcces = new Promise((fini) => setTimeout(fini, 25_000, 'acces'));
    const perdue = expect(api('/api/x', { body: {} })).rejects.toThrow();
    await jest.advanceTimersByTimeAsync(25_000);
    await perdue;
    // the platform sends nothing for a signal that has already fallen
    expect(requete.mock.lastCall?.[1].signal?.aborted).toBe(true);
  });
});

test('a caller that no longer waits is told at once, even while the token hangs', async () => {
  mockAcces = JAMAIS;
  const arret = new AbortController();
  const perdue = expect(api('/api/x', { signal: arret.signal })).rejects.toThrow('called off');
  arret.abort();
  await perdue;
  await expect(api('/api/x', { signal: arret.signal })).rejects.toThrow('called off');
});

test.each([
  ['cut short', () => new ReadableStream({ start: (flux) => flux.error(new TypeError('network')) })],
  ["that is a network's sign-in page", () => '<!doctype html>'],
])('an answer %s is lost, not empty', async (_, corps) => {
  requete.mockImplementation(async () => new Response(corps()));
  expect(await tenter('/api/x')).toEqual({ ok: false, statut: 0, d: null });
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
