/**
 * The order and names of a server's tabs.
 */
export const ONGLETS = ['plans', 'carte', 'alliance', 'avis'] as const;

/**
 * Derived from the list, so a new tab won't compile without its emoji.
 */
export type Onglet = (typeof ONGLETS)[number];

export const EMOJI_ONGLET: Record<Onglet, string> = { plans: '⚔️', carte: '🗺️', alliance: '🏰', avis: '💬' };
