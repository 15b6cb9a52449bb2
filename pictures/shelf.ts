// Drawn files kept on disk, under the version of the code that drew them.
import { randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

type Draw = (path: string) => Promise<Buffer>;
/** Has something drawn once it is the turn of whoever asks. */
type Enter = (drawing: () => Promise<Buffer>) => Promise<Buffer>;
export type Shelf = (path: string, draw: Draw, enter?: Enter) => Promise<Buffer>;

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

  async function read(path: string): Promise<Buffer | null> {
    const kept = await readFile(join(await own, path)).catch(() => null);
    // A power cut can leave an empty file
    return kept?.length ? kept : null;
  }

  async function make(path: string, draw: Draw): Promise<Buffer> {
    let unwritten = false;
    try {
      // Somebody else's turn may have come first
      const kept = await read(path);
      if (kept) return kept;
      const body = await draw(path);
      await store(join(await own, path), body).catch(() => {
        unwritten = true;
      });
      return body;
    } finally {
      if (!unwritten) inHand.delete(path);
    }
  }

  function makeOnce(path: string, draw: Draw): Promise<Buffer> {
    const file = inHand.get(path) ?? make(path, draw);
    inHand.set(path, file);
    return file;
  }

  return async (path, draw, enter = (drawing) => drawing()) =>
    inHand.get(path) ?? (await read(path)) ?? enter(() => makeOnce(path, draw));
}
