import type { Armee } from '../combat/armee';
import { combattre } from '../combat/combat';
import { beteDEssai } from './adversaires';
import { type Arene, type Formation, formations, former } from './arene';
import { type ArmeeNotee, noter, parNote } from './mesure';

/** Told how many armies have fought, of how many, in which step. */
export type Suivi = (fait: number, total: number, etape: number, etapes?: number) => void;

/** The best of a trio's twenty-four formations, each against all the opponents. */
export const affiner = (arene: Arene, trio: Formation['places']): ArmeeNotee =>
  formations(trio)
    .map((formation) => noter(arene, formation))
    .reduce((a, b) => (b.note > a.note ? b : a));

/** The formation of a trio that does best in one fight: a guess at `affiner`, thirty-seven times cheaper. */
function essayer(
  arene: Arene,
  trio: Formation['places'],
  adverse: Armee = beteDEssai(arene.adversaires.hauteur),
) {
  let meilleure: Formation = { places: trio, troupe: 'cavalerie' };
  let record = -1;
  for (const formation of formations(trio)) {
    const { garde, detruit } = combattre(former(arene, formation), adverse);
    if (garde + detruit <= record) continue;
    record = garde + detruit;
    meilleure = formation;
  }
  return meilleure;
}

/** The armies that share no dragon with these. */
export function sans<A extends Formation>(armees: readonly A[], ...prises: readonly Formation[]) {
  const pris = new Set(prises.flatMap(({ places }) => places));
  return armees.filter(({ places: [a, b, c] }) => !pris.has(a) && !pris.has(b) && !pris.has(c));
}

/** Every three of the player's dragons, once. */
export function triosDe(arene: Arene) {
  const { length } = arene.joueur.dragons;
  const trios: Formation['places'][] = [];
  for (let a = 0; a < length; a++)
    for (let b = a + 1; b < length; b++) for (let c = b + 1; c < length; c++) trios.push([a, b, c]);
  return trios;
}

/** How many trios are tried in full for the first army, then from the dragons that it leaves, and so on. */
const FINALISTES = [60, 40, 30, 30, 20];

function finalistes(armees: readonly ArmeeNotee[], [nombre, ...suite] = FINALISTES): ArmeeNotee[] {
  if (!nombre || !armees[0]) return [];
  return [...armees.slice(0, nombre), ...finalistes(sans(armees, armees[0]), suite)];
}

/**
 * Plays every army that the player can field. Each trio looks for its best formation against a beast and then
 * meets all the opponents; those that may make one of the five armies try all their formations again, against
 * all. Gives one army for each trio, best first.
 */
export function jouerTout(arene: Arene, suivre: Suivi = () => {}): ArmeeNotee[] {
  const trios = triosDe(arene);
  const bete = beteDEssai(arene.adversaires.hauteur);
  const essais = trios.map((trio, i) => {
    suivre(i, trios.length, 1);
    return essayer(arene, trio, bete);
  });
  const notees = essais.map((formation, i) => {
    suivre(i, trios.length, 2);
    return noter(arene, formation);
  });
  const retenues = new Set(finalistes(notees.sort(parNote)));
  return notees.map((armee) => (retenues.has(armee) ? affiner(arene, armee.places) : armee)).sort(parNote);
}
