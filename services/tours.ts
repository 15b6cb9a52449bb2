import { AsyncLocalStorage } from 'node:async_hooks';
import { randomUUID } from 'node:crypto';
import { patienter } from '@/core/delai';
import type { Base, Sql } from './base';

/** For whom the present work is done: an account or a guest's address, until they have their answer or leave. */
export const appelant = new AsyncLocalStorage<{ qui: string; depart: AbortSignal }>();

/** Of work that nobody can leave. */
export const RESTE = new AbortController().signal;

/** Counts what each has taken lately of something that all share, in milliseconds: after `miTemps` it counts half. */
export function creerParts(miTemps: number) {
  const parts = new Map<string, number>();
  let divisees = performance.now();

  function de(qui: string) {
    for (; performance.now() > divisees + miTemps; divisees += miTemps)
      for (const [chacun, part] of parts)
        if (part > 1) parts.set(chacun, part / 2);
        else parts.delete(chacun);
    return parts.get(qui) ?? 0;
  }

  return {
    de,
    prendre(qui: string, part: number) {
      parts.set(qui, de(qui) + part);
    },
  };
}

/** Who has some kind of work under way: an account counts once for each piece. */
export function creerEnCours() {
  const comptes: string[] = [];
  return {
    nombre: (compte: string) => comptes.filter((autre) => autre === compte).length,
    async pendant<T>(compte: string, travail: () => Promise<T>) {
      comptes.push(compte);
      try {
        return await travail();
      } finally {
        comptes.splice(comptes.indexOf(compte), 1);
      }
    },
  };
}

/** In milliseconds, what somebody takes who uses the app, and how soon it is forgotten. */
const PEU = 300;
const MI_TEMPS = 5000;
/**
 * What holds everybody is remembered for longer: whoever asks for it now and then would always be a newcomer, and so would
 * ten whose turns come seconds apart. Where several have a place, it takes more to hold the others.
 */
const LONG = 50;
const LONG_A_PLUSIEURS = 200;
const MI_TEMPS_LONG = 60_000;
/** In milliseconds, what anybody may hold everybody in a minute: a leader who writes to three hundred members does. */
const LONG_PERMIS = 500;
/** What a millisecond counts beside one spent waiting, up to `PEU` and beyond it. */
const POIDS = 5;
const POIDS_AU_DELA = 100;

/** What each has taken lately of something that has so many places, and apart from it what was long. */
function creerPrises(places: number) {
  const long = places > 1 ? LONG_A_PLUSIEURS : LONG;
  const temps = creerParts(MI_TEMPS);
  const longs = creerParts(MI_TEMPS_LONG);
  return {
    temps,
    longs,
    prendre(qui: string, duree: number) {
      temps.prendre(qui, duree);
      if (duree > long) longs.prendre(qui, duree - long);
    },
  };
}

type Place = { depuis: number; entrer: () => void };

/**
 * Those who wait for their turn at something. Whoever has taken least of it lately, and waited longest, is next. With `parAge`
 * every second turn is that of whoever has waited longest, whatever they have taken.
 */
export function creerAttente(places = 1, parAge = false) {
  const { temps, longs, prendre } = creerPrises(places);
  const files = new Map<string, Place[]>();
  let tours = 0;
  // With less, hundreds who wait would keep a newcomer out. With more for little, newcomers would always pass
  const rang = ([qui, [premiere]]: [string, Place[]]) => {
    const pris = temps.de(qui);
    const deTrop = Math.max(pris - PEU, 0) + Math.max(longs.de(qui) - LONG_PERMIS, 0);
    return (premiere?.depuis ?? 0) + POIDS * pris + POIDS_AU_DELA * deTrop;
  };
  const age = ([, [premiere]]: [string, Place[]]) => premiere?.depuis ?? 0;

  return {
    /** Whoever leaves (`depart`) waits no longer. */
    async attendre(qui: string, depart = RESTE) {
      const { tour, entrer } = patienter(depart, () => {
        file.splice(file.indexOf(place), 1);
        if (file.length === 0) files.delete(qui);
      });
      const place = { depuis: performance.now(), entrer };
      const file = files.get(qui) ?? [];
      file.push(place);
      files.set(qui, file);
      return tour;
    },
    /** Lets the next one in of those who may, and tells who that is. */
    servir(admis = (_qui: string) => true) {
      const [premiere, ...autres] = [...files].filter(([qui]) => admis(qui));
      if (!premiere) return undefined;
      const ordre = parAge && tours++ % 2 === 1 ? age : rang;
      const [qui, file] = autres.reduce((a, b) => (ordre(b) < ordre(a) ? b : a), premiere);
      file.shift()?.entrer();
      // Until now the next one has waited for its own caller, not for others
      if (file[0]) file[0].depuis = performance.now();
      else files.delete(qui);
      return qui;
    },
    prendre,
  };
}

