import type { CodeTroupe } from '@/data/troupes';

/** Left flank, centre, right flank, and their troop. */
export type TrioPlace = { ids: readonly string[]; troupe: CodeTroupe };

/** The first twelve of a ranking, the first three of each troop, and the first that holds each dragon. */
export type Palmares<T> = {
  top: readonly T[];
  parTroupe: Readonly<Partial<Record<CodeTroupe, readonly T[]>>>;
  parDragon: Readonly<Record<string, T>>;
};

export type TrioMesure = TrioPlace & {
  /** Troops destroyed plus troops kept, on the measured table's scale. */
  score: number;
  /** In percent of the block's first score, with one decimal. */
  rel: number;
  /** Rosters that field it, in any placement; 0 under three. */
  joueurs: number;
};

export type ParametresMesure = {
  stars: number;
  /** The level of each unlocked habit. */
  habits: number;
  level: number;
  objective: string;
  /** Only the habits that the stars unlock take part. */
  debloquees: boolean;
};

export type BlocEtoiles = { params: ParametresMesure; trios: number } & Palmares<TrioMesure>;

/** Its own block is that of the default level. */
export type ClassementTrios = BlocEtoiles & {
  /** An ISO day. */
  genere: string;
  joueursRosters: number;
  defaut: number;
  etoiles: Readonly<Record<string, BlocEtoiles>>;
};

/** `part` is `joueurs` as a share of all; `etoiles` follows `ids`. */
export type TrioReel = TrioPlace & { joueurs: number; part: number; etoiles: readonly number[] };
export type CentreReel = { id: string; armees: number };

/** What the composer makes of many rosters. */
export type ArmeesReelles = Palmares<TrioReel> & {
  genere: string;
  joueurs: number;
  armees: number;
  /** The fewest rosters that field a listed trio. */
  min: number;
  troupes: Readonly<Record<CodeTroupe, number>>;
  centre: readonly CentreReel[];
};

export type DonneesFormations = { MESUREES: ClassementTrios; REELLES: ArmeesReelles };

/** The measured table, which we can't play again, or our engine: on equal dragons, or on sample rosters. */
type Origine = 'table' | 'moteur';

export type LigneMesuree = readonly [
  ids: string,
  troupe: CodeTroupe,
  score: number,
  joueurs: number,
  Origine,
];
export type LigneReelle = readonly [
  ids: string,
  troupe: CodeTroupe,
  joueurs: number,
  etoiles: number[],
  Origine,
];
export type LigneCentre = readonly [id: string, armees: number, Origine];

/** The data as it is stored: each list best first. */
export type Releve = {
  etoiles: Record<number, LigneMesuree[]>;
  armees: LigneReelle[];
  centres: LigneCentre[];
};
