import { texteJeu } from './textes';

export interface NoeudRelique {
  name: string;
  /** Empty where the game tells none. */
  effect: string;
  max: number;
}

export interface GrappeRelique {
  /** House level from which the cluster is open. */
  gate: number;
  ampName: string;
  ampEffect: string;
  ampMax: number;
  nodes: readonly NoeudRelique[];
}

export interface ArbreRelique {
  id: 'dragon' | 'realm';
  label: string;
  accent: string;
  blurb: string;
  clusters: readonly GrappeRelique[];
}

const RANG_MAX = 15;

/** `noeuds` counts the nodes of each cluster. */
function arbre(
  id: ArbreRelique['id'],
  accent: string,
  premierNiveau: number,
  noeuds: readonly number[],
): ArbreRelique {
  const grappe = (nombre: number, i: number): GrappeRelique => {
    const cle = `heirloom.${id}.c${i}`;
    return {
      gate: premierNiveau + 11 * i,
      ampName: texteJeu(`${cle}.ampName`),
      ampEffect: texteJeu(`${cle}.ampEffect`),
      ampMax: RANG_MAX,
      nodes: Array.from({ length: nombre }, (_, k) => ({
        name: texteJeu(`${cle}.n${k}.name`),
        effect: texteJeu(`${cle}.n${k}.effect`),
        max: RANG_MAX,
      })),
    };
  };
  return {
    id,
    label: texteJeu(`heirloom.tree.${id}.label`),
    accent,
    blurb: texteJeu(`heirloom.tree.${id}.blurb`),
    clusters: noeuds.map(grappe),
  };
}

export const HTREES: readonly ArbreRelique[] = [
  arbre('dragon', '#B0832F', 6, [8, 4, 4, 4, 16, 4, 4, 4, 3]),
  arbre('realm', '#4E7A52', 1, [4, 6, 5, 5, 5, 6, 4, 4, 4]),
];

/**
 * Key of a node, or of a cluster's amplifier ("a"), in the player's record and for the engine. It counts
 * positions: the order of clusters and nodes never changes.
 */
export const nodeId = (arbre: ArbreRelique['id'], grappe: number, noeud: number | 'a') =>
  `${arbre}.${grappe}.${noeud}`;
