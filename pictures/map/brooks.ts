/*
 * Grows small side streams out of the rivers and measures how far places lie from water. Starting
 * points are spread along each river, a path wanders away from each in short steps, and only paths
 * that get long enough are kept. Rivers and brooks then form one list, built on the first call and
 * shared by later ones, so callers must not alter it.
 */
import { chance } from '../chance';
import { noise } from './noise';
import { between, INDEX, nearness, type Point, read, type Stroke } from './plane';
import { terrain } from './terrain';

/** Small waters that feed the rivers, followed upstream. They are only painted: they part no territories. */
function createBrooks(): Stroke[] {
  const { rivers, inland, foothills, banks } = terrain();
  const random = chance(52);
  const brooks: Stroke[] = [];
  const taken: Point[] = [];
  for (const { path: river } of rivers)
    for (let i = 24, side = 1; i < river.length - 8; i += 14 + Math.floor(random() * 26), side = -side) {
      // The point twelve places earlier gives the way upstream; the brook turns off it by 0.8 to
      // 1.2 radians, to either side in turn.
      const [mouth, above] = [river[i]!, river[i - 12]!];
      const heading = Math.atan2(above[1] - mouth[1], above[0] - mouth[0]) + side * (0.8 + 0.4 * random());
      const path = [mouth];
      for (let left = 26 + 44 * random(); left > 0; left--) {
        const [x, y] = path.at(-1)!;
        const angle = heading + 1.1 * noise(x * 0.4, y * 0.4) + 0.8 * noise(x * 0.09, y * 0.09);
        const next: Point = [x + 0.5 * Math.cos(angle), y + 0.5 * Math.sin(angle)];
        const blocked =
          read(inland, x, y) < 4 ||
          read(foothills, x, y) < 0 ||
          (path.length > 14 && read(banks, x, y) < 2.5);
        // Only finished brooks are in `taken`, so a path never blocks itself.
        if (blocked || taken.some((point) => between(point, next) < 4)) break;
        path.push(next);
      }
      // Twenty points make 19 steps of 0.5, so anything shorter than 9.5 units is dropped and
      // keeps no room from later brooks.
      if (path.length < 20) continue;
      taken.push(...path.filter((_, step) => step % 5 === 0));
      brooks.push({ path, radius: (step) => 0.04 + 0.2 * (1 - step / path.length) });
    }
  return brooks;
}

let made: { courses: Stroke[]; banks: Float32Array } | undefined;

/** Rivers and brooks together, and by pixel of the index the distance to their banks, 8 at most. */
export function waters() {
  if (!made) {
    const courses = [...terrain().rivers, ...createBrooks()];
    made = { courses, banks: nearness(courses, INDEX, 8) };
  }
  return made;
}
