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

/** In milliseconds. */
const LONGUE = 3;

/**
 * Goes on after a piece of work that took so long. The process takes in one connection between two pieces, so a long one
 * leaves it a third of its time.
 */
export function souffler(duree: number, suite: () => void) {
  if (duree < LONGUE) setImmediate(suite);
  else setTimeout(suite, duree / 3);
}

const MI_TEMPS = 5000;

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
      souffler(duree, avancer);
    }
  }

  return {
    query: (requete, valeurs) => passer(() => base.query(requete, valeurs)),
    transaction: (travail) => passer(() => base.transaction(travail)),
    close: () => base.close(),
  };
}

const attendues = new WeakMap<object, { enCours?: Promise<unknown>; suivante?: Promise<unknown> }>();

/**
 * One read for all who ask for the same thing while another such read is under way. Theirs begins after that, so that
 * each sees what was written before they asked. `cle` stands for one read.
 */
export function ensemble<T>(cle: object, lire: () => Promise<T>): Promise<T> {
  const lectures = attendues.get(cle) ?? {};
  attendues.set(cle, lectures);
  lectures.suivante ??= Promise.allSettled([lectures.enCours]).then(() => {
    lectures.enCours = lectures.suivante;
    lectures.suivante = undefined;
    return lire();
  });
  return lectures.suivante as Promise<T>;
}
