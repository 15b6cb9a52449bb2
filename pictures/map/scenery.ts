// Where the mountains, trees and waves stand. All levels of tiles show the same ones, so nothing jumps in a zoom.
import { chance, type Random } from '../chance';
import { mix, scale, smooth, type Vec } from '../vec';
import { waters } from './brooks';
import { type Climate, climate } from './climate';
import * as figures from './figures';
import { WALL } from './land';
import { layered, noise } from './noise';
import { ORNAMENTS } from './ornaments';
import { HEIGHT, length, pixelAt, read, WIDTH } from './plane';
import { terrain } from './terrain';
import { ground, presence } from './wash';

/** Something drawn around a point, no farther from it than `reach`. */
type Figure = { x: number; y: number; reach: number; draw: () => string };

/** Calls `plant` about once in each cell of a staggered grid over the plane. */
function sow(every: number, random: Random, plant: (x: number, y: number) => void): void {
  // Rows lie 0.8 of a cell apart and odd rows start half a cell in: for cells of 13, rows are 10.4
  // apart and odd ones begin at 6.5. The shift within a cell is below 0.7 of it, so points stay on
  // the plane. The random numbers come from the caller's sequence, which `plant` may also draw
  // from, so an added draw moves everything sown later.
  for (let row = 0; row * every * 0.8 < HEIGHT - every; row++)
    for (let x = (row % 2) * every * 0.5; x < WIDTH - every; x += every)
      plant(x + every * 0.7 * random(), (row + 0.7 * random()) * every * 0.8);
}

/** The ground that figures have taken, so that no tree grows out of a mountain's face. */
function createPlot() {
  // One byte for each pixel of the index.
  const taken = new Uint8Array(WIDTH * HEIGHT);
  return {
    free: (x: number, y: number) => !taken[pixelAt(x, y)],
    // Marks an ellipse with half axes rx and ry. The steps of 0.8 are shorter than a pixel, so
    // they leave no holes in it.
    take(x: number, y: number, rx: number, ry: number) {
      for (let dy = -ry; dy <= ry; dy += 0.8)
        for (let dx = -rx; dx <= rx; dx += 0.8)
          if (length(dx / rx, dy / ry) <= 1) taken[pixelAt(x + dx, y + dy)] = 1;
    },
  };
}
type Plot = ReturnType<typeof createPlot>;

/**
 * The smaller of two margins, one to the coast less a unit and one to the river banks, so a figure
 * that passes a limit here keeps clear of both.
 */
const dryAround = (x: number, y: number) =>
  Math.min(read(terrain().inland, x, y) - 1, read(waters().banks, x, y));
/** A figure's own row of numbers: it must come out the same on every tile that shows a part of it. */
const own = (x: number, y: number) => chance(Math.round(x * 97) * 65_537 + Math.round(y * 97));

function mountains(plot: Plot, random: Random): Figure[] {
  const { foothills } = terrain();
  const sites: { x: number; y: number; size: number }[] = [];
  sow(2.6, random, (x, y) => {
    // The foothills measure is negative inside a range, so the depth is positive there; sites up
    // to 1.5 outside it still count.
    const depth = -read(foothills, x, y);
    if (depth < -1.5) return;
    // Peaks grow towards the middle of a range: from 3.6 to 4.6 at its edge, and from 6.9 to about
    // 15.9 at a depth of 11 or more.
    const size = 3.6 + Math.max(0, Math.min(depth, 11)) * (0.3 + 0.45 * random()) + random();
    // Its body covers the range, so its foot stands somewhat south
    const foot = y + size * 0.45;
    // The site and both ends of the foot must be dry, or a wide mountain would stand with one side
    // in water.
    const dry = Math.min(dryAround(x, y), dryAround(x - size * 0.6, foot), dryAround(x + size * 0.6, foot));
    if (dry > 1.5) sites.push({ x, y: foot, size });
  });
  // The largest sites choose first, so a small peak gives way to a big one. Two of size 10 must
  // stand 0.56 × 20 = 11.2 apart from west to east, but only about 9 from north to south, where
  // distances count 1.25 times.
  const kept: typeof sites = [];
  for (const site of sites.sort((a, b) => b.size - a.size))
    if (kept.every(({ x, y, size }) => length(x - site.x, (y - site.y) * 1.25) > 0.56 * (size + site.size)))
      kept.push(site);
  return kept.map(({ x, y, size }, i) => {
    plot.take(x, y - size * 0.3, size * 0.85, size * 0.5);
    // Runs only when a figure is drawn, perhaps several times for neighbouring tiles. It takes its
    // numbers from `own` and not from the shared sequence, which would give another peak each
    // time.
    const draw = () => {
      const here = climate(x, y);
      const warmth = smooth(590, 650, y);
      const rock = mix(mix([184, 172, 150], [164, 168, 172], here.north), [204, 156, 112], warmth);
      const snow = Math.min(
        0.6,
        (smooth(5.5, 11, size) * 0.42 + 0.14 * here.north + 0.3 * here.snow) * (1 - warmth),
      );
      // The index makes the id distinct for each peak. Snow below 0.2 is dropped entirely, and
      // warmth in the south removes it even from the largest peaks.
      return figures.peak(
        { id: `p${i}`, size, rock, ground: ground(x, y), snow: snow < 0.2 ? 0 : snow },
        own(x, y),
      );
    };
    return { x, y, reach: size * 1.5, draw };
  });
}

