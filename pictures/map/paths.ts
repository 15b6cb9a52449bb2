// Which files the site has about the kingdom. Nothing is made here, so anyone may import it.
import { DISTANTS } from '@/game/distants';

export const MAPS = [1, 2, 3];

export const ICON_KEYS = [
  'Capital',
  'SOP_Level_01',
  'SOP_Level_02',
  'SOP_Level_03',
  'SOP_Level_04',
  'SOP_Level_05',
  'Stronghold',
  'Town',
  'DragonlordSanctum',
  'Harbor',
  'CrossingDock',
  'CrossingBridge',
  'CrossingTunnel',
  'Ruin',
] as const;
export type IconKey = (typeof ICON_KEYS)[number];

/** Columns and rows of each level of tiles, the coarsest first. */
const GRIDS = [
  [3, 4],
  [5, 7],
  [9, 13],
] as const;

const tiles = GRIDS.flatMap(([columns, rows], level) =>
  Array.from(
    { length: columns * rows },
    (_, i) => `carte/tiles/${level}/${i % columns}_${Math.floor(i / columns)}.webp`,
  ),
);

export const REIGN_FILES = ['pois_a', 'pois_b', 'pois_c', 'regions', 'econ'] as const;
export const folderOf = (map: number) => (map === 3 ? 'carte' : `carte/r${map}`);

/** In the order in which a player comes to need them. */
export const MAP_PATHS = [
  'carte/kingdoms.json',
  'carte/names.json',
  'carte/icons/icons.json',
  ...[3, 1, 2].flatMap((map) => [
    ...REIGN_FILES.map((file) => `${folderOf(map)}/${file}.json`),
    `serveurs/regne${map}.json`,
    `serveurs/regne${map}.png`,
    `serveurs/lieux${map}.json`,
  ]),
  ...ICON_KEYS.map((key) => `carte/icons/${key}.webp`),
  ...tiles,
  'carte/ocean_tile.webp',
];

export const SEASON_PATHS = DISTANTS.saison4.map((file) => `saison4/${file}`);
