/*
 * Builds the three research trees from compact tables of node ids and maximum levels. `branche`
 * turns each table into a numbered tier and finds the label and effect of its nodes by id, while
 * `famille` writes the tables whose ids differ only in their ending. All this runs once, when the
 * module loads, and `allNodes` later flattens the result in display order.
 */
import { texteJeu } from './textes';

export type BrancheRecherche = 'infra' | 'tactiques' | 'soins';

export interface NoeudRecherche {
  /** Known to the engine, to the player's record and to the texts `research.node.<id>`. */
  id: string;
  /**
   * Empty if the catalogue lacks the key, as `texteJeu` doesn't throw.
   */
  label: string;
  effect: string;
  max: number;
  /** The game has not confirmed the maximum. */
  approx?: boolean;
}

export interface PalierRecherche {
  /**
   * Counts from 1: tier `n` is at index `n - 1` of its branch.
   */
  n: number;
  nodes: readonly NoeudRecherche[];
  note?: string;
}

/** The highest level of each node of a tier, in display order. */
type Niveaux = Readonly<Record<string, number>>;

/**
 * The order of the arguments numbers the tiers, and the order of keys places the nodes.
 * `Object.entries` keeps that order unless a key looks like an integer, which would come first.
 */
const branche = (...paliers: readonly Niveaux[]): readonly PalierRecherche[] =>
  paliers.map((niveaux, i) => ({
    n: i + 1,
    nodes: Object.entries(niveaux).map(([id, max]) => ({
      id,
      label: texteJeu(`research.node.${id}.label`),
      effect: texteJeu(`research.node.${id}.effect`),
      max,
    })),
  }));

/**
 * `famille('tac_dmg1_', TROUPES, 5)` gives `tac_dmg1_cavalerie: 5`, `tac_dmg1_arc: 5` and so on,
 * in the order of the list.
 */
const famille = (debut: string, membres: readonly string[], max: number): Niveaux =>
  Object.fromEntries(membres.map((membre) => [debut + membre, max]));

/**
 * These endings are part of node ids, so a new spelling would also change the text keys.
 */
const TROUPES = ['cavalerie', 'arc', 'piquier', 'bouclier'];
const RACES = ['champion', 'guerrier', 'sentinelle', 'chasseur'];

export const INFRA = branche(
  { inf_grenier: 15, inf_scierie: 15, inf_carriere: 15, inf_fonderie: 15 },
  { inf_entrepot: 15, inf_caserne: 15 },
  { inf_recrut: 15 },
  { inf_banneret: 15 },
  { inf_cartographe: 10, inf_escarmouche: 5 },
  { inf_grenier2: 15, inf_scierie2: 15, inf_carriere2: 15, inf_fonderie2: 15 },
  { inf_entrepot2: 15 },
  { inf_manoff: 10, inf_mandef: 10 },
);

export const TACTIQUES = branche(
  { tac_slots: 4 },
  { tac_cmdseat: 5, tac_marche: 15, tac_assaut: 15, tac_defrob: 15 },
  famille('tac_dmg1_', TROUPES, 5),
  { tac_siege: 15, tac_xp: 10 },
  famille('tac_def1_', TROUPES, 5),
  { tac_repos: 5, tac_ruines: 4 },
  famille('tac_dmg2_', TROUPES, 10),
  { tac_renforts: 10 },
  famille('tac_def2_', TROUPES, 10),
);

export const SOINS = branche(
  { soin_army1: 5 },
  { soin_init1: 5, soin_inst1: 5, soin_intel1: 5, soin_force1: 5 },
  { soin_army2: 5 },
  famille('soin_dmg1_', RACES, 5),
  { soin_army3: 5 },
  famille('soin_def1_', RACES, 5),
  { soin_init2: 10, soin_inst2: 10, soin_intel2: 10, soin_force2: 10 },
  { soin_army4: 5 },
  famille('soin_dmg2_', RACES, 10),
  famille('soin_def2_', RACES, 10),
);

/**
 * The order of the keys is the order of branches in `allNodes`.
 */
export const TREES: Readonly<Record<BrancheRecherche, readonly PalierRecherche[]>> = {
  infra: INFRA,
  tactiques: TACTIQUES,
  soins: SOINS,
};

export const BRANCH_LABEL: Readonly<Record<BrancheRecherche, string>> = {
  infra: texteJeu('research.branch.infra'),
  tactiques: texteJeu('research.branch.tactiques'),
  soins: texteJeu('research.branch.soins'),
};

export const allNodes = (): NoeudRecherche[] =>
  Object.values(TREES).flatMap((paliers) => paliers.flatMap((palier) => palier.nodes));

/** Nodes that the other reigns lack. */
export const AMELIORATIONS_REGNE_3: ReadonlySet<string> = new Set([
  'inf_cartographe',
  'inf_manoff',
  'inf_mandef',
]);
