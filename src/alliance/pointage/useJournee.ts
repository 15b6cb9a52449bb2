import { useCallback, useEffect, useRef, useState } from 'react';
import { creerEcritures } from '@/core/ecritures';
import type { Objet } from '@/core/lecture';
import { useChargement } from '@/core/useChargement';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { useToast } from '@/ui';
import { langueDates } from '../alliance';
import { decaler, ecrireJour } from '../jours';
import type { EntreesOnglet } from '../onglets';
import type { Issue } from '../parts/Resultat';
import { charger, refusDe } from '../requetes';
import {
  aPreremplir,
  avecPointage,
  codeDuPointage,
  type LigneJour,
  lirePointage,
  lirePointageJour,
  type PointageJour,
  type PointageMembre,
  pointageDuCode,
  type Touche,
} from './jour';

export type EntreesJournee = EntreesOnglet & { jourInitial?: string };
export type Journee = ReturnType<typeof useJournee>;

type Action = 'valider' | 'discord' | 'proposer';

type Retouche = { jour: string; membre: number; pointage: PointageMembre | null };

const retoucher = (tenu: PointageJour, { jour, membre, pointage }: Retouche) =>
  tenu.jour === jour ? avecPointage(tenu, membre, pointage) : tenu;

/** The day that is shown, and all that changes it. It stays until another has arrived, and every write names it. */
export function useJournee({ gestion, actif, tour, jourInitial }: EntreesJournee) {
  const { poster } = gestion;
  const { id, discord } = gestion.rep.alliance;
  const { t, locale } = useT();
  const toast = useToast();
  const [tenu, setTenu] = useState<PointageJour | null>(null);
  const [issue, setIssue] = useState<Issue | null>(null);
  const [demande, setDemande] = useState({ jour: jourInitial, jourInitial, numero: 0 });
  if (demande.jourInitial !== jourInitial) {
    setDemande({ ...demande, jourInitial, jour: jourInitial ?? demande.jour });
    setIssue(null);
  }
  /** The day that the leader is looking at or waiting for; empty while they are elsewhere. */
  const vu = useRef('');
  useEffect(() => {
    vu.current = (actif && demande.jour) || '';
    return () => {
      vu.current = '';
    };
  }, [actif, demande.jour]);
  const [occupes, setOccupes] = useState<readonly Action[]>([]);
  const [suggere, setSuggere] = useState(false);
  const [ecritures] = useState(creerEcritures<PointageMembre | null>);
  /** The taps that the read under way may not know of, by day and member. */
  const retouches = useRef(new Map<string, Retouche>());
  /** Who has been recorded, here or elsewhere, since the pre-fill began. */
  const pointes = useRef(new Set<string>());
  /** The day of each record that was put back because it was lost. */
  const perdus = useRef<string[]>([]);
  /** The pre-fill under way, and how many records were lost before it. */
  const remplissage = useRef<{ fin: Promise<void>; perdus: number } | null>(null);

  const relire = (jour?: string) => setDemande((d) => ({ ...d, jour: jour ?? d.jour, numero: d.numero + 1 }));
  const lecture = useChargement(
    actif ? `${id} ${tour} ${demande.jour} ${demande.numero}` : null,
    async (signal) => {
      for (const cle of retouches.current.keys()) if (!ecritures.enCours(cle)) retouches.current.delete(cle);
      const lu = await charger(id, `?pointage=${demande.jour ?? ''}`, lirePointageJour).catch((erreur) => {
        if (tenu && !signal.aborted) toast(t('plans.erreur'), 'erreur');
        throw erreur;
      });
      if (signal.aborted) return;
      for (const ligne of lu.lignes) if (ligne.pointage) pointes.current.add(`${lu.jour} ${ligne.id}`);
      const suite = [...retouches.current.values()].reduce(retoucher, lu);
      setTenu(suite);
      setSuggere(aPreremplir(suite).length > 0);
      if (!demande.jour) relire(lu.jour);
    },
  );

  const jour = tenu?.jour ?? '';
  /** Words about this day, with its date for a leader who has gone elsewhere. */
  const dater = useCallback(
    (message: string) =>
      vu.current === jour
        ? message
        : `${ecrireJour(jour, langueDates(locale), { day: 'numeric', month: 'long' })} · ${message}`,
    [jour, locale],
  );
  const dire = useCallback(
    (ok: boolean, message: string) => {
      if (vu.current === jour) setIssue({ ok, texte: message });
      else toast(dater(message), ok ? 'ok' : 'erreur');
    },
    [jour, dater, toast],
  );
  const ecrire = useCallback(
    async (corps: Objet & { action: string }) => {
      const reponse = await poster({ jour, ...corps });
      if (reponse.ok) return reponse.j;
      dire(false, refusDe(reponse, t, { salon: 'pt.site.sansSalon' }));
      return null;
    },
    [poster, jour, t, dire],
  );

  const poser = useCallback(
    async (
      { id: membre, pseudo, pointage: avant }: LigneJour,
      valeur: string,
      tape: { touche: Touche } | { siVide: true },
    ) => {
      const cle = `${jour} ${membre}`;
      const montrer = (pointage: PointageMembre | null) => {
        const retouche = { jour, membre, pointage };
        retouches.current.set(cle, retouche);
        setTenu((courant) => courant && retoucher(courant, retouche));
      };
      const apres = pointageDuCode(valeur, avant?.par ?? '…');
      pointes.current.add(cle);
      montrer(apres);
      const prise = await ecritures.ecrire(cle, {
        avant,
        async envoyer(tenue) {
          const corps = { action: 'pointer', membre, valeur, avant: codeDuPointage(tenue), ...tape };
          const reponse = await ecrire(corps);
          return reponse && { tenue: 'pointage' in reponse ? lirePointage(reponse.pointage) : apres };
        },
        remettre(pointage) {
          perdus.current.push(jour);
          montrer(pointage);
          // The message line may be a hundred rows away
          toast(dater(`${pseudo} · ${t('plans.erreur')}`), 'erreur');
        },
      });
      // Another leader's part of the record shows too
      if (prise && prise.tenue !== apres && !ecritures.enCours(cle)) montrer(prise.tenue);
    },
    [jour, ecrire, ecritures, t, toast, dater],
  );

  /** Ends when all that was recorded here is settled; tells whether there was anything to wait for. */
  const attendre = useCallback(async () => {
    const remplit = remplissage.current !== null;
    await remplissage.current?.fin;
    return (await ecritures.attendre()).length > 0 || remplit;
  }, [ecritures]);

  async function pendant<T>(action: Action, travail: () => Promise<T>) {
    setOccupes((avant) => [...avant, action]);
    const resultat = await travail();
    setOccupes((avant) => avant.filter((autre) => autre !== action));
    return resultat;
  }

  const conclure = (action: 'valider' | 'proposer', succes: Cle) =>
    pendant(action, async () => {
      // What the bot posts is to count the pre-fill and the last taps too
      const avant = remplissage.current?.perdus ?? perdus.current.length;
      await attendre();
      if (perdus.current.slice(avant).includes(jour)) {
        dire(false, t('pt.site.nonEnregistre'));
        // One whose answer alone was lost is recorded all the same
        relire();
        return false;
      }
      const reponse = await ecrire({ action });
      if (reponse) dire(true, t(reponse.poste === false ? 'pt.site.valideSeul' : succes));
      // Without an answer the day may be validated all the same
      else relire();
      return reponse !== null;
    });

  async function remplir() {
    pointes.current.clear();
    for (const { ligne, code } of tenu ? aPreremplir(tenu) : [])
      if (!pointes.current.has(`${jour} ${ligne.id}`)) await poser(ligne, code, { siVide: true });
    relire();
  }

  return {
    tenu,
    lecture,
    issue,
    occupes,
    /** The last read left something to pre-fill. */
    suggere,
    poser,
    attendre,
    avancer(jours: 1 | -1) {
      setIssue(null);
      relire(decaler(jour, jours));
    },
    async relierPlan(plan: string | null) {
      await ecrire({ action: 'planPointage', plan });
      // Without an answer it may be linked all the same
      relire();
    },
    preremplir() {
      const fin = pendant('discord', remplir).finally(() => {
        remplissage.current = null;
      });
      remplissage.current = { fin, perdus: perdus.current.length };
    },
    async valider() {
      if (await conclure('valider', discord ? 'pt.site.valideDiscord' : 'pt.valideOk')) relire();
    },
    proposer: () => conclure('proposer', 'pt.formulairePoste'),
  };
}
