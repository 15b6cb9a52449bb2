import { useState } from 'react';
import type { Objet } from '@/core/lecture';
import { useT } from '@/i18n/intl';
import { useToast } from '@/ui';
import { useEnvoi } from '@/ui/useEnvoi';
import type { Issue } from './parts/Resultat';
import { type MotsDuRefus, type ReponseEcriture, refusDe } from './requetes';
import type { Gestion } from './useGestion';

type Reglages = {
  /** As `useEnvoi` takes them. */
  ouvert?: boolean;
  sujet?: string;
  refus?: MotsDuRefus;
  /** Reads again what the action may have changed, however it went: it may have arrived unheard. */
  relire?: (fait: boolean) => unknown;
};

/** What a player does to an alliance, one action at a time: which is under way, and how the last one ended. */
export function useAction(
  { poster }: Pick<Gestion, 'poster'>,
  { ouvert, sujet, refus, relire }: Reglages = {},
) {
  const { t } = useT();
  const toast = useToast();
  const [action, setAction] = useState('');
  const [fait, setFait] = useState('');
  const { occupe, echec, montrer, envoyer } = useEnvoi<ReponseEcriture>({
    ouvert,
    sujet,
    refus: (reponse) => refusDe(reponse, t, refus),
  });
  const issue: Issue | null = echec || fait ? { ok: !echec, texte: echec || fait } : null;

  function oublier() {
    montrer('');
    setFait('');
  }

  /** Gives the answer, which `dire` words for the player, or null after a failure. */
  async function agir(corps: Objet & { action: string }, dire?: (j: Objet) => string) {
    setAction(corps.action);
    setFait('');
    const reponse = await envoyer(async () => {
      const recue = await poster(corps);
      const relecture = relire?.(recue.ok);
      if (recue.ok) await relecture;
      return recue;
    });
    if (!reponse || !dire) return reponse;
    const message = dire(reponse.j);
    setFait(message);
    if (!reponse.regarde) toast(sujet ? `${sujet} · ${message}` : message);
    return reponse;
  }

  return { occupe, enCours: occupe ? action : '', echec, issue, oublier, agir };
}
