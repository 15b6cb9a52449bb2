import sharp from 'sharp';
import { dragon, type Pose } from './body';
import { eyeOf, frame, viewFrom } from './camera';
import type { Look } from './dragons';
import { createField } from './field';
import { lighting, matters, PLAIN, SPIKES } from './matters';
import { illuminate } from './portrait';
import { render, type Stage } from './render';
import type { Vec } from './vec';

export const POSES: Record<string, Pose & { from: Vec }> = {
  soar: {
    from: [0.75, 0.12, 1],
    spine: [
      [2.05, 0.72, 0],
      [1.75, 0.66, 0],
      [1.35, 0.32, 0],
      [0.85, 0.08, 0],
      [0.2, 0, 0],
      [-0.3, -0.02, 0],
      [-1.0, -0.12, 0.05],
      [-1.8, -0.1, 0.25],
      [-2.5, 0.2, 0.3],
    ],
    look: [1, -0.12, 0.05],
    wing: [
      [0.85, 0.22, 0.16],
      [0.55, 0.75, 0.55],
      [0.95, 1.3, 0.95],
      [0.2, 2.0, 1.9],
      [-0.7, 1.55, 1.95],
      [-1.2, 0.95, 1.6],
      [-1.0, 0.45, 1.0],
    ],
    leg: [
      [0.05, -0.08, 0.14],
      [0.0, -0.42, 0.28],
      [-0.45, -0.4, 0.26],
      [-0.72, -0.5, 0.28],
    ],
  },
  rear: {
    from: [0.9, 0.05, 1],
    spine: [
      [1.55, 1.2, 0],
      [1.2, 1.35, 0],
      [0.85, 1.0, 0],
      [0.62, 0.45, 0],
      [0.2, -0.05, 0],
      [-0.15, -0.4, 0],
      [-0.8, -0.85, 0],
      [-1.6, -0.95, 0.2],
      [-2.4, -0.6, 0.4],
    ],
    look: [1, -0.3, 0.1],
    wing: [
      [0.55, 0.62, 0.16],
      [0.1, 1.05, 0.55],
      [0.3, 1.65, 0.9],
      [-0.5, 2.1, 1.9],
      [-1.2, 1.45, 2.1],
      [-1.45, 0.7, 1.8],
      [-1.1, 0.2, 1.1],
    ],
    leg: [
      [0.1, -0.28, 0.14],
      [0.55, -0.5, 0.28],
      [0.4, -0.95, 0.3],
      [0.68, -1.15, 0.32],
    ],
  },
  perch: {
    from: [0.95, 0.08, 1],
    spine: [
      [1.5, 1.1, 0],
      [1.2, 1.1, 0],
      [1.0, 0.7, 0],
      [0.75, 0.3, 0],
      [0.2, 0.1, 0],
      [-0.25, -0.02, 0],
      [-0.95, -0.35, 0.05],
      [-1.7, -0.75, 0.3],
      [-2.3, -0.72, 0.75],
    ],
    look: [1, -0.2, 0.35],
    wing: [
      [0.75, 0.42, 0.18],
      [0.35, 0.75, 0.5],
      [0.75, -0.1, 0.75],
      [0.1, 0.85, 1.1],
      [-0.75, 0.75, 0.95],
      [-1.2, 0.45, 0.7],
      [-1.0, 0.12, 0.45],
    ],
    leg: [
      [-0.08, 0.0, 0.16],
      [0.22, -0.35, 0.3],
      [-0.12, -0.7, 0.3],
      [0.12, -0.86, 0.34],
    ],
  },
};

/** A whole dragon in the air or on its feet, in a picture `wide` times as wide as it is high. */
export function stageOf(look: Look, pose: Pose & { from: Vec }, wide: number): Stage {
  const build = { ...PLAIN, ...look.build };
  const body = dragon(build, look.spikes ?? SPIKES, pose);
  const view = viewFrom(pose.from, 12);
  const { target, span } = frame(view, body.solids, [0, 0, 0], ({ left, right, low, high }) => [
    Math.max((right - left) / wide, high - low) * 1.03,
    (left + right) / 2,
    (low + high) / 2,
  ]);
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
  const drawn = render(stageOf(look, POSES[pose]!, width / height), width, height);
  const lit = await illuminate(Buffer.from(drawn.body.buffer), drawn, width, height);
  return sharp(lit, { raw: { width, height, channels: 4 } });
}
