/*
 * Turns the description of a dragon into a finished portrait. The look is completed with default
 * measures, built into a head and neck, and joined into one field; materials, lights and a camera
 * that fits the head are added to make the stage. The drawn dragon is cut to a window, laid
 * between a ground and a dusk layer, and given a halo, all at a multiple of the wanted size,
 * before it is scaled down. Colours are converted to linear light first, since the lighting sums
 * are done there.
 */
import sharp from 'sharp';
import type { Look } from './dragons.ts';
import { createField, type Solid } from './field.ts';
import { dusk, ground, window } from './grounds.ts';
import { type Build, head, MATTER } from './head.ts';
import { neck } from './neck.ts';
import { render, type Stage } from './render.ts';
import type { Matter } from './surface.ts';
import { add, cross, dot, mix, scale, sub, unit, type Vec } from './vec.ts';

/**
 * Decodes sRGB into linear light. It needs a `#` and six digits, because the pairs are read at
 * positions 1, 3 and 5; `#808080` gives about 0.216 per channel.
 */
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
  arch: 0,
  hook: 0.5,
  brow: 1,
  eye: 1,
  jaw: 1,
  gape: 0.2,
  nod: 0,
  horns: [],
  noseHorn: 0,
  cheek: { count: 3, length: 0.3 },
  beard: 0,
  frill: 0,
};

function matters(look: Look, eyes: readonly [Vec, Vec]): Matter[] {
  const hide = linear(look.hide);
  const belly = linear(look.belly);
  const gloss = look.gloss ?? 1;
  const web = linear(look.web ?? look.belly);
  const plate = linear(look.plate ?? look.horn[0]);
  const skin: Matter = {
    color: hide,
    back: look.back ? linear(look.back) : undefined,
    under: mix(hide, belly, 0.55),
    shine: 0.2 * gloss,
    gloss: 12 + 8 * gloss,
    scales: [0.066, 0.1],
    seams: look.seams ? linear(look.seams) : undefined,
    pearl: look.pearl,
    stars: look.stars,
  };
  const iris = scale(linear(look.eye), 1.5);
  // The side, 1 or -1, flips the gaze in z, so the two eyes look outwards in mirrored directions.
  const eye = (center: Vec, side: number): Matter => ({
    color: [0, 0, 0],
    shine: 1.4,
    gloss: 140,
    eye: { center, look: unit([0.45, 0.02, 0.9 * side]), iris },
  });
  // Filled by index, because solids refer to their material by its number in `MATTER`.
  const out: Matter[] = [];
  out[MATTER.hide] = skin;
  out[MATTER.neck] = { ...skin, scales: [0.1, 0.12], bands: look.bands };
  out[MATTER.belly] = { color: belly, shine: 0.2, gloss: 18, pearl: look.pearl };
  out[MATTER.horn] = { color: linear(look.horn[0]), tip: linear(look.horn[1]), shine: 0.16, gloss: 24 };
  out[MATTER.plate] = {
    color: mix(hide, plate, 0.55),
    tip: look.plate ? plate : linear(look.horn[1]),
    shine: 0.35,
    gloss: 24,
  };
  out[MATTER.web] = {
    color: scale(web, 0.7),
    tip: web,
    shine: 0.15,
    gloss: 10,
    thin: 0.7,
    pearl: look.pearl,
  };
  out[MATTER.tooth] = { color: [0.62, 0.57, 0.46], shine: 0.3, gloss: 40 };
  out[MATTER.mouth] = {
    color: mix([0.22, 0.025, 0.03], scale(linear(look.breath), 0.3), 0.4),
    shine: 0.5,
    gloss: 20,
  };
  out[MATTER.eye] = eye(eyes[0], 1);
  out[MATTER.otherEye] = eye(eyes[1], -1);
  return out;
}

const AWAY = 9;

type View = { from: Vec; right: Vec; up: Vec };

