export type Rgb = readonly [number, number, number];

/** Reads "#rrggbb". */
export function hexRgb(couleur: string): Rgb {
  const canal = (debut: number) => Number.parseInt(couleur.slice(debut, debut + 2), 16);
  return [canal(1), canal(3), canal(5)];
}

/** `a` at a share of 0, `b` at 1. */
export function melange(a: Rgb, b: Rgb, part: number): Rgb {
  const canal = (i: 0 | 1 | 2) => Math.round(a[i] * (1 - part) + b[i] * part);
  return [canal(0), canal(1), canal(2)];
}
