/*
 * Checks how code records are read, fetched, stored and written out, against a fake fetch.
 * repondre queues the answers, and each request takes the next one, so the order of a list is the
 * order in which the sources are tried. The store is set up anew before each test, and the mocks
 * are undone after it.
 */
import { poserMagasin } from '@/core/magasin.jest';
import { checkedLabel, extraire, valide } from './etat';
import { rewardsText } from './recompenses';
import { dernierLu, lireCodes, proposer } from './sources';

// A token is there to be had, so the header checks below can tell that it isn't sent.
jest.mock('@/core/supabase', () => ({ jeton: async () => 'secret' }));

/**
 * The brace, quotes and backslash in the name would mislead a search for the record's end that
 * ignored strings and escapes.
 */
const OR = { sku: 'CURR_GOLD', name: 'a "}" \\', quantity: 1500 };
const ETAT = { active: [{ code: 'ESSAI', rewards: [OR], since: null }], expired: ['VIEUX'], checkedAt: null };
const CHARGE = `0:{"etat":${JSON.stringify(ETAT)}}`;

/** The site answers these texts in turn; null cuts the connection. */
function repondre(...reponses: (string | null | Response)[]) {
  return jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const reponse = reponses.shift();
    // An emptied queue gives undefined, which counts as null here: any request beyond the list
    // fails as if offline.
    if (reponse == null) throw new TypeError('offline');
    return typeof reponse === 'string' ? new Response(reponse) : reponse;
  });
}

beforeEach(() => void poserMagasin());
afterEach(() => jest.restoreAllMocks());

test('a record keeps its sound entries as they are, twins included', () => {
  // Only the third reward survives, without its extra field: the first is null and the second has
  // its quantity as text.
  const rewards = [null, { ...OR, quantity: '3' }, { ...OR, plus: 1 }];
  expect(
    valide({ active: [{ code: '' }, 7, { code: ' a', rewards, since: 4 }], expired: ['', 'X', 'X', 3] }),
  ).toEqual({ active: [{ code: ' a', rewards: [OR], since: null }], expired: ['X', 'X'], checkedAt: null });
  expect(valide({ active: [] })).toBeNull();
});

// slice(3) drops the leading 0:{ so that the record sits in an outer one that never closes;
// slice(0, -2) drops both closing braces, the record's own included.
test.each([
  ['after another record', `"etat":{"active":[]},${CHARGE}`, ETAT],
  ['inside another record', `"etat":{"dedans":{${CHARGE.slice(3)}}`, ETAT],
  ['after one that is no JSON', `"etat":{oui}${CHARGE}`, ETAT],
  ['cut short', CHARGE.slice(0, -2), null],
])('the record of a page, %s', (_, page, attendu) => expect(extraire(page)).toEqual(attendu));

test.each([
  ['the payload', [CHARGE]],
  ['the endpoint', [new Response(CHARGE, { status: 500 }), JSON.stringify(ETAT)]],
  ['the page', [null, '<html>', `<script>lire(${JSON.stringify(CHARGE)})</script>`]],
])('codes come from %s without the token, and outlast a read that fails', async (_, reponses) => {
  const site = repondre(...reponses);
  expect(await lireCodes()).toEqual(ETAT);
  // The whole header list is compared, so one header too many fails the test. Headers gives names
  // in lower case, and the number of replies is the number of sources tried.
  expect(site.mock.calls.map(([, options]) => [...new Headers(options?.headers)])).toEqual(
    [[['rsc', '1']], [['accept', 'application/json']], [['accept', 'text/html']]].slice(0, reponses.length),
  );
  // The queue is empty by now, so all three sources fail, yet the stored record is still there.
  expect(await lireCodes()).toBeNull();
  expect(dernierLu()).toEqual(ETAT);
});

test.each([
  [new Response('{"etat":"non"}', { status: 422 }), 'non', []],
  [JSON.stringify({ etat: 'deja', rewards: [null, OR] }), 'deja', [OR]],
  ['{"etat":"oui"}', 'erreur', []],
  ['<html>', 'erreur', []],
  [null, 'erreur', []],
])('a proposal is judged by its body alone (%#)', async (reponse, etat, rewards) => {
  repondre(reponse);
  expect(await proposer(' A ')).toEqual({ etat, rewards });
});

test('a site that never answers holds up neither the next source nor a proposal', async () => {
  jest.useFakeTimers();
  const jamais = () => new Promise<Response>(() => {});
  // The first two requests hang, one for each call; the one real answer is left for the second
  // source of lireCodes.
  repondre(JSON.stringify(ETAT)).mockImplementationOnce(jamais).mockImplementationOnce(jamais);
  const issues = Promise.all([lireCodes(), proposer('A')]);
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  expect(await issues).toEqual([ETAT, { etat: 'erreur', rewards: [] }]);
});

test('rewards and the time of the check are written out', () => {
  const autre = { sku: 'constructor', name: 'Autre', quantity: 2 };
  expect(rewardsText([OR, autre], 'es-419')).toBe('1,500 Oro, 2 Autre');
  expect(rewardsText([OR], 'de')).toBe('1.500 Gold');
  expect(checkedLabel('2026-09-24T14:05:33.000Z')).toBe('2026-09-24 14:05 UTC');
  expect(checkedLabel('')).toBe('—');
});
