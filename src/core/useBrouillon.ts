import { type SetStateAction, useEffect, useState, useSyncExternalStore } from 'react';
import { useAuth } from './auth';
import { creerEtat } from './etat';
import { champs, texte } from './lecture';
import { ecouter, lireJson, lireTexte, REHYDRATE, tenterTexte } from './store';

/** Stands for an account where nobody is signed in. */
const INVITE = '';

/** What each account has written. */
type Textes = Record<string, unknown>;

/** Until December 2026 a device kept one text, with its account beside it. */
function lireTextes(cle: string): Textes {
  const lus = champs(lireJson(cle, null));
  return 'contenu' in lus ? { [texte(lus.compte) || INVITE]: lus.contenu } : lus;
}

function creerGarde(cle: string) {
  const etat = creerEtat({ textes: lireTextes(cle) });
  let tenu = lireTexte(cle);
  // What another window has sent must not wait here to be sent again
  ecouter(REHYDRATE, () => {
    if (lireTexte(cle) === tenu) return;
    tenu = lireTexte(cle);
    etat.poser({ textes: lireTextes(cle) });
  });
  return {
    ...etat,
    ecrire(textes: Textes) {
      etat.poser({ textes });
      tenterTexte(cle, Object.keys(textes).length > 0 ? JSON.stringify(textes) : null);
      tenu = lireTexte(cle);
    },
  };
}

const gardes = new Map<string, ReturnType<typeof creerGarde>>();

/** One for all screens that show it: what one has sent, no other may send again. */
function gardeDe(cle: string) {
  const garde = gardes.get(cle) ?? creerGarde(cle);
  gardes.set(cle, garde);
  return garde;
}

/**
 * What the player writes to others. It outlives its screen and the app, which a phone ends while they look at the game.
 * Each account finds its own; a guest's goes along into theirs.
 */
export function useBrouillon<T>(nom: string, vide: T) {
  const { user, finie } = useAuth();
  const [auteur, setAuteur] = useState(user?.id ?? INVITE);
  // Nothing vanishes under the fingers of a player whose session ends
  const compte = user?.id ?? (finie ? auteur : INVITE);
  if (compte !== auteur) setAuteur(compte);
  const garde = gardeDe(`df_brouillon_${nom}`);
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
    garde.ecrire(estVide ? autres : { ...autres, [compte]: contenu });
  }
  const { textes } = useSyncExternalStore(garde.ecouter, garde.lire);
  const aPrendre = !(compte in textes) && INVITE in textes;
  useEffect(() => {
    // Or it would be there for the next account on this phone too
    if (aPrendre) poser(lire());
  });
  return [lire(), poser] as const;
}
