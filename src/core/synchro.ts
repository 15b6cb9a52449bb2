import { verrouiller } from '@/platform/verrou';
import { condenser, designe } from './condense';
import { analyser, type Objet } from './lecture';
import { type Fusion, fusionner as fusionnerTextes, perd } from './perte';
import { comparerRemises, type Remise, SANS_REMISE } from './saison';
import { lireTexte, signaler, tenterTexte } from './store';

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

/** Results, which the engine can compute again. The others hold what the player typed in. */
const CALCULEES: readonly Cle[] = [
  'df_reco_sim_v4_brasier',
  'df_reco_sim_v4_cascade',
  'df_reco_sim_v4_arbitre',
  'df_reco_restants_v1',
  'df_presentoir_v2',
];

/** The records whose entries are the player's own, each for itself: what two devices change in them is merged. */
const PAR_ENTREES: readonly Cle[] = [
  'df_player_v1',
  'df_heirloom_v1',
  'df_research_v1',
  'df_progress_v1',
  'df_commandants_v1',
  'df_composeur_sauvegardes_v1',
];

const SAISON = 'df_saison_v1';
/** What a season's reset changes, and the record of it, which holds the copies. */
const DE_SAISON: readonly Cle[] = ['df_player_v1', 'df_heirloom_v1', 'df_research_v1', SAISON];

export type Textes = Partial<Record<Cle, string>>;
type Envoyes = Partial<Record<Cle, string[]>>;
/**
 * A session's texts; `base` tells what the cloud is known to hold where that is something else: "" for nothing, and
 * null where it was never read.
 */
type Cote = { textes: Textes; base: Partial<Record<Cle, string | null>>; envoyes: Envoyes };

/** The date of the last row of which no text was left to settle. */
const DATE = 'df_sync_at';
/**
 * Per key, the last text of the cloud that the device has settled with. A text that differs from it is unsaved.
 * In a full store its texts are condensed.
 */
const BASE = 'df_sync_snap';
/**
 * Texts sent in place of the base's: an upload whose answer was lost may have arrived, or may yet. Their key is
 * unsaved until an upload is confirmed or the cloud is seen to have left the base. Where they are too long for the
 * store they are condensed.
 */
const ENVOYES = 'df_sync_sent';
/** That record is never shorter: what an upload must note has its place also in a store that has filled up since. */
const PLACE_ENVOYES = 1000;
/** Nor is it longer, or a few lost answers would take the room of what the player types in next. */
const PLACE_ENVOYES_MAX = 1_000_000;
/** Who signed in on this device, so that a start without network still knows them: the store is theirs. */
export const NOTE = 'df_sync_user';
/** What a session that ended had not saved, under its user's id. */
const COTE = 'df_sync_cote_';
/** Which records have lost unsaved changes to another version, under the user's id, until the player knows. */
const CEDEES = 'df_sync_cedees_';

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
  /** Runs an operation while no other window on this store runs one. */
  seul<T>(operation: () => Promise<T>): Promise<T>;
};

const MAGASIN: Magasin = {
  lire: lireTexte,
  ecrire: tenterTexte,
  signaler,
  seul: (operation) => verrouiller('df_sync', operation),
};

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

function clesInedites(magasin: Magasin): Cle[] {
  const base: Textes = lireRecord(magasin, BASE) ?? {};
  const envoyes: Envoyes = lireRecord(magasin, ENVOYES) ?? {};
  return SYNC_KEYS.filter((cle) => envoyes[cle] || !designe(base[cle], magasin.lire(cle) ?? undefined));
}

/** Whether a text of the device is not known to be in the cloud. */
export const modifie = (magasin = MAGASIN) => clesInedites(magasin).length > 0;

/** The same for one record. */
export const estInedit = (cle: Cle, magasin = MAGASIN) => clesInedites(magasin).includes(cle);

/** The same for all that the player typed in. */
export const saisieInedite = (magasin = MAGASIN) =>
  clesInedites(magasin).some((cle) => !CALCULEES.includes(cle));

/** The keys of the records that have lost unsaved changes, with commas, or "". */
export const lireCedees = (id: string, magasin = MAGASIN) => magasin.lire(CEDEES + id) ?? '';

export const oublierCedees = (id: string, magasin = MAGASIN) => magasin.ecrire(CEDEES + id, null);

const estEnvoye = (magasin: Magasin, cle: Cle, texte: string | undefined) =>
  lireRecord<Envoyes>(magasin, ENVOYES)?.[cle]?.some((trace) => designe(trace, texte)) ?? false;

/** Whether the player loses unsaved changes when this text takes a record's place. */
function perdrait(magasin: Magasin, cle: Cle, texte: string | undefined): boolean {
  const ici = magasin.lire(cle);
  const base = lireRecord<Textes>(magasin, BASE)?.[cle];
  if (texte === undefined || !ici || designe(base, ici) || CALCULEES.includes(cle)) return false;
  const lire = (stocke = '') => analyser(stocke) ?? stocke;
  return perd(lire(base), lire(ici), lire(texte), estEnvoye(magasin, cle, ici));
}

