import { VANGUARD_LEVEL, vanguardOf } from '@/data/avantGardes';
import { DRAGON_SPEED, type Race, SPEED_RANK, type TypeTroupe } from '@/data/dragons';
import { MESURES } from '@/data/mesures';
import { nodeId } from '@/data/reliques';
import { affinityOf } from '@/data/troupes';
import type { DragonPossede, Joueur } from '../joueur';
import {
  CAPACITES,
  type Effet,
  effetDe,
  MANCHES,
  NATURES,
  ORDRE_RENFORCE,
  presence,
  type Quoi,
  RENFORT_ORDRE,
  TAGS,
  type TypeDegats,
} from './capacites';

export type TroupeArmee = Exclude<TypeTroupe, 'siege'>;
/** In a circle in which each troop beats the next. */
export const TROUPES: readonly TroupeArmee[] = ['cavalerie', 'bouclier', 'arc', 'piquier'];

// The heirlooms' nodes follow the orders of the next three lists
const STATS = ['force', 'inst', 'intel', 'init'] as const;
const RACES: readonly Race[] = ['Sentinelle', 'Chasseur', 'Guerrier', 'Champion'];
const RARETES = ['Rare', 'Epic', 'Legendary'];

type Stat = (typeof STATS)[number];

/** The stat that gives a kind of damage its strength, and the one that resists it. */
const TRIANGLE: Readonly<Record<TypeDegats, readonly [Stat, Stat]>> = {
  physique: ['force', 'inst'],
  tactique: ['inst', 'intel'],
  feu: ['intel', 'init'],
};
const TYPES = Object.keys(TRIANGLE) as TypeDegats[];

const PROFILS: Readonly<Record<Race, Readonly<Record<Stat, number>>>> = {
  Guerrier: { force: 12.5, inst: 9.5, intel: 8.5, init: 9.5 },
  Champion: { force: 10.5, inst: 10.5, intel: 9.5, init: 9.5 },
  Chasseur: { force: 8.5, inst: 9.5, intel: 12.5, init: 9.5 },
  Sentinelle: { force: 8.5, inst: 12.5, intel: 9.5, init: 9.5 },
};

const CAPITALES: Readonly<Record<Stat | TroupeArmee, string>> = {
  cavalerie: 'theeyrie',
  bouclier: 'casterlyrock',
  piquier: 'stormsend',
  arc: 'riverrun',
  init: 'kingslanding',
  force: 'harrenhal',
  intel: 'dragonstone',
  inst: 'winterfell',
};

/** What a dragon is worth beyond its numbers, from the fights in which all dragons were equal. */
const TALENTS = new Map(MESURES.map(({ id, note }) => [id, 1 + 0.4 * note]));

/** Strengths of effects by round, for each thing that they move: see `RANGEE`. */
export type Effets = Float64Array;
export const RANGEE: Readonly<Record<Quoi, number>> = {
  degats: 0,
  tenue: MANCHES,
  initiative: 2 * MANCHES,
  troupes: 3 * MANCHES,
};
export const effetsVides = (): Effets => new Float64Array(4 * MANCHES);

export function ajouter(effets: Effets, { quoi, valeur, manches }: Omit<Effet, 'sur'>, fois = 1) {
  for (const manche of manches) effets[RANGEE[quoi] + manche - 1]! += valeur * fois;
}

/** A dragon with its troops, ready to fight. */
export type Combattant = {
  dragon: DragonPossede;
  troupes: number;
  initiative: number;
  /** The place in `TYPES` of what it strikes with, and how hard it does. */
  type: number;
  attaque: number;
  /** What it opposes to each of `TYPES`. */
  resistance: readonly number[];
  /** How much better it strikes and holds against the game's own enemies. */
  chasse: { attaque: number; resistance: number };
  /** How much it draws the enemy's blows: 1 unless it taunts. */
  cible: number;
  /** The blow of its order in each round, and the state that raises it. */
  ordre: Float64Array;
  combo: { etat: number; fois: number } | null;
  /** The share of the fight in which it holds dragons in each of `TAGS`. */
  etats: Float64Array;
  avantGarde: ReturnType<typeof lireAvantGarde>;
  soi: Effets;
  allies: Effets;
  ennemis: Effets;
};

const somme = (valeurs: readonly number[]) => valeurs.reduce((total, valeur) => total + valeur, 0);

const niveaux = ({ research }: Joueur, ...noeuds: string[]) =>
  somme(noeuds.map((noeud) => research.get(noeud) ?? 0));

/** A level of a research node is worth one percent. */
const recherche = (joueur: Joueur, ...noeuds: string[]) => niveaux(joueur, ...noeuds) / 100;

/** A rank of an heirloom node is worth `pourcent`, raised by the amplifier of its cluster. */
const relique = ({ heirloom }: Joueur, grappe: number, noeud: number, pourcent: number) =>
  ((heirloom.get(nodeId('dragon', grappe, noeud)) ?? 0) / 100) *
  pourcent *
  (1 + 0.0055 * (heirloom.get(nodeId('dragon', grappe, 'a')) ?? 0));

const capitale = ({ capitales }: Joueur, cle: Stat | TroupeArmee) =>
  capitales.has(CAPITALES[cle]) ? 0.05 : 0;

/** Troops that each level of these nodes adds to every dragon. */
export const ARMEES_DE_DRAGON: Readonly<Record<string, number>> = {
  soin_army1: 250,
  soin_army2: 500,
  soin_army3: 1000,
  soin_army4: 250,
};

