import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { champs } from '@/core/lecture';
import { aSonTour, attendreAvant, type Compte, charger, entrer, type Liberer, tourDeRole } from './affluence';
import { ouvrirBase } from './base';
import { compresser } from './compression';
import { creerCourrier } from './courrier';
import type { Deploiement } from './deploiement/reglages';
import { prendreDossier, sansDossier } from './dossier';
import { type Famille, json, Refus, type Reponse, refus, type Services } from './echange';
import { envoyer } from './envoyer';
import { creerControles } from './essais/controles';
import { lireJeton } from './hosted/auth/jetons';
import { encombrement, lireDemande, type Passage, type Recue, Requete, recevoir } from './lecture';
import { tenirMenage } from './menage';
import { reprendre } from './moteur/parcours';
import { ouvrirPortes } from './portes';
import { adresseDe, vientDe, vientDIci } from './provenance';
import { lireReglages } from './reglages';
import { creerRouteur, DOUBLURES, FAMILLES } from './routes';
import { signaler } from './signaler';
import { repondreDuSite } from './site/application';
import { appelant, chacunSonTour } from './tours';

export type Options = {
  /** 0 takes any free port. */
  port: number;
  /** Where accounts and rows are kept; without it they live in memory and end with the process. */
  dossier?: string;
  /** The exported app. */
  application?: string;
  /** Opens the test controls under /__test/. */
  test?: boolean;
  /** Serves a build that talks to the hosted service: `dossier` and `test` then count for nothing. */
  deploiement?: Deploiement | null;
};

/** What the local services and a deployment do differently. */
export type Ouverture = {
  services: Services;
  /** The families that it has beyond `FAMILLES`. */
  familles?: Famille[];
  /** Comes before every endpoint, and may answer in its place. */
  preparer?: (recue: Recue) => Promise<Reponse | null>;
  /** Fails when there is no room for what a request may write. */
  assurerPlace?: () => void;
  fermer: () => Promise<void>;
};

const ENTETES = {
  'access-control-allow-origin': '*',
  'access-control-expose-headers': 'content-range',
  'x-content-type-options': 'nosniff',
};

// A web build may call from another port than the one that serves it
const PREALABLE = {
  'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
  'access-control-allow-headers':
    'authorization, apikey, accept, content-type, prefer, accept-profile, content-profile, rsc, x-client-info, x-retry-count, x-supabase-api-version',
  'access-control-max-age': '86400',
};

const POINTS = /^\/(api|auth|chat|rest|__test)(\/|$)/;
/** Passwords take one of the few threads that also read files; the others read large parts of the database. */
const LOURDES = /^\/(auth|chat|rest)\b/;

/** A request with more headers is refused: each takes ten times its text. Browsers send some twenty, proxies add theirs. */
const ENTETES_MAX = 100;

/**
 * In milliseconds, for a request to come whole. Node's own five minutes cut off a leader's pictures, or a full record, from a
 * phone with poor reception, on which the app waits for them.
 */
const ARRIVEE = 30 * 60_000;

/**
 * In bytes, what a connection takes with a head that hasn't come whole, each request on it beside its head, and each name or
 * value there beside its text.
 */
const POIDS_CONNEXION = 26e3;
const POIDS_REQUETE = 16e3;
const POIDS_MOT = 40;

/** The head stands in the memory as it came, and again in each reading of it. */
const poidsDe = ({ url = '', rawHeaders }: IncomingMessage) =>
  [url, ...rawHeaders].reduce((octets, texte) => octets + POIDS_MOT + 4 * texte.length, 0);

/** An answer as bytes, which lie outside of the heap. A function of its own: one that waits keeps all that it has held. */
async function enOctets(reponse: Reponse | Promise<Reponse>) {
  const { corps, ...reste } = await reponse;
  return { ...reste, corps: typeof corps === 'string' ? Buffer.from(corps) : corps };
}

/** What ends the wait of somebody who has left: nobody reads that answer. */
const PARTI = new Refus({ statut: 0 });

