import { randomBytes } from 'node:crypto';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { lireJeton, porteur } from './auth/jetons';
import { ouvrirBase } from './base';
import { creerCourrier } from './courrier';
import { prendreDossier } from './dossier';
import { type Demande, Refus, type Reponse, refus, type Services } from './echange';
import { creerControles } from './essais/controles';
import { creerRouteur, FAMILLES } from './routes';
import { repondreDuSite } from './site';

export type Options = {
  /** 0 takes any free port. */
  port: number;
  /** Where accounts and rows are kept; without it they live in memory and end with the process. */
  dossier?: string;
  /** The exported app. */
  application?: string;
  /** Opens the test controls under /__test/. */
  test?: boolean;
};

const TAILLE_MAXIMALE = 16 * 1024 * 1024;

const ENTETES = {
  'access-control-allow-origin': '*',
  'access-control-expose-headers': 'content-range',
  'x-content-type-options': 'nosniff',
};

// A web build may call from another origin than the one that serves it
const PREALABLE = {
  'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
  'access-control-allow-headers':
    'authorization, apikey, accept, content-type, prefer, accept-profile, content-profile, x-client-info, x-supabase-api-version',
  'access-control-max-age': '86400',
};

const POINTS = /^\/(api|auth|rest|__test)\//;

/** Starts the services for this machine only: nothing here is meant to be reached from outside. */
export async function demarrer({ port, dossier, application = 'dist/web', test }: Options) {
  const serveur = createServer();
  await new Promise<void>((resoudre, rejeter) => {
    serveur.once('error', rejeter).listen(port, '127.0.0.1', resoudre);
  });
  const ecoute = (serveur.address() as AddressInfo).port;
  const origine = `http://localhost:${ecoute}`;

  // The port is taken first, because that fails at once; requests wait until the database is open
  const ouverture = ouvrirServices(origine, dossier);
  const controles = test ? creerControles() : null;
  const trouver = creerRouteur(controles ? [...FAMILLES, controles.famille] : FAMILLES);
  serveur.on('request', async (requete, reponse) => {
    const { statut, corps, entetes } = await ouverture
      .then(({ services }) => repondre(requete, services))
      .catch(enEchec);
    if (statut === 0) requete.socket.destroy();
    else reponse.writeHead(statut, { ...ENTETES, ...entetes }).end(corps);
  });

  async function repondre(requete: IncomingMessage, services: Services): Promise<Reponse> {
    if (requete.method === 'OPTIONS') return { statut: 204, entetes: PREALABLE };
    const demande = await lireDemande(requete, services);
    const chemin = demande.url.pathname;
    const fixee = !chemin.startsWith('/__test/') && (await controles?.intercepter(demande));
    if (fixee) return fixee;
    const route = trouver(demande.methode, chemin);
    if (route) return route.traitement({ ...demande, params: route.params }, services);
    if (POINTS.test(chemin)) return refus(404, 'There is nothing here');
    return repondreDuSite(demande, application);
  }

  const fermer = () => {
    serveur.close();
    serveur.closeAllConnections();
  };
  const { services, liberer } = await ouverture.catch((erreur) => {
    fermer();
    throw erreur;
  });
  return {
    url: origine,
    port: ecoute,
    async arreter() {
      fermer();
      await services.base.close();
      liberer();
    },
  };
}

async function ouvrirServices(origine: string, dossier?: string) {
  const { base, secret, liberer } = dossier
    ? await prendreDossier(dossier)
    : { base: undefined, secret: randomBytes(32), liberer: () => {} };
  const services: Services = { base: await ouvrirBase(base), courrier: creerCourrier(), secret, origine };
  return { services, liberer };
}

function enEchec(erreur: unknown): Reponse {
  if (erreur instanceof Refus) return erreur.reponse;
  if (erreur instanceof URIError) return refus(400, 'The address is malformed');
  console.error(erreur);
  return refus(500, 'The services failed');
}

async function lireDemande(requete: IncomingMessage, { origine, secret }: Services): Promise<Demande> {
  const brut = await lireCorps(requete);
  return {
    // Node leaves the body out of the answer to a HEAD request by itself
    methode: requete.method === 'HEAD' ? 'GET' : (requete.method ?? 'GET'),
    url: new URL(origine + requete.url),
    params: {},
    entetes: requete.headers,
    brut,
    corps: lireJson(brut),
    utilisateur: lireJeton(secret, porteur(requete.headers.authorization)),
  };
}

async function lireCorps(requete: IncomingMessage) {
  const morceaux: Buffer[] = [];
  let taille = Number(requete.headers['content-length'] ?? 0);
  if (taille > TAILLE_MAXIMALE) throw new Refus(refus(413, 'The request is too large'));
  taille = 0;
  for await (const morceau of requete) {
    taille += morceau.length;
    if (taille > TAILLE_MAXIMALE) throw new Refus(refus(413, 'The request is too large'));
    morceaux.push(morceau);
  }
  return Buffer.concat(morceaux);
}

function lireJson(brut: Buffer): unknown {
  try {
    return JSON.parse(brut.toString());
  } catch {
    return undefined;
  }
}
