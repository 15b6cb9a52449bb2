import { ecrireTexte, lireTexte, signaler } from './store';

/** The player's records that follow the account, as raw texts. */
export const SYNC_KEYS = [
  'df_player_v1',
  'df_heirloom_v1',
  'df_research_v1',
  'df_progress_v1',
  'df_commandants_v1',
  'df_armees_v1',
  'df_saison_v1',
  'df_serveur_v1',
  'df_reco_sim_v4_brasier',
  'df_reco_sim_v4_cascade',
  'df_reco_sim_v4_arbitre',
  'df_reco_restants_v1',
  'df_presentoir_v2',
  'df_composeur_sauvegardes_v1',
] as const;

type Cle = (typeof SYNC_KEYS)[number];
export type Textes = Partial<Record<Cle, string>>;
type Envoyes = Partial<Record<Cle, string[]>>;
/** A session's texts; `base` tells what the cloud is known to hold where that is something else, or null. */
type Cote = { textes: Textes; base: Partial<Record<Cle, string | null>>; envoyes: Envoyes };

/** When device and cloud last agreed. */
const DATE = 'df_sync_at';
/** Per key, the last text that device and cloud were seen to share. A text that differs from it is unsaved. */
const BASE = 'df_sync_snap';
/** Texts on their way to the cloud: an upload whose answer was lost may have arrived. */
const ENVOYES = 'df_sync_sent';
/** What a session that ended had not saved, under its user's id. */
const COTE = 'df_sync_cote_';

const TOLERANCE = 5000;
const ESSAIS = 5;

/** The account's row of the hosted service. Every call ends, and fails when the service did not do it. */
export type Nuage = {
  lire(): Promise<{ data: unknown; updated_at: string } | null>;
  dater(): Promise<string | null>;
  /** Replaces the row read at `lu` (null: there was none). False when another device changed it since. */
  remplacer(textes: Textes, date: string, lu: string | null): Promise<boolean>;
};

export type Magasin = {
  lire(cle: string): string | null;
  ecrire(cle: string, texte: string | null): boolean;
  signaler(): void;
};

const MAGASIN: Magasin = { lire: lireTexte, ecrire: ecrireTexte, signaler };

function lireRecord<T extends object>(magasin: Magasin, cle: string): T | null {
  try {
    const record = JSON.parse(magasin.lire(cle) || 'null');
    return record && typeof record === 'object' ? record : null;
  } catch {
    return null;
  }
}

/** Each synced text of the store, in order. */
export function cliche(magasin = MAGASIN): Textes {
  const textes: Textes = {};
  for (const cle of SYNC_KEYS) {
    const texte = magasin.lire(cle);
    if (texte !== null) textes[cle] = texte;
  }
  return textes;
}

function textesDuNuage(data: unknown): Textes {
  const textes: Textes = {};
  if (!data || typeof data !== 'object') return textes;
  for (const cle of SYNC_KEYS) {
    const valeur = Object.hasOwn(data, cle) ? (data as Record<string, unknown>)[cle] : null;
    if (valeur != null) textes[cle] = typeof valeur === 'string' ? valeur : JSON.stringify(valeur);
  }
  return textes;
}

/** Whether the device holds a base: it was in step with the cloud once. */
export const aUneBase = (magasin = MAGASIN) => lireRecord(magasin, BASE) !== null;

/** Whether a text of the device is not in the cloud. */
export function modifie(magasin = MAGASIN): boolean {
  const base: Textes = lireRecord(magasin, BASE) ?? {};
  return SYNC_KEYS.some((cle) => (magasin.lire(cle) ?? undefined) !== base[cle]);
}

