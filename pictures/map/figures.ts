// What is drawn with the pen over the wash: SVG around a foot at (0, 0), in units of the plane, lit from the left.
import type { Random } from '../chance';
import { mix, scale, type Vec } from '../vec';
import type { Path, Point } from './plane';

const INK: Vec = [50, 46, 42];
const SNOW: Vec = [240, 243, 242];
const SNOW_SHADE: Vec = [160, 178, 200];
const SHADE: Vec = [58, 62, 84];

/**
 * Joins the rounded channels with commas: [50.4, 46, 41.6] becomes rgb(50,46,42).
 */
export const rgb = (color: Vec) => `rgb(${color.map(Math.round)})`;
const short = (value: number) => Math.round(value * 100) / 100;
/**
 * The path stays open. A fill closes it by itself, but a stroke that should run all the way round
 * needs a "z" added by the caller.
 */
export const trace = (path: Path) => `M${path.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}`;
const filled = (path: string, color: Vec, opacity = 1) =>
  `<path d="${path}" fill="${rgb(color)}" fill-opacity="${opacity}"/>`;
const penned = (path: string, color: Vec, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${rgb(color)}" stroke-width="${short(width)}" stroke-opacity="${short(opacity)}"/>`;
const inked = (path: string, color: Vec, ink: Vec, width = 0.13) =>
  `<path d="${path}" fill="${rgb(color)}" stroke="${rgb(ink)}" stroke-width="${width}"/>`;

/** A flank from the summit down to one side: steep at first, with a shoulder here and there. */
function flank(summit: Point, foot: Point, random: Random): Point[] {
  // Seven steps give eight points. The ridge of a peak divides by the same seven, because snow
  // caps pair both lines by index.
  const steps = 7;
  return Array.from({ length: steps + 1 }, (_, i): Point => {
    const t = i / steps;
    // Only points 2, 4 and 6 can be lifted, by up to 0.11 of the height and less towards the foot.
    // Summit and foot keep their exact height.
    const shoulder = i % 2 || i === 0 ? 0 : 0.11 * random() * (1 - t * t);
    const across = i === 0 ? 0 : t + 0.07 * (random() - 0.5);
    // The power makes the fall steep at first: after 1/7 of the way across, about 0.175 of the
    // height is already lost.
    const down = 1 - (1 - t) ** 1.25 - shoulder;
    return [summit[0] + (foot[0] - summit[0]) * across, summit[1] + (foot[1] - summit[1]) * down];
  });
}

/**
 * `id` prefixes the gradient names, so it must be unique within one SVG, or a peak may take the
 * colours of another. `snow` runs from 0 to 1.
 */
export type Peak = { id: string; size: number; rock: Vec; ground: Vec; snow: number };

/** A mountain `size` wide to each side, whose foot melts into the ground. `snow` is the share that is capped. */
export function peak({ id, size, rock, ground, snow }: Peak, random: Random): string {
  // Up is negative in SVG, so the summit lies at minus 1.05 to 1.4 times the size.
  const high = size * (1.05 + 0.35 * random());
  const summit: Point = [size * 0.3 * (random() - 0.5), -high];
  const left = flank(summit, [-size, 0], random);
  const right = flank(summit, [size, 0], random);
  // The edge where the lit and the shaded face meet. It starts exactly on the summit, swings left
  // at odd points and right at even ones, and ends 0.22 of the size below the foot line.
  const ridge = left.map((_, i): Point => {
    const t = i / 7;
    const zigzag = i ? (i % 2 ? -1 : 1) * size * (0.03 + 0.1 * random()) * (0.4 + t) : 0;
    return [summit[0] + size * 0.16 * t + zigzag, -high + (high + size * 0.22) * t];
  });
  // Runs down the flank and back up the ridge to close the face. The gradient turns transparent
  // near the bottom, which hides the lower edge.
  const face = (side: Path, name: string, top: Vec, foot: Vec) =>
    `<linearGradient id="${id}${name}" x2="0" y2="1"><stop offset=".2" stop-color="${rgb(top)}"/><stop offset=".74" stop-color="${rgb(foot)}"/><stop offset=".98" stop-color="${rgb(foot)}" stop-opacity="0"/></linearGradient><path d="${trace([...side, ...[...ridge].reverse()])}" fill="url(#${id}${name})"/>`;
  const shaded = mix(scale(rock, 0.66), SHADE, 0.3);

  // Index of the last point under snow: 0.4 gives 2.8, so 3. Below about 0.07 it is 0 and no cap
  // is drawn; the arrays end at index 7.
  const line = Math.round(snow * 7);
  // Both caps end at the same ridge point, so their snow lines meet there. Between flank and ridge
  // the hem jumps up and down in turn to look ragged.
  const cap = (side: Path, color: Vec) => {
    const [a, b] = [side[line]!, ridge[line]!];
    const hem = [0.2, 0.4, 0.6, 0.8].map(
      (t, i): Point => [
        a[0] + (b[0] - a[0]) * t,
        a[1] + (b[1] - a[1]) * t + high * (i % 2 ? 0.13 : -0.08) * (0.4 + random()),
      ],
    );
    return filled(trace([...side.slice(0, line + 1), ...hem, ...ridge.slice(0, line + 1).reverse()]), color);
  };
  /** Gullies run down from the ridge and the shoulders. */
  const gullies = (from: Path, way: number) =>
    from
      .map(([x, y]) => {
        // A thin sliver falling 1.2 times as far as it goes sideways; the sign of `way` sends it
        // left or right.
        const far = size * (0.2 + 0.2 * random());
        const [dx, dy] = [way * far, far * 1.2];
        return `${trace([
          [x, y],
          [x + dx * 0.75, y + dy * 0.55],
          [x + dx, y + dy],
          [x + dx * 0.4, y + dy * 0.6],
        ])}z`;
      })
      .join('');
  const pen = 0.13 + size * 0.012;
  // Later parts cover earlier ones: snow over rock, gullies over snow, ink on top. The order also
  // fixes which random draws each part gets. The outline leaves out both last foot points, so no
  // hard line ends on the ground.
  return [
    face(left, 'l', mix(rock, SNOW, 0.2), mix(rock, ground, 0.7)),
    face(right, 'r', shaded, mix(shaded, ground, 0.42)),
    line ? cap(left, SNOW) + cap(right, SNOW_SHADE) : '',
    filled(
      gullies([ridge[1]!, ridge[3]!, ridge[5]!], -0.8) + gullies([left[2]!, left[4]!], 0.25),
      shaded,
      0.45,
    ),
    filled(gullies([ridge[2]!, ridge[4]!], 0.85), INK, 0.3),
    filled(gullies([right[2]!, right[4]!], -0.2), rock, 0.4),
    penned(trace(ridge.slice(0, 6)), INK, pen * 0.6, 0.55),
    penned(trace([...left.slice(0, 7).reverse(), ...right.slice(1, 7)]), INK, pen, 0.9),
  ].join('');
}

/**
 * Multiplies every number in a path written for size 1: at(2, 'M-1 0C-.6 -.1') starts 'M-2 0C-1.2
 * -0.2'. Numbers need a space, letter or minus between them, as '.5.5' would be read as one. Arc
 * flags would be scaled too. Pen widths are not.
 */
const at = (size: number, path: string) =>
  path.replace(/-?[\d.]+/g, (value) => `${short(Number(value) * size)}`);

export function hill(size: number, ground: Vec): string {
  return [
    filled(at(size, 'M-1 0C-.6 -.1 -.45 -.56 -.05 -.56S.55 -.12 1 0Q0 .12 -1 0'), scale(ground, 1.08), 0.9),
    filled(
      at(size, 'M-.05 -.56C.35 -.56 .55 -.12 1 0Q.5 .12 .1 .06Q.3 -.3 -.05 -.56'),
      mix(ground, SHADE, 0.3),
      0.8,
    ),
    penned(at(size, 'M-.9 -.03C-.6 -.14 -.45 -.56 -.05 -.56S.55 -.14 .92 -.03'), INK, 0.14, 0.6),
    penned(at(size, 'M.2 -.38l.1 .22M.38 -.26l.09 .18M.56 -.14l.06 .11'), INK, 0.09, 0.4),
  ].join('');
}

/**
 * Both slopes use the same crest curve, once in each direction, so they meet without a gap. Change
 * it in both paths together.
 */
export const dune = (size: number, ground: Vec) =>
  filled(
    at(size, 'M.1 -.34Q.5 -.06 1.1 0Q.4 .14 -.15 .16Q.3 -.06 .1 -.34'),
    mix(ground, [128, 82, 56], 0.42),
    0.8,
  ) +
  filled(at(size, 'M-1.2 0Q-.4 -.08 .1 -.34Q.3 -.06 -.15 .16Q-.6 .12 -1.2 0'), scale(ground, 1.1), 0.7) +
  penned(at(size, 'M-1.1 -.02Q-.4 -.08 .1 -.34Q.5 -.06 1 -.01'), [112, 74, 46], 0.12, 0.65);

/**
 * Reaches further to the right than to the left, as the light comes from the left.
 */
const shadow = (size: number) => filled(at(size, 'M-.5 0Q.2 -.4 .95 -.05Q.4 .35 -.5 0'), [30, 44, 40], 0.26);

/**
 * Snow only whitens the lighter left half, by at most 0.72, so the dark side keeps its green in
 * deep winter.
 */
export function fir(size: number, needles: Vec, snow: number): string {
  const lit = mix(mix(needles, [190, 206, 140], 0.24), SNOW, snow * 0.72);
  return (
    shadow(size * 0.8) +
    inked(
      at(size, 'M0 -1.9L.32 -1.2H.18L.48 -.62H.3L.62 -.1H.06V.1H-.06V-.1H-.62L-.3 -.62H-.48L-.18 -1.2H-.32z'),
      needles,
      scale(needles, 0.6),
      0.11,
    ) +
    filled(at(size, 'M0 -1.8L-.26 -1.24L0 -1.3L-.4 -.66L0 -.76L-.53 -.14L.03 -.26z'), lit)
  );
}

/**
 * The trunk reaches up behind the crown, which must be painted after it to hide its end.
 */
export const oak = (size: number, leaves: Vec) =>
  shadow(size) +
  penned(at(size, 'M0 .05V-.5'), [66, 50, 36], 0.2) +
  inked(
    at(
      size,
      'M-.4 -.3C-.85 -.35 -.85 -.9 -.52 -1C-.55 -1.5 .15 -1.65 .34 -1.25C.75 -1.25 .8 -.9 .66 -.75C.85 -.4 .5 -.22 .25 -.32Q-.05 -.16 -.4 -.3z',
    ),
    leaves,
    scale(leaves, 0.52),
  ) +
  filled(
    at(
      size,
      'M-.6 -.6C-.72 -.8 -.6 -.92 -.44 -.96C-.48 -1.4 .1 -1.52 .26 -1.2Q.34 -.88 0 -.84Q-.15 -.5 -.6 -.6',
    ),
    mix(leaves, [206, 212, 124], 0.36),
  );

/**
 * Each frond is a pair of relative curves, out and back, whose ends cancel out. All four therefore
 * start at the top of the trunk; a changed tip needs its return changed as well.
 */
export const palm = (size: number) =>
  penned(at(size, 'M0 0Q.25 -.6 .1 -1.3'), [96, 66, 40], 0.17) +
  inked(
    at(
      size,
      'M.1 -1.3q-.6 -.2 -.8 .4q.4 -.3 .8 -.4q-.3 -.55 -.75 -.3q.45 .05 .75 .3q.25 -.6 .7 -.38q-.4 .1 -.7 .38q.65 -.15 .75 .45q-.35 -.35 -.75 -.45',
    ),
    [92, 128, 66],
    [58, 86, 50],
  );

export const reeds = (size: number) =>
  filled(
    at(size, 'M-1.3 .2Q-.9 -.15 0 -.05Q1.2 -.2 1.4 .2Q.9 .55 .1 .42Q-.9 .6 -1.3 .2'),
    [120, 160, 162],
    0.75,
  ) + penned(at(size, 'M0 .1V-.85M-.2 .1L-.42 -.6M.2 .1L.45 -.65M-.9 .12H.9'), [52, 72, 54], 0.11, 0.85);

export const tuft = (size: number, ground: Vec) =>
  penned(at(size, 'M0 0V-.5M-.22 0L-.4 -.36M.22 0L.42 -.38'), scale(ground, 0.62), 0.1, 0.7);

export const boulder = (size: number, ground: Vec) =>
  inked(
    at(size, 'M-.6 0L-.4 -.45L.1 -.6L.5 -.3L.65 0z'),
    mix(ground, [176, 172, 164], 0.6),
    scale(ground, 0.55),
    0.09,
  ) + filled(at(size, 'M.1 -.6L.5 -.3L.65 0H.12z'), SHADE, 0.3);

const CROPS: readonly Vec[] = [
  [208, 186, 108],
  [150, 168, 88],
  [190, 180, 104],
  [166, 140, 92],
  [128, 152, 84],
];

/** A few ploughed fields side by side, between their hedges. */
export function fields(random: Random): string {
  const parcels: string[] = [];
  // The wobble comes from the indices and not from `random`, so neighbouring parcels get identical
  // corners and their hedges coincide.
  const corner = (i: number, j: number): Point => [
    (i - 1.5) * 2.5 + Math.sin(i * 5 + j * 2) * 0.35,
    (j - 1.5) * 2.1 + Math.sin(i * 3 + j * 7) * 0.3,
  ];
  for (let i = 0; i < 3; i++)
    for (let j = 0; j < 3; j++) {
      // The four outer corners stay empty with odds of 0.6, the other five parcels with 0.15,
      // which gives the group a ragged outline.
      if (random() < (i === 1 || j === 1 ? 0.15 : 0.6)) continue;
      const sides = [corner(i, j), corner(i + 1, j), corner(i + 1, j + 1), corner(i, j + 1)];
      // Moving the first corner to the end keeps the outline but turns the furrows to the other
      // pair of sides.
      if (random() < 0.5) sides.push(sides.shift()!);
      const along = (a: number, b: number, t: number): Point => [
        sides[a]![0] + (sides[b]![0] - sides[a]![0]) * t,
        sides[a]![1] + (sides[b]![1] - sides[a]![1]) * t,
      ];
      const furrows = [0.2, 0.4, 0.6, 0.8].map((t) => trace([along(0, 1, t), along(3, 2, t)]));
      parcels.push(
        filled(trace(sides), CROPS[Math.floor(random() * CROPS.length)]!, 0.6),
        penned(furrows.join(''), [104, 92, 52], 0.09, 0.3),
        penned(`${trace(sides)}z`, [78, 100, 58], 0.14, 0.45),
      );
    }
  // SVG applies the rightmost transform first: the fields are turned, then flattened, so they lie
  // on the ground at any angle.
  return `<g transform="scale(1 .72) rotate(${Math.round(random() * 180)})">${parcels.join('')}</g>`;
}

export const wave = (size: number, opacity: number) =>
  penned(
    at(
      size,
      'M-1.5 0q.5 0 .75 -.4q.25 .4 .75 .4q.5 0 .75 -.4q.25 .4 .75 .4M-.7 .55q.5 0 .7 -.25q.2 .25 .7 .25',
    ),
    [206, 226, 222],
    0.16,
    opacity,
  );

export function floe(size: number, random: Random): string {
  // The angles advance by one radian per point, and the last stays below 5.5, short of a full turn
  // of 6.28. The finished edge is drawn twice, the darker copy 0.3 lower as the side of the ice.
  const edge = [0, 1, 2, 3, 4, 5].map((i): Point => {
    const far = size * (0.6 + 0.5 * random());
    return [far * Math.cos(i + 0.5 * random()), 0.6 * far * Math.sin(i + 0.5 * random())];
  });
  return (
    filled(trace(edge.map(([x, y]) => [x, y + 0.3])), [128, 162, 182]) + filled(trace(edge), [204, 218, 222])
  );
}

/** The Wall from one coast to the other, seen from the south. */
export function wall(wide: number, random: Random): string {
  // A width of 16 gives 10 blocks and 11 points. The width must be at least 0.8, or there are no
  // blocks to divide by.
  const blocks = Math.round(wide / 1.6);
  // The height climbs from each end as 1, 2.1, 3.2 and then stays at 3.8. The product of two draws
  // is mostly small, so deep notches are rare.
  const top = Array.from(
    { length: blocks + 1 },
    (_, i): Point => [
      (i * wide) / blocks,
      -Math.min(3.8, 1 + 1.1 * Math.min(i, blocks - i)) + 0.7 * random() * random(),
    ],
  );
  // Reversed, so that it can follow `top` or `rear` directly and close the shape without crossing
  // it.
  const foot = top.map(([x]): Point => [x, 0.35 * random()]).reverse();
  const rear = top.map(([x, y]): Point => [x, y - 1.1]);
  // Triangles hanging from the upper edge, with their tips in the lower 60 percent of the wall.
  // Odd ones are filled dark and even ones light.
  const cracks = top.map(
    ([x, y]) =>
      `${trace([
        [x, y],
        [x + 0.3 + 0.7 * random(), y],
        [x + 0.3 * random(), y * 0.6 * random()],
      ])}z`,
  );
  return [
    filled(`M0 0H${wide}l1 1.7H1z`, SHADE, 0.2),
    filled(trace([...top, ...foot]), [146, 186, 208]),
    filled(cracks.filter((_, i) => i % 2).join(''), [96, 138, 172], 0.8),
    filled(
      cracks
        .filter((_, i) => i % 2 === 0)
        .slice(0, -1)
        .join(''),
      [206, 230, 238],
      0.8,
    ),
    filled(trace([...rear, ...[...top].reverse()]), SNOW),
    penned(`${trace([...rear, ...foot])}z`, [52, 72, 96], 0.18, 0.9),
  ].join('');
}
