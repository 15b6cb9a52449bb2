/*
 * Paints four windows alone and the area they cover at once, then compares the bytes, so that
 * tiles can be made separately without visible seams.
 */
import { paint } from './paint';

const SIDE = 96;
const STEP = 0.25;
const pixels = (x: number, y: number, side: number) =>
  paint({ x, y, step: STEP, width: side, height: side }, 'fading').raw().toBuffer();

test.each([
  ['mountains by the sea', 296, 356],
  ['a forest and a river', 212, 380],
  ['the end of the Wall', 190, 50],
  ['the compass rose', 40, 550],
])('four tiles of %s join into the same picture as one large tile', async (_, x, y) => {
  const whole = await pixels(x, y, 2 * SIDE);
  let differing = 0;
  for (const left of [0, SIDE])
    for (const top of [0, SIDE]) {
      const part = await pixels(x + left * STEP, y + top * STEP, SIDE);
      part.forEach((value, i) => {
        const row = top + Math.floor(i / (3 * SIDE));
        // Finds the same byte in the large picture, whose rows are twice as long. Differences up
        // to 24 pass.
        if (Math.abs(value - whole[3 * (row * 2 * SIDE + left) + (i % (3 * SIDE))]!) > 24) differing++;
      });
    }
  // A slanted line is smoothed a little differently where a tile cuts it
  expect(differing).toBeLessThan(30);
});
