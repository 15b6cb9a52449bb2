import { useEffect, useState } from 'react';

/** Says that records of the local store may have changed: every holder reads what it holds again. */
export const REHYDRATE = 'df-store-rehydrate';

/** Says that the store has refused a text for this key. */
export const refusDe = (cle: string) => `df-store-refus:${cle}`;

type Ecouteur = (evenement: { type: string }) => void;

const ecouteurs = new Map<string, Set<Ecouteur>>();

/** Calls the listeners of an event. One that is added meanwhile waits for the next time. */
export function signaler(type = REHYDRATE) {
  for (const ecouteur of [...(ecouteurs.get(type) ?? [])]) {
    try {
      ecouteur({ type });
    } catch {
      // the others still run
    }
  }
}

export function ecouter(type: string, ecouteur: Ecouteur) {
  const set = ecouteurs.get(type) ?? new Set();
  ecouteurs.set(type, set.add(ecouteur));
  return () => void set.delete(ecouteur);
}

/** The stored text, or null when there is none or the store can't be read. */
export function lireTexte(cle: string): string | null {
  try {
    return localStorage.getItem(cle);
  } catch {
    return null;
  }
}

/** The keys that begin like this; none when the store can't be read. */
export function clesDe(debut: string): string[] {
  try {
    const cles = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i) ?? '');
    return cles.filter((cle) => cle.startsWith(debut));
  } catch {
    return [];
  }
}

/** Writes a text, or removes the key for null. Tells whether the store took it: it can be full. */
export function ecrireTexte(cle: string, texte: string | null): boolean {
  const ecrit = tenterTexte(cle, texte);
  if (!ecrit) signaler(refusDe(cle));
  return ecrit;
}

/** The same for a writer that has another way to try: nobody is told of a refusal. */
export function tenterTexte(cle: string, texte: string | null): boolean {
  try {
    if (texte === null) localStorage.removeItem(cle);
    else localStorage.setItem(cle, texte);
    return true;
  } catch {
    return false;
  }
}

/** The stored record as it stands: whoever reads it checks its shape. */
export function lireJson<T>(cle: string, defaut: T): T {
  const texte = lireTexte(cle);
  if (!texte) return defaut;
  try {
    return JSON.parse(texte);
  } catch {
    return defaut;
  }
}

export function ecrireJson(cle: string, valeur: unknown): boolean {
  const ecrit = ecrireTexte(cle, JSON.stringify(valeur));
  signaler();
  return ecrit;
}

/** What `lire` gives, read again each time the store changes. The first `lire` is kept. */
export function useStocke<T>(lire: () => T): T {
  const [lecteur] = useState(() => lire);
  const [valeur, setValeur] = useState(lecteur);
  useEffect(() => {
    const relire = () => setValeur(() => lecteur());
    relire();
    return ecouter(REHYDRATE, relire);
  }, [lecteur]);
  return valeur;
}
