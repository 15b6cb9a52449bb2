/*
 * Runs the timer notifications against a fake phone and an in-memory store, through races,
 * refusals, lost records and restarts. The mocked platform reads `mockTelephone` at each call, so
 * a test changes the phone by changing that object. `redemarrer` loads `rappels` afresh while the
 * store and the phone stay as they were.
 */
import { poserMagasin } from '@/core/magasin.jest';
import {
  CLE_MINUTEURS,
  lancer,
  lireMinuteurs,
  type Minuteur,
  marquerTermines,
  ordonner,
  restant,
} from './minuteur';

type Prevue = { corps: string; categorie: string; exacte: boolean };

/** The phone: what the player allows, and the notifications that it holds. */
const neuf = () => ({
  permis: true,
  exactes: true,
  muet: false,
  suivante: 1,
  prevues: new Map<string, Prevue>(),
});
/**
 * Jest lifts `jest.mock` above the rest and lets its factories use outside variables only if their
 * names begin with `mock`.
 */
let mockTelephone = neuf();

jest.mock('@/core/supabase', () => ({}));
jest.mock('@/platform/notifications', () => ({
  // `canAskAgain` is false, so a missing permission counts as refused and not as still to be
  // asked.
  getPermissionsAsync: async () => ({ granted: mockTelephone.permis, canAskAgain: false }),
  getExactAlarmPermissionsAsync: async () => ({ granted: mockTelephone.exactes }),
  async scheduleNotificationAsync({ content }: { content: { body: string; data: { categorie: string } } }) {
    const id = `n${mockTelephone.suivante++}`;
    // `exacte` keeps what was allowed when the alarm was set, as allowing exact alarms later
    // doesn't change one already held.
    mockTelephone.prevues.set(id, { corps: content.body, ...content.data, exacte: mockTelephone.exactes });
    // the phone holds it a while before the app hears so
    await new Promise(setImmediate);
    return id;
  },
  cancelScheduledNotificationAsync: async (id: string) => void mockTelephone.prevues.delete(id),
  async getAllScheduledNotificationsAsync() {
    if (mockTelephone.muet) throw new Error('no list');
    return [...mockTelephone.prevues].map(([identifier, data]) => ({ identifier, content: { data } }));
  },
}));

const TEXTES = { titre: 'Fini', corpsDefaut: 'Sans titre' };
let magasin: ReturnType<typeof poserMagasin>;
let rappels: typeof import('./rappels');

/** A new process, over the same store and phone. */
function redemarrer() {
  // Without this, `require` would return the same module, with its `enVol` and `alarmesPosees`
  // still filled.
  jest.resetModules();
  rappels = require('./rappels');
}

beforeEach(async () => {
  magasin = poserMagasin();
  mockTelephone = neuf();
  redemarrer();
  // With no timers this schedules nothing, but it notes that alarms are exact. Later runs in the
  // same process then schedule only what is missing.
  await rappels.accorder(TEXTES);
});
afterEach(() => jest.restoreAllMocks());

const creer = (titre: string, minutes = 10) => lancer(titre, minutes) as Minuteur;
/**
 * Sorted, so that the tests don't depend on the order of scheduling.
 */
const sonneront = () => [...mockTelephone.prevues.values()].map(({ corps }) => corps).sort();
/**
 * What the app has recorded, as opposed to what the phone holds: several tests compare the two.
 */
const notees = () => Object.values(JSON.parse(magasin.textes.get(rappels.CLE_NOTIFS) ?? '{}'));

test('stored timers keep their sound entries, and an end is marked once', () => {
  // The numeric title must come back empty and `autre` must be dropped.
  const lu = (id: string, endsAt: unknown) => ({ id, title: 7, startAt: 0, endsAt, autre: 1 });
  magasin.textes.set(
    CLE_MINUTEURS,
    JSON.stringify([lu('a', 90), null, lu('x', '5'), lu('b', 20), lu('c', 70), lu('d', 10)]),
  );
  // At 20, c (70) and a (90) still run; d (10) and b (20) have ended, as an end equal to the
  // instant counts. The entry x is left out for its text `endsAt`.
  expect(ordonner(lireMinuteurs(), 20).map(({ id }) => id)).toEqual(['c', 'a', 'd', 'b']);
  // Both 10 and 20 are newly seen, so the later one is returned. The second call finds nothing new
  // and gives 0.
  expect([marquerTermines(20), marquerTermines(20)]).toEqual([20, 0]);
  expect(lireMinuteurs().slice(0, 2)).toEqual([
    { id: 'a', title: '', startAt: 0, endsAt: 90, notified: false },
    { id: 'b', title: '', startAt: 0, endsAt: 20, notified: true },
  ]);
  // 90,061,999 ms is one day, one hour, one minute and one second, with 999 ms dropped.
  expect([restant(-5), restant(90_061_999)]).toEqual([
    { d: 0, h: 0, m: 0, s: 0 },
    { d: 1, h: 1, m: 1, s: 1 },
  ]);
});

