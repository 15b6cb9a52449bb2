import { randomUUID } from 'node:crypto';
import { dormir, patienter } from '@/core/delai';
import { somme } from '@/core/somme';
import { appelant, creerAttente, creerParts, creerPlaces, RESTE, souffler } from './tours';

/** What anybody may send, wherever to. A player's whole record takes about a tenth of it. */
export const TAILLE_COMMUNE = 128 * 1024;

/**
 * What one connection or request keeps in memory since `debut`, whatever state it is in. `ceder` ends it. It was last heard
 * of at `entendue`: always for a request that has come whole. Its body had grown to `jalon` bytes then.
 */
type Charge = { octets: number; jalon: number; debut: number; entendue: number; ceder: () => void };

/** In bytes, of all callers together: ten leaders who publish at once, with pictures of 12 MB each, fit in. */
const CHARGE_MAXIMALE = 160e6;

/** In bytes too. Above it, a body of more than `GRANDE` comes on only once there is room again, or after so many ms. */
const CHARGE_PLEINE = 120e6;
const GRANDE = 1e6;
const PATIENCE = 10_000;
const PAUSE = 50;
/** In bytes: a body is heard of each time that it has grown by so much, or drops would keep it alive. */
const PAS = 40e3;
/** In milliseconds: nobody waits for a body that isn't heard of for so long, and later it is the first to go. */
const ARRET = 2000;
const OUBLI = 5000;

/** What somebody keeps since `depuis`. */
type Appelant = { octets: number; depuis: number; charges: Set<Charge> };

const appelants = new Map<string, Appelant>();
let total = 0;

/** In megabytes times seconds, what each has kept lately: ten for half a minute are more than a large upload. */
const tenues = creerParts(60_000);
const tenueDe = ({ octets, depuis }: Appelant, enPlus = 0) =>
  (octets / 1e6) * ((performance.now() - depuis) / 1000 + enPlus);

/** What one takes beside a large body. Those wait for room: when there is too little, it has gone to the rest. */
const resteDe = ({ octets, jalon }: Charge) => octets - (jalon > GRANDE ? jalon : 0);

/**
 * What nobody has heard of for a while gives way, and then the largest of whoever has kept most for longest: nobody else
 * pays for one who sends without end, or reads drop by drop.
 */
function alleger() {
  const oubli = performance.now() - OUBLI;
  for (const { charges } of [...appelants.values()])
    for (const { entendue, ceder } of [...charges])
      if (entendue < oubli && total > 0.9 * CHARGE_MAXIMALE) ceder();
  // Down to somewhat less, and some at a time: thousands of small ones would each cost a search among all
  while (total > 0.9 * CHARGE_MAXIMALE) {
    const parts = Array.from(appelants, ([qui, un]) => ({
      ...un,
      // Those who have just begun differ by what they keep now
      part: tenues.de(qui) + tenueDe(un, 1),
      reste: somme(Array.from(un.charges, resteDe)),
    }));
    const reste = somme(parts.map((un) => un.reste));
    const fautifs =
      reste > CHARGE_MAXIMALE - CHARGE_PLEINE
        ? parts.filter((un) => un.reste >= reste / parts.length)
        : parts;
    const { charges } = fautifs.reduce((a, b) => (b.part > a.part ? b : a));
    const lourdes = [...charges].sort((a, b) => b.octets - a.octets).slice(0, 100);
    for (const { ceder } of lourdes) if (total > 0.9 * CHARGE_MAXIMALE) ceder();
  }
}

/**
 * Whether a body has to wait: until those that have come further are through. Neither one who has stopped counts, nor who
 * has been at it for long, nor what weighs much only since it was read.
 */
function doitAttendre({ octets }: Charge) {
  if (octets <= GRANDE || total <= CHARGE_PLEINE) return false;
  const maintenant = performance.now();
  const enRoute = [...appelants.values()]
    .flatMap(({ charges }) => [...charges])
    .filter(
      ({ debut, entendue, jalon }) =>
        jalon > GRANDE && entendue >= maintenant - ARRET && debut >= maintenant - PATIENCE,
    );
  return (
    somme(enRoute.map((une) => une.octets)) > CHARGE_PLEINE && enRoute.some((une) => une.octets > octets)
  );
}

