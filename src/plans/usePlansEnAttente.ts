import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { annoncer } from './annonce';
import { plansEnAttente } from './plansEnAttente';

/** Sends what the device still keeps of an account's plans, at the app's start and when that account signs in. */
export function usePlansEnAttente() {
  const { t } = useT();
  const { ready, user } = useAuth();
  const compte = ready ? user?.id : undefined;
  const prevenir = useEffectEvent((titre: string) => annoncer(t, titre));
  useEffect(() => {
    if (!compte) return;
    // Most starts have no plan to read
    const documents = () => import('./documents');
    if (plansEnAttente(compte).length > 0)
      documents().then(({ reprendrePlans }) => reprendrePlans(compte, prevenir));
    return () => void documents().then(({ cederPlans }) => cederPlans());
  }, [compte]);
}
