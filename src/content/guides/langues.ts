import { famille } from '@/i18n/textes';
import type { GuidesDict } from './longGuide';

/** An unknown language reads the English guides. */
export const TEXTES_GUIDES = famille<GuidesDict>({
  fr: () => import('./textes/fr'),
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
  sinon: 'en',
});
