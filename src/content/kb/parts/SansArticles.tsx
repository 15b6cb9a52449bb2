import { useT } from '@/i18n/intl';
import { EnAttente, Screen } from '@/ui';
import type { useSavoir } from '../useSavoir';

/** A page of the knowledge base while a browser fetches the articles, or couldn't. */
export function SansArticles({ attente }: Pick<ReturnType<typeof useSavoir>, 'attente'>) {
  const { t } = useT();
  return (
    <Screen title={t('kb.title')}>
      <EnAttente de={attente} message={t('app.site.erreur.corps')} />
    </Screen>
  );
}
