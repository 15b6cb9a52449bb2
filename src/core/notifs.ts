import type { SchedulableTriggerInputTypes } from 'expo-notifications';
import * as Plateforme from '@/platform/notifications';
import { PROJET_PUSH } from './config';
import { dansLeDelai } from './delai';
import { ecrireTexte, lireJson, lireTexte } from './store';
import { jeton, supabase } from './supabase';

export const CATEGORIES = ['minuteurs', 'compos', 'codes', 'actus'] as const;
export type Categorie = (typeof CATEGORIES)[number];

/** Which categories the player wants. */
export type PrefsNotifs = Record<Categorie, boolean>;
export type DemandeNotif = { categorie: Categorie; titre: string; corps: string; lien?: string };
export type EtatPermission = 'accordee' | 'a-demander' | 'refusee' | 'indisponible';

const PREFS = 'kr-notifs';
const JETON = 'kr-push-jeton';
const OR = '#B8862F';

const PRESSANTES: readonly Categorie[] = ['minuteurs', 'compos'];

export function lirePrefs(): PrefsNotifs {
  const lues = lireJson<Partial<PrefsNotifs> | null>(PREFS, null);
  return Object.fromEntries(CATEGORIES.map((c) => [c, lues?.[c] !== false])) as PrefsNotifs;
}

export function ecrirePrefs(prefs: PrefsNotifs) {
  ecrireTexte(PREFS, JSON.stringify(prefs));
  void enregistrerJeton();
}

type Permission = { granted: boolean; canAskAgain: boolean; ios?: { status?: number } };
const PROVISOIRE = 3;
const accordee = (p: Permission) => p.granted || p.ios?.status === PROVISOIRE;

export async function etatPermission(): Promise<EtatPermission> {
  try {
    const permission: Permission = await Plateforme.getPermissionsAsync();
    if (accordee(permission)) return 'accordee';
    return permission.canAskAgain ? 'a-demander' : 'refusee';
  } catch {
    return 'indisponible';
  }
}

export async function demanderPermission(): Promise<boolean> {
  const etat = await etatPermission();
  if (etat === 'accordee' || etat === 'refusee') return etat === 'accordee';
  try {
    const permise = accordee(
      await Plateforme.requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true },
      }),
    );
    if (permise) void enregistrerJeton();
    return permise;
  } catch {
    return false;
  }
}

/** Whether Android delivers at the very instant. When it can't tell, there is nothing to ask the player for. */
export async function alarmesExactes(): Promise<boolean> {
  try {
    return (await Plateforme.getExactAlarmPermissionsAsync()).granted;
  } catch {
    return true;
  }
}

/** Opens the phone's setting for that, and ends when the player is back. */
export async function demanderAlarmesExactes(): Promise<boolean> {
  try {
    return (await Plateforme.requestExactAlarmPermissionsAsync()).granted;
  } catch {
    return false;
  }
}

/** The interface's language as it was last told. The store has none while it is the device's own. */
let langue: string | undefined;

/** Tells the hosted service where to push, in which language and what. */
export async function enregistrerJeton(locale = langue) {
  langue = locale;
  if (!Plateforme.estTelephone()) return 'simulateur';
  const projectId = PROJET_PUSH || Plateforme.projetPush();
  if (!projectId) return 'sans-projet';
  if ((await etatPermission()) !== 'accordee') return 'sans-permission';
  try {
    const { data: p_token } = await Plateforme.getExpoPushTokenAsync({ projectId });
    // with a session that can't be renewed, the service would take the phone for a guest's
    await jeton();
    const { error } = await supabase.rpc('push_enregistrer', {
      p_token,
      p_plateforme: 'android',
      p_langue: locale ?? (lireTexte('kr-locale') || 'en'),
      p_prefs: lirePrefs(),
    });
    if (error) return 'erreur';
    ecrireTexte(JETON, p_token);
    return 'enregistre';
  } catch {
    return 'erreur';
  }
}

export async function detacherJeton() {
  const p_token = lireTexte(JETON);
  if (!p_token) return;
  try {
    await dansLeDelai(() => supabase.rpc('push_detacher', { p_token }));
  } catch {
    // the service forgets the device when a push bounces
  }
}

