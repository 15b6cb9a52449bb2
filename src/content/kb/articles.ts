import { famille } from '@/i18n/textes';
import type { ArticleSavoir } from './article';
import { fondre } from './consultation';

/** Every article, category after category. A language without a line here reads the French ones. */
export const ARTICLES = famille<readonly ArticleSavoir[]>({
  fr: () => import('./fr'),
  traductions: { en: () => import('./en') },
  fondre,
});

/** The languages that have articles of their own, beside French. */
export const KB_LOCALES = ARTICLES.locales.slice(1);
