import { ecrireTexte, lireJson } from '@/core/store';
import { type ArbreRelique, type GrappeRelique, nodeId } from '@/data/reliques';

const CLE = 'df_heirloom_v1';

export type ReliquesJoueur = {
  /** Decides which clusters are open. */
  houseLevel: number;
  /** Kept as it is. */
  currencies: Record<string, unknown>;
  /** The rank of each node and amplifier, by its key; without one it is 0. */
  nodes: Record<string, number>;
};

export const defaultHeir = (): ReliquesJoueur => ({ houseLevel: 0, currencies: {}, nodes: {} });

export function lireReliques(): ReliquesJoueur {
  const lu = lireJson<Partial<ReliquesJoueur> | null>(CLE, null);
  if (!lu || typeof lu !== 'object') return defaultHeir();
  // fields of other versions stay in the record
  return { ...defaultHeir(), ...lu, currencies: lu.currencies ?? {}, nodes: lu.nodes ?? {} };
}

export const ecrireReliques = (record: ReliquesJoueur) => ecrireTexte(CLE, JSON.stringify(record));

/** Ranks raised and ranks in all of some clusters of a tree, and the share in percent. */
export function avancement(
  arbre: ArbreRelique['id'],
  grappes: readonly (readonly [number, GrappeRelique])[],
  nodes: ReliquesJoueur['nodes'],
) {
  let rangs = 0;
  let total = 0;
  for (const [place, { nodes: cases, ampMax }] of grappes) {
    rangs += nodes[nodeId(arbre, place, 'a')] ?? 0;
    total += ampMax;
    cases.forEach(({ max }, n) => {
      rangs += nodes[nodeId(arbre, place, n)] ?? 0;
      total += max;
    });
  }
  return { rangs, total, pct: total ? Math.round((rangs / total) * 100) : 0 };
}

export function colonnesReliques(largeur: number): number {
  const place = Math.min(largeur - 32, 720) - 30;
  return place >= 640 ? 3 : place >= 440 ? 2 : 1;
}
