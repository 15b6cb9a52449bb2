// Threads that draw files, so that whoever asks for them stays free.
import { availableParallelism } from 'node:os';
import { parentPort, Worker } from 'node:worker_threads';

type Draw = (path: string) => Promise<Buffer>;
type Order = { path: string; resolve: (body: Buffer) => void; reject: (error: Error) => void };
/** What a thread sends back for a path: the file, or why there is none. */
type Answer = { body: Uint8Array } | { error: string };

/** A thread without work gives its memory back after this long. */
const PATIENCE_MS = 20_000;

/** In a thread: answers each path that its workshop hands it. */
export function takeOrders(draw: Draw): void {
  parentPort?.on('message', async (path: string) => {
    const answer: Answer = await draw(path).then(
      (body) => ({ body }),
      (error: unknown) => ({ error: String(error) }),
    );
    parentPort?.postMessage(answer);
  });
}

/** Draws in up to `most` threads that run the script, hired when there is work. One core is left to the rest. */
export function workshop(script: () => URL, most: number): Draw {
  const limit = Math.max(1, Math.min(most, availableParallelism() - 1));
  const orders: Order[] = [];
  const idle: { worker: Worker; leaving: NodeJS.Timeout }[] = [];
  let busy = 0;

  function rest(worker: Worker): void {
    // a thread that waits must not keep the services alive
    worker.unref();
    const leaving = setTimeout(() => idle.shift()?.worker.terminate(), PATIENCE_MS).unref();
    idle.push({ worker, leaving });
  }

  function hire(): Worker {
    // An error that nobody hears ends the services, also one of a thread that rests. It gets no more orders
    const worker = new Worker(script()).on('error', () => {
      const place = idle.findIndex((rested) => rested.worker === worker);
      if (place >= 0) clearTimeout(idle.splice(place, 1)[0]?.leaving);
    });
    return worker;
  }

  /** Hands the oldest order to the thread that worked last. */
  function next(): void {
    const order = busy < limit && orders.shift();
    if (!order) return;
    const rested = idle.pop();
    clearTimeout(rested?.leaving);
    const worker = rested?.worker ?? hire();
    const finish = (answer: Answer) => {
      busy -= 1;
      if ('error' in answer) order.reject(new Error(answer.error));
      else order.resolve(Buffer.from(answer.body));
      next();
    };
    const lost = (error: Error) => finish({ error: String(error) });
    busy += 1;
    worker.ref();
    worker.once('error', lost).once('message', (answer: Answer) => {
      rest(worker.off('error', lost));
      finish(answer);
    });
    worker.postMessage(order.path);
  }

  return (path) =>
    new Promise((resolve, reject) => {
      orders.push({ path, resolve, reject });
      next();
    });
}
