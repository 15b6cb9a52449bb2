import type * as telephone from './vibrer';

/** A browser stays quiet: it would buzz the whole phone, or complain. */
export const vibrer: typeof telephone.vibrer = () => {};
