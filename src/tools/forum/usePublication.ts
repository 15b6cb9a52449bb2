import { useState } from 'react';
import { useAuth } from '@/core/auth';
import { creerMarque } from '@/core/marque';
import { useRegarde } from '@/core/visibilite';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { useToast, vibrer } from '@/ui';
import { type Signature, tropEcrit } from './donnees';

type Reglages<T> = {
  creer: (message: T) => Promise<number>;
  /** What the form says of a failure. */
  refus: Cle;
  /** The form is open; it counts as shown while its screen is in front too. */
  ouvert?: boolean;
};

/** Sends a question or an answer in the player's name, and tells how that goes, wherever the player is by then. */
export function usePublication<T extends Signature>({ creer, refus, ouvert = true }: Reglages<T>) {
  const { t } = useT();
  const toast = useToast();
  const { user, openAuth } = useAuth();
  const [etat, setEtat] = useState<'repos' | 'envoi' | Cle>('repos');
  const [marque] = useState(creerMarque);
  const regarde = useRegarde(ouvert);

  /** `ensuite` learns whether the player still looks at the form. */
  async function publier(
    message: Omit<T, keyof Signature>,
    ensuite: (id: number, regarde: boolean) => unknown,
  ) {
    if (!user) return openAuth();
    setEtat('envoi');
    let id: number;
    try {
      id = await creer({ ...message, author: user.id, envoi: marque.pour(message) } as T);
    } catch (erreur) {
      const raison = tropEcrit(erreur) ? 'app.forum.trop' : refus;
      if (regarde.current) vibrer('erreur');
      else toast(t(raison), 'erreur');
      return setEtat(raison);
    }
    marque.oublier();
    if (regarde.current) vibrer('succes');
    await ensuite(id, regarde.current);
    setEtat('repos');
  }

  return { publier, occupe: etat === 'envoi', echec: etat !== 'repos' && etat !== 'envoi' && t(etat) };
}
