import type { Point } from './plane';

/** In every reign, and in this order the territories 1 to 11. */
export const CAPITALS: Readonly<Record<string, Point>> = {
  winterfell: [238, 230],
  theeyrie: [334, 410],
  pyke: [150, 424],
  riverrun: [230, 455],
  harrenhal: [292, 466],
  dragonstone: [386, 494],
  casterlyrock: [154, 508],
  kingslanding: [322, 532],
  stormsend: [374, 598],
  oldtown: [156, 693],
  sunspear: [408, 741],
};

/** The factions' second starts: seats of the third map only. */
export const SECOND_STARTS: Readonly<Record<string, Point>> = {
  skagos: [396, 112],
  ashenvale: [158, 272],
  widowswatch: [360, 278],
  starfall: [188, 736],
};

/** Where the kingdoms' names stand, in world units. Of two that would overlap, the earlier is shown. */
export const KINGDOMS = [
  { k: 'north', x: 1050, y: 760 },
  { k: 'dorne', x: 1200, y: 2880 },
  { k: 'vale', x: 1440, y: 1450 },
  { k: 'reach', x: 840, y: 2480 },
  { k: 'westerlands', x: 780, y: 2190 },
  { k: 'stormlands', x: 1300, y: 2320 },
  { k: 'crownlands', x: 1330, y: 2060 },
  { k: 'riverlands', x: 1020, y: 1730 },
  { k: 'ironislands', x: 530, y: 1560 },
];
