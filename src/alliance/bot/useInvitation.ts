import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { toast } from '@/ui';
import { useEnvoi } from '@/ui/useEnvoi';
import { demanderInvitation, type InvitationBot, pasDInvitation } from './invitation';

type Copie = 'invit' | 'lier' | 'annonce';

const COPIE_MS = 2500;

/** The bot's invitation, and the texts that a leader carries over to the chat. */
export function useInvitation(alliance: number | null) {
  const { t } = useT();
  const [invitation, setInvitation] = useState<InvitationBot | null>(null);
  const { occupe, echec, envoyer } = useEnvoi<InvitationBot>({
    sujet: t('plans.bot.inviter'),
    refus: (recue) => t(pasDInvitation(recue)),
    // It can be asked for again at once
    sansReponse: t('plans.erreur'),
  });
  const [copie, setCopie] = useState<Copie | null>(null);
  useEffect(() => {
    if (!copie) return;
    const minuteur = setTimeout(() => setCopie(null), COPIE_MS);
    return () => clearTimeout(minuteur);
  }, [copie]);

  async function inviter() {
    if (alliance === null) return;
    const recue = await envoyer(() => demanderInvitation(alliance));
    if (!recue) return;
    setInvitation(recue);
    // A slow answer must not carry off a player who has moved on
    if (recue.regarde) ouvrir(recue.installation);
  }

  async function copier(texte: string, cle: Copie) {
    if (!(await setStringAsync(texte).catch(() => false))) return;
    setCopie(cle);
    toast(`✓ ${t('bot.site.copie')}`);
  }

  return { invitation, occupe, echec, copie, inviter, copier };
}
