import sharp, { type Sharp } from 'sharp';
import { eyeOf, frame, viewFrom } from '../solids/camera';
import { createField } from '../solids/field';
import { type Frame, render, type Stage } from '../solids/render';
import { MATTER, PLAIN, SPIKES } from './build';
import type { Look } from './dragons';
import { dusk, ground, type Shape } from './grounds';
import { head } from './head';
import { lighting, matters } from './matters';
import { neck } from './neck';

/** The head of a dragon, lit for a portrait. */
export function stageOf(look: Look): Stage {
  const build = { ...PLAIN, ...look.build };
  const { solids, eyes, mouth } = head(build);
  const field = createField(
    [...solids, ...neck(build.depth, build.width, look.spikes ?? SPIKES)],
    [-2.2, -2.4, -2.1],
    4.2,
  );
  const { yaw = 0.72, pitch = 0.09, zoom = 1 } = look.pose ?? {};
  const view = viewFrom([Math.sin(yaw), Math.tan(pitch), Math.cos(yaw)], 9);
  // the whole head with its horns in the picture, the eye a little above its middle
  const { target, span } = frame(view, solids, eyes[0], ({ left, right, low, high }, eye) => {
    const placed = (wide: number): [number, number, number] => [
      wide,
      Math.max((left + right) / 2, right - wide * 0.465),
      Math.max(high - wide * 0.48, eye - wide * 0.07),
    ];
    const [wide, x, y] = placed(Math.max((right - left) / 0.95, (high - eye) / 0.5, 1.9) / zoom);
    // an open jaw must not run out of the disc
    const jaw = Math.hypot(right - 0.1 * wide - x, low - y) / (0.5 * wide);
    return jaw > 1 ? placed(wide * jaw ** 0.7) : [wide, x, y];
  });
  return {
    field,
    matters: matters(look, eyes),
    eye: eyeOf(view, target),
    target,
    span,
    ...lighting(look, [0.62, 1, 0.35], mouth),
  };
}

const svg = (text: string) => sharp(Buffer.from(text)).ensureAlpha().raw().toBuffer();

/** Adds a halo around what shines: on the picture only, its outline stays. */
export async function illuminate(
  picture: Buffer,
  { glow }: Frame,
  width: number,
  height: number,
): Promise<Buffer> {
  const halo = await sharp(glow, { raw: { width, height, channels: 3 } })
    .blur(height / 42)
    .raw()
    .toBuffer();
  const out = Buffer.from(picture);
  for (let o = 0, i = 0; o < out.length; o += 4, i += 3)
    for (let k = 0; k < 3; k++) out[o + k] = 255 - ((255 - out[o + k]!) * (255 - halo[i + k]!)) / 255;
  return out;
}

/** Keeps a dragon inside its disc; only its horns and its crown stand out above. */
function enclose({ body, matter }: Frame, size: number): void {
  const inner: readonly number[] = [MATTER.neck, MATTER.belly, MATTER.plate];
  const middle = size / 2;
  for (let j = 0; j < size; j++)
    for (let i = 0; i < size; i++) {
      const at = j * size + i;
      if (j < middle && !inner.includes(matter[at]!)) continue;
      const beyond = Math.hypot(i + 0.5 - middle, j + 0.5 - middle) - middle;
      if (beyond > -0.5) body[at * 4 + 3]! *= Math.max(0, 0.5 - beyond);
    }
}

/** The portrait of a dragon on its ground, `size` across: a disc that its horns overtop, or a whole square. */
export async function portrait(look: Look, size: number, shape: Shape = 'disc') {
  // drawn a little larger than shown: the last reduction makes it crisp
  const big = Math.round(size * 1.5);
  const raw = { width: big, height: big, channels: 4 as const };
  const drawn = render(stageOf(look), big, big);
  if (shape === 'disc') enclose(drawn, big);
  const picture = await sharp(await svg(ground(look, big, shape)), { raw })
    .composite([
      { input: Buffer.from(drawn.body.buffer), raw },
      { input: await svg(dusk(look, big, shape)), raw },
    ])
    .raw()
    .toBuffer();
  const lit = await illuminate(picture, drawn, big, big);
  return sharp(lit, { raw }).resize(size, size, { kernel: 'lanczos3' });
}

/** Lets the foot of a cut-out fade away. */
export const faded = (picture: Sharp, width: number, height: number): Sharp =>
  picture.composite([
    {
      input: Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="f" x2="0" y2="1"><stop offset=".52"/><stop offset=".74" stop-opacity=".72"/><stop offset=".97" stop-opacity="0"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#f)"/></svg>`,
      ),
      blend: 'dest-in',
    },
  ]);

/** Head and neck alone. */
export async function bust(look: Look, size: number) {
  const drawn = render(stageOf(look), size, size);
  const lit = await illuminate(Buffer.from(drawn.body.buffer), drawn, size, size);
  return faded(sharp(lit, { raw: { width: size, height: size, channels: 4 } }), size, size);
}
