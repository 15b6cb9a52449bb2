import { DRAGONS } from '@/data/dragons';
import { allNodes } from '@/data/recherche';
import { HTREES, nodeId } from '@/data/reliques';
import { hasard } from './hasard';

type Dragon = {
  owned: boolean;
  level: number;
  stars: number;
  habits: number[];
  troops?: number;
};
export type Fiche = {
  data: Record<string, Dragon>;
  research: Record<string, number>;
  heirloom: { houseLevel: number; nodes: Record<string, number> };
};

/** Records drawn from a seed: a test that fails once fails always. */
export function tirage(graine: number) {
  const entier = hasard(graine);
  const fiche = (dragons: number): Fiche => {
    const ids = DRAGONS.map(({ id }) => ({ id, rang: entier(0, 1e6) })).sort((a, b) => a.rang - b.rang);
    const niveau = entier(1, 50);
    const dragon = () => ({
      owned: true,
      level: niveau + entier(0, 10),
      stars: entier(1, 10),
      habits: Array.from({ length: 5 }, () => entier(0, 5)),
      ...(entier(0, 4) === 0 && { troops: entier(1000, 20000) }),
    });
    const noeuds = HTREES[0]!.clusters.flatMap(({ nodes }, i) => nodes.map((_, k) => nodeId('dragon', i, k)));
    return {
      data: Object.fromEntries(ids.slice(0, dragons).map(({ id }) => [id, dragon()])),
      research: Object.fromEntries(allNodes().map(({ id, max }) => [id, entier(0, max)])),
      heirloom: {
        houseLevel: entier(0, 100),
        nodes: Object.fromEntries(noeuds.map((cle) => [cle, entier(0, 15)])),
      },
    };
  };
  /** The same record with one thing raised a step. */
  const monter = (fiche: Fiche): Fiche => {
    const mieux = structuredClone(fiche);
    const ids = Object.keys(mieux.data);
    const dragon = mieux.data[ids[entier(0, ids.length - 1)]!]!;
    const habitude = entier(0, 4);
    const noeud = allNodes()[entier(0, 70)]!;
    const pas = [
      () => dragon.level++,
      () => dragon.stars++,
      () => dragon.habits[habitude]!++,
      () => mieux.research[noeud.id]!++,
      () => mieux.heirloom.houseLevel++,
    ];
    pas[entier(0, 4)]?.();
    return mieux;
  };
  return { entier, fiche, monter };
}

/** The request that the app makes of the engine for a record. */
export const demande = (fiche: Fiche, plus: object = {}) => ({
  ...fiche,
  objective: 'arbitre',
  capitales: [],
  k: 5,
  niveau50: false,
  ...plus,
});
