import sharp from 'sharp';
import { type Build, head, MATTER } from './dragon.ts';
import type { Look } from './dragons.ts';
import { add, createField, cross, dot, mix, scale, sub, unit, type Vec } from './field.ts';
import { dusk, ground, window } from './grounds.ts';
import { type Matter, render, type Stage } from './render.ts';

const linear = (hex: string): Vec => {
  const part = (at: number) => {
    const v = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
    return v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4;
  };
  return [part(1), part(3), part(5)];
};

const PLAIN: Build = {
  snout: 0.85,
  depth: 1,
  width: 1,
  hook: 0.5,
  brow: 1,
  eye: 1,
  jaw: 1,
  gape: 0.2,
  horns: [],
  noseHorn: 0,
  spikes: { count: 12, height: 0.22, lean: 0.5 },
  cheek: { count: 3, length: 0.3 },
  beard: 0,
  frill: 0,
};

function matters(look: Look, eyes: readonly Vec[]): Matter[] {
  const hide = linear(look.hide);
  const belly = linear(look.belly);
  const gloss = look.gloss ?? 1;
  const out: Matter[] = [];
  out[MATTER.hide] = {
    color: hide,
    back: look.back ? linear(look.back) : undefined,
    under: mix(hide, belly, 0.55),
    shine: 0.2 * gloss,
    gloss: 12 + 8 * gloss,
    scales: [0.075, 0.11],
    bands: look.bands,
    seams: look.seams ? linear(look.seams) : undefined,
    pearl: look.pearl,
    stars: look.stars,
  };
  out[MATTER.horn] = { color: linear(look.horn[0]), tip: linear(look.horn[1]), shine: 0.45, gloss: 36 };
  out[MATTER.belly] = { color: belly, shine: 0.22, gloss: 18, pearl: look.pearl };
  const web = linear(look.web ?? look.belly);
  out[MATTER.web] = {
    color: scale(web, 0.8),
    tip: web,
    shine: 0.15,
    gloss: 10,
    thin: 0.7,
    pearl: look.pearl,
  };
  out[MATTER.eye] = {
    color: [0, 0, 0],
    shine: 1.2,
    gloss: 120,
    eye: {
      center: eyes[0]!,
      look: unit([0.45, 0.02, 0.9]),
      iris: scale(linear(look.eye), 1.5),
      radius: 0.09,
    },
  };
  out[MATTER.tooth] = { color: [0.85, 0.78, 0.62], shine: 0.5, gloss: 40 };
  out[MATTER.mouth] = { color: [0.3, 0.03, 0.03], shine: 0.6, gloss: 20 };
  const plate = linear(look.plate ?? look.horn[0]);
  out[MATTER.plate] = {
    color: mix(hide, plate, 0.55),
    tip: look.plate ? plate : linear(look.horn[1]),
    shine: 0.35,
    gloss: 24,
  };
  return out;
}

/** Where to look, and how wide, for the frame to fill the disc with room for the neck below. */
function framing(frame: readonly Vec[], from: Vec, right: Vec, up: Vec, away: number, zoom: number) {
  let target: Vec = [0, 0, 0];
  let span = 2.4;
  for (let round = 0; round < 4; round++) {
    const seen = frame.map((p): [number, number] => {
      const d = sub(p, target);
      const near = away / (away - dot(d, from));
      return [dot(d, right) * near, dot(d, up) * near];
    });
    const xs = seen.map((p) => p[0]);
    const ys = seen.map((p) => p[1]);
    const [left, wide] = [Math.min(...xs), Math.max(...xs)];
    const [low, high] = [Math.min(...ys), Math.max(...ys)];
    span = Math.max((wide - left) / 0.94, (high - low) / 0.8, 1.9) / zoom;
    const x = Math.max((left + wide) / 2, wide - span * 0.47);
    const y = Math.min(high - span * 0.47, low + span * 0.3);
    target = add(target, add(scale(right, x), scale(up, Math.max(y, high - span * 0.47))));
  }
  return { target, span };
}

/** The head of a dragon, lit for a portrait. */
export function stageOf(look: Look): Stage {
  const { solids, eyes, mouth, frame } = head({ ...PLAIN, ...look.build });
  const field = createField(solids, [-2.2, -2.4, -2.1], 4.2);
  const yaw = look.pose?.yaw ?? 0.72;
  const pitch = look.pose?.pitch ?? 0.09;
  const away = 9;
  const from: Vec = [Math.sin(yaw) * Math.cos(pitch), Math.sin(pitch), Math.cos(yaw) * Math.cos(pitch)];
  const right = unit(cross(scale(from, -1), [0, 1, 0]));
  const up = cross(right, scale(from, -1));
  const { target, span } = framing(frame, from, right, up, away, look.pose?.zoom ?? 1);
  const heart = linear(look.ground[0]);
  return {
    field,
    matters: matters(look, eyes),
    eye: add(target, scale(from, away)),
    target,
    span,
    lights: [
      { from: unit([0.7, 1, 0.3]), color: [1.95, 1.75, 1.45] },
      { from: unit([-0.8, 0.55, -0.5]), color: scale(heart, 1.9), shadow: false },
    ],
    spots: [{ at: mouth, color: scale(linear(look.breath), 6), reach: 0.55 }],
    sky: mix([0.32, 0.33, 0.4], heart, 0.25),
    earth: mix([0.14, 0.12, 0.12], linear(look.ground[1]), 0.3),
    fringe: scale(heart, 0.55),
  };
}

const svg = (text: string) => sharp(Buffer.from(text)).ensureAlpha().raw().toBuffer();

/** The portrait of a dragon on its ground, `size` across. */
export async function portrait(look: Look, size: number, fine = 2) {
  const big = size * fine;
  const raw = { width: big, height: big, channels: 4 as const };
  const pixels = render(stageOf(look), big, big);
  const dragon = await sharp(pixels, { raw })
    .composite([{ input: await svg(window(big)), raw, blend: 'dest-in' }])
    .raw()
    .toBuffer();
  return sharp(await svg(ground(look, big)), { raw })
    .composite([
      { input: dragon, raw },
      { input: await svg(dusk(look, big)), raw },
    ])
    .raw()
    .toBuffer()
    .then((done) => sharp(done, { raw }).resize(size, size, { kernel: 'lanczos3' }));
}
