/*
 * Turns the path of a map file into its bytes. The path is tried against a table of patterns, and
 * the first that fits hands its captured parts, still as text, to a maker, which converts them and
 * calls the painting or record code. Results are returned as buffers and nothing is written to
 * disk here.
 */
import sharp from 'sharp';
import type { Locale } from '@/i18n/locale';
import { ICON_SIZE, icon } from './icons';
import { type Kingdom, kingdom } from './kingdom';
import { seatNames } from './names';
import { paint } from './paint';
import { ICON_KEYS, type IconKey } from './paths';
import { HEIGHT, WIDTH } from './plane';
import { economyOf, placesOf, poisOf, regionsOf, territoriesOf } from './records';
import { seasonMap } from './season';
import { KINGDOMS } from './seats';

const TILE_PIXELS = 512;

function tile(level: number, column: number, row: number) {
  // Each level halves the side: level 3 gives 32 units, so a pixel covers 1/16 of a unit, and
  // column 2, row 1 begins at x 64, y 31.25.
  const side = 256 / 2 ** level;
  // The index image begins three of the world's units below its top
  const corner = { x: column * side, y: row * side - 0.75 };
  return paint({ ...corner, step: side / TILE_PIXELS, width: TILE_PIXELS, height: TILE_PIXELS }, 'fading')
    .webp({ quality: 90, smartSubsample: true, effort: 3 })
    .toBuffer();
}

/** A patch of sea that joins itself on every side. */
function ocean() {
  // A wave repeats every 64 units, four times in 256, so left and right edges match. Each line
  // starts left of the picture and runs 768 units, past its right edge. None touches the top or
  // bottom, where only plain colour has to meet.
  const waves = [24, 76, 132, 188, 236]
    .map((y, i) => `<path d="M${i * 23 - 256} ${y}${'q16 -7 32 0t32 0t32 0t32 0'.repeat(6)}"/>`)
    .join('');
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><rect width="256" height="256" fill="#436474"/><g fill="none" stroke="#bcd6d2" stroke-opacity=".22" stroke-width="2">${waves}</g></svg>`;
  return sharp(Buffer.from(drawing)).webp().toBuffer();
}

/** The numbers of the territories as shades of grey, which the app reads back. */
const indexImage = ({ index }: Kingdom) =>
  sharp(index, { raw: { width: WIDTH, height: HEIGHT, channels: 1 } })
    .toColourspace('b-w')
    .png()
    .toBuffer();

const json = (value: unknown) => Buffer.from(JSON.stringify(value));
/**
 * An optional group that did not match arrives as undefined and selects the default: 'r5/econ'
 * asks for kingdom 5, 'econ' for 3.
 */
const reign = (map = '3') => kingdom(Number(map));

/**
 * The patterns are not anchored and the first match wins, so a new one must not fit a path meant
 * for an entry further down. Groups are passed in the order they are captured.
 */
const MAKERS: [RegExp, (...parts: string[]) => Buffer | Promise<Buffer>][] = [
  [/tiles\/(\d)\/(\d+)_(\d+)/, (level, column, row) => tile(Number(level), Number(column), Number(row))],
  [
    /icons\/(\w+)\.webp/,
    (key) =>
      icon(key as IconKey)
        .webp({ quality: 92 })
        .toBuffer(),
  ],
  [/icons\.json/, () => json(Object.fromEntries(ICON_KEYS.map((key) => [key, ICON_SIZE])))],
  [/kingdoms\.json/, () => json(KINGDOMS)],
  [/names\.json/, async () => json(await seatNames())],
  [/(?:r(\d)\/)?pois_(\w)/, (map, part) => json(poisOf(reign(map))[part as 'a' | 'b' | 'c'])],
  [/(?:r(\d)\/)?regions/, (map) => json(regionsOf(reign(map)))],
  [/(?:r(\d)\/)?econ/, (map) => json(economyOf(reign(map)))],
  [/regne(\d)\.json/, (map) => json(territoriesOf(reign(map)))],
  [/regne(\d)\.png/, (map) => indexImage(reign(map))],
  [/lieux(\d)/, (map) => json(placesOf(reign(map)))],
  [/ocean_tile/, ocean],
  [
    /saison4\/carte-(.+)\.webp/,
    async (locale) => (await seasonMap(locale as Locale)).webp({ quality: 86 }).toBuffer(),
  ],
];

/** The bytes of one of the files that paths.ts lists. */
export async function drawMapFile(path: string): Promise<Buffer> {
  for (const [pattern, make] of MAKERS) {
    const found = pattern.exec(path);
    // Dropping the whole match leaves the groups: 'tiles/3/2_1' calls its maker with '3', '2',
    // '1'.
    if (found) return make(...found.slice(1));
  }
  // An unknown path rejects the promise, so a misspelt name cannot pass as an empty file.
  throw new Error(`Nothing draws ${path}`);
}
