import { champs, liste, nombre, type Objet, objet, texte } from '@/core/lecture';
import { ecrireTexte, lireJson, tenterTexte } from '@/core/store';

export const HISTORIQUE = 'df_presentoir_v2';
export const TRAVAIL = 'df_presentoir_travail';

const ANCIENNES_MAX = 10;
/** Three days. */
const AGE_MAX = 259_200_000;

export type CreationPresentoir = {
  /** In ms. */
  date: number;
  /** Of what it was made from: see `signer`. */
  sig: string;
  niveau50: boolean;
  /**
   * The report as the engine gave it, with the id of its job as `tache`, and as `forces` those that it was made from:
   * the service's table has no other place for them.
   */
  presentoir: Objet;
};

export type HistoriquePresentoir = {
  courant: CreationPresentoir | null;
  /** The earlier ones, newest first. */
  historique: CreationPresentoir[];
};

export function lireCreation(valeur: unknown): CreationPresentoir | null {
  const { date, sig, niveau50, presentoir } = champs(valeur);
  return objet(presentoir) ? { date: nombre(date), sig: texte(sig), niveau50: !!niveau50, presentoir } : null;
}

export function lireCreations(): HistoriquePresentoir {
  const { courant, historique } = champs(lireJson<unknown>(HISTORIQUE, null));
  if (!Array.isArray(historique)) return { courant: null, historique: [] };
  return { courant: lireCreation(courant), historique: liste(historique, lireCreation) };
}

/**
 * Makes a creation the current one, unless its job's result is there already: it can come from the job, from the
 * service's table and from another device. In a full store the oldest ones make room.
 */
export function ajouter(creation: CreationPresentoir): { creations: HistoriquePresentoir; ecrit: boolean } {
  const avant = lireCreations();
  const toutes = avant.courant ? [avant.courant, ...avant.historique] : avant.historique;
  const { tache } = creation.presentoir;
  if (tache && toutes.some(({ presentoir }) => presentoir.tache === tache))
    return { creations: avant, ecrit: true };

  const avec = (anciennes: number) => ({ courant: creation, historique: toutes.slice(0, anciennes) });
  for (let anciennes = Math.min(toutes.length, ANCIENNES_MAX); anciennes >= 0; anciennes--) {
    const ecrire = anciennes > 0 ? tenterTexte : ecrireTexte;
    if (ecrire(HISTORIQUE, JSON.stringify(avec(anciennes))))
      return { creations: avec(anciennes), ecrit: true };
  }
  return { creations: avec(ANCIENNES_MAX), ecrit: false };
}

/** A job that was submitted and whose result isn't stored yet. It stays on the device. */
export type TravailPresentoir = {
  id: string;
  /** As it was submitted. */
  sig: string;
  forces: string;
  /** When it was last taken up, in ms. */
  date: number;
  compte: string;
};

/** The pending job, unless it is too old or another player's. */
export function lireTravail(compte: string, maintenant: number): TravailPresentoir | null {
  const lu = champs(lireJson<unknown>(TRAVAIL, null));
  const travail = {
    id: texte(lu.id),
    sig: texte(lu.sig),
    forces: texte(lu.forces),
    date: nombre(lu.date),
    compte: texte(lu.compte) || compte,
  };
  return travail.id && travail.compte === compte && maintenant - travail.date < AGE_MAX ? travail : null;
}

export const noter = (travail: TravailPresentoir) => tenterTexte(TRAVAIL, JSON.stringify(travail));

/** Forgets this job, and no other. */
export function oublier(id: string) {
  if (champs(lireJson<unknown>(TRAVAIL, null)).id === id) tenterTexte(TRAVAIL, null);
}
