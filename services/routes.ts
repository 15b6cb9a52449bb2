import { alliances } from './alliances/alliances';
import { publicationParLeBot } from './alliances/publication';
import { chat } from './chat/chat';
import type { Famille, Traitement } from './echange';
import { fournisseur } from './hosted/auth/fournisseur';
import { inscription } from './hosted/auth/inscription';
import { sessions } from './hosted/auth/sessions';
import { rest } from './hosted/rest/rest';
import { astuces } from './moteur/api/astuces';
import { compose } from './moteur/api/compose';
import { estimations } from './moteur/api/estimations';
import { manuel } from './moteur/api/manuel';
import { notation } from './moteur/api/noter';
import { parcours } from './moteur/api/parcours';
import { plans } from './plans/plans';
import { publicationParWebhook } from './plans/publication';
import { royaumes } from './royaume/fichiers';
import { alliancesDuServeur } from './serveurs/alliances';
import { candidatures } from './serveurs/candidatures';
import { commentaires } from './serveurs/commentaires';
import { faction } from './serveurs/faction';
import { plansDuServeur } from './serveurs/plans';
import { serveurs } from './serveurs/serveurs';
import { exportDeLaCarte } from './serveurs/tableur';
import { codes } from './site/codes';
import { contact } from './site/contact';
import { evenements } from './site/evenements';
import { images } from './site/images';
import { liaisons } from './site/liaisons';

/** Every family of endpoints. A new one joins with its line. */
export const FAMILLES: Famille[] = [
  evenements,
  contact,
  codes,
  liaisons,
  compose,
  parcours,
  estimations,
  manuel,
  notation,
  astuces,
  royaumes,
  serveurs,
  exportDeLaCarte,
  candidatures,
  commentaires,
  faction,
  alliancesDuServeur,
  plansDuServeur,
  plans,
  publicationParWebhook,
  alliances,
  publicationParLeBot,
  images,
];

/** What plays the chat service and the hosted service on this machine. A deployment has none of it. */
export const DOUBLURES: Famille[] = [chat, inscription, sessions, fournisseur, rest];

/** The few routes or paths that take more than the common size, with theirs in bytes. It holds for accounts only. */
const TAILLES: Record<string, number> = {
  // A plan at its limits makes some 0.4 MB
  'PUT /api/plans/:code': 1e6,
  // and each of its three pictures up to 10 MB
  'POST /api/plans/:code/discord': 32e6,
  'POST /api/plans/:code/bot': 32e6,
  // All that a player has recorded: the table takes 8 MB of it
  'POST /rest/v1/user_state': 9e6,
  'PATCH /rest/v1/user_state': 9e6,
};

type Route = { traitement: Traitement; taille?: number; params: Record<string, string> };

/** The handler of a path; a route that names a piece yields to one that spells it out. */
export function creerRouteur(familles: Famille[]) {
  const routes = familles.flatMap((famille) =>
    Object.entries(famille).map(([route, traitement]) => {
      const [methode, chemin = ''] = route.split(' ');
      const pieces = chemin.split('/');
      return { methode, pieces, nommes: chemin.split(':').length, traitement, taille: TAILLES[route] };
    }),
  );
  routes.sort((a, b) => a.nommes - b.nommes);

  return (methode: string, chemin: string): Route | null => {
    const donnees = chemin.split('/');
    for (const { pieces, traitement, taille, ...route } of routes) {
      if (route.methode !== methode || pieces.length !== donnees.length) continue;
      const params: Record<string, string> = {};
      const convient = pieces.every((piece, i) => {
        if (!piece.startsWith(':')) return piece === donnees[i];
        params[piece.slice(1)] = decodeURIComponent(donnees[i] ?? '');
        return donnees[i] !== '';
      });
      if (convient) return { traitement, taille: taille ?? TAILLES[`${methode} ${chemin}`], params };
    }
    return null;
  };
}
