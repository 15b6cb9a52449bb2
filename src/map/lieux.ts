import { imageSite } from '@/core/config';
import { propre } from '@/core/lecture';

/** The order of every row of chips, list and count. */
export const CAT_ORDER = [
  'capital',
  'sop',
  'castle',
  'town',
  'harbor',
  'dragonsanctum',
  'bridge',
  'crossing',
  'tunnel',
  'ruin',
] as const;
export const RES_ORDER = ['field', 'food', 'wood', 'iron', 'stone'] as const;

/** "coord" is the place that a search makes of typed coordinates. */
export type CategorieLieu = (typeof CAT_ORDER)[number] | 'coord';
type Ressource = (typeof RES_ORDER)[number];

/** A place in world units. Icon and name key may be empty; level 0 and territory -1 mean none. */
export type PoiCarte = readonly [
  x: number,
  y: number,
  icone: string,
  palier: number,
  cle: string,
  categorie: CategorieLieu,
  niveau: number,
  territoire: number,
];

/** Name key → locale → name. */
export type LibellesSieges = Readonly<Record<string, Readonly<Record<string, string>>>>;
/** Icon key → size of its picture. */
export type IconesCarte = Readonly<Record<string, { w: number; h: number }>>;
/** `seats` gives the territory of each seat's name key. */
export type RegionsCarte = { seats: Readonly<Record<string, number>> };
/** Where the name of the kingdom `k` stands, in world units. */
export type AncreRoyaume = { k: string; x: number; y: number };

export type EconTerritoire = {
  /** All its tiles. */
  t: number;
  /** Its tiles of each resource. */
  r: Partial<Record<Ressource, number>>;
  /** Those of level 8 and above. */
  h: Partial<Record<Ressource, number>>;
  /** The largest garrison. */
  d: number;
};

/** What the regions say of a seat wins over the place's own field. */
export const terrOf = (lieu: PoiCarte, regions: RegionsCarte | null): number =>
  (lieu[4] ? propre(regions?.seats, lieu[4]) : undefined) ?? lieu[7];

/** The name in the player's language, else in English, else the key itself. */
export function nomDe(cle: string, noms: LibellesSieges | null, locale: string): string {
  const entree = cle ? propre(noms, cle) : undefined;
  return entree?.[locale] || entree?.en || cle;
}

export const capitalesDabord = (a: PoiCarte, b: PoiCarte) =>
  Number(b[5] === 'capital') - Number(a[5] === 'capital');

/** The capitals, then the seats of power, that have a name. */
export function named(lieux: readonly PoiCarte[]): PoiCarte[] {
  // `localeCompare` would build a collator for each comparison, which is slow on a phone
  const { compare } = new Intl.Collator();
  return lieux
    .filter((lieu) => lieu[4] && (lieu[5] === 'capital' || lieu[5] === 'sop'))
    .sort((a, b) => capitalesDabord(a, b) || compare(a[4], b[4]));
}

/** The highest tier of places that shows at a scale. */
export const palierMax = (echelle: number) => (echelle < 0.5 ? 0 : echelle < 0.9 ? 1 : echelle < 1.6 ? 2 : 3);

export const NIV_COLOR = ['#8A8F98', '#4E9F5B', '#3C82C4', '#8E5FC9', '#D9922B', '#D2453A'] as const;
export const nivColor = (niveau: number): string => NIV_COLOR[Math.min(5, niveau)] ?? NIV_COLOR[0];

/** An icon is as wide as `monde` in world units, as long as that stays between two widths on screen. */
export type TailleIcone = readonly [monde: number, min: number, max: number];

export const ICON_WORLD = {
  capital: [78, 13, 58],
  sop: [58, 10, 46],
  dragonsanctum: [40, 8, 32],
  castle: [34, 7, 28],
  town: [34, 7, 28],
} as const satisfies Partial<Record<CategorieLieu, TailleIcone>>;
export const ICON_DEFAULT: TailleIcone = [24, 6, 20];

export const tailleIcone = (categorie: string) => propre<TailleIcone>(ICON_WORLD, categorie) ?? ICON_DEFAULT;

/** The width of an icon on screen, in pixels. */
export function iconSize(categorie: string, echelle: number): number {
  const [monde, min, max] = tailleIcone(categorie);
  return Math.min(max, Math.max(min, monde * echelle));
}

/** An icon's height over its width; square when its size isn't known. */
export function aspectIcone(icone: string, icones: IconesCarte | null): number {
  const taille = propre(icones, icone);
  return taille?.w && taille.h ? taille.h / taille.w : 1;
}

export const adresseIcone = (icone: string) => imageSite(`carte/icons/${icone}.webp`);
