// What grows where. It only decides how the land is painted: no number depends on it.
import { clamp, smooth } from '../vec';
import { MARSHES, WOODS } from './land';
import { layered, noise } from './noise';
import { length, read } from './plane';
import { terrain } from './terrain';

/** Each from 0 to 1. */
export type Climate = {
  snow: number;
  north: number;
  desert: number;
  wood: number;
  marsh: number;
  farm: number;
};

function within(patches: typeof WOODS, x: number, y: number): number {
  let most = -1;
  for (const [[cx, cy], reach] of patches) most = Math.max(most, 1 - length(x - cx, y - cy) / reach);
  return most;
}

/** South of this no snow lies on the ground. */
export const SNOW_ENDS = 210;

/** 1 where snow lies, with an edge about `blur` wide. */
export function snowCover(x: number, y: number, blur: number): number {
  const depth = 132 - y + 70 * layered(x * 0.03, y * 0.03 + 5, 2) + 52 * layered(x * 0.12, y * 0.26, 4);
  return (
    0.8 * smooth(-4 * blur, 4 * blur, depth) * (0.7 + 0.3 * smooth(0, 30, depth)) + 0.2 * smooth(0, 40, depth)
  );
}

export function climate(x: number, y: number): Climate {
  const drift = layered(x * 0.03, y * 0.03 + 5, 4);
  const snow = smooth(190, 95, y + 70 * drift);
  const north = smooth(400, 270, y + 60 * drift);
  // The desert begins behind the southern range, which runs up to the north-east
  const desert = smooth(
    -10,
    22,
    y - Math.max(664, 712 - (x - 186) * 0.42) + 16 * drift - 2 * Math.max(0, 186 - x),
  );
  const marsh = smooth(0.05, 0.4, within(MARSHES, x, y) + 0.5 * drift);
  const ragged = layered(x * 0.075, y * 0.075 + 70, 4);
  const forest = smooth(0.14, 0.3, within(WOODS, x, y) + 0.85 * ragged);
  const grove = smooth(0.27, 0.39, ragged + 0.07 * north + 0.1 * noise(x * 0.02, y * 0.02));
  const wood =
    Math.max(forest, grove) * (1 - desert) * (1 - marsh) * smooth(-3, 2, read(terrain().foothills, x, y));
  const farm = clamp(
    smooth(0, 0.4, noise(x * 0.04 + 11, y * 0.04) + 0.45 * smooth(110, 30, length(x - 225, y - 610))) -
      north -
      desert -
      wood -
      2 * marsh,
  );
  return { snow, north, desert, wood, marsh, farm };
}
