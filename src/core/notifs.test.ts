import * as Plateforme from '@/platform/notifications';
import { poserMagasin } from './magasin.jest';
import {
  annulerCategorie,
  detacherJeton,
  enregistrerJeton,
  initNotifs,
  lirePrefs,
  notifier,
  planifier,
  surToucher,
} from './notifs';
import { jeton, supabase } from './supabase';

jest.mock('./supabase', () => ({
  jeton: jest.fn(async () => 'acces'),
  supabase: { rpc: jest.fn(async () => ({ error: null })) },
}));
jest.mock('@/platform/notifications', () => ({
  AndroidImportance: {},
  clearLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  cancelScheduledNotificationAsync: jest.fn(async () => {}),
  estTelephone: jest.fn(() => true),
  getAllScheduledNotificationsAsync: jest.fn(),
  getExpoPushTokenAsync: jest.fn(async () => ({ data: 'jeton' })),
  getLastNotificationResponse: jest.fn(() => null),
  getPermissionsAsync: jest.fn(),
  projetPush: () => 'projet',
  requestPermissionsAsync: jest.fn(),
  scheduleNotificationAsync: jest.fn(async () => 'id'),
  setNotificationChannelAsync: jest.fn(async () => null),
  setNotificationHandler: jest.fn(),
}));
const p = jest.mocked(Plateforme);
const permission = (granted: boolean, canAskAgain = true) =>
  p.getPermissionsAsync.mockResolvedValue({ granted, canAskAgain } as never);

const demande = { categorie: 'minuteurs', titre: 'Fini', corps: 'Le siège est fini.' } as const;
const dans = (ms: number) => new Date(Date.now() + ms);
let textes: Map<string, string>;

beforeEach(() => {
  jest.clearAllMocks();
  textes = poserMagasin().textes;
  permission(true);
});

test('a category is wanted until it is switched off', () => {
  expect(lirePrefs().actus).toBe(true);
  textes.set('kr-notifs', '{"codes":false}');
  expect(lirePrefs()).toEqual({ minuteurs: true, compos: true, codes: false, actus: true });
});

test('what may not be shown is not scheduled, and nobody is asked in vain', async () => {
  permission(false);
  expect(await planifier({ ...demande, date: dans(900) })).toBeNull();
  textes.set('kr-notifs', '{"minuteurs":false}');
  expect(await planifier({ ...demande, date: dans(60_000) })).toBeNull();
  await notifier({ ...demande, categorie: 'compos' });
  expect(p.requestPermissionsAsync).not.toHaveBeenCalled();
  expect(p.scheduleNotificationAsync).not.toHaveBeenCalled();
});

test('a wanted one is scheduled on its channel and leads home', async () => {
  const date = dans(60_000);
  expect(await planifier({ ...demande, date })).toBe('id');
  expect(p.scheduleNotificationAsync).toHaveBeenCalledWith({
    content: {
      title: 'Fini',
      body: 'Le siège est fini.',
      sound: true,
      data: { lien: '/', categorie: 'minuteurs' },
    },
    trigger: { type: 'date', date, channelId: 'minuteurs', delivery: 'alarmClock' },
  });
});

test('switching a category off cancels its own notifications', async () => {
  p.getAllScheduledNotificationsAsync.mockResolvedValue([
    { identifier: 'a', content: { data: { categorie: 'minuteurs' } } },
    { identifier: 'b', content: { data: null } },
    { identifier: 'c', content: { data: { categorie: 'codes' } } },
  ] as never);
  await annulerCategorie('minuteurs');
  expect(p.cancelScheduledNotificationAsync.mock.calls).toEqual([['a']]);
});

test('the token is registered on a real phone that allows it', async () => {
  expect(await enregistrerJeton('fr')).toBe('enregistre');
  expect(textes.get('kr-push-jeton')).toBe('jeton');
  permission(false);
  expect(await enregistrerJeton('fr')).toBe('sans-permission');
  p.estTelephone.mockReturnValueOnce(false);
  expect(await enregistrerJeton('fr')).toBe('simulateur');
});

test('a permission granted later registers the token in the language of the interface', async () => {
  permission(false);
  await enregistrerJeton('de');
  permission(true);
  await enregistrerJeton();
  expect(supabase.rpc).toHaveBeenCalledWith('push_enregistrer', expect.objectContaining({ p_langue: 'de' }));
});

test("a phone stays its player's while their session can't be renewed", async () => {
  jest.mocked(jeton).mockRejectedValueOnce(new Error('offline'));
  expect(await enregistrerJeton('fr')).toBe('erreur');
  expect(supabase.rpc).not.toHaveBeenCalled();
});

test('a service that never answers holds no sign-out back', async () => {
  jest.useFakeTimers();
  textes.set('kr-push-jeton', 'jeton');
  jest.mocked(supabase.rpc).mockReturnValueOnce(new Promise(() => {}) as never);
  const detache = detacherJeton();
  await jest.advanceTimersByTimeAsync(15_000);
  await detache;
  jest.useRealTimers();
});

test('channels are named once', async () => {
  const noms = { minuteurs: 'Minuteurs', compos: 'Compos', codes: 'Codes', actus: 'Actus' };
  await initNotifs(noms);
  await initNotifs({ ...noms, codes: 'Other' });
  expect(p.setNotificationChannelAsync.mock.calls.map(([id, { name }]) => `${id}:${name}`)).toEqual([
    'minuteurs:Minuteurs',
    'compos:Compos',
    'codes:Codes',
    'actus:Actus',
    'general:Korvane',
  ]);
});

test('a tap opens its link once, and only a path of the app', () => {
  const touche = (identifier: string, lien?: unknown) =>
    ({ notification: { request: { identifier, content: { data: { lien } } } } }) as never;
  p.getLastNotificationResponse.mockReturnValue(touche('1', '/reco'));
  const ouvrir = jest.fn();
  surToucher(ouvrir);
  const recevoir = p.addNotificationResponseReceivedListener.mock.lastCall?.[0];
  for (const t of [touche('1', '/reco'), touche('2', 'https://x.fr'), touche('3'), touche('4', '/codes')])
    recevoir?.(t);
  expect(ouvrir.mock.calls).toEqual([['/reco'], ['/codes']]);
});