/** Starts the services: for this machine only, unless they are a deployment. */
export async function demarrer({ port, dossier, application = 'dist/web', test, deploiement }: Options) {
  const relais = deploiement?.relais ?? 0;
  const serveur = createServer({ IncomingMessage: Requete });
  serveur.maxHeadersCount = ENTETES_MAX;
  serveur.requestTimeout = ARRIVEE;
  const portes = await ouvrirPortes(serveur, { port, host: deploiement?.ecoute ?? '127.0.0.1' });
  const url = `http://localhost:${portes.port}`;

  async function repondre(requete: IncomingMessage, passage: Passage, tete: number): Promise<Reponse> {
    await entrer(passage);
    if (deploiement ? !vientDe(deploiement.origine, requete.headers) : !vientDIci(requete.headers))
      return refus(403, `These services answer ${deploiement?.origine ?? 'this machine'} only`);
    if (requete.method === 'OPTIONS') return { statut: 204, entetes: PREALABLE };
    const { services, preparer, assurerPlace, trouver } =
      ouverte ?? (await attendreAvant(passage, () => ouverture));
    const tailleDe = (methode: string, chemin: string) => trouver(methode, chemin)?.taille;
    const recue = await recevoir(requete, services, tailleDe, passage);
    const chemin = recue.url.pathname;
    const route = trouver(recue.methode, chemin);
    const fichiers = recue.brut.length === 0 && !POINTS.test(chemin) && (route ? 'pictures' : 'app');
    const traiter = async (liberer: Liberer) => {
      // Within its caller's share: thousands would gather here while the database is busy. Before the turn, as reading the
      // request belongs to that
      const fixee = await preparer?.(recue);
      if (fixee) return fixee;
      // The app's own files cost next to nothing, and the page mustn't wait for what the database does for others. Whoever has
      // waited for a place that all share goes on as a newcomer
      if (fichiers !== 'app') await tourDeRole(appelant.getStore()?.qui ?? recue.adresse);
      if (!route && POINTS.test(chemin)) return refus(404, 'There is nothing here');
      if (recue.methode === 'GET') passage.depart.throwIfAborted();
      // Those that came before may have taken the room that there was on arrival
      else assurerPlace?.();
      const demande = lireDemande(recue, passage.compter);
      // A text would stay in the heap for as long as it is compressed, also when its caller has left
      const reponse = await enOctets(
        route
          ? appelant.run({ qui: recue.qui, ...appelant.getStore(), depart: passage.depart }, () =>
              route.traitement({ ...demande, params: route.params, liberer }, services),
            )
          : repondreDuSite(demande, application, services.deploye),
      );
      if (recue.methode === 'GET') passage.depart.throwIfAborted();
      // As it waits to be compressed it counts too, with what becomes of it, unless that is done once for several
      const enAttente = reponse.partage ? 0 : 2 * (reponse.corps?.length ?? 0);
      passage.compter(enAttente);
      const serree = await compresser(reponse, recue.entetes['accept-encoding'], {
        qui: recue.qui,
        depart: passage.depart,
      });
      // The app's own files stay in the memory anyway
      const reste = fichiers === 'app' && reponse.partage ? 0 : (serree.corps?.length ?? 0);
      passage.compter(reste - enAttente);
      return serree;
    };
    // Pictures may take seconds to draw: neither the app's own files nor its requests wait for them
    const file = fichiers ? `${fichiers} for ${recue.qui}` : recue.qui;
    return aSonTour(file, encombrement(recue.brut) + tete, LOURDES.test(chemin), traiter, passage.depart);
  }

  const connexions = new WeakMap<Socket, Compte>();
  async function accueillir(requete: Requete, reponse: ServerResponse) {
    const raccrocher = () => requete.socket.destroy();
    // Browsers and proxies wait for an answer before they ask again: thousands in a row would all be taken up at once
    if (!reponse.socket) return raccrocher();
    try {
      const adresse = adresseDe(requete, relais);
      const depart = new AbortController();
      const charge = charger(adresse, raccrocher);
      const finir = () => {
        if (!requete.closed || !reponse.closed) return;
        charge.rendre();
        connexions.get(requete.socket)?.entendre();
        depart.abort(PARTI);
      };
      connexions.get(requete.socket)?.completer();
      requete.once('close', finir);
      reponse.once('close', finir);
      // One that was refused before all of it had come doesn't close with its connection
      reponse.once('close', () => {
        if (requete.closed) return;
        const fermer = () => requete.destroy();
        once(requete.socket, 'close', { signal: depart.signal }).then(fermer, fermer);
      });
      const passage = { ...charge, adresse, depart: depart.signal };
      requete.passage = passage;
      const tete = poidsDe(requete);
      passage.compter(POIDS_REQUETE + tete);
      // A refusal may quote what came, and Node keeps a text in the heap until its reader has taken it
      const { statut, corps, entetes } = await enOctets(
        repondre(requete, passage, tete).catch((erreur) => enEchec(erreur, requete)),
      );
      if (statut === 0) raccrocher();
      // Who has left reads no answer, and would never give its memory back
      else if (!reponse.destroyed)
        envoyer(reponse.writeHead(statut, { ...ENTETES, ...entetes }), corps, charge.entendre);
    } catch (erreur) {
      // A header that can't be sent, for one, would otherwise end the process
      console.error(erreur);
      raccrocher();
    }
  }

  // One that expects something unknown would otherwise be answered without a turn
  serveur.on('request', accueillir).on('checkExpectation', accueillir);
  // A connection takes memory before it has asked for anything. Those of a proxy belong to no single caller
  if (relais === 0)
    serveur.on('connection', (prise) => {
      const charge = charger(adresseDe({ headers: {}, socket: prise }, 0), () => prise.destroy());
      prise.once('close', charge.rendre);
      charge.compter(POIDS_CONNEXION);
      connexions.set(prise, charge);
    });

  async function ouvrir() {
    const { familles = [], ...ouverte } = deploiement
      ? await (await import('./deploiement/ouvrir')).ouvrirDeploiement(deploiement)
      : await ouvrirIci(url, dossier, test);
    return { ...ouverte, trouver: creerRouteur([...FAMILLES, ...familles]) };
  }

  // The port is taken first, because that fails at once; requests wait until the database is open
  const ouverture = ouvrir();
  let ouverte: Awaited<typeof ouverture> | undefined;
  const raccrocher = () => {
    portes.fermer();
    serveur.closeAllConnections();
  };
  ouverte = await ouverture.catch((erreur) => {
    raccrocher();
    throw erreur;
  });
  const { fermer } = ouverte;
  return {
    url,
    port: portes.port,
    async arreter() {
      raccrocher();
      await fermer();
    },
  };
}

