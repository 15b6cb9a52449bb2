import { useT } from '@/i18n/intl';
import { SansTexte } from '../../parts/SansTexte';
import type { useSavoir } from '../useSavoir';

/** A page of the knowledge base while a browser fetches the articles, or couldn't. */
export function SansArticles({ attente }: Pick<ReturnType<typeof useSavoir>, 'attente'>) {
  const { t } = useT();
  return <SansTexte titre={t('kb.title')} attente={attente} />;
}
