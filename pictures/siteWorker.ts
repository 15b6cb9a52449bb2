import { parentPort } from 'node:worker_threads';
import type { Answer } from './site';
import { drawSiteFile } from './siteFiles';

parentPort?.on('message', async (path: string) => {
  const answer: Answer = await drawSiteFile(path).then(
    (body) => ({ body }),
    (error: unknown) => ({ error: String(error) }),
  );
  parentPort?.postMessage(answer);
});
