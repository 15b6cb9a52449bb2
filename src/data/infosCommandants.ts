import { type CleCommandant, RANG_TALENT_MAX, TROOP_BONUS } from './commandants';

export type RareteCommandant = 'common' | 'uncommon' | 'rare' | 'epic' | 'legendary';
export type ObtentionCommandant = 'chapter' | 'events' | 'allianceMarket';
export type TraitCommandant =
  'cunning' | 'dominant' | 'nimble' | 'relentless' | 'ruthless' | 'stalwart' | 'volatile' | 'willful';

export interface ConfigCommandants {
  maxTalentRank: number;
  maxRank: number;
  /** One commander leads each army. */
  slots: number;
  /** Commander ranks, both ends included. */
  rarityByRank: readonly { rarity: RareteCommandant; from: number; to: number }[];
  troopBonus: readonly number[];
  /** Power that a talent adds to the account, by its rank from 1. */
  talentPower: readonly number[];
  /** Price of each rank of a talent, from 1. */
  talentRankCost: readonly number[];
  commanders: Readonly<
    Record<CleCommandant, { traits: readonly TraitCommandant[]; obtain: ObtentionCommandant }>
  >;
  /** The dragons that carry each trait. */
  traits: Readonly<Record<TraitCommandant, readonly string[]>>;
}

export const INFOS: ConfigCommandants = {
  maxTalentRank: RANG_TALENT_MAX,
  maxRank: TROOP_BONUS.length,
  slots: 5,
  rarityByRank: [
    { rarity: 'common', from: 1, to: 14 },
    { rarity: 'uncommon', from: 15, to: 29 },
    { rarity: 'rare', from: 30, to: 39 },
    { rarity: 'epic', from: 40, to: 49 },
    { rarity: 'legendary', from: 50, to: 60 },
  ],
  troopBonus: TROOP_BONUS,
  talentPower: [
    230, 510, 790, 1120, 1530, 2010, 2590, 3270, 4110, 5110, 6310, 7810, 9610, 11710, 14310, 17410, 21210,
    25810, 31410, 38210,
  ],
  talentRankCost: [
    0, 10, 600, 700, 800, 900, 1200, 1400, 1800, 2200, 2800, 3500, 4400, 5600, 7200, 9200, 11700, 15000,
    19200, 24600,
  ],
  commanders: {
    youngrhaenyra: { traits: ['nimble', 'stalwart'], obtain: 'chapter' },
    corlys: { traits: ['cunning', 'relentless'], obtain: 'events' },
    daemon: { traits: ['volatile', 'ruthless'], obtain: 'events' },
    criston: { traits: ['dominant', 'stalwart'], obtain: 'events' },
    youngalicent: { traits: ['willful', 'cunning'], obtain: 'allianceMarket' },
  },
  traits: {
    cunning: ['arulix', 'crimson', 'feskar', 'zivern'],
    dominant: ['nyrena', 'shadowsong', 'vermax', 'vermithor', 'vhagar'],
    nimble: ['dawnseeker', 'seasmoke', 'syrax', 'tashix', 'vesper'],
    relentless: ['arrax', 'kalspire', 'meleys', 'solstryker', 'starshower'],
    ruthless: ['antares', 'sheepstealer', 'smoketail', 'tessarion', 'thunderstrike', 'venator'],
    stalwart: ['bevlorin', 'malachite', 'rhysarion', 'shimmer', 'vaeldra'],
    volatile: ['caraxes', 'shadowrend', 'sunfyre', 'tairax'],
    willful: ['daemoros', 'jagadrix', 'moondancer', 'velar'],
  },
};

export const RARETE_COMMANDANT: Readonly<Record<RareteCommandant, string>> = {
  common: '#7C7566',
  uncommon: '#5E8F3A',
  rare: '#3A7FC8',
  epic: '#9B4FB3',
  legendary: '#B8862F',
};