export type Compte = ReturnType<typeof charger>;

/** Counts memory against a caller: `compter` for what comes, `rendre` when all of it is gone. */
export function charger(qui: string, ceder: () => void) {
  const debut = performance.now();
  const appelant = appelants.get(qui) ?? { octets: 0, depuis: debut, charges: new Set() };
  appelants.set(qui, appelant);
  const peser = (octets: number) => {
    tenues.prendre(qui, tenueDe(appelant));
    appelant.depuis = performance.now();
    charge.octets += octets;
    appelant.octets += octets;
    total += octets;
  };
  const rendre = () => {
    if (!appelant.charges.delete(charge)) return;
    peser(-charge.octets);
    if (appelant.charges.size === 0) appelants.delete(qui);
  };
  const charge: Charge = {
    octets: 0,
    jalon: 0,
    debut,
    // A browser may open a connection a while before it asks
    entendue: debut,
    ceder() {
      rendre();
      ceder();
    },
  };
  appelant.charges.add(charge);
  /** Something has come just now, or is asked for. */
  function entendre() {
    charge.entendue = performance.now();
  }
  let patience = PATIENCE;
  return {
    compter(octets: number) {
      if (!appelant.charges.has(charge)) return;
      peser(octets);
      const complete = charge.entendue === Number.POSITIVE_INFINITY;
      if (!complete && charge.octets > charge.jalon + PAS) {
        charge.jalon = charge.octets;
        entendre();
      }
      if (total > CHARGE_MAXIMALE) alleger();
    },
    entendre,
    /** All that was to come is there. */
    completer() {
      charge.entendue = Number.POSITIVE_INFINITY;
    },
    /** Ten leaders who publish at once all arrive: the body that has come furthest goes on, the others follow. */
    async patienter() {
      while (patience > 0 && doitAttendre(charge)) {
        patience -= PAUSE;
        await dormir(PAUSE);
        entendre();
      }
    },
    /** Ends all that this caller has under way: whoever does what no browser does will do it on every connection. */
    chasser() {
      for (const { ceder } of [...appelant.charges]) ceder();
    },
    rendre,
  };
}

/** In bytes: what a caller's requests may weigh at a time, and all uploads of plans and pictures together. */
const PART = 512e3;
const GRANDES = 48e6;
/** Of a request without a body: its answer takes memory too. */
const POIDS_MINIMAL = 16e3;

/** In milliseconds, between two requests that fill a caller's share: enough for others to be answered. */
const RELACHE = 20;

type Place = { poids: number; entrer: () => void };
type File = { poids: number; attente: Set<Place> };

const files = new Map<string, File>();

/** Gives up a place before its work has ended: what is left to do is another machine's. */
export type Liberer = () => void;

/**
 * Runs a piece of work once what is under way in the same queue leaves room for it, or nothing is. Only who asks
 * for much at a time ever waits, and whoever has left (`depart`) no longer does.
 */
export async function passer<T>(
  cle: string,
  poids: number,
  capacite: number,
  travail: (liberer: Liberer) => Promise<T>,
  depart = RESTE,
) {
  const { tour, entrer } = patienter(depart, () => {
    file.attente.delete(place);
    avancer();
  });
  const place = { poids, entrer };
  const file = files.get(cle) ?? { poids: 0, attente: new Set() };
  files.set(cle, file);
  const avancer = () => {
    // In their order: a large one would wait for ever while smaller ones go on coming
    for (const place of file.attente) {
      if (file.poids > 0 && file.poids + place.poids > capacite) break;
      file.attente.delete(place);
      file.poids += place.poids;
      place.entrer();
    }
    if (file.poids === 0 && files.get(cle) === file) files.delete(cle);
  };
  file.attente.add(place);
  avancer();
  await tour;
  let tenue = true;
  const liberer = () => {
    if (tenue)
      setTimeout(() => {
        file.poids -= poids;
        avancer();
      }, RELACHE);
    tenue = false;
  };
  try {
    return await travail(liberer);
  } finally {
    liberer();
  }
}

