import { setTimeout } from 'node:timers/promises';
import { workshop } from './workshop';

test('a thread that fails while it rests ends nothing, and gets no more orders', async () => {
  const script = `import { parentPort } from 'node:worker_threads';
    parentPort.on('message', (path) => {
      parentPort.postMessage({ body: Buffer.from(path) });
      setTimeout(() => { throw new Error('late'); }, 20);
    });`;
  const draw = workshop(() => new URL(`data:text/javascript,${encodeURIComponent(script)}`), 1);
  expect(`${await draw('a')}`).toBe('a');
  await setTimeout(300);
  expect(`${await draw('b')}`).toBe('b');
});
