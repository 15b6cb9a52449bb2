// The markers of the places. They are seen 20 to 58 points wide, so each kind has an outline and a colour of its own.
import sharp, { type Sharp } from 'sharp';
import type { IconKey } from './paths';

/** The drawings stand on (0, 0), which the app puts on the place: at half the width and 72 % of the height. */
export const ICON_SIZE = { w: 192, h: 225 };

/**
 * The outlines take this colour, and at low opacity it also shades roofs and the crown, darkening
 * whatever lies beneath.
 */
const INK = '#241c14';
const DOOR = '#33261a';
const WATER = '#3f8fc0';
const WOOD = '#b9803f';
const GOLD = '#f4c03f';

/**
 * On walls, towers and columns the shaded colour goes to the right, as if lit from the left.
 */
type Stone = readonly [lit: string, shaded: string];
const MARBLE: Stone = ['#fff8e6', '#dccba4'];
const SANDSTONE: Stone = ['#ece1c8', '#bfb092'];
const GRANITE: Stone = ['#c3c9d1', '#8b939f'];
const WEATHERED: Stone = ['#cfc6ac', '#a2987f'];

/** The colours of levels 1 to 5, as the app's badges have them. */
const LEVELS = ['#4E9F5B', '#3C82C4', '#8E5FC9', '#D9922B', '#D2453A'] as const;

/**
 * It names no stroke, so it takes the pen of the group around it in icon, broad in the first pass
 * and fine in the second.
 */
const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
/** Without an outline. */
const tint = (path: string, fill: string, opacity = 1) =>
  `<path d="${path}" fill="${fill}" opacity="${opacity}" stroke="none"/>`;
/** A shape whose shaded part lies under its outline. */
const solid = (path: string, fill: string, shade: string) => tint(path, fill) + shade + shape(path, 'none');

/**
 * The top is a half circle: arch(0, 0, 24, 27) rises 15 straight up from x -12, then bends with
 * radius 12 to its top at 27. So high has to be at least half of wide, or the sides would run
 * downwards.
 */
const arch = (x: number, foot: number, wide: number, high: number) =>
  `M${x - wide / 2} ${foot}v${wide / 2 - high}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0V${foot}z`;
const opening = (x: number, foot: number, wide: number, high: number) =>
  tint(arch(x, foot, wide, high), DOOR);

function battlements(x: number, wide: number, high: number, [lit, shaded]: Stone, merlons: number): string {
  // Merlons and gaps are equally wide, with one gap fewer: a wall of 108 with 5 merlons has 9
  // parts of 12.
  const tooth = wide / (2 * merlons - 1);
  const top = `h${tooth}${`v13h${tooth}v-13h${tooth}`.repeat(merlons - 1)}`;
  // The shade is as wide as one merlon. With a single merlon that is the whole front, as on the
  // capital's keep.
  const shade = tint(`M${x + wide / 2} 0v${-high}h${-tooth}V0z`, shaded);
  return solid(`M${x - wide / 2} 0v${-high}${top}V0z`, lit, shade);
}

/**
 * The window hangs 32 below the top of the wall, so high has to be more than that or it would sink
 * into the ground.
 */
function tower(x: number, wide: number, high: number, [lit, shaded]: Stone, roof: string): string {
  const half = wide / 2;
  // A wider tower also gets a taller roof: the keep of level 5, 50 wide and 101 high, peaks at
  // 148.5. The view ends 162 above the ground, and the broad pen needs 7 of the rest.
  const peak = high + wide * 0.95;
  return (
    solid(
      `M${x - half} 0v${-high}h${wide}V0z`,
      lit,
      tint(`M${x + half} 0v${-high}h${-wide * 0.32}V0z`, shaded),
    ) +
    solid(
      `M${x - half - 7} ${-high}L${x} ${-peak}L${x + half + 7} ${-high}z`,
      roof,
      tint(`M${x + 4} ${-high}L${x} ${-peak}L${x + half + 7} ${-high}z`, INK, 0.22),
    ) +
    opening(x, 32 - high, 10, 20)
  );
}

