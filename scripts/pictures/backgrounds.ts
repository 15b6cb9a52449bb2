/*
 * Writes background scenes as SVG text: a gradient sky with a glow, and over it ridges, embers or
 * rock. Each entry of the exported table builds its shapes first and hands them to `sky` as one
 * string, where later shapes cover earlier ones. The irregularity comes from generators seeded
 * with fixed numbers. Their calls are consumed in order, so adding or moving one changes the
 * shapes after it.
 */
import { chance } from './grounds';

/**
 * One decimal is fine for pixels but coarse for fractions: four sky stops land at 0.0, 0.3, 0.7
 * and 1.0.
 */
const n = (v: number) => v.toFixed(1);

/** A jagged ridge across the picture, the same at each drawing. */
function ridge(
  width: number,
  floor: number,
  base: number,
  tall: number,
  steps: number,
  seed: number,
): string {
  const next = chance(seed);
  let path = `M0 ${floor}`;
  let y = base;
  for (let i = 0; i <= steps; i++) {
    // Odd points are peaks of 35 to 100% of `tall`, even ones dips of at most 25%, for `next`
    // between 0 and 1.
    const peak = i % 2 ? tall * (0.35 + next() * 0.65) : tall * next() * 0.25;
    y = base - peak;
    // A point strays at most a quarter step either way, so neighbours stay half a step apart and
    // the ridge never folds back.
    path += `L${n((width * (i + (next() - 0.5) * 0.5)) / steps)} ${n(y)}`;
  }
  return `${path}L${width} ${floor}z`;
}

function sky(
  width: number,
  height: number,
  stops: readonly string[],
  glow: string,
  x: number,
  y: number,
  body: string,
) {
  // `body` shares this document, so it may use the ids defined here: the mountains fill with `f`,
  // the cave mouth blurs with `b`. `x` and `y` are fractions of the picture, not pixels. Fewer
  // than two `stops` would divide by zero.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs><linearGradient id="s" x2="0" y2="1">${stops.map((c, i) => `<stop offset="${n(i / (stops.length - 1))}" stop-color="${c}"/>`).join('')}</linearGradient>
<radialGradient id="g" cx="${x}" cy="${y}" r=".62"><stop offset="0" stop-color="${glow}"/><stop offset=".35" stop-color="${glow}" stop-opacity=".45"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient>
<linearGradient id="f" x2="0" y2="1"><stop offset="0" stop-color="${glow}" stop-opacity=".28"/><stop offset=".55" stop-color="${glow}" stop-opacity="0"/></linearGradient>
<filter id="b"><feGaussianBlur stdDeviation="5"/></filter></defs>
<rect width="100%" height="100%" fill="url(#s)"/><rect width="100%" height="100%" fill="url(#g)"/>${body}</svg>`;
}

const embers = (width: number, height: number, count: number, seed: number) => {
  const next = chance(seed);
  return Array.from({ length: count }, () => {
    // The cube favours small embers: 0.5 gives a radius of 1.1, while the largest come near 4.1.
    const r = next() ** 3 * 3.4 + 0.7;
    return `<circle cx="${n(next() * width)}" cy="${n(next() * height)}" r="${n(r)}" fill="#ffc46a" opacity="${n(0.25 + next() * 0.6)}"/>`;
  }).join('');
};

function mountains(width: number, height: number, colors: readonly string[], seed: number): string {
  return colors
    .map((color, i) => {
      // 0 for the farthest ridge, 1 for the nearest: the base sinks from 58 to 94% of the height,
      // and `colors` must run from back to front.
      const t = i / (colors.length - 1);
      const path = ridge(
        width,
        height,
        height * (0.58 + 0.36 * t),
        height * (0.3 - 0.1 * t),
        9 + i * 5,
        seed + i,
      );
      return `<path d="${path}" fill="${color}"/><path d="${path}" fill="url(#f)" opacity="${n(0.9 - t * 0.8)}"/>`;
    })
    .join('');
}

export const BACKGROUNDS: Record<string, () => string> = {
  cave: () => {
    const [w, h] = [1080, 1440];
    const mouth = `M${w * 0.2} ${h * 0.78}C${w * 0.14} ${h * 0.5} ${w * 0.24} ${h * 0.2} ${w * 0.5} ${h * 0.15}S${w * 0.88} ${h * 0.46} ${w * 0.82} ${h * 0.78}z`;
    const teeth = Array.from({ length: 13 }, (_, i) => {
      const next = chance(70 + i);
      const x = (w * (i + 0.3 + next() * 0.4)) / 13;
      // The factor grows from 0.6 in the middle to about 1.46 at the sides, which keeps the mouth
      // of the cave open.
      const long = h * (0.08 + 0.16 * next()) * (0.6 + Math.abs(i - 6) / 7);
      return `<path d="M${n(x - 46)} -4L${n(x)} ${n(long + 70)}L${n(x + 40)} -4z" fill="#0c0908"/>`;
    }).join('');
    return sky(
      w,
      h,
      ['#14100e', '#241814', '#0e0a09'],
      '#e0873a',
      0.5,
      0.5,
      `<path d="${mouth}" fill="#ffcf8a" opacity=".55" filter="url(#b)"/>${embers(w, h, 90, 4)}${teeth}<path d="${ridge(w, h, h * 0.86, h * 0.12, 15, 21)}" fill="#0c0908"/>`,
    );
  },
  'dragon-bg': () => {
    const [w, h] = [1080, 1440];
    return sky(
      w,
      h,
      ['#1c1a2c', '#4a2c3c', '#b4603a', '#3a1f1c'],
      '#ffb45a',
      0.62,
      0.52,
      mountains(w, h, ['#7a4238', '#54302f', '#332023', '#1a1216'], 11) + embers(w, h, 60, 8),
    );
  },
  'dragon-hero-bg': () => {
    const [w, h] = [1200, 900];
    return sky(
      w,
      h,
      ['#10142c', '#2c3258', '#7a5a78', '#2a1c28'],
      '#e8b08a',
      0.7,
      0.5,
      mountains(w, h, ['#4c4566', '#342f4c', '#211d32', '#120f1a'], 31) + embers(w, h, 50, 12),
    );
  },
};
