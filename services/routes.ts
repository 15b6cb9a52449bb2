import { astuces } from './api/astuces';
import { compose } from './api/compose';
import { contact } from './api/contact';
import { estimations } from './api/estimations';
import { evenements } from './api/evenements';
import { images } from './api/images';
import { liaisons } from './api/liaisons';
import { parcours } from './api/parcours';
import { royaumes } from './api/royaume';
import { fournisseur } from './auth/fournisseur';
import { inscription } from './auth/inscription';
import { sessions } from './auth/sessions';
import type { Famille, Traitement } from './echange';
import { rest } from './rest/rest';

/** Every family of endpoints. A new one joins with its line. */
export const FAMILLES: Famille[] = [
  evenements,
  contact,
  liaisons,
  compose,
  parcours,
  estimations,
  astuces,
  royaumes,
  images,
  inscription,
  sessions,
  fournisseur,
  rest,
];

type Route = { traitement: Traitement; params: Record<string, string> };

/** The handler of a path; a route that names a piece yields to one that spells it out. */
export function creerRouteur(familles: Famille[]) {
  const routes = familles.flatMap((famille) =>
    Object.entries(famille).map(([route, traitement]) => {
      const [methode, chemin = ''] = route.split(' ');
      return { methode, pieces: chemin.split('/'), nommes: chemin.split(':').length, traitement };
    }),
  );
  routes.sort((a, b) => a.nommes - b.nommes);

  return (methode: string, chemin: string): Route | null => {
    const donnees = chemin.split('/');
    for (const { pieces, traitement, ...route } of routes) {
      if (route.methode !== methode || pieces.length !== donnees.length) continue;
      const params: Record<string, string> = {};
      const convient = pieces.every((piece, i) => {
        if (!piece.startsWith(':')) return piece === donnees[i];
        params[piece.slice(1)] = decodeURIComponent(donnees[i] ?? '');
        return donnees[i] !== '';
      });
      if (convient) return { traitement, params };
    }
    return null;
  };
}
