import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';

/** The lines of the catalogues that stand on the kingdom's files. */
const WORDS = /^.*(season\.place|carte\.kingdom)\..*$/gm;

/** Changes whenever a drawn file may: with the drawing code, the factions' starts and colours, the places' names. */
export async function versionOfDrawings(root: string): Promise<string> {
  const sources = async (folder: string, kept: RegExp) =>
    (await readdir(join(root, folder), { recursive: true }))
      .filter((name) => kept.test(name))
      .sort()
      .map((name) => readFile(join(root, folder, name), 'utf8'));
  const code = [
    ...(await sources('pictures', /(?<!\.test)\.ts$/)),
    ...(await sources('src/data', /^(saisons|factions)\.ts$/)),
  ];
  const words = (await sources('src/i18n/catalogues', /(general|ecarts)\.ts$/)).map(
    async (text) => `${(await text).match(WORDS)}`,
  );
  const all = await Promise.all([...code, ...words]);
  return createHash('sha256').update(all.join('\n')).digest('hex').slice(0, 16);
}
