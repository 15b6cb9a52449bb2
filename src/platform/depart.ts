/** The place where a browser starts; a phone's router asks for its own. */
export const depart = (_routeDe: (lien: string) => string): URL | undefined => undefined;
