// Draws the packaged pictures: `npm run pictures`, or `npm run pictures -- syrax cave` for some of them.
import { mkdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, parse } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isMainThread, Worker, workerData } from 'node:worker_threads';
import sharp, { type Sharp } from 'sharp';
import { BACKGROUNDS } from '../pictures/backgrounds';
import { logo } from '../pictures/brand';
import { BREEDS, breed } from '../pictures/breeds';
import { DRAGONS } from '../pictures/dragon/dragons';
import { portrait } from '../pictures/dragon/portrait';
import { ICONS, KORVANE } from '../pictures/icons';

/**
 * Ends with a slash, because each path below is simply appended to it; `../public/splash.webp`
 * climbs out of the folder the same way.
 */
const ASSETS = fileURLToPath(new URL('../assets/', import.meta.url));

type Draw = () => Promise<Sharp> | Sharp;

/** Every picture by its path, with the quality that keeps it small and clean. */
const drawings = new Map<string, readonly [Draw, quality: number]>([
  ...Object.entries(DRAGONS).map(
    ([name, look]) => [`site/heads/${name}.webp`, [() => portrait(look, 256), 84]] as const,
  ),
  ...BREEDS.map(
    (name) => [`site/breeds/${name}.webp`, [() => sharp(Buffer.from(breed(name))).resize(160), 90]] as const,
  ),
  ['site/brand/vozor-logo.webp', [logo, 90]],
  ...Object.entries(BACKGROUNDS).map(([name, drawing]) => [`site/bg/${name}.webp`, [drawing, 78]] as const),
  ...Object.entries(ICONS).map(([name, draw]) => [`app/${name}.png`, [draw, 92]] as const),
  // what a browser shows while the app loads
  ['../public/splash.webp', [() => portrait(KORVANE, 288), 80]],
]);

// Both roles run this module: the main thread only deals out paths, and each worker builds
// `drawings` again for itself, since functions cannot travel through `workerData`.
if (isMainThread) {
  const asked = process.argv.slice(2);
  // Names are compared without folder or extension, so `cave` picks `site/bg/cave.webp`. A name
  // that matches nothing is passed over silently.
  const paths = [...drawings.keys()].filter((path) => !asked.length || asked.includes(parse(path).name));
  // Half the cores, rounded up, but no more workers than pictures: 3 paths on 8 cores start 3.
  // With 4 workers, worker 1 takes paths 1, 5, 9 and so on.
  const hands = Math.min(paths.length, Math.ceil(availableParallelism() / 2));
  for (let hand = 0; hand < hands; hand++)
    new Worker(new URL(import.meta.url), { workerData: paths.filter((_, i) => i % hands === hand) });
} else
  for (const path of workerData as string[]) {
    const [draw, quality] = drawings.get(path)!;
    const picture = await draw();
    // Several workers may want the same folder; `recursive` also makes an existing one no error.
    mkdirSync(dirname(ASSETS + path), { recursive: true });
    await (path.endsWith('.png')
      ? picture.png({ palette: true, quality, effort: 10 })
      : picture.webp({ quality, alphaQuality: 90, effort: 6 })
    ).toFile(ASSETS + path);
  }
