/*
 * Draws the flat layers of a portrait as SVG strings: a backdrop from `ground` and a darkening
 * foot from `dusk`. `ground` looks up the motif named in the look, if there is one, and lays it
 * blurred over a radial gradient, clipped to a disc or a square. Shapes are written in units of a
 * 256 square and `sheet` lets the viewBox stretch them, so `size` never enters the geometry.
 * Scattered motifs go through `dots`, which takes a fixed seed for each of them.
 */
import { chance } from '../chance';
import type { Look, Motif } from './dragons';

const n = (v: number) => v.toFixed(1);

/**
 * One generator, made from `seed`, serves the whole scatter and gives three values per dot in the
 * order x, y, r. Changing that order or adding a fourth draw rearranges the picture. The third
 * value is passed on unscaled, and the callback turns it into a radius or an opacity.
 */
function dots(count: number, seed: number, draw: (x: number, y: number, r: number) => string): string {
  const next = chance(seed);
  return Array.from({ length: count }, () => draw(next() * 256, next() * 256, next())).join('');
}

/** What stands behind a dragon, on a square of 256. */
const motifs: Record<Motif, (look: Look) => string> = {
  sun: ({ ground }) =>
    `<circle cx="178" cy="70" r="62" fill="${ground[0]}" opacity=".3"/><circle cx="178" cy="70" r="43" fill="${ground[0]}" opacity=".95"/>`,
  // The crescent is one outline of two arcs, radius 43 out and radius 36 back. Multiplying y by
  // 0.7 lifts the dots towards the top: 200 becomes 140.
  moon: () =>
    `<circle cx="182" cy="66" r="58" fill="#fff" opacity=".12"/><path d="M196 24a43 43 0 1 0 28 62a36 36 0 1 1 -28 -62z" fill="#fbf8ea"/>${dots(26, 5, (x, y, r) => `<circle cx="${n(x)}" cy="${n(y * 0.7)}" r="${n(0.5 + r)}" fill="#fff" opacity=".7"/>`)}`,
  // Squaring r keeps middling dots small: 0.5 gives a radius of 1.0, while 1 gives 2.5. The
  // triples are x, y and length of a falling streak. The first runs from 60,40 to -10,83.4 and
  // returns to 62,43, which leaves a thin wedge.
  stars: () =>
    dots(
      46,
      9,
      (x, y, r) =>
        `<circle cx="${n(x)}" cy="${n(y)}" r="${n(0.5 + r * r * 2)}" fill="#fff" opacity="${n(0.5 + r / 2)}"/>`,
    ) +
    [
      [60, 40, 70],
      [120, 24, 52],
      [40, 110, 60],
    ]
      .map(
        ([x, y, l]) =>
          `<path d="M${x} ${y}l${-l!} ${l! * 0.62}l${l! + 2} ${-l! * 0.62 + 3}z" fill="#fff" opacity=".75"/>`,
      )
      .join(''),
  star: ({ ground }) =>
    `<circle cx="186" cy="66" r="42" fill="${ground[0]}" opacity=".4"/><path d="M186 20q4 42 46 46q-42 4 -46 46q-4 -42 -46 -46q42 -4 46 -46z" fill="#fff"/>`,
  storm: () =>
    `<path d="M196 -8l-22 50h20l-26 58l58 -72h-22l26 -40z" fill="#fffbe0"/><path d="M122 -6l-12 34h12l-14 34l32 -44h-13l14 -24z" fill="#fffbe0" opacity=".55"/>`,
  // The dark disc is shifted by 3 and 2 but stays inside the pale one, so the rim is closed, about
  // 8 wide at the left and 2 at the right.
  eclipse: () =>
    `<circle cx="180" cy="70" r="62" fill="#ffe8c8" opacity=".25"/><circle cx="180" cy="70" r="48" fill="#fff4e0"/><circle cx="183" cy="72" r="43" fill="#0d0a18"/>`,
  mist: () =>
    [
      [60, 150, 110, 26],
      [190, 120, 90, 20],
      [120, 190, 150, 30],
      [40, 80, 70, 14],
    ]
      .map(([x, y, a, b]) => `<ellipse cx="${x}" cy="${y}" rx="${a}" ry="${b}" fill="#fff" opacity=".2"/>`)
      .join(''),
  embers: () =>
    dots(
      34,
      3,
      (x, y, r) =>
        `<circle cx="${n(x)}" cy="${n(y)}" r="${n(0.7 + r * r * 2.4)}" fill="#ffd27a" opacity="${n(0.4 + r / 2)}"/>`,
    ),
  // The rays start at the centre of the sun and step by 0.39 radians from due left. The ninth has
  // turned 3.12, almost half a circle, so the fan covers the sky above.
  dawn: ({ ground }) =>
    `<circle cx="176" cy="118" r="50" fill="${ground[0]}" opacity=".95"/>${[0, 1, 2, 3, 4, 5, 6, 7, 8]
      .map(
        (i) =>
          `<path d="M176 118l${n(Math.cos(Math.PI + i * 0.39) * 240)} ${n(Math.sin(Math.PI + i * 0.39) * 240)}l18 10z" fill="${ground[0]}" opacity=".24"/>`,
      )
      .join('')}`,
  // Pairs are left edge and width at the top. A trunk widens by 4 on both sides on its way down
  // and overshoots the square at both ends.
  forest: ({ ground }) =>
    [
      [20, 22],
      [62, 14],
      [104, 20],
      [176, 16],
      [222, 24],
    ]
      .map(([x, w]) => `<path d="M${x} -10h${w}l4 280h-${w! + 8}z" fill="${ground[2]}" opacity=".3"/>`)
      .join(''),
  // The `t` commands mirror the previous control point, so crests and troughs alternate. Six spans
  // of 48 carry the line from -10 to 278, past both edges.
  waves: ({ ground }) =>
    [120, 150, 182]
      .map(
        (y, i) =>
          `<path d="M-10 ${y}q24 -16 48 0t48 0t48 0t48 0t48 0t48 0v140h-300z" fill="${ground[2]}" opacity="${0.22 + i * 0.1}"/>`,
      )
      .join(''),
  aurora: ({ ground }) =>
    [0, 1, 2]
      .map(
        (i) =>
          `<path d="M-10 ${60 + i * 34}c50 -60 90 40 140 -10s70 -50 140 -20v34c-60 -20 -90 -10 -140 30s-90 -40 -140 20z" fill="${ground[0]}" opacity=".28"/>`,
      )
      .join(''),
};

