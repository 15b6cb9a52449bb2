/*
 * Paints the wash as raw pixels and lays one SVG of figures over it. The viewBox is in map units,
 * so the drawing scales with step.
 */
import sharp, { type Sharp } from 'sharp';
import type { Window } from './plane';
import { scenery } from './scenery';
import { type Edges, wash } from './wash';

/** A part of the map, as fine as its window: the wash, then the figures that reach into it. */
export function paint(window: Window, edges: Edges): Sharp {
  const { x: left, y: top, step, width, height } = window;
  const [wide, high] = [width * step, height * step];
  // A figure is drawn in each window that its reach enters. With too small a reach it would be cut
  // off at a tile's edge.
  const figures = scenery()
    .filter(
      ({ x, y, reach }) =>
        x + reach > left && x - reach < left + wide && y + reach > top && y - reach < top + high,
    )
    .map(({ x, y, draw }) => `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)})">${draw()}</g>`);
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${left} ${top} ${wide} ${high}" stroke-linejoin="round" stroke-linecap="round">${figures.join('')}</svg>`;
  return sharp(wash(window, edges), { raw: { width, height, channels: 3 } })
    .composite([{ input: Buffer.from(drawing) }])
    .removeAlpha();
}
