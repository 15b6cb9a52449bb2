import { analyser, nombre, type Objet, objet, texte, textes } from '@/core/lecture';
import { lireTexte, tenterTexte } from '@/core/store';
import type { Attente, Attentes } from './attente';
import { type ContenuPlan, nouvelId } from './modele';
import { nettoyerContenu } from './nettoyage';
import { cleAttente, clesAttente } from './plansEnAttente';

function lireGardee(json: string | null): (Objet & { contenu: ContenuPlan }) | null {
  const valeur = analyser(json ?? '');
  if (!objet(valeur) || !objet(valeur.contenu) || !Array.isArray(valeur.contenu.els)) return null;
  return { ...valeur, contenu: nettoyerContenu(valeur.contenu) };
}

function lireAttente(json: string | null): Attente | null {
  const gardee = lireGardee(json);
  if (!gardee || 'vue' in gardee) return null;
  const { contenu, base, envoi, incertains } = gardee;
  return { contenu, base: texte(base) || null, envoi: texte(envoi), incertains: textes(incertains) };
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
  ecarter(compte, ecartee) {
    const cle = `${cleAttente(compte, code)}:${nouvelId()}`;
    tenterTexte(cle, JSON.stringify(ecartee));
    return () => void tenterTexte(cle, null);
  },
  ecartees: (compte) =>
    clesAttente(compte, code)
      .flatMap((cle) => {
        const gardee = lireGardee(lireTexte(cle));
        if (!gardee || !('vue' in gardee)) return [];
        const { contenu, vue, le } = gardee;
        return [{ contenu, vue: texte(vue), le: nombre(le), oublier: () => void tenterTexte(cle, null) }];
      })
      .sort((a, b) => a.le - b.le),
});
