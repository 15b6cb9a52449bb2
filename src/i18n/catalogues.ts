import { app } from './catalogues/fr/app';
import { content } from './catalogues/fr/content';
import { general } from './catalogues/fr/general';
import type { Locale } from './locale';
import { famille, surcouche } from './textes';

/** Every key of an interface text: French has them all. */
export type Cle = keyof typeof general | keyof typeof app;

type Textes = Record<string, string>;
/** The texts of a locale: `m` the interface, `c` the game's content. */
export type Catalogue = { m: Textes; c: Textes };

export const FRANCAIS: Catalogue = { m: { ...general, ...app }, c: content };

export const avecEcarts = (base: Catalogue, ecarts: Catalogue): Catalogue => ({
  m: { ...base.m, ...ecarts.m },
  c: { ...base.c, ...ecarts.c },
});

export const CATALOGUES = famille<Catalogue>({
  fr: FRANCAIS,
  traductions: {
    en: () => import('./catalogues/en'),
    it: () => import('./catalogues/it'),
    de: () => import('./catalogues/de'),
    es: () => import('./catalogues/es'),
    'es-419': surcouche(
      () => import('./catalogues/es'),
      () => import('./catalogues/es-419/ecarts'),
      avecEcarts,
    ),
    'pt-BR': () => import('./catalogues/pt-BR'),
    ru: () => import('./catalogues/ru'),
    tr: () => import('./catalogues/tr'),
    ja: () => import('./catalogues/ja'),
  },
  sinon: 'en',
});

/** French for as long as a browser hasn't fetched the language. */
export const catalogue = (locale: Locale): Catalogue => CATALOGUES.lire(locale).textes ?? FRANCAIS;
