import type { Rgb } from '@/core/couleur';

const ENTREES = 256;

/** Deals out the entries of a PNG's palette. Once there is none left, a colour gets the nearest. */
export function palette() {
  const couleurs: number[] = [];
  const connues = new Map<number, number>();
  const pleine = () => connues.size === ENTREES;

  function de([r, v, b]: Rgb): number {
    const cle = (r * 256 + v) * 256 + b;
    const connue = connues.get(cle);
    if (connue !== undefined) return connue;
    if (pleine()) {
      const ecarts = [...connues.values()].map((i) => {
        const [r2 = 0, v2 = 0, b2 = 0] = couleurs.slice(3 * i, 3 * i + 3);
        return (r - r2) ** 2 + (v - v2) ** 2 + (b - b2) ** 2;
      });
      return ecarts.indexOf(Math.min(...ecarts));
    }
    connues.set(cle, connues.size);
    couleurs.push(r, v, b);
    return connues.size - 1;
  }

  return { de, pleine, couleurs };
}
