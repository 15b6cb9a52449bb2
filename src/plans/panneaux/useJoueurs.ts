import { useEffect, useState } from 'react';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { surFermeture } from '@/platform/fermeture';
import { type AllianceServeur, lireAlliance } from '@/servers/alliances';
import { posterAlliance } from '@/servers/posterAlliance';
import { useToast } from '@/ui';
import type { DocumentPlan } from '../document';
import { appliquer, creerRegistre, type Issue, type Mouvement } from './joueurs';

const ECHECS: Record<Exclude<Issue, 'pris'>, Cle> = {
  perdu: 'app.sansReponse',
  souvent: 'app.tropSouvent',
  refuse: 'plans.equipes.erreur',
};

/** How many names a message of a failure tells. */
const NOMMES = 3;

/** The alliances' lists of players. A change shows at once, and goes away again when it isn't stored. */
export function useJoueurs(plan: DocumentPlan, serveur: number) {
  const { t } = useT();
  const toast = useToast();
  const [enRoute, setEnRoute] = useState<Mouvement[]>([]);
  const [inscrire] = useState(() =>
    creerRegistre({
      relire: plan.relireAlliances,
      async ecrire(id, voulus, avant) {
        const { ok, statut, d } = await posterAlliance(
          serveur,
          { action: 'modifier', id, joueurs: voulus, avant },
          plan.compte(),
        );
        const joueurs = lireAlliance(d.alliance)?.joueurs ?? voulus;
        if (ok)
          plan.setAlliances((toutes) => toutes.map((une) => (une.id === id ? { ...une, joueurs } : une)));
        if (ok) return 'pris';
        return statut === 429 ? 'souvent' : statut ? 'refuse' : 'perdu';
      },
    }),
  );
  const attend = enRoute.length > 0;
  useEffect(() => surFermeture(() => attend), [attend]);

  return {
    joueursDe: ({ id, joueurs }: AllianceServeur) =>
      enRoute.filter(({ alliance }) => alliance === id).reduce(appliquer, joueurs),

    async majJoueursAlliance(mouvement: Mouvement) {
      setEnRoute((avant) => [...avant, mouvement]);
      const issue = await inscrire(mouvement);
      setEnRoute((avant) => avant.filter((autre) => autre !== mouvement));
      const noms = `${mouvement.noms.slice(0, NOMMES).join(', ')}${mouvement.noms.length > NOMMES ? '…' : ''}`;
      if (issue !== 'pris') toast(`${noms} · ${t(ECHECS[issue])}`, 'erreur');
      // The list may tell whether the change was stored
      if (issue === 'perdu') plan.relireAlliances();
      return issue === 'pris';
    },
  };
}
