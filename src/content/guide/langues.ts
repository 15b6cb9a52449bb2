import { famille } from '@/i18n/textes';
import { fondre, type GuideData } from './guide';

export const TEXTES_GUIDE = famille<GuideData>({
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
  fondre,
});
