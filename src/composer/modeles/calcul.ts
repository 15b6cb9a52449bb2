import type { ResultatMoteur } from '../armees';
import type { DonneesJoueur } from '../instantane';
import type { Modele } from '../modele';
import { insister, type Liaison, suivre } from '../suivi';
import { type AvancementCalcul, etapesDe, type TacheMoteur } from '../taches';
import type { ReglagesMoteur } from './parcours';

/** Asks the engine for armies. */
export type DemandeMoteur = DonneesJoueur & {
  objective: Modele;
  capitales: string[];
  /** How many armies, 1 to 5. */
  k: number;
  /** The engine's version that the app knows, or "". */
  version: string;
  /** As if every dragon were level 50. */
  niveau50: boolean;
  /** Dragons that serve in other armies: the engine still sizes its opponents by them. */
  pris?: string[];
};

export const demander = (
  { data, research, heirloom }: DonneesJoueur,
  objective: Modele,
  { capitales, nArmies, moteur, niveau50 }: ReglagesMoteur,
): DemandeMoteur => ({
  data,
  research,
  heirloom,
  objective,
  capitales,
  k: nArmies,
  version: moteur,
  niveau50,
});

const ECHECS_MAX = 2;
const DEMANDES_MAX = 1200;

type Prises = Liaison & {
  avancer: (avance: Partial<AvancementCalcul>) => void;
  maintenant?: () => number;
};

type Issue = { fin: 'prete'; resultat: ResultatMoteur } | { fin: 'echec' | 'abandon' | 'remplace' };

export const avancementDe = (tache: TacheMoteur, modele: Modele): AvancementCalcul => ({
  done: tache.fait,
  total: tache.total,
  step: tache.etape,
  steps: etapesDe(modele, tache.etapes),
  attente: tache.secondes,
  place: tache.etat === 'attente' ? tache.position : 0,
  reprise: false,
});

/** Has the engine compose armies, and follows the job through lost answers and updates of the engine. */
export async function calculer(
  demande: DemandeMoteur,
  { avancer, maintenant = Date.now, ...liaison }: Prises,
): Promise<Issue> {
  const modele = demande.objective;
  let echecs = 0;
  const poursuivre = insister(
    (tache) => avancer(avancementDe(tache, modele)),
    () =>
      avancer({ done: 0, total: 0, step: 1, steps: etapesDe(modele), since: maintenant(), reprise: true }),
  );
  const fin = await suivre<ResultatMoteur | 'echec'>(liaison, {
    demande: () => demande,
    relancesMax: DEMANDES_MAX,
    juger(tache, id) {
      if (tache.etat === 'prete' && tache.resultat) return { fin: tache.resultat };
      if (tache.etat === 'echec') echecs++;
      return echecs === ECHECS_MAX ? { fin: 'echec' } : poursuivre(tache, id);
    },
  });
  return typeof fin === 'string' ? { fin } : { fin: 'prete', resultat: fin };
}
