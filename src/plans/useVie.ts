import { router, useIsFocused, useNavigation } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { champs, texte } from '@/core/lecture';
import { ouvrir } from '@/core/liens';
import { creerMarque } from '@/core/marque';
import { vibrer } from '@/ui';
import type { DocumentPlan } from './document';

const MESSAGE = 3500;

export type CleFlash =
  | 'lien'
  | 'discord'
  | 'lier'
  | 'pasLie'
  | 'image'
  | 'imageErreur'
  | 'copieErreur'
  | 'copiePerdue'
  | 'copieTrop'
  | 'pasMembre'
  | 'supprimerErreur'
  | 'supprimerPerdu';

/** A plan's copy and its end, and the one short-lived message that all panels share. */
export function useVie(id: string, serveur: number, plan: DocumentPlan) {
  const { openAuth } = useAuth();
  const [message, setMessage] = useState<{ cle: CleFlash } | null>(null);
  const [envoiCopie, setEnvoiCopie] = useState(false);
  const [marque] = useState(creerMarque);
  const flash = useCallback((cle: CleFlash) => setMessage({ cle }), []);
  useEffect(() => {
    if (!message) return;
    const attente = setTimeout(() => setMessage(null), MESSAGE);
    return () => clearTimeout(attente);
  }, [message]);

  const retourServeur = useCallback(() => router.dismissTo(`/serveurs/${serveur}?onglet=plans`), [serveur]);

  // A slow answer must not carry off a player who has moved on: they find the plan gone on coming back
  const navigation = useNavigation();
  const devant = useIsFocused();
  const [supprime, setSupprime] = useState(false);
  useEffect(() => {
    if (supprime && devant) retourServeur();
  }, [supprime, devant, retourServeur]);

  return {
    copie: message?.cle ?? ('' as const),
    flash,
    envoiCopie,
    retourServeur,

    async dupliquer() {
      if (!plan.lire().rep?.connecte) return openAuth('signup');
      setEnvoiCopie(true);
      // The services copy what they have stored: a copy must not lack the orders that an editor sees
      const entier = (await plan.aJour()) || !plan.lire().rep?.peutModifier;
      const body = { copie: id, envoi: marque.pour(plan.lire().p) };
      const compte = plan.compte();
      const reponse = entier ? await tenter(`/api/serveurs/${serveur}/plans`, { body, compte }) : null;
      setEnvoiCopie(false);
      // A copy keeps its mark then, by which the next tap opens this very one
      if (!navigation.isFocused()) return;
      const { id: copie, raison } = champs(reponse?.d);
      if (texte(copie)) {
        marque.oublier();
        return ouvrir(`/p/${copie}`);
      }
      vibrer('erreur');
      if (raison === 'membre') flash('pasMembre');
      else if (reponse?.statut === 429) flash('copieTrop');
      else flash(reponse?.statut === 0 ? 'copiePerdue' : 'copieErreur');
    },

    async supprimer() {
      const { ok, statut, d } = await tenter(`/api/plans/${id}`, { method: 'DELETE' });
      // An earlier try whose answer was lost may have deleted it
      if (!ok && champs(d).raison !== 'plan') return flash(statut ? 'supprimerErreur' : 'supprimerPerdu');
      plan.oublier();
      setSupprime(true);
    },
  };
}
