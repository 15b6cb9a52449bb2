import { champs, objets, parmi, texte } from '@/core/lecture';
import { estInedit } from '@/core/registre';
import { ecrireTexte, lireJson } from '@/core/store';
import { CODES_TROUPE, type CodeTroupe } from '@/data/troupes';
import { lireConnus } from './lignes';
import {
  type AmeliorationTroupe,
  CASES,
  type Cases,
  type EvaluationArmee,
  type HabitudeConseillee,
  lireAmelioration,
  lireEvaluation,
  lireHabitudes,
} from './protocole';

const CLE = 'df_composeur_sauvegardes_v1';
const SAUVEGARDES_MAX = 40;

/** A lineup with all that the assistant said of it. It follows the account. */
export type SauvegardeComposeur = {
  cle: string;
  le: string;
  armee: Cases;
  troupe: CodeTroupe;
  niveau50: boolean;
  aj: EvaluationArmee;
  habs: HabitudeConseillee[] | null;
  amelio: Partial<Record<CodeTroupe, AmeliorationTroupe>>;
};

export const cleDe = (armee: Cases, troupe: CodeTroupe, niveau50: boolean) =>
  JSON.stringify([...CASES.map((place) => armee[place]), troupe, niveau50]);

/** The what-ifs that have an answer. */
export const reglees = (amelio: unknown): SauvegardeComposeur['amelio'] =>
  Object.fromEntries(
    CODES_TROUPE.map((code) => [code, lireAmelioration(champs(amelio)[code])]).filter(([, lue]) => lue),
  );

export const lireSauvegardes = (): SauvegardeComposeur[] =>
  objets(lireJson<unknown>(CLE, []), (lue) => {
    const aj = lireEvaluation(lue.aj);
    const troupe = parmi(CODES_TROUPE, lue.troupe);
    if (!aj || !troupe) return null;
    const habs = lue.habs ? lireHabitudes(lue.habs) : null;
    return {
      cle: texte(lue.cle),
      le: texte(lue.le),
      armee: lireConnus(lue.armee),
      troupe,
      niveau50: lue.niveau50 === true,
      aj,
      habs,
      amelio: reglees(lue.amelio),
    };
  });

/** Whether the account has them as they stand here. */
export const enLigne = () => !estInedit(CLE);

/**
 * Removes a composition, and puts its new content first. The others stay as stored, whichever version wrote them:
 * where two devices have saved more than the maximum together, a new one still drops only the oldest.
 */
export function remplacerSauvegarde(cle: string, neuve?: SauvegardeComposeur) {
  const stockees = objets(lireJson<unknown>(CLE, []), (item) => item);
  const autres = stockees.filter((autre) => autre.cle !== cle);
  const place = Math.max(SAUVEGARDES_MAX, stockees.length);
  return ecrireTexte(CLE, JSON.stringify((neuve ? [neuve, ...autres] : autres).slice(0, place)));
}
