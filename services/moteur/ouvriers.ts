import type { Worker } from 'node:worker_threads';
import type { Avance, Nouvelle, Ordre } from './travailleur';

/** An order to the engine. It ends in exactly one of `finir` and `rater`, unless it is withdrawn. */
export type Commande = {
  ordre: Ordre;
  /** Whose turn it takes. */
  joueur: string;
  avancer: (avance: Avance) => void;
  finir: (resultat: unknown) => void;
  rater: (erreur: unknown) => void;
};

type Ouvrier = { fil: Worker; poste?: { commande: Commande; debut: number; alarme: NodeJS.Timeout } };

/** In milliseconds: many times what the largest job takes. */
export const DUREE_MAXIMALE = 180_000;

/**
 * The engine's threads and the queue before them. It is served in rounds, in each of which a player has one
 * order, and nobody gets the last of several threads: who asks without pause keeps no other player waiting.
 */
export function creerOuvriers(nombre: number, creerFil: () => Worker) {
  const ouvriers = new Set<Ouvrier>();
  /** By round, then by arrival. */
  let file: { commande: Commande; tour: number }[] = [];
  let tourEnCours = 0;
  /** The last round of those who have had the current one, or wait for a later one. */
  const tours = new Map<string, number>();
  /** How many seconds the last orders took, for those who wait. */
  let duree = 3;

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
    duree = (duree + (performance.now() - poste.debut) / 1000) / 2;
    return poste.commande;
  }

  /** Ends a thread and fails its order: the next one gets a new thread. */
  function congedier(ouvrier: Ouvrier, erreur: unknown) {
    if (!ouvriers.delete(ouvrier)) return;
    ouvrier.fil.terminate();
    liberer(ouvrier)?.rater(erreur);
    servir();
  }

  const enCours = () => [...ouvriers].flatMap(({ poste }) => poste?.commande ?? []);

  const aSaPart = (joueur: string) =>
    enCours().filter((commande) => commande.joueur === joueur).length >= Math.max(nombre - 1, 1);

  function servir() {
    for (;;) {
      const place = file.find(({ commande }) => !aSaPart(commande.joueur));
      const libre = [...ouvriers].find(({ poste }) => !poste);
      if (!place || (!libre && ouvriers.size === nombre)) return;
      file = file.filter((autre) => autre !== place);
      const { commande, tour } = place;
      tourEnCours = Math.max(tourEnCours, tour);
      for (const [joueur, dernier] of tours) if (dernier < tourEnCours) tours.delete(joueur);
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

  return {
    commander(commande: Commande) {
      const tour = (tours.get(commande.joueur) ?? tourEnCours - 1) + 1;
      tours.set(commande.joueur, tour);
      file = [...file, { commande, tour }].sort((a, b) => a.tour - b.tour);
      servir();
    },

    /** Takes an order out of the queue; false when it isn't waiting there. */
    retirer(commande: Commande) {
      const place = file.find((place) => place.commande === commande);
      if (!place) return false;
      file = file.filter((autre) => autre !== place);
      // A turn that wasn't taken is given back
      if (tours.get(commande.joueur) === place.tour) {
        if (place.tour > tourEnCours) tours.set(commande.joueur, place.tour - 1);
        else tours.delete(commande.joueur);
      }
      return true;
    },

    /** Where an order stands in the queue, and about how long it still waits. */
    attente(commande?: Commande) {
      const rang = file.findIndex((place) => place.commande === commande);
      const position = Math.max(rang, 0) + 1;
      return { position, secondes: Math.ceil((position * duree) / nombre) };
    },

    /** The orders that wait or run. */
    commandes: () => [...file.map(({ commande }) => commande), ...enCours()],
  };
}
