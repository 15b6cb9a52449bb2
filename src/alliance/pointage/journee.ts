import { creerEcritures } from '@/core/ecritures';
import { creerEtat } from '@/core/etat';
import type { Objet } from '@/core/lecture';
import type { Cle } from '@/i18n/catalogues';
import type { Traduction } from '@/i18n/intl';
import { decaler } from '../jours';
import { type Poster, refusDe } from '../requetes';
import {
  aPreremplir,
  avecPointage,
  codeDuPointage,
  type LigneJour,
  lirePointage,
  type PointageJour,
  type PointageMembre,
  pointageDuCode,
  type Touche,
} from './jour';

type Action = 'valider' | 'discord' | 'proposer';

/** How something ended, in the language that the leader reads by then. */
export type Annonce = { ok: boolean; mots: (t: Traduction['t']) => string };

type Moyens = {
  /** Reads a day, or the current one for "". Fails without a sound answer. */
  lire(jour: string): Promise<PointageJour>;
  ecrire: Poster;
  /** Whether the leader looks at the tab. */
  regarde(): boolean;
  /** Says it above the page; `jour` is for a leader who looks at something else. */
  annoncer(annonce: Annonce, jour?: string): void;
};

type Retouche = { jour: string; membre: number; pointage: PointageMembre | null };

const retoucher = (tenu: PointageJour, { jour, membre, pointage }: Retouche) =>
  tenu.jour === jour ? avecPointage(tenu, membre, pointage) : tenu;

