import { type SetStateAction, useSyncExternalStore } from 'react';
import { useAuth } from './auth';
import { creerEtat } from './etat';
import { champs } from './lecture';
import { lireJson, tenterTexte } from './store';

type Garde = { contenu?: unknown; compte?: string };

const gardes = new Map<string, ReturnType<typeof creerEtat<Garde>>>();

/** One for all screens that show it: what one has sent, no other may send again. */
function gardeDe(cle: string) {
  const garde = gardes.get(cle) ?? creerEtat<Garde>(champs(lireJson(cle, null)));
  gardes.set(cle, garde);
  return garde;
}

/**
 * What the player writes to others. It outlives its screen and the app, which a phone ends while they look at the game.
 * Another account doesn't find it; a guest's goes along into theirs.
 */
export function useBrouillon<T>(nom: string, vide: T) {
  const compte = useAuth().user?.id;
  const cle = `df_brouillon_${nom}`;
  const garde = gardeDe(cle);
  function lire(): T {
    const { contenu, compte: auteur = compte } = garde.lire();
    return auteur === compte && typeof contenu === typeof vide ? (contenu as T) : vide;
  }
  function poser(suite: SetStateAction<T>) {
    const contenu = suite instanceof Function ? suite(lire()) : suite;
    garde.poser({ contenu, compte });
    const estVide = JSON.stringify(contenu) === JSON.stringify(vide);
    tenterTexte(cle, estVide ? null : JSON.stringify({ contenu, compte }));
  }
  useSyncExternalStore(garde.ecouter, garde.lire);
  return [lire(), poser] as const;
}
