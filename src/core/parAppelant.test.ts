import { parAppelant } from './parAppelant';

test('a caller has only so much under way, in the order in which they asked, and keeps nobody else waiting', async () => {
  const aSonTour = parAppelant(2);
  const commences: string[] = [];
  const finir = new Map<string, (issue: Promise<void> | void) => void>();
  const demander = (qui: string, quoi: string) =>
    aSonTour(qui, () => {
      commences.push(quoi);
      return new Promise<void>((resoudre) => finir.set(quoi, resoudre));
    });
  const [a1, a2] = ['a1', 'a2', 'a3', 'a4'].map((quoi) => demander('ana', quoi));
  demander('bob', 'b1');
  await new Promise(setImmediate);
  expect(commences).toEqual(['a1', 'a2', 'b1']);
  finir.get('a2')?.();
  await a2;
  finir.get('a1')?.(Promise.reject('failed'));
  await expect(a1).rejects.toBe('failed');
  await new Promise(setImmediate);
  expect(commences.slice(3)).toEqual(['a3', 'a4']);
});
