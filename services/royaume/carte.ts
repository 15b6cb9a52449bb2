import { carteDe } from '@/data/regnes';
import { lirePng } from '@/map/imagerie/lirePng';
import type { LibellesSieges } from '@/map/lieux';
import type { Geo, LieuCarte } from '@/plans/geometrie';
import type { Lieu, Territoire } from '../../pictures/map/records';
import { dessinerFichierDuSite } from '../../pictures/site';

export type { Territoire };

/** What the services need to know of a map, read from the very files that the app gets. */
export type Carte = {
  /** By number, highest level first. */
  territoires: ReadonlyMap<number, Territoire>;
  /** By number: the places that a plan can name. */
  lieux: ReadonlyMap<number, Lieu>;
};

async function lire(chemin: string) {
  const fichier = await dessinerFichierDuSite(chemin);
  if (!fichier) throw new Error(`The kingdom has no ${chemin}`);
  return JSON.parse(fichier.body.toString());
}

async function charger(numero: number): Promise<Carte> {
  const { territoires }: { territoires: Territoire[] } = await lire(`serveurs/regne${numero}.json`);
  const lieux: Lieu[] = await lire(`serveurs/lieux${numero}.json`);
  return {
    territoires: new Map(territoires.map((territoire) => [territoire.i, territoire])),
    lieux: new Map(lieux.map((lieu) => [lieu[0], lieu])),
  };
}

export const nomsDesSieges = (): Promise<LibellesSieges> => lire('carte/names.json');

const cartes = new Map<number, Promise<Carte>>();

/** The map on which a reign (1 to 4) is played. The first call may take a second: make it outside a transaction. */
export function carteDuRegne(regne: number): Promise<Carte> {
  const numero = carteDe(regne);
  const connue = cartes.get(numero);
  if (connue) return connue;
  const carte = charger(numero);
  cartes.set(numero, carte);
  carte.catch(() => cartes.delete(numero));
  return carte;
}

/** A reign's map as the app has it, to name the points of a plan. Read anew each time. */
export async function geoDuRegne(regne: number): Promise<Geo> {
  const numero = carteDe(regne);
  const lieux: LieuCarte[] = await lire(`serveurs/lieux${numero}.json`);
  const image = await dessinerFichierDuSite(`serveurs/regne${numero}.png`);
  return {
    carte: await lire(`serveurs/regne${numero}.json`),
    lieux: new Map(lieux.map((lieu) => [lieu[0], lieu])),
    index: image && lirePng(image.body).canal,
  };
}
