import { type SetStateAction, useEffect, useSyncExternalStore } from 'react';
import { useAuth } from './auth';
import { creerEtat } from './etat';
import { champs, texte } from './lecture';
import { lireJson, tenterTexte } from './store';

/** Stands for an account where nobody is signed in. */
const INVITE = '';

/** What each account has written. */
type Textes = Record<string, unknown>;

const gardes = new Map<string, ReturnType<typeof creerEtat<{ textes: Textes }>>>();

/** Until December 2026 a device kept one text, with its account beside it. */
function lireTextes(cle: string): Textes {
  const lus = champs(lireJson(cle, null));
  return 'contenu' in lus ? { [texte(lus.compte) || INVITE]: lus.contenu } : lus;
}

/** One for all screens that show it: what one has sent, no other may send again. */
function gardeDe(cle: string) {
  const garde = gardes.get(cle) ?? creerEtat({ textes: lireTextes(cle) });
  gardes.set(cle, garde);
  return garde;
}

/**
 * What the player writes to others. It outlives its screen and the app, which a phone ends while they look at the game.
 * Each account finds its own; a guest's goes along into theirs.
 */
export function useBrouillon<T>(nom: string, vide: T) {
  const compte = useAuth().user?.id ?? INVITE;
  const cle = `df_brouillon_${nom}`;
  const garde = gardeDe(cle);
  function lire(): T {
    const { textes } = garde.lire();
    const contenu = textes[compte] ?? textes[INVITE];
    return typeof contenu === typeof vide ? (contenu as T) : vide;
  }
  function poser(suite: SetStateAction<T>) {
    const contenu = suite instanceof Function ? suite(lire()) : suite;
    const { [compte]: ancien, ...autres } = garde.lire().textes;
    if (ancien === undefined) delete autres[INVITE];
    const estVide = JSON.stringify(contenu) === JSON.stringify(vide);
    const textes = estVide ? autres : { ...autres, [compte]: contenu };
    garde.poser({ textes });
    tenterTexte(cle, Object.keys(textes).length > 0 ? JSON.stringify(textes) : null);
  }
  const { textes } = useSyncExternalStore(garde.ecouter, garde.lire);
  const aPrendre = !(compte in textes) && INVITE in textes;
  useEffect(() => {
    // Or it would be there for the next account on this phone too
    if (aPrendre) poser(lire());
  });
  return [lire(), poser] as const;
}
