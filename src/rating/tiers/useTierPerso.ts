import { useSyncExternalStore } from 'react';
import { proprietaire, useAuth } from '@/core/auth';
import { useStocke } from '@/core/store';
import { AU_REPOS, calculer, lireEtat, sAbonner } from './calcul';
import { readPersonal } from './classement';

/** The personal ranking and its job. A signed-in player sees neither when it is another's. */
export function useTierPerso() {
  const { user, openAuth } = useAuth();
  const etat = useSyncExternalStore(sAbonner, lireEtat, lireEtat);
  const garde = useStocke(readPersonal);
  const { busy, progress, muet, err } = etat.compte === user?.id ? etat : AU_REPOS;
  return {
    classement: user && garde?.compte && garde.compte !== user.id ? null : garde,
    busy,
    muet,
    err,
    part: progress?.total ? progress.done / progress.total : 0,
    lancer() {
      if (!user) return openAuth();
      void calculer({ compte: user.id, estChezLui: () => proprietaire() === user.id, openAuth });
    },
  };
}