const condenserTout = (textes: Textes): Textes =>
  Object.fromEntries(Object.entries(textes).map(([cle, texte]) => [cle, condenser(texte)]));

const ecrireBase = (magasin: Magasin, base: Textes) =>
  magasin.ecrire(BASE, JSON.stringify(base)) || magasin.ecrire(BASE, JSON.stringify(condenserTout(base)));

/** Writes a text; a full store gets the room that the base can spare. */
function loger(magasin: Magasin, cle: string, texte: string): boolean {
  if (magasin.ecrire(cle, texte)) return true;
  const base = lireRecord<Textes>(magasin, BASE);
  if (base) magasin.ecrire(BASE, JSON.stringify(condenserTout(base)));
  return magasin.ecrire(cle, texte);
}

function noterEnvoyes(magasin: Magasin, envoyes: Envoyes): boolean {
  const entiers = JSON.stringify(envoyes).padEnd(PLACE_ENVOYES);
  if (entiers.length <= PLACE_ENVOYES_MAX && magasin.ecrire(ENVOYES, entiers)) return true;
  const traces = Object.entries(envoyes).map(([cle, textes]) => [cle, textes.map(condenser)]);
  const condenses = JSON.stringify(Object.fromEntries(traces));
  return loger(magasin, ENVOYES, condenses.padEnd(PLACE_ENVOYES)) || magasin.ecrire(ENVOYES, condenses);
}

function noterCedees(id: string, magasin: Magasin, cles: readonly Cle[]) {
  const cedees = [...lireCedees(id, magasin).split(','), ...cles].filter(Boolean);
  if (cles.length) loger(magasin, CEDEES + id, [...new Set(cedees)].join());
}

