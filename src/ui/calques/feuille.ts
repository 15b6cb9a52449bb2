type Place = { fenetre: number; clavier: number; bords: number; titre: boolean };

/** The greatest height of a sheet's body: what the keyboard leaves, but always enough to read in. */
export function hauteurCorps({ fenetre, clavier, bords, titre }: Place): number {
  const libre = 0.74 * fenetre;
  if (!clavier) return libre;
  return Math.max(140, Math.min(libre, fenetre - clavier - bords - (titre ? 150 : 110)));
}

/** Whether a sheet that was dragged by `dy`, and let go at a speed in units per millisecond, closes. */
export const laisserTomber = (dy: number, vitesse: number) => dy > 110 || vitesse > 0.9;