/** Where to look, and how wide: the whole head with its horns in the picture, the eye a little above its middle. */
function framing(solids: readonly Solid[], eye: Vec, { from, right, up }: View, zoom: number) {
  // Measures just the limbs of solids that add matter. Carvings take matter away, and other shapes
  // are left out of the frame.
  const limbs = solids
    .flatMap((solid) => (solid.carve ? [] : solid.forms))
    .filter((one) => one.shape === 'limb');
  let target: Vec = [0, 0, 0];
  let span = 2;
  // Perspective depends on the target and the target on the perspective, so the two are brought
  // closer over five rounds. A point 1 nearer to the camera than the target appears 9 / 8 as
  // large.
  for (let round = 0; round < 5; round++) {
    const seen = (p: Vec, r: number): [number, number, number] => {
      const d = sub(p, target);
      const near = AWAY / (AWAY - dot(d, from));
      return [dot(d, right) * near, dot(d, up) * near, r * near];
    };
    const points = limbs.flatMap((limb) => [seen(limb.a, limb.ra), seen(limb.b, limb.rb)]);
    const left = Math.min(...points.map(([x, , r]) => x - r));
    const end = Math.max(...points.map(([x, , r]) => x + r));
    const high = Math.max(...points.map(([, y, r]) => y + r));
    const level = seen(eye, 0)[1];
    // The width may fill 95 percent of the picture and the part above the eye half of it. The
    // floor of 1.9 stops a small head from being blown up; a zoom of 2 halves the span.
    span = Math.max((end - left) / 0.95, (high - level) / 0.5, 1.9) / zoom;
    // Centres the head, unless that would bring its right end further than 0.465 of the span from
    // the middle. With a strong zoom the back is cropped and the nose stays.
    const x = Math.max((left + end) / 2, end - span * 0.465);
    // Puts the eye 7 percent of the span above the middle, or moves up if the highest point would
    // otherwise pass 48 percent.
    const y = Math.max(high - span * 0.48, level - span * 0.07);
    target = add(target, add(scale(right, x), scale(up, y)));
  }
  return { target, span };
}

/** The head of a dragon, lit for a portrait. */
export function stageOf(look: Look): Stage {
  // A shallow merge: a look that sets `cheek` must give both its count and its length.
  const build = { ...PLAIN, ...look.build };
  const { solids, eyes, mouth } = head(build);
  const field = createField(
    [...solids, ...neck(build.depth, build.width, look.spikes ?? { count: 12, height: 0.22, lean: 0.5 })],
    [-2.2, -2.4, -2.1],
    4.2,
  );
  const yaw = look.pose?.yaw ?? 0.72;
  const pitch = look.pose?.pitch ?? 0.09;
  // A yaw of 0 sees the head in profile, and a quarter turn sees it from the front. A pitch
  // straight up or down would leave no direction for `right`.
  const from: Vec = [Math.sin(yaw) * Math.cos(pitch), Math.sin(pitch), Math.cos(yaw) * Math.cos(pitch)];
  const right = unit(cross(scale(from, -1), [0, 1, 0]));
  // These axes must be formed as `render` forms its own, or the framing would be measured in a
  // different picture.
  const view = { from, right, up: cross(right, scale(from, -1)) };
  const { target, span } = framing(solids, eyes[0], view, look.pose?.zoom ?? 1);
  const heart = linear(look.ground[0]);
  return {
    field,
    matters: matters(look, eyes),
    eye: add(target, scale(from, AWAY)),
    target,
    span,
    lights: [
      { from: unit([0.62, 1, 0.35]), color: [2.1, 1.9, 1.6] },
      { from: unit([-0.85, 0.35, -0.4]), color: scale(heart, 3), shadow: false },
    ],
    spots: [{ at: mouth, color: scale(linear(look.breath), 6), reach: 0.55 }],
    sky: mix([0.2, 0.21, 0.27], heart, 0.2),
    earth: mix([0.09, 0.08, 0.09], linear(look.ground[1]), 0.25),
    fringe: scale(heart, 0.6),
  };
}

const svg = (text: string) => sharp(Buffer.from(text)).ensureAlpha().raw().toBuffer();

/** Adds a halo around what shines: on the picture only, its outline stays. */
function illuminate(picture: Buffer, halo: Buffer): Buffer {
  const out = Buffer.from(picture);
  // Screens the halo over the picture: 200 with 100 gives 221. The picture steps by four bytes and
  // the halo by three, so alpha is left alone.
  for (let o = 0, i = 0; o < out.length; o += 4, i += 3)
    for (let k = 0; k < 3; k++) out[o + k] = 255 - ((255 - out[o + k]!) * (255 - halo[i + k]!)) / 255;
  return out;
}

/** The portrait of a dragon on its ground, `size` across. */
export async function portrait(look: Look, size: number, fine = 2) {
  const big = size * fine;
  const raw = { width: big, height: big, channels: 4 as const };
  const { body, glow } = render(stageOf(look), big, big);
  // Keeps the dragon just where the window is opaque.
  const inside = { input: await svg(window(big)), raw, blend: 'dest-in' as const };
  const dragon = await sharp(body, { raw }).composite([inside]).raw().toBuffer();
  const picture = await sharp(await svg(ground(look, big)), { raw })
    .composite([
      { input: dragon, raw },
      { input: await svg(dusk(look, big)), raw },
    ])
    .raw()
    .toBuffer();
  // The blur grows with the drawing size, so the halo keeps its proportion: about 12 pixels at
  // 512.
  const halo = await sharp(glow, { raw: { ...raw, channels: 3 } })
    .blur(big / 42)
    .raw()
    .toBuffer();
  return sharp(illuminate(picture, halo), { raw }).resize(size, size, { kernel: 'lanczos3' });
}
