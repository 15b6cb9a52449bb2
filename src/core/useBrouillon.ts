import { type SetStateAction, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useAuth } from './auth';
import { creerEtat } from './etat';
import { champs, liste, objet, texte } from './lecture';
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

/** Where texts wait that newer ones of the same account have come before, until their screen opens again. */
const avant = (compte: string) => `${compte}:avant`;

const enAttente = (textes: Textes, compte: string) => liste(textes[avant(compte)], (contenu) => contenu);

const memes = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** What a form's choice never holds: a space, or a sign of a language that writes without any. */
const MOTS = /[^!-~]/;

/** A choice that a guest has made hides none of their account's words: those stay, unless other words take their place. */
function completer(neuf: unknown, ancien: unknown, vide: unknown) {
  if (!objet(neuf) || !objet(ancien)) return { contenu: neuf, cachee: true };
  // Null is a choice too: another reign has other factions
  const remplis = Object.entries(neuf).filter(
    ([champ, valeur]) => valeur !== '' && !memes(valeur, champs(vide)[champ]),
  );
  const cachee = remplis.some(
    ([champ, valeur]) => ancien[champ] !== valeur && MOTS.test(texte(ancien[champ])),
  );
  return { contenu: cachee ? neuf : { ...ancien, ...Object.fromEntries(remplis) }, cachee };
}

/** What a guest has written is their latest: it comes before what their account has. */
function accueillir(textes: Textes, compte: string, vide: unknown): Textes {
  if (compte === INVITE || !(INVITE in textes)) return textes;
  const { [INVITE]: neuf, ...siens } = textes;
  if (!(compte in siens)) return { ...siens, [compte]: neuf };
  const { contenu, cachee } = completer(neuf, siens[compte], vide);
  const anciens = [...enAttente(siens, compte), siens[compte]];
  return { ...siens, [compte]: contenu, ...(cachee && { [avant(compte)]: anciens }) };
}

/**
 * What the player writes to others. It outlives its screen and the app, which a phone ends while they look at the game.
 * Each account finds its own; a guest's goes along into theirs.
 */
export function useBrouillon<T>(nom: string, vide: T) {
  const { user, sortant } = useAuth();
  const garde = gardeDe(`df_brouillon_${nom}`);
  const { textes } = useSyncExternalStore(garde.ecouter, garde.lire);
  // Nothing vanishes under the fingers of a player whose session ends, also where their page starts anew. What is begun after
  // that may be somebody else's, and goes along with whoever signs in
  const compte = user?.id ?? (sortant in textes ? sortant : INVITE);
  const estVide = (contenu: unknown) => memes(contenu, vide);
  const siens = () => accueillir(garde.lire().textes, compte, vide);
  function lire(): T {
    const contenu = siens()[compte];
    return typeof contenu === typeof vide ? (contenu as T) : vide;
  }
  function poser(suite: SetStateAction<T>) {
    const contenu = suite instanceof Function ? suite(lire()) : suite;
    const { [compte]: _, ...autres } = siens();
    garde.ecrire(estVide(contenu) ? autres : { ...autres, [compte]: contenu });
  }
  useEffect(() => {
    // Or a guest's would be there for the next account on this phone too
    const pris = accueillir(textes, compte, vide);
    if (pris !== textes) garde.ecrire(pris);
  }, [garde, textes, compte, vide]);
  // Not while the field is in use: it would fill itself as soon as it is emptied
  const ouvrir = useEffectEvent(() => {
    const { [avant(compte)]: _, ...autres } = siens();
    const anciens = enAttente(siens(), compte);
    const dernier = anciens.pop();
    if (dernier === undefined || compte in autres) return;
    garde.ecrire({ ...autres, [compte]: dernier, ...(anciens.length > 0 && { [avant(compte)]: anciens }) });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a draft of its own for each
  useEffect(() => ouvrir(), [garde, compte]);
  return [lire(), poser] as const;
}
