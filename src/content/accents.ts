import { hexRgb } from '@/core/couleur';
import { alpha } from '@/ui/theme';

/** A theme's colour as a tint. */
export const accentVoile = (hex: string, opacite: number) => alpha(hexRgb(hex), opacite);
