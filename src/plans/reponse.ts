import { liste, nombre, objet, texte } from '@/core/lecture';
import { type AllianceServeur, lireAlliance } from '@/servers/alliances';
import type { PlanBataille } from './modele';
import { nettoyerContenu } from './nettoyage';

/** A player's answer to the bot: "ok", "retard" or "non". Another word counts nowhere, yet isn't silence. */
export type PresencePlan = { nom: string; statut: string };

/** A plan, and what its viewer may do with it. */
export type ReponsePlan = {
  plan: PlanBataille;
  peutModifier: boolean;
  /** The viewer is its author. */
  mien: boolean;
  connecte: boolean;
  monAlliance: number | null;
  /** The viewer may publish for every alliance. */
  ambassadeur: boolean;
  botDispo: boolean;
  alliancesServeur: AllianceServeur[];
  presences: PresencePlan[];
  /** The save that the request asked about is in the plan, or was before others changed it. */
  stocke: boolean;
};

export function lireReponsePlan(valeur: unknown): ReponsePlan | null {
  if (!objet(valeur) || !objet(valeur.plan)) return null;
  const { plan } = valeur;
  return {
    plan: {
      ...nettoyerContenu(plan),
      alliances: liste(plan.alliances, nombre),
      serveur: nombre(plan.serveur),
      regne: nombre(plan.regne),
      auteur: texte(plan.auteur),
      updated: texte(plan.updated),
      parQui: texte(plan.parQui) || undefined,
    },
    peutModifier: valeur.peutModifier === true,
    mien: valeur.mien === true,
    connecte: valeur.connecte === true,
    monAlliance: nombre(valeur.monAlliance) || null,
    ambassadeur: valeur.ambassadeur === true,
    botDispo: valeur.botDispo === true,
    alliancesServeur: liste(valeur.alliancesServeur, lireAlliance),
    presences: liste(valeur.presences, (presence) =>
      objet(presence) ? { nom: texte(presence.nom), statut: texte(presence.statut) } : null,
    ),
    stocke: valeur.stocke === true,
  };
}
