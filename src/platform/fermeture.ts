/** A browser's window asks before it closes while `retenir` says so. A phone closes the app as it likes. */
export const surFermeture = (_retenir: () => boolean) => () => {};
