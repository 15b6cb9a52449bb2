import { AsyncLocalStorage } from 'node:async_hooks';
import type { Base } from './base';

/** For whom the present work is done: an account, or a guest's address. */
export const appelant = new AsyncLocalStorage<string>();

/** Counts what each has taken lately of something that all share: after `miTemps` milliseconds it counts half. */
export function creerParts<Q>(miTemps: number) {
  const parts = new Map<Q, number>();
  let divisees = performance.now();

  function vieillir() {
    for (; performance.now() > divisees + miTemps; divisees += miTemps)
      for (const [qui, part] of parts)
        if (part > 1) parts.set(qui, part / 2);
        else parts.delete(qui);
  }
  const de = (qui: Q) => parts.get(qui) ?? 0;

  return {
    de,
    prendre(qui: Q, part: number) {
      vieillir();
      parts.set(qui, de(qui) + part);
    },
  };
}

const MI_TEMPS = 5000;

/** In milliseconds too: longer work leaves a third of its time to the process, which takes in one connection at a time. */
const LONGUE = 10;

/**
 * The embedded database does one thing at a time, and the process nothing else meanwhile. So whoever has taken least of
 * its time lately comes next, and between two turns the process receives and sends what is waiting.
 */
export function chacunSonTour(base: Base): Base {
  const temps = creerParts<string | undefined>(MI_TEMPS);
  const attente: { qui: string | undefined; entrer: () => void }[] = [];
  let occupee = false;

  function avancer() {
    occupee = attente.length > 0;
    if (!occupee) return;
    const suivant = attente.reduce((a, b) => (temps.de(b.qui) < temps.de(a.qui) ? b : a));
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
      temps.prendre(qui, duree);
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
