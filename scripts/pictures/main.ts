// Draws the packaged pictures: `npm run pictures`, or `npm run pictures -- syrax cave` for some of them.
import { mkdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { isMainThread, Worker, workerData } from 'node:worker_threads';
import sharp, { type Sharp } from 'sharp';
import { BACKGROUNDS } from './backgrounds';
import { logo } from './brand';
import { BREEDS, breed } from './breeds';
import { DRAGONS } from './dragons';
import { portrait } from './portrait';

const SITE = fileURLToPath(new URL('../../assets/site/', import.meta.url));

type Drawing = { quality: number; draw: () => Promise<Sharp> | Sharp };

/**
 * Main thread and workers both run this module from the top and fill the same map. A worker can
 * therefore be sent plain paths; the draw functions themselves could not be posted to it.
 */
const drawings = new Map<string, Drawing>();
for (const [name, look] of Object.entries(DRAGONS))
  drawings.set(`heads/${name}`, { quality: 84, draw: () => portrait(look, 256) });
for (const name of BREEDS)
  drawings.set(`breeds/${name}`, { quality: 90, draw: () => sharp(Buffer.from(breed(name))).resize(160) });
drawings.set('brand/vozor-logo', { quality: 90, draw: logo });
for (const [name, background] of Object.entries(BACKGROUNDS))
  drawings.set(`bg/${name}`, { quality: 78, draw: () => sharp(Buffer.from(background())) });

if (isMainThread) {
  const asked = process.argv.slice(2);
  // Compares names with the part after the slash, so `cave` would pick `bg/cave`. If no name
  // matches, no worker starts.
  const paths = [...drawings.keys()].filter((path) => !asked.length || asked.includes(path.split('/')[1]!));
  // The folders must exist before a worker writes into them.
  for (const path of paths) mkdirSync(`${SITE}${path.split('/')[0]}`, { recursive: true });
  // Half the processors, but no more workers than pictures. Paths are dealt in turn: with 4
  // workers and 6 paths, the first gets paths 0 and 4.
  const hands = Math.min(paths.length, Math.ceil(availableParallelism() / 2));
  for (let hand = 0; hand < hands; hand++)
    new Worker(new URL(import.meta.url), { workerData: paths.filter((_, i) => i % hands === hand) });
} else
  for (const path of workerData as string[]) {
    const { quality, draw } = drawings.get(path)!;
    const picture = await draw();
    await picture.webp({ quality, alphaQuality: 90, effort: 6 }).toFile(`${SITE}${path}.webp`);
  }