/** A seat grows with its level, under roofs of the level's colour. */
function seat(level: number): string {
  // Levels count from 1, the colours from 0.
  const roof = LEVELS[level - 1]!;
  const pair = (x: number, wide: number, high: number) =>
    tower(-x, wide, high, SANDSTONE, roof) + tower(x, wide, high, SANDSTONE, roof);
  // Painted from back to front: the wall hides the feet of the towers before it in the list, the
  // outer pair of levels 3 to 5 covers the wall's ends, and the gate comes last. At level 2 the
  // keep moves 12 to the left to make room for its one side tower.
  return [
    level === 5 ? pair(36, 30, 86) : '',
    level === 2 ? tower(42, 38, 58, SANDSTONE, roof) : '',
    tower(level === 2 ? -12 : 0, level < 3 ? 58 : 50, 76 + 5 * level, SANDSTONE, roof),
    battlements(0, level < 3 ? 118 : 108, 42, SANDSTONE, 5),
    level >= 3 ? pair(level === 3 ? 54 : 60, level === 3 ? 32 : 38, level === 3 ? 46 : 60) : '',
    opening(0, 0, 24, 27),
  ].join('');
}

/**
 * The crown starts 2 below the top of the keep so that no gap shows, and the window's foot at 62
 * clears the front wall, which is 54 high and drawn later.
 */
const capital = () =>
  battlements(0, 70, 98, MARBLE, 1) +
  solid(
    'M-37 -96l-9 -46l25 19l21 -27l21 27l25 -19l-9 46z',
    GOLD,
    tint('M14 -96l7 -27l25 -19l-9 46z', INK, 0.16) + tint('M0 -122l8 10l-8 10l-8 -10z', '#c0302a'),
  ) +
  opening(0, -62, 14, 24) +
  battlements(0, 112, 54, MARBLE, 5) +
  tower(-62, 36, 66, MARBLE, GOLD) +
  tower(62, 36, 66, MARBLE, GOLD) +
  shape(arch(0, 0, 30, 32), '#a52a24');

/**
 * The side blocks overlap the middle wall by 14 each and still leave 52 between them for the gate
 * of 32.
 */
const stronghold = () =>
  battlements(0, 80, 74, GRANITE, 3) +
  battlements(-52, 52, 112, GRANITE, 2) +
  battlements(52, 52, 112, GRANITE, 2) +
  opening(-54, -58, 12, 26) +
  opening(50, -58, 12, 26) +
  opening(0, 0, 32, 46);

/**
 * The roof hangs over by 9 on both sides. For a width of 62 its top edge runs 18.6, 42.8 and 18.6
 * along, together 80, which is 62 + 18.
 */
function house(x: number, foot: number, wide: number, high: number, roof: string): string {
  const half = wide / 2;
  const eaves = foot - high;
  return (
    shape(`M${x - half} ${foot}V${eaves}h${wide}V${foot}z`, '#f6e7c4') +
    solid(
      `M${x - half - 9} ${eaves}l${half * 0.6} ${-wide * 0.56}h${wide * 0.4 + 18}l${half * 0.6} ${wide * 0.56}z`,
      roof,
      tint(`M${x - half - 9} ${eaves}l4 -10h${wide + 10}l4 10z`, INK, 0.2),
    ) +
    opening(x, foot, 17, high * 0.68)
  );
}

/**
 * The house at the back comes first, with its foot 42 higher, so the two in front overlap it.
 */
const town = () =>
  house(4, -42, 64, 40, '#b8482c') + house(-42, 4, 62, 40, '#dd6a38') + house(44, 8, 58, 36, '#dd6a38');

/**
 * Only the right wing is written out; sanctum mirrors it about x = 0 for the left one.
 */
const wing = 'M14 -44q20 -20 26 -66q30 4 44 -12q2 30 -6 56q-12 -6 -18 10q-14 -6 -20 16z';
/**
 * The wings come first so that the altar hides their roots, and the flame starts at 48, exactly
 * the altar's top.
 */
const sanctum = () =>
  shape(wing, '#8a55d0') +
  `<g transform="scale(-1 1)">${shape(wing, '#a673e6')}</g>` +
  shape('M-50 4v-18h18l8 -34h48l8 34h18v18z', '#5b5068') +
  solid(
    'M0 -48c-38 -4 -34 -40 -16 -58q2 12 8 14c-4 -22 4 -40 14 -52c0 28 24 38 22 66q-2 28 -28 30z',
    '#ff8a24',
    tint('M0 -52c-20 -6 -12 -26 2 -42c4 16 20 34 -2 42z', '#ffe680'),
  );

/**
 * The six steps along the surface add up to 160, from -80 to 80, and t mirrors the bend before it,
 * so crests and troughs take turns.
 */
const waves = (y: number) =>
  shape(`M-80 ${y}q13 -12 27 0t27 0t26 0t27 0t27 0t26 0q-10 26 -80 26t-80 -26z`, WATER);

/**
 * The water comes last and covers the bottom of the hull, which reaches 4 below the surface.
 */
