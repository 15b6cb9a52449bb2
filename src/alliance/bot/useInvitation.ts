import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { ouvrir } from '@/core/liens';
import { useRegarde } from '@/core/visibilite';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { toast } from '@/ui';
import { demanderInvitation, type InvitationBot, refusDe } from './invitation';

type Copie = 'invit' | 'lier' | 'annonce';

const COPIE_MS = 2500;

/** The bot's invitation, and the texts that a leader carries over to the chat. */
export function useInvitation(alliance: number | null) {
  const { t } = useT();
  const regarde = useRegarde();
  const [invitation, setInvitation] = useState<InvitationBot | null>(null);
  const [occupe, setOccupe] = useState(false);
  const [erreur, setErreur] = useState<Cle | null>(null);
  const [copie, setCopie] = useState<Copie | null>(null);
  useEffect(() => {
    if (!copie) return;
    const minuteur = setTimeout(() => setCopie(null), COPIE_MS);
    return () => clearTimeout(minuteur);
  }, [copie]);

  async function inviter() {
    if (alliance === null) return;
    setOccupe(true);
    setErreur(null);
    const recue = await demanderInvitation(alliance);
    setOccupe(false);
    if (!recue.code || !recue.installation) return setErreur(refusDe(recue));
    setInvitation(recue);
    // A slow answer must not carry off a player who has moved on
    if (regarde.current) ouvrir(recue.installation);
  }

  async function copier(texte: string, cle: Copie) {
    if (!(await setStringAsync(texte).catch(() => false))) return;
    setCopie(cle);
    toast(`✓ ${t('bot.site.copie')}`);
  }

  return { invitation, occupe, erreur, copie, inviter, copier };
}