export type Shape = 'disc' | 'square';

const sheet = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 256 256">${content}</svg>`;

/** The lit ground of a portrait. What stands far away is a little out of focus. */
export function ground(look: Look, size: number, shape: Shape): string {
  const [heart, middle, edge] = look.ground;
  // A look without a motif gives an empty string, and the gradient stands alone.
  const motif = look.motif ? motifs[look.motif](look) : '';
  const outline = shape === 'disc' ? '<circle cx="128" cy="128" r="128"/>' : '<path d="M0 0h256v256h-256z"/>';
  // The clip sits on the outer group and the blur on the inner one, so the motif is soft while the
  // outline stays sharp. The filter region is enlarged by 20% on each side to leave the blur room.
  return sheet(
    size,
    `<defs><radialGradient id="g" cx=".56" cy=".34" r=".76"><stop offset="0" stop-color="${heart}"/><stop offset=".46" stop-color="${middle}"/><stop offset="1" stop-color="${edge}"/></radialGradient>
<clipPath id="c">${outline}</clipPath><filter id="b" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="1.4"/></filter></defs>
<g clip-path="url(#c)"><rect width="256" height="256" fill="url(#g)"/><g filter="url(#b)">${motif}</g></g>`,
  );
}

/** The dusk at the foot of the picture, which lets the eye rise to the head. */
export const dusk = (look: Look, size: number, shape: Shape) =>
  sheet(
    size,
    `<defs><linearGradient id="d" x1=".35" y1=".55" x2=".25" y2="1"><stop offset="0" stop-color="${look.ground[2]}" stop-opacity="0"/><stop offset="1" stop-color="${look.ground[2]}" stop-opacity=".85"/></linearGradient></defs><path d="${shape === 'disc' ? 'M0 128a128 128 0 0 0 256 0z' : 'M0 128h256v128h-256z'}" fill="url(#d)"/>`,
  );
