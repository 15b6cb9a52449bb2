import { setImmediate, setTimeout } from 'node:timers/promises';
import type { Base } from './base';
import { appelant, chacunSonTour } from './tours';

/** A database that notes what it is asked, and takes some milliseconds for each. */
function creerBase(duree: number) {
  const faits: string[] = [];
  async function query(requete: string) {
    faits.push(requete);
    if (duree) await setTimeout(duree);
    return { rows: [] };
  }
  return { faits, base: chacunSonTour({ query } as unknown as Base) };
}

test('whoever takes much of the database lets the others pass', async () => {
  const { faits, base } = creerBase(5);
  const demander = (qui: string) => appelant.run(qui, () => base.query(qui));
  const avides = Array.from({ length: 6 }, () => demander('avide'));
  await Promise.all([...avides, demander('autre')]);
  expect(faits.indexOf('autre')).toBe(1);
});

test('between two pieces of work the process hears what has come in', async () => {
  const { faits, base } = creerBase(0);
  await Promise.all([base.query('un'), setImmediate().then(() => faits.push('recu')), base.query('deux')]);
  expect(faits).toEqual(['un', 'recu', 'deux']);
});
