import sharp, { type Sharp } from 'sharp';
import { MATTER } from './dragon/build';
import type { Look } from './dragon/dragons';
import { horns } from './dragon/horns';
import { illuminate, portrait, stageOf } from './dragon/portrait';
import { type Frame, render } from './solids/render';

/** The dragon of the app itself. */
export const KORVANE: Look = {
  hide: '#c08a30',
  back: '#7c4c1a',
  belly: '#f2cf86',
  horn: ['#5a3414', '#ffe6b0'],
  plate: '#e8a850',
  eye: '#ff6a2a',
  breath: '#ff7a2a',
  ground: ['#ff9a4a', '#7a2c18', '#1a100c'],
  gloss: 2,
  spikes: { count: 11, height: 0.3, lean: 0.6 },
  build: {
    snout: 0.74,
    depth: 1.05,
    brow: 1.3,
    gape: 0.3,
    hook: 0.6,
    eye: 1.15,
    horns: horns('swept', 0.85, 1.3),
    cheek: { count: 3, length: 0.36 },
  },
};

const SIZE = 1024;
const raw = { width: SIZE, height: SIZE, channels: 4 as const };
/** What every launcher shows of an adaptive icon, as a share of it. */
const SAFE = 0.56;

const ground = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}"><defs><radialGradient id="g" cx=".46" cy=".42" r=".62"><stop offset="0" stop-color="#c4502a"/><stop offset=".5" stop-color="#5a1e18"/><stop offset="1" stop-color="#1a0f0e"/></radialGradient></defs><rect width="100%" height="100%" fill="url(#g)"/></svg>`;

/** The head alone; `share` of the picture is its own, the neck runs on to the border. */
async function emblem(share: number): Promise<Buffer> {
  const stage = stageOf(KORVANE);
  const drawn = render({ ...stage, span: stage.span / share }, SIZE, SIZE);
  return illuminate(Buffer.from(drawn.body.buffer), drawn, SIZE, SIZE);
}

const HOLLOW: readonly number[] = [MATTER.mouth, MATTER.eye, MATTER.otherEye, MATTER.lid];

/** The emblem in one colour: what lies open to the light is full, folds and gaps are cut out. */
async function stencil(share: number): Promise<Sharp> {
  const stage = stageOf(KORVANE);
  const white = { shine: 0, gloss: 1 };
  const drawn: Frame = render(
    {
      ...stage,
      span: stage.span / share,
      matters: stage.matters.map((_, i) => ({ ...white, color: HOLLOW.includes(i) ? [0, 0, 0] : [1, 1, 1] })),
      lights: [],
      spots: [],
      sky: [1, 1, 1],
      earth: [1, 1, 1],
      fringe: [0, 0, 0],
    },
    SIZE,
    SIZE,
  );
  const { body } = drawn;
  for (let o = 0; o < body.length; o += 4) {
    const open = Math.max(0, Math.min((body[o]! - 150) * 6, 255));
    body[o + 3] = (body[o + 3]! * open) / 255;
    body.fill(255, o, o + 3);
  }
  return sharp(body, { raw });
}

const picture = async (share: number) => sharp(await emblem(share), { raw });

/** The icons of the app, by file name. */
export const ICONS: Record<string, () => Promise<Sharp>> = {
  icon: async () => sharp(Buffer.from(ground)).composite([{ input: await emblem(0.92), raw }]),
  'adaptive-foreground': () => picture(SAFE),
  'adaptive-background': async () => sharp(Buffer.from(ground)),
  'adaptive-monochrome': () => stencil(SAFE),
  notification: async () => sharp(await (await stencil(0.98)).png().toBuffer()).resize(96),
  splash: () => portrait(KORVANE, 576),
  favicon: () => portrait(KORVANE, 64),
};
