import { hexRgb, melange } from '@/core/couleur';
import { alpha } from '@/ui/theme';

/** A theme's colour as a text or an icon: lighter on a dark background. */
export const accentTexte = (hex: string, sombre: boolean) =>
  sombre ? alpha(melange(hexRgb(hex), [255, 255, 255], 0.45)) : hex;

/** A theme's colour as a tint. */
export const accentVoile = (hex: string, opacite: number) => alpha(hexRgb(hex), opacite);
