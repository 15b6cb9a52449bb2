import { setImmediate } from 'node:timers/promises';
import { aSonTour, charger } from './affluence';

test('when memory is short, the largest of whoever keeps most gives way', () => {
  const cedes: string[] = [];
  const charges = [
    ['ana', 10e6],
    ['eve', 60e6],
    ['eve', 30e6],
    ['bob', 50e6],
    ['ana', 7e6],
    ['bob', 5e6],
  ].map(([qui, octets]) => {
    const charge = charger(`${qui}`, () => cedes.push(`${qui} ${octets}`));
    charge.ajouter(Number(octets));
    return charge;
  });
  expect(cedes).toEqual(['eve 60000000']);
  // What has given way counts no more, and neither does what is gone
  charges[1]?.ajouter(90e6);
  charges[3]?.rendre();
  const derniere = charger('eve', () => cedes.push('eve'));
  derniere.ajouter(100e6);
  expect(cedes).toHaveLength(1);
  for (const { rendre } of [...charges, derniere]) rendre();
});

test('a caller’s heavy requests take turns, and nobody else waits for them', async () => {
  const commencees: string[] = [];
  const finir: (() => void)[] = [];
  const demander = (qui: string, octets: number) =>
    aSonTour(qui, octets, false, () => {
      commencees.push(qui);
      return new Promise<void>((resoudre) => finir.push(resoudre));
    });
  const toutes = [...Array(6).fill('eve'), 'ana'].map((qui) => demander(qui, 120e3));
  await setImmediate();
  expect(commencees).toEqual(['eve', 'eve', 'eve', 'eve', 'ana']);
  while (finir.length > 0) {
    finir.shift()?.();
    await setImmediate();
    await setImmediate();
  }
  await Promise.all(toutes);
  expect(commencees).toHaveLength(7);
});
