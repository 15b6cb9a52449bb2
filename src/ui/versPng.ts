import type Svg from 'react-native-svg';
import { exporterDessin } from '@/platform/dessin';

/** The phone holds the whole picture in memory, at four bytes a pixel. */
const PIXELS_MAX = 24_000_000;
const PATIENCE = 10_000;

/** The size at which a picture is exported: whole pixels, and smaller in proportion when they are too many. */
export function tailleExport(largeur: number, hauteur: number) {
  const echelle = Math.sqrt(PIXELS_MAX / (largeur * hauteur));
  const cote = (n: number) => Math.max(1, echelle < 1 ? Math.floor(n * echelle) : Math.round(n));
  return { w: cote(largeur), h: cote(hauteur) };
}

/** A mounted drawing, with its `viewBox`, as a PNG in base64; empty when the export fails or doesn't answer. */
export function versPng(dessin: Svg, largeur: number, hauteur: number): Promise<string> {
  const { w, h } = tailleExport(largeur, hauteur);
  return new Promise((rendre) => {
    const horloge = setTimeout(() => rendre(''), PATIENCE);
    exporterDessin(dessin, w, h)
      .then((png) => (png.includes('\n') ? png.replace(/\s/g, '') : png))
      .catch(() => '')
      .then(rendre)
      .finally(() => clearTimeout(horloge));
  });
}
