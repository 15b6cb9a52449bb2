/*
 * Compares `encre` with exact colours, then measures the contrast of text on the gold, green, tier
 * and rarity fills.
 */
import { contraste, hexRgb } from '@/core/couleur';
import { COULEUR_RARETE } from '@/data/dragons';
import { COULEUR_TIER } from '@/data/tiers';
import { encre, encreSur } from './encre';
import { THEMES } from './tokens';

// Each channel goes 42% of the way to 255: 184 + 71 × 0.42 = 213.82, so 214. Short hex and rgb()
// come back untouched.
test.each([
  ['#B8862F', true, 'rgb(214,185,134)'],
  ['#e61eff', true, 'rgb(241,125,255)'],
  ['#FFF', true, '#FFF'],
  ['rgb(0,0,0)', true, 'rgb(0,0,0)'],
  ['#B8862F', false, '#B8862F'],
])('the ink of %s, dark: %s', (couleur, sombre, attendue) => {
  expect(encre(couleur, sombre)).toBe(attendue);
});

// A fill on which neither white nor `SUR_OR` exceeds 4.5 fails here, so new tier and rarity
// colours are covered too.
test.each(Object.values(THEMES))('small letters can be read on every fill, $mode', ({ rgb, surOr, vert }) => {
  for (const or of [rgb.gold, rgb.goldSoft]) expect(contraste(hexRgb(surOr), or)).toBeGreaterThan(4.5);
  for (const fond of [vert, ...Object.values(COULEUR_TIER), ...Object.values(COULEUR_RARETE)])
    expect(contraste(hexRgb(encreSur(fond)), hexRgb(fond))).toBeGreaterThan(4.5);
});
