import { inconnue, lireTache, type TacheMoteur } from './taches';

/** What a job's loop is handed, so that a test runs it in no time. */
export type Liaison = {
  /** Sends a request to the engine and gives its answer, or null. */
  envoyer: (corps: unknown) => Promise<unknown>;
  /** Lasts at least this long; for a screen's job, until the player looks at it. */
  pause: (ms: number) => Promise<void>;
  /** False once nobody waits for this run any more: it then ends without a word. */
  estCourant: () => boolean;
};

export const PAS = 3000;

/** What follows an answer: the end, or a rest and then a request. */
export type Verdict<Fin> =
  | { fin: Fin }
  | {
      repos: number;
      /** The job's id is of no more use. */
      oublier?: boolean;
      /** Whether the whole request goes again; by default when there is no job to ask about. */
      soumettre?: boolean;
    };

type Conduite<Fin> = {
  /** The job to take up again, in place of a first submission. */
  reprise?: string;
  demande: () => unknown;
  /** Given each answer, and the job's id as far as it is known. */
  juger: (tache: TacheMoteur, id: string) => Verdict<Fin>;
  /** How many requests may follow the first. */
  relancesMax: number;
};

/** The loop of every job of the engine: submits it and asks about it. Each caller judges the answers its own way. */
export async function suivre<Fin>(
  { envoyer, pause, estCourant }: Liaison,
  { reprise = '', demande, juger, relancesMax }: Conduite<Fin>,
): Promise<Fin | 'abandon' | 'remplace'> {
  let id = reprise;
  let soumettre = !id;
  for (let demandes = 0; demandes <= relancesMax; demandes++) {
    const tache = lireTache(await envoyer(soumettre ? demande() : { id }));
    if (!estCourant()) return 'remplace';
    id = tache.id || id;
    const verdict = juger(tache, id);
    if ('fin' in verdict) return verdict.fin;
    if (verdict.oublier) id = '';
    soumettre = verdict.soumettre ?? !id;
    if (verdict.repos > 0) await pause(verdict.repos);
    if (!estCourant()) return 'remplace';
  }
  return 'abandon';
}

const REPOS = 2000;
/** A job that nothing is heard of this often is submitted again. */
const MUETTES_MAX = 5;

/**
 * Judges the answers that end nothing, for a job that holds on through lost answers and updates of the engine,
 * with ever longer rests.
 */
export function insister(avancer: (tache: TacheMoteur) => void, relancer = () => {}) {
  let muettes = 0;
  return (tache: TacheMoteur, id: string): Verdict<never> => {
    const echec = tache.etat === 'echec';
    if (id && tache.indisponible && !echec) {
      muettes++;
      return { repos: Math.min(10_000, REPOS * muettes), oublier: muettes >= MUETTES_MAX, soumettre: false };
    }
    if (tache.indisponible || echec || inconnue(tache)) {
      muettes++;
      relancer();
      // asked about again, the job that failed would count twice
      return { repos: Math.min(15_000, REPOS * muettes), oublier: echec, soumettre: true };
    }
    muettes = 0;
    avancer(tache);
    return { repos: PAS };
  };
}
