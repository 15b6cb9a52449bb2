import type { Worker } from 'node:worker_threads';
import { somme } from '@/core/somme';
import { creerParts } from '../tours';
import type { Avance, Nouvelle, Ordre, Travail } from './travailleur';

/** An order to the engine. It ends in exactly one of `finir` and `rater`, unless it is withdrawn. */
export type Commande = {
  ordre: Ordre;
  /** Whose time it takes. */
  joueur: string;
  avancer: (avance: Avance) => void;
  finir: (resultat: string) => void;
  rater: (erreur: unknown) => void;
};

type Place = { commande: Commande; depuis: number };
type Poste = { commande: Commande; debut: number; alarme: NodeJS.Timeout };
type Ouvrier = { fil: Worker; poste?: Poste };

/** In milliseconds: many times what the largest job takes. */
export const DUREE_MAXIMALE = 180_000;
const MI_TEMPS = 60_000;
/** What a second taken counts beside one spent waiting. */
const POIDS = 10;
/**
 * How many threads the long kinds of work always leave to shorter ones: to what takes a moment, and to armies and showcases,
 * which take seconds where tier lists take ten. How long the last ones took tells nothing of the next.
 */
const LAISSES = new Map<Travail, number>([
  ['composer', 1],
  ['classer', 2],
  ['presenter', 1],
]);
const laisses = ({ ordre }: Commande) => LAISSES.get(ordre.travail) ?? 0;
/**
 * What a turn counts for. Long work leaves threads to what takes a moment: whoever has just had a tier list made would otherwise
 * wait a minute for a word about one army.
 */
const compteDe = (commande: Commande) => `${laisses(commande) > 0 ? 'long' : 'short'} ${commande.joueur}`;

/**
 * The engine's threads and the queue before them. Whoever has waited longest and taken least of their time lately comes
 * next. Long work never gets every thread, and neither does one player: who asks without pause keeps nobody else waiting.
 */
export function creerOuvriers(nombre: number, creerFil: () => Worker) {
  const ouvriers = new Set<Ouvrier>();
  /** In the order of their arrival. */
  let file: Place[] = [];
  const parts = creerParts(MI_TEMPS);
  /** In milliseconds, how long the last orders of each kind took. */
  const durees = new Map<Travail, number>();
  const dureeDe = (commande: Commande) =>
    durees.get(commande.ordre.travail) ?? (laisses(commande) > 0 ? 3000 : 100);

  function embaucher() {
    const ouvrier: Ouvrier = { fil: creerFil() };
    const echouer = (erreur: unknown) => congedier(ouvrier, erreur);
    ouvrier.fil
      .on('message', (nouvelle: Nouvelle) => {
        if ('avance' in nouvelle) return ouvrier.poste?.commande.avancer(nouvelle.avance);
        liberer(ouvrier)?.finir(nouvelle.resultat);
        servir();
      })
      .on('error', echouer)
      .on('messageerror', echouer)
      .on('exit', () => echouer(new Error("The engine's thread has ended")))
      .unref();
    ouvriers.add(ouvrier);
    return ouvrier;
  }

  function liberer(ouvrier: Ouvrier) {
    const { poste } = ouvrier;
    if (!poste) return undefined;
    ouvrier.poste = undefined;
    clearTimeout(poste.alarme);
    const { commande, debut } = poste;
    const duree = performance.now() - debut;
    // However short, an order is a turn
    parts.prendre(compteDe(commande), Math.max(duree, 1));
    durees.set(commande.ordre.travail, (dureeDe(commande) + duree) / 2);
    return commande;
  }

  /** Ends a thread and fails its order: the next one gets a new thread. */
  function congedier(ouvrier: Ouvrier, erreur: unknown) {
    if (!ouvriers.delete(ouvrier)) return;
    ouvrier.fil.terminate();
    liberer(ouvrier)?.rater(erreur);
    servir();
  }

  const enCours = () => [...ouvriers].flatMap(({ poste }) => poste?.commande ?? []);

  const tiennent = (places: number, pareilles: (commande: Commande) => boolean) =>
    enCours().filter(pareilles).length >= Math.max(places, 1);
  const trouveUnFil = (commande: Commande) =>
    [1, 2].every((n) => laisses(commande) < n || !tiennent(nombre - n, (autre) => laisses(autre) >= n));

  /** What takes a moment waits neither for what takes a second nor for what takes ten, and that doesn't wait for ever. */
  const rang = ({ commande, depuis }: Place) =>
    depuis + POIDS * parts.de(compteDe(commande)) + (laisses(commande) > 0 ? 1 : POIDS) * dureeDe(commande);
  const aServir = () => file.toSorted((a, b) => rang(a) - rang(b)).map(({ commande }) => commande);

  function servir() {
    for (;;) {
      const commande = aServir().find(
        (autre) => trouveUnFil(autre) && !tiennent(nombre - 2, ({ joueur }) => joueur === autre.joueur),
      );
      const libre = [...ouvriers].find(({ poste }) => !poste);
      if (!commande || (!libre && ouvriers.size === nombre)) return;
      retirer(commande);
      try {
        confier(libre ?? embaucher(), commande);
      } catch (erreur) {
        commande.rater(erreur);
      }
    }
  }

  function confier(ouvrier: Ouvrier, commande: Commande) {
    ouvrier.fil.postMessage(commande.ordre);
    const alarme = setTimeout(() => congedier(ouvrier, new Error('A job took too long')), DUREE_MAXIMALE);
    ouvrier.poste = { commande, debut: performance.now(), alarme: alarme.unref() };
  }

  /** Takes an order out of the queue; false when it isn't waiting there. */
  function retirer(commande: Commande) {
    const avant = file.length;
    file = file.filter((place) => place.commande !== commande);
    return file.length < avant;
  }

  return {
    commander(commande: Commande) {
      file.push({ commande, depuis: performance.now() });
      servir();
    },

    retirer,

    /** Where an order stands in the queue, and about how long it still waits. */
    attente(commande?: Commande) {
      const suite = aServir();
      const avant = suite.slice(0, commande ? suite.indexOf(commande) + 1 : 1);
      return {
        position: Math.max(avant.length, 1),
        secondes: Math.max(Math.ceil(somme(avant.map(dureeDe)) / 1000 / nombre), 1),
      };
    },

    /** The orders that wait or run. */
    commandes: () => [...file.map(({ commande }) => commande), ...enCours()],
  };
}
