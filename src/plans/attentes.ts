import { analyser, objet, texte, textes } from '@/core/lecture';
import { lireTexte, tenterTexte } from '@/core/store';
import type { Attente, Attentes } from './attente';
import { nettoyerContenu } from './nettoyage';
import { cleAttente, clesAttente } from './plansEnAttente';

function lireAttente(json: string | null): Attente | null {
  const valeur = analyser(json ?? '');
  if (!objet(valeur) || !objet(valeur.contenu) || !Array.isArray(valeur.contenu.els)) return null;
  return {
    contenu: nettoyerContenu(valeur.contenu),
    base: texte(valeur.base) || null,
    envoi: texte(valeur.envoi),
    incertains: textes(valeur.incertains),
  };
}

/**
 * A plan's unsaved changes in the device's own store. The plan may be open twice, also in two windows: each writes
 * in a `place` of its own.
 */
export const attentesDe = (code: string, place: string): Attentes => ({
  reprendre(compte) {
    for (const cle of clesAttente(compte, code)) {
      const json = lireTexte(cle);
      const attente = lireAttente(json);
      if (!attente) continue;
      // The window that wrote it may live, and have kept more since
      const oublier = () => void (lireTexte(cle) === json && tenterTexte(cle, null));
      return { ...attente, oublier };
    }
    return null;
  },
  garder: (compte, attente) =>
    tenterTexte(`${cleAttente(compte, code)}:${place}`, attente && JSON.stringify(attente)),
});
