import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import type { Avance, Nouvelle, Ordre } from './travailleur';

type Etat =
  | { etat: 'attente' }
  | ({ etat: 'calcul' } & Avance)
  | { etat: 'prete'; resultat: unknown }
  | { etat: 'echec' };

/** A player's job: it runs whether anyone asks about it or not. */
export type Tache = {
  id: string;
  compte: string;
  /** The request as text: the same one sent twice, after a lost answer, is the same job. */
  texte: string;
  /** Its latest state in each step so far, and how many of them show: a test may hold jobs back. */
  etats: Etat[];
  visibles: number;
  /** When the engine took it up, in milliseconds. */
  debut?: number;
};

type Commande = Ordre & {
  compte: string;
  tache?: Tache;
  avancer: (avance: Avance) => void;
  finir: (resultat: unknown) => void;
  rater: (erreur: unknown) => void;
};

const OUVRIERS = 2;
/** What one account may have the engine do at a time, and how many ended jobs it finds again. */
const EN_COURS_MAX = 3;
const FINIES_GARDEES = 5;
const TACHES_GARDEES = 2000;

type Ouvrier = { fil: Worker; commande?: Commande; debut: number };

const taches = new Map<string, Tache>();
const file: Commande[] = [];
let ouvriers: readonly Ouvrier[] = [];
/** How many seconds the last jobs took, for those who wait. */
let duree = 3;

function embaucher() {
  if (ouvriers.length === OUVRIERS) return undefined;
  const fil = new Worker(new URL('./travailleur.ts', import.meta.url));
  const ouvrier: Ouvrier = { fil, debut: 0 };
  const rendre = () => {
    const { commande } = ouvrier;
    ouvrier.commande = undefined;
    duree = (duree + (performance.now() - ouvrier.debut) / 1000) / 2;
    return commande;
  };
  fil.on('message', (nouvelle: Nouvelle) => {
    if ('avance' in nouvelle) return ouvrier.commande?.avancer(nouvelle.avance);
    rendre()?.finir(nouvelle.resultat);
    servir();
  });
  // An error ends the thread: the next job gets a new one
  fil.on('error', (erreur) => {
    ouvriers = ouvriers.filter((autre) => autre !== ouvrier);
    rendre()?.rater(erreur);
    servir();
  });
  fil.unref();
  ouvriers = [...ouvriers, ouvrier];
  return ouvrier;
}

function servir() {
  while (file.length > 0) {
    const ouvrier = ouvriers.find(({ commande }) => !commande) ?? embaucher();
    if (!ouvrier) return;
    const commande = file.shift()!;
    Object.assign(ouvrier, { commande, debut: performance.now() });
    const { travail, demande } = commande;
    ouvrier.fil.postMessage({ travail, demande } satisfies Ordre);
  }
}

const occupe = (compte: string) =>
  [...file, ...ouvriers.map(({ commande }) => commande)].filter((commande) => commande?.compte === compte)
    .length >= EN_COURS_MAX;

/** Has the engine do something at once, ahead of the jobs that wait; null when it has enough of this account. */
export function calculer(compte: string, ordre: Ordre): Promise<unknown> | null {
  if (occupe(compte)) return null;
  return new Promise((finir, rater) => {
    file.unshift({ ...ordre, compte, avancer: () => {}, finir, rater });
    servir();
  });
}

const finie = ({ etats }: Tache) => ['prete', 'echec'].includes(etats.at(-1)!.etat);

/** Takes a job in; null when the engine has enough of this account. */
export function deposer(compte: string, ordre: Ordre): Tache | null {
  const siennes = [...taches.values()].filter((tache) => tache.compte === compte);
  const texte = JSON.stringify(ordre);
  const meme = siennes.find((tache) => tache.texte === texte && !finie(tache));
  if (meme) return meme;
  if (occupe(compte)) return null;
  const finies = siennes.filter(finie).slice(0, -FINIES_GARDEES);
  if (taches.size > TACHES_GARDEES) finies.push(...[...taches.values()].filter(finie).slice(0, 100));
  for (const { id } of finies) taches.delete(id);

  const tache: Tache = { id: randomUUID(), compte, texte, etats: [{ etat: 'attente' }], visibles: montrees };
  taches.set(tache.id, tache);
  file.push({
    ...ordre,
    compte,
    tache,
    avancer: (avance) => noter(tache, { etat: 'calcul', ...avance }),
    finir: (resultat) => noter(tache, { etat: 'prete', resultat }),
    rater: (erreur) => {
      console.error(erreur);
      noter(tache, { etat: 'echec' });
    },
  });
  servir();
  return tache;
}

function noter(tache: Tache, etat: Etat) {
  const { etats } = tache;
  tache.debut ??= Date.now();
  const dernier = etats.at(-1);
  const suite = dernier?.etat === 'calcul' && etat.etat === 'calcul' && dernier.etape === etat.etape;
  etats.splice(suite ? -1 : etats.length, 1, etat);
}

export const trouver = (compte: string, id: string) => {
  const tache = taches.get(id);
  return tache?.compte === compte ? tache : undefined;
};

/** A job as its player's app reads it. */
export function montrer(tache: Tache) {
  const { id, etats, visibles } = tache;
  const etat = etats[Math.min(visibles, etats.length) - 1]!;
  if (etat.etat !== 'attente') return { id, ...etat };
  const rang = file.findIndex((commande) => commande.tache === tache);
  const position = Math.max(rang, 0) + 1;
  return { id, ...etat, position, secondes: Math.ceil((position * duree) / OUVRIERS) };
}

/** Waits until a job has ended, and shows it. */
export async function attendre(tache: Tache) {
  let vue = montrer(tache);
  while (vue.etat === 'attente' || vue.etat === 'calcul') {
    await setTimeout(50);
    vue = montrer(tache);
  }
  return vue;
}

/** Forgets a job that nobody wants any more. One that already runs ends by itself. */
export function abandonner(tache: Tache) {
  taches.delete(tache.id);
  tache.visibles = Number.POSITIVE_INFINITY;
  const rang = file.findIndex((commande) => commande.tache === tache);
  if (rang < 0) return;
  file.splice(rang, 1);
  noter(tache, { etat: 'echec' });
}

let montrees = Number.POSITIVE_INFINITY;

/** For tests: jobs taken in from now on show one more step at each `avancer`, or run freely again. */
export function retenir(oui: boolean) {
  montrees = oui ? 1 : Number.POSITIVE_INFINITY;
  for (const tache of taches.values()) tache.visibles = Math.max(tache.visibles, montrees);
}

export async function avancer() {
  for (const tache of taches.values()) {
    tache.visibles++;
    while (tache.etats.length < tache.visibles && !finie(tache)) await setTimeout(10);
  }
}
