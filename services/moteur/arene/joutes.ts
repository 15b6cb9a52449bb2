import { type Appui, type Armee, aligner, armeeVide, type Equipe } from '../combat/armee';
import { combattre } from '../combat/combat';
import { type Combattant, combattant, TROUPES, type TroupeArmee } from '../combat/combattant';
import type { Joueur } from '../joueur';
import { BETES, JOUEURS } from './adversaires';

/** Three dragons by their places in the player's list, from the left flank to the right, and their troop. */
export type Formation = { places: readonly [number, number, number]; troupe: TroupeArmee };

/** An army that has met every opponent. */
export type ArmeeNotee = Formation & {
  /** Mean shares of the enemy destroyed and of its own troops kept, over all opponents. */
  puissance: number;
  tenue: number;
  note: number;
};

/** Told how many armies have fought, of how many, in which step. */
export type Suivi = (fait: number, total: number, etape: number, etapes?: number) => void;

const ADVERSAIRES: readonly Armee[] = [...JOUEURS, ...BETES];

/** Every dragon of the player with each troop. */
export type Ecurie = readonly Readonly<Record<TroupeArmee, Combattant>>[];

export const atteler = (joueur: Joueur): Ecurie =>
  joueur.dragons.map((dragon) => ({
    cavalerie: combattant(joueur, dragon, 'cavalerie'),
    bouclier: combattant(joueur, dragon, 'bouclier'),
    arc: combattant(joueur, dragon, 'arc'),
    piquier: combattant(joueur, dragon, 'piquier'),
  }));

export const equipeDe = (ecurie: Ecurie, { places, troupe }: Formation): Equipe => [
  ecurie[places[0]]![troupe],
  ecurie[places[1]]![troupe],
  ecurie[places[2]]![troupe],
];

const armee = armeeVide();

/** Plays an army against opponents: all of them, unless some are named. */
export function noter(
  ecurie: Ecurie,
  formation: Formation,
  adversaires = ADVERSAIRES,
  appui?: Appui,
): ArmeeNotee {
  aligner(armee, equipeDe(ecurie, formation), formation.troupe, appui);
  let puissance = 0;
  let tenue = 0;
  for (const adversaire of adversaires) {
    const issue = combattre(armee, adversaire);
    puissance += issue.detruit;
    tenue += issue.garde;
  }
  puissance /= adversaires.length;
  tenue /= adversaires.length;
  return { ...formation, puissance, tenue, note: puissance + tenue };
}

const A_HAUTEUR = 10;

/** The opponents against whom the army's fights are closest: there a small gain shows most. */
export function aSaHauteur(ecurie: Ecurie, formation: Formation): readonly Armee[] {
  aligner(armee, equipeDe(ecurie, formation), formation.troupe);
  return ADVERSAIRES.map((adversaire) => {
    const { garde, detruit } = combattre(armee, adversaire);
    return { adversaire, ecart: Math.abs(garde + detruit - 1) };
  })
    .sort((a, b) => a.ecart - b.ecart)
    .slice(0, A_HAUTEUR)
    .map(({ adversaire }) => adversaire);
}

const PLACEMENTS = [
  [0, 1, 2],
  [0, 2, 1],
  [1, 0, 2],
  [1, 2, 0],
  [2, 0, 1],
  [2, 1, 0],
] as const;

/** The six placements and four troops of three dragons. */
export const formations = (trio: Formation['places']) =>
  PLACEMENTS.flatMap(([gauche, centre, droit]) =>
    TROUPES.map((troupe) => ({ places: [trio[gauche], trio[centre], trio[droit]] as const, troupe })),
  );

/** A troop that beats none and fears none, for a first sort that favours none. */
const SANS_RIVALE = TROUPES.length;

/** Two opponents on the rung that an army of the player's best dragons just about holds. */
function aHauteur(ecurie: Ecurie): readonly Armee[] {
  const force = ({ cavalerie: { troupes, attaque } }: Ecurie[number]) => troupes * attaque;
  const [a, b, c] = ecurie.toSorted((a, b) => force(b) - force(a)).map(({ cavalerie }) => cavalerie);
  aligner(armee, [a!, b!, c!], 'cavalerie');
  const parEchelon = JOUEURS.length / BETES.length;
  const tenu = BETES.findLastIndex((_, i) => {
    const { garde, detruit } = combattre(armee, JOUEURS[parEchelon * i]!);
    return garde + detruit >= 1;
  });
  const echelon = Math.max(tenu, 0);
  return [{ ...JOUEURS[parEchelon * echelon]!, troupe: SANS_RIVALE }, BETES[echelon]!];
}

/** The formation of three dragons that does best against a few opponents. */
function essayer(ecurie: Ecurie, trio: Formation['places'], adversaires: readonly Armee[]) {
  let meilleure: Formation = { places: trio, troupe: 'cavalerie' };
  let record = -1;
  for (const formation of formations(trio)) {
    aligner(armee, equipeDe(ecurie, formation), formation.troupe);
    let note = 0;
    for (const adversaire of adversaires) {
      const { garde, detruit } = combattre(armee, adversaire);
      note += garde + detruit;
    }
    if (note <= record) continue;
    record = note;
    meilleure = formation;
  }
  return meilleure;
}

/** How many trios try all their formations against every opponent. */
const FINALISTES = 300;

export const parNote = (a: ArmeeNotee, b: ArmeeNotee) => b.note - a.note;

/**
 * Plays every army that the player can field. Each trio first looks for its best formation against two
 * opponents and then meets all of them; the best trios try all their formations again, against all. Gives one
 * army for each trio, best first.
 */
export function jouerTout(ecurie: Ecurie, suivre: Suivi = () => {}): ArmeeNotee[] {
  const trios: Formation['places'][] = [];
  for (let a = 0; a < ecurie.length; a++)
    for (let b = a + 1; b < ecurie.length; b++)
      for (let c = b + 1; c < ecurie.length; c++) trios.push([a, b, c]);
  if (trios.length === 0) return [];

  const adversaires = aHauteur(ecurie);
  const essais = trios.map((trio, i) => {
    suivre(i, trios.length, 1);
    return essayer(ecurie, trio, adversaires);
  });
  const finalistes = Math.min(FINALISTES, trios.length);
  const notees = essais.map((formation, i) => {
    suivre(i, trios.length + finalistes, 2);
    return noter(ecurie, formation);
  });
  notees.sort(parNote);
  for (let i = 0; i < finalistes; i++) {
    suivre(trios.length + i, trios.length + finalistes, 2);
    const formees = formations(notees[i]!.places).map((formation) => noter(ecurie, formation));
    notees[i] = formees.sort(parNote)[0]!;
  }
  return notees.sort(parNote);
}
