import { borner } from '@/core/borner';

/** A battle plan's records, and the tables that every part of it shares. */

export const CODE_PLAN = /^[A-Z2-9]{8}$/;
export const HEURE = /^([01]\d|2[0-3]):[0-5]\d$/;

/** What the services store of a plan. Texts are counted in UTF-16 units. */
export const LIMITES = {
  titre: 80,
  consignes: 4000,
  note: 300,
  nomEquipe: 30,
  ordres: 120,
  points: 40,
  /** The alliances of one order, and its teams. */
  porteurs: 12,
  equipes: 40,
  membres: 60,
  phase: 9,
  tuiles: 99,
} as const;

export const GENRES = ['fleche', 'parcours', 'zone', 'frontiere', 'repere'] as const;
export type Genre = (typeof GENRES)[number];

export const ACTION_EMOJI = {
  attaque: '⚔️',
  conquete: '🚩',
  defense: '🛡️',
  renfort: '➕',
  route: '🚧',
  ralliement: '📯',
  danger: '⚠️',
  paix: '🕊️',
  nettoyage: '🧹',
  tuiles: '🏴',
  demenagement: '🏠',
  autre: '✏️',
} as const;
export type Action = keyof typeof ACTION_EMOJI;
export const ACTIONS = Object.keys(ACTION_EMOJI) as readonly Action[];

export const ACTION_COULEUR: Record<Action, string> = {
  attaque: '#D23F31',
  conquete: '#D99A00',
  defense: '#2F6FD1',
  renfort: '#2E9E5B',
  route: '#7A5A33',
  ralliement: '#8A4FD3',
  danger: '#E5532D',
  paix: '#1E9E6A',
  nettoyage: '#C2185B',
  tuiles: '#00897B',
  demenagement: '#3949AB',
  autre: '#5E574B',
};

export const LIEU_EMOJI = {
  castle: '🏰',
  town: '🏘️',
  harbor: '⚓',
  dragonsanctum: '🐉',
  bridge: '🌉',
  tunnel: '⛰️',
  crossing: '🛶',
} as const;
export type CategoriePlan = keyof typeof LIEU_EMOJI;

/** The places that join territories. */
export const PASSAGE: ReadonlySet<string> = new Set(['bridge', 'tunnel', 'crossing']);

/** Its range tells what it names: a territory (1 to 254), a place (from 10000), or a free point (from `LIBRE`). */
export type PointPlan = number;

export const LIBRE = 100_000_000;
export const estLibre = (point: PointPlan) => point >= LIBRE && point < 130_000_000;
export const estLieu = (point: PointPlan) => point >= 10_000 && point < LIBRE;

const tenir = (valeur: number, max: number) => borner(Math.round(valeur), 0, max);

/** From the game's coordinates. */
export const pointLibre = (x: number, y: number): PointPlan =>
  LIBRE + tenir(x, 2999) * 10_000 + tenir(y, 9999);

export const coordsLibre = (point: PointPlan): [number, number] => [
  Math.floor((point - LIBRE) / 10_000),
  (point - LIBRE) % 10_000,
];

/** In pixels of the index picture. */
export function libreVersImage(point: PointPlan): [number, number] {
  const [x, y] = coordsLibre(point);
  return [x / 4, (3308 - y) / 4];
}

/** Its number, wherever it shows, is its place in the plan's whole list, from 1. */
export type OrdrePlan = {
  id: string;
  k: Genre;
  pts: PointPlan[];
  act: Action;
  /** The alliances that carry it out. */
  al: number[];
  /** "HH:MM", in UTC. */
  h: string | null;
  note: string;
  /** A zone's own colour. */
  c: string | null;
  ph?: number;
  /** It belongs to the detail level. */
  d?: true;
  /** The teams that carry it out. */
  eq?: string[];
  /** How many tiles to take. */
  n?: number;
};

export type EquipePlan = {
  id: string;
  al: number;
  nom: string;
  /** The players as one text, in plans that have no `membres`. */
  joueurs: string;
  c?: string;
  membres?: string[];
  /** One of `membres`. */
  chef?: string;
  /** The chat role by which the bot calls the team. */
  role?: string;
};

/** What an editor writes. */
export type ContenuPlan = {
  title: string;
  body: string;
  /** The battle's time, to the minute. */
  at: string | null;
  els: OrdrePlan[];
  equipes: EquipePlan[];
};

export type PlanBataille = ContenuPlan & {
  /** The alliances concerned: the services keep this list. */
  alliances: number[];
  serveur: number;
  regne: number;
  auteur: string;
  /** The stamp of the stored version. */
  updated: string;
  /** The last editor. */
  parQui?: string;
};

export type Niveau = 'general' | 'detail';

/** Its points are a set, where those of the other kinds are a sequence. */
export const surface = (genre: string) => genre === 'zone' || genre === 'frontiere';
export const enLigne = (genre: string) => genre === 'fleche' || genre === 'parcours';
export const pointsRequis = (genre: string) => (enLigne(genre) ? 2 : 1);
export const phaseDe = (ordre: OrdrePlan) => ordre.ph ?? 1;

/** A zone of peace is a border too: it is drawn and named as one. */
export const estFrontiere = ({ k, act }: OrdrePlan) => k === 'frontiere' || (k === 'zone' && act === 'paix');

/** Whoever leaves a team leaves its lead too. */
export const sansMembre = (equipe: EquipePlan, nom: string): EquipePlan =>
  equipe.membres?.includes(nom)
    ? {
        ...equipe,
        membres: equipe.membres.filter((membre) => membre !== nom),
        chef: equipe.chef === nom ? undefined : equipe.chef,
      }
    : equipe;

export const nouvelId = () =>
  Array.from({ length: 8 }, () => Math.floor(Math.random() * 36).toString(36)).join('');

/** The limit that a plan is over, or null: the services would drop what lies beyond it. */
export function limiteDepassee({ els, equipes }: ContenuPlan): number | null {
  if (els.length > LIMITES.ordres) return LIMITES.ordres;
  if (equipes.length > LIMITES.equipes) return LIMITES.equipes;
  if (equipes.some(({ membres = [] }) => membres.length > LIMITES.membres)) return LIMITES.membres;
  for (const ordre of els) {
    if (ordre.pts.length > LIMITES.points) return LIMITES.points;
    if (Math.max(ordre.al.length, ordre.eq?.length ?? 0) > LIMITES.porteurs) return LIMITES.porteurs;
    if (phaseDe(ordre) > LIMITES.phase) return LIMITES.phase;
  }
  return null;
}
