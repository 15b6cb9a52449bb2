import { AsyncLocalStorage } from 'node:async_hooks';
import type { Base } from './base';

/** For whom the present work is done: an account or a guest's address, until they have their answer or leave. */
export const appelant = new AsyncLocalStorage<{ qui: string; depart: AbortSignal }>();

/** Counts what each has taken lately of something that all share, in milliseconds: after `miTemps` it counts half. */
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
    /** The lowest is next. Time spent waiting counts as much as time taken, or fresh callers would always pass. */
    rang: (qui: Q, depuis: number) => depuis + de(qui),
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

type Place = { qui: string | undefined; depuis: number; entrer: () => void };

/**
 * A database does only so many things at a time, the embedded one a single one, and the process nothing else meanwhile.
 * So whoever has waited longest and taken least of its time lately comes next, and the process receives and sends what is
 * waiting in between.
 */
export function chacunSonTour(base: Base, places = 1): Base {
  const temps = creerParts<string | undefined>(MI_TEMPS);
  const attente = new Set<Place>();
  const rang = ({ qui, depuis }: Place) => temps.rang(qui, depuis);
  let libres = places;

  function avancer() {
    libres++;
    const [premier, ...autres] = attente;
    if (!premier) return;
    const suivant = autres.reduce((a, b) => (rang(b) < rang(a) ? b : a), premier);
    attente.delete(suivant);
    libres--;
    suivant.entrer();
  }

  async function passer<T>(travail: () => Promise<T>) {
    const qui = appelant.getStore()?.qui;
    const debut = performance.now();
    if (libres > 0) libres--;
    else await new Promise<void>((entrer) => attente.add({ qui, depuis: debut, entrer }));
    const entree = performance.now();
    try {
      return await travail();
    } finally {
      const duree = performance.now() - entree;
      temps.prendre(qui, duree);
      // Another machine's work leaves this process free
      if (places > 1) avancer();
      else souffler(duree, avancer);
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
