/** The kinds of picture that the site holds of each group of dragons. */
const OFFICIAL: readonly (readonly [kinds: string, dragons: string])[] = [
  [
    'fullbody-1 hero-fg portrait-square portrait-thumb',
    'antares daemoros jagadrix nyrena shadowrend sheepstealer shimmer tashix thunderstrike velar vermithor zivern',
  ],
  [
    'fullbody-1 fullbody-2 hero-fg portrait-square portrait-thumb',
    'arrax arulix crimson kalspire malachite shadowsong solstryker tairax tessarion venator vermax',
  ],
  [
    'fullbody-1 fullbody-2 fullbody-3 hero-fg portrait-square portrait-thumb',
    'bevlorin dawnseeker feskar rhysarion sunfyre vaeldra vesper',
  ],
  ['fullbody-1 fullbody-2 fullbody-3 hero-fg on-rvd portrait-square portrait-thumb', 'seasmoke syrax vhagar'],
  ['fullbody-1 fullbody-2 hero-fg on-rvd portrait-square portrait-thumb saison4', 'caraxes'],
  ['accueil fullbody-1 hero-fg portrait-square portrait-thumb', 'moondancer'],
  ['fullbody-1 hero-fg portrait-round', 'meleys'],
  ['fullbody-1 fullbody-2 fullbody-3 hero-fg portrait-round', 'smoketail'],
  ['hero-fg portrait-square portrait-thumb', 'starshower'],
];

const files = (names: string, before = '', after = '.webp') =>
  names.split(' ').map((name) => `${before}${name}${after}`);

/** The picture files of the web site, by folder. */
export const DISTANTS = {
  official: OFFICIAL.flatMap(([kinds, dragons]) =>
    dragons.split(' ').flatMap((dragon) => files(kinds, `${dragon}-`)),
  ),
  dragons: files(
    'antares arrax arulix bevlorin caraxes crimson daemoros dawnseeker feskar jagadrix kalspire malachite nyrena rhysarion seasmoke shadowrend shadowsong shimmer solstryker syrax tashix thunderstrike vaeldra velar venator vesper vhagar zivern',
  ),
  carte: ['ocean_tile.webp'],
  saison4: files('de en es-419 es fr it ja pt-BR ru tr', 'carte-'),
  banner: files('scene-1080 scene-1440 scene-1920 scene seasmoke-cut solstryker-cut syrax-cut'),
  serveurs: files('regne1 regne2 regne3', '', '.png'),
} as const;
