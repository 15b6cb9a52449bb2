import { tenter } from '@/core/api';
import { juger } from '../../services/plans/version';
import type { CorpsPlan } from './document';
import { documentDe, tenirDocument } from './documents';
import { plan, repondre } from './plan.jest';

const mockAppareil = new Map<string, string>();
let mockCompte = 'ana';
jest.mock('@/core/api', () => ({ tenter: jest.fn() }));
jest.mock('@/core/auth', () => ({ proprietaire: () => mockCompte }));
jest.mock('@/core/store', () => ({
  lireJson: (cle: string) => JSON.parse(mockAppareil.get(cle) ?? 'null'),
  tenterTexte: (cle: string, texte: string | null) =>
    texte === null ? mockAppareil.delete(cle) : mockAppareil.set(cle, texte),
}));
jest.useFakeTimers();

const deBob = plan({ title: 'de Bob', updated: new Date(1).toISOString() });
let stocke = plan();
let reseau: 'bon' | 'coupe' | 'sansRetour';

beforeEach(() => {
  [stocke, reseau, mockCompte] = [plan(), 'bon', 'ana'];
  mockAppareil.clear();
  jest.clearAllTimers();
  jest.mocked(tenter).mockImplementation(async (_, { body } = {}) => {
    if (reseau === 'coupe') return repondre(0);
    if (!body) return repondre(200, { plan: stocke, peutModifier: true });
    const corps = body as CorpsPlan;
    const tampon = juger(stocke, corps, corps, 0);
    if (tampon === 'conflit') return repondre(409, { par: 'Bob' });
    if (tampon !== 'pareil') stocke = plan({ title: corps.title, updated: tampon.toISOString() });
    return reseau === 'bon' ? repondre(200, { updated: stocke.updated }) : new Promise(() => {});
  });
});

async function ouvrir(code = 'ABCDEFGH') {
  const document = documentDe(code);
  const prevenir = jest.fn();
  const fermer = tenirDocument(code, document, prevenir);
  document.montrer(true);
  await document.charger();
  return { document, fermer, prevenir, titrer: (title: string) => document.modifier(plan({ title })) };
}

test('a plan that is closed without a network says so once, and is sent when it can be', async () => {
  const { titrer, fermer, prevenir } = await ouvrir();
  reseau = 'coupe';
  titrer('a');
  fermer();
  await jest.advanceTimersByTimeAsync(100_000);
  expect([documentDe('ABCDEFGH').lire().p?.title, prevenir.mock.calls]).toEqual(['a', [['a']]]);

  reseau = 'bon';
  await jest.advanceTimersByTimeAsync(30_000);
  expect([stocke.title, mockAppareil.size]).toEqual(['a', 0]);
  expect([documentDe('ABCDEFGH').lire().p, jest.getTimerCount()]).toEqual([null, 0]);
});

test('a conflict met after closing is told, and waits for the page', async () => {
  const { titrer, fermer, prevenir } = await ouvrir('CONFLITS');
  stocke = deBob;
  titrer('a');
  fermer();
  await jest.advanceTimersByTimeAsync(0);
  expect(prevenir.mock.calls).toEqual([['a']]);

  const { document } = await ouvrir('CONFLITS');
  expect(document.lire()).toMatchObject({ conflit: { par: 'Bob' }, p: { title: 'a' } });
  await document.charger(true);
  expect([document.lire().p?.title, mockAppareil.size]).toEqual(['de Bob', 0]);
});

test.each([
  ['is saved', 'coupe', null, 'ana', { vu: 'b', stocke: 'b', conflit: false, gardes: 0 }],
  [
    'follows its own unanswered save',
    'sansRetour',
    null,
    'ana',
    { vu: 'b', stocke: 'b', conflit: false, gardes: 0 },
  ],
  [
    "never overwrites another's save",
    'coupe',
    deBob,
    'ana',
    { vu: 'b', stocke: 'de Bob', conflit: true, gardes: 1 },
  ],
  ['waits for its own account', 'coupe', null, 'bob', { vu: '', stocke: '', conflit: false, gardes: 1 }],
] as const)('what was unsent when the app ended %s', async (_, panne, entreTemps, compte, fin) => {
  const avant = await ouvrir();
  reseau = panne;
  avant.titrer('a');
  await jest.advanceTimersByTimeAsync(1000);
  avant.titrer('b');
  avant.document.montrer(false);
  await jest.advanceTimersByTimeAsync(0);
  jest.clearAllTimers();

  [stocke, reseau, mockCompte] = [entreTemps ?? stocke, 'bon', compte];
  const { document } = await ouvrir();
  await jest.advanceTimersByTimeAsync(1000);
  const { p, conflit } = document.lire();
  expect({ vu: p?.title, stocke: stocke.title, conflit: !!conflit, gardes: mockAppareil.size }).toEqual(fin);
});
