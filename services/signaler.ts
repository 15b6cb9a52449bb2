/** A deployment's database can't be reached. It says so itself: once, however many ask meanwhile. */
export class BaseAbsente extends Error {}

/** Reports what nobody expected. */
export function signaler(erreur: unknown) {
  if (!(erreur instanceof BaseAbsente)) console.error(erreur);
}
