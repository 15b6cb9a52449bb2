import type { Race } from './dragons';

/** The ability that a dragon brings to its army from the centre, the vanguard. */
export interface AvantGarde {
  /** Its texts are `vanguard.<key>.name` and `vanguard.<key>.text`. */
  key: string;
  breed: Race;
  /** The flank whose ally it favours. */
  flank: 'gauche' | 'droit';
}

/** The dragon level from which the ability works. */
export const VANGUARD_LEVEL = 16;

const LIGNES: readonly (readonly [AvantGarde, dragons: string])[] = [
  [{ key: 'warriorsResilience', breed: 'Guerrier', flank: 'gauche' }, 'arrax meleys vaeldra vhagar'],
  [
    { key: 'warriorsZeal', breed: 'Guerrier', flank: 'gauche' },
    'daemoros moondancer shadowrend thunderstrike venator vermax',
  ],
  [
    { key: 'championsBrilliance', breed: 'Champion', flank: 'droit' },
    'arulix feskar kalspire nyrena seasmoke solstryker tessarion vermithor',
  ],
  [{ key: 'championsVigor', breed: 'Champion', flank: 'droit' }, 'bevlorin rhysarion'],
  [
    { key: 'huntersWrath', breed: 'Chasseur', flank: 'droit' },
    'antares caraxes jagadrix shadowsong smoketail tairax',
  ],
  [{ key: 'huntersCunning', breed: 'Chasseur', flank: 'droit' }, 'crimson sheepstealer tashix'],
  [{ key: 'sentinelsPresence', breed: 'Sentinelle', flank: 'gauche' }, 'dawnseeker malachite shimmer'],
  [
    { key: 'sentinelsWit', breed: 'Sentinelle', flank: 'gauche' },
    'starshower sunfyre syrax velar vesper zivern',
  ],
];

export const VANGUARDS: readonly AvantGarde[] = LIGNES.map(([avantGarde]) => avantGarde);

const PAR_DRAGON = new Map(
  LIGNES.flatMap(([avantGarde, dragons]) => dragons.split(' ').map((id) => [id, avantGarde] as const)),
);

export const vanguardOf = (id: string): AvantGarde | null => PAR_DRAGON.get(id) ?? null;
