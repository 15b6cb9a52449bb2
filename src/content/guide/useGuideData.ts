import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { TEXTES_GUIDE } from './langues';

/** The guide in the player's language, and in French. In a browser, `attente` stands for both until they come. */
export function useGuideData() {
  const { locale } = useT();
  const { textes: guide, ...attente } = useTextes(TEXTES_GUIDE, locale);
  return { guide, francais: TEXTES_GUIDE.lire('fr').textes, attente };
}
