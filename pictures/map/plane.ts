// The plane of the kingdom, and measures taken over a part of it. Whatever decides a number uses only the four
// operations and the square root, which every machine rounds alike: no sine, power or `hypot`.

export type Point = readonly [x: number, y: number];
export type Path = readonly Point[];

/** A grid of pixels laid over the plane: its upper left corner, and the side of one pixel. */
export type Window = { x: number; y: number; step: number; width: number; height: number };

export const WIDTH = 519;
export const HEIGHT = 827;
/** The index image, whose pixels are the plane's units. */
export const INDEX: Window = { x: 0, y: 0, step: 1, width: WIDTH, height: HEIGHT };

/** From a pixel of the index to its four neighbours. */
export const SIDES = [1, -1, WIDTH, -WIDTH];

export const length = (dx: number, dy: number) => Math.sqrt(dx * dx + dy * dy);
export const between = (a: Point, b: Point) => length(a[0] - b[0], a[1] - b[1]);
export const pointOf = (pixel: number): Point => [pixel % WIDTH, Math.floor(pixel / WIDTH)];
export const pixelAt = (x: number, y: number) => Math.floor(y) * WIDTH + Math.floor(x);

/** 1 for each pixel whose centre lies within an odd number of the rings. */
export function enclosed(rings: readonly Path[], { x, y, step, width, height }: Window): Uint8Array {
  const crossings: number[][] = Array.from({ length: height }, () => []);
  for (const ring of rings)
    ring.forEach((a, i) => {
      const b = ring[(i + 1) % ring.length]!;
      const first = Math.max(0, Math.ceil((Math.min(a[1], b[1]) - y) / step - 0.5));
      const end = Math.min(height, Math.ceil((Math.max(a[1], b[1]) - y) / step - 0.5));
      for (let row = first; row < end; row++) {
        const along = (y + (row + 0.5) * step - a[1]) / (b[1] - a[1]);
        crossings[row]!.push(Math.ceil((a[0] + (b[0] - a[0]) * along - x) / step - 0.5));
      }
    });
  const inside = new Uint8Array(width * height);
  crossings.forEach((columns, row) => {
    const at = (column: number) => row * width + Math.max(0, Math.min(width, column));
    columns.sort((a, b) => a - b);
    for (let i = 1; i < columns.length; i += 2) inside.fill(1, at(columns[i - 1]!), at(columns[i]!));
  });
  return inside;
}

/** A line with half its thickness at each of its points. */
export type Stroke = { path: Path; radius: (index: number) => number };

/** How far each pixel's centre lies from the edge of the nearest stroke: negative within it, `reach` at most. */
export function nearness(strokes: readonly Stroke[], window: Window, reach: number): Float32Array {
  const { x, y, step, width, height } = window;
  const least = new Float32Array(width * height).fill(reach);
  for (const { path, radius } of strokes)
    for (let i = 1; i < path.length; i++) {
      const [ax, ay] = path[i - 1]!;
      const [bx, by] = path[i]!;
      const half = radius(i);
      const around = reach + half;
      const left = Math.max(0, Math.floor((Math.min(ax, bx) - around - x) / step));
      const right = Math.min(width, Math.ceil((Math.max(ax, bx) + around - x) / step));
      const top = Math.max(0, Math.floor((Math.min(ay, by) - around - y) / step));
      const bottom = Math.min(height, Math.ceil((Math.max(ay, by) + around - y) / step));
      const ex = bx - ax;
      const ey = by - ay;
      const inverse = 1 / (ex * ex + ey * ey || 1);
      for (let row = top; row < bottom; row++) {
        const dy = y + (row + 0.5) * step - ay;
        for (let column = left; column < right; column++) {
          const dx = x + (column + 0.5) * step - ax;
          const along = Math.max(0, Math.min(1, (dx * ex + dy * ey) * inverse));
          const far = length(dx - ex * along, dy - ey * along) - half;
          if (far < least[row * width + column]!) least[row * width + column] = far;
        }
      }
    }
  return least;
}

/** About how far each pixel of the index lies from the nearest one that is marked. */
export function distances(marked: (pixel: number) => boolean): Float32Array {
  const far = new Float32Array(WIDTH * HEIGHT);
  for (let at = 0; at < far.length; at++) far[at] = marked(at) ? 0 : 999;
  for (const way of [1, -1])
    for (let row = way > 0 ? 1 : HEIGHT - 2; row >= 0 && row < HEIGHT; row += way)
      for (let column = way > 0 ? 1 : WIDTH - 2; column > 0 && column < WIDTH - 1; column += way) {
        const at = row * WIDTH + column;
        const before = at - way * WIDTH;
        const straight = Math.min(far[at - way]!, far[before]!) + 1;
        far[at] = Math.min(far[at]!, straight, Math.min(far[before - 1]!, far[before + 1]!) + 1.4);
      }
  return far;
}

/** Reads a measure of the index between its pixels; beyond the plane, at its edge. */
export function read(field: Float32Array, x: number, y: number): number {
  const cx = Math.max(1, Math.min(x - 0.5, WIDTH - 2.001));
  const cy = Math.max(1, Math.min(y - 0.5, HEIGHT - 2.001));
  const at = pixelAt(cx, cy);
  const fx = cx - Math.floor(cx);
  const above = field[at]! + (field[at + 1]! - field[at]!) * fx;
  const below = field[at + WIDTH]! + (field[at + WIDTH + 1]! - field[at + WIDTH]!) * fx;
  return above + (below - above) * (cy - Math.floor(cy));
}