/** Whoever has a place that all share goes on as a newcomer: others would wait for it behind all that they have taken. */
const commeNouveau = <T>(travail: () => Promise<T>) =>
  appelant.run({ depart: RESTE, ...appelant.getStore(), qui: randomUUID() }, travail);

/**
 * A place rests for half as long as it was taken: between two newcomers, whoever else waits for the database has a turn. What
 * took seconds waited for another machine.
 */
const relacher = (duree: number, suite: () => void) =>
  void setTimeout(suite, Math.min(Math.max(duree / 2, RELACHE), 500));

const genres = new Map<string, ReturnType<typeof creerPlaces>>();

/**
 * Does a piece of work once fewer than so many of its kind are under way. Each caller has one at a time, and whoever has taken
 * least of the kind comes next. Others of theirs are dropped when they leave, with all that their requests brought.
 */
export function auPlus<T>(nombre: number, genre: string, qui: string, travail: () => Promise<T>) {
  // By age too: what somebody took while the database was busy isn't their doing, and would cost them minutes
  const occuper = genres.get(genre) ?? creerPlaces(nombre, relacher, true);
  genres.set(genre, occuper);
  const depart = appelant.getStore()?.depart;
  return passer(`${genre} of ${qui}`, 1, 1, () => occuper(qui, () => commeNouveau(travail)), depart);
}

/** How many requests, or large pieces of them, one address may bring in between two moments for others. */
const ENTREES = 32;

/** A request that has just come: from where, and what tells that its sender has left. */
type Arrivee = { adresse: string; depart: AbortSignal };

/** Comes before anything is done for a request: a thousand connections that ask again at once would leave no moment. */
export const entrer = ({ adresse, depart }: Arrivee) =>
  passer(`door of ${adresse}`, 1, ENTREES, async () => {}, depart);

/**
 * Waits for what other machines tell before anybody has a turn: that the database is open, and who asks. It may take them many
 * seconds: of an address only so many wait for it, and the others go with their caller.
 */
export const attendreAvant = <T>({ adresse, depart }: Arrivee, reponse: () => Promise<T>) =>
  passer(`before a turn of ${adresse}`, 1, ENTREES, reponse, depart);

const reponses = creerAttente();
let enTour = false;

/** In milliseconds, how long answers may begin one after the other before others are heard, and what each counts at least. */
const DE_SUITE = 3;
const PASSAGE = 1;

/** After all that has begun did what it does at once. */
const ensuite = () => new Promise<void>((suite) => queueMicrotask(() => process.nextTick(suite)));

async function commencer() {
  const debut = performance.now();
  let fin = debut;
  while (fin < debut + DE_SUITE) {
    const entree = fin;
    const adresse = reponses.servir();
    enTour = adresse !== undefined;
    if (adresse === undefined) return;
    await ensuite();
    fin = performance.now();
    reponses.prendre(adresse, Math.max(fin - entree, PASSAGE));
  }
  souffler(fin - debut, commencer);
}

/**
 * Lets answers begin one after the other, and what has come in meanwhile be heard in between. Addresses take turns, not
 * accounts: somebody with a hundred of those would have a hundred turns.
 */
export function tourDeRole(adresse: string) {
  const tour = reponses.attendre(adresse);
  if (!enTour) setImmediate(commencer);
  enTour = true;
  return tour;
}

/** Answers a request when it is its caller's turn. A `lourde` one takes much, however short it is. */
export function aSonTour<T>(
  qui: string,
  octets: number,
  lourde: boolean,
  repondre: (liberer: Liberer) => Promise<T>,
  depart?: AbortSignal,
) {
  if (octets <= TAILLE_COMMUNE)
    return passer(qui, lourde ? PART / 2 : Math.max(octets, POIDS_MINIMAL), PART, repondre, depart);
  // A full record or plan waits for nobody else's, of which some wait for a turn that comes late
  if (octets <= 2 * GRANDE) return passer(`large ones of ${qui}`, octets, 0, repondre, depart);
  // One row of megabytes at a time: meanwhile the embedded database answers nobody
  return lourde
    ? passer('rows', octets, 0, repondre, depart)
    : passer('uploads', octets, GRANDES, (liberer) => commeNouveau(() => repondre(liberer)), depart);
}
