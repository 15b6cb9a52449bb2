/** A web build calls the origin that serves it. */
export const ORIGINE = location.origin;
