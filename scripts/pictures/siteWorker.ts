import { parentPort } from 'node:worker_threads';
import { drawSiteFile } from './siteFiles';

let last: Promise<void> = Promise.resolve();

parentPort?.on('message', (path: string) => {
  last = last.then(async () => {
    try {
      parentPort?.postMessage({ path, body: await drawSiteFile(path) });
    } catch (error) {
      parentPort?.postMessage({ path, error: String(error) });
    }
  });
});
