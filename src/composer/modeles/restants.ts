import { liste, objet, texte } from '@/core/lecture';
import type { Fosse } from '@/core/player';
import { ecrireTexte, lireJson } from '@/core/store';
import { ARMEES_MAX } from '@/data/limites';
import { type ArmeeResultat, lireArmee } from '../armees';
import { type Liaison, PAS, suivre } from '../suivi';
import { inconnue } from '../taches';
import type { DemandeMoteur } from './calcul';

/** The last armies composed from the dragons that the main armies leave. */
export const CLE_RESTANTS = 'df_reco_restants_v1';

export type ResultatRestants = {
  /** The main armies' dragons, and the settings, that it was computed for. */
  base: string;
  sig: string;
  armies: ArmeeResultat[];
};

export function lireGarde(): ResultatRestants | null {
  const valeur = lireJson<unknown>(CLE_RESTANTS, null);
  if (!objet(valeur) || !Array.isArray(valeur.armies)) return null;
  return {
    base: texte(valeur.base),
    sig: texte(valeur.sig),
    armies: liste(valeur.armies, lireArmee),
  };
}

export const ecrireGarde = (resultat: ResultatRestants) =>
  ecrireTexte(CLE_RESTANTS, JSON.stringify(resultat));

/** What the main armies leave: how many dragons, and for how many armies. */
export function reste(fosse: Fosse, principales: readonly ArmeeResultat[]) {
  const pris = new Set(principales.flatMap(({ dragons }) => dragons.map(({ d }) => d.id)));
  const n = Object.entries(fosse).filter(([id, dragon]) => dragon?.owned && !pris.has(id)).length;
  return {
    n,
    k: Math.min(ARMEES_MAX, Math.floor(n / 3)),
    // sorted by code units, on every device alike
    base: [...pris].sort().join(),
    /** The dragons of the main armies that the player still has. */
    pris: [...pris].filter((id) => fosse[id]?.owned),
    /** The roster without the dragons of the main armies. */
    libres: Object.fromEntries(
      Object.entries(fosse).map(([id, dragon]) => [id, pris.has(id) ? { ...dragon, owned: false } : dragon]),
    ),
  };
}

export const signatureRestants = ({
  objective,
  capitales,
  niveau50,
}: Pick<DemandeMoteur, 'objective' | 'capitales' | 'niveau50'>) =>
  JSON.stringify({ objective, capitales, niveau50 });

export type AvancementRestants = { place: number; fait: number; total: number };

const DEMANDES_MAX = 1500;
const MUETTES_MAX = 20;
/** A job that the engine has forgotten this often is submitted again. */
const OUBLIS_MAX = 3;

type Prises = Liaison & { avancer: (avance: AvancementRestants) => void };

/** Composes the armies of the request; null when the engine can't, or nobody waits for them any more. */
export async function composerRestants(
  demande: DemandeMoteur,
  { avancer, ...liaison }: Prises,
): Promise<ArmeeResultat[] | null> {
  let muettes = 0;
  let oublis = 0;
  const fin = await suivre<ArmeeResultat[] | null>(liaison, {
    demande: () => demande,
    relancesMax: DEMANDES_MAX - 1,
    juger(tache) {
      if (tache.etat === 'echec') return { fin: null };
      if (tache.etat === 'prete' && tache.resultat) return { fin: tache.resultat.armies };
      muettes = tache.indisponible ? muettes + 1 : 0;
      if (muettes > MUETTES_MAX) return { fin: null };
      oublis = !tache.indisponible && inconnue(tache) ? oublis + 1 : 0;
      if (tache.etat === 'attente' || tache.etat === 'calcul') {
        const { fait, total, position } = tache;
        avancer({ place: tache.etat === 'attente' ? position : 0, fait, total });
      }
      return { repos: PAS, oublier: oublis === OUBLIS_MAX };
    },
  });
  return typeof fin === 'string' ? null : fin;
}