/** The services on the embedded database, with all that stands in for other machines. */
async function ouvrirIci(origine: string, chemin?: string, test?: boolean): Promise<Ouverture> {
  const dossier = chemin ? await prendreDossier(chemin) : sansDossier();
  const base = await ouvrirBase(dossier.base);
  const courrier = creerCourrier();
  const controles = test ? creerControles(base, courrier.messages) : null;
  const ranger = tenirMenage(base);
  const services: Services = {
    base: chacunSonTour(base),
    courrier,
    secret: dossier.secret,
    identifier: async (jeton) => lireJeton(dossier.secret, jeton),
    origine,
    deploye: false,
    reglages: lireReglages(process.env),
    reseau: controles?.reseau ?? fetch,
  };
  await reprendre(services);
  return {
    services,
    familles: controles ? [...DOUBLURES, controles.famille] : DOUBLURES,
    async preparer(recue) {
      if (controles && !recue.url.pathname.startsWith('/__test/')) {
        const fixee = await controles.intercepter(lireDemande(recue));
        if (fixee) return fixee;
      }
      if (recue.methode !== 'GET') {
        dossier.assurerPlace();
        // Whoever happens to write then doesn't pay for a round that fails
        await ranger().catch(signaler);
      }
      return null;
    },
    assurerPlace: dossier.assurerPlace,
    async fermer() {
      await base.close();
      dossier.liberer();
    },
  };
}

/** The database's codes for a value that doesn't fit its column's type or check. */
const VALEUR_REFUSEE = /^(22\w{3}|23514)$/;

function enEchec(erreur: unknown, requete: IncomingMessage): Reponse {
  if (erreur instanceof Refus) return erreur.reponse;
  if (erreur instanceof URIError) return refus(400, 'The address is malformed');
  const code = String(champs(erreur).code);
  // Whoever asked has gone before the end of their request
  if (erreur === requete.errored) return { statut: 0 };
  // No `error`: screens would show it as it is, in whatever language the player reads
  if (VALEUR_REFUSEE.test(code)) return json({ raison: 'valeur' }, 400);
  signaler(erreur);
  return json({ raison: 'panne' }, 500);
}
