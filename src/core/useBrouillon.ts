import { type SetStateAction, useState } from 'react';
import { useAuth } from './auth';
import { champs, texte } from './lecture';
import { lireJson, tenterTexte } from './store';

/**
 * A text that the player writes to others. It outlives its screen and the app, which a phone ends while they look at the
 * game. Another account doesn't find it; a guest's goes along into theirs.
 */
export function useBrouillon(nom: string) {
  const compte = useAuth().user?.id;
  const cle = `df_brouillon_${nom}`;
  function lire() {
    const garde = champs(lireJson(cle, null));
    return (garde.compte ?? compte) === compte ? texte(garde.texte) : '';
  }
  const [saisie, setSaisie] = useState(() => ({ compte, texte: lire() }));
  // A start knows its player only after a moment
  if (saisie.compte !== compte) setSaisie({ compte, texte: saisie.texte || lire() });

  function poser(suite: SetStateAction<string>) {
    const suivre = typeof suite === 'function' ? suite : () => suite;
    setSaisie((avant) => ({ ...avant, texte: suivre(avant.texte) }));
    // The screen may have gone by the time that its text has been sent
    const reste = suivre(lire());
    tenterTexte(cle, reste ? JSON.stringify({ texte: reste, compte }) : null);
  }
  return [saisie.texte, poser] as const;
}
