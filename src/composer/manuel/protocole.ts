import { champs, nombre, objet, texte } from '@/core/lecture';
import type { CodeTroupe } from '@/data/troupes';

export const CASES = ['left', 'vanguard', 'right'] as const;
export type CaseArmee = (typeof CASES)[number];
export type Cases = Record<CaseArmee, string | null>;

/** Two strikes that differ by less count as equal. */
export const EGAL = 0.01;

type Frappe = { frappe: number; garde: number };

/** Best first: by strike, and by troops kept where the strikes are equal. */
export const parFrappe = (a: Frappe, b: Frappe) =>
  Math.abs(a.frappe / Math.max(b.frappe, 1e-9) - 1) < EGAL ? b.garde - a.garde : b.frappe - a.frappe;

/*
 * The service's answers, each as a pattern that gives both its type and its reader. A change of strike is a ratio
 * (0.05 is 5 % more); a change of troops kept is the difference of the two shares.
 */
const CASE = '' as CaseArmee;
const TROUPE = '' as CodeTroupe;
const ARMEE: Cases = { left: null, vanguard: null, right: null };
const ECARTS = { dFrappe: 0, dTenue: 0 };
/** `gain` is what the newcomers' abilities add to the strike of the followed dragons. */
const GAINS = { gain: 0, gainFrappe: 0, gainTenue: 0, note: 0 };
const BILAN = { frappe: 0, garde: 0, duels: 0, nDuels: 0, detruit: 0 };
const STAT = { total: 0, base: 0, etoiles: 0 };

const FICHE = {
  puissance: 0,
  troupes: 0,
  stats: { force: STAT, inst: STAT, intel: STAT, speed: STAT },
  etats: { apports: [''], besoins: [''] },
};

const AIDE = {
  suivis: [''],
  partenaires: [
    {
      id: '',
      case: CASE,
      ...GAINS,
      ...BILAN,
      parSuivi: [{ id: '', gain: 0 }],
      raisons: [{ effet: '', pour: '' }],
      complete: [''],
    },
  ],
  placement: [{ case: CASE, frappe: 0, garde: 0 }],
  troupes: [{ troop: TROUPE, frappe: 0 }],
  duos: [{ ids: ARMEE as Partial<Cases>, ...GAINS }],
};

const EVALUATION = {
  ajustement: {
    mesure: { ...BILAN, vitesse: 0, note: 0, tuile: 0, chasse: 0, tient: 0, kills: [0] },
    troupes: [{ troop: TROUPE, ...ECARTS, verts: 0, rouges: 0, gagnes: 0, n: 0, bonusAtt: 0, bonusDef: 0 }],
    variantes: [{ armee: ARMEE, actuelle: false, ...ECARTS }],
    echanges: [{ sort: '', entre: '', case: CASE, ...ECARTS, raisons: [{ de: '', effet: '', pour: '' }] }],
  },
  pourquoi: [
    {
      etat: '',
      pour: '',
      effet: 0,
      sources: [{ de: '', chance: 0, cibles: 0, duree: 0, manches: [0], seul: 0 }],
    },
  ],
  /** `habitude` counts from 1. */
  capacites: [
    {
      id: '',
      type: '' as 'ordre' | 'avantGarde' | 'habitude',
      habitude: 0,
      frappe: 0,
      tenue: 0,
      chance: 0,
      manches: [0],
    },
  ],
};

const LIGNES = [{ noeud: '', actuel: 0, max: 0, ...ECARTS }];

/** `habitude` counts from 0. */
const HABITUDE = { id: '', habitude: 0, rang: 0, gain: 0, tenue: 0 };

export type FicheAssistant = typeof FICHE;
export type AideAssistant = typeof AIDE;
export type PartenaireAide = AideAssistant['partenaires'][number];
export type EvaluationArmee = typeof EVALUATION;
export type MesureArmee = EvaluationArmee['ajustement']['mesure'];
export type TroupeEvaluee = EvaluationArmee['ajustement']['troupes'][number];
export type CapaciteArmee = EvaluationArmee['capacites'][number];
export type AmeliorationTroupe = { lignes: typeof LIGNES; toutes?: { dFrappe: number } };
export type HabitudeConseillee = typeof HABITUDE;

/** The value in the shape of its pattern; null in a pattern stands for a text or nothing. */
function mouler<T>(moule: T, valeur: unknown): T {
  if (moule === null) return (texte(valeur) || null) as T;
  if (Array.isArray(moule))
    return (Array.isArray(valeur) ? valeur.map((item) => mouler(moule[0], item)) : []) as T;
  if (objet(moule))
    return Object.fromEntries(
      Object.entries(moule).map(([cle, sien]) => [cle, mouler(sien, champs(valeur)[cle])]),
    ) as T;
  return (
    typeof moule === 'number' ? nombre(valeur) : typeof moule === 'string' ? texte(valeur) : valeur === true
  ) as T;
}

export const lireCases = (valeur: unknown) => mouler(ARMEE, valeur);

export const lireFiches = (valeur: unknown): Record<string, FicheAssistant> =>
  Object.fromEntries(Object.entries(champs(valeur)).map(([id, fiche]) => [id, mouler(FICHE, fiche)]));

export const lireAide = (valeur: unknown) => (objet(valeur) ? mouler(AIDE, valeur) : null);

export const lireEvaluation = (valeur: unknown) =>
  objet(champs(valeur).ajustement) ? mouler(EVALUATION, valeur) : null;

export const lireHabitudes = (valeur: unknown) => mouler([HABITUDE], valeur);

export function lireAmelioration(valeur: unknown): AmeliorationTroupe | null {
  if (!objet(valeur)) return null;
  const toutes = objet(valeur.toutes) ? { dFrappe: nombre(valeur.toutes.dFrappe) } : undefined;
  return { lignes: mouler(LIGNES, valeur.lignes), toutes };
}
