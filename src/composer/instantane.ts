import { type Objet, objet } from '@/core/lecture';
import { type Fosse, lireFosse } from '@/core/player';
import { lireJson, lireTexte } from '@/core/store';
import { lireRecherche, type Niveaux } from '@/roster/recherche';
import { maison, paires } from './forces';

const RELIQUES = 'df_heirloom_v1';
const CLES = ['df_player_v1', 'df_research_v1', RELIQUES];

/** The player's records as the engine gets them: whole, with the fields of other versions. */
export type DonneesJoueur = {
  data: Fosse;
  research: Niveaux;
  /** Empty while the player has recorded nothing; what it holds is for the engine to check. */
  heirloom: Objet;
};

export type Instantane = DonneesJoueur & { textes: string };

/** The records as they stand in the store; `avant` itself when they haven't changed since. */
export function lireInstantane(avant?: Instantane): Instantane {
  const textes = JSON.stringify(CLES.map(lireTexte));
  if (avant?.textes === textes) return avant;
  const heirloom = lireJson<unknown>(RELIQUES, {});
  return { textes, data: lireFosse(), research: lireRecherche(), heirloom: objet(heirloom) ? heirloom : {} };
}

/**
 * What counts of the records for a result. Compared as text and shared with other devices: `t` and `m` are left
 * out where there is nothing to tell, as in the results that were kept before they were.
 */
export function empreinte({ data, research, heirloom }: DonneesJoueur): string {
  const ids = Object.keys(data).sort();
  const d = ids.map((id) => {
    const dragon = data[id];
    return [id, dragon?.owned ? [dragon.level, dragon.stars, ...(dragon.habits ?? [])] : 0];
  });
  const t = ids.flatMap((id) => (data[id]?.owned && data[id].troops ? [[id, data[id].troops]] : []));
  return JSON.stringify({
    d,
    r: paires(research),
    h: paires(heirloom.nodes),
    t: t.length > 0 ? t : undefined,
    m: maison(heirloom),
  });
}
