import { useMemo } from 'react';
import { estFrontiere, surface } from '../modele';
import { couleurOrdre } from '../ordres';
import type { Controleur } from '../usePlan';
import { type Motifs, peindrePlan } from './fond';

const RIEN: number[] = [];

/** The general map's painted background; null without the index picture. `propre` is for the boards. */
export function useFondPlan(ctl: Controleur, propre = false): string | null {
  const { index, teintes, alliances, groupes, brouillon } = ctl;
  const { els, equipes } = ctl.p;
  const attenue = propre ? ctl.attenuesPropre : ctl.attenues;
  const enCours =
    !propre && ctl.niveau === 'general' && brouillon && surface(brouillon.k) ? brouillon.pts : RIEN;

  return useMemo(() => {
    if (!index) return null;
    const motifs: Motifs = { zones: [], fronts: [], enCours };
    for (const ordre of els) {
      if (!surface(ordre.k) || ordre.d || attenue(ordre)) continue;
      const motif = { pts: ordre.pts, col: couleurOrdre(ordre, alliances, equipes) };
      (estFrontiere(ordre) ? motifs.fronts : motifs.zones).push(motif);
    }
    for (const pts of groupes) motifs.fronts.push({ pts, col: null });
    return peindrePlan(index, teintes, motifs);
  }, [index, teintes, els, equipes, alliances, groupes, attenue, enCours]);
}
