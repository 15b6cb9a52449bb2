import { useEffect, useState } from 'react';
import { couleurFaction } from '@/data/factions';
import { peindreCarte } from '@/map/imagerie/peinture';
import type { IndexTerritoires } from '@/map/imagerie/territoires';
import type { EtatTerritoires } from '../serveur';

const REPOS = 90;

/**
 * The map in its holders' colours. Painting holds a phone's script thread, so it waits for a moment's rest: of the
 * days that a finger slides over, only the one where it stops is painted.
 */
export function usePeinture(
  index: IndexTerritoires | undefined,
  regne: number,
  etat: EtatTerritoires,
  fronts: boolean,
) {
  const [image, setImage] = useState<string>();
  useEffect(() => {
    if (!index) return;
    const couleurDe = (i: number) => couleurFaction(regne, etat[i]?.f ?? '');
    const attente = setTimeout(() => setImage(peindreCarte(index, couleurDe, fronts)), REPOS);
    return () => clearTimeout(attente);
  }, [index, regne, etat, fronts]);
  return image;
}
