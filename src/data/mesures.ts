/*
 * Turns a table of measured results into one record per dragon, ranked from best to worst. Each
 * row of `LIGNES` gives the id, note, best score, trio and troop; when the module loads, `MESURES`
 * splits the trio at its spaces and derives the tier from the note with `tierOf`. Nothing sorts
 * the rows, so the order in which they are written is the rank. `METHODE` states the conditions
 * behind these numbers, so new rows from another run need a new `METHODE` too.
 */
import { type Tier, tierOf } from './tiers';
import type { CodeTroupe } from './troupes';

/** The conditions in which the engine played every trio of dragons. */
export interface MethodeMesure {
  /** Of every dragon. */
  level: number;
  stars: number;
  /**
   * One for every two stars: 6 stars give 6 / 2 = 3.
   */
  habits: number;
  /** The model whose battles were played. */
  objective: string;
  /**
   * Every choice of three among the 38 rows of `LIGNES`: 38 × 37 × 36 / 6 = 8436. A 39th dragon
   * would make it 9139.
   */
  trios: number;
  /** An ISO day. */
  generated: string;
  /** The method in French words. */
  mesure: string;
  /** Habits are unlocked by stars. */
  debloquees: boolean;
}

export const METHODE: Readonly<MethodeMesure> = {
  level: 40,
  stars: 6,
  habits: 3,
  objective: 'brasier',
  trios: 8436,
  generated: '2026-11-02',
  mesure:
    'Note = place moyenne en troisième dragon, sur toutes les paires ; chaque trio jugé sur un seul engagement (troupes détruites + troupes gardées) contre 36 armées de référence et la bête ; habitudes débloquées par étoiles, une toutes les 2★, donc 3 à 6★ ; refait le 02/11/2026',
  debloquees: true,
};

export interface MesureDragon {
  /**
   * Unique in the list, and the name by which `bestTrio` refers to a dragon.
   */
  id: string;
  /** The dragon's mean place as third member of a trio, from 0 (worst) to 1 (best). */
  note: number;
  /**
   * Derived from `note`: rhysarion's 0.6223 just reaches the limit of 0.62 and gives A,
   * sheepstealer's 0.6109 gives B.
   */
  tier: Tier;
  /** Score of its best trio. */
  best: number;
  /** Left flank, centre, right flank. */
  bestTrio: readonly string[];
  /**
   * An engine name, which `TROUPE_SITE` turns into the app's: Range becomes arc.
   */
  bestTroop: CodeTroupe;
}

/**
 * `MESURES` reads these by position. Note and best are both plain numbers, so the type checker
 * can't notice a swap. The trio needs single spaces, as a double one would give `split(' ')` an
 * empty member.
 */
type Ligne = readonly [id: string, note: number, best: number, bestTrio: string, bestTroop: CodeTroupe];

/**
 * Rows stand by falling note, without ties, so a changed note may have to move its row. Dragons
 * with the same best trio repeat its score: kalspire, vermithor and malachite all have 14.4494.
 */
const LIGNES: readonly Ligne[] = [
  ['kalspire', 0.961, 14.4494, 'malachite kalspire vermithor', 'Shield'],
  ['vermithor', 0.943, 14.4494, 'malachite kalspire vermithor', 'Shield'],
  ['caraxes', 0.9341, 13.3662, 'malachite kalspire caraxes', 'Cavalry'],
  ['meleys', 0.9213, 14.2825, 'kalspire meleys malachite', 'Cavalry'],
  ['malachite', 0.8758, 14.4494, 'malachite kalspire vermithor', 'Shield'],
  ['moondancer', 0.8485, 14.3127, 'malachite kalspire moondancer', 'Shield'],
  ['venator', 0.842, 14.1741, 'malachite vhagar venator', 'Shield'],
  ['sunfyre', 0.821, 14.1621, 'sunfyre kalspire malachite', 'Cavalry'],
  ['vhagar', 0.8033, 14.1741, 'malachite vhagar venator', 'Shield'],
  ['syrax', 0.7741, 14.1304, 'syrax kalspire vermithor', 'Shield'],
  ['crimson', 0.7221, 14.116, 'malachite crimson moondancer', 'Range'],
  ['daemoros', 0.7081, 13.1531, 'malachite meleys daemoros', 'Range'],
  ['seasmoke', 0.7005, 13.1758, 'malachite kalspire seasmoke', 'Cavalry'],
  ['zivern', 0.6269, 12.9635, 'zivern vhagar moondancer', 'Range'],
  ['rhysarion', 0.6223, 13.2016, 'malachite kalspire rhysarion', 'Shield'],
  ['sheepstealer', 0.6109, 13.0669, 'malachite sheepstealer moondancer', 'Range'],
  ['velar', 0.5288, 13.0659, 'malachite kalspire velar', 'Shield'],
  ['tairax', 0.5284, 12.0861, 'caraxes malachite tairax', 'Cavalry'],
  ['tessarion', 0.524, 12.2639, 'caraxes malachite tessarion', 'Cavalry'],
  ['starshower', 0.5188, 12.8855, 'starshower moondancer malachite', 'Shield'],
  ['vaeldra', 0.4582, 12.1369, 'vermithor vaeldra malachite', 'Shield'],
  ['shadowsong', 0.414, 11.9287, 'malachite meleys shadowsong', 'Cavalry'],
  ['vermax', 0.401, 12.7689, 'malachite meleys vermax', 'Cavalry'],
  ['feskar', 0.3683, 12.1902, 'malachite feskar kalspire', 'Cavalry'],
  ['smoketail', 0.3557, 11.8785, 'malachite meleys smoketail', 'Cavalry'],
  ['thunderstrike', 0.3431, 11.9595, 'malachite kalspire thunderstrike', 'Cavalry'],
  ['tashix', 0.3009, 11.8782, 'tashix vermithor kalspire', 'Shield'],
  ['arulix', 0.2998, 12.1409, 'malachite arulix kalspire', 'Cavalry'],
  ['shimmer', 0.2268, 11.9616, 'malachite kalspire shimmer', 'Cavalry'],
  ['dawnseeker', 0.2058, 11.9223, 'dawnseeker moondancer malachite', 'Shield'],
  ['nyrena', 0.1842, 11.4053, 'meleys nyrena malachite', 'Cavalry'],
  ['shadowrend', 0.1596, 11.8759, 'malachite kalspire shadowrend', 'Shield'],
  ['vesper', 0.1386, 11.5834, 'vesper moondancer malachite', 'Shield'],
  ['solstryker', 0.1195, 11.5766, 'malachite solstryker kalspire', 'Cavalry'],
  ['arrax', 0.0771, 11.4668, 'kalspire meleys arrax', 'Cavalry'],
  ['bevlorin', 0.0703, 11.5303, 'kalspire meleys bevlorin', 'Cavalry'],
  ['jagadrix', 0.0542, 11.2984, 'malachite meleys jagadrix', 'Cavalry'],
  ['antares', 0.0081, 10.615, 'antares kalspire caraxes', 'Cavalry'],
];

/** Best first: a dragon's place in the list is its rank. */
export const MESURES: readonly MesureDragon[] = LIGNES.map(([id, note, best, trio, bestTroop]) => ({
  id,
  note,
  tier: tierOf(note),
  best,
  bestTrio: trio.split(' '),
  bestTroop,
}));
