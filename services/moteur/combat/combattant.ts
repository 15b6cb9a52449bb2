import { DRAGON_SPEED, type DragonCatalogue, type Race, SPEED_RANK, type TypeTroupe } from '@/data/dragons';
import { nodeId } from '@/data/reliques';
import { affinityOf } from '@/data/troupes';
import type { DragonPossede, Joueur } from '../joueur';
import { voletsAvantGarde } from './avantGardes';
import { renfortOrdre, voletsHabitude } from './habitudes';
import { ORDRES } from './ordres';
import { type Pas, type Porteur, type Programme, programmer, programmeVide } from './programme';
import { STATS, type Stat, TOUTES, TYPES, type TypeDegats, type Volet } from './volets';

export type TroupeArmee = Exclude<TypeTroupe, 'siege'>;
/** In a circle in which each troop beats the next. */
export const TROUPES: readonly TroupeArmee[] = ['cavalerie', 'bouclier', 'arc', 'piquier'];

// The heirlooms' nodes follow the orders of these two lists
const RACES: readonly Race[] = ['Sentinelle', 'Chasseur', 'Guerrier', 'Champion'];
const RARETES = ['Rare', 'Epic', 'Legendary'];

/** The game doesn't tell the dragons' stats: these lean each breed towards its key stat. */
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

const AFFINITES = { green: 1.2, neutral: 1, red: 0.8 };
/** What each star after the first adds to the base stats. */
const ETOILE = 0.2;

/** A dragon with its troops, ready to fight. */
export type Combattant = {
  race: Race | null;
  troupes: number;
  /** In the order of `STATS`. */
  stats: readonly number[];
  /** The place in `TYPES` of its basic attack. */
  type: number;
  /** What multiplies its blows and divides those that it takes; then again against the game's own enemies. */
  frappe: number;
  defense: number;
  chasse: { frappe: number; defense: number };
  programme: Programme;
  /** What it adds when it holds the centre. */
  avantGarde: readonly Pas[];
};

/** A level of a research node is worth one percent: our figure. */
const recherche = ({ research }: Joueur, ...noeuds: string[]) =>
  noeuds.reduce((total, noeud) => total + (research.get(noeud) ?? 0), 0) / 100;

/** A rank of an heirloom node is worth `pourcent`, raised by the amplifier of its cluster. */
const relique = ({ heirloom }: Joueur, grappe: number, noeud: number, pourcent: number) =>
  ((heirloom.get(nodeId('dragon', grappe, noeud)) ?? 0) / 100) *
  pourcent *
  (1 + 0.0055 * (heirloom.get(nodeId('dragon', grappe, 'a')) ?? 0));

const capitale = ({ capitales }: Joueur, cle: Stat | TroupeArmee) =>
  capitales.has(CAPITALES[cle]) ? 0.05 : 0;

/** What a level and stars make of a stat. */
export const croissance = (level: number, stars: number) => (1 + level / 20) * (1 + ETOILE * (stars - 1));

/** A dragon's stats on this account, before its troop's affinity. */
export function statsDe(
  joueur: Joueur,
  { fiche, level, stars, facteur }: DragonPossede,
): Record<Stat, number> {
  const race = RACES.indexOf(fiche.breed);
  const vitesse = DRAGON_SPEED.get(fiche.id);
  const valeur = (stat: Stat) => {
    const noeud = STATS.indexOf(stat);
    const bonus =
      recherche(joueur, `soin_${stat}1`, `soin_${stat}2`) +
      relique(joueur, 4, 4 * race + noeud, 0.18) +
      relique(joueur, 7, noeud, 0.37) +
      relique(joueur, 8, RARETES.indexOf(fiche.rarity), 0.31) +
      capitale(joueur, stat);
    const allure = stat === 'init' && vitesse ? 0.8 + 0.1 * SPEED_RANK[vitesse] : 1;
    return PROFILS[fiche.breed][stat] * facteur * croissance(level, stars) * allure * (1 + bonus);
  };
  return { force: valeur('force'), inst: valeur('inst'), intel: valeur('intel'), init: valeur('init') };
}

/** What the account multiplies a dragon's blows by with a troop, and divides the blows that it takes by. */
function bonusDe(joueur: Joueur, { breed }: DragonCatalogue, troupe: TroupeArmee) {
  const race = RACES.indexOf(breed);
  const cle = breed.toLowerCase();
  return {
    frappe:
      1 +
      recherche(joueur, `tac_dmg1_${troupe}`, `tac_dmg2_${troupe}`, `soin_dmg1_${cle}`, `soin_dmg2_${cle}`) +
      relique(joueur, 2, race, 0.18) +
      relique(joueur, 5, race, 0.37) +
      capitale(joueur, troupe),
    defense:
      1 +
      recherche(joueur, `tac_def1_${troupe}`, `tac_def2_${troupe}`, `soin_def1_${cle}`, `soin_def2_${cle}`) +
      relique(joueur, 3, race, 0.18) +
      relique(joueur, 6, race, 0.37),
  };
}

const TYPE_DE_RACE: Partial<Record<Race, TypeDegats>> = {
  Guerrier: 'physique',
  Sentinelle: 'tactique',
  Chasseur: 'feu',
};

/** The kind of a dragon's basic attack: its breed's, and for a Champion that of its order. */
function typeDe({ id, breed }: DragonCatalogue): TypeDegats {
  const type = TYPE_DE_RACE[breed] ?? ORDRES[id]!.find((volet) => volet.genre === 'coup')?.type;
  return type && type !== 'meilleur' ? type : 'physique';
}

export const ATTAQUE_DE_BASE: Volet = { genre: 'attaque', manches: TOUTES };

/** What a dragon does beside its basic attack. */
export type Capacites = Readonly<
  Record<'ordre' | 'habitudes' | 'avantGarde' | 'commandant', readonly Volet[]>
>;

/** The abilities that a dragon's level and stars have opened. */
export const capacitesDe = ({ fiche: { id }, level, stars, habits }: DragonPossede): Capacites => ({
  ordre: ORDRES[id]!.filter(({ etoiles = 1 }) => stars >= etoiles),
  habitudes: habits.flatMap((rang, habitude) => voletsHabitude(id, habitude, rang)),
  avantGarde: voletsAvantGarde(id, level),
  commandant: [],
});

export function combattant(
  joueur: Joueur,
  dragon: DragonPossede,
  troupe: TroupeArmee,
  { ordre, habitudes, avantGarde, commandant } = capacitesDe(dragon),
): Combattant {
  const { fiche, habits } = dragon;
  const stats = statsDe(joueur, dragon);
  const porteur: Porteur = {
    habits,
    type: typeDe(fiche),
    meilleur: stats.inst > stats.force ? 'tactique' : 'physique',
  };
  const programme = programmer(programmeVide(), [ATTAQUE_DE_BASE, ...habitudes, ...commandant], porteur);
  const { frappe, defense } = bonusDe(joueur, fiche, troupe);
  return {
    race: fiche.breed,
    troupes: dragon.troupes,
    stats: STATS.map((stat) => stats[stat] * AFFINITES[affinityOf(fiche, troupe)]),
    type: TYPES.indexOf(porteur.type),
    frappe,
    defense,
    chasse: { frappe: 1 + recherche(joueur, 'tac_assaut'), defense: 1 + recherche(joueur, 'tac_defrob') },
    programme: programmer(programme, ordre, porteur, renfortOrdre(fiche.id, habits)),
    avantGarde: programmer(programmeVide(), avantGarde, porteur).permanents,
  };
}
