import { useState } from 'react';
import { useAuth } from '@/core/auth';
import { creerMarque } from '@/core/marque';
import { vibrer } from '@/ui';
import { type Signature, tropEcrit } from './donnees';

/** Sends a question or an answer in the player's name, and tells how that goes. */
export function usePublication<T extends Signature>(creer: (message: T) => Promise<number>) {
  const { user, openAuth } = useAuth();
  const [etat, setEtat] = useState<'repos' | 'envoi' | 'echec' | 'trop'>('repos');
  const [marque] = useState(creerMarque);

  async function publier(message: Omit<T, keyof Signature>, ensuite: (id: number) => unknown) {
    if (!user) return openAuth();
    setEtat('envoi');
    let id: number;
    try {
      id = await creer({ ...message, author: user.id, envoi: marque.pour(message) } as T);
    } catch (erreur) {
      vibrer('erreur');
      return setEtat(tropEcrit(erreur) ? 'trop' : 'echec');
    }
    marque.oublier();
    vibrer('succes');
    await ensuite(id);
    setEtat('repos');
  }

  return { publier, occupe: etat === 'envoi', echec: etat === 'echec', trop: etat === 'trop' };
}
