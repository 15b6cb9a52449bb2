import { useEffect, useState } from 'react';
import { appel, lire } from '@/core/api';
import { champs } from '@/core/lecture';
import { useChargement } from '@/core/useChargement';
import type { DonneesJoueur } from './instantane';
import { lireSieges, lireTroupes, type Troupes } from './siege';

/** The service's estimates of the dragons' troops; the last ones stand while new ones are asked for. */
function useTroupes({ data, research, heirloom }: DonneesJoueur) {
  const [lues, setLues] = useState<{ troupes: Troupes; echec: boolean } | null>(null);
  const [essai, setEssai] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew
  useEffect(() => {
    let present = true;
    appel('/api/siege-troupes', { data, research, heirloom }).then(
      (reponse) => present && setLues({ troupes: lireTroupes(reponse), echec: !champs(reponse).troupes }),
    );
    return () => {
      present = false;
    };
  }, [data, research, heirloom, essai]);

  function recharger() {
    setLues(null);
    setEssai(essai + 1);
  }
  return { valeur: lues?.troupes, echec: lues?.echec ?? false, recharger };
}

/** What a siege reckons with: the troops of the player's dragons, and the places of the reign. */
export function useSiege(joueur: DonneesJoueur, regne: number) {
  const troupes = useTroupes(joueur);
  const lieux = useChargement(`${regne}`, () => lire('/serveurs/pv_lieux.json'));
  const noms = useChargement(`${regne}`, () => lire('/carte/names.json'));
  const sieges = useChargement(`${regne}`, async () => {
    const carte = await lire(`/serveurs/regne${regne}.json`);
    if (!carte) throw new Error('carte absente');
    return lireSieges(carte);
  });

  /** What kept one answer away has mostly kept the others too. */
  function recharger() {
    if (troupes.echec) troupes.recharger();
    for (const fichier of [lieux, noms, sieges]) if (!fichier.valeur) void fichier.recharger();
  }
  return {
    troupes: { ...troupes, recharger },
    sieges: { ...sieges, recharger },
    lieux: lieux.valeur,
    noms: noms.valeur,
  };
}

export type Sieges = ReturnType<typeof useSiege>['sieges'];
