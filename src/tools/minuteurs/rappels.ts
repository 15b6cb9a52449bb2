/** The notifications that tell the end of the timers: one for each that runs, and none for any other. */
import { champs, texte } from '@/core/lecture';
import {
  alarmesExactes,
  annuler,
  type EtatPermission,
  etatPermission,
  lirePrefs,
  planifier,
  programmees,
} from '@/core/notifs';
import { ecrireTexte, lireJson } from '@/core/store';
import { ecrireMinuteurs, estFini, lireMinuteurs, type Minuteur } from './minuteur';

/** For each timer, the identifier of its notification. */
export const CLE_NOTIFS = 'kr-timers-notifs';

/** `corpsDefaut` is for a timer without a title. */
export type TextesNotif = { titre: string; corpsDefaut: string };
export type EtatNotifs = EtatPermission | 'coupee';

const lireNotifs = () =>
  new Map(
    Object.entries(champs(lireJson(CLE_NOTIFS, {}))).filter(
      (entree): entree is [string, string] => !!texte(entree[1]),
    ),
  );

function majNotifs(changer: (notifs: Map<string, string>) => void) {
  const notifs = lireNotifs();
  changer(notifs);
  ecrireTexte(CLE_NOTIFS, JSON.stringify(Object.fromEntries(notifs)));
}

export async function etatNotifs(): Promise<EtatNotifs> {
  const permission = await etatPermission();
  return permission === 'indisponible' || lirePrefs().minuteurs ? permission : 'coupee';
}

/** The timers that are being scheduled: the system's prompt can hold one for long. */
const enVol = new Set<string>();

/** Schedules a timer's notification, in place of the one it had. Tells whether it did. */
export async function programmer({ id, title, endsAt }: Minuteur, textes: TextesNotif): Promise<boolean> {
  if (enVol.has(id)) return false;
  enVol.add(id);
  try {
    const notif = await planifier({
      categorie: 'minuteurs',
      titre: textes.titre,
      corps: title || textes.corpsDefaut,
      lien: '/minuteurs',
      date: new Date(endsAt),
    });
    if (!notif) return false;
    if (!lireMinuteurs().some((minuteur) => minuteur.id === id)) {
      await annuler(notif);
      return false;
    }
    // recorded before the wait, so that a deletion meanwhile finds the new one
    const ancienne = lireNotifs().get(id);
    majNotifs((notifs) => notifs.set(id, notif));
    if (ancienne !== notif) await annuler(ancienne);
    return true;
  } finally {
    enVol.delete(id);
  }
}

/** Takes timers out of the list, and silences them. */
function retirer(ids: readonly string[]) {
  // a timer that the store keeps must still ring
  if (!ecrireMinuteurs(lireMinuteurs().filter(({ id }) => !ids.includes(id)))) return;
  majNotifs((notifs) => {
    for (const id of ids) {
      void annuler(notifs.get(id));
      notifs.delete(id);
    }
  });
}

export const supprimer = (id: string) => retirer([id]);

export function effacerTermines() {
  const maintenant = Date.now();
  const finis = lireMinuteurs().filter((minuteur) => estFini(minuteur, maintenant));
  if (finis.length > 0) retirer(finis.map(({ id }) => id));
}

/**
 * Whether the alarms that this process has set are exact; null before it has set them. Android drops the alarms
 * of an app that is stopped by force, yet they stay listed, and one set before the player allowed exact alarms
 * stays approximate: in both cases they are set anew.
 */
let alarmesPosees: boolean | null = null;

async function reconcilier(textes: TextesNotif) {
  const etat = await etatNotifs();
  if (etat === 'indisponible') return;
  const permises = etat === 'accordee';
  const connues = lireNotifs();
  const prevues = await programmees('minuteurs');
  const maintenant = Date.now();
  const minuteurs = lireMinuteurs();

  const perimees = new Map<string, string>();
  for (const [id, notif] of connues) {
    const minuteur = minuteurs.find((candidat) => candidat.id === id);
    if (!minuteur || !permises) await annuler(notif);
    else if (!estFini(minuteur, maintenant) && prevues?.has(notif) !== false) continue;
    perimees.set(id, notif);
  }
  if (perimees.size > 0)
    majNotifs((notifs) => {
      for (const [id, notif] of perimees) if (notifs.get(id) === notif) notifs.delete(id);
    });

  // Left by an app that was killed before it could record them, or by a cancellation that failed.
  // One that is being scheduled looks the same.
  if (prevues && enVol.size === 0) {
    const nommees = new Set(lireNotifs().values());
    await Promise.all([...prevues].filter((notif) => !nommees.has(notif)).map(annuler));
  }
  if (!permises) return;

  const exactes = await alarmesExactes();
  const aRefaire = exactes !== alarmesPosees;
  let toutes = true;
  for (const minuteur of minuteurs)
    if (minuteur.endsAt - maintenant > 1000 && (aRefaire || !lireNotifs().has(minuteur.id)))
      toutes = (await programmer(minuteur, textes)) && toutes;
  if (toutes) alarmesPosees = exactes;
}

let enCours: Promise<void> | null = null;

/** Brings the notifications in line with the timers and the player's choices. Callers meanwhile share the run. */
export function accorder(textes: TextesNotif): Promise<void> {
  enCours ??= reconcilier(textes).finally(() => {
    enCours = null;
  });
  return enCours;
}
