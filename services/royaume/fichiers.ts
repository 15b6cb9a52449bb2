import { CAPITALES, HAUTEUR, LARGEUR, SIEGES } from '../../pictures/map/sieges';
import { type Famille, json } from '../echange';

/** Places are weaker in the first two reigns. */
const force = (regne: number) => (regne + 2) / 5;
const REGNES = [1, 2, 3];

const PV_CAPITALE = 1_500_000;
const pvSiege = (niveau: number) => 150_000 * (niveau + 1);
/** Hit points of the other places at level 1; each level adds half as much. */
const PV_LIEUX = { castle: 100_000, passage: 60_000, town: 40_000 };
const PV_BASTIONS = [600_000, 750_000];

const royaume = (regne: number) => ({
  regne,
  w: LARGEUR,
  h: HAUTEUR,
  territoires: SIEGES.map(({ siege, x, y, niv }, i) => {
    const cap = CAPITALES.has(siege);
    const pv = (cap ? PV_CAPITALE : pvSiege(niv)) * force(regne);
    return { i: i + 1, siege, cap, niv, pv, x, y, gx: 4 * x, gy: 3308 - 4 * y, neutre: false };
  }),
});

const pvParNiveau = (premier: number) =>
  Object.fromEntries([1, 2, 3, 4, 5].map((niveau) => [niveau, (premier * (niveau + 1)) / 2]));

const pvDesLieux = (regne: number) =>
  Object.fromEntries(Object.entries(PV_LIEUX).map(([lieu, pv]) => [lieu, pvParNiveau(pv * force(regne))]));

/** The site's files about the kingdom: its seats of power, their names, and what it takes to bring places down. */
export const royaumes: Famille = {
  'GET /serveurs/regne1.json': () => json(royaume(1)),
  'GET /serveurs/regne2.json': () => json(royaume(2)),
  'GET /serveurs/regne3.json': () => json(royaume(3)),
  'GET /serveurs/pv_lieux.json': () =>
    json({
      bastion: PV_BASTIONS,
      regnes: Object.fromEntries(REGNES.map((regne) => [regne, pvDesLieux(regne)])),
    }),
  'GET /carte/names.json': () =>
    json(Object.fromEntries(SIEGES.map(({ siege, fr, en }) => [siege, { fr, en }]))),
};
