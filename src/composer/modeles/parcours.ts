import { nombre, objet, texte } from '@/core/lecture';
import { MODELES, type Modele } from '../modele';
import { lireTache, type TacheMoteur } from '../taches';

/** What a result was computed with, besides the model. */
export type ReglagesMoteur = { moteur: string; nArmies: number; capitales: string[]; niveau50: boolean };

/** One model of a journey. Its state can also be "saute" (left for later) or "annule". */
export type ModeleParcours = TacheMoteur & {
  /** Waits in the engine's queue. */
  file: boolean;
  /** When its computation started, in ms. */
  debut: number;
};

/** The service composes the three models in turn, whether the app is open or not. */
export type ParcoursMoteur = {
  id: string;
  etat: 'encours' | 'fini' | 'annule';
  modeles: Partial<Record<Modele, ModeleParcours>>;
  /** As this or another device sent them. */
  reglages: ReglagesMoteur | null;
  compte: string;
  /** An e-mail will be sent at the end; it has been. */
  mail: boolean;
  mailEnvoye: boolean;
};

function lireModele(valeur: unknown): ModeleParcours | null {
  const tache = lireTache(valeur);
  return tache && objet(valeur)
    ? { ...tache, file: valeur.file === true, debut: nombre(valeur.debut) }
    : null;
}

function lireReglages(valeur: unknown): ReglagesMoteur | null {
  if (!objet(valeur)) return null;
  return {
    moteur: texte(valeur.moteur),
    nArmies: nombre(valeur.nArmies),
    capitales: Array.isArray(valeur.capitales) ? valeur.capitales.map(String) : [],
    niveau50: valeur.niveau50 === true,
  };
}

/** The journey of an answer; null when the account has none or the service can't tell. */
export function lireParcours(reponse: unknown): ParcoursMoteur | null {
  if (!objet(reponse) || reponse.aucun || reponse.indisponible) return null;
  const id = texte(reponse.id);
  const { etat } = reponse;
  if (!id || (etat !== 'encours' && etat !== 'fini' && etat !== 'annule')) return null;
  const modeles = objet(reponse.modeles) ? reponse.modeles : {};
  return {
    id,
    etat,
    modeles: Object.fromEntries(
      MODELES.flatMap((modele) => {
        const entree = lireModele(modeles[modele]);
        return entree ? [[modele, entree]] : [];
      }),
    ),
    reglages: lireReglages(reponse.reglages),
    compte: texte(reponse.compte),
    mail: reponse.mail === true,
    mailEnvoye: reponse.mailEnvoye === true,
  };
}

/** The id of the journey of an answer: "" when the account has none, undefined when the service can't tell. */
export const idDuParcours = (reponse: unknown) =>
  objet(reponse) && reponse.aucun ? '' : lireParcours(reponse)?.id;

/** What the tracker says about a model. */
export type EtatSuivi = 'attente' | 'file' | 'encours' | 'fait' | 'saute' | 'echec' | 'annule';
export type Suivi = Record<Modele, EtatSuivi>;

const ETATS = new Map<string, EtatSuivi>([
  ['prete', 'fait'],
  ['calcul', 'encours'],
  ['saute', 'saute'],
  ['echec', 'echec'],
  ['annule', 'annule'],
]);

function etatSuivi(entree?: ModeleParcours): EtatSuivi {
  if (entree?.etat === 'attente' && entree.file) return 'file';
  return ETATS.get(entree?.etat ?? '') ?? 'attente';
}

export const suiviDe = ({ modeles }: Pick<ParcoursMoteur, 'modeles'>) =>
  Object.fromEntries(MODELES.map((modele) => [modele, etatSuivi(modeles[modele])])) as Suivi;
