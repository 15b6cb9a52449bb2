export type Rgb = readonly [number, number, number];

/** Reads "#rrggbb". */
export function hexRgb(couleur: string): Rgb {
  const canal = (debut: number) => Number.parseInt(couleur.slice(debut, debut + 2), 16);
  return [canal(1), canal(3), canal(5)];
}

/** The light that a colour gives back, from 0 to 1. */
function luminance(couleur: Rgb): number {
  const lumiere = (i: 0 | 1 | 2) => {
    const canal = couleur[i] / 255;
    return canal <= 0.04045 ? canal / 12.92 : ((canal + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * lumiere(0) + 0.7152 * lumiere(1) + 0.0722 * lumiere(2);
}

/** From 1 to 21. Small letters need 4.5, large ones 3. */
export function contraste(a: Rgb, b: Rgb): number {
  const [la, lb] = [luminance(a), luminance(b)];
  return (Math.max(la, lb) + 0.05) / (Math.min(la, lb) + 0.05);
}

/** `a` at a share of 0, `b` at 1. */
export function melange(a: Rgb, b: Rgb, part: number): Rgb {
  const canal = (i: 0 | 1 | 2) => Math.round(a[i] * (1 - part) + b[i] * part);
  return [canal(0), canal(1), canal(2)];
}
