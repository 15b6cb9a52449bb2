import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useAuth } from '@/core/auth';
import { useVisible } from '@/core/visibilite';
import { useT } from '@/i18n/intl';
import { annoncer } from './annonce';
import { documentDe, tenirDocument } from './documents';

/** Loads a plan for whoever is signed in, and tells its saving when the page comes and goes. */
export function useDocument(code: string) {
  const [plan] = useState(() => documentDe(code));
  const { ready, user } = useAuth();
  const { visible, visibleRef } = useVisible();
  // The account's record is new at each renewal of its token: only another account loads again
  const compte = ready ? (user?.id ?? '') : null;

  const { t } = useT();
  const prevenir = useEffectEvent((titre: string) => annoncer(t, titre));

  useEffect(() => tenirDocument(code, plan, prevenir), [code, plan]);
  useEffect(() => plan.montrer(visible), [plan, visible]);
  useEffect(() => {
    // Not through a render: a tab that is closing draws no more
    const suivi = AppState.addEventListener('change', (etat) =>
      plan.montrer(etat === 'active' && visibleRef.current),
    );
    return () => suivi.remove();
  }, [plan, visibleRef]);
  useEffect(() => {
    if (compte !== null) plan.ouvrir(compte);
  }, [plan, compte]);

  return { plan, visible, ...useSyncExternalStore(plan.ecouter, plan.lire) };
}

export type DocumentOuvert = ReturnType<typeof useDocument>;
