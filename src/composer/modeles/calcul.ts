import type { ResultatMoteur } from '../armees';
import type { DonneesJoueur } from '../instantane';
import type { Modele } from '../modele';
import { type AvancementCalcul, etapesDe, inconnue, lireTache, type TacheMoteur } from '../taches';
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

const PAS = 3000;
const REPOS = 2000;
const ECHECS_MAX = 2;
/** A job that nothing is heard of this often is submitted again. */
const MUETTES_MAX = 5;
const DEMANDES_MAX = 1200;

type Prises = {
  /** Sends a request to the engine and gives its answer, or null. */
  envoyer: (corps: unknown) => Promise<unknown>;
  /** Lasts at least this long, and until the player looks at the screen. */
  pause: (ms: number) => Promise<void>;
  /** False once nobody waits for this run any more: it then ends without a word. */
  estCourant: () => boolean;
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
  { envoyer, pause, estCourant, avancer, maintenant = Date.now }: Prises,
): Promise<Issue> {
  const modele = demande.objective;
  let id = '';
  let muettes = 0;
  let echecs = 0;

  async function soumettre() {
    const tache = lireTache(await envoyer(demande));
    id = tache.id || id;
    return tache;
  }
  const interroger = async () => lireTache(await envoyer({ id }));

  let tache = await soumettre();
  for (let demandes = 0; demandes < DEMANDES_MAX; demandes++) {
    if (!estCourant()) return { fin: 'remplace' };
    if (tache.etat === 'prete' && tache.resultat) return { fin: 'prete', resultat: tache.resultat };
    if (tache.etat === 'echec') {
      echecs++;
      if (echecs === ECHECS_MAX) return { fin: 'echec' };
      // asked about again, the job that failed would count twice
      id = '';
    }

    let suite = interroger;
    let repos = PAS;
    if (id && tache.indisponible) {
      muettes++;
      if (muettes >= MUETTES_MAX) id = '';
      repos = Math.min(10_000, REPOS * muettes);
    } else if (tache.indisponible || tache.etat === 'echec' || inconnue(tache)) {
      muettes++;
      suite = soumettre;
      repos = Math.min(15_000, REPOS * muettes);
      avancer({ done: 0, total: 0, step: 1, steps: etapesDe(modele), since: maintenant(), reprise: true });
    } else {
      muettes = 0;
      id = tache.id || id;
      if (!id) suite = soumettre;
      avancer(avancementDe(tache, modele));
    }
    await pause(repos);
    if (!estCourant()) return { fin: 'remplace' };
    tache = await suite();
  }
  return { fin: estCourant() ? 'abandon' : 'remplace' };
}
