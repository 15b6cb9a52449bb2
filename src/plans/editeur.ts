import { creerEtat } from '@/core/etat';
import type { DocumentPlan } from './document';
import * as gestes from './edition';
import { DEPART, type Edition, type Etabli, type Suite } from './edition';
import type { Geo } from './geometrie';
import type { OrdrePlan } from './modele';

type Alentours = {
  geo(): Geo | null;
  /** An order was made, or a limit has stopped a change. */
  sentir(issue: 'succes' | 'erreur'): void;
};

/** Joins the gestures of editing to a plan. Its functions never change, and always see the latest state. */
export function creerEditeur(plan: DocumentPlan, { geo, sentir }: Alentours) {
  const etat = creerEtat(DEPART);
  /** The orders as the last gesture left them: any other list has come from the services. */
  let laisses: OrdrePlan[] = [];

  /** Makes an operation of a gesture. It tells whether the plan has changed. */
  const lier =
    <A extends unknown[]>(geste: (etabli: Etabli, ...valeurs: A) => Suite) =>
    (...valeurs: A): boolean => {
      const { p: tenu, rep } = plan.lire();
      if (!tenu) return false;
      if (tenu.els !== laisses)
        etat.poser({ historique: gestes.reporter(etat.lire().historique, laisses, tenu.els) });
      const { p, ...suite } = geste(
        { ...etat.lire(), p: tenu, edit: !!rep?.peutModifier, geo: geo() },
        ...valeurs,
      );
      laisses = (p ?? tenu).els;
      if (p) plan.modifier(p);
      etat.poser(suite);
      plan.tracer(etat.lire().brouillon !== null);
      if (suite.limite) sentir('erreur');
      else if (suite.toast) sentir('succes');
      return !!p;
    };

  const regler =
    <C extends keyof Edition>(cle: C) =>
    (valeur: Edition[C] | ((avant: Edition[C]) => Edition[C])) =>
      etat.poser({ [cle]: typeof valeur === 'function' ? valeur(etat.lire()[cle]) : valeur });

  return {
    ...etat,
    operations: {
      lier,
      modifier: lier(gestes.modifier),
      majEl: lier(gestes.majEl),
      supprimerElement: lier(gestes.supprimerElement),
      annuler: lier(gestes.annuler),
      changerOutil: lier(gestes.changerOutil),
      choisirAlliances: lier(gestes.choisirAlliances),
      terminer: lier(gestes.terminer),
      annulerTrace: lier(gestes.annulerTrace),
      retoucherTrace: lier(gestes.retoucherTrace),
      toucher: lier(gestes.toucher),
      toucherPoint: lier(gestes.toucherPoint),
      toucherVide: lier(gestes.toucherVide),
      choisirOrdre: lier(gestes.choisirOrdre),
      changerNiveau: lier(gestes.changerNiveau),
      ouvrirDetail: lier(gestes.ouvrirDetail),
      ouvrirTerr: lier(gestes.ouvrirTerr),
      fermerTerr: lier(gestes.fermerTerr),
      fermerPlein: lier(gestes.fermerPlein),
      setPinceau: regler('pinceau'),
      setChoisi: regler('choisi'),
      setPhase: regler('phase'),
      setFiltre: regler('filtre'),
      setToast: regler('toast'),
      setPlein: regler('plein'),
      setReglages: regler('reglages'),
      setLegendeOuverte: regler('legendeOuverte'),
      setEquipesOuvertes: regler('equipesOuvertes'),
    },
  };
}
