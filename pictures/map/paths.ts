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

const tiles = (level: number, columns: number, rows: number) =>
  Array.from(
    { length: columns * rows },
    (_, i) => `carte/tiles/${level}/${i % columns}_${Math.floor(i / columns)}.webp`,
  );

const REIGN_FILES = ['pois_a', 'pois_b', 'pois_c', 'regions', 'econ'] as const;
const folderOf = (map: number) => (map === 3 ? 'carte' : `carte/r${map}`);

const reign = (map: number) => REIGN_FILES.map((file) => `${folderOf(map)}/${file}.json`);

/** What the map shows when it opens. */
export const OPENING_PATHS = [
  'carte/kingdoms.json',
  'carte/names.json',
  'carte/icons/icons.json',
  ...reign(3),
  ...tiles(0, 3, 4),
];

/** In the order in which a player comes to need them. */
export const MAP_PATHS = [
  ...OPENING_PATHS,
  ...ICON_KEYS.map((key) => `carte/icons/${key}.webp`),
  ...reign(1),
  ...reign(2),
  ...MAPS.flatMap((map) => [`regne${map}.json`, `regne${map}.png`, `lieux${map}.json`]).map(
    (file) => `serveurs/${file}`,
  ),
  ...tiles(1, 5, 7),
  ...tiles(2, 9, 13),
  'carte/ocean_tile.webp',
];

export const SEASON_PATHS = DISTANTS.saison4.map((file) => `saison4/${file}`);
