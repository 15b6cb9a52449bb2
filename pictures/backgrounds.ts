/*
 * Draws the backdrops as sharp pictures that are ready to be encoded. A picture starts as raw RGB
 * bytes at twice its final width and height, from landscape() or from the pixel loop in cave(),
 * and reduced() then shrinks it and lays an SVG of sparks on top. The doubling is split between
 * callers and reduced(), so both ends must keep the same factor of two.
 */
import sharp, { type Sharp } from 'sharp';
import { chance } from './chance';
import { type Landscape, landscape } from './landscape';
import { crests, layered } from './map/noise';
import { mix, smooth, type Vec } from './vec';

const DUSK: Landscape = {
  width: 1080,
  height: 1440,
  seed: 13.2,
  horizon: 0.55,
  at: [0.64, 0.47],
  sky: [
    [34, 28, 52],
    [112, 60, 70],
    [224, 132, 80],
  ],
  sun: [255, 204, 124],
  rock: [92, 64, 62],
  snow: [214, 176, 160],
  haze: [168, 96, 80],
};

/** Sparks in the air; none is like another. */
function embers(width: number, height: number, count: number, seed: number): Buffer {
  // The seed loses its fraction in chance(), so 13.2 gives the same sparks as 13.
  const next = chance(seed);
  const sparks = Array.from({ length: count }, () => {
    // Cubing keeps most sparks small: at width 1080 a draw of 0.5 gives a radius of 1.1, and a
    // draw near 1 gives 3.9. The draws run radius, x, y, opacity; another order changes the
    // picture.
    const r = next() ** 3 * width * 0.003 + 0.7;
    const [x, y] = [next() * width, next() * height];
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r.toFixed(1)}" fill="#ffc46a" opacity="${(0.25 + next() * 0.6).toFixed(2)}"/>`;
  });
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${sparks.join('')}</svg>`,
  );
}

/** Drawn at twice its size, which leaves no jagged edge. */
const reduced = (rgb: Uint8ClampedArray, width: number, height: number, sparks: number, seed: number) =>
  sharp(rgb, { raw: { width: width * 2, height: height * 2, channels: 3 } })
    .resize(width, height)
    .composite([{ input: embers(width, height, sparks, seed) }]);

const land = (one: Landscape, sparks: number) =>
  reduced(
    landscape({ ...one, width: one.width * 2, height: one.height * 2 }),
    one.width,
    one.height,
    sparks,
    one.seed,
  );

/** The same mountains seen from inside a cave. */
function cave(): Sharp {
  const [width, height] = [2160, 2880];
  const out = new Uint8ClampedArray(width * height * 3);
  const beyond = landscape({ ...DUSK, width, height });
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      // The factor 0.75 is 2160 / 2880, so x and y use the same unit and the cave mouth is not
      // stretched.
      const x = (i / width - 0.5) * 0.75;
      const y = j / height - 0.5;
      const angle = Math.atan2(y, x);
      const far = Math.sqrt(x * x + (y * 0.8) ** 2);
      // the mouth widens to the ground; stalactites hang into it
      const teeth = y < 0 ? 0.12 * crests(x * 26 + 5, 3.3, 3) * smooth(0, 0.3, -y) : 0;
      // The noise is read along a circle, through cosine and sine, so the edge has no seam where
      // the angle jumps from π to -π.
      const edge =
        0.23 +
        0.06 * Math.sin(angle) +
        0.07 * layered(Math.cos(angle) * 3 + 7, Math.sin(angle) * 3, 6) -
        teeth;
      // Below 0 lies the open view, above 0 the rock.
      const wall = far - edge;
      const rock = crests(x * 7 + 3, y * 7, 8);
      const lit = smooth(0.34, 0, wall) ** 2.4 * (0.1 + 1.1 * rock * rock);
      const stone = mix([13, 10, 10], [206, 112, 62], Math.min(1, lit));
      const at = (j * width + i) * 3;
      const open: Vec = [beyond[at]!, beyond[at + 1]!, beyond[at + 2]!];
      out.set(mix(open, stone, smooth(-0.002, 0.004, wall)), at);
    }
  return reduced(out, width / 2, height / 2, 70, 4);
}

export const BACKGROUNDS: Record<string, () => Sharp> = {
  cave,
  'dragon-bg': () => land(DUSK, 60),
  'dragon-hero-bg': () =>
    land(
      {
        width: 1200,
        height: 900,
        seed: 74,
        horizon: 0.56,
        at: [0.7, 0.46],
        sky: [
          [16, 22, 50],
          [60, 62, 108],
          [190, 128, 128],
        ],
        sun: [255, 214, 168],
        rock: [58, 56, 82],
        snow: [190, 186, 214],
        haze: [112, 98, 138],
      },
      50,
    ),
};
