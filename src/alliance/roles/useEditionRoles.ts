import { useCallback, useEffect, useRef, useState } from 'react';
import { type Objet, texte } from '@/core/lecture';
import { useChargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { useToast } from '@/ui';
import type { EntreesOnglet } from '../onglets';
import type { Issue } from '../parts/Resultat';
import { charger, poster, refusDe } from '../requetes';
import {
  apresEnvoi,
  apresLecture,
  type Brouillon,
  brouillonDe,
  changements,
  suivrePropositions,
} from './brouillon';
import {
  lirePropositions,
  lireRolesAlliance,
  lireSynchronisation,
  type PropositionGrade,
} from './rolesAlliance';

export type EditionRoles = ReturnType<typeof useEditionRoles>;

/**
 * The draft of the roles and the tab's requests. While this leader may save them, only "Cancel" and a pull on this
 * very tab drop unsaved edits.
 */
export function useEditionRoles({ id, actif, tour }: EntreesOnglet) {
  const { t } = useT();
  const toast = useToast();
  const [brouillon, setBrouillon] = useState<Brouillon | null>(null);
  const [propositions, setPropositions] = useState<Map<number, PropositionGrade> | null>(null);
  const [coches, setCoches] = useState<number[]>([]);
  const [carteOuverte, setCarteOuverte] = useState<string | null>(null);
  const [occupe, setOccupe] = useState<'' | 'propose' | 'enregistre' | 'discord'>('');
  const [issue, setIssue] = useState<Issue | null>(null);
  const [relectures, setRelectures] = useState(0);

  const visite = actif ? `${id} ${tour}` : null;
  const [visiteVue, setVisiteVue] = useState(visite);
  if (visite !== visiteVue) {
    setVisiteVue(visite);
    setPropositions(null);
    setIssue(null);
    setCarteOuverte(null);
    setCoches([]);
  }

  const tourVu = useRef(tour);
  const lecture = useChargement(visite && `${visite} ${relectures}`, async (signal) => {
    const abandonne = tourVu.current !== tour ? brouillon : null;
    const lu = await charger(id, '?roles=1', lireRolesAlliance);
    if (signal.aborted) return;
    setBrouillon((b) => (b && lu.peutModifier ? apresLecture(b, lu, abandonne ?? b.lu) : brouillonDe(lu)));
  });
  // After the read has started, which thus knows that a pull asked for it
  useEffect(() => {
    tourVu.current = tour;
  }, [tour]);

  const modifier = useCallback(
    (geste: (b: Brouillon) => Brouillon) => setBrouillon((b) => b && geste(b)),
    [],
  );

  async function demander(quoi: typeof occupe, corps: Objet & { action: string }) {
    setOccupe(quoi);
    if (quoi !== 'propose') setIssue(null);
    const reponse = await poster(id, corps);
    setOccupe('');
    // It may be done all the same, or refused because another leader has changed this one's place
    if (!reponse.ok) setRelectures((n) => n + 1);
    return reponse;
  }

  /** The result line stands after the last member, far from the button that was pressed. */
  function annoncer(ok: boolean, message: string) {
    setIssue({ ok, texte: message });
    toast(message, ok ? 'ok' : 'erreur');
  }

  return {
    brouillon,
    lecture,
    propositions,
    coches,
    setCoches,
    carteOuverte,
    setCarteOuverte,
    occupe,
    issue,
    modifier,
    annuler() {
      modifier(({ lu }) => brouillonDe(lu));
      setPropositions(null);
    },
    async proposer() {
      const { ok, statut, j } = await demander('propose', { action: 'proposerGrades' });
      if (!ok) return annoncer(ok, t(refusDe(statut)));
      const { joursPointes: n, propositions: liste } = lirePropositions(j);
      const parMembre = new Map(liste.map((p) => [p.id, p]));
      setPropositions(parMembre);
      modifier((b) => suivrePropositions(b, parMembre));
      annoncer(ok, n > 0 ? t('roles.propose', { n }) : t('roles.proposeVide'));
    },
    async enregistrer() {
      if (!brouillon) return;
      const { ok, statut, j } = await demander('enregistre', { action: 'roles', ...changements(brouillon) });
      if (!ok) return annoncer(ok, texte(j.error) || t(refusDe(statut)));
      modifier((b) => apresEnvoi(b, brouillon));
      setPropositions(null);
      setRelectures((n) => n + 1);
      annoncer(ok, t(brouillon.lu.discord.relie ? 'roles.enregistreDiscord' : 'roles.enregistre'));
    },
    async synchroniser() {
      const { ok, statut, j } = await demander('discord', { action: 'synchroniser' });
      if (!ok)
        return setIssue({ ok, texte: t(j.raison === 'droits' ? 'roles.discordDroits' : refusDe(statut)) });
      const { misAJour, membres, pasRelies, pseudosRefuses, ordre } = lireSynchronisation(j);
      const phrases = [
        t('roles.discordOk', { n: misAJour, membres, pasRelies }),
        pseudosRefuses > 0 && t('roles.pseudosRefuses', { n: pseudosRefuses }),
        !ordre && t('roles.ordreTitre'),
      ];
      setIssue({ ok, texte: phrases.filter(Boolean).join(' · ') });
      setRelectures((n) => n + 1);
    },
  };
}
