/** A picture of the app as the bundler hands it over. */
type Picture = number;

/** A table read by keys that may come from anywhere: it answers for its own entries only. */
const table = <T>(entries: Record<string, T>): Readonly<Record<string, T | undefined>> =>
  Object.assign(Object.create(null), entries);

/** The head of each dragon, by dragon id. */
export const HEADS = table<Picture>({
  antares: require('@assets/site/heads/antares.webp'),
  arrax: require('@assets/site/heads/arrax.webp'),
  arulix: require('@assets/site/heads/arulix.webp'),
  belmorghul: require('@assets/site/heads/belmorghul.webp'),
  bevlorin: require('@assets/site/heads/bevlorin.webp'),
  caraxes: require('@assets/site/heads/caraxes.webp'),
  crimson: require('@assets/site/heads/crimson.webp'),
  daemoros: require('@assets/site/heads/daemoros.webp'),
  dawnseeker: require('@assets/site/heads/dawnseeker.webp'),
  dewdrop: require('@assets/site/heads/dewdrop.webp'),
  dreadfire: require('@assets/site/heads/dreadfire.webp'),
  feskar: require('@assets/site/heads/feskar.webp'),
  jagadrix: require('@assets/site/heads/jagadrix.webp'),
  kalspire: require('@assets/site/heads/kalspire.webp'),
  malachite: require('@assets/site/heads/malachite.webp'),
  meleys: require('@assets/site/heads/meleys.webp'),
  moondancer: require('@assets/site/heads/moondancer.webp'),
  moonsheen: require('@assets/site/heads/moonsheen.webp'),
  nyrena: require('@assets/site/heads/nyrena.webp'),
  rhysarion: require('@assets/site/heads/rhysarion.webp'),
  seasmoke: require('@assets/site/heads/seasmoke.webp'),
  shadowrend: require('@assets/site/heads/shadowrend.webp'),
  shadowsong: require('@assets/site/heads/shadowsong.webp'),
  sheepstealer: require('@assets/site/heads/sheepstealer.webp'),
  shimmer: require('@assets/site/heads/shimmer.webp'),
  silversong: require('@assets/site/heads/silversong.webp'),
  silverwing: require('@assets/site/heads/silverwing.webp'),
  smoketail: require('@assets/site/heads/smoketail.webp'),
  solstryker: require('@assets/site/heads/solstryker.webp'),
  starshower: require('@assets/site/heads/starshower.webp'),
  sunfyre: require('@assets/site/heads/sunfyre.webp'),
  sylveren: require('@assets/site/heads/sylveren.webp'),
  syrax: require('@assets/site/heads/syrax.webp'),
  tairax: require('@assets/site/heads/tairax.webp'),
  tashix: require('@assets/site/heads/tashix.webp'),
  tessarion: require('@assets/site/heads/tessarion.webp'),
  thrandar: require('@assets/site/heads/thrandar.webp'),
  thunderstrike: require('@assets/site/heads/thunderstrike.webp'),
  vaeldra: require('@assets/site/heads/vaeldra.webp'),
  velar: require('@assets/site/heads/velar.webp'),
  venator: require('@assets/site/heads/venator.webp'),
  vermax: require('@assets/site/heads/vermax.webp'),
  vermithor: require('@assets/site/heads/vermithor.webp'),
  vesper: require('@assets/site/heads/vesper.webp'),
  vhagar: require('@assets/site/heads/vhagar.webp'),
  zivern: require('@assets/site/heads/zivern.webp'),
});

/** The icon of each breed, by icon key. */
export const BREEDS = table<Picture>({
  champion: require('@assets/site/breeds/champion.webp'),
  hunter: require('@assets/site/breeds/hunter.webp'),
  sentinel: require('@assets/site/breeds/sentinel.webp'),
  warrior: require('@assets/site/breeds/warrior.webp'),
});

export const BRAND = table<Picture>({
  'vozor-logo': require('@assets/site/brand/vozor-logo.webp'),
});

export const BG = table<Picture>({
  cave: require('@assets/site/bg/cave.webp'),
  'dragon-bg': require('@assets/site/bg/dragon-bg.webp'),
  'dragon-hero-bg': require('@assets/site/bg/dragon-hero-bg.webp'),
});

export { DISTANTS } from './distants';
