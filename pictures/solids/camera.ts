import { add, cross, dot, scale, sub, unit, type Vec } from '../vec';
import type { Solid } from './field';

/** Where the eye stands, seen from what it looks at, and the axes of its picture. */
type View = { from: Vec; right: Vec; up: Vec; away: number };

export function viewFrom(direction: Vec, away: number): View {
  const from = unit(direction);
  const right = unit(cross(scale(from, -1), [0, 1, 0]));
  return { from, right, up: cross(right, scale(from, -1)), away };
}

export const eyeOf = ({ from, away }: View, target: Vec): Vec => add(target, scale(from, away));

/** A place in the picture, right and up from its middle, for an eye that looks at `target`. */
function seen({ from, right, up, away }: View, target: Vec, p: Vec): [number, number, number] {
  const d = sub(p, target);
  const near = away / (away - dot(d, from));
  return [dot(d, right) * near, dot(d, up) * near, near];
}

type Extent = { left: number; right: number; low: number; high: number };

function extent(view: View, target: Vec, solids: readonly Solid[]): Extent {
  const box = { left: 1e3, right: -1e3, low: 1e3, high: -1e3 };
  for (const solid of solids)
    for (const form of solid.carve ? [] : solid.forms) {
      if (form.shape === 'ball') continue;
      const ends = form.shape === 'limb' ? [form.ra, form.rb] : [0, 0];
      [form.a, form.b].forEach((p, i) => {
        const [x, y, near] = seen(view, target, p);
        const r = ends[i]! * near;
        box.left = Math.min(box.left, x - r);
        box.right = Math.max(box.right, x + r);
        box.low = Math.min(box.low, y - r);
        box.high = Math.max(box.high, y + r);
      });
    }
  return box;
}

/**
 * Finds where to look, and how wide: `place` tells from what is seen the height of the picture and its middle.
 * What is near grows as the eye moves, hence the rounds.
 */
export function frame(
  view: View,
  solids: readonly Solid[],
  mark: Vec,
  place: (box: Extent, mark: number) => [span: number, x: number, y: number],
): { target: Vec; span: number } {
  let target: Vec = [0, 0, 0];
  let span = 1;
  for (let round = 0; round < 5; round++) {
    const [wide, x, y] = place(extent(view, target, solids), seen(view, target, mark)[1]);
    span = wide;
    target = add(target, add(scale(view.right, x), scale(view.up, y)));
  }
  return { target, span };
}
