import { analyser, objet, texte, textes } from '@/core/lecture';
import { lireTexte, tenterTexte } from '@/core/store';
import type { Attente, Attentes } from './attente';
import { nouvelId } from './modele';
import { nettoyerContenu } from './nettoyage';
import { cleAttente, clesAttente } from './plansEnAttente';

/** With a `par`, it is a version that was put aside. */
function lireGardee(json: string | null): (Attente & { par: string }) | null {
  const valeur = analyser(json ?? '');
  if (!objet(valeur) || !objet(valeur.contenu) || !Array.isArray(valeur.contenu.els)) return null;
  return {
    par: texte(valeur.par),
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
      if (!attente || attente.par) continue;
      // The window that wrote it may live, and have kept more since
      const oublier = () => void (lireTexte(cle) === json && tenterTexte(cle, null));
      return { ...attente, oublier };
    }
    return null;
  },
  garder: (compte, attente) =>
    tenterTexte(`${cleAttente(compte, code)}:${place}`, attente && JSON.stringify(attente)),
  ecarter(compte, ecartee) {
    const cle = `${cleAttente(compte, code)}:${nouvelId()}`;
    tenterTexte(cle, JSON.stringify(ecartee));
    return () => void tenterTexte(cle, null);
  },
  ecartees: (compte) =>
    clesAttente(compte, code).flatMap((cle) => {
      const gardee = lireGardee(lireTexte(cle));
      return gardee?.par ? { ...gardee, oublier: () => void tenterTexte(cle, null) } : [];
    }),
});
