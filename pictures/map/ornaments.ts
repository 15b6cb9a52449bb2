// What a chart has in its empty seas, in one pale ink so that none of it is taken for a place.
import type { Point } from './plane';

const PALE = '#dcd6b8';
const DARK = '#34505f';

/**
 * Spreads the copies evenly over a full turn: 8 of them stand 45 degrees apart.
 */
const turns = (count: number, draw: (angle: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw((360 * i) / count, i)).join('');

function rose(): string {
  // A spike has a dark half and a pale half, which makes it look folded along its middle.
  const point = (angle: number, far: number, wide: number) =>
    `<g transform="rotate(${angle})"><path d="M0 ${-far}L${wide} ${-wide}L0 0z" fill="${DARK}"/><path d="M0 ${-far}L${-wide} ${-wide}L0 0z"/></g>`;
  // Every fourth of the 64 ticks is longer. The spikes go from short to long, so the four main
  // ones lie on top. The tip above them reaches 37, just inside the room of 38 given in ORNAMENTS.
  return `<g fill="none"><circle r="21"/><circle r="19.2" stroke-width=".15"/><circle r="11" stroke-width=".15"/>
${turns(64, (angle, i) => `<path transform="rotate(${angle})" d="M0 -21v${i % 4 ? 1.8 : 3.4}" stroke-width=".16"/>`)}</g>
${turns(8, (angle) => point(angle + 22.5, 14, 1.7))}${turns(4, (angle) => point(angle + 45, 19, 2.6))}${turns(4, (angle) => point(angle, 29, 3.4))}
<circle r="1.6"/><path d="M0 -37l2 3.6l-2 3l-2 -3z"/>`;
}

/**
 * A ripple is four steps of 2, so starting 4 to the left centres it on its point.
 */
const ripples = (...at: Point[]) =>
  `<path fill="none" d="${at.map(([x, y]) => `M${x - 4} ${y}q1.4 0 2 -.9q.6 .9 2 .9t2 -.9q.6 .9 2 .9`).join('')}"/>`;

const ship =
  () => `<path d="M-8 -4.4l3.4 .3l.6 1.2h8l1 -1.6l3.4 -.3q-1.2 3.6 -3.6 4.8h-10q-2 -1.4 -2.8 -4.4z" fill="${DARK}"/>
<path fill="none" d="M-6.5 -1.8H6.6M0 -3V-17M-4.8 -4V-12M8 -4.8l3.4 -1.6L0 -15"/>
<path d="M-3 -14.4h6.4q2.4 4.6 .6 9.4q-3 -1.2 -6.6 0q1.6 -4.6 -.4 -9.4zM-5.2 -11.4l-3.4 6h3.4zM0 -17l-4.4 .6l4.4 1z"/>
${ripples([-5, 1.2], [4, 1.4], [-12, 3])}`;

/**
 * The foot of a coil is at 0 and scaling keeps it there, so coils of different sizes share one
 * waterline.
 */
const coil = (x: number, size: number) =>
  `<g transform="translate(${x} 0) scale(${size})"><path d="M-5 -3.4l-1.4 -2.4l2.8 .4l0 -3l2.4 1.8l1.4 -2.8l1.4 2.8l2.4 -1.6l0 3l2.6 -.2l-1.4 2.4z"/>
<path d="M-5.6 0c0 -9 11.2 -9 11.2 0h-3.2c0 -4.8 -4.8 -4.8 -4.8 0z" fill="${DARK}"/></g>`;

const serpent = () => `${coil(0, 1)}${coil(12.5, 0.78)}
<path d="M-12 -14.4l3.6 -2.6l-.8 3l3.2 0l-2 2.4l2.8 1.6l-2.8 1l2 2.6l-2.8 0z"/>
<g fill="${DARK}"><path d="M-13 0c-1 -4 2.4 -7 .8 -9.8q-1.2 -1 -2.8 .4l-3.4 1.2l2.6 -2.4l-4.2 -.2q.6 -2 3.6 -2.4c4 -3.4 9.4 .4 8 5.6c-.8 3 -1.6 4.6 -1 7.6z"/>
<path d="M19.6 0q.2 -4 3 -5.4l-.6 -3l2.2 1.8l2.6 -.8l-2.2 3q-2.6 1.2 -2.8 4.4z"/></g><circle cx="-14.6" cy="-12.2" r=".4"/>
${ripples([-12, 1], [-3, 1.2], [6, 1], [18, 1.2], [1, 4])}`;

/** Each with the room that it takes around its point. They keep clear of the names on the season's picture. */
export const ORNAMENTS = (
  [
    [[70, 584], 38, rose],
    [[438, 336], 28, serpent],
    [[88, 350], 18, ship],
    [[444, 544], 18, ship],
  ] as const
).map(([[x, y], reach, draw]) => ({
  x,
  y,
  reach,
  // Shapes without colours of their own inherit these. The opacity belongs to the group, so
  // overlapping parts do not show through one another.
  draw: () => `<g fill="${PALE}" stroke="${PALE}" stroke-width=".28" opacity=".72">${draw()}</g>`,
}));
