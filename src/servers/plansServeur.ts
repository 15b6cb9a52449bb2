import { liste, nombre, objet, texte } from '@/core/lecture';
import { FACTIONS } from '@/data/factions';
import { type AllianceServeur, lireAlliance } from './alliances';
import { instant } from './serveur';

export type ResumePlan = {
  id: string;
  title: string;
  at: string | null;
  alliances: number[];
  mien: boolean;
  auteur: string;
};

/** The viewer's place on a server, its alliances, and the plans that the viewer may see. */
export type PlansServeur = {
  membre: boolean;
  /** `ok` once a leader has accepted it. */
  adhesion: { id: number; ok: boolean } | null;
  /** Of their alliance's leadership team. */
  dirigeant: boolean;
  /** The services have a chat bot. */
  botDispo: boolean;
  alliances: AllianceServeur[];
  plans: ResumePlan[];
};

export type DemandeAdhesion = { user: string; pseudo: string; alliance: number };

const lirePlan = (plan: unknown): ResumePlan | null =>
  objet(plan) && texte(plan.id)
    ? {
        id: texte(plan.id),
        title: texte(plan.title),
        at: instant(plan.at),
        alliances: liste(plan.alliances, nombre),
        mien: plan.mien === true,
        auteur: texte(plan.auteur),
      }
    : null;

export function lirePlansServeur(valeur: unknown): PlansServeur | null {
  if (!objet(valeur)) return null;
  const { adhesion } = valeur;
  return {
    membre: valeur.membre === true,
    adhesion: objet(adhesion) ? { id: nombre(adhesion.id), ok: adhesion.ok === true } : null,
    dirigeant: valeur.dirigeant === true,
    botDispo: valeur.botDispo !== false,
    alliances: liste(valeur.alliances, lireAlliance),
    plans: liste(valeur.plans, lirePlan),
  };
}

const lireDemande = (demande: unknown): DemandeAdhesion | null =>
  objet(demande)
    ? { user: texte(demande.user), pseudo: texte(demande.pseudo), alliance: nombre(demande.alliance) }
    : null;

export const lireDemandes = (valeur: unknown) => (objet(valeur) ? liste(valeur.demandes, lireDemande) : null);

export const monAlliance = ({ adhesion, alliances }: PlansServeur) =>
  alliances.find(({ id }) => id === adhesion?.id);

const DUREE_BATAILLE = 6 * 3_600_000;

export const estPasse = ({ at }: Pick<ResumePlan, 'at'>, maintenant: number) =>
  at !== null && Date.parse(at) < maintenant - DUREE_BATAILLE;

/** Those that bear their tag: a former one only shows on plans that name it. */
export const alliancesActuelles = ({ alliances }: Pick<PlansServeur, 'alliances'>) =>
  alliances.filter(({ ancienne }) => !ancienne);

/** In the reign's order, then those of no faction of it (`faction` absent). No group is empty. */
export function parFaction(alliances: readonly AllianceServeur[], regne: number | null) {
  const factions = FACTIONS[regne ?? 0] ?? [];
  return [...factions, undefined]
    .map((faction) => ({
      faction,
      alliances: alliances.filter((a) => factions.find(({ id }) => id === a.faction) === faction),
    }))
    .filter((groupe) => groupe.alliances.length > 0);
}
