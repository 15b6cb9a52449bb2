import { router, useIsFocused } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { type ReponseApi, tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { champs } from '@/core/lecture';
import { ouvrir } from '@/core/liens';
import { creerMarque } from '@/core/marque';
import { useT } from '@/i18n/intl';
import { useEnvoi } from '@/ui/useEnvoi';
import { type Creation, creerPlan } from './creerPlan';
import type { DocumentPlan } from './document';

const NON_ENREGISTRE: Creation = { ok: false, statut: 409, id: '', raison: '' };

/** A plan's copy and its end. */
export function useVie(id: string, serveur: number, plan: DocumentPlan) {
  const { t } = useT();
  const { openAuth } = useAuth();
  const [marque] = useState(creerMarque);
  const duplication = useEnvoi<Creation>({
    sujet: t('plans.dupliquer'),
    refus: ({ raison }) => raison === 'membre' && t('plans.pasMembre'),
  });
  const suppression = useEnvoi<Pick<ReponseApi, 'ok' | 'statut'>>({ sujet: t('plans.supprimerPlan') });
  const retourServeur = useCallback(() => router.dismissTo(`/serveurs/${serveur}?onglet=plans`), [serveur]);

  // A slow answer must not carry off a player who has moved on: they find the plan gone on coming back
  const devant = useIsFocused();
  const [supprime, setSupprime] = useState(false);
  useEffect(() => {
    if (supprime && devant) retourServeur();
  }, [supprime, devant, retourServeur]);

  return {
    duplication,
    suppression,
    retourServeur,

    async dupliquer() {
      if (!plan.lire().rep?.connecte) return openAuth('signup');
      const copie = await duplication.envoyer(async () => {
        // The services copy what they have stored: a copy must not lack the orders that an editor sees
        if (!(await plan.aJour()) && plan.lire().rep?.peutModifier) return NON_ENREGISTRE;
        return creerPlan(serveur, { copie: id, envoi: marque.pour(plan.lire().p) }, plan.compte());
      });
      // For a player who has moved on it keeps its mark, by which the next tap opens this very one
      if (!copie?.regarde) return;
      marque.oublier();
      ouvrir(`/p/${copie.id}`);
    },

    async supprimer() {
      const fait = await suppression.envoyer(async () => {
        const { ok, statut, d } = await tenter(`/api/plans/${id}`, { method: 'DELETE' });
        // An earlier try whose answer was lost may have deleted it
        return { ok: ok || champs(d).raison === 'plan', statut };
      });
      if (!fait) return;
      plan.oublier();
      setSupprime(true);
    },
  };
}
