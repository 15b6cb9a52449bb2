/*
 * Produces the season's picture by laying an SVG of names, roads and pins over a painted map. The
 * painted land holds no language, so it is made once and shared, while the SVG is built anew for
 * each call from the texts of its locale. Both use the same window and scale, which is what puts a
 * pin on its seat. The positions come in units of the plane and become pixels only when the SVG is
 * written.
 */
import sharp, { type Sharp } from 'sharp';
import { hexRgb } from '@/core/couleur';
import { VARIANTES } from '@/data/saisons';
import type { Locale } from '@/i18n/locale';
import { loadFonts } from '../fonts';
import { paint } from './paint';
import { CAPITALS, SECOND_STARTS } from './seats';
import { type Texts, texts } from './texts';

/** The whole of Westeros with room for names in the seas, in the proportions that the season's page keeps. */
const SIZE = { width: 1380, height: 1463 };
const WINDOW = { x: -131, y: -8, wide: 802 };
/**
 * Pixels to one unit of the plane, about 1.72. The point 238, 230 lands on pixel 635, 410, the
 * window's corner being left of and above the plane's origin.
 */
const K = SIZE.width / WINDOW.wide;
const px = (x: number) => Math.round((x - WINDOW.x) * K);
const py = (y: number) => Math.round((y - WINDOW.y) * K);

/** Where the name of a start stands: beside the land, on its left or right. */
const LABELS: Record<string, readonly [x: number, y: number, side: 'left' | 'right']> = {
  ashenvale: [104, 274, 'left'],
  casterlyrock: [116, 512, 'left'],
  starfall: [142, 776, 'left'],
  skagos: [446, 112, 'right'],
  widowswatch: [404, 284, 'right'],
  theeyrie: [440, 404, 'right'],
  stormsend: [426, 630, 'right'],
  sunspear: [452, 744, 'right'],
};
/** The kingdoms that no faction's name stands for. */
const KINGDOMS = [
  { k: 'north', x: 280, y: 196 },
  { k: 'riverlands', x: 262, y: 474 },
  { k: 'reach', x: 226, y: 612 },
];

/** A faction's colour as ink on the sea. */
const paler = (color: string) =>
  `#${hexRgb(color)
    .map((part) => Math.round(part * 0.62 + 97).toString(16))
    .join('')}`;

/**
 * The ampersand must go first, or the one in a fresh &lt; would be escaped again. Quotes are left
 * alone, so the result fits between tags and not inside an attribute. A missing text becomes an
 * empty one.
 */
const escaped = (text = '') => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** A seat: a tower on a shield, crowned where a faction has its capital. */
const pin = (x: number, y: number, color: string, capital: boolean) => {
  // The shapes are drawn around the origin and then scaled and moved, so the seat's point lies
  // within the shield and its tip 24 units below, before scaling.
  const size = capital ? 1.25 : 0.95;
  const crown = capital
    ? '<path d="M-13 -34l6 6l7 -11l7 11l6 -6l-3 14h-20z" fill="#ffe9b0" stroke="#2a1a0c" stroke-width="2"/>'
    : '';
  return `<g transform="translate(${x} ${y}) scale(${size})"><ellipse cy="22" rx="15" ry="5" opacity=".35"/>
<path d="M0 24c-15 -8 -20 -18 -20 -40q20 2 20 -2q0 4 20 2c0 22 -5 32 -20 40z" fill="${color}" stroke="#fff" stroke-width="3.5"/>
<path d="M-9 -8h4v4h3v-4h4v4h3v-4h4v7h-2v13h-14v-13h-2z" fill="#fff"/>${crown}</g>`;
};

function label(name: string, faction: string, x: number, y: number, side: string, color: string): string {
  // The given point is the end of the text nearest the land: names on the left run away from it
  // leftwards, those on the right rightwards.
  const anchor = side === 'left' ? 'end' : 'start';
  return `<g text-anchor="${anchor}" paint-order="stroke" stroke="#0c1c28" stroke-width="7" stroke-linejoin="round" stroke-opacity=".72">
<text x="${x}" y="${y}" font-family="Cinzel, Inter" font-size="38" font-weight="700" fill="#fffaf0">${escaped(name)}</text>
<text x="${x}" y="${y + 34}" font-family="Inter" font-size="25" font-weight="700" fill="${color}">${escaped(faction)}</text></g>`;
}

