import { contraste, hexRgb, melange } from '@/core/couleur';
import { alpha, SUR_OR } from './tokens';

/** Brings a colour of "#" and six digits nearer to black (0) or white (255); leaves any other as it is. */
function approcher(couleur: string, bout: 0 | 255, part: number): string {
  if (!/^#[\da-f]{6}$/i.test(couleur)) return couleur;
  return alpha(melange(hexRgb(couleur), [bout, bout, bout], part));
}

/** An accent colour as an icon or a large text: lighter on a dark background. */
export const encre = (couleur: string, sombre: boolean) => (sombre ? approcher(couleur, 255, 0.42) : couleur);

/** An accent colour as small text, which has to be darker on a light background. */
export const encreTexte = (couleur: string, sombre: boolean) =>
  sombre ? encre(couleur, true) : approcher(couleur, 0, 0.28);

/** Text on a fill of "#" and six digits: white, unless small letters need more and ink gives it, as on gold. */
export function encreSur(fond: string) {
  const force = (texte: string) => contraste(hexRgb(fond), hexRgb(texte));
  return force('#FFFFFF') < Math.min(4.5, force(SUR_OR)) ? SUR_OR : '#FFFFFF';
}
