import { createHash, randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { appelant, creerEnCours } from '../tours';
import { type Commande, creerOuvriers } from './ouvriers';
import type { Avance, Ordre, Travail } from './travailleur';

type Etat =
  { etat: 'attente' } | ({ etat: 'calcul' } & Avance) | { etat: 'prete'; vue: string } | { etat: 'echec' };

/** As a player's app reads a job. */
export type Vue = { id: string } & (
  | Exclude<Etat, { etat: 'prete' | 'attente' }>
  | ({ etat: 'attente' } & Partial<ReturnType<typeof ouvriers.attente>>)
  | { etat: 'prete'; resultat: unknown }
);

/** A player's job: it runs whether anyone asks about it or not. */
export type Tache = {
  id: string;
  compte: string;
  /** The request's digest: the same one sent twice, after a lost answer, is the same job. */
  empreinte: string;
  /** Its latest state in each step so far, and how many of them show: a test may hold jobs back. */
  etats: Etat[];
  visibles: number;
  /** When the engine took it up, in milliseconds. */
  debut?: number;
  /** Until the job ends: what is kept of it afterwards is read, never played again. */
  commande?: Commande;
  /** Its account has had so many others done since that nobody asks for it any more. */
  depassee?: true;
};

/** In seconds: a process that has said nothing of a job or a journey for so long is taken for dead. */
export const BAIL = 30;

const OUVRIERS = 4;
/** What one account may have the engine do at a time. */
const EN_COURS_MAX = 3;
/** How many ended jobs an account finds again, and how many are kept in all. */
export const FINIES_GARDEES = 5;
const FINIES_EN_TOUT = 100;

const taches = new Map<string, Tache>();
const ouvriers = creerOuvriers(OUVRIERS, () => new Worker(new URL('./travailleur.ts', import.meta.url)));

type Demande = { travail: Travail; demande: Record<string, unknown> };

const ecrire = ({ travail, demande }: Demande): Ordre => ({
  travail,
  demande: new TextEncoder().encode(JSON.stringify(demande)),
});

/** The account that each order counts against. */
const comptes = new WeakMap<Commande, string>();

const livraisons = creerEnCours();

/** Brings an account a result. It has it under way until then: small ones end faster than a busy database takes them. */
export const livrer = livraisons.pendant;

const occupe = (compte: string) =>
  ouvriers.commandes().filter((commande) => comptes.get(commande) === compte).length +
    livraisons.nombre(compte) >=
  EN_COURS_MAX;

function commander(compte: string, commande: Commande) {
  comptes.set(commande, compte);
  ouvriers.commander(commande);
}

function echec(erreur: unknown): Etat {
  console.error(erreur);
  return { etat: 'echec' };
}

/**
 * The result of a short job, or a failed job's state; null when the engine has enough of this account. Who has left before
 * their turn gets null too.
 */
export function calculer(compte: string, demande: Demande): Promise<unknown> | null {
  if (occupe(compte)) return null;
  return new Promise((finir) => {
    const commande: Commande = {
      ordre: ecrire(demande),
      joueur: compte,
      avancer() {},
      finir: (resultat) => finir(JSON.parse(resultat)),
      rater: (erreur) => finir(echec(erreur)),
    };
    commander(compte, commande);
    // Hundreds that nobody waits for any more would fill the memory
    appelant.getStore()?.depart.addEventListener('abort', () => ouvriers.retirer(commande) && finir(null));
  });
}

export const finie = ({ etats }: Tache) => ['prete', 'echec'].includes(etats.at(-1)!.etat);

/**
 * Takes a job in; null when the engine has enough of this account. A journey counts as an account of its own, but
 * takes its player's turns.
 */
export function deposer(compte: string, demande: Demande, joueur = compte): Tache | null {
  const ordre = ecrire(demande);
  const empreinte = createHash('sha256').update(ordre.travail).update(ordre.demande).digest('hex');
  const meme = [...taches.values()].find(
    (tache) => tache.compte === compte && tache.empreinte === empreinte && !finie(tache),
  );
  if (meme) return meme;
  if (occupe(compte)) return null;

  const commande: Commande = {
    ordre,
    joueur,
    avancer: (avance) => noter(tache, { etat: 'calcul', ...avance }),
    // A tier list takes 2 MB once read, and a quarter of it as a text
    finir: (resultat) =>
      noter(tache, { etat: 'prete', vue: `{"id":"${tache.id}","etat":"prete","resultat":${resultat}}` }),
    rater: (erreur) => noter(tache, echec(erreur)),
  };
  const tache: Tache = {
    id: randomUUID(),
    compte,
    empreinte,
    etats: [{ etat: 'attente' }],
    visibles: montrees,
    commande,
  };
  taches.set(tache.id, tache);
  commander(compte, commande);
  return tache;
}

function noter(tache: Tache, etat: Etat) {
  const { etats } = tache;
  tache.debut ??= Date.now();
  const dernier = etats.at(-1);
  const suite = dernier?.etat === 'calcul' && etat.etat === 'calcul' && dernier.etape === etat.etape;
  etats.splice(suite ? -1 : etats.length, 1, etat);
  if (!finie(tache)) return;
  tache.commande = undefined;
  if (taches.delete(tache.id)) garder(tache);
}

/** Keeps an ended job as the latest one. The oldest goes for it: the account's own, once it has its share. */
function garder(tache: Tache) {
  taches.set(tache.id, tache);
  const finies = [...taches.values()].filter(finie);
  const siennes = finies.filter(({ compte }) => compte === tache.compte);
  if (siennes.length > FINIES_GARDEES) {
    siennes[0]!.depassee = true;
    taches.delete(siennes[0]!.id);
  } else if (finies.length > FINIES_EN_TOUT) taches.delete(finies[0]!.id);
}

export const trouver = (compte: string, id: string) => {
  const tache = taches.get(id);
  return tache?.compte === compte ? tache : undefined;
};

const etatVisible = ({ etats, visibles }: Tache) => etats[Math.min(visibles, etats.length) - 1]!;

export function montrer(tache: Tache): Vue {
  const { id } = tache;
  const etat = etatVisible(tache);
  if (etat.etat === 'prete') return JSON.parse(etat.vue);
  if (etat.etat !== 'attente') return { id, ...etat };
  return { id, ...etat, ...ouvriers.attente(tache.commande) };
}

/** The same as a text: to read and write a tier list again takes 30 ms. */
export function ecrireVue(tache: Tache) {
  const etat = etatVisible(tache);
  return etat.etat === 'prete' ? etat.vue : JSON.stringify(montrer(tache));
}

/** Waits until a job has ended, and shows it. */
export async function attendre(tache: Tache) {
  while (['attente', 'calcul'].includes(etatVisible(tache).etat)) await setTimeout(50);
  return montrer(tache);
}

/** Forgets a job that nobody wants any more. One that already runs ends by itself. */
export function abandonner(tache: Tache) {
  taches.delete(tache.id);
  tache.visibles = Number.POSITIVE_INFINITY;
  if (tache.commande && ouvriers.retirer(tache.commande)) noter(tache, { etat: 'echec' });
}

let montrees = Number.POSITIVE_INFINITY;

/** For tests: jobs taken in from now on show one more step at each `avancer`, or run freely again. */
export function retenir(oui: boolean) {
  montrees = oui ? 1 : Number.POSITIVE_INFINITY;
  for (const tache of taches.values()) tache.visibles = Math.max(tache.visibles, montrees);
}

export async function avancer() {
  for (const tache of [...taches.values()]) {
    tache.visibles++;
    while (tache.etats.length < tache.visibles && !finie(tache)) await setTimeout(10);
  }
}
