import type { Joueur } from '../joueur';
import { type ArmeeNotee, type Ecurie, jouerTout, type Suivi } from './joutes';

/** The last players' armies: the models of one player all choose from the same ones. */
const joutes = new Map<string, ArmeeNotee[]>();
const JOUTES_GARDEES = 8;

/** The player's armies, best first, and whether they were known. */
export function jouter(joueur: Joueur, ecurie: Ecurie, suivre: Suivi) {
  const dragons = joueur.dragons.map((dragon) => ({ ...dragon, fiche: dragon.fiche.id }));
  const cle = JSON.stringify([dragons, [...joueur.research], [...joueur.heirloom], [...joueur.capitales]]);
  const connues = joutes.get(cle);
  const armees = connues ?? jouerTout(ecurie, suivre);
  joutes.delete(cle);
  joutes.set(cle, armees);
  for (const ancienne of joutes.keys()) if (joutes.size > JOUTES_GARDEES) joutes.delete(ancienne);
  return { armees, connues: connues !== undefined };
}
