/*
 * Lays out the timers screen: one `actif` flag drives both the form and the list, while `reveil`
 * goes only to the form, which feeds its reminders.
 */
import { useEcranActif } from '@/core/visibilite';
import { useT } from '@/i18n/intl';
import { Screen } from '@/ui';
import { FormulaireMinuteur } from './parts/FormulaireMinuteur';
import { ListeMinuteurs } from './parts/ListeMinuteurs';

export function Minuteurs() {
  const { t } = useT();
  const { actif, reveil } = useEcranActif();
  return (
    <Screen eyebrow={t('timers.eyebrow')} title={t('timers.title')} sous={t('timers.intro')}>
      <FormulaireMinuteur actif={actif} reveil={reveil} />
      <ListeMinuteurs actif={actif} />
    </Screen>
  );
}
