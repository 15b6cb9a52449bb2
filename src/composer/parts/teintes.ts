import type { Triplet } from '@/ui/theme';

/** The composer's gold and red, the same in both themes. */
export const OR: Triplet = [184, 134, 47];
export const ROUGE: Triplet = [178, 58, 42];

/** Of the dots and buttons that tell how a model stands. */
export const COULEUR_ETAT = { pret: '#2E9E5B', perime: '#D08A1E', echec: '#B23A2A', encours: '#B8862F' };

/** The ring around a dragon's portrait, by its rarity. */
export const GLOW = { Legendary: '#E0B042', Epic: '#9A6BE8', Rare: '#5B8FE0' };