/** Removes the player's records from the device; when the cloud lacks some, all are set aside for this user. */
export function ranger(id: string | undefined, magasin = MAGASIN) {
  const textes = cliche(magasin);
  const base: Textes = lireRecord(magasin, BASE) ?? {};
  const inedites = SYNC_KEYS.filter((cle) => textes[cle] !== base[cle]);
  const cote: Cote = {
    textes,
    base: Object.fromEntries(inedites.map((cle) => [cle, base[cle] ?? null])),
    envoyes: lireRecord(magasin, ENVOYES) ?? {},
  };
  const aGarder = id !== undefined && inedites.some((cle) => textes[cle] !== undefined);
  const garde = !aGarder || magasin.ecrire(COTE + id, JSON.stringify(cote));
  for (const cle of [...SYNC_KEYS, DATE, BASE, ENVOYES]) magasin.ecrire(cle, null);
  // a full store has room again
  if (!garde) magasin.ecrire(COTE + id, JSON.stringify(cote));
  if (Object.values(textes).some((texte) => texte && texte !== '{}')) magasin.signaler();
}

/** Puts back what an earlier session of this user had not saved. */
function reprendre(id: string, magasin: Magasin) {
  const cote = lireRecord<Cote>(magasin, COTE + id);
  if (!cote) return;
  const base = Object.entries({ ...cote.textes, ...cote.base }).filter(([, texte]) => texte !== null);
  const remettre = () =>
    Object.entries({
      ...cote.textes,
      [BASE]: JSON.stringify(Object.fromEntries(base)),
      [ENVOYES]: JSON.stringify(cote.envoyes),
    }).every(([cle, texte]) => magasin.ecrire(cle, texte));
  const remis = remettre();
  magasin.ecrire(COTE + id, null);
  // in a full store they take the place of their copies
  if (!remis) remettre();
  magasin.signaler();
}

/**
 * Keeps the device in step with one user's row, until `terminer`. Operations run one after the other, and
 * each begins with the first merge until that has succeeded once.
 */
