import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useChargement } from '@/core/useChargement';
import { useRegarde } from '@/core/visibilite';
import { useT } from '@/i18n/intl';
import { useToast } from '@/ui';
import { langueDates } from '../alliance';
import { ecrireJour } from '../jours';
import type { EntreesOnglet } from '../onglets';
import { charger } from '../requetes';
import { lirePointageJour } from './jour';
import { creerJournee } from './journee';

export type EntreesJournee = EntreesOnglet & { jourInitial?: string };
export type Journee = ReturnType<typeof useJournee>;

/** Reads the day while its tab shows, and says how its writes have ended. */
export function useJournee({ gestion, actif, tour, jourInitial = '' }: EntreesJournee) {
  const { id, discord } = gestion.rep.alliance;
  const langue = useT();
  const derniere = useRef(langue);
  useEffect(() => {
    derniere.current = langue;
  });
  const toast = useToast();
  const regarde = useRegarde(actif);
  const [journee] = useState(() =>
    creerJournee(jourInitial, {
      lire: (jour) => charger(id, `?pointage=${jour}`, lirePointageJour),
      ecrire: gestion.poster,
      regarde: () => regarde.current,
      annoncer({ ok, mots }, jour) {
        const { t, locale } = derniere.current;
        const date = jour && ecrireJour(jour, langueDates(locale), { day: 'numeric', month: 'long' });
        toast(date ? `${date} · ${mots(t)}` : mots(t), ok ? 'ok' : 'erreur');
      },
    }),
  );
  const { issue, lectures, ...etat } = useSyncExternalStore(journee.ecouter, journee.lire);
  const lecture = useChargement(actif ? `${tour} ${lectures}` : null, journee.charger);
  // A link may lead to another day of the alliance that is open
  useEffect(() => {
    if (jourInitial && jourInitial !== journee.lire().jour) journee.aller(jourInitial);
  }, [journee, jourInitial]);

  return {
    ...etat,
    ...journee,
    lecture,
    issue: issue && { ok: issue.ok, texte: issue.mots(langue.t) },
    valider: () => journee.conclure('valider', discord ? 'pt.site.valideDiscord' : 'pt.valideOk'),
    proposer: () => journee.conclure('proposer', 'pt.formulairePoste'),
  };
}
