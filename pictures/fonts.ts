import { access } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const FILES = [
  'cinzel/600SemiBold/Cinzel_600SemiBold.ttf',
  'cinzel/700Bold/Cinzel_700Bold.ttf',
  'inter/700Bold/Inter_700Bold.ttf',
];
const FOLDER = new URL('../node_modules/@expo-google-fonts/', import.meta.url);

let ready: Promise<unknown> | null = null;

/**
 * Makes the app's fonts known to the drawings: a drawing only finds the fonts of the machine and those that a
 * text has used before it in the same process.
 */
export function loadFonts(): Promise<unknown> {
  ready ??= Promise.all(
    FILES.map(async (file) => {
      const fontfile = fileURLToPath(new URL(file, FOLDER));
      // in place of a missing one, a drawing would take another without a word
      await access(fontfile);
      await sharp({ text: { text: 'a', fontfile } })
        .png()
        .toBuffer();
    }),
  );
  return ready;
}
