import { hexRgb, type Rgb } from '@/core/couleur';

export const MER: Rgb = [221, 231, 236];
/** Land outside the territories. */
export const TERRE: Rgb = [239, 232, 216];
/** A territory that nobody holds, and the base of every holder's tint. */
export const LIBRE: Rgb = [246, 241, 231];
export const BORD: Rgb = [156, 143, 117];
export const FRONT: Rgb = [214, 40, 40];

/** The discs of seats of level 1 to 5. */
export const NIV_COULEUR = ['#F1E3BF', '#E2C47E', '#C99A3E', '#9A6B1F', '#5E3F0E'] as const;

/** How light a colour looks, from 0 to 255. */
export function clarte(couleur: string): number {
  const [r, v, b] = hexRgb(couleur);
  return (299 * r + 587 * v + 114 * b) / 1000;
}
