export type Tier = 'S' | 'A' | 'B' | 'C';

/** The tier of a note from 0 to 1. */
export function tierOf(note: number): Tier {
  if (note >= 0.8) return 'S';
  if (note >= 0.62) return 'A';
  return note >= 0.33 ? 'B' : 'C';
}

export const COULEUR_TIER: Readonly<Record<Tier, string>> = {
  S: '#D4344E',
  A: '#E08A2E',
  B: '#3675C8',
  C: '#7A7466',
};
