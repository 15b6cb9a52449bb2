/** In the order in which they show. Their names and blurbs are the catalogues' `blog.cat.…`. */
export const CATEGORIES = [
  { slug: 'debuter', icon: '🧭', accent: '#7C6A4E' },
  { slug: 'dragons', icon: '', accent: '#A85B2E' },
  { slug: 'combat', icon: '⚔️', accent: '#B23A2E' },
  { slug: 'armees', icon: '🛡️', accent: '#6E763F' },
  { slug: 'progression', icon: '⭐', accent: '#B0832F' },
  { slug: 'recherches', icon: '🔬', accent: '#4E7A6A' },
  { slug: 'economie', icon: '💰', accent: '#4E7A52' },
  { slug: 'recompenses', icon: '🎁', accent: '#7E6488' },
  { slug: 'saisons', icon: '🗓️', accent: '#5C6396' },
  { slug: 'carte', icon: '🗺️', accent: '#8A5C3A' },
  { slug: 'astuces', icon: '💡', accent: '#B5852A' },
  { slug: 'boutique', icon: '🛒', accent: '#3F767C' },
] as const;

/**
 * Drawn from the literal entries, so `slug` is a union of the exact strings above and grows with
 * the table.
 */
export type CategorieSavoir = (typeof CATEGORIES)[number];

/**
 * Takes any string, as slugs arrive from the route, and gives undefined for one that is not in the
 * table, which callers have to handle.
 */
export const catMeta = (slug: string) => CATEGORIES.find((categorie) => categorie.slug === slug);
