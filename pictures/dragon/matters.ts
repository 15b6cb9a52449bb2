/*
 * Translates the colours of a look into what the renderer needs: a table of materials from
 * `matters` and the lights of the stage from `lighting`. Hex colours are made linear first,
 * because they are then mixed and scaled as amounts of light. Both functions take positions in the
 * finished scene, the eyes for one and the mouth for the other, so the head must have been placed
 * before they are called.
 */
import { hexRgb } from '@/core/couleur';
import type { Stage } from '../solids/render';
import type { Matter } from '../solids/surface';
import { add, cross, mix, scale, unit, type Vec } from '../vec';
import { MATTER } from './build';
import type { Look } from './dragons';

/**
 * Undoes the sRGB curve for each channel: byte 128 becomes about 0.216, not 0.5.
 */
const linear = (hex: string): Vec => {
  const part = (byte: number) => {
    const v = byte / 255;
    return v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4;
  };
  const [red, green, blue] = hexRgb(hex);
  return [part(red), part(green), part(blue)];
};

/** White hides keep their folds only when they are not quite white. */
const calm = (color: Vec): Vec =>
  scale(color, Math.min(1, 0.52 / (0.3 * color[0] + 0.6 * color[1] + 0.1 * color[2])));

/** The materials of a dragon whose head looks along `ahead` and is `size` times the size of a portrait. */
export function matters(look: Look, eyes: readonly [Vec, Vec], ahead: Vec = [1, 0, 0], size = 1): Matter[] {
  // `calm` limits the weighted brightness to 0.52 and keeps the hue: white becomes 0.52 in each
  // channel. For black the division gives Infinity, which `Math.min` turns into 1.
  const hide = calm(linear(look.hide));
  const belly = calm(linear(look.belly));
  const gloss = look.gloss ?? 1;
  const web = look.web ? linear(look.web) : mix(hide, belly, 0.4);
  const plate = linear(look.plate ?? look.horn[0]);
  // The neck spreads this and replaces its scales. Scale length follows `size`, so that a larger
  // head keeps the same pattern.
  const skin: Matter = {
    color: hide,
    back: look.back ? calm(linear(look.back)) : undefined,
    under: mix(hide, belly, 0.55),
    shine: 0.2 * gloss,
    gloss: 12 + 8 * gloss,
    scales: [0.066 * size, 0.1],
    seams: look.seams ? linear(look.seams) : undefined,
    pearl: look.pearl,
    stars: look.stars,
  };
  const iris = scale(linear(look.eye), 1.5);
  // The gaze goes more sideways than forward: for a head along x and side 1 it is about [0.45, 0,
  // 0.89]. `ahead` must not point straight up or down, since the cross product would then be zero.
  const eye = (center: Vec, side: number): Matter => ({
    color: [0, 0, 0],
    shine: 1.4,
    gloss: 140,
    eye: {
      center,
      look: unit(add(scale(ahead, 0.45), scale(unit(cross(ahead, [0, 1, 0])), 0.9 * side))),
      iris,
    },
  });
  // Filled by index, so the order of the assignments is free, but a new member of `MATTER` needs
  // its own entry here.
  const out: Matter[] = [];
  out[MATTER.hide] = skin;
  out[MATTER.neck] = { ...skin, scales: [0.1 * size, 0.12], bands: look.bands };
  out[MATTER.belly] = { color: belly, shine: 0.2, gloss: 18, pearl: look.pearl };
  out[MATTER.horn] = { color: linear(look.horn[0]), tip: linear(look.horn[1]), shine: 0.16, gloss: 24 };
  // Without a plate colour, the base borrows the first horn colour and the tip the second.
  out[MATTER.plate] = {
    color: mix(hide, plate, 0.55),
    tip: look.plate ? plate : linear(look.horn[1]),
    shine: 0.35,
    gloss: 24,
  };
  out[MATTER.web] = {
    color: scale(web, 0.45),
    tip: scale(web, 0.9),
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
  out[MATTER.lid] = { color: scale(hide, 0.16), shine: 0.1, gloss: 12 };
  out[MATTER.eye] = eye(eyes[0], 1);
  out[MATTER.otherEye] = eye(eyes[1], -1);
  return out;
}

/** The light of a picture: the sun from the front, the colour of the ground from behind, fire in the throat. */
export function lighting(look: Look, sun: Vec, mouth: Vec, size = 1) {
  // The innermost colour of the backdrop also tints the back light, the sky and the fringe, which
  // ties the dragon to its ground.
  const heart = linear(look.ground[0]);
  return {
    lights: [
      { from: unit(sun), color: [2.1, 1.9, 1.6] },
      { from: unit([-0.85, 0.35, -0.4]), color: scale(heart, 3), shadow: false },
    ],
    spots: [{ at: mouth, color: scale(linear(look.breath), 6), reach: 0.55 * size }],
    sky: mix([0.2, 0.21, 0.27], heart, 0.2),
    earth: mix([0.09, 0.08, 0.09], linear(look.ground[1]), 0.25),
    fringe: scale(heart, 0.6),
  } satisfies Partial<Stage>;
}
