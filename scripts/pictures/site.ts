// The pictures of the web site. They are drawn when they are asked for, one after the other in a thread of
// their own, and kept: the first look at a dragon takes some seconds.
import { Worker } from 'node:worker_threads';
import { DISTANTS } from '@/game/distants';

export type Dessin = { type: string; body: Buffer };

/** Only these are ever drawn, whatever path is asked for. */
const KNOWN = new Set(
  Object.entries(DISTANTS).flatMap(([folder, files]) => files.map((file) => `${folder}/${file}`)),
);

const drawn = new Map<string, Promise<Dessin>>();
const waiting = new Map<string, { resolve: (dessin: Dessin) => void; reject: (error: Error) => void }>();
let worker: Worker | null = null;

type Answer = { path: string; body?: Uint8Array; error?: string };

function start(): Worker {
  const created = new Worker(new URL('siteWorker.ts', import.meta.url));
  created.on('message', ({ path, body, error }: Answer) => {
    const asked = waiting.get(path);
    waiting.delete(path);
    if (body)
      asked?.resolve({ type: path.endsWith('.png') ? 'image/png' : 'image/webp', body: Buffer.from(body) });
    else asked?.reject(new Error(error));
    // drawing must not keep the services alive
    if (!waiting.size) created.unref();
  });
  created.on('error', (error) => {
    worker = null;
    for (const asked of waiting.values()) asked.reject(error);
    waiting.clear();
  });
  return created;
}

/** The site's picture at a path such as "official/syrax-fullbody-1.webp", or null when it has none there. */
export function dessinerFichierDuSite(path: string): Promise<Dessin | null> {
  const name = path.replace(/^\//, '');
  if (!KNOWN.has(name)) return Promise.resolve(null);
  const before = drawn.get(name);
  if (before) return before;
  const drawing = new Promise<Dessin>((resolve, reject) => {
    waiting.set(name, { resolve, reject });
    worker ??= start();
    worker.ref();
    worker.postMessage(name);
  });
  drawn.set(name, drawing);
  drawing.catch(() => drawn.delete(name));
  return drawing;
}
