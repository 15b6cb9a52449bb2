import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { EnAttente, Screen, Txt } from '@/ui';
import { CODE_PLAN } from './modele';
import { Editeur } from './parts/Editeur';
import { useDocument } from './useDocument';

export function PagePlan() {
  const { id = '' } = useParametres();
  return CODE_PLAN.test(id) ? <VuePlan key={id} id={id} /> : <Introuvable />;
}

function VuePlan({ id }: { id: string }) {
  const ouvert = useDocument(id);
  const { p, rep, introuvable, erreur, enCharge, plan } = ouvert;
  if (introuvable) return <Introuvable />;
  if (p && rep && !ouvert.verrou) return <Editeur id={id} ouvert={{ ...ouvert, p, rep }} />;
  return (
    <Screen>
      <EnAttente de={{ echec: erreur, enCours: enCharge, recharger: () => plan.charger() }} />
    </Screen>
  );
}

function Introuvable() {
  const { t } = useT();
  return (
    <Screen>
      <Txt v="h1" size={26} accessibilityRole="header">
        {t('plans.introuvable')}
      </Txt>
    </Screen>
  );
}
