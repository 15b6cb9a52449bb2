import { moyenne } from '@/core/somme';
import { DRAGONS } from '@/data/dragons';
import { type Armee, aligner, type Equipe } from '../combat/armee';
import {
  ATTAQUE_DE_BASE,
  type Combattant,
  combattant,
  croissance,
  statsDe,
  TROUPES,
  type TroupeArmee,
} from '../combat/combattant';
import { programmer, programmeVide } from '../combat/programme';
import { STATS, TYPES } from '../combat/volets';
import { type Joueur, lireJoueur } from '../joueur';

/** How strong a player is. */
export type Hauteur = {
  /** The level of the highest dragon: the beast's. */
  niveau: number;
  /** The mean of the three highest troops, and of the three highest mean stats. */
  troupes: number;
  stats: number;
};

/** Whom every army of a player meets. */
export type Adversaires = {
  hauteur: Hauteur;
  /** Thirty-six reference armies, weakest first: one of each troop at each of `FORCES`. */
  joueurs: readonly Armee[];
  bete: Armee;
};

/**
 * The reference armies' strength beside the player's best dragons: from a quarter, where a fifth army still wins,
 * to twice, where the first one loses.
 */
const FORCES = Array.from({ length: 9 }, (_, i) => 2 ** (-2 + (3 * i) / 8));
/** Reference armies lead a troop that suits them, as a player's do. */
const VERT = 1.2;

const trois = (valeurs: readonly number[]) => moyenne(valeurs.toSorted((a, b) => b - a).slice(0, 3));

/** It moves by as little as the dragons do: no step up makes the opponents jump. */
function hauteurDe(joueur: Joueur): Hauteur {
  const { dragons } = joueur;
  return {
    niveau: Math.max(1, ...dragons.map(({ level }) => level)),
    troupes: trois(dragons.map(({ troupes }) => troupes)) || 1,
    stats: trois(dragons.map((dragon) => moyenne(Object.values(statsDe(joueur, dragon))))) || 1,
  };
}

/** The reference dragons' abilities are those of a dragon half way up; their troops and stats follow the player. */
const MODELE = { owned: true, level: 30, stars: 6, habits: [2, 2, 2] };

/** For each troop, nine trios that go round the dragons that lead it well, in the catalogue's order. */
const EQUIPES = (() => {
  const joueur = lireJoueur({ data: Object.fromEntries(DRAGONS.map(({ id }) => [id, MODELE])) });
  return TROUPES.map((troupe) => {
    const verts = joueur.dragons
      .filter(({ fiche }) => fiche.green.includes(troupe))
      .map((dragon) => combattant(joueur, dragon, troupe));
    const dragon = (rang: number) => verts[rang % verts.length]!;
    return FORCES.map((_, i): Equipe => [dragon(2 * i), dragon(2 * i + 5), dragon(2 * i + 9)]);
  });
})();

/** A strength is shared between troops and stats, so that the turn order varies too. */
function aLaForce(equipe: Equipe, troupe: TroupeArmee, { troupes, stats }: Hauteur, force: number): Armee {
  const regler = (dragon: Combattant): Combattant => {
    const echelle = (VERT * stats * Math.sqrt(force)) / moyenne(dragon.stats);
    return {
      ...dragon,
      troupes: troupes * Math.sqrt(force),
      stats: dragon.stats.map((stat) => stat * echelle),
    };
  };
  return aligner([regler(equipe[0]), regler(equipe[1]), regler(equipe[2])], troupe);
}

/** The reference armies of a height. */
export const joueursDe = (hauteur: Hauteur): Armee[] =>
  FORCES.flatMap((force, i) => TROUPES.map((troupe, k) => aLaForce(EQUIPES[k]![i]!, troupe, hauteur, force)));

/** The same thirty-six armies, all at one strength: 1 is that of the player's best dragons. */
export const rivauxDe = (hauteur: Hauteur, force: number): Armee[] =>
  TROUPES.flatMap((troupe, k) => EQUIPES[k]!.map((equipe) => aLaForce(equipe, troupe, hauteur, force)));

/** Three heads, each with its own kind of damage, and a second attack every other round on average. */
const TETES = TYPES.map((type) =>
  programmer(programmeVide(), [ATTAQUE_DE_BASE, { ...ATTAQUE_DE_BASE, chance: 0.5 }], {
    habits: [],
    type,
    meilleur: type,
  }),
);

function monstre(troupes: number, stats: number): Equipe {
  const tete = (type: number): Combattant => ({
    race: null,
    troupes,
    stats: STATS.map(() => stats),
    type,
    frappe: 1,
    defense: 1,
    chasse: { frappe: 1, defense: 1 },
    programme: TETES[type]!,
    avantGarde: [],
  });
  return [tete(0), tete(1), tete(2)];
}

/**
 * The beast of a level; `force` makes it bigger. Its figures are ours: those of three plain dragons of that level,
 * with a star for every ten levels and research that has kept pace.
 */
export const bete = (niveau: number, force = 1): Armee =>
  aligner(monstre(force * (1000 + 250 * niveau), 10 * croissance(niveau, 1 + niveau / 10)), null, true);

/**
 * A beast that hardly any of the player's armies beats: one fight tells their formations apart. One that they beat
 * flatters a healer's worst troop, which wins so late that another Recovery has come.
 */
export const beteDEssai = ({ troupes, stats }: Hauteur): Armee =>
  aligner(monstre(1.4 * troupes, stats), null);

/** As many troops as no fight uses up, each so much weaker that the army strikes as it did. */
function inepuisable({ equipe, ...armee }: Armee): Armee {
  const multiplier = (dragon: Combattant): Combattant => ({
    ...dragon,
    troupes: 1e6 * dragon.troupes,
    frappe: dragon.frappe / 1e6,
  });
  return { ...armee, equipe: [multiplier(equipe[0]), multiplier(equipe[1]), multiplier(equipe[2])] };
}

/** The same opponents, who strike as hard and never run out. */
export const inepuisables = ({ hauteur, joueurs, bete }: Adversaires): Adversaires => ({
  hauteur,
  joueurs: joueurs.map(inepuisable),
  bete: inepuisable(bete),
});

export function adversairesDe(joueur: Joueur): Adversaires {
  const hauteur = hauteurDe(joueur);
  return { hauteur, joueurs: joueursDe(hauteur), bete: bete(hauteur.niveau) };
}