const harbor = () =>
  shape('M0 -30v-118l34 10l-34 10', '#d2453a') +
  solid('M-6 -124q-44 24 -60 76h60z', '#fffaf0', '') +
  solid(
    'M6 -120q58 14 58 72h-58q14 -36 0 -72z',
    '#fffaf0',
    tint('M30 -110q34 22 34 62h-22q4 -36 -12 -62z', '#d9d0bb'),
  ) +
  shape('M-74 -40h150q-8 32 -34 44h-86q-22 -14 -30 -44z', '#8c5228') +
  waves(0);

/**
 * Here the water comes first, so the posts stand in front of it; the planks then hide the lower
 * edge of the crate.
 */
const dock = () =>
  waves(-4) +
  shape('M-66 6v-84h22v84z', '#8c5a2b') +
  shape('M44 6v-84h22v84z', '#8c5a2b') +
  shape('M-28 -54v-48h52v48z', '#e8b866') +
  '<path d="M-28 -102l52 48m0 -48l-52 48" stroke-width="5"/>' +
  shape('M-82 -56h164v26h-164z', WOOD);

/**
 * The water has to come first to show through the arch, which is a real hole in the outline of the
 * stone.
 */
const bridge = () =>
  waves(-8) +
  solid(
    'M-84 4v-54q84 -70 168 0v54h-42c0 -66 -84 -66 -84 0z',
    SANDSTONE[0],
    tint('M-54 4c0 -82 108 -82 108 0h-12c0 -66 -84 -66 -84 0z', SANDSTONE[1]),
  ) +
  shape('M-84 -48v-20q84 -70 168 0v20q-84 -66 -168 0z', MARBLE[0]);

/**
 * Both arches share their middle and foot, so the smaller one leaves a stone rim 13 wide at the
 * sides and 14 at the top.
 */
const tunnel = () =>
  solid(
    'M-84 6l36 -78l16 10l30 -62l34 52l14 -8l38 86z',
    '#a98a66',
    tint('M-2 -124l34 52l14 -8l38 86h-56l-16 -70z', '#77604a'),
  ) +
  shape(arch(0, 6, 74, 72), SANDSTONE[0]) +
  tint(arch(0, 6, 48, 58), '#120d08');

/**
 * The steps in top have to add up to 30 across, or the right side would slant. The shade starts 16
 * below the full height to stay under a broken top.
 */
const column = (x: number, high: number, top: string) =>
  solid(
    `M${x - 15} 0v${-high}${top}V0z`,
    WEATHERED[0],
    tint(`M${x + 15} 0v${16 - high}h-10V0z`, WEATHERED[1]),
  );

const ruin = () =>
  column(-42, 88, 'h30') +
  column(6, 62, 'l12 -8l6 12l12 4') +
  column(50, 34, 'l14 6l16 -8') +
  shape('M-66 -86v-22h66l-10 10l4 12z', WEATHERED[0]) +
  shape('M-70 -4h140v14h-140z', WEATHERED[1]);

/**
 * The Record type makes the compiler ask for a drawing for each key in ICON_KEYS. They are
 * functions, so nothing is drawn until icon asks for it.
 */
const DRAWINGS: Record<IconKey, () => string> = {
  Capital: capital,
  SOP_Level_01: () => seat(1),
  SOP_Level_02: () => seat(2),
  SOP_Level_03: () => seat(3),
  SOP_Level_04: () => seat(4),
  SOP_Level_05: () => seat(5),
  Stronghold: stronghold,
  Town: town,
  DragonlordSanctum: sanctum,
  Harbor: harbor,
  CrossingDock: dock,
  CrossingBridge: bridge,
  CrossingTunnel: tunnel,
  Ruin: ruin,
};

/**
 * The result is a pipeline that has not run yet: size and file format are up to the caller.
 */
export function icon(key: IconKey): Sharp {
  const { w, h } = ICON_SIZE;
  // The second pass paints its fills over the inner half of the broad lines, so only the 7 outside
  // the shapes stay visible.
  const drawing = DRAWINGS[key]();
  // Drawn twice: the first time with a broad pen, which leaves one bold line around the whole
  return sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${-w / 2} ${-0.72 * h} ${w} ${h}">
<filter id="soft" y="-1" height="3"><feGaussianBlur stdDeviation="4"/></filter>
<ellipse cy="8" rx="84" ry="17" opacity=".3" filter="url(#soft)"/>
<g stroke="${INK}" stroke-linejoin="round"><g stroke-width="14">${drawing}</g><g stroke-width="5">${drawing}</g></g></svg>`),
  );
}
