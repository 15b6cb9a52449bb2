import { useRef, useState } from 'react';
import { useAuth } from '@/core/auth';
import { uid } from '@/core/uid';
import { vibrer } from '@/ui';
import type { Signature } from './donnees';

/** Sends a question or an answer in the player's name, and tells how that goes. */
export function usePublication<T extends Signature>(creer: (message: T) => Promise<number>) {
  const { user, openAuth } = useAuth();
  const [etat, setEtat] = useState<'repos' | 'envoi' | 'echec'>('repos');
  // A try that failed may have been stored all the same: the same words go again under the same mark
  const essai = useRef<{ contenu: string; envoi: string } | null>(null);

  async function publier(message: Omit<T, keyof Signature>, ensuite: (id: number) => unknown) {
    if (!user) return openAuth();
    const contenu = JSON.stringify(message);
    if (essai.current?.contenu !== contenu) essai.current = { contenu, envoi: uid() };
    setEtat('envoi');
    let id: number;
    try {
      id = await creer({ ...message, author: user.id, envoi: essai.current.envoi } as T);
    } catch {
      vibrer('erreur');
      return setEtat('echec');
    }
    essai.current = null;
    vibrer('succes');
    await ensuite(id);
    setEtat('repos');
  }

  return { publier, occupe: etat === 'envoi', echec: etat === 'echec' };
}
