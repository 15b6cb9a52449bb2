/** A browser misses no link: it is the page's address. */
export const prendreLienManque = (): string | null => null;