function hills(plot: Plot, random: Random): Figure[] {
  const found: Figure[] = [];
  sow(5.6, random, (x, y) => {
    // Mountains have already marked their ground on the plot, so hills fill only what they left.
    if (dryAround(x, y - 1) < 3.4 || !plot.free(x, y)) return;
    const { wood, marsh, desert } = climate(x, y);
    const range = read(terrain().foothills, x, y);
    const downs = smooth(0.14, 0.3, layered(x * 0.04 + 90, y * 0.04, 2));
    // Dunes need strong desert and a distance of more than 7 from the foothills; nearer to a
    // range, desert gets ordinary hills.
    const sandy = desert > 0.8 && range > 7;
    const likely = sandy
      ? 0.2 + 0.6 * smooth(-0.3, 0.2, noise(x * 0.06, y * 0.06))
      : Math.max(smooth(11, 2, range), 0.8 * downs);
    // Woods and marshes lower the chance; once they outweigh it, the limit is negative and no hill
    // can stand here.
    if (random() > likely - wood - marsh) return;
    // The size is drawn now and kept by the closure, so each drawing of the hill has the same one.
    const size = 2.6 + 1.6 * random();
    plot.take(x, y - 0.6, size, 1.6);
    found.push({ x, y, reach: 6, draw: () => (sandy ? figures.dune : figures.hill)(size, ground(x, y)) });
  });
  return found;
}

function farmland(plot: Plot, random: Random): Figure[] {
  const found: Figure[] = [];
  sow(8.5, random, (x, y) => {
    if (dryAround(x, y) < 4.6 || read(terrain().foothills, x, y) < 10) return;
    // Tests four points, 3 units to the west, east, north and south, since a field is wider than
    // its centre.
    const open = [-3, 3].every((aside) => plot.free(x + aside, y) && plot.free(x, y + aside));
    // Squaring keeps farms in good land: a farm value of 0.5 leaves a chance of 0.85 × 0.25, about
    // one in five.
    if (!open || random() > 0.85 * climate(x, y).farm ** 2) return;
    plot.take(x, y, 3.6, 2.6);
    found.push({ x, y, reach: 6, draw: () => figures.fields(own(x, y)) });
  });
  return found;
}

function tree(x: number, y: number, { north, snow }: Climate, random: Random): string {
  const size = 0.95 + 0.45 * random();
  const tone = 0.9 + 0.2 * random() + 0.1 * noise(x * 0.15, y * 0.15);
  // Firs become likelier to the north and near the mountains, within 16 units of the foothills.
  if (random() < north * 1.1 + smooth(16, 0, read(terrain().foothills, x, y)))
    return figures.fir(size * 1.1, scale(mix([74, 110, 86], [104, 132, 132], snow), tone), snow);
  const turning = random() < 0.03 + 0.25 * smooth(0.3, 0.8, noise(x * 0.06 + 20, y * 0.06));
  const leaves: Vec = turning ? [150, 132, 66] : [88, 124, 70];
  return figures.oak(size * 1.08, scale(leaves, tone));
}

