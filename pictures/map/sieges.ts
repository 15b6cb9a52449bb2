/** A seat of power: its key in the game's files, its place on the kingdom's plane, its level, its names. */
export type Siege = {
  /**
   * The key that other tables look the seat up by, in lower case without spaces or apostrophes.
   */
  siege: string;
  /**
   * Pixels of the plane below, counted from its upper left corner, so y grows southwards.
   */
  x: number;
  y: number;
  /**
   * From 1 to 5 in the list below, where 5 belongs to the capitals alone.
   */
  niv: number;
  /**
   * Equal to the English name where the list gives no French one.
   */
  fr: string;
  en: string;
};

/** The plane on which the kingdom's territories are drawn: four of the game's own units to a pixel. */
export const LARGEUR = 520;
/**
 * This plane is 520 by 828, one pixel more each way than the 519 by 827 of plane.ts. Seats also
 * stand a little differently here than in seats.ts, as Winterfell does at 236, 232 instead of 238,
 * 230, so positions shouldn't be carried from one to the other.
 */
export const HAUTEUR = 828;

/**
 * The same eleven keys as in seats.ts, and exactly the seats of level 5 below. Keys are parted by
 * single spaces, and a misspelt one would raise no error but simply match no seat.
 */
export const CAPITALES: ReadonlySet<string> = new Set(
  'theeyrie casterlyrock stormsend riverrun kingslanding harrenhal dragonstone winterfell oldtown pyke sunspear'.split(
    ' ',
  ),
);

/**
 * Takes the English name before the French, the reverse of the type's order, so that the French
 * can be left out: Karhold is given once and serves for both. Both are plain strings, so the
 * compiler wouldn't notice a swap. As numbers come from positions in the list, a row put in before
 * Winterfell, the ninth, would make it the tenth and shift all those after it.
 */
const siege = (siege: string, x: number, y: number, niv: number, en: string, fr = en): Siege => ({
  siege,
  x,
  y,
  niv,
  fr,
  en,
});

/** From north to south. A territory's number is its seat's place in this list, from 1: it never changes. */
export const SIEGES: readonly Siege[] = [
  siege('castleblack', 280, 84, 3, 'Castle Black', 'Châteaunoir'),
  siege('eastwatch', 334, 88, 2, 'Eastwatch', 'Fort-Levant'),
  siege('skagos', 392, 112, 4, 'Skagos'),
  siege('bearisland', 142, 150, 2, 'Bear Island', 'Île-aux-Ours'),
  siege('lasthearth', 306, 158, 2, 'Last Hearth', 'Âtre-lès-Confins'),
  siege('karhold', 372, 190, 3, 'Karhold'),
  siege('deepwoodmotte', 178, 194, 2, 'Deepwood Motte', 'Motte-la-Forêt'),
  siege('thedreadfort', 322, 222, 4, 'The Dreadfort', 'Fort-Terreur'),
  siege('winterfell', 236, 232, 5, 'Winterfell'),
  siege('torrhenssquare', 196, 266, 2, "Torrhen's Square", 'Quart Torrhen'),
  siege('widowswatch', 350, 276, 3, "Widow's Watch", 'La Veuve'),
  siege('whiteharbor', 284, 302, 4, 'White Harbor', 'Blancport'),
  siege('barrowton', 204, 308, 2, 'Barrowton', 'Tertre-Bourg'),
  siege('moatcailin', 250, 334, 3, 'Moat Cailin'),
  siege('flintsfinger', 166, 352, 1, "Flint's Finger"),
  siege('heartshome', 346, 380, 2, "Heart's Home", 'Cœur-en-Foyer'),
  siege('thetwins', 236, 396, 4, 'The Twins', 'Les Jumeaux'),
  siege('theeyrie', 332, 412, 5, 'The Eyrie', 'Les Eyrié'),
  siege('runestone', 396, 412, 3, 'Runestone', 'Roches-aux-Runes'),
  siege('seagard', 212, 418, 2, 'Seagard', 'Salvemer'),
  siege('pyke', 150, 422, 5, 'Pyke', 'Pyk'),
  siege('gulltown', 384, 436, 3, 'Gulltown', 'Goëville'),
  siege('riverrun', 230, 456, 5, 'Riverrun', 'Vivesaigues'),
  siege('harrenhal', 290, 462, 5, 'Harrenhal'),
  siege('maidenpool', 332, 470, 2, 'Maidenpool', 'Viergétang'),
  siege('goldentooth', 204, 482, 3, 'Golden Tooth', "La Dent d'Or"),
  siege('dragonstone', 378, 490, 5, 'Dragonstone', 'Peyredragon'),
  siege('driftmark', 362, 506, 4, 'Driftmark', 'Lamarck'),
  siege('casterlyrock', 160, 510, 5, 'Casterly Rock', 'Castral Roc'),
  siege('duskendale', 346, 516, 3, 'Duskendale', 'Sombreval'),
  siege('lannisport', 166, 526, 4, 'Lannisport', 'Port-Lannis'),
  siege('kingslanding', 324, 534, 5, "King's Landing", 'Port-Réal'),
  siege('crakehall', 166, 562, 2, 'Crakehall'),
  siege('tarth', 402, 586, 3, 'Tarth', 'Torth'),
  siege('bitterbridge', 260, 592, 2, 'Bitterbridge', "Pont-l'Amer"),
  siege('stormsend', 370, 602, 5, "Storm's End", 'Accalmie'),
  siege('griffinsroost', 344, 616, 2, "Griffin's Roost", 'La Griffonnière'),
  siege('highgarden', 214, 622, 4, 'Highgarden', 'Hautjardin'),
  siege('blackhaven', 324, 646, 3, 'Blackhaven', 'Havrenoir'),
  siege('hornhill', 196, 666, 2, 'Horn Hill', 'Corcolline'),
  siege('oldtown', 160, 690, 5, 'Oldtown', 'Villevieille'),
  siege('yronwood', 272, 700, 3, 'Yronwood', 'Ferboys'),
  siege('starfall', 192, 730, 3, 'Starfall', 'Les Météores'),
  siege('thearbor', 128, 734, 3, 'The Arbor', 'La Treille'),
  siege('sunspear', 410, 736, 5, 'Sunspear', 'Lancehélion'),
  siege('hellholt', 256, 738, 2, 'Hellholt', 'Denfert'),
];