/** Removes the player's records from the device; when the cloud lacks some, all are set aside for this user. */
export function ranger(id: string | undefined, magasin = MAGASIN) {
  const textes = cliche(magasin);
  const base = lireRecord<Textes>(magasin, BASE);
  const inedites = clesInedites(magasin);
  const cote: Cote = {
    textes,
    base: Object.fromEntries(inedites.map((cle) => [cle, base?.[cle] ?? (base && '')])),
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
  // a guest has typed something in since
  const perdues = SYNC_KEYS.filter((cle) => perdrait(magasin, cle, cote.textes[cle]));
  const remettre = () =>
    Object.entries(cote.textes).every(([cle, texte]) => magasin.ecrire(cle, texte)) &&
    // a device that never read the account had no base, and gets none
    (base.length === 0 || ecrireBase(magasin, Object.fromEntries(base))) &&
    noterEnvoyes(magasin, cote.envoyes);
  const remis = remettre();
  magasin.ecrire(COTE + id, null);
  // in a full store they take the place of their copies
  if (!remis) remettre();
  noterCedees(id, magasin, perdues);
  magasin.signaler();
}

/**
 * Keeps the device in step with one user's row, until `terminer`. Operations run one after the other, also
 * across windows. At the start and after each return to the app, what the cloud got meanwhile is merged first.
 */
export function synchro(id: string, nuage: Nuage, magasin = MAGASIN, maintenant = Date.now) {
  /** How often the player has come to the app, its start included, and up to which time the cloud was merged. */
  let retours = 1;
  let rattrapes = 0;
  let terminee = false;
  /** How many unsaved texts have given way to the cloud's. */
  let cedes = 0;
  /** When the cloud last answered. */
  let repondu = 0;
  let file: Promise<unknown> = Promise.resolve();

  reprendre(id, magasin);

  const local = (cle: Cle) => magasin.lire(cle) ?? undefined;
  const lireBase = () => lireRecord<Textes>(magasin, BASE) ?? {};
  const lireEnvoyes = () => lireRecord<Envoyes>(magasin, ENVOYES) ?? {};
  const estBase = (cle: Cle, texte: string | undefined) => designe(lireBase()[cle], texte);
  const aEnvoye = (cle: Cle, texte: string | undefined) => estEnvoye(magasin, cle, texte);

  const proprietaire = () => lireRecord<Objet>(magasin, NOTE)?.id;
  // a full store may have refused the note
  const siens = [id, proprietaire()];

  async function demander<T>(reponse: Promise<T>): Promise<T> {
    const recu = await reponse;
    // another window can have ended the session without this one knowing yet
    if (terminee || !siens.includes(proprietaire())) throw new Error('the session has ended');
    repondu = maintenant();
    return recu;
  }

  function enFile<T>(operation: () => Promise<T>): Promise<T> {
    const suite = file.then(() =>
      magasin.seul(async () => {
        if (terminee) throw new Error('the session has ended');
        return operation();
      }),
    );
    file = suite.catch(() => {});
    return suite;
  }

  /** Makes the cloud's new text the base: what was sent in place of the old one can no longer arrive. */
  function rebaser(cle: Cle, texte: string): boolean {
    if (!ecrireBase(magasin, { ...lireBase(), [cle]: texte })) return false;
    const { [cle]: attendus, ...autres } = lireEnvoyes();
    if (attendus) noterEnvoyes(magasin, autres);
    return true;
  }

  /** Text and base move together or not at all: alone, the cloud's text would count as an edit. */
  function copier(cle: Cle, texte: string, nuage: string) {
    const avant = magasin.lire(cle);
    if (loger(magasin, cle, texte) && rebaser(cle, nuage)) return;
    magasin.ecrire(cle, avant);
    throw new Error('the store is full');
  }

  /** Whether the device's text tells nothing new against one that another device has saved since. */
  const depasse = (cle: Cle) => estBase(cle, local(cle)) || aEnvoye(cle, local(cle));

  /** What either side has decided of a season's reset since the last common state. */
  function lireRemise(texte: string | undefined): Remise {
    const ici = local(SAISON);
    const avant = texte !== ici && aEnvoye(SAISON, texte) ? texte : lireBase()[SAISON];
    // a device that has never read the account decides nothing for it
    return aUneBase(magasin) ? comparerRemises(avant, ici, texte) : SANS_REMISE;
  }

  /** The text with the changes of both sides; null where one must take the other's place. */
  function meler(cle: Cle, texte: string, garder: boolean, remise: Remise): Fusion | null {
    const [ici, base] = [local(cle), lireRecord<Textes>(magasin, BASE)];
    if (ici === undefined || !base || !PAR_ENTREES.includes(cle)) return null;
    const avants = [base[cle] || '{}', ...(lireEnvoyes()[cle] ?? [])];
    // what is condensed is still known by the text that it stands for
    const entiers = avants.map((avant) => [ici, texte].find((entier) => designe(avant, entier)) ?? avant);
    const [communs, mien, sien] = remise.suivre(cle, [entiers, ici, texte]);
    const fusion = fusionnerTextes(communs, mien, sien, garder);
    // the reset itself can take unsaved changes away
    const perdu = mien !== ici && fusion !== null && perdrait(magasin, cle, fusion.texte);
    return fusion && { ...fusion, cede: fusion.cede || perdu, perdu: fusion.perdu || perdu };
  }

  /**
   * Settles each of the cloud's texts with the device's. What both have changed is the cloud's after a return and
   * the device's at a save; a pull leaves the records with changes that were never sent. But whoever follows a
   * season's reset wins, at once. Tells if any was taken.
   */
  function prendre(nuages: Textes, pour: 'retour' | 'sauvegarde' | 'tirer'): boolean {
    const remise = lireRemise(nuages[SAISON]);

    function regler(cle: Cle, texte: string, nouveau: boolean): Fusion | null {
      const ici = local(cle);
      const entier = () => ({ texte, cede: !estBase(cle, ici), perdu: perdrait(magasin, cle, texte) });
      const { gagnant, recue } = DE_SAISON.includes(cle) ? remise : SANS_REMISE;
      if (!rattrapes && (!ici || ici === '{}')) return entier();
      if (!nouveau && !recue) return null;
      if (pour === 'tirer' && (texte === '' || !(recue || depasse(cle)))) return null;
      const garder = gagnant ? gagnant === 'ici' : pour !== 'retour';
      const prend = gagnant ? !garder : recue || pour === 'retour' || depasse(cle);
      return meler(cle, texte, garder, remise) ?? (prend ? entier() : null);
    }

    let pris = false;
    try {
      for (const cle of SYNC_KEYS) {
        const texte = nuages[cle];
        if (texte === undefined) continue;
        const ici = local(cle);
        const connu = estBase(cle, texte);
        const partage = !connu && (texte === ici || aEnvoye(cle, texte));
        if (partage) rebaser(cle, texte);
        const fusion = texte === ici ? null : regler(cle, texte, !connu && !partage);
        if (!fusion) continue;
        copier(cle, fusion.texte, texte);
        if (fusion.texte !== ici) pris = true;
        if (fusion.cede) cedes++;
        if (fusion.perdu) noterCedees(id, magasin, [cle]);
      }
    } finally {
      if (pris) magasin.signaler();
    }
    return pris;
  }

  /** Sends the device's texts in place of the row read at `lu`. Null when that row is no longer there. */
  async function envoyer(nuages: Textes, lu: string | null): Promise<Textes | null> {
    const textes = cliche(magasin);
    const inedites = SYNC_KEYS.filter((cle) => textes[cle] !== nuages[cle]);
    // the device's text has won these conflicts, however often the upload must be tried
    for (const cle of inedites) {
      const texte = nuages[cle];
      if (texte !== undefined && !estBase(cle, texte)) rebaser(cle, texte);
    }
    const avant = lireEnvoyes();
    const envoyes = { ...avant };
    for (const cle of inedites) {
      const texte = textes[cle];
      if (texte === undefined) continue;
      const trace = PAR_ENTREES.includes(cle) ? texte : condenser(texte);
      envoyes[cle] = [...new Set([...(avant[cle] ?? []), trace])];
    }
    // without room even for this, the texts are still safer in the cloud
    noterEnvoyes(magasin, envoyes);
    // a row that changes always changes its date
    const ms = maintenant();
    const date = new Date(lu !== null && Date.parse(lu) === ms ? ms + 1 : ms).toISOString();
    if (!(await demander(nuage.remplacer(textes, date, lu)))) {
      noterEnvoyes(magasin, avant);
      return null;
    }
    accorder(textes, date);
    return textes;
  }

  function accorder(textes: Textes, date: string) {
    if (ecrireBase(magasin, textes)) noterEnvoyes(magasin, {});
    loger(magasin, DATE, date);
  }

  /** Reads the row, settles it with the device and uploads, again when another device was faster. */
  async function accommoder(regler: (nuages: Textes, lu: string | null) => boolean): Promise<Textes> {
    for (let essai = 0; essai < ESSAIS; essai++) {
      const ligne = await demander(nuage.lire());
      const lu = ligne?.updated_at ?? null;
      const nuages = textesDuNuage(ligne?.data);
      if (regler(nuages, lu)) return cliche(magasin);
      const envoye = await envoyer(nuages, lu);
      if (envoye) return envoye;
    }
    throw new Error('the cloud copy changes too often');
  }

  /** Merges what the cloud got while the device was away. Tells whether there was anything. */
  async function fusionner(): Promise<boolean> {
    const retour = retours;
    let pris = false;
    if (rattrapes === retour) return pris;
    await accommoder((nuages, lu) => {
      pris = prendre(nuages, 'retour') || pris;
      // only an upload bars the way to one that may still be under way
      const envoyes = lireEnvoyes();
      const egal = SYNC_KEYS.every((cle) => local(cle) === nuages[cle] && !envoyes[cle]);
      if (egal) accorder(cliche(magasin), lu ?? new Date(maintenant()).toISOString());
      return egal;
    });
    rattrapes = retour;
    return pris;
  }

  /** Takes what is new in the cloud, but for the records with changes that were never sent. */
  async function tirer() {
    const ligne = await demander(nuage.lire());
    const nuages = textesDuNuage(ligne?.data);
    const pris = prendre(nuages, 'tirer');
    const reste = SYNC_KEYS.some(
      (cle) => nuages[cle] && nuages[cle] !== local(cle) && !estBase(cle, nuages[cle]),
    );
    if (ligne && !reste) loger(magasin, DATE, ligne.updated_at);
    return { pris, nuages };
  }

  return {
    id,
    /** Whether the first merge has succeeded. */
    fusionne: () => rattrapes > 0,
    repondu: () => repondu,
    fusionner: () => enFile(fusionner),

    /**
     * Uploads the device's texts and gives them. Takes the cloud's where this device has nothing new; `cede`
     * tells that an unsaved text gave way.
     */
    enregistrer: () =>
      enFile(async () => {
        const avant = cedes;
        await fusionner();
        const textes = await accommoder((nuages) => {
          // the player may have been away since it began
          prendre(nuages, rattrapes === retours ? 'sauvegarde' : 'retour');
          return false;
        });
        return { textes, cede: cedes > avant };
      }),

    /** Takes the cloud's texts, but for those that the device has not saved. Tells whether there were any. */
    tirer: () =>
      enFile(async () => {
        await fusionner();
        const { nuages } = await tirer();
        return SYNC_KEYS.some((cle) => nuages[cle] && local(cle) === nuages[cle]);
      }),

    /** Takes what another device saved since. Tells whether there was anything. */
    verifier: () =>
      enFile(async () => {
        if (!rattrapes) await fusionner();
        const retour = retours;
        const date = await demander(nuage.dater());
        // an earlier date is another device's too, whose clock runs behind
        const nouveau = date && Date.parse(date) !== Date.parse(magasin.lire(DATE) ?? '');
        if (nouveau) return rattrapes === retours ? (await tirer()).pris : fusionner();
        rattrapes = retour;
        return false;
      }),

    /** The player is back, which counts as a start: what the device shows may be long out of date. */
    revenir() {
      retours++;
    },

    /** Stops, in the middle of whatever runs: from now on the store may hold somebody else's records. */
    terminer() {
      terminee = true;
    },
  };
}

export type Synchro = ReturnType<typeof synchro>;
