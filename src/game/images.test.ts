import { readdirSync, statSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { BG, BRAND, BREEDS, DISTANTS, HEADS } from './images';

const SITE = join(__dirname, '../../assets/site');
const folders = { heads: HEADS, breeds: BREEDS, brand: BRAND, bg: BG };

test.each(Object.entries(folders))(
  '%s: each key shows the file of its name, and no file is left out',
  (folder, table) => {
    const shown = Object.entries(table).map(([key, path]) => [
      key,
      basename(String(path)),
      basename(dirname(String(path))),
    ]);
    expect(shown.sort()).toEqual(
      readdirSync(join(SITE, folder)).map((file) => [file.replace('.webp', ''), file, folder]),
    );
  },
);

test('the pictures stay light', () => {
  const sizes = Object.keys(folders).flatMap((folder) =>
    readdirSync(join(SITE, folder)).map((file) => ({
      folder,
      size: statSync(join(SITE, folder, file)).size,
    })),
  );
  expect(sizes).toHaveLength(54);
  expect(sizes.filter(({ folder, size }) => folder === 'heads' && size >= 20_000)).toEqual([]);
  expect(sizes.reduce((sum, { size }) => sum + size, 0)).toBeLessThan(1_500_000);
});

test('an id from outside finds own entries only', () => {
  expect(HEADS.constructor).toBeUndefined();
  expect(HEADS.unknown).toBeUndefined();
});

test('the site holds a map of season 4 in each language, and the pictures that screens name', () => {
  expect(DISTANTS.official).toHaveLength(189);
  expect(new Set(DISTANTS.official).size).toBe(189);
  expect(DISTANTS.official).toContain('moondancer-accueil.webp');
  expect(DISTANTS.saison4).toHaveLength(10);
  expect(DISTANTS.saison4).toContain('carte-es-419.webp');
});
