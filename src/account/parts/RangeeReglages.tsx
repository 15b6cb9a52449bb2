import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Row } from '@/ui';

export function RangeeReglages() {
  const { t } = useT();
  return (
    <Row
      icone="reglages"
      titre={t('app.reglages.titre')}
      sous={t('app.plus.reglages.sub')}
      onPress={() => ouvrir('/reglages')}
    />
  );
}
