import { useState } from 'react';
import { tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { PATIENCE_TRAVAIL } from '@/core/delai';
import { lireServeur, useRegne } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { useT } from '@/i18n/intl';
import { vibrer } from '@/ui';

type Champs = { serveur: string; regne: number | null; faction: string | null; message: string };

export type Candidature = ReturnType<typeof useCandidature>;

/** An application to become an ambassador. The screen holds it, because its card moves from the foot to the top. */
export function useCandidature() {
  const { locale } = useT();
  const { user, openAuth } = useAuth();
  const sonRegne = useRegne();
  const sonServeur = useStocke(lireServeur);
  const [saisis, setSaisis] = useState<Partial<Champs>>({});
  const [statut, setStatut] = useState<'' | 'envoi' | 'ok' | 'erreur' | 'incomplet' | 'sansReponse'>('');
  // What the player hasn't touched follows their record, which may come late from the cloud copy
  const champs: Champs = {
    serveur: `${sonServeur ?? ''}`,
    regne: sonRegne,
    faction: null,
    message: '',
    ...saisis,
  };
  return {
    ...champs,
    statut,
    changer: (changes: Partial<Champs>) => setSaisis({ ...saisis, ...changes }),
    async candidater() {
      if (!user) return openAuth('signup');
      const serveur = Number(champs.serveur);
      if (!serveur || !champs.regne) {
        vibrer('erreur');
        return setStatut('incomplet');
      }
      setStatut('envoi');
      const reponse = await tenter('/api/serveurs/candidature', {
        body: { ...champs, serveur, locale },
        patience: PATIENCE_TRAVAIL,
      });
      if (reponse.statut) vibrer(reponse.ok ? 'succes' : 'erreur');
      setStatut(reponse.ok ? 'ok' : reponse.statut ? 'erreur' : 'sansReponse');
    },
  };
}
