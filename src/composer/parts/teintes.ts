import type { Triplet } from '@/ui/theme';

/** The composer's gold and red, the same in both themes. */
export const OR: Triplet = [184, 134, 47];
export const ROUGE: Triplet = [178, 58, 42];
