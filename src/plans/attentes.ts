import { analyser, objet, texte, textes } from '@/core/lecture';
import { lireTexte, tenterTexte } from '@/core/store';
import type { Attente, Attentes } from './attente';
import { nouvelId } from './modele';
import { nettoyerContenu } from './nettoyage';
import { cleAttente, clesAttente } from './plansEnAttente';

function lireGardee(json: string | null): (Attente & { ecartee: boolean }) | null {
  const valeur = analyser(json ?? '');
  if (!objet(valeur) || !objet(valeur.contenu) || !Array.isArray(valeur.contenu.els)) return null;
  return {
    ecartee: valeur.ecartee === true,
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
      const attente = lireGardee(json);
      if (!attente || attente.ecartee) continue;
      // The window that wrote it may live, and have kept more since
      const oublier = () => void (lireTexte(cle) === json && tenterTexte(cle, null));
      return { ...attente, oublier };
    }
    return null;
  },
  garder: (compte, attente) =>
    tenterTexte(`${cleAttente(compte, code)}:${place}`, attente && JSON.stringify(attente)),
  ecarter(compte, contenu) {
    const cle = `${cleAttente(compte, code)}:${nouvelId()}`;
    tenterTexte(cle, JSON.stringify({ contenu, ecartee: true }));
    return () => void tenterTexte(cle, null);
  },
  ecartees: (compte) =>
    clesAttente(compte, code).flatMap((cle) => {
      const gardee = lireGardee(lireTexte(cle));
      const oublier = () => void tenterTexte(cle, null);
      return gardee?.ecartee ? { contenu: gardee.contenu, oublier } : [];
    }),
});
