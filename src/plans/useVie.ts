import { router } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { tenter } from '@/core/api';
import { useAuth } from '@/core/auth';
import { objet, texte } from '@/core/lecture';
import { ouvrir } from '@/core/liens';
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
  | 'joueursErreur'
  | 'copieErreur'
  | 'pasMembre'
  | 'supprimerErreur';

/** A plan's copy and its end, and the one short-lived message that all panels share. */
export function useVie(id: string, serveur: number, plan: DocumentPlan) {
  const { openAuth } = useAuth();
  const [message, setMessage] = useState<{ cle: CleFlash } | null>(null);
  const [envoiCopie, setEnvoiCopie] = useState(false);
  const flash = useCallback((cle: CleFlash) => setMessage({ cle }), []);
  useEffect(() => {
    if (!message) return;
    const attente = setTimeout(() => setMessage(null), MESSAGE);
    return () => clearTimeout(attente);
  }, [message]);

  const ouverte = useRef(true);
  useEffect(() => {
    ouverte.current = true;
    return () => {
      ouverte.current = false;
    };
  }, []);

  const retourServeur = () => router.dismissTo(`/serveurs/${serveur}?onglet=plans`);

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
      const { ok, d } = entier
        ? await tenter(`/api/serveurs/${serveur}/plans`, { body: { copie: id } })
        : { ok: false, d: null };
      if (!ouverte.current) return;
      setEnvoiCopie(false);
      const reponse = objet(d) ? d : {};
      if (ok && texte(reponse.id)) return ouvrir(`/p/${reponse.id}`);
      vibrer('erreur');
      flash(reponse.raison === 'membre' ? 'pasMembre' : 'copieErreur');
    },

    async supprimer() {
      const { ok } = await tenter(`/api/plans/${id}`, { method: 'DELETE' });
      if (!ok) return flash('supprimerErreur');
      plan.oublier();
      if (ouverte.current) retourServeur();
    },
  };
}
