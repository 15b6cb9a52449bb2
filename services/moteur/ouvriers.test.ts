import { Worker } from 'node:worker_threads';
import { creerOuvriers, DUREE_MAXIMALE } from './ouvriers';
import type { Travail } from './travailleur';

// A thread that does what its order says
const FIL = `
const { parentPort } = require('node:worker_threads');
parentPort.on('message', ({ demande }) => {
  const faire = new TextDecoder().decode(demande);
  if (faire === 'lever') throw new Error('raised');
  if (faire === 'sortir') process.exit();
  while (faire === 'boucler');
  parentPort.postMessage({ resultat: 'prete' });
});`;

let fils: Worker[];
let ouvriers: ReturnType<typeof creerOuvriers>;

function creerFil() {
  const fil = new Worker(FIL, { eval: true });
  fils.push(fil);
  return fil;
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  fils = [];
  ouvriers = creerOuvriers(1, creerFil);
});
afterEach(async () => {
  jest.useRealTimers();
  await Promise.all(fils.map((fil) => fil.terminate()));
});

const commander = (joueur: string, faire = '', travail: Travail = 'composer') =>
  new Promise((finir) =>
    ouvriers.commander({
      joueur,
      ordre: { travail, demande: new TextEncoder().encode(faire) },
      avancer() {},
      finir,
      rater: () => finir('echec'),
    }),
  );

test.each([
  ['raises an error', 'lever'],
  ['ends its thread', 'sortir'],
])('a job that %s fails, and the next one is done', async (_, faire) => {
  const fins = [commander('ana'), commander('ana', faire), commander('bob'), commander('ana')];
  expect(await Promise.all(fins)).toEqual(['prete', 'echec', 'prete', 'prete']);
  expect(ouvriers.commandes()).toEqual([]);
});

test('a job that runs too long fails, and its thread is ended', async () => {
  const fins = [commander('ana', 'boucler'), commander('bob')];
  const sortie = new Promise((resoudre) => fils[0]?.on('exit', resoudre));
  jest.advanceTimersByTime(DUREE_MAXIMALE);
  expect(await Promise.all(fins)).toEqual(['echec', 'prete']);
  await sortie;
});

test('one player never holds every thread', async () => {
  ouvriers = creerOuvriers(3, creerFil);
  commander('ana', 'boucler');
  commander('ana', 'boucler');
  expect(await commander('bob')).toBe('prete');
  // Or the second one would start when the test ends the first
  for (const commande of ouvriers.commandes()) ouvriers.retirer(commande);
});

test('what takes long never holds every thread, however short the last ones were', async () => {
  ouvriers = creerOuvriers(3, creerFil);
  for (let i = 0; i < 6; i++) await commander('ana', '', 'classer');
  for (const joueur of ['ana', 'eve', 'gil']) commander(joueur, 'boucler', 'classer');
  expect(await commander('bob', '', 'noterArmees')).toBe('prete');
  for (const commande of ouvriers.commandes()) ouvriers.retirer(commande);
});

test('tier lists leave a thread to armies, and these one to ratings', async () => {
  ouvriers = creerOuvriers(4, creerFil);
  for (const joueur of ['ana', 'eve', 'gil']) commander(joueur, 'boucler', 'classer');
  expect(await commander('bob')).toBe('prete');
  commander('bob', 'boucler');
  commander('dan', 'boucler');
  expect(await commander('cleo', '', 'noterArmees')).toBe('prete');
  for (const commande of ouvriers.commandes()) ouvriers.retirer(commande);
});

test('players take turns, however many orders some of them keep giving', async () => {
  const servis: string[] = [];
  const enchainer = async (joueur: string, ordres: number) => {
    for (let i = 0; i < ordres; i++) {
      await commander(joueur);
      servis.push(joueur);
    }
  };
  await Promise.all([
    enchainer('a', 2),
    enchainer('a', 2),
    enchainer('a', 2),
    enchainer('b', 3),
    enchainer('c', 2),
  ]);
  expect(servis.join('')).toBe('abc' + 'abc' + 'ab' + 'aaa');
});

test('who has taken none of its time lately comes before all who have', async () => {
  const servis: string[] = [];
  const servir = async (joueur: string) => {
    await commander(joueur);
    servis.push(joueur);
  };
  await Promise.all(['a', 'b', 'c'].map(servir));
  await Promise.all(['a', 'b', 'c', 'd'].map(servir));
  expect(servis.join('')).toBe('abc' + 'adbc');
});

test('what takes a moment comes before what takes long, and that before whoever comes much later', async () => {
  const servis: string[] = [];
  const servir = async (joueur: string, travail?: Travail) => {
    await commander(joueur, undefined, travail);
    servis.push(joueur);
  };
  await servir('ana', 'noterArmees');
  const premieres = [servir('bob'), servir('cleo'), servir('dan', 'noterArmees')];
  jest.advanceTimersByTime(60_000);
  await Promise.all([...premieres, servir('eve', 'noterArmees')]);
  expect(servis.join(' ')).toBe('ana bob dan cleo eve');
});

test('whoever has had a tier list made waits no longer than others for what takes a moment', async () => {
  const servis: string[] = [];
  const servir = async (joueur: string) => {
    await commander(joueur, '', 'noterArmees');
    servis.push(joueur);
  };
  const liste = commander('ana', '', 'classer');
  jest.advanceTimersByTime(60_000);
  await liste;
  await Promise.all(['bob', 'ana', 'cleo'].map(servir));
  expect(servis).toEqual(['bob', 'ana', 'cleo']);
});
