import { useEffect, useState } from 'react';
import { appel, lire } from '@/core/api';
import type { DonneesJoueur } from './instantane';
import { lireSieges, lireTroupes, type Siege, type Troupes } from './siege';

type Royaume = { regne: number; sieges: Siege[] };

/** What a siege reckons with: the troops of the player's dragons, and the places of the reign. */
export function useSiege({ data, research, heirloom }: DonneesJoueur, regne: number) {
  const [troupes, setTroupes] = useState<Troupes | null>(null);
  const [lieux, setLieux] = useState<unknown>(null);
  const [noms, setNoms] = useState<unknown>(null);
  const [royaume, setRoyaume] = useState<Royaume | null>(null);

  useEffect(() => {
    let present = true;
    appel('/api/siege-troupes', { data, research, heirloom }).then(
      (reponse) => present && setTroupes(lireTroupes(reponse)),
    );
    return () => {
      present = false;
    };
  }, [data, research, heirloom]);

  useEffect(() => {
    let present = true;
    const garder = (chemin: string, poser: (fichier: unknown) => void) =>
      lire(chemin).then((fichier) => present && fichier && poser(fichier));
    garder('/serveurs/pv_lieux.json', setLieux);
    garder('/carte/names.json', setNoms);
    garder(`/serveurs/regne${regne}.json`, (carte) => setRoyaume({ regne, sieges: lireSieges(carte) }));
    return () => {
      present = false;
    };
  }, [regne]);

  // the seats of another reign are no targets
  return { troupes, lieux, noms, sieges: royaume?.regne === regne ? royaume.sieges : AUCUN };
}

const AUCUN: Siege[] = [];
