/** How far `y` has come from `debut` to `fin`, between 0 and 1. */
function part(y: number, debut: number, fin: number): number {
  'worklet';
  return Math.min(1, Math.max(0, (y - debut) / (fin - debut)));
}

/**
 * What a header shows when its page has scrolled to `y`: the opacity of its background and of its compact
 * title, how far that title still has to rise, and how much the page's large title is stretched.
 */
export function replier(y: number, seuil: number) {
  'worklet';
  const titre = part(y, seuil, seuil + 22);
  return {
    fond: part(y, 0, 28),
    titre,
    montee: 6 * (1 - titre),
    etirement: 1.07 - 0.07 * part(y, -90, 0),
  };
}