/** The attendance that a leader records, day by day. */
export function creerJournee(depart: string, { lire, ecrire, regarde, annoncer }: Moyens) {
  const etat = creerEtat({
    /** The day that the leader looks at or waits for; empty until the services have named the current one. */
    jour: depart,
    /** The day that is shown. It stays until another has arrived, and every write names it. */
    tenu: null as PointageJour | null,
    /** Rises with whatever calls for a new read. */
    lectures: 0,
    /** The last read left something to pre-fill. */
    suggere: false,
    occupes: [] as readonly Action[],
    issue: null as Annonce | null,
  });
  const ecritures = creerEcritures<PointageMembre | null>();
  /** The taps that the read under way may not know of, by day and member. */
  const retouches = new Map<string, Retouche>();
  /** Who has been recorded, here or elsewhere, since the pre-fill began. */
  const pointes = new Set<string>();
  /** The day of each record that was put back because it was lost. */
  const perdus: string[] = [];
  /** The pre-fill under way, and how many records were lost before it. */
  let remplissage: { fin: Promise<void>; perdus: number } | null = null;

  const jourTenu = () => etat.lire().tenu?.jour ?? '';
  const ailleurs = (jour: string) => !regarde() || etat.lire().jour !== jour;
  const relire = () => etat.poser({ lectures: etat.lire().lectures + 1 });

  function aller(jour: string) {
    etat.poser({ jour, issue: null });
    relire();
  }

  function dire(jour: string, ok: boolean, mots: Annonce['mots']) {
    if (ailleurs(jour)) annoncer({ ok, mots }, jour);
    else etat.poser({ issue: { ok, mots } });
  }

  async function envoyer(jour: string, corps: Objet & { action: string }) {
    const reponse = await ecrire({ jour, ...corps });
    if (reponse.ok) return reponse.j;
    dire(jour, false, (t) => refusDe(reponse, t, { salon: 'pt.site.sansSalon' }));
    return null;
  }

  async function pointer(
    { jour, id: membre, pseudo, pointage: avant }: LigneJour,
    valeur: string,
    tape: { touche: Touche } | { siVide: true },
  ) {
    const cle = `${jour} ${membre}`;
    function montrer(pointage: PointageMembre | null) {
      const retouche = { jour, membre, pointage };
      retouches.set(cle, retouche);
      const { tenu } = etat.lire();
      etat.poser({ tenu: tenu && retoucher(tenu, retouche) });
    }
    const apres = pointageDuCode(valeur, avant?.par ?? '…');
    pointes.add(cle);
    montrer(apres);
    const prise = await ecritures.ecrire(cle, {
      avant,
      async envoyer(tenue) {
        const corps = { action: 'pointer', membre, valeur, avant: codeDuPointage(tenue), ...tape };
        const reponse = await envoyer(jour, corps);
        return reponse && { tenue: 'pointage' in reponse ? lirePointage(reponse.pointage) : apres };
      },
      remettre(pointage) {
        perdus.push(jour);
        montrer(pointage);
        // The message line may be a hundred rows away
        const mots: Annonce['mots'] = (t) => `${pseudo} · ${t('plans.erreur')}`;
        annoncer({ ok: false, mots }, ailleurs(jour) ? jour : undefined);
      },
    });
    // Another leader's part of the record shows too
    if (prise && prise.tenue !== apres && !ecritures.enCours(cle)) montrer(prise.tenue);
  }

  async function pendant(action: Action, travail: () => Promise<void>) {
    etat.poser({ occupes: [...etat.lire().occupes, action] });
    await travail();
    etat.poser({ occupes: etat.lire().occupes.filter((autre) => autre !== action) });
  }

  async function remplir(tenu: PointageJour) {
    pointes.clear();
    for (const { ligne, code } of aPreremplir(tenu))
      if (!pointes.has(`${tenu.jour} ${ligne.id}`)) await pointer(ligne, code, { siVide: true });
    relire();
  }

  /** Ends when all that was recorded here is settled; tells whether there was anything to wait for. */
  async function attendre() {
    const remplit = remplissage !== null;
    await remplissage?.fin;
    return (await ecritures.attendre()).length > 0 || remplit;
  }

  async function conclure(jour: string, action: 'valider' | 'proposer', succes: Cle) {
    // What the bot posts is to count the pre-fill and the last taps too
    const avant = remplissage?.perdus ?? perdus.length;
    await attendre();
    const complet = !perdus.slice(avant).includes(jour);
    if (!complet) dire(jour, false, (t) => t('pt.site.nonEnregistre'));
    const reponse = complet && (await envoyer(jour, { action }));
    if (reponse) dire(jour, true, (t) => t(reponse.poste === false ? 'pt.site.valideSeul' : succes));
    // What was lost, be it only its answer, may be recorded or validated all the same
    if (!reponse || action === 'valider') relire();
  }

  return {
    lire: etat.lire,
    ecouter: etat.ecouter,
    aller,
    attendre,

    async charger(signal: AbortSignal) {
      for (const cle of retouches.keys()) if (!ecritures.enCours(cle)) retouches.delete(cle);
      const { jour } = etat.lire();
      const lu = await lire(jour).catch((erreur) => {
        if (etat.lire().tenu && !signal.aborted) annoncer({ ok: false, mots: (t) => t('plans.erreur') });
        throw erreur;
      });
      if (signal.aborted) return;
      for (const { id, pointage } of lu.lignes) if (pointage) pointes.add(`${lu.jour} ${id}`);
      const tenu = [...retouches.values()].reduce(retoucher, lu);
      etat.poser({ tenu, jour: jour || lu.jour, suggere: aPreremplir(tenu).length > 0 });
    },

    avancer: (jours: 1 | -1) => aller(decaler(jourTenu(), jours)),

    poser: pointer,

    async relierPlan(plan: string | null) {
      await envoyer(jourTenu(), { action: 'planPointage', plan });
      // Without an answer it may be linked all the same
      relire();
    },

    preremplir() {
      const { tenu } = etat.lire();
      if (!tenu) return;
      const fin = pendant('discord', () => remplir(tenu)).finally(() => {
        remplissage = null;
      });
      remplissage = { fin, perdus: perdus.length };
    },

    conclure: (action: 'valider' | 'proposer', succes: Cle) =>
      pendant(action, () => conclure(jourTenu(), action, succes)),
  };
}
