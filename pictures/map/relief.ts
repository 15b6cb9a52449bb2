/*
 * Paints a window of the terrain into raw RGB bytes in two passes. The first samples the distance
 * to the shore and the height on a grid, the second turns each sample into a colour: bands of
 * water and surf at sea, soil shaded by its slope and then rivers on land. The second pass needs
 * the finished grid, because a pixel's slope comes from the samples to its right and below it.
 */
import { clamp, mix, scale, smooth, unit, type Vec } from '../vec';
import { layered, noise } from './noise';
import type { Terrain } from './terrain';

/** A part of the plane: its upper left corner and its width, in units of the plane. */
export type Window = { x: number; y: number; wide: number };

/**
 * Points towards the sun: west, north and up, in axes where x grows eastwards and y southwards.
 */
const SUN = unit([-0.62, -0.66, 0.62]);
const DEEP: Vec = [18, 40, 58];
const SEA: Vec = [30, 66, 88];
const SHALLOW: Vec = [78, 132, 142];
const SAND: Vec = [214, 196, 150];

/** What grows at a height and a latitude: snow in the north and on the peaks, desert in the south. */
function soil(terrain: Terrain, x: number, y: number, height: number): Vec {
  const dry = smooth(655, 715, y + 22 * noise(x * 0.03, y * 0.03));
  const cold = smooth(190, 70, y + 34 * noise(x * 0.025, y * 0.025 + 5));
  const speckle = 0.5 + 0.5 * layered(x * 0.16, y * 0.16, 4);
  const fields = 0.5 + 0.9 * noise(x * 0.021 + 3, y * 0.021);
  let color = mix(mix([112, 134, 78], [176, 164, 100], clamp(fields)), [146, 152, 98], speckle);
  color = mix(color, mix([212, 178, 118], [186, 142, 88], speckle), dry);
  color = mix(color, [56, 84, 56], 0.8 * terrain.wood(x, y) * (1 - dry));
  color = mix(color, [222, 226, 224], 0.86 * cold);
  color = mix(color, mix([132, 116, 98], [150, 104, 76], dry), smooth(0.22, 0.5, height));
  return mix(color, [240, 242, 242], smooth(0.62, 0.84, height + 0.3 * cold - 0.34 * dry));
}

/** Paints a part of the map as seen from above, lit from the north-west: RGB. */
export function relief(terrain: Terrain, window: Window, width: number, height: number): Uint8ClampedArray {
  // Only the width sets the scale, so a unit is as long downwards as across, and the height given
  // decides how far south the picture reaches.
  const step = window.wide / width;
  const out = new Uint8ClampedArray(width * height * 3);
  const row = width + 1;
  // One column and one row more than the picture, so that the last pixels also have a neighbour to
  // measure their slope against.
  const heights = new Float32Array(row * (height + 1));
  const shores = new Float32Array(row * (height + 1));
  for (let j = 0; j <= height; j++)
    for (let i = 0; i <= width; i++) {
      const x = window.x + i * step;
      const y = window.y + j * step;
      const shore = terrain.shore(x, y);
      shores[j * row + i] = shore;
      // Heights shrink towards the coast and end slightly above the sea, whose samples stay at 0.
      if (shore > 0) heights[j * row + i] = terrain.height(x, y) * smooth(0, 7, shore) + 0.035;
    }
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      const x = window.x + i * step;
      const y = window.y + j * step;
      const at = j * row + i;
      const shore = shores[at]!;
      const h = heights[at]!;
      let color: Vec;
      if (shore <= 0) {
        const swell = 0.5 + 0.5 * layered(x * 0.05, y * 0.11, 3);
        color = mix(mix(DEEP, SEA, 0.35 + 0.5 * swell), SEA, smooth(-46, -8, shore));
        color = mix(color, SHALLOW, smooth(-9, -0.2, shore) ** 2);
        // two lines of surf follow the coast
        const line = Math.max(
          smooth(0.5, 0, Math.abs(shore + 3.2)),
          0.6 * smooth(0.5, 0, Math.abs(shore + 6.4)),
        );
        color = mix(color, [190, 216, 214], 0.24 * line);
      } else {
        color = mix(SAND, soil(terrain, x, y, h), smooth(0.1, 1.7, shore));
        // Dividing by the step keeps the shading alike at each scale: half the step halves the
        // difference in height between neighbours but doubles this factor.
        const k = 9 / step;
        const slope = unit([(h - heights[at + 1]!) * k, (h - heights[at + row]!) * k, 1]);
        // Flat ground gets about 0.56 here, which the next line turns into a brightness of about
        // 0.95; a slope turned from the sun falls to 0.42 at the darkest.
        const light = clamp(slope[0] * SUN[0] + slope[1] * SUN[1] + slope[2] * SUN[2]);
        color = scale(color, 0.42 + 0.94 * light);
        const water = smooth(1.05, 0.6, terrain.river(x, y)) * smooth(0.55, 0.3, h);
        color = mix(color, [70, 122, 138], 0.9 * water);
      }
      out.set(color, (j * width + i) * 3);
    }
  return out;
}