export function synchro(id: string, nuage: Nuage, magasin = MAGASIN, maintenant = Date.now) {
  let fusionne = false;
  let terminee = false;
  let file: Promise<unknown> = Promise.resolve();

  reprendre(id, magasin);

  const local = (cle: Cle) => magasin.lire(cle) ?? undefined;
  const lireBase = () => lireRecord<Textes>(magasin, BASE);
  const lireEnvoyes = () => lireRecord<Envoyes>(magasin, ENVOYES) ?? {};

  async function demander<T>(reponse: Promise<T>): Promise<T> {
    const recu = await reponse;
    if (terminee) throw new Error('the session has ended');
    return recu;
  }

  function enFile<T>(operation: () => Promise<T>): Promise<T> {
    const suite = file.then(() => {
      if (terminee) throw new Error('the session has ended');
      return operation();
    });
    file = suite.catch(() => {});
    return suite;
  }

  /** Notes that device and cloud hold the same text. */
  function partager(cle: Cle, texte: string) {
    const base = lireBase() ?? {};
    if (base[cle] !== texte) magasin.ecrire(BASE, JSON.stringify({ ...base, [cle]: texte }));
    const { [cle]: attendus, ...autres } = lireEnvoyes();
    if (attendus) magasin.ecrire(ENVOYES, JSON.stringify(autres));
  }

  /** Takes the cloud's texts that `choisir` wants, and notes those that are the same. Tells if any was taken. */
  function prendre(nuages: Textes, choisir: (cle: Cle, texte: string, ici: string | undefined) => boolean) {
    let pris = false;
    try {
      for (const cle of SYNC_KEYS) {
        const texte = nuages[cle];
        if (texte === undefined) continue;
        if (texte !== local(cle)) {
          if (!choisir(cle, texte, local(cle))) continue;
          if (!magasin.ecrire(cle, texte)) throw new Error('the store is full');
          pris = true;
        }
        partager(cle, texte);
      }
    } finally {
      if (pris) magasin.signaler();
    }
    return pris;
  }

  /** Sends the device's texts in place of the row read at `lu`. Null when that row is no longer there. */
  async function envoyer(lu: string | null): Promise<Textes | null> {
    const textes = cliche(magasin);
    const base = lireBase() ?? {};
    const envoyes = lireEnvoyes();
    for (const cle of SYNC_KEYS) {
      const texte = textes[cle];
      if (texte !== undefined && texte !== base[cle])
        envoyes[cle] = [...new Set([...(envoyes[cle] ?? []), texte])];
    }
    magasin.ecrire(ENVOYES, JSON.stringify(envoyes));
    // a row that changes always changes its date
    const ms = maintenant();
    const date = new Date(lu !== null && Date.parse(lu) === ms ? ms + 1 : ms).toISOString();
    if (!(await demander(nuage.remplacer(textes, date, lu)))) return null;
    accorder(textes, date);
    return textes;
  }

  function accorder(textes: Textes, date: string) {
    const base = JSON.stringify(textes);
    const ecrite = magasin.ecrire(BASE, base);
    magasin.ecrire(ENVOYES, null);
    // in a full store it takes the place of the texts that were on their way
    if (!ecrite) magasin.ecrire(BASE, base);
    magasin.ecrire(DATE, date);
  }

  /** Reads the row, settles it with the device and uploads, again when another device was faster. */
  async function accommoder(regler: (nuages: Textes, lu: string | null) => boolean): Promise<Textes> {
    for (let essai = 0; essai < ESSAIS; essai++) {
      const ligne = await demander(nuage.lire());
      const lu = ligne?.updated_at ?? null;
      if (regler(textesDuNuage(ligne?.data), lu)) return cliche(magasin);
      const envoye = await envoyer(lu);
      if (envoye) return envoye;
    }
    throw new Error('the cloud copy changes too often');
  }

  async function fusionner() {
    if (fusionne) return;
    await accommoder((nuages, lu) => {
      const base = lireBase();
      const envoyes = lireEnvoyes();
      prendre(nuages, (cle, texte, ici) => {
        if (!ici || ici === '{}') return true;
        // the cloud still holds what this device sent: nobody else changed it
        if (envoyes[cle]?.includes(texte)) return false;
        return !base || ici === base[cle] || base[cle] !== texte;
      });
      const egal = SYNC_KEYS.every((cle) => local(cle) === nuages[cle]);
      if (egal) accorder(cliche(magasin), lu ?? new Date(maintenant()).toISOString());
      return egal;
    });
    fusionne = true;
  }

  async function tirer(): Promise<boolean> {
    const ligne = await demander(nuage.lire());
    const base = lireBase() ?? {};
    let ecrit = false;
    const nuages = textesDuNuage(ligne?.data);
    prendre(nuages, (cle, texte, ici) => texte !== '' && ici === base[cle]);
    for (const cle of SYNC_KEYS) ecrit ||= Boolean(nuages[cle]) && local(cle) === nuages[cle];
    return ecrit;
  }

  return {
    id,
    fusionne: () => fusionne,
    fusionner: () => enFile(fusionner),

    /** Uploads the device's texts and gives them. Takes the cloud's where this device changed nothing. */
    enregistrer: () =>
      enFile(async () => {
        await fusionner();
        return accommoder((nuages) => {
          const base = lireBase() ?? {};
          prendre(nuages, (cle, _texte, ici) => ici === base[cle]);
          return false;
        });
      }),

    /** Takes the cloud's texts, but for those that the device has not saved. Tells whether there were any. */
    tirer: () =>
      enFile(async () => {
        await fusionner();
        return tirer();
      }),

    /** Takes what another device saved since. Tells whether there was anything. */
    verifier: () =>
      enFile(async () => {
        await fusionner();
        const derniere = magasin.lire(DATE);
        if (modifie(magasin) || !derniere) return false;
        const date = await demander(nuage.dater());
        if (!date || Date.parse(date) - Date.parse(derniere) <= TOLERANCE) return false;
        if (!(await tirer())) return false;
        magasin.ecrire(DATE, date);
        return true;
      }),

    /** Stops, in the middle of whatever runs: from now on the store may hold somebody else's records. */
    terminer() {
      terminee = true;
    },
  };
}

export type Synchro = ReturnType<typeof synchro>;
