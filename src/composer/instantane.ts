import { type Objet, objet } from '@/core/lecture';
import { type Fosse, lireFosse } from '@/core/player';
import { lireJson, lireTexte } from '@/core/store';
import { lireRecherche, type Niveaux } from '@/roster/recherche';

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

/** Sorted as the text "id,level" by code units, as every device must. */
const paires = (niveaux: unknown) => (objet(niveaux) ? Object.entries(niveaux).sort() : []);

/** What counts of the records for a result. Compared as text and shared with other devices. */
export function empreinte({ data, research, heirloom }: DonneesJoueur): string {
  const d = Object.keys(data)
    .sort()
    .map((id) => {
      const dragon = data[id];
      return [id, dragon?.owned ? [dragon.level, dragon.stars, ...(dragon.habits ?? [])] : 0];
    });
  return JSON.stringify({ d, r: paires(research), h: paires(heirloom.nodes) });
}
