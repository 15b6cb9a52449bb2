import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { ouvrirBase } from './base';
import { compresser } from './compression';
import { creerCourrier } from './courrier';
import { prendreDossier, sansDossier } from './dossier';
import { enregistrement, Refus, type Reponse, refus, type Services } from './echange';
import { creerControles } from './essais/controles';
import { lireDemande } from './lecture';
import { tenirMenage } from './menage';
import { reprendre } from './moteur/parcours';
import { vientDIci } from './provenance';
import { lireReglages } from './reglages';
import { creerRouteur, FAMILLES } from './routes';
import { repondreDuSite } from './site/application';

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

const ENTETES = {
  'access-control-allow-origin': '*',
  'access-control-expose-headers': 'content-range',
  'x-content-type-options': 'nosniff',
};

// A web build may call from another port than the one that serves it
const PREALABLE = {
  'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
  'access-control-allow-headers':
    'authorization, apikey, accept, content-type, prefer, accept-profile, content-profile, rsc, x-client-info, x-supabase-api-version',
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
  const url = `http://localhost:${ecoute}`;
  const controles = test ? creerControles() : null;
  const trouver = creerRouteur(controles ? [...FAMILLES, controles.famille] : FAMILLES);

  async function repondre(requete: IncomingMessage): Promise<Reponse> {
    if (!vientDIci(requete.headers)) return refus(403, 'These services answer this machine only');
    if (requete.method === 'OPTIONS') return { statut: 204, entetes: PREALABLE };
    const { services, assurerPlace, ranger } = await ouverture;
    const demande = await lireDemande(requete, services);
    const chemin = demande.url.pathname;
    const fixee = chemin.startsWith('/__test/') ? null : await controles?.intercepter(demande);
    if (fixee) return fixee;
    if (demande.methode !== 'GET') {
      assurerPlace();
      await ranger();
    }
    const route = trouver(demande.methode, chemin);
    if (route) return route.traitement({ ...demande, params: route.params }, services);
    if (POINTS.test(chemin)) return refus(404, 'There is nothing here');
    return repondreDuSite(demande, application);
  }

  serveur.on('request', async (requete, reponse) => {
    const { statut, corps, entetes } = await repondre(requete)
      .then((brute) => compresser(brute, requete.headers['accept-encoding']))
      .catch(enEchec);
    if (statut === 0) return requete.socket.destroy();
    try {
      reponse.writeHead(statut, { ...ENTETES, ...entetes }).end(corps);
    } catch (erreur) {
      // A header that can't be sent would otherwise end the process
      console.error(erreur);
      requete.socket.destroy();
    }
  });

  // The port is taken first, because that fails at once; requests wait until the database is open
  const ouverture = ouvrir({ origine: url, reseau: controles?.reseau ?? fetch }, dossier);
  const fermer = () => {
    serveur.close();
    serveur.closeAllConnections();
  };
  const { services, liberer } = await ouverture.catch((erreur) => {
    fermer();
    throw erreur;
  });
  await reprendre(services);
  return {
    url,
    port: ecoute,
    async arreter() {
      fermer();
      await services.base.close();
      liberer();
    },
  };
}

async function ouvrir(alentours: Pick<Services, 'origine' | 'reseau'>, chemin?: string) {
  const { base, secret, ...dossier } = chemin ? await prendreDossier(chemin) : sansDossier();
  const services: Services = {
    base: await ouvrirBase(base),
    courrier: creerCourrier(),
    secret,
    reglages: lireReglages(process.env),
    ...alentours,
  };
  return { services, ranger: tenirMenage(services.base), ...dossier };
}

/** The database's codes for a value that doesn't fit its column's type or check. */
const VALEUR_REFUSEE = /^(22\w{3}|23514)$/;

function enEchec(erreur: unknown): Reponse {
  if (erreur instanceof Refus) return erreur.reponse;
  if (erreur instanceof URIError) return refus(400, 'The address is malformed');
  const code = String(enregistrement(erreur).code);
  // Whoever asked has gone before the end of their request
  if (code === 'ECONNRESET') return { statut: 0 };
  if (VALEUR_REFUSEE.test(code)) return refus(400, 'A value is malformed or beyond its limit');
  console.error(erreur);
  return refus(500, 'The services failed');
}
