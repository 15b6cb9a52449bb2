import { useEffect, useRef } from 'react';
import { useAuth } from '@/core/auth';
import { echecDe } from '@/core/echec';
import type { Chargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { useToast } from '@/ui';
import { type Cible, type Sens, setVote, statutDe, type Vote } from './donnees';

/** Casts votes on what a load shows. A vote shows once it is stored, through `appliquer`. */
export function useVote<T>(charge: Chargement<T>, appliquer: (valeur: T, cible: Cible, vote: Vote) => T) {
  const { t } = useT();
  const toast = useToast();
  const { user, openAuth } = useAuth();
  const enVol = useRef(new Set<string>());
  const dernier = useRef({ charge, compte: user?.id });
  useEffect(() => {
    dernier.current = { charge, compte: user?.id };
  });

  return async (cible: Cible, sens: Sens, montre: Vote) => {
    if (!user) return openAuth();
    const cle = JSON.stringify(cible);
    if (enVol.current.has(cle)) return;
    enVol.current.add(cle);
    try {
      const vote = await setVote(user.id, cible, sens, montre);
      if (dernier.current.compte !== user.id) return;
      const { poser, enCours, recharger } = dernier.current.charge;
      poser((valeur) => appliquer(valeur, cible, vote));
      // a read under way may have missed the vote, and still has its own news to bring
      if (enCours) recharger();
    } catch (erreur) {
      toast(t(echecDe(statutDe(erreur))), 'erreur');
      // It may have been cast all the same
      dernier.current.charge.recharger();
    } finally {
      enVol.current.delete(cle);
    }
  };
}
