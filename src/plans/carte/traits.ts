import type { Position } from '../geometrie';

const ecrire = ([x, y]: Position, entre = ' ') => `${x.toFixed(2)}${entre}${y.toFixed(2)}`;

export const vers = ([x, y]: Position, angle: number, longueur: number): Position => [
  x + longueur * Math.cos(angle),
  y + longueur * Math.sin(angle),
];

const direction = (a: Position, b: Position) => Math.atan2(b[1] - a[1], b[0] - a[0]);

export const milieu = (positions: readonly Position[]): Position => [
  positions.reduce((somme, [x]) => somme + x, 0) / positions.length,
  positions.reduce((somme, [, y]) => somme + y, 0) / positions.length,
];

const pointe = (base: Position, angle: number, longueur: number, avance: number) =>
  [
    vers(base, angle, avance * longueur),
    vers(base, angle - 0.5, -longueur),
    vers(base, angle + 0.5, -longueur),
  ]
    .map((sommet) => ecrire(sommet, ','))
    .join(' ');

/** A path, and the polygon of its head. */
export type Trait = { d: string; pointe: string };
type Segment = { a: Position; c: Position; b: Position };

/** Each leg bows to the right of its travel, so that an arrow and its answer don't cover each other. */
export const segmentsDe = (positions: readonly Position[]): Segment[] =>
  positions.slice(1).map((b, i) => {
    const a = positions[i] ?? b;
    const [x, y] = milieu([a, b]);
    return { a, b, c: [x - 0.14 * (b[1] - a[1]), y + 0.14 * (b[0] - a[0])] };
  });

/** An arrow of the general map; it stops short of its target. `s` scales its symbols. */
export function courbe(
  segments: readonly Segment[],
  s: number,
  fort: boolean,
): (Trait & { depart: Position }) | null {
  const [premier, dernier] = [segments[0], segments.at(-1)];
  if (!premier || !dernier) return null;
  const angle = direction(dernier.c, dernier.b);
  const fin = vers(dernier.b, angle, -7 * s);
  const arcs = segments.map((arc) => `Q${ecrire(arc.c)} ${ecrire(arc === dernier ? fin : arc.b)}`);
  return {
    d: `M${ecrire(premier.a)}${arcs.join('')}`,
    pointe: pointe(fin, angle, (fort ? 15 : 13) * s, 0.35),
    depart: premier.a,
  };
}

/** The two places beside a segment at `u`, the bowed side first. */
export function cotes({ a, c, b }: Segment, u: number, distance: number): Position[] {
  const point = (i: 0 | 1) => (1 - u) ** 2 * a[i] + 2 * u * (1 - u) * c[i] + u * u * b[i];
  const pente = (i: 0 | 1) => (1 - u) * (c[i] - a[i]) + u * (b[i] - c[i]);
  const normale = Math.atan2(pente(0), -pente(1));
  return [distance, -distance].map((ecart) => vers([point(0), point(1)], normale, ecart));
}

/** An arrow of the detail view, in straight legs. `px` is the length of a screen pixel. */
export function ligneDroite(positions: readonly Position[], px: number, fort: boolean): Trait | null {
  const [avant, cible] = positions.slice(-2);
  if (!avant || !cible) return null;
  const angle = direction(avant, cible);
  const base = vers(cible, angle, -10 * px);
  return {
    d: `M${[...positions.slice(0, -1), base].map((position) => ecrire(position)).join('L')}`,
    pointe: pointe(base, angle, (fort ? 16 : 14) * px, 0.4),
  };
}