test('a timer that a start and a reconciliation reach together rings once', async () => {
  const minuteur = creer('  ');
  const premiere = rappels.programmer(minuteur, TEXTES);
  // Awaiting null runs only microtasks, so the phone's `setImmediate` can't fire yet: the loop
  // stops when the phone holds the notification and the first call is still waiting.
  while (sonneront().length === 0) await null;
  expect(await rappels.programmer(minuteur, TEXTES)).toBe(false);
  const accord = rappels.accorder(TEXTES);
  expect(rappels.accorder(TEXTES)).toBe(accord);
  await accord;
  expect(await premiere).toBe(true);
  expect([sonneront(), notees()]).toEqual([['Sans titre'], ['n1']]);
});

test('a deleted timer stays silent, also while it was being scheduled', async () => {
  const [avant, pendant] = [creer('avant'), creer('pendant')];
  await rappels.programmer(avant, TEXTES);
  const enVol = rappels.programmer(pendant, TEXTES);
  // The first has a recorded identifier to cancel. The second has none yet, so `programmer` must
  // find the timer gone and cancel its own notification.
  for (const { id } of [avant, pendant]) rappels.supprimer(id);
  expect(await enVol).toBe(false);
  expect([sonneront(), notees(), lireMinuteurs()]).toEqual([[], [], []]);
});

test('clearing the ended timers leaves the others', async () => {
  creer('court', 1);
  creer('long');
  await rappels.accorder(TEXTES);
  // Freezes the clock one minute ahead, just enough to end the one-minute timer.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  rappels.effacerTermines();
  expect([sonneront(), lireMinuteurs().map(({ title }) => title)]).toEqual([['long'], ['long']]);
});

test.each([
  ['coupee', () => magasin.textes.set('kr-notifs', '{"minuteurs":false}')],
  ['refusee', () => Object.assign(mockTelephone, { permis: false })],
])('once they are "%s", nothing rings and the timers stay', async (etat, couper) => {
  await rappels.programmer(creer('a'), TEXTES);
  couper();
  await rappels.accorder(TEXTES);
  expect([await rappels.etatNotifs(), sonneront(), notees(), lireMinuteurs().length]).toEqual([
    etat,
    [],
    [],
    1,
  ]);
});

test('a notification that has vanished is scheduled again, once the phone can tell', async () => {
  await rappels.programmer(creer('a'), TEXTES);
  // 1/60 of a minute is 1,000 ms, and a reconciliation schedules only timers with more than that
  // left, so this one never rings.
  creer('presque fini', 1 / 60);
  mockTelephone.prevues.clear();
  mockTelephone.muet = true;
  await rappels.accorder(TEXTES);
  // Without a list from the phone, a missing notification can't be told from a present one, so the
  // record stays.
  expect(notees()).toEqual(['n1']);
  mockTelephone.muet = false;
  await rappels.accorder(TEXTES);
  expect([sonneront(), notees()]).toEqual([['a'], ['n2']]);
});

test('notifications that were never recorded ring neither twice nor for a deleted timer', async () => {
  mockTelephone.prevues.set('autre', { corps: 'armées', categorie: 'compos', exacte: true });
  const [garde, supprime] = [creer('gardé'), creer('supprimé')];
  // The full store refuses the identifiers, so the phone holds two notifications that the app has
  // no record of.
  magasin.plein = true;
  for (const minuteur of [garde, supprime]) await rappels.programmer(minuteur, TEXTES);
  magasin.plein = false;
  rappels.supprimer(supprime.id);
  await rappels.accorder(TEXTES);
  // The unrecorded ones are cancelled and the kept timer is scheduled again. The one of another
  // category is left alone.
  expect(sonneront()).toEqual(['armées', 'gardé']);
});

test('alarms are set anew in a new process and once they may be exact, and not otherwise', async () => {
  mockTelephone.exactes = false;
  await rappels.programmer(creer('a'), TEXTES);
  redemarrer();
  // The first run replaces n1 with n2, as a new process has set no alarms yet. The second finds
  // nothing changed.
  for (const _ of [1, 2]) await rappels.accorder(TEXTES);
  expect([...mockTelephone.prevues.keys()]).toEqual(['n2']);
  mockTelephone.exactes = true;
  await rappels.accorder(TEXTES);
  expect([...mockTelephone.prevues]).toMatchObject([['n3', { corps: 'a', exacte: true }]]);
});
