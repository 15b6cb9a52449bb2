import sharp, { type Sharp } from 'sharp';
import type { Window } from './plane';
import { type Edges, wash } from './wash';

/** A part of the map, as fine as its window. */
export function paint(window: Window, edges: Edges): Sharp {
  const { width, height } = window;
  return sharp(wash(window, edges), { raw: { width, height, channels: 3 } });
}
