import { useState } from 'react';
import { tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { PATIENCE_TRAVAIL } from '@/core/delai';
import { lireServeur, useRegne } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { useBrouillon } from '@/core/useBrouillon';
import { useT } from '@/i18n/intl';
import { useEnvoi } from '@/ui/useEnvoi';

type Champs = { serveur: string; regne: number | null; faction: string | null; message: string };

const RIEN: Partial<Champs> = {};

export type Candidature = ReturnType<typeof useCandidature>;

/** An application to become an ambassador. The screen holds it, because its card moves from the foot to the top. */
export function useCandidature() {
  const { t, locale } = useT();
  const { user, openAuth } = useAuth();
  const sonRegne = useRegne();
  const sonServeur = useStocke(lireServeur);
  const [saisis, setSaisis] = useBrouillon('candidature', RIEN);
  const [envoyee, setEnvoyee] = useState(false);
  const { occupe, echec, montrer, envoyer } = useEnvoi({ refus: () => t('serveurs.amb.erreur') });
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
    envoyee,
    occupe,
    echec,
    changer: (changes: Partial<Champs>) => setSaisis({ ...saisis, ...changes }),
    async candidater() {
      if (!user) return openAuth('signup');
      const serveur = Number(champs.serveur);
      if (!serveur || !champs.regne) return montrer(t('serveurs.amb.incomplet'));
      const body = { ...champs, serveur, locale };
      const options = { body, patience: PATIENCE_TRAVAIL };
      if (!(await envoyer(() => tenter('/api/serveurs/candidature', options)))) return;
      setEnvoyee(true);
      setSaisis(RIEN);
    },
  };
}
