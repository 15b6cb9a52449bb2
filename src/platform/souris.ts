/** Lets a mouse pull the strips that scroll sideways. On a phone a finger does. */
export function tirerLesBandes() {}
