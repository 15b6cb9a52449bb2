import { dessinerFichierDuSite } from '../../scripts/pictures/site';
import type { Famille, Traitement } from '../echange';

const image: Traitement = async ({ url }) => {
  const dessin = await dessinerFichierDuSite(url.pathname);
  if (!dessin) return { statut: 404 };
  return {
    statut: 200,
    corps: dessin.body,
    entetes: { 'content-type': dessin.type, 'cache-control': 'public, max-age=86400' },
  };
};

/** The site's pictures, drawn when a screen first asks for them. */
export const images: Famille = {
  'GET /official/:fichier': image,
  'GET /dragons/:fichier': image,
  'GET /banner/:fichier': image,
  'GET /saison4/:fichier': image,
  'GET /carte/ocean_tile.webp': image,
  'GET /serveurs/regne1.png': image,
  'GET /serveurs/regne2.png': image,
  'GET /serveurs/regne3.png': image,
};