let pret = false;

/** Names the phone's channels, once per process: a later language takes effect at the next start. */
export async function initNotifs(noms: Record<Categorie, string>) {
  if (pret) return;
  pret = true;
  try {
    Plateforme.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    // the library's numbers are not Android's own
    const { DEFAULT, HIGH } = Plateforme.AndroidImportance;
    for (const categorie of CATEGORIES)
      await Plateforme.setNotificationChannelAsync(categorie, {
        name: noms[categorie],
        importance: PRESSANTES.includes(categorie) ? HIGH : DEFAULT,
        lightColor: OR,
        vibrationPattern: [0, 180, 120, 180],
      });
    await Plateforme.setNotificationChannelAsync('general', {
      name: 'Korvane',
      importance: DEFAULT,
      lightColor: OR,
    });
  } catch {
    // the phone keeps its default channel
  }
}

const voulue = (categorie: string) => Object.entries(lirePrefs()).some(([c, oui]) => c === categorie && oui);

const contenu = ({ categorie, titre, corps, lien = '/' }: DemandeNotif) => ({
  title: titre,
  body: corps,
  sound: true,
  data: { lien, categorie },
});

/** Schedules a notification and gives its id, or null when it may not be shown. */
export async function planifier(demande: DemandeNotif & { date: Date }): Promise<string | null> {
  if (!voulue(demande.categorie) || demande.date.getTime() - Date.now() <= 1000) return null;
  if (!(await demanderPermission())) return null;
  try {
    return await Plateforme.scheduleNotificationAsync({
      content: contenu(demande),
      trigger: {
        type: 'date' as SchedulableTriggerInputTypes.DATE,
        date: demande.date,
        channelId: demande.categorie,
        // Some makers' battery savers hold back any other alarm by minutes, even an exact one
        delivery: 'alarmClock',
      },
    });
  } catch {
    return null;
  }
}

export async function notifier(demande: DemandeNotif) {
  if (!voulue(demande.categorie) || (await etatPermission()) !== 'accordee') return;
  try {
    await Plateforme.scheduleNotificationAsync({
      content: contenu(demande),
      trigger: { channelId: demande.categorie },
    });
  } catch {
    // what it would tell stands in the app too
  }
}

export async function annuler(id?: string | null) {
  if (id) await Plateforme.cancelScheduledNotificationAsync(id).catch(() => {});
}

/** The identifiers of a category's scheduled notifications; null when the phone can't list them. */
export async function programmees(categorie: Categorie): Promise<Set<string> | null> {
  try {
    const toutes = await Plateforme.getAllScheduledNotificationsAsync();
    const siennes = toutes.filter(({ content }) => content.data?.categorie === categorie);
    return new Set(siennes.map(({ identifier }) => identifier));
  } catch {
    return null;
  }
}

export async function annulerCategorie(categorie: Categorie) {
  for (const id of (await programmees(categorie)) ?? []) await annuler(id);
}

type Touche = { notification: { request: { identifier: string; content: { data?: { lien?: unknown } } } } };

/** Hands over the link of each notification that is tapped, the one that started the app included. */
export function surToucher(ouvrir: (lien: string) => void): () => void {
  // the tap that started the app can arrive a second time as an event
  let premiere: string | undefined;
  const suivre = (touche: Touche) => {
    // else it is found again whenever Android makes the app's window anew
    Plateforme.clearLastNotificationResponse();
    const { lien } = touche.notification.request.content.data ?? {};
    if (typeof lien === 'string' && lien.startsWith('/')) ouvrir(lien);
  };
  let ecoute: { remove(): void } | undefined;
  try {
    ecoute = Plateforme.addNotificationResponseReceivedListener((touche) => {
      const encore = touche.notification.request.identifier === premiere;
      premiere = undefined;
      if (!encore) suivre(touche as Touche);
    });
    const depart = Plateforme.getLastNotificationResponse() as Touche | null;
    if (depart) {
      premiere = depart.notification.request.identifier;
      suivre(depart);
    }
  } catch {
    // a tap then only brings the app to the front
  }
  return () => ecoute?.remove();
}