function drawing(text: Texts): string {
  const seats = new Map(
    Object.entries({ ...CAPITALS, ...SECOND_STARTS }).map(([siege, [x, y]]) => [siege, { siege, x, y }]),
  );
  // Without this variant the list is empty, and the picture shows only the names of the lands.
  const factions = VARIANTES.find(({ id }) => id === 's3x')?.factions ?? [];
  const kingdom = (key: string) => text[`carte.kingdom.${key}`] ?? key;
  const lands = KINGDOMS.map(
    ({ k, x, y }) => `<text x="${px(x)}" y="${py(y)}" letter-spacing="5">${escaped(kingdom(k))}</text>`,
  );
  const place = (siege: string) => text[`season.place.${siege}`] ?? siege;
  const glows: string[] = [];
  const roads: string[] = [];
  const pins: string[] = [];
  for (const { id, couleur, capitale, autreDepart } of factions) {
    // The capital comes first because the position decides the looks below: index 0 gets the crown
    // and the larger glow. A start that is absent or has no known seat yields an empty array,
    // which flatMap drops.
    const starts = [capitale, autreDepart].flatMap((place) => seats.get(place ?? '') ?? []);
    starts.forEach(({ siege, x, y }, i) => {
      // Each start used here needs its entry in LABELS; unpacking a missing one would throw.
      const [lx, ly, side] = LABELS[siege]!;
      glows.push(`<circle cx="${px(x)}" cy="${py(y)}" r="${i ? 50 : 70}" fill="${couleur}"/>`);
      // The road stops 12 pixels short of the name and 10 above its baseline, so that it doesn't
      // run into the letters.
      roads.push(`<path d="M${px(x)} ${py(y)}L${px(lx) + (side === 'left' ? 12 : -12)} ${py(ly) - 10}"/>`);
      pins.push(
        pin(px(x), py(y), couleur, !i),
        label(place(siege), kingdom(id), px(lx), py(ly), side, paler(couleur)),
      );
    });
  }
  const { width, height } = SIZE;
  // Later elements cover earlier ones: glows lie under the darkened edge, then come the lands'
  // names, the roads, and last the pins with their labels.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<defs><filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="18"/></filter>
<radialGradient id="v" r=".75"><stop offset=".62" stop-color="#08131c" stop-opacity="0"/><stop offset="1" stop-color="#08131c" stop-opacity=".7"/></radialGradient></defs>
<g filter="url(#soft)" opacity=".42">${glows.join('')}</g><rect width="100%" height="100%" fill="url(#v)"/>
<g font-family="Cinzel, Inter" font-size="27" font-weight="700" text-anchor="middle" fill="#fffaee" paint-order="stroke" stroke="#1c2018" stroke-opacity=".6" stroke-width="6" stroke-linejoin="round">${lands.join('')}</g>
<g stroke="#fff" stroke-opacity=".55" stroke-width="2.5" stroke-dasharray="2 7" stroke-linecap="round">${roads.join('')}</g>
${pins.join('')}</svg>`;
}

/**
 * Holds the promise rather than the finished image, so calls that arrive while the land is still
 * being painted wait for the same work.
 */
let land: Promise<Buffer> | null = null;

/** The map of season 4 with the two starts of each faction, its names in one language. */
export async function seasonMap(locale: Locale): Promise<Sharp> {
  await loadFonts();
  // The step is the inverse of K, units for each pixel, which makes the painted land match `px`
  // and `py`.
  land ??= paint({ x: WINDOW.x, y: WINDOW.y, step: 1 / K, ...SIZE }, 'open')
    .png()
    .toBuffer();
  const names = drawing(await texts(locale));
  // Starts a new pipeline from the stored PNG, so one language's names never reach another's
  // picture. The overlay has the same size as the land and therefore covers it exactly.
  return sharp(await land).composite([{ input: Buffer.from(names) }]);
}
