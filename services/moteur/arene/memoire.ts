import type { Arene } from './arene';
import { jouerTout, type Suivi } from './joutes';
import type { ArmeeNotee } from './mesure';

/** The last players' armies: the models of one player all choose from the same ones. */
const joutes = new Map<string, ArmeeNotee[]>();
const JOUTES_GARDEES = 8;

/** The player's armies, best first, and whether they were known. */
export function jouter(arene: Arene, suivre: Suivi) {
  const { dragons, research, heirloom, capitales } = arene.joueur;
  const cle = JSON.stringify([
    dragons.map((dragon) => ({ ...dragon, fiche: dragon.fiche.id })),
    [...research, ...heirloom, ...capitales],
    arene.adversaires.hauteur,
  ]);
  const connues = joutes.get(cle);
  const armees = connues ?? jouerTout(arene, suivre);
  joutes.delete(cle);
  joutes.set(cle, armees);
  for (const ancienne of joutes.keys()) if (joutes.size > JOUTES_GARDEES) joutes.delete(ancienne);
  return { armees, connues: connues !== undefined };
}
