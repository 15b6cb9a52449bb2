import { Murmure } from '@/game/Murmure';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';

/** Leads a reader on to the composer. */
export function LineNudge({ source, bodyKey }: { source: 'savoir'; bodyKey: Cle }) {
  const { t } = useT();
  return <Murmure source={source} corps={t(bodyKey)} sous={t('nudge.sub')} />;
}
