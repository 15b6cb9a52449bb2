import { analyser, objet, texte, textes } from '@/core/lecture';
import { lireTexte, tenterTexte } from '@/core/store';
import { cleCopie, copiesDe } from './copies';
import type { Attente, Reserve } from './document';
import { nettoyerContenu } from './nettoyage';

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
export const reserveDe = (code: string, place: string): Reserve => ({
  reprendre(compte) {
    for (const cle of copiesDe(compte, code)) {
      const json = lireTexte(cle);
      const attente = lireAttente(json);
      if (!attente) continue;
      // The window that wrote it may live, and have put aside more since
      const oublier = () => void (lireTexte(cle) === json && tenterTexte(cle, null));
      return { ...attente, oublier };
    }
    return null;
  },
  garder: (compte, attente) =>
    tenterTexte(`${cleCopie(compte, code)}:${place}`, attente && JSON.stringify(attente)),
});