/** The troops that a dragon carries at a level. */
export const troupesPortees = (joueur: Joueur, level: number) =>
  1000 +
  150 * level +
  somme(Object.entries(ARMEES_DE_DRAGON).map(([noeud, troupes]) => troupes * niveaux(joueur, noeud)));

/** What the player read in the game corrects the estimate, as far as it is believable. */
function troupes(joueur: Joueur, { level, lues }: DragonPossede) {
  const ecart = lues ? lues.troupes / troupesPortees(joueur, lues.level) : 1;
  return troupesPortees(joueur, level) * Math.min(Math.max(ecart, 0.5), 2);
}

function stats(joueur: Joueur, { fiche, level, stars }: DragonPossede, affinite: number) {
  const race = RACES.indexOf(fiche.breed);
  const vitesse = DRAGON_SPEED.get(fiche.id);
  const acquis = affinite * (1 + level / 20) * (1 + 0.05 * (stars - 1)) * (TALENTS.get(fiche.id) ?? 1);
  const valeur = (stat: Stat) => {
    const noeud = STATS.indexOf(stat);
    const bonus =
      recherche(joueur, `soin_${stat}1`, `soin_${stat}2`) +
      relique(joueur, 4, 4 * race + noeud, 0.18) +
      relique(joueur, 7, noeud, 0.37) +
      relique(joueur, 8, RARETES.indexOf(fiche.rarity), 0.31) +
      capitale(joueur, stat);
    const allure = stat === 'init' && vitesse ? 0.8 + 0.1 * SPEED_RANK[vitesse] : 1;
    return PROFILS[fiche.breed][stat] * acquis * allure * (1 + bonus);
  };
  return { force: valeur('force'), inst: valeur('inst'), intel: valeur('intel'), init: valeur('init') };
}

/**
 * The vanguard abilities: what the centre gains, what the flank that each favours gains, and the kind of
 * damage that they are limited to.
 */
const AVANT_GARDES: Readonly<Record<string, readonly [Quoi, Quoi, TypeDegats?]>> = {
  warriorsResilience: ['tenue', 'tenue'],
  warriorsZeal: ['degats', 'degats', 'physique'],
  championsBrilliance: ['degats', 'degats'],
  championsVigor: ['tenue', 'tenue'],
  huntersWrath: ['degats', 'degats', 'feu'],
  huntersCunning: ['degats', 'degats', 'feu'],
  sentinelsPresence: ['degats', 'tenue'],
  sentinelsWit: ['degats', 'degats', 'tactique'],
};

function lireAvantGarde({ fiche, level }: DragonPossede) {
  const capacite = vanguardOf(fiche.id);
  if (!capacite || level < VANGUARD_LEVEL) return null;
  const [centre, flanc, type] = AVANT_GARDES[capacite.key]!;
  return { centre, flanc, type: type && TYPES.indexOf(type), cote: capacite.flank === 'gauche' ? 0 : 2 };
}

export function combattant(joueur: Joueur, dragon: DragonPossede, troupe: TroupeArmee): Combattant {
  const { fiche, habits } = dragon;
  const { degats, manches, force, poses, combo, habits: natures } = CAPACITES[fiche.id]!;
  const valeurs = stats(joueur, dragon, { green: 1.2, neutral: 1, red: 0.8 }[affinityOf(fiche, troupe)]);
  const race = RACES.indexOf(fiche.breed);
  const cle = fiche.breed.toLowerCase();
  const frappe =
    1 +
    recherche(joueur, `tac_dmg1_${troupe}`, `tac_dmg2_${troupe}`, `soin_dmg1_${cle}`, `soin_dmg2_${cle}`) +
    relique(joueur, 2, race, 0.18) +
    relique(joueur, 5, race, 0.37) +
    capitale(joueur, troupe);
  const defense =
    1 +
    recherche(joueur, `tac_def1_${troupe}`, `tac_def2_${troupe}`, `soin_def1_${cle}`, `soin_def2_${cle}`) +
    relique(joueur, 3, race, 0.18) +
    relique(joueur, 6, race, 0.37);

  const renfort = 1 + RENFORT_ORDRE * (habits[natures.indexOf(ORDRE_RENFORCE)] ?? 0);
  const ordre = new Float64Array(MANCHES);
  for (const manche of manches) ordre[manche - 1] = force * renfort;
  const effets = { soi: effetsVides(), allies: effetsVides(), ennemis: effetsVides() };
  for (const pose of poses) {
    const effet = effetDe(pose);
    if (effet) ajouter(effets[effet.sur], effet, renfort);
  }
  for (const [i, nature] of [...natures].entries()) {
    const effet = NATURES[nature];
    if (effet) ajouter(effets[effet.sur], effet, habits[i]);
  }
  const provocation = poses.find(([etat]) => etat === 'taunt');

  return {
    dragon,
    troupes: troupes(joueur, dragon),
    initiative: valeurs.init,
    type: TYPES.indexOf(degats),
    attaque: valeurs[TRIANGLE[degats][0]] * frappe,
    resistance: TYPES.map((type) => valeurs[TRIANGLE[type][1]] * defense),
    chasse: {
      attaque: 1 + recherche(joueur, 'tac_assaut'),
      resistance: 1 + recherche(joueur, 'tac_defrob'),
    },
    cible: provocation ? 1 + provocation[1] * provocation[2] : 1,
    ordre,
    combo: combo ? { etat: TAGS.indexOf(combo[0]), fois: combo[1] } : null,
    etats: Float64Array.from(TAGS, (tag) => somme(poses.filter(([etat]) => etat === tag).map(presence))),
    avantGarde: lireAvantGarde(dragon),
    ...effets,
  };
}
