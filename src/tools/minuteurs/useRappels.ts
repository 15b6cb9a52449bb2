import { useCallback, useEffect, useMemo, useState } from 'react';
import { alarmesExactes, demanderAlarmesExactes, demanderPermission } from '@/core/notifs';
import { useT } from '@/i18n/intl';
import type { Minuteur } from './minuteur';
import { accorder, type EtatNotifs, etatNotifs, programmer } from './rappels';

/** "inexacte": notifications come, but Android may hold them back. */
export type EtatRappels = EtatNotifs | 'inexacte';

/** Whether the end of a timer will be told, and what the player can do about it. */
export function useRappels(actif: boolean, reveil: number) {
  const { t } = useT();
  const titre = t('timers.notif.title');
  const corpsDefaut = t('timers.notif.bodyFallback');
  const textes = useMemo(() => ({ titre, corpsDefaut }), [titre, corpsDefaut]);
  const [etat, setEtat] = useState<EtatRappels | null>(null);

  const relire = useCallback(async () => {
    const lu = await etatNotifs();
    setEtat(lu === 'accordee' && !(await alarmesExactes()) ? 'inexacte' : lu);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the player may come back from the phone's settings
  useEffect(() => {
    if (!actif) return;
    relire();
    accorder(textes);
  }, [actif, reveil, textes, relire]);

  return {
    etat,
    rappeler: (minuteur: Minuteur) => programmer(minuteur, textes).then(relire),
    /** Asks for the permission that is missing. */
    async autoriser() {
      const permis = await (etat === 'inexacte' ? demanderAlarmesExactes() : demanderPermission());
      await relire();
      if (permis) await accorder(textes);
    },
  };
}
