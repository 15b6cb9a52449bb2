import type { EtatDocument } from './document';

type Etat = Pick<EtatDocument, 'sauve' | 'sale' | 'conflit'> & { edit: boolean };

/** Why the player's changes aren't stored, as the key of its text; null while nothing has failed. */
export function echecDeSauvegarde({ edit, sauve, sale }: Etat) {
  if (!edit) return sauve === 'erreur' || sale ? 'plans.erreurDroit' : null;
  return sauve === 'erreur' && !sale ? 'plans.erreurEnregistrement' : null;
}

export const sauvegardeEnCours = ({ sauve, sale, conflit }: Etat) => sauve === 'envoi' || (sale && !conflit);
