import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { ecrireTexte, lireTexte } from '@/core/store';
import { languesAppareil } from '@/platform/langues';
import { CATALOGUES, type Cle, catalogue, FRANCAIS } from './catalogues';
import { estLocale, type Locale, pickLocale } from './locale';
import { resolve, type Valeurs } from './messages';
import { enrichir, type Rendus } from './rich';
import { useTextes } from './useTextes';

const CLE = 'kr-locale';

export type Traduction = ReturnType<typeof traduction>;
type Contexte = Traduction & { setLocale: (code: string) => void };

const Langue = createContext<Contexte | null>(null);

function premiereLocale(): Locale {
  const choisie = lireTexte(CLE);
  if (estLocale(choisie)) return choisie;
  try {
    const { tags, pays } = languesAppareil();
    return pickLocale(tags, pays);
  } catch {
    return 'en';
  }
}

/** The lookups in a locale. What it lacks is read in French; an empty text counts as found. */
export function traduction(locale: Locale, { m, c } = catalogue(locale)) {
  const message = (cle: string) => m[cle] ?? FRANCAIS.m[cle] ?? cle;
  const ecrire = (texte: string, valeurs?: Valeurs) =>
    valeurs || texte.includes('{') ? resolve(texte, valeurs ?? {}, locale) : texte;
  return {
    locale,
    /** The interface text of a key; the key itself when no catalogue has it. */
    t: (cle: Cle | '' | undefined, valeurs?: Valeurs) => (cle ? ecrire(message(cle), valeurs) : ''),
    /** The game's own text of a key, else what the game's data calls it. */
    tc: (cle: string, defaut = '', valeurs?: Valeurs) => ecrire(c[cle] ?? FRANCAIS.c[cle] ?? defaut, valeurs),
    /** An interface text whose tagged runs are drawn by `rendus`. */
    rich: (cle: Cle, rendus?: Rendus, valeurs: Valeurs = {}) =>
      enrichir(resolve(message(cle), valeurs, locale), rendus),
  };
}

/** Lets a browser fetch the language of the first screen while it fetches the fonts. */
export const preparerLangue = () => void CATALOGUES.lire(premiereLocale());

/** In a browser the first screen waits for its language, and another language replaces it once it has come. */
export function IntlProvider({ children }: { children: ReactNode }) {
  const [voulue, choisir] = useState(premiereLocale);
  const { textes } = useTextes(CATALOGUES, voulue);
  const [montree, montrer] = useState({ locale: voulue, textes });
  if (textes && (textes !== montree.textes || voulue !== montree.locale)) montrer({ locale: voulue, textes });
  const { locale } = montree;
  const setLocale = useCallback((code: string) => {
    if (!estLocale(code)) return;
    ecrireTexte(CLE, code);
    choisir(code);
  }, []);
  useEffect(() => {
    // a browser reads the page aloud and offers to translate it by this; a phone has no document
    if (globalThis.document) document.documentElement.lang = locale;
  }, [locale]);
  const contexte = useMemo(
    () => montree.textes && { ...traduction(montree.locale, montree.textes), setLocale },
    [montree, setLocale],
  );
  if (!contexte) return null;
  return <Langue.Provider value={contexte}>{children}</Langue.Provider>;
}

/** The language alone, for the kit's texts: a few are drawn above the provider, where it is French. */
export const useLocale = (): Locale => useContext(Langue)?.locale ?? 'fr';

export function useT(): Contexte {
  const contexte = useContext(Langue);
  if (!contexte) throw new Error('useT hors IntlProvider');
  return contexte;
}
