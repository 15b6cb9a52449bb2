import { act, renderHook } from '@testing-library/react';
import { useChargementDuCompte } from './useChargement';

let mockCompte = { ready: true, user: { id: 'ana' } };
jest.mock('./auth', () => ({ useAuth: () => mockCompte }));

function monter(ready = true) {
  mockCompte = { ready, user: { id: 'ana' } };
  const lectures: PromiseWithResolvers<string>[] = [];
  const charger = () => {
    const lecture = Promise.withResolvers<string>();
    lectures.push(lecture);
    return lecture.promise;
  };
  return {
    ...renderHook((cle) => useChargementDuCompte(cle, charger), { initialProps: 'a' }),
    lectures,
    repondre: (n: number, valeur: string) => act(async () => lectures[n]?.resolve(valeur)),
    echouer: (n: number) => act(async () => lectures[n]?.reject(new Error('lost'))),
  };
}

test('nothing is asked before the session is known, nor again for a renewed one', () => {
  const { lectures, rerender } = monter(false);
  expect(lectures).toHaveLength(0);
  for (let i = 0; i < 2; i++) {
    mockCompte = { ready: true, user: { id: 'ana' } };
    rerender('a');
  }
  expect(lectures).toHaveLength(1);
});

test.each([
  ['request', 'b', 'ana'],
  ['account', 'a', 'bob'],
])('another %s sees nothing of the former one, however late it answers', async (_quoi, cle, id) => {
  const { result, rerender, repondre, lectures } = monter();
  await repondre(0, 'first');
  const ancien = result.current;
  act(() => void ancien.recharger());
  mockCompte = { ready: true, user: { id } };
  rerender(cle);
  await repondre(1, 'late');
  expect(result.current).toMatchObject({ valeur: undefined, enCours: true });
  await repondre(2, 'own');
  act(() => {
    ancien.poser(() => 'written late');
    ancien.recharger();
  });
  expect(result.current.valeur).toBe('own');
  expect(lectures).toHaveLength(3);
});

test('a failure is told, keeps what was read, and ends with the next answer', async () => {
  const { result, repondre, echouer } = monter();
  await repondre(0, 'first');
  act(() => void result.current.recharger());
  await echouer(1);
  expect(result.current).toMatchObject({ valeur: 'first', echec: true, enCours: false });
  act(() => void result.current.recharger());
  await repondre(2, 'second');
  expect(result.current).toMatchObject({ valeur: 'second', echec: false });
});

test('a read yields to a later read, and to a write', async () => {
  const { result, repondre } = monter();
  act(() => void result.current.recharger());
  await repondre(1, 'newer');
  await repondre(0, 'older');
  act(() => void result.current.recharger());
  act(() => result.current.poser((valeur) => `${valeur}, written`));
  await repondre(2, 'from before the write');
  expect(result.current).toMatchObject({ valeur: 'newer, written', enCours: false });
});
