import { useState } from 'react';
import { type AllianceServeur, lireAlliance } from '../alliances';
import type { DocumentPlan } from '../document';
import { posterAlliance } from '../posterAlliance';
import type { CleFlash } from '../useVie';
import { appliquer, creerRegistre, type Mouvement } from './joueurs';

/** The alliances' lists of players. A change shows at once, and goes away again when it isn't stored. */
export function useJoueurs(plan: DocumentPlan, serveur: number, flash: (cle: CleFlash) => void) {
  const [enRoute, setEnRoute] = useState<Mouvement[]>([]);
  const [inscrire] = useState(() =>
    creerRegistre({
      relire: plan.relireAlliances,
      async ecrire(id, voulus, avant) {
        const { ok, d } = await posterAlliance(serveur, { action: 'modifier', id, joueurs: voulus, avant });
        const joueurs = lireAlliance(d.alliance)?.joueurs ?? voulus;
        if (ok)
          plan.setAlliances((toutes) => toutes.map((une) => (une.id === id ? { ...une, joueurs } : une)));
        return ok;
      },
    }),
  );
  return {
    joueursDe: ({ id, joueurs }: AllianceServeur) =>
      enRoute.filter(({ alliance }) => alliance === id).reduce(appliquer, joueurs),

    async majJoueursAlliance(mouvement: Mouvement) {
      setEnRoute((avant) => [...avant, mouvement]);
      const pris = await inscrire(mouvement);
      setEnRoute((avant) => avant.filter((autre) => autre !== mouvement));
      if (!pris) flash('joueursErreur');
      return pris;
    },
  };
}
