import sharp from 'sharp';
import { eyeOf, frame, viewFrom } from '../solids/camera';
import { createField } from '../solids/field';
import { render, type Stage } from '../solids/render';
import { dragon } from './body';
import { PLAIN, SPIKES } from './build';
import type { Look } from './dragons';
import { lighting, matters } from './matters';
import { faded, illuminate } from './portrait';
import { POSES, type View } from './poses';

/** A whole dragon in the air or on its feet, in a picture `wide` times as wide as it is high. */
function stageOf(look: Look, pose: View, wide: number): Stage {
  const build = { ...PLAIN, ...look.build };
  const body = dragon(build, look.spikes ?? SPIKES, pose);
  const view = viewFrom(pose.from, 12);
  const { target, span } = frame(view, body.solids, [0, 0, 0], ({ left, right, low, high }) => {
    const room = (right - left) / wide;
    // a bust is cut below, and leaves some air before its nose
    if (pose.bust) return [room * 1.08, (left + right) / 2 + 0.025 * (right - left), high - room * 0.5];
    return [Math.max(room, high - low) * 1.03, (left + right) / 2, (low + high) / 2];
  });
  return {
    field: createField(body.solids, [-3.3, -2.6, -3.3], 6.6),
    matters: matters(look, body.eyes, body.look, 0.42),
    eye: eyeOf(view, target),
    target,
    span,
    ...lighting(look, [0.5, 1, 0.6], body.mouth, 0.42),
  };
}

/** A whole dragon without a ground. */
export async function whole(look: Look, pose: string, width: number, height: number) {
  const view = POSES[pose]!;
  const drawn = render(stageOf(look, view, width / height), width, height);
  const lit = await illuminate(Buffer.from(drawn.body.buffer), drawn, width, height);
  const picture = sharp(lit, { raw: { width, height, channels: 4 } });
  return view.bust ? faded(picture, width, height) : picture;
}
