// What the device holds of the player's records, and what it has seen of them in the cloud.

import { verrouiller } from '@/platform/verrou';
import { condenser, designe } from './condense';
import { analyser } from './lecture';
import { perd } from './perte';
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

export type Cle = (typeof SYNC_KEYS)[number];

/** Results, which the engine can compute again. The others hold what the player typed in. */
const CALCULEES: readonly Cle[] = [
  'df_reco_sim_v4_brasier',
  'df_reco_sim_v4_cascade',
  'df_reco_sim_v4_arbitre',
  'df_reco_restants_v1',
  'df_presentoir_v2',
];

/** The records whose entries are the player's own, each for itself: what two devices change in them is merged. */
export const PAR_ENTREES: readonly Cle[] = [
  'df_player_v1',
  'df_heirloom_v1',
  'df_research_v1',
  'df_progress_v1',
  'df_commandants_v1',
  'df_composeur_sauvegardes_v1',
];

export type Textes = Partial<Record<Cle, string>>;
type Envoyes = Partial<Record<Cle, string[]>>;
/**
 * A session's texts; `base` tells what the cloud is known to hold where that is something else: "" for nothing, and
 * null where it was never read.
 */
type Cote = { textes: Textes; base: Partial<Record<Cle, string | null>>; envoyes: Envoyes };

/** The date of the last row of which no text was left to settle. */
export const DATE = 'df_sync_at';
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

export type Magasin = {
  lire(cle: string): string | null;
  ecrire(cle: string, texte: string | null): boolean;
  signaler(): void;
  /** Runs an operation while no other window on this store runs one. */
  seul<T>(operation: () => Promise<T>): Promise<T>;
};

export const MAGASIN: Magasin = {
  lire: lireTexte,
  ecrire: tenterTexte,
  signaler,
  seul: (operation) => verrouiller('df_sync', operation),
};

export function lireRecord<T extends object>(magasin: Magasin, cle: string): T | null {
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

/** Whether the device holds a base: it was in step with the cloud once. */
export const aUneBase = (magasin = MAGASIN) => lireRecord(magasin, BASE) !== null;

export const lireBase = (magasin: Magasin): Textes => lireRecord(magasin, BASE) ?? {};

export const lireEnvoyes = (magasin: Magasin): Envoyes => lireRecord(magasin, ENVOYES) ?? {};

export const estBase = (magasin: Magasin, cle: Cle, texte: string | undefined) =>
  designe(lireBase(magasin)[cle], texte);

export const estEnvoye = (magasin: Magasin, cle: Cle, texte: string | undefined) =>
  lireEnvoyes(magasin)[cle]?.some((trace) => designe(trace, texte)) ?? false;

function clesInedites(magasin: Magasin): Cle[] {
  const [base, envoyes] = [lireBase(magasin), lireEnvoyes(magasin)];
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

/** Whether the player loses unsaved changes when this text takes a record's place. */
export function perdrait(magasin: Magasin, cle: Cle, texte: string | undefined): boolean {
  const ici = magasin.lire(cle);
  const base = lireBase(magasin)[cle];
  if (texte === undefined || !ici || designe(base, ici) || CALCULEES.includes(cle)) return false;
  const lire = (stocke = '') => analyser(stocke) ?? stocke;
  return perd(lire(base), lire(ici), lire(texte), estEnvoye(magasin, cle, ici));
}

const condenserTout = (textes: Textes): Textes =>
  Object.fromEntries(Object.entries(textes).map(([cle, texte]) => [cle, condenser(texte)]));

const ecrireBase = (magasin: Magasin, base: Textes) =>
  magasin.ecrire(BASE, JSON.stringify(base)) || magasin.ecrire(BASE, JSON.stringify(condenserTout(base)));

/** Writes a text; a full store gets the room that the base can spare. */
export function loger(magasin: Magasin, cle: string, texte: string): boolean {
  if (magasin.ecrire(cle, texte)) return true;
  const base = lireRecord<Textes>(magasin, BASE);
  if (base) magasin.ecrire(BASE, JSON.stringify(condenserTout(base)));
  return magasin.ecrire(cle, texte);
}

export function noterEnvoyes(magasin: Magasin, envoyes: Envoyes): boolean {
  const entiers = JSON.stringify(envoyes).padEnd(PLACE_ENVOYES);
  if (entiers.length <= PLACE_ENVOYES_MAX && magasin.ecrire(ENVOYES, entiers)) return true;
  const traces = Object.entries(envoyes).map(([cle, textes]) => [cle, textes.map(condenser)]);
  const condenses = JSON.stringify(Object.fromEntries(traces));
  return loger(magasin, ENVOYES, condenses.padEnd(PLACE_ENVOYES)) || magasin.ecrire(ENVOYES, condenses);
}

/** Makes the cloud's new text the base: what was sent in place of the old one can no longer arrive. */
export function rebaser(magasin: Magasin, cle: Cle, texte: string): boolean {
  if (!ecrireBase(magasin, { ...lireBase(magasin), [cle]: texte })) return false;
  const { [cle]: attendus, ...autres } = lireEnvoyes(magasin);
  if (attendus) noterEnvoyes(magasin, autres);
  return true;
}

/** Text and base move together or not at all: alone, the cloud's text would count as an edit. */
export function copier(magasin: Magasin, cle: Cle, texte: string, nuage: string) {
  const avant = magasin.lire(cle);
  if (loger(magasin, cle, texte) && rebaser(magasin, cle, nuage)) return;
  magasin.ecrire(cle, avant);
  throw new Error('the store is full');
}

/** The cloud holds exactly these texts. */
export function accorder(magasin: Magasin, textes: Textes, date: string) {
  if (ecrireBase(magasin, textes)) noterEnvoyes(magasin, {});
  loger(magasin, DATE, date);
}

export function noterCedees(id: string, magasin: Magasin, cles: readonly Cle[]) {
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
    envoyes: lireEnvoyes(magasin),
  };
  const aGarder = id !== undefined && inedites.some((cle) => textes[cle] !== undefined);
  const garde = !aGarder || magasin.ecrire(COTE + id, JSON.stringify(cote));
  for (const cle of [...SYNC_KEYS, DATE, BASE, ENVOYES]) magasin.ecrire(cle, null);
  // a full store has room again
  if (!garde) magasin.ecrire(COTE + id, JSON.stringify(cote));
  if (Object.values(textes).some((texte) => texte && texte !== '{}')) magasin.signaler();
}

/** Puts back what an earlier session of this user had not saved. */
export function reprendre(id: string, magasin: Magasin) {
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
