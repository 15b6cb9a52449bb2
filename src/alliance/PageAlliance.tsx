import { ErreurApi } from '@/core/api';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Card, EnAttente, Screen, Txt } from '@/ui';
import { Direction } from './Direction';
import { SansRole } from './parts/SansRole';
import { useGestion } from './useGestion';

export function PageAlliance() {
  const id = Number(useParametres().id);
  return Number.isInteger(id) && id > 0 ? <AllianceView key={id} id={id} /> : <Introuvable />;
}

function Introuvable() {
  const { t } = useT();
  return (
    <Screen title={t('gest.lien')}>
      <Card>
        <Txt c="dim" center>
          {t('gest.introuvable')}
        </Txt>
      </Card>
    </Screen>
  );
}

function AllianceView({ id }: { id: number }) {
  const { t } = useT();
  const { lecture, gestion } = useGestion(id);
  if (gestion) return gestion.rep.role ? <Direction gestion={gestion} /> : <SansRole gestion={gestion} />;
  if (lecture.erreur instanceof ErreurApi && lecture.erreur.status === 404) return <Introuvable />;
  return (
    <Screen title={t('gest.lien')}>
      <EnAttente de={lecture} />
    </Screen>
  );
}
