import { useState } from 'react';
import { useAuth } from '@/core/auth';
import { vibrer } from '@/ui';

/** Sends a question or an answer in the player's name, and tells how that goes. */
export function usePublication() {
  const { user, openAuth } = useAuth();
  const [etat, setEtat] = useState<'repos' | 'envoi' | 'echec'>('repos');

  async function publier<T>(envoyer: (author: string) => Promise<T>, ensuite: (resultat: T) => unknown) {
    if (!user) return openAuth();
    setEtat('envoi');
    let resultat: T;
    try {
      resultat = await envoyer(user.id);
    } catch {
      vibrer('erreur');
      return setEtat('echec');
    }
    vibrer('succes');
    await ensuite(resultat);
    setEtat('repos');
  }

  return { publier, occupe: etat === 'envoi', echec: etat === 'echec' };
}
