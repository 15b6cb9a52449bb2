import { IMPAIRES, modif, PAIRES, soin, TOUTES, type Volet } from './volets';

/*
 * The game tells the habits' names, and not what they do. Each is played by what its name promises, as one of a
 * few natures whose figures are ours.
 */

const ARMEE = { sur: 'allies', cibles: 3, duree: 1 } as const;
const ENNEMIS = { cibles: 3, duree: 1 } as const;

/** What a habit of each nature does at a rank. */
const NATURES: Readonly<Record<string, (rang: number) => Volet>> = {
  F: (rang) => modif(TOUTES, 'inflige', 0.02 * rang, { sur: 'soi' }),
  R: (rang) => modif(TOUTES, 'subi', -0.02 * rang, { sur: 'soi' }),
  V: (rang) => modif(TOUTES, 'init', 0.04 * rang, { sur: 'soi' }),
  M: (rang) => modif(IMPAIRES, 'inflige', 0.02 * rang, ARMEE),
  P: (rang) => modif(PAIRES, 'subi', -0.02 * rang, ARMEE),
  S: (rang) => soin([2, 5, 8], { cibles: 3, force: 0.05 * rang }),
  B: (rang) => modif([2, 3, 6, 7], 'subi', 0.02 * rang, ENNEMIS),
  T: (rang) => modif([1, 2, 5, 6], 'inflige', -0.02 * rang, ENNEMIS),
  L: (rang) => modif([1, 3, 5, 7], 'init', -0.03 * rang, ENNEMIS),
  U: (rang) => ({ genre: 'attaque', manches: TOUTES, chance: 0.04 * rang }),
};

/** This nature makes the order itself stronger, by so much a rank. */
const ORDRE = 'O';
const RENFORT = 0.06;

/** The natures of each dragon's five habits. */
export const HABITUDES: Readonly<Record<string, string>> = {
  antares: 'FVOFS',
  arrax: 'FRPUO',
  arulix: 'LFORM',
  bevlorin: 'UFSSO',
  caraxes: 'TVLBO',
  crimson: 'LFORB',
  daemoros: 'TVPTO',
  dawnseeker: 'UPSVO',
  feskar: 'PMUVO',
  jagadrix: 'LSBVO',
  kalspire: 'FFBFO',
  malachite: 'FRTMO',
  meleys: 'URBFO',
  moondancer: 'PVMFO',
  nyrena: 'TMBFO',
  rhysarion: 'TRMPO',
  seasmoke: 'VVUFO',
  shadowrend: 'TRPFO',
  shadowsong: 'LFUFO',
  sheepstealer: 'SFBRO',
  shimmer: 'MFPPO',
  smoketail: 'RUVLO',
  solstryker: 'BTFFO',
  starshower: 'PTLBO',
  sunfyre: 'MUFRO',
  syrax: 'MVSUO',
  tairax: 'TUFMO',
  tashix: 'LFVBO',
  tessarion: 'FMBVO',
  thunderstrike: 'VFUBO',
  vaeldra: 'RLPFO',
  velar: 'MVFMS',
  venator: 'BFFBO',
  vermax: 'RVMRO',
  vermithor: 'PRPFO',
  vesper: 'MFSMO',
  vhagar: 'PMRFO',
  zivern: 'FFBPO',
};

/** What a dragon's habit, counted from 0, does at a rank beside the order. */
export function voletsHabitude(dragon: string, habitude: number, rang: number): Volet[] {
  const nature = NATURES[HABITUDES[dragon]![habitude]!];
  return nature && rang > 0 ? [nature(rang)] : [];
}

/** What a dragon's habits multiply its order by. */
export const renfortOrdre = (dragon: string, rangs: readonly number[]) =>
  1 + RENFORT * (rangs[HABITUDES[dragon]!.indexOf(ORDRE)] ?? 0);
