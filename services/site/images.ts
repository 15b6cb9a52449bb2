import { dessinerFichierDuSite } from '../../pictures/site';
import type { Famille, Traitement } from '../echange';
import { lireFichier } from './fichiers';

const image: Traitement = async ({ url }) => {
  const dessin = await dessinerFichierDuSite(url.pathname);
  if (!dessin) return { statut: 404 };
  return {
    statut: 200,
    corps: dessin.body,
    entetes: { 'content-type': dessin.type, 'cache-control': 'public, max-age=3600' },
  };
};

/** The heads are those that the app carries. */
const tete: Traitement = async ({ url }) =>
  (await lireFichier('assets/site', url.pathname)) ?? { statut: 404 };

/** The site's pictures, drawn when a screen first asks for them. */
export const images: Famille = {
  'GET /heads/:fichier': tete,
  'GET /official/:fichier': image,
  'GET /dragons/:fichier': image,
  'GET /banner/:fichier': image,
  'GET /saison4/:fichier': image,
  'GET /carte/ocean_tile.webp': image,
  'GET /serveurs/regne1.png': image,
  'GET /serveurs/regne2.png': image,
  'GET /serveurs/regne3.png': image,
};
