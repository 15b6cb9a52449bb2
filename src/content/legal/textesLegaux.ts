import { famille } from '@/i18n/textes';
import type { CleDocument, TextesLegaux } from './document';
import LEGAL_FR from './textes/fr';

/** French comes with the app: a player must be able to read what they accept, also without network. */
export const LEGAL = famille<TextesLegaux>({
  fr: LEGAL_FR,
  traductions: {
    en: () => import('./textes/en'),
    it: () => import('./textes/it'),
    de: () => import('./textes/de'),
    es: () => import('./textes/es'),
    'es-419': () => import('./textes/es-419'),
    'pt-BR': () => import('./textes/pt-BR'),
    ru: () => import('./textes/ru'),
    tr: () => import('./textes/tr'),
    ja: () => import('./textes/ja'),
  },
  fondre: (traduit, francais) => ({ ...francais, ...traduit }),
});

export const legalDe = (locale: string) => LEGAL.lire(locale).textes ?? LEGAL_FR;

/** What a search engine would show of a document. */
export const legalMeta = (doc: CleDocument) => ({
  title: LEGAL_FR[doc].metaTitle,
  description: LEGAL_FR[doc].metaDescription,
});
