import { ecrireTexte, lireJson } from '@/core/store';
import type { PalierRecherche } from '@/data/recherche';
import { AMELIORATIONS_REGNE_3 } from '@/data/recherche';

const CLE = 'df_research_v1';

/** The level of each research node, by its id; a node without one is at 0. */
export type Niveaux = Record<string, number>;

/** The research as it is stored. */
export type AmeliorationsJoueur = { nodes: Niveaux };

const estRecord = (valeur: unknown): valeur is Niveaux => typeof valeur === 'object' && valeur !== null;

/** The map stands under `nodes`, or is the whole record. */
export function lireRecherche(): Niveaux {
  const record = lireJson<unknown>(CLE, null);
  if (!estRecord(record)) return {};
  const { nodes } = record as { nodes?: unknown };
  return nodes == null ? record : estRecord(nodes) ? nodes : {};
}

export const ecrireRecherche = (nodes: Niveaux) =>
  ecrireTexte(CLE, JSON.stringify({ nodes } satisfies AmeliorationsJoueur));

/** The tiers that exist in the player's reign. A tier that was always empty stays, with its note. */
export function paliersDuRegne(paliers: readonly PalierRecherche[], regne: number | null): PalierRecherche[] {
  if (regne !== 1 && regne !== 2) return [...paliers];
  return paliers.flatMap((palier) => {
    const nodes = palier.nodes.filter(({ id }) => !AMELIORATIONS_REGNE_3.has(id));
    return nodes.length || !palier.nodes.length ? [{ ...palier, nodes }] : [];
  });
}

/** How many tiles stand side by side in a window: fewer where the longest word of a name would break. */
export function colonnesRecherche(largeur: number, lettres = 0) {
  const tuile = Math.max(142, 30 + 7.5 * lettres);
  return Math.max(1, Math.min(4, Math.floor((Math.min(largeur - 32, 720) - 36) / tuile)));
}
