import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { shelf } from './shelf';
import { versionOfDrawings } from './version';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'korvane-shelf-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const open = (version: string, where = folder) => shelf(where, Promise.resolve(version));
const drawing = (text: string) => jest.fn(async () => Buffer.from(text));
function write(path: string, text: string) {
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), text);
}

test('a file is drawn once for all who ask, and is still there after a restart', async () => {
  const draw = drawing('tile');
  const first = open('a');
  await Promise.all([first('tiles/0.webp', draw), first('tiles/0.webp', draw)]);
  expect(String(await open('a')('tiles/0.webp', draw))).toBe('tile');
  expect(draw).toHaveBeenCalledTimes(1);
});

test('who waits for their turn keeps nobody else from drawing the same file', async () => {
  const kept = open('a');
  const draw = drawing('tile');
  let enter = () => {};
  const turn = new Promise<void>((resolve) => {
    enter = resolve;
  });
  const late = kept('0.webp', draw, (work) => turn.then(work));
  expect(String(await kept('0.webp', draw))).toBe('tile');
  enter();
  expect(String(await late)).toBe('tile');
  expect(draw).toHaveBeenCalledTimes(1);
});

test('another version draws again, and removes what the old one left', async () => {
  await open('a')('0.webp', drawing('old'));
  expect(String(await open('b')('0.webp', drawing('new')))).toBe('new');
  expect(readdirSync(folder)).toEqual(['b']);
});

test('neither a failure nor an empty file is kept', async () => {
  write('a/0.webp', '');
  const kept = open('a');
  await expect(kept('0.webp', () => Promise.reject(new Error('no ink')))).rejects.toThrow('no ink');
  expect(String(await kept('0.webp', drawing('tile')))).toBe('tile');
});

test("what can't be written is served all the same, and not drawn twice", async () => {
  write('blocked', '');
  const kept = open('a', join(folder, 'blocked'));
  const draw = drawing('tile');
  await kept('0.webp', draw);
  expect(String(await kept('0.webp', draw))).toBe('tile');
  expect(draw).toHaveBeenCalledTimes(1);
});

const CATALOGUE = 'src/i18n/catalogues/fr/general.ts';

test.each([
  ['pictures/map/wash.ts', 'bluer', true],
  ['src/data/saisons.ts', 'another start', true],
  [CATALOGUE, "'season.place.pyke': 'Pyke',", true],
  [CATALOGUE, "'season.place.pyke': 'Pyk',\n'common.ok': 'OK',", false],
  ['pictures/map/wash.test.ts', 'stricter', false],
])('%s becoming %j changes the version: %s', async (path, text, changes) => {
  write('pictures/map/wash.ts', 'blue');
  write('src/data/saisons.ts', 'a start');
  write(CATALOGUE, "'season.place.pyke': 'Pyk',");
  const before = await versionOfDrawings(folder);
  write(path, text);
  expect((await versionOfDrawings(folder)) !== before).toBe(changes);
});
