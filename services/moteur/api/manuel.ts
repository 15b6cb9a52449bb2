import { champs } from '@/core/lecture';
import { type Famille, json, refus } from '../../echange';
import { fiches } from '../manuel/fiches';
import { calculer } from '../taches';
import { lireDemandeMoteur } from './compose';

/** The manual composer's assistant. */
export const manuel: Famille = {
  'POST /api/composer-manuel': async (recue) => {
    const lue = lireDemandeMoteur(recue);
    if ('statut' in lue) return lue;
    const { joueur, demande } = lue;
    // No fight is played for the sheets: they needn't wait for a thread
    if (demande.action === 'fiches') return json({ fiches: fiches(demande) });

    const reponse = await calculer(joueur.id, { travail: 'conseiller', demande });
    const { erreur, etat } = champs(reponse);
    if (erreur) return refus(400, 'Cette demande ne décrit pas une armée de ta fosse.');
    return etat === 'echec' ? refus(503, 'Le calcul a échoué.') : json(reponse);
  },
};
