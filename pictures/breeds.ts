/** The four breed icons. They are shown at 16 to 28 points: one bold sign each, on its own colour and outline. */
const signs: Record<string, { light: string; dark: string; sign: string }> = {
  warrior: {
    light: '#e0573a',
    dark: '#8a1f1c',
    sign: '<g id="s"><path d="M78 60l22 6l78 92l-16 16l-90 -80z"/><path d="M150 190l40 -40l10 10l-14 14l18 18l-12 12l-18 -18l-14 14z"/></g><use href="#s" transform="matrix(-1 0 0 1 256 0)"/>',
  },
  champion: {
    light: '#f0b840',
    dark: '#9a5a14',
    sign: '<path d="M56 92l36 34l36 -62l36 62l36 -34l-16 84h-112z"/><path d="M72 186h112v16h-112z"/><circle cx="56" cy="84" r="10"/><circle cx="128" cy="56" r="11"/><circle cx="200" cy="84" r="10"/>',
  },
  hunter: {
    light: '#5fb45a',
    dark: '#1f5a3a',
    sign: '<path d="M74 52c66 4 126 64 130 130l-19 -4c-8 -48 -59 -99 -107 -107z"/><path d="M72 62l9 -9l122 122l-9 9z"/><path d="M58 184l108 -108l-14 -14l48 -6l-6 48l-14 -14l-108 108l-26 4l-8 8l-2 -16l-10 -2l10 -8z"/>',
  },
  sentinel: {
    light: '#5a94e0',
    dark: '#22407e',
    sign: '<path fill-rule="evenodd" d="M128 48c24 16 48 22 72 22c2 66 -18 112 -72 140c-54 -28 -74 -74 -72 -140c24 0 48 -6 72 -22zM128 76v104c32 -20 46 -48 48 -86c-18 -2 -34 -8 -48 -18z"/>',
  },
};

/**
 * Taken from the table itself, so a new sign is listed without a second edit, in the order in
 * which it was written there.
 */
export const BREEDS = Object.keys(signs);

export function breed(name: string): string {
  // The name must be one of BREEDS; for any other there is nothing to take apart and this line
  // throws.
  const { light, dark, sign } = signs[name]!;
  // The sign is drawn twice: in the dark colour, 5 units lower, as a shadow, then in near white on
  // top. Its shapes must carry no fill of their own, since they take it from the group around
  // them, and must not use the ids g, w and r. The rim has radius 117 and width 9, so it ends at
  // 121.5, inside the disc of 124.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256">
<defs><radialGradient id="g" cx=".36" cy=".26" r=".9"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>
<linearGradient id="w" x2="0" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#ffeccb"/></linearGradient>
<linearGradient id="r" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity=".12"/></linearGradient></defs>
<circle cx="128" cy="128" r="124" fill="url(#g)"/><circle cx="128" cy="128" r="117" fill="none" stroke="url(#r)" stroke-width="9"/>
<g transform="translate(0 5)" fill="${dark}" opacity=".55">${sign}</g><g fill="url(#w)">${sign}</g></svg>`;
}
