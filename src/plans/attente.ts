import { proprietaire } from '@/core/auth';
import { objet, texte, textes } from '@/core/lecture';
import { lireJson, tenterTexte } from '@/core/store';
import type { Attente, Reserve } from './document';
import { nettoyerContenu } from './nettoyage';

function lireAttente(valeur: unknown): Attente | null {
  if (!objet(valeur) || !objet(valeur.contenu) || !Array.isArray(valeur.contenu.els)) return null;
  return {
    contenu: nettoyerContenu(valeur.contenu),
    base: texte(valeur.base) || null,
    incertains: textes(valeur.incertains),
  };
}

/** A plan's unsaved changes in the device's own store, under the account that opened it to edit. */
export function reserveDe(code: string): Reserve {
  const cleDuCompte = () => `df_plan_attente:${proprietaire() ?? ''}:${code}`;
  let cle = cleDuCompte();
  return {
    reprendre() {
      cle = cleDuCompte();
      return lireAttente(lireJson(cle, null));
    },
    garder: (attente) => void tenterTexte(cle, attente && JSON.stringify(attente)),
  };
}
