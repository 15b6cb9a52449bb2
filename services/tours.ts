import { AsyncLocalStorage } from 'node:async_hooks';
import type { Base } from './base';

/** For whom the present work is done: an account, or a guest's address. */
export const appelant = new AsyncLocalStorage<string>();

/** In milliseconds: what a caller has taken of the database's time counts half after so long. */
const MI_TEMPS = 5000;

/** In milliseconds too: longer work leaves a third of its time to the process, which takes in one connection at a time. */
const LONGUE = 10;

/**
 * The embedded database does one thing at a time, and the process nothing else meanwhile. So whoever has taken least of
 * its time lately comes next, and between two turns the process receives and sends what is waiting.
 */
export function chacunSonTour(base: Base): Base {
  const temps = new Map<string | undefined, number>();
  const attente: { qui: string | undefined; entrer: () => void }[] = [];
  let occupee = false;
  let divises = 0;
  const pris = (qui: string | undefined) => temps.get(qui) ?? 0;

  function avancer() {
    if (performance.now() > divises + MI_TEMPS) {
      divises = performance.now();
      for (const [qui, duree] of temps)
        if (duree > 1) temps.set(qui, duree / 2);
        else temps.delete(qui);
    }
    occupee = attente.length > 0;
    if (!occupee) return;
    const suivant = attente.reduce((a, b) => (pris(b.qui) < pris(a.qui) ? b : a));
    attente.splice(attente.indexOf(suivant), 1);
    suivant.entrer();
  }

  async function passer<T>(travail: () => Promise<T>) {
    const qui = appelant.getStore();
    if (occupee) await new Promise<void>((entrer) => attente.push({ qui, entrer }));
    occupee = true;
    const debut = performance.now();
    try {
      return await travail();
    } finally {
      const duree = performance.now() - debut;
      temps.set(qui, pris(qui) + duree);
      if (duree < LONGUE) setImmediate(avancer);
      else setTimeout(avancer, duree / 3);
    }
  }

  return {
    query: (requete, valeurs) => passer(() => base.query(requete, valeurs)),
    transaction: (travail) => passer(() => base.transaction(travail)),
    close: () => base.close(),
  };
}
