/** Paths of a dragon's pictures on the site; `imageSite` makes an address of them. */
const VARIANTES = {
  square: 'portrait-square',
  thumb: 'portrait-thumb',
  hero: 'hero-fg',
  fb1: 'fullbody-1',
  fb2: 'fullbody-2',
  fb3: 'fullbody-3',
} as const;

/** The site has no portrait of these two: their head stands in for it. */
const SANS_PORTRAIT = new Set(['meleys', 'smoketail']);

export const headImg = (id: string) => `/heads/${id}.webp`;

export const dragonImg = (id: string, variante: keyof typeof VARIANTES) =>
  `/official/${id}-${VARIANTES[variante]}.webp`;

export const thumbIsHead = (id: string) => SANS_PORTRAIT.has(id);

export const thumbImg = (id: string) => (thumbIsHead(id) ? headImg(id) : dragonImg(id, 'thumb'));
