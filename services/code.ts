import { randomInt } from 'node:crypto';

/** Without I, O, 0 and 1, which a reader takes for one another. */
const SIGNES = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** A code that a player can copy by hand, and nobody can guess. */
export const tirerCode = (longueur: number) =>
  Array.from({ length: longueur }, () => SIGNES[randomInt(SIGNES.length)]).join('');
