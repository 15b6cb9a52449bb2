import { tenter } from '@/core/api';
import { documentDe, tenirDocument } from './documents';
import { plan, repondre } from './plan.jest';

jest.mock('@/core/api', () => ({ tenter: jest.fn() }));
jest.useFakeTimers();

test('a plan that is closed without a network keeps its changes, and sends them when it can', async () => {
  let enLigne = true;
  const envoyes: unknown[] = [];
  jest.mocked(tenter).mockImplementation(async (_, { body } = {}) => {
    if (!enLigne) return repondre(0);
    if (body) envoyes.push(body);
    return repondre(200, { plan: plan(), peutModifier: true, updated: new Date(1).toISOString() });
  });
  const document = documentDe('ABCDEFGH');
  const fermer = tenirDocument('ABCDEFGH', document);
  document.montrer(true);
  await document.charger();

  enLigne = false;
  document.modifier(plan({ title: 'a' }));
  fermer();
  await jest.advanceTimersByTimeAsync(100_000);
  expect(documentDe('ABCDEFGH').lire().p?.title).toBe('a');

  enLigne = true;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(envoyes).toMatchObject([{ title: 'a' }]);
  expect([documentDe('ABCDEFGH').lire().p, jest.getTimerCount()]).toEqual([null, 0]);
});
