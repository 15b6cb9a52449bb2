import { liste, objet, texte } from '@/core/lecture';
import { instant } from './serveur';

export type AvisServeur = { id: string | number; pseudo: string; at: string; body: string; mien: boolean };

/** `peutEcrire`: the viewer plays on this server. */
export type Discussion = { commentaires: AvisServeur[]; peutEcrire: boolean };

export const AVIS_MIN = 2;
export const AVIS_MAX = 500;

function lireAvis(avis: unknown): AvisServeur | null {
  const at = objet(avis) && instant(avis.at);
  if (!at) return null;
  const id = typeof avis.id === 'number' ? avis.id : texte(avis.id);
  return { id, pseudo: texte(avis.pseudo), at, body: texte(avis.body), mien: avis.mien === true };
}

export const lireDiscussion = (valeur: unknown): Discussion | null =>
  objet(valeur)
    ? { commentaires: liste(valeur.commentaires, lireAvis), peutEcrire: valeur.peutEcrire === true }
    : null;
