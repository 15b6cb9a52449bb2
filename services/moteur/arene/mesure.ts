import { somme } from '@/core/somme';
import { combattre, faits, type Issue } from '../combat/combat';
import type { Hauteur } from './adversaires';
import { type Arene, type Essai, type Formation, former } from './arene';

/** An army that has met the thirty-six reference armies and the beast. */
export type ArmeeNotee = Formation & {
  /** Mean shares of the enemy destroyed and of its own troops kept. */
  detruit: number;
  garde: number;
  /** Their sum. Armies are ranked by it, and every "x % better" is a ratio of two notes. */
  note: number;
};

/** By which fraction a figure rises. Over nothing there is none: a weak fifth army may do nothing at all. */
export const hausse = (apres: number, avant: number) => (avant > 0 ? apres / avant - 1 : 0);

export const parNote = (a: ArmeeNotee, b: ArmeeNotee) => b.note - a.note;

function jouer(arene: Arene, formation: Formation, essai?: Essai, voir?: (issue: Issue) => void): ArmeeNotee {
  const { joueurs, bete } = arene.adversaires;
  const armee = former(arene, formation, essai);
  const combats = joueurs.length + 1;
  let detruit = 0;
  let garde = 0;
  for (let i = 0; i < combats; i++) {
    const issue = combattre(armee, joueurs[i] ?? bete);
    detruit += issue.detruit / combats;
    garde += issue.garde / combats;
    voir?.(issue);
  }
  return { places: formation.places, troupe: formation.troupe, detruit, garde, note: detruit + garde };
}

/** The note of `mesurer` alone, for who compares thousands of armies. */
export const noter = (arene: Arene, formation: Formation, essai?: Essai) => jouer(arene, formation, essai);

export type Mesure = ArmeeNotee & {
  /** The two scores out of 100: see `score`. */
  puissance: number;
  tenue: number;
  /** Each fight against the reference armies, weakest first, and how many of them it won. */
  duels: readonly Issue[];
  gagnes: number;
  /** Against the beast of the player's level, and the troops lost to it. */
  bete: Issue & { perdus: number };
  /** By seat, in a mean fight: the troops that the dragon destroys, loses, and brings back to its side. */
  kills: readonly number[];
  perdus: readonly number[];
  soins: readonly number[];
};

/** Troops times stats of an account that has everything. */
const SOMMET = 20_000 * 160;

/**
 * Opponents grow with the player, so a share alone would fall as the account rises. A score weighs it by their
 * strength; the root keeps a first army and the strongest on one gauge. Among one player's armies it ranks as the
 * share does.
 */
const score = ({ troupes, stats }: Hauteur, part: number) =>
  100 * Math.min(1, Math.cbrt((part * troupes * stats) / SOMMET));

/** What a placed army does against the player's opponents. Every figure that the app shows of an army is from here. */
export function mesurer(arene: Arene, formation: Formation, essai?: Essai): Mesure {
  const combats: (Issue & ReturnType<typeof faits>)[] = [];
  const armee = jouer(arene, formation, essai, (issue) => combats.push({ ...issue, ...faits() }));
  const parSiege = (fait: keyof ReturnType<typeof faits>) =>
    [0, 1, 2].map(
      (siege) => combats.reduce((total, combat) => total + combat[fait][siege]!, 0) / combats.length,
    );
  const issues = combats.map(({ garde, detruit, manches }) => ({ garde, detruit, manches }));
  const duels = issues.slice(0, -1);
  const { hauteur } = arene.adversaires;
  return {
    ...armee,
    puissance: score(hauteur, armee.detruit),
    tenue: score(hauteur, armee.garde),
    duels,
    gagnes: duels.filter(({ detruit }) => detruit === 1).length,
    bete: { ...issues.at(-1)!, perdus: somme(combats.at(-1)!.perdus) },
    kills: parSiege('pris'),
    perdus: parSiege('perdus'),
    soins: parSiege('rendus'),
  };
}
