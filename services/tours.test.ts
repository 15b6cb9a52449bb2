import { setImmediate, setTimeout } from 'node:timers/promises';
import { aSonTour } from './affluence';
import type { Base } from './base';
import { appelant, chacunSonTour, creerAttente, ensemble } from './tours';

type Travail = (sql: unknown) => Promise<void>;

const { signal: depart } = new AbortController();

/** A database that notes what it is asked, and takes some milliseconds for each. */
function creerBase(duree: { ms: number }, places = 1) {
  const faits: string[] = [];
  async function query(requete: string) {
    faits.push(requete);
    if (duree.ms) await setTimeout(duree.ms);
    return { rows: [] };
  }
  return { faits, base: chacunSonTour({ query } as unknown as Base, places) };
}

test('whoever takes much of the database lets the others pass', async () => {
  const { faits, base } = creerBase({ ms: 5 });
  const demander = (qui: string) => appelant.run({ qui, depart }, () => base.query(qui));
  const avides = Array.from({ length: 6 }, () => demander('avide'));
  await Promise.all([...avides, demander('autre')]);
  expect(faits.indexOf('autre')).toBe(1);
});

test('whoever has taken nothing yet waits for one piece of work, however many have waited longer', async () => {
  const duree = { ms: 350 };
  const { faits, base } = creerBase(duree, 10);
  const demander = (qui: string) => appelant.run({ qui, depart }, () => base.query(qui));
  const avides = Array.from({ length: 10 }, (_, i) => `avide ${i}`);
  await Promise.all(avides.map(demander));
  duree.ms = 20;
  const file = avides.flatMap((qui) => Array.from({ length: 10 }, () => demander(qui)));
  await setTimeout(100);
  const avant = faits.length;
  await demander('autre');
  expect(faits.length - avant).toBeLessThan(30);
  await Promise.all(file);
});

test('who keeps ten requests under way waits with one of them at a time, and others pass the rest', async () => {
  const { faits, base } = creerBase({ ms: 5 });
  const demander = (qui: string) => appelant.run({ qui, depart }, () => base.query(qui));
  const toutes = Array.from({ length: 200 }, (_, i) => demander(`avide ${i % 20}`));
  await setTimeout(500);
  const avant = faits.length;
  await demander('autre');
  // One of each at most, however slow the machine is
  expect(faits.length - avant).toBeLessThan(25);
  await Promise.all(toutes);
});

test('ten callers who take much leave half of the connections to the others', async () => {
  const { faits, base } = creerBase({ ms: 1050 }, 10);
  const demander = (qui: string) => appelant.run({ qui, depart }, () => base.query(qui));
  const avides = Array.from({ length: 10 }, (_, i) => `avide ${i}`);
  await Promise.all(avides.map(demander));
  const encore = avides.map(demander);
  await setTimeout(10);
  demander('autre');
  await setTimeout(10);
  expect(faits.slice(10)).toHaveLength(6);
  expect(faits.at(-1)).toBe('autre');
  await Promise.all(encore);
});

test('whoever was served while the others were has not taken all of that time', async () => {
  const duree = { ms: 210 };
  const { faits, base } = creerBase(duree, 8);
  const demander = (qui: string) => appelant.run({ qui, depart }, () => base.query(qui));
  const huit = (nom: string) => Array.from({ length: 8 }, (_, i) => demander(`${nom} ${i}`));
  await Promise.all(huit('joueur'));
  duree.ms = 500;
  const occupes = huit('occupe');
  const encore = demander('joueur 0');
  await setTimeout(350);
  await Promise.all([encore, demander('autre'), ...occupes]);
  expect(faits.slice(16)).toEqual(['joueur 0', 'autre']);
});

test('a read that waits for the database goes with its caller, and what they write arrives', async () => {
  const visite = new AbortController();
  const faits: string[] = [];
  const transaction = async (travail: Travail) => {
    await setTimeout(20);
    await travail({});
  };
  const base = chacunSonTour({ transaction } as unknown as Base);
  const demander = (nom: string, genre?: 'lecture') =>
    appelant.run({ qui: 'ana', depart: visite.signal }, () =>
      base.transaction(async () => void faits.push(nom), genre),
    );
  const premiere = demander('first');
  const lecture = demander('read', 'lecture');
  const ecriture = demander('write');
  visite.abort('gone');
  await expect(Promise.race([premiere, lecture])).rejects.toBe('gone');
  await ecriture;
  expect(faits).toEqual(['first', 'write']);
});

test('a leader who has written to hundreds of members waits no longer than others', () => {
  jest.useFakeTimers();
  try {
    const attente = creerAttente();
    for (let i = 0; i < 4; i++) attente.prendre('chef', 120);
    jest.advanceTimersByTime(30_000);
    attente.attendre('chef');
    jest.advanceTimersByTime(100);
    attente.attendre('autre');
    expect([attente.servir(), attente.servir()]).toEqual(['chef', 'autre']);
  } finally {
    jest.useRealTimers();
  }
});

test('where turns go by age too, who was slow while all were busy doesn’t wait for minutes', async () => {
  const { attendre, prendre, servir } = creerAttente(1, true);
  prendre('leader', 5000);
  attendre('leader');
  const servis = Array.from({ length: 4 }, (_, i) => {
    attendre(`autre ${i}`);
    return servir();
  });
  expect(servis).toContain('leader');
});

test('an upload never waits behind its sender’s other requests: others wait for its place', async () => {
  const { faits, base } = creerBase({ ms: 5 });
  const lectures = Array.from({ length: 20 }, () =>
    appelant.run({ qui: 'avide', depart }, () => base.query('read')),
  );
  await aSonTour('avide', 12e6, false, () =>
    appelant.run({ qui: 'avide', ...appelant.getStore(), depart }, () => base.query('upload')),
  );
  expect(faits.indexOf('upload')).toBeLessThan(5);
  await Promise.all(lectures);
});

test('a long transaction lets the process hear what has come in', async () => {
  let faites = 0;
  let avant = 0;
  const sql = {
    async query() {
      for (const debut = performance.now(); performance.now() < debut + 1; );
      faites++;
    },
  };
  const base = chacunSonTour({ transaction: (travail: Travail) => travail(sql) } as unknown as Base);
  const longue = base.transaction(async ({ query }) => {
    for (let i = 0; i < 50; i++) await query('');
  });
  setImmediate().then(() => {
    avant = faites;
  });
  await longue;
  expect(avant).toBeLessThan(10);
});

test('between two pieces of work the process hears what has come in', async () => {
  const { faits, base } = creerBase({ ms: 0 });
  await Promise.all([base.query('un'), setImmediate().then(() => faits.push('recu')), base.query('deux')]);
  expect(faits).toEqual(['un', 'recu', 'deux']);
});

test('who asks for the same thing meanwhile shares the next read, and sees what was written before', async () => {
  const cle = {};
  let ecrit = 'old';
  let lectures = 0;
  const lire = () =>
    ensemble(cle, async () => {
      lectures++;
      const lu = ecrit;
      await setTimeout(50);
      return lu;
    });
  const premiere = lire();
  await setTimeout(20);
  ecrit = 'new';
  expect(await Promise.all([premiere, lire(), lire(), lire()])).toEqual(['old', 'new', 'new', 'new']);
  expect(lectures).toBe(2);
  expect(await lire()).toBe('new');
});
