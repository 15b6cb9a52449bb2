export const REIGNS = [1, 2, 3] as const;
export const RARITIES = ['rare', 'epic', 'legendary'] as const;
export const KINDS = ['standard', 'premium'] as const;

export type Reign = (typeof REIGNS)[number];
type Rarity = (typeof RARITIES)[number];
export type Kind = (typeof KINDS)[number];
export type ParRarete<T = number> = Partial<Record<Rarity, T>>;

export type EmplacementCoffre = {
  /** "sides" stands for rewards 1 and 3: two draws from the same table. */
  slot: 'sides' | 'middle' | 'single';
  /** The share of each rarity in one draw, in percent. */
  rarity: ParRarete;
  /** The chance of one given dragon in one draw, in percent, rounded as the game shows it. */
  perDragon: ParRarete;
  count: ParRarete;
  /** How many times more often a featured dragon drops. */
  boost: ParRarete;
  /** Absent from the event chest, whose dragons change every week. */
  dragons?: ParRarete<readonly string[]>;
};

export type Coffre = {
  slots: readonly EmplacementCoffre[];
  /** After how many pulls an elite lot is guaranteed. */
  pity: { epic: number; legendary: number };
};

const ids = (liste: string) => liste.split(' ');

const DE_DEPART = {
  rare: ids(
    'antares arrax arulix bevlorin dawnseeker jagadrix nyrena shadowrend shimmer solstryker thunderstrike vesper',
  ),
  epic: ids('daemoros feskar rhysarion shadowsong tairax tashix tessarion vaeldra velar vermax zivern'),
  legendary: ids(
    'caraxes crimson kalspire malachite moondancer seasmoke sheepstealer sunfyre syrax venator vhagar',
  ),
};

const ARRIVEES: Record<Reign, ParRarete<string[]>> = {
  1: {},
  2: { epic: ['starshower'], legendary: ['vermithor'] },
  3: { epic: ['smoketail'], legendary: ['meleys'] },
};

const PARTS: Record<EmplacementCoffre['slot'], ParRarete> = {
  sides: { rare: 90, epic: 10 },
  middle: { rare: 65, epic: 25, legendary: 10 },
  single: { epic: 75, legendary: 25 },
};

function coffresDu(
  reign: Reign,
  chances: Record<EmplacementCoffre['slot'], ParRarete>,
): Record<Kind, Coffre> {
  function emplacement(slot: EmplacementCoffre['slot']): EmplacementCoffre {
    const dragons: ParRarete<string[]> = {};
    const count: ParRarete = {};
    for (const rarete of RARITIES.filter((presente) => PARTS[slot][presente])) {
      const arrives = REIGNS.slice(0, reign).flatMap((passe) => ARRIVEES[passe][rarete] ?? []);
      dragons[rarete] = [...DE_DEPART[rarete], ...arrives].sort();
      count[rarete] = dragons[rarete].length;
    }
    return { slot, rarity: PARTS[slot], perDragon: chances[slot], count, boost: {}, dragons };
  }
  return {
    standard: { slots: [emplacement('sides'), emplacement('middle')], pity: { epic: 130, legendary: 250 } },
    premium: { slots: [emplacement('single')], pity: { epic: 20, legendary: 50 } },
  };
}

const nouveauxDu = (reign: Reign) => Object.values(ARRIVEES[reign]).flat().sort();

type Coffres = {
  /** The day on which the game showed these odds. */
  releve: string;
  reigns: Record<Reign, Record<Kind, Coffre>>;
  event: Coffre;
  addedByReign: Record<Reign, readonly string[]>;
};

export const COFFRES: Coffres = {
  releve: '2026-10-04',
  reigns: {
    1: coffresDu(1, {
      sides: { rare: 7.5, epic: 0.91 },
      middle: { rare: 5.42, epic: 2.27, legendary: 0.91 },
      single: { epic: 6.82, legendary: 2.27 },
    }),
    2: coffresDu(2, {
      sides: { rare: 7.5, epic: 0.83 },
      middle: { rare: 5.42, epic: 2.08, legendary: 0.83 },
      single: { epic: 6.25, legendary: 2.08 },
    }),
    3: coffresDu(3, {
      sides: { rare: 7.5, epic: 0.77 },
      middle: { rare: 5.42, epic: 1.92, legendary: 0.77 },
      single: { epic: 5.77, legendary: 1.92 },
    }),
  },
  event: {
    slots: [
      {
        slot: 'sides',
        rarity: PARTS.sides,
        perDragon: { rare: 11.25, epic: 1.25 },
        count: { rare: 8, epic: 8 },
        boost: {},
      },
      {
        slot: 'middle',
        rarity: PARTS.middle,
        // of a dragon that isn't featured
        perDragon: { rare: 8.12, epic: 1.79, legendary: 0.71 },
        count: { rare: 8, epic: 8, legendary: 8 },
        boost: { epic: 7, legendary: 7 },
      },
    ],
    pity: { epic: 130, legendary: 250 },
  },
  addedByReign: { 1: nouveauxDu(1), 2: nouveauxDu(2), 3: nouveauxDu(3) },
};

export const chestOf = (reign: Reign, kind: Kind): Coffre => COFFRES.reigns[reign][kind];

export const milieuDe = ({ slots }: Coffre) => slots.find(({ slot }) => slot === 'middle');

/** The dragons that a chest can give. */
export const poolOf = ({ slots }: Coffre): Set<string> =>
  new Set(slots.flatMap(({ dragons = {} }) => Object.values(dragons).flat()));

/** The chance, from 0 to 1, that one opening gives at least one shard of a dragon. */
export function dragonOdds({ slots }: Coffre, id: string): number {
  let manque = 1;
  for (const { slot, dragons, perDragon } of slots) {
    const rarete = RARITIES.find((candidate) => dragons?.[candidate]?.includes(id));
    const chance = rarete ? (perDragon[rarete] ?? 0) / 100 : 0;
    manque *= (1 - chance) ** (slot === 'sides' ? 2 : 1);
  }
  return 1 - manque;
}
