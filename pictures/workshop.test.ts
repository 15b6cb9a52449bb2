import { setImmediate, setTimeout } from 'node:timers/promises';
import { turns, workshop } from './workshop';

test('a caller has only so much under way, and keeps nobody else waiting', async () => {
  const turn = turns(2);
  const begun: string[] = [];
  const finish: (() => void)[] = [];
  const ask = (caller: string | undefined, picture: string) =>
    turn(caller, () => {
      begun.push(picture);
      return new Promise<void>((resolve) => finish.push(resolve));
    });
  const greedy = [1, 2, 3, 4].map((n) => ask('ana', `a${n}`));
  ask('bob', 'b1');
  ask(undefined, 'ahead');
  await setImmediate();
  expect(begun).toEqual(['a1', 'a2', 'b1', 'ahead']);
  finish[0]?.();
  await greedy[0];
  await setImmediate();
  expect(begun.slice(4)).toEqual(['a3']);
});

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
