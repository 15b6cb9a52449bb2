// The pictures of the web site. They are drawn when they are asked for, in threads of their own, and kept: the
// first look at a dragon takes some seconds.
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { DISTANTS } from '@/game/distants';

export type Dessin = { type: string; body: Buffer };

/** Only these are ever drawn, whatever path is asked for. */
const KNOWN = new Set(
  Object.entries(DISTANTS).flatMap(([folder, files]) => files.map((file) => `${folder}/${file}`)),
);

const HANDS = Math.max(1, Math.min(4, availableParallelism() - 1));

type Order = { path: string; resolve: (dessin: Dessin) => void; reject: (error: Error) => void };
/** What a thread sends back for a path: the picture, or why there is none. */
export type Answer = { body: Uint8Array } | { error: string };

const drawn = new Map<string, Promise<Dessin>>();
const orders: Order[] = [];
const idle: Worker[] = [];
let hands = 0;

/** The site's picture at a path such as "official/syrax-fullbody-1.webp", or null when it has none there. */
export function dessinerFichierDuSite(path: string): Promise<Dessin | null> {
  const name = path.replace(/^\//, '');
  if (!KNOWN.has(name)) return Promise.resolve(null);
  const before = drawn.get(name);
  if (before) return before;
  const drawing = new Promise<Dessin>((resolve, reject) => orders.push({ path: name, resolve, reject }));
  drawn.set(name, drawing);
  drawing.catch(() => drawn.delete(name));
  next();
  return drawing;
}

/** Hands the oldest order to a free thread. */
function next(): void {
  const worker = orders.length ? (idle.pop() ?? (hands < HANDS ? hire() : undefined)) : undefined;
  const order = worker && orders.shift();
  if (!order) return;
  worker.ref();
  const leave = (error: Error) => {
    hands -= 1;
    order.reject(error);
    next();
  };
  worker.once('error', leave);
  worker.once('message', (answer: Answer) => {
    worker.off('error', leave);
    // a thread that waits must not keep the services alive
    worker.unref();
    idle.push(worker);
    const type = order.path.endsWith('.png') ? 'image/png' : 'image/webp';
    if ('error' in answer) order.reject(new Error(answer.error));
    else order.resolve({ type, body: Buffer.from(answer.body) });
    next();
  });
  worker.postMessage(order.path);
}

function hire(): Worker {
  hands += 1;
  return new Worker(new URL('siteWorker.ts', import.meta.url));
}
