import { PV_BASTIONS } from '@/composer/siege';
import { MAP_PATHS, MAPS } from '../../pictures/map/paths';
import { type Famille, json } from '../echange';
import { dessine } from '../site/images';

/** Places are weaker in the first two reigns. */
const force = (regne: number) => (regne + 2) / 5;

/** Hit points of places at level 1; each level adds half as much. */
const PV_LIEUX = { castle: 100_000, passage: 60_000, town: 40_000 };

const pvParNiveau = (premier: number) =>
  Object.fromEntries([1, 2, 3, 4, 5].map((niveau) => [niveau, (premier * (niveau + 1)) / 2]));

const pvDesLieux = (regne: number) =>
  Object.fromEntries(Object.entries(PV_LIEUX).map(([lieu, pv]) => [lieu, pvParNiveau(pv * force(regne))]));

/** The site's files about the kingdom, and what it takes to bring its places down. */
export const royaumes: Famille = {
  'GET /carte/:fichier': dessine,
  'GET /carte/:dossier/:fichier': dessine,
  'GET /carte/tiles/:niveau/:fichier': dessine,
  // One by one: the app's server pages have their addresses in the same folder
  ...Object.fromEntries(
    MAP_PATHS.filter((chemin) => chemin.startsWith('serveurs/')).map((chemin) => [`GET /${chemin}`, dessine]),
  ),
  'GET /serveurs/pv_lieux.json': () =>
    json({
      bastion: PV_BASTIONS,
      regnes: Object.fromEntries(MAPS.map((regne) => [regne, pvDesLieux(regne)])),
    }),
};
