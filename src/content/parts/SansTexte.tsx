import type { ComponentProps } from 'react';
import { useT } from '@/i18n/intl';
import { EnAttente, Screen } from '@/ui';

type Props = { titre: string; attente: ComponentProps<typeof EnAttente>['de'] };

/** A page while a browser fetches its text, or couldn't. */
export function SansTexte({ titre, attente }: Props) {
  const { t } = useT();
  return (
    <Screen title={titre}>
      <EnAttente de={attente} message={t('app.site.erreur.corps')} />
    </Screen>
  );
}