/** In milliseconds. */
const LONGUE = 3;
/** After a statement of half a minute, nobody gains by another ten seconds. */
const REPOS_MAXIMAL = 1000;

/**
 * Goes on after a piece of work that took so long. The process takes in one connection between two pieces, so a long one
 * leaves it a third of its time.
 */
export function souffler(duree: number, suite: () => void) {
  if (duree < LONGUE) setImmediate(suite);
  else setTimeout(suite, Math.min(duree / 3, REPOS_MAXIMAL));
}

/** Tells how long a piece of work has paused: what others did meanwhile isn't its own. */
type Ceder = (duree: number) => void;

/** The embedded database answers at once: a transaction of a thousand statements would be a single piece of work. */
function parMorceaux(sql: Sql, ceder: Ceder): Sql {
  let debut = performance.now();
  return {
    async query(requete, valeurs) {
      if (performance.now() > debut + LONGUE) {
        const pause = performance.now();
        await new Promise<void>((suite) => setImmediate(suite));
        debut = performance.now();
        ceder(debut - pause);
      }
      return sql.query(requete, valeurs);
    },
  };
}

/** Ends a read between two statements once nobody waits for it any more. */
const jusquAu = (depart: AbortSignal, sql: Sql): Sql => ({
  query(requete, valeurs) {
    depart.throwIfAborted();
    return sql.query(requete, valeurs);
  },
});

/** In milliseconds. */
const BEAUCOUP = 1000;

/**
 * Places for so many pieces of work at a time. Whoever has taken least comes next, and those who have taken much lately share
 * half of the places, or the others would wait for many slow things to end. `liberer` may keep a place free for a while.
 */
export function creerPlaces(
  nombre: number,
  liberer: (duree: number, suite: () => void) => void,
  parAge = false,
) {
  const attente = creerAttente(nombre, parAge);
  const { temps, longs, prendre } = creerPrises(nombre);
  /** Who has a place now. */
  const dedans: string[] = [];
  const avide = (qui: string) => temps.de(qui) + longs.de(qui) > BEAUCOUP;
  const admis = (qui: string) => !avide(qui) || dedans.filter(avide).length < nombre / 2;

  function avancer() {
    while (dedans.length < nombre) {
      const qui = attente.servir(admis);
      if (qui === undefined) return;
      dedans.push(qui);
    }
  }

  return async <T>(qui: string, travail: (ceder: Ceder) => Promise<T>, depart?: AbortSignal): Promise<T> => {
    const tour = attente.attendre(qui, depart);
    avancer();
    await tour;
    let entree = performance.now();
    try {
      return await travail((duree) => {
        entree += duree;
      });
    } finally {
      const duree = performance.now() - entree;
      prendre(qui, duree);
      // On a busy machine most of it went by while the others who have a place were served
      attente.prendre(qui, duree / dedans.length);
      liberer(duree, () => {
        dedans.splice(dedans.indexOf(qui), 1);
        avancer();
      });
    }
  };
}

/**
 * A database does only so many things at a time, the embedded one a single one, and the process nothing else meanwhile.
 * So callers take turns, and the process receives and sends what is waiting in between.
 */
export function chacunSonTour(base: Base, places = 1): Base {
  // Another machine's work leaves this process free
  const occuper = creerPlaces(places, places > 1 ? (_, suite) => suite() : souffler);
  // The services' own rounds never come last: other processes would take their work for abandoned
  const passer = <T>(travail: (ceder: Ceder) => Promise<T>, depart?: AbortSignal) =>
    occuper(appelant.getStore()?.qui ?? randomUUID(), travail, depart);

  return {
    query: (requete, valeurs) => passer(() => base.query(requete, valeurs)),
    transaction(travail, genre) {
      // What has been written arrives, also from somebody who has left meanwhile. Nobody reads what they asked for
      const depart = (genre && appelant.getStore()?.depart) ?? RESTE;
      return passer((ceder) => {
        const tenir = (sql: Sql) => travail(jusquAu(depart, places > 1 ? sql : parMorceaux(sql, ceder)));
        return base.transaction(tenir, genre);
      }, depart);
    },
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
  // The embedded database reads at once: without a pause, whoever comes next has their turn only after that
  const pause = () => new Promise<void>((suite) => setTimeout(suite, LONGUE));
  lectures.suivante ??= Promise.allSettled([lectures.enCours])
    .then(pause)
    .then(() => {
      lectures.enCours = lectures.suivante;
      lectures.suivante = undefined;
      // For nobody in particular: all would wait as long as whoever asked first, who may have taken much
      return appelant.run({ qui: randomUUID(), depart: RESTE }, lire);
    });
  return lectures.suivante as Promise<T>;
}
