import { somme } from '@/core/somme';
import { plier } from '@/core/texte';
import { intlLocale } from '@/i18n/messages';
import { borne, type CadreCamera, type Point } from './camera';
import {
  type CategorieLieu,
  capitalesDabord,
  named,
  type PoiCarte,
  palierMax,
  type RegionsCarte,
  terrOf,
} from './lieux';
import { MAX_ZOOM, yJeu } from './monde';

/** `niv` is null for all levels. */
export type FiltreCarte = { cat: CategorieLieu; niv: number | null };

/** What the player has picked out of the map. */
export type Choix = {
  sel: PoiCarte | null;
  /** The territory that is lit, and the category chosen among its places. */
  terr: number | null;
  cat: CategorieLieu | null;
  filtre: FiltreCarte | null;
};

export const SANS_CHOIX: Choix = { sel: null, terr: null, cat: null, filtre: null };

/** A place outside every territory leaves the lit one as it is. */
export function selectionner(choix: Choix, lieu: PoiCarte | null, regions: RegionsCarte | null): Choix {
  if (!lieu) return { ...SANS_CHOIX, filtre: choix.filtre };
  const terr = terrOf(lieu, regions);
  return terr < 0 || terr === choix.terr ? { ...choix, sel: lieu } : { ...choix, sel: lieu, terr, cat: null };
}

export const filtrer = (choix: Choix, filtre: FiltreCarte | null): Choix =>
  filtre ? { ...choix, filtre, terr: null, cat: null } : { ...choix, filtre };

export const correspond = (lieu: PoiCarte, { cat, niv }: FiltreCarte) =>
  lieu[5] === cat && (niv === null || lieu[6] === niv);

type Lieux = { pois: readonly PoiCarte[]; regions: RegionsCarte | null };

/** How far from a place a finger may land, in screen pixels. */
const PORTEE = 26;

/** The nearest of the places that show at a scale, when the finger reaches it. */
export function lieuTouche({ pois, regions }: Lieux, { filtre, terr }: Choix, { x, y }: Point, s: number) {
  const palier = palierMax(s);
  let touche: PoiCarte | null = null;
  let record = PORTEE;
  for (const lieu of pois) {
    const distance = Math.hypot(lieu[0] - x, lieu[1] - y) * s;
    if (distance >= record) continue;
    if (filtre ? correspond(lieu, filtre) : lieu[3] <= palier || terrOf(lieu, regions) === terr) {
      touche = lieu;
      record = distance;
    }
  }
  return touche;
}

/** The other places of the lit territory. */
export const membresDe = ({ pois, regions }: Lieux, terr: number | null, sel: PoiCarte | null) =>
  terr === null ? [] : pois.filter((lieu) => lieu !== sel && terrOf(lieu, regions) === terr);

/** The name key of the seat of a place's territory; null for the seat itself. */
export function siegeDe(lieu: PoiCarte, regions: RegionsCarte | null): string | null {
  const territoire = terrOf(lieu, regions);
  const siege = Object.entries(regions?.seats ?? {}).find(([, numero]) => numero === territoire)?.[0];
  return siege && siege !== lieu[4] ? siege : null;
}

/** The centre and the scale at which some places fill the band. */
export function cadrage(lieux: readonly PoiCarte[], { w, haut, bas }: CadreCamera) {
  if (!lieux.length) return null;
  const etendue = (axe: 0 | 1) => {
    const valeurs = lieux.map((lieu) => lieu[axe]);
    const [min, max] = [Math.min(...valeurs), Math.max(...valeurs)];
    return { centre: (min + max) / 2, longueur: Math.max(60, max - min) };
  };
  const [x, y] = [etendue(0), etendue(1)];
  const s = borne(Math.min(w / x.longueur, (bas - haut) / y.longueur) * 0.78, 0.12, MAX_ZOOM);
  return { x: x.centre, y: y.centre, s };
}

export type NomLieu = (lieu: PoiCarte) => string;

const RESULTATS_MAX = 8;

/** The game's coordinates, or the first places whose key or name holds the text. */
export function chercher(texte: string, pois: readonly PoiCarte[], nom: NomLieu): PoiCarte[] {
  const cherche = plier(texte.trim());
  if (cherche.length < 2) return [];
  const [, x, y] = /^(\d{1,4})\s*[,;: ]\s*(\d{1,4})$/.exec(cherche) ?? [];
  if (x && y) return [[Number(x), yJeu(Number(y)), '', 0, `${x}, ${y}`, 'coord', 0, -1]];
  return pois
    .filter((lieu) => lieu[4] && (plier(lieu[4]).includes(cherche) || plier(nom(lieu)).includes(cherche)))
    .slice(0, RESULTATS_MAX);
}

/** The capitals, then the seats, in the alphabet of the player's language. */
export function indexDe(pois: readonly PoiCarte[], nom: NomLieu, locale: string): PoiCarte[] {
  const { compare } = new Intl.Collator(intlLocale(locale));
  return named(pois).sort((a, b) => capitalesDabord(a, b) || compare(nom(a), nom(b)));
}

/** Category → level → number of places. */
export type Comptes = ReadonlyMap<CategorieLieu, ReadonlyMap<number, number>>;

export function compter(pois: readonly PoiCarte[]): Comptes {
  const comptes = new Map<CategorieLieu, Map<number, number>>();
  for (const lieu of pois) {
    const niveaux = comptes.get(lieu[5]) ?? new Map<number, number>();
    comptes.set(lieu[5], niveaux.set(lieu[6], (niveaux.get(lieu[6]) ?? 0) + 1));
  }
  return comptes;
}

export const totalDe = (comptes: Comptes, categorie: CategorieLieu) =>
  somme([...(comptes.get(categorie)?.values() ?? [])]);
