import { createHash } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { champs } from '@/core/lecture';
import { type Famille, json, refus } from '../../echange';
import { appelant } from '../../tours';
import { fiches } from '../manuel/fiches';
import { calculer } from '../taches';
import { lireDemandeMoteur } from './compose';

const GARDEES = 300;
const PAUSE = 100;
const PAUSES_MAX = 150;

/** The last answers, and those under way, by the digest of who asked what. */
const reponses = new Map<string, Promise<unknown>>();

/** Keeps an answer, or one under way, as the latest. */
function garder(cle: string, reponse: Promise<unknown>) {
  reponses.delete(cle);
  reponses.set(cle, reponse);
  for (const ancienne of reponses.keys()) if (reponses.size > GARDEES) reponses.delete(ancienne);
  return reponse;
}

/** A player who edits quickly has several requests under way: the newest waits for a place. Null without one. */
async function conseiller(compte: string, demande: Record<string, unknown>) {
  const depart = appelant.getStore()?.depart;
  for (let i = 0; i < PAUSES_MAX && !depart?.aborted; i++) {
    const calcul = calculer(compte, { travail: 'conseiller', demande });
    if (calcul) return calcul;
    await setTimeout(PAUSE);
  }
  return null;
}

/** The manual composer's assistant. */
export const manuel: Famille = {
  'POST /api/composer-manuel': async (recue) => {
    const lue = lireDemandeMoteur(recue);
    if ('statut' in lue) return lue;
    const { joueur, demande } = lue;
    // No fight is played for the sheets: they needn't wait for a thread
    if (demande.action === 'fiches') return json({ fiches: fiches(demande) });

    const cle = createHash('sha256').update(joueur.id).update(recue.brut).digest('base64');
    const connue = reponses.get(cle);
    // Whoever asked the same before may have left, and their answer with them
    const reponse =
      (connue && (await garder(cle, connue))) ?? (await garder(cle, conseiller(joueur.id, demande)));
    const { erreur, etat } = champs(reponse);
    if (reponse && !erreur && etat !== 'echec') return json(reponse);
    reponses.delete(cle);
    if (!reponse) return refus(429, 'Tes calculs en cours doivent finir d’abord.');
    return erreur
      ? refus(400, 'Cette demande ne décrit pas une armée de ta fosse.')
      : refus(503, 'Le calcul a échoué.');
  },
};