function plants(plot: Plot, random: Random): Figure[] {
  const found: Figure[] = [];
  sow(1.9, random, (x, y) => {
    if (dryAround(x, y) < 0.7 || dryAround(x, y - 1.4) < 0.3 || !plot.free(x, y)) return;
    const here = climate(x, y);
    const { wood, marsh, desert, snow } = here;
    // One number decides the kind, tested from trees onwards, so each kind gets only what earlier
    // tests left. With wood at 0.5 and no snow, desert, marsh or river, a lot below 0.472 is a
    // tree, one above 0.992 a boulder, one from 0.93 to there a tuft, and the rest stays bare.
    const lot = random();
    const size = 0.8 + 0.5 * random();
    const plant = (draw: () => string) => found.push({ x, y, reach: 3.4, draw });
    const riverside = smooth(4, 1, read(waters().banks, x, y));
    if (lot < (0.92 - 0.3 * snow) * wood + (0.012 + 0.07 * riverside) * (1 - desert))
      plant(() => tree(x, y, here, own(x, y)));
    else if (lot < 0.3 * marsh) plant(() => figures.reeds(size));
    else if (lot < 0.3 * desert * riverside) plant(() => figures.palm(size * 1.15));
    else if (lot > 0.992) plant(() => figures.boulder(size * 0.8, ground(x, y)));
    else if (lot > 0.93 + 0.06 * Math.max(snow, desert)) plant(() => figures.tuft(size, ground(x, y)));
  });
  return found;
}

function waves(random: Random): Figure[] {
  const found: Figure[] = [];
  // Inland distances are negative at sea; the sign is turned so that larger means farther out.
  const offshore = (x: number, y: number) => -read(terrain().inland, x, y);
  sow(13, random, (x, y) => {
    const clear =
      offshore(x, y) > 10 && ORNAMENTS.every((other) => length(other.x - x, other.y - y) > other.reach);
    const strength = 0.34 * smooth(0.3, 1, presence(x, y));
    if (!clear || strength < 0.04 || random() > 0.4 + 0.5 * noise(x * 0.03, y * 0.03)) return;
    const size = 1.3 + 0.7 * random();
    found.push({ x, y, reach: 4, draw: () => figures.wave(size, strength) });
  });
  sow(4.6, random, (x, y) => {
    const far = offshore(x, y);
    if (far < 3.5 || presence(x, y) < 0.6 || random() > 0.75 * smooth(105, 40, y) * smooth(30, 4, far))
      return;
    // The product of two random numbers favours small floes: sizes run from 0.5 to 2.2 but average
    // about 0.9.
    const size = 0.5 + 1.7 * random() * random();
    found.push({ x, y, reach: 3, draw: () => figures.floe(size, own(x, y)) });
  });
  return found;
}

function wall(plot: Plot): Figure {
  // A view of the single row of pixels at the wall's height, as wide as the plane, so a position
  // in it is a column.
  const row = terrain().inland.subarray(pixelAt(0, WALL), pixelAt(0, WALL + 1));
  const x = row.findIndex((inland) => inland > 0);
  // The wall ends at the first water more than 40 columns past its start, so an inlet near the
  // beginning doesn't cut it short. With land from column 200 and water at 230 and 320, it is 120
  // wide.
  const wide = row.findIndex((inland, column) => column > x + 40 && inland < 0) - x;
  // Steps of 2 with a half width of 2 make the ellipses overlap into an unbroken strip.
  for (let along = 0; along < wide; along += 2) plot.take(x + along, WALL + 1, 2, 5);
  return { x, y: WALL, reach: wide + 2, draw: () => figures.wall(wide, own(x, WALL)) };
}

/**
 * The order of the calls is part of the result. Wall, mountains, hills, farmland and plants each
 * mark or test the same plot, so earlier ones have first choice of the ground, and they share one
 * random sequence that any reordering would shift.
 */
function createScenery(): Figure[] {
  const random = chance(808);
  const plot = createPlot();
  const ice = wall(plot);
  const heights = [
    ...mountains(plot, random).filter(({ y }) => y < WALL - 1 || y > WALL + 9),
    ...hills(plot, random),
  ];
  // These lie flat and are drawn before everything that stands, whatever their position.
  const flat = [...waves(random), ...ORNAMENTS, ...farmland(plot, random)];
  // What stands nearer to the south hides what stands behind it
  return [...flat, ...[ice, ...heights, ...plants(plot, random)].sort((a, b) => a.y - b.y)];
}

let made: Figure[] | undefined;

/** In the order in which they are drawn. */
export function scenery(): Figure[] {
  // Built at the first call and kept, so later tiles share the same list; callers must not reorder
  // or change it.
  made ??= createScenery();
  return made;
}
