import { enregistrement, type Famille, json, refus, texte } from '../echange';
import { deposer, montrer, trouver } from '../moteur/taches';
import { VERSION } from '../moteur/version';

/** A whole record with every node takes about a tenth of this. */
const TAILLE_MAXIMALE = 128 * 1024;

/** The composer's engine: jobs are submitted here and asked about until they end. */
export const compose: Famille = {
  'GET /api/version': () => json({ moteur: VERSION }),

  'POST /api/compose': ({ corps, brut, utilisateur }) => {
    if (!utilisateur) return refus(401, 'Connecte-toi pour composer tes armées.');
    if (brut.length > TAILLE_MAXIMALE) return refus(413, 'La demande est trop longue.');
    const demande = enregistrement(corps);
    if ('id' in demande && !('data' in demande)) {
      const tache = trouver(utilisateur.sub, texte(demande.id));
      return tache ? json(montrer(tache)) : refus(404, 'unknown job');
    }
    const tache = deposer(utilisateur.sub, { travail: 'composer', demande });
    return tache ? json(montrer(tache)) : refus(429, 'Tes calculs en cours doivent finir d’abord.');
  },
};
