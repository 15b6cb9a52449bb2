import { useRef, useState } from 'react';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { vibrer } from '@/ui';
import { envoyerContact, type TypeContact } from './contact';
import { useJeton } from './parts/Turnstile';

const VIDE = { kind: 'suggestion' as TypeContact, name: '', email: '', message: '' };

export function useContact() {
  const { t } = useT();
  const { user, profile } = useAuth();
  const [saisie, setSaisie] = useState(VIDE);
  const [occupe, setOccupe] = useState(false);
  const [erreur, setErreur] = useState('');
  const [envoye, setEnvoye] = useState(false);
  const { jeton, manque, renouveler, defi } = useJeton();
  const enCours = useRef(false);

  const changer = (changements: Partial<typeof VIDE>) => setSaisie((avant) => ({ ...avant, ...changements }));

  /** Why the message didn't go out, or "". */
  async function envoyer(message: string): Promise<string> {
    const refus = await envoyerContact({
      kind: saisie.kind,
      name: saisie.name.trim() || profile?.pseudo || null,
      email: saisie.email.trim() || null,
      message,
      company: '',
      turnstile: jeton,
      user_id: user?.id ?? null,
    });
    return refus ? t(refus) : '';
  }

  return {
    saisie,
    changer,
    occupe,
    erreur,
    envoye,
    defi,
    pseudo: profile?.pseudo,

    async soumettre() {
      if (enCours.current) return;
      const message = saisie.message.trim();
      if (message.length < 3) return setErreur(t('contact.err.emptyMessage'));
      if (manque) return setErreur(t('contact.err.captcha'));
      setErreur('');
      setOccupe(true);
      enCours.current = true;
      const echec = await envoyer(message);
      enCours.current = false;
      setOccupe(false);
      setErreur(echec);
      setEnvoye(!echec);
      // What was typed meanwhile waits for the next message
      if (!echec)
        setSaisie((avant) => (avant.message === saisie.message ? { ...avant, message: '' } : avant));
      vibrer(echec ? 'erreur' : 'succes');
      renouveler();
    },

    recommencer: () => setEnvoye(false),
  };
}
