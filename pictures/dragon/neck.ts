import type { Solid } from '../solids/field';
import type { Form } from '../solids/forms';
import { ball, curve, thorn, tube } from '../solids/shapes';
import { add, mix, scale, sub, unit, type Vec } from '../vec';
import { MATTER } from './build';

/** The crest from the brow to the shoulders; a sail has a skin between its spikes. */
export type Spikes = { count: number; height: number; lean: number; sail?: boolean };

/** The neck of a portrait: it leaves the nape, arches back and runs out of the picture. */
const SPINE: readonly Vec[] = [
  [-0.16, 0.0, 0],
  [-0.58, -0.1, 0],
  [-0.92, -0.5, 0],
  [-1.0, -1.15, 0],
  [-0.78, -2.0, 0],
];

/** Neck, throat plates and the crest of spikes, from the nape down. */
export function neck(depth: number, width: number, spikes: Spikes): Solid[] {
  const thick = (t: number) => (0.235 + 0.19 * t) * (0.75 + 0.25 * depth);
  const line = curve(SPINE, 60);
  const ahead = (i: number) => unit(sub(line[Math.min(60, i + 1)]!, line[Math.max(0, i - 1)]!));
  const solids = [tube(SPINE, thick, { matter: MATTER.neck, melt: 0.14, steps: 14, wide: 0.92 * width })];

  for (let i = 9; i <= 60; i += 3) {
    const along = ahead(i);
    const front: Vec = [-along[1], along[0], 0];
    const r = thick(i / 60);
    solids.push(
      ball(
        add(line[i]!, scale(front, r * 0.5)),
        [0.085 + 0.03 * (i / 60), r * 0.62, r * 0.74 * width],
        MATTER.belly,
        0.035,
        [along, front, [0, 0, 1]],
      ),
    );
  }
  const rays: [Vec, Vec][] = [];
  for (let n = 0; n < spikes.count; n++) {
    const t = (n + 0.3) / spikes.count;
    const i = Math.round(t * 56);
    const along = ahead(i);
    const out: Vec = [along[1], -along[0], 0];
    const tall = spikes.height * (0.55 + 0.7 * Math.sin(Math.PI * Math.min(1, t * 0.85 + 0.15)));
    const root = add(line[i]!, scale(out, thick(i / 60) * 0.9));
    const point = add(root, scale(unit(add(out, scale(along, spikes.lean))), tall + 0.05));
    rays.push([root, mix(root, point, 0.92)]);
    solids.push(
      thorn(
        [root, add(root, scale(sub(point, root), 0.6)), add(point, scale(along, tall * 0.25))],
        0.04 + 0.2 * tall,
        MATTER.plate,
        4,
        0.5,
      ),
    );
  }
  if (spikes.sail)
    solids.push({
      matter: MATTER.web,
      melt: 0.01,
      forms: rays.slice(1).flatMap((ray, i) => web(rays[i]!, ray)),
    });
  return solids;
}

/** The skin between two spikes, hollow at its free edge. */
function web([root, point]: [Vec, Vec], [nextRoot, nextPoint]: [Vec, Vec]): Form[] {
  const dip = mix(mix(root, nextRoot, 0.5), mix(point, nextPoint, 0.5), 0.72);
  const skin = { shape: 'skin', thick: 0.01, to: 1 } as const;
  return [
    { ...skin, a: root, b: point, c: dip },
    { ...skin, a: root, b: dip, c: nextRoot },
    { ...skin, a: nextRoot, b: dip, c: nextPoint },
  ];
}
