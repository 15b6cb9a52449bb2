import { analyser, champs, nombre, objet, texte } from '@/core/lecture';
import { ecrireTexte, lireJson } from '@/core/store';
import type { Cle } from '@/i18n/catalogues';
import { lireResultat, type ResultatMoteur } from '../armees';
import { cleResultat, MODELES, type Modele } from '../modele';
import type { ReglagesMoteur } from './parcours';

/** The last result of a model, as the store keeps it. */
export type ResultatModele = {
  /** `signature` of the settings it was computed with. */
  sig: string;
  /** `empreinte` of the record it was computed from. */
  compte: string;
  /**
   * The account's last journey when it was composed, its own included: "" for none, absent when unknown. It
   * tells every device which of the two is newer, whatever their clocks say.
   */
  apres?: string;
} & ResultatMoteur;

export function lireCache(modele: Modele): ResultatModele | null {
  const valeur = lireJson<unknown>(cleResultat(modele), null);
  const resultat = lireResultat(valeur);
  if (!resultat || !objet(valeur)) return null;
  const apres = typeof valeur.apres === 'string' ? valeur.apres : undefined;
  return { sig: texte(valeur.sig), compte: texte(valeur.compte), ...resultat, apres };
}

export type Caches = Record<Modele, ResultatModele | null>;

export const lireCaches = () =>
  Object.fromEntries(MODELES.map((modele) => [modele, lireCache(modele)])) as Caches;

/** Tells whether the store took it. */
export const ecrireCache = (modele: Modele, { sig, compte, armies, benched, picks, apres }: ResultatModele) =>
  ecrireTexte(cleResultat(modele), JSON.stringify({ sig, compte, armies, benched, picks, apres }));

/** The models whose results this device has taken from a journey: they don't replace later ones any more. */
export type Pris = { id: string; modeles: readonly Modele[] };

const PRIS = 'df_parcours_pris';

export function lirePris(): Pris {
  const { id, modeles } = champs(lireJson<unknown>(PRIS, null));
  return { id: texte(id), modeles: MODELES.filter((m) => Array.isArray(modeles) && modeles.includes(m)) };
}

export const ecrirePris = (pris: Pris) => ecrireTexte(PRIS, JSON.stringify(pris));

/** Compared as text and shared with other devices: the order of the keys is part of it. */
export const signature = (
  { moteur, nArmies, capitales, niveau50 }: ReglagesMoteur,
  objective: Modele,
): string => JSON.stringify({ moteur, nArmies, objective, capitales, niveau50 });

/** Whether two signatures stand for the same settings, whatever the engine's version. */
export function memesReglages(a: string, b: string): boolean {
  const [x, y] = [analyser(a), analyser(b)];
  return (
    objet(x) &&
    objet(y) &&
    x.nArmies === y.nArmies &&
    x.objective === y.objective &&
    Boolean(x.niveau50) === Boolean(y.niveau50) &&
    JSON.stringify(x.capitales ?? []) === JSON.stringify(y.capitales ?? [])
  );
}

/** The number of armies that a signature asks for; 0 when it can't be read. */
export const armeesDemandees = (sig: string) => nombre(champs(analyser(sig)).nArmies);

/** What a result would be compared with if it were computed now. */
export type Present = {
  sig: string;
  compte: string;
  /** The engine's version comes from the service. */
  sur: boolean;
};

export const memeSig = (sig: string, present: Pick<Present, 'sig' | 'sur'>) =>
  present.sur ? sig === present.sig : memesReglages(sig, present.sig);

export type Peremption = 'reglages' | 'moteur' | 'compte';

export const TEXTE_PEREMPTION = {
  reglages: 'reco.state.staleReglages',
  moteur: 'reco.state.staleMoteur',
  compte: 'reco.state.stale',
} as const satisfies Record<Peremption, Cle>;

/** Of the kept result of a model. */
export type EtatModele = 'none' | 'ready' | 'stale';

/** Why a result is out of date; false while it is fresh. */
export function fraicheur(
  { sig, compte }: Pick<ResultatModele, 'sig' | 'compte'>,
  present: Present,
): Peremption | false {
  if (!memesReglages(sig, present.sig)) return 'reglages';
  if (present.sur && sig !== present.sig) return 'moteur';
  return compte !== present.compte && 'compte';
}
