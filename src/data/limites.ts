/** How far a dragon can be raised: its level, its stars, and the rank of each habit. */
export const NIVEAU_MAX = 60;
export const ETOILES_MAX = 10;
export const HABITUDE_MAX = 5;

/** The armies that a player can field. */
export const ARMEES_MAX = 5;
/** The dragons that it takes to make one. */
export const DRAGONS_MIN = 3;
