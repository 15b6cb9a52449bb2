// Drawn files kept on disk, under the version of the code that drew them.
import { randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

export type Shelf = (path: string, draw: (path: string) => Promise<Buffer>) => Promise<Buffer>;

/** Several processes may share a folder: a file appears there whole or not at all. */
async function store(file: string, body: Buffer): Promise<void> {
  const draft = `${file}.${randomUUID()}`;
  await mkdir(dirname(file), { recursive: true, mode: 0o700 });
  try {
    await writeFile(draft, body);
    await rename(draft, file);
  } finally {
    await rm(draft, { force: true });
  }
}

async function clearOthers(folder: string, version: string): Promise<void> {
  for (const name of await readdir(folder))
    if (name !== version) await rm(join(folder, name), { recursive: true, force: true });
}

/** Gives a file from the folder, or draws it once and keeps it. What other versions left there is removed. */
export function shelf(folder: string, version: Promise<string>): Shelf {
  const own = version.then(async (name) => {
    await clearOthers(folder, name).catch(() => {});
    return join(folder, name);
  });
  /** Files under way, and those that the disk had no room for. */
  const inHand = new Map<string, Promise<Buffer>>();

  const fetchOrDraw: Shelf = async (path, draw) => {
    let unwritten = false;
    try {
      const file = join(await own, path);
      const kept = await readFile(file).catch(() => null);
      // A power cut can leave an empty file
      if (kept?.length) return kept;
      const body = await draw(path);
      await store(file, body).catch(() => {
        unwritten = true;
      });
      return body;
    } finally {
      if (!unwritten) inHand.delete(path);
    }
  };

  return (path, draw) => {
    const file = inHand.get(path) ?? fetchOrDraw(path, draw);
    inHand.set(path, file);
    return file;
  };
}
