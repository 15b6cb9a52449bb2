/*
 * Lays out names, orders and magnifiers as plain data for drawing. `poserEtiquettes` has to run
 * first, because `poserOrdres` takes the names that were kept and steers its badges around them.
 * Places are dealt out greedily, so what comes earlier keeps its spot. Taken places are forgotten
 * after each call, while the shapes of orders are remembered across calls.
 */
import type { CarteTerritoires } from '@/map/imagerie/territoires';
import type { Boite } from '@/map/monde';
import type { AllianceServeur } from '@/servers/alliances';
import { type Geo, type Position, posPoint, territoiresDe } from '../geometrie';
import { type Action, type EquipePlan, enLigne, type OrdrePlan, type PointPlan } from '../modele';
import { couleurOrdre, pointsOrdre } from '../ordres';
import { largeurTexte } from './symboles';
import { cotes, courbe, milieu, segmentsDe } from './traits';

/** Where everything stands on the general map. Lengths are index pixels; `s` shrinks the symbols of a zoomed map. */

export type Etiquette = {
  i: number;
  label: string;
  /**
   * The centre of the text, already pushed inside the picture, so it can differ from the seat's
   * position.
   */
  x: number;
  y: number;
  taille: number;
  fort: boolean;
  /**
   * The estimated width of the text alone; collisions use a box that is `4 * s` wider.
   */
  tw: number;
};

export type Dessin = {
  id: string;
  /**
   * The rank in the whole list, detail orders included, so the numbers on the map can have gaps.
   */
  numero: number;
  act: Action;
  col: string;
  pale: boolean;
  fort: boolean;
  recent: boolean;
  trace: ReturnType<typeof courbe>;
  /**
   * The stops after the start, filled for a `parcours` only.
   */
  etapes: Position[];
  repere: Position | null;
  rond: { centre: Position; r: number; points: string[] };
};

/** Tells of the detail orders of a group of territories. */
export type Loupe = { groupe: number; centre: Position; lw: number; txt: string };

const autour = ([x, y]: Position, w: number, h: number): Boite => ({
  x0: x - w / 2,
  y0: y - h / 2,
  x1: x + w / 2,
  y1: y + h / 2,
});

/**
 * Boxes that merely touch don't collide: one ending at x = 10 leaves room for one starting there.
 */
function heurte({ x0, y0, x1, y1 }: Boite, boites: readonly Boite[]) {
  for (const autre of boites)
    if (y0 < autre.y1 && autre.y0 < y1 && x0 < autre.x1 && autre.x0 < x1) return true;
  return false;
}

const boiteDe = ({ x, y, tw, taille }: Etiquette, s: number) => autour([x, y], tw + 4 * s, taille + 2 * s);

/** The seats' names that find room: those that the plan uses first, then the capitals. */
export function poserEtiquettes(
  { w, h, territoires }: CarteTerritoires,
  utilises: ReadonlySet<PointPlan>,
  nom: (territoire: number) => string,
  s: number,
): Etiquette[] {
  // Gives 3 to a capital in use, 2 to another seat in use, 1 to an unused capital and 0 to the
  // rest. The sort is stable, so equals keep the order of the map's list.
  const rang = ({ i, cap }: (typeof territoires)[number]) => (utilises.has(i) ? 2 : 0) + (cap ? 1 : 0);
  // With `s` at 1, a box 40 wide on a map of 519 keeps its centre between 22 and 497. If the box
  // is wider than the map, the upper bound wins.
  const dedans = (centre: number, cote: number, max: number) =>
    Math.min(Math.max(centre, cote / 2 + 2 * s), max - cote / 2 - 2 * s);
  const boites: Boite[] = [];
  return [...territoires]
    .sort((a, b) => rang(b) - rang(a))
    .flatMap((territoire) => {
      const { i, niv } = territoire;
      const fort = rang(territoire) > 0;
      const label = niv ? `${niv}·${nom(i)}` : nom(i);
      const taille = (fort ? 10.5 : 8.5) * s;
      const tw = largeurTexte(label, taille, fort);
      const [x, y] = [dedans(territoire.x, tw + 4 * s, w), dedans(territoire.y + 9 * s, taille + 2 * s, h)];
      const etiquette = { i, label, x, y, taille, fort, tw };
      // A dropped name reserves nothing, so a later one may still take that room.
      if (heurte(boiteDe(etiquette, s), boites)) return [];
      boites.push(boiteDe(etiquette, s));
      return etiquette;
    });
}

/** Finds each badge a place clear of names and earlier badges, else of badges at least. */
function creerPlaceur(noms: readonly Boite[]) {
  // Shared by all calls of the returned function, which makes their order matter.
  const prises: Boite[] = [];
  return (w: number, h: number, [x, y]: Position, autres: Iterable<Position> = []): Position => {
    let repli: Position | undefined;
    const convient = (centre: Position) => {
      const boite = autour(centre, w, h);
      // Badges are tested before names, so `repli` becomes the first candidate that covers a name
      // at worst. `find` tries the candidates in order and stops at the first that suits.
      if (heurte(boite, prises)) return false;
      repli ??= centre;
      return !heurte(boite, noms);
    };
    const candidats: Position[] = [[x, y], ...autres, [x, y - h - 2], [x, y + h + 2]];
    // When every candidate hits a badge, the first wish is used despite the overlap.
    const centre = candidats.find(convient) ?? repli ?? [x, y];
    prises.push(autour(centre, w, h));
    return centre;
  };
}

/**
 * Points without a position are dropped, so the result can be shorter than `pts` and its indexes
 * needn't match.
 */
export const positionsDe = (geo: Geo, pts: readonly PointPlan[]) =>
  pts.map((point) => posPoint(geo, point)).filter((position) => position !== null);

/** An order's shape, and the places where its number would like to stand, the best first. */
function former({ k, pts }: OrdrePlan, geo: Geo, s: number, fort: boolean) {
  const positions = positionsDe(geo, pts);
  const segments = enLigne(k) ? segmentsDe(positions) : [];
  // The middle segment, or the earlier of two: index 1 out of four. Without segments the index is
  // -1 and `central` is undefined.
  const central = segments[Math.floor((segments.length - 1) / 2)];
  const repere = (k === 'repere' && positions[0]) || null;
  const ecart = (fort ? 18 : 16) * s;
  // Stays empty when no point has a position, which makes `poserOrdres` leave the order out.
  let places: Position[] = positions.length > 0 ? [milieu(positions)] : [];
  if (central)
    places = [
      ...cotes(central, 0.5, ecart),
      ...segments.flatMap((segment) => [0.35, 0.65, 0.25, 0.75].flatMap((u) => cotes(segment, u, ecart))),
    ];
  else if (repere) {
    const [x, y] = repere;
    places = [
      [x + 15 * s, y - 31 * s],
      [x - 15 * s, y - 31 * s],
      [x + 18 * s, y - 8 * s],
    ];
  }
  const etapes = k === 'parcours' ? positions.slice(1) : [];
  return { geo, s, fort, places, trace: courbe(segments, s, fort), etapes, repere };
}

/** An order that hasn't changed is the same record: its shape is worked out once. */
const formes = new WeakMap<OrdrePlan, ReturnType<typeof former>>();

/**
 * Keeps one shape per order and compares `geo` by identity. An order must be replaced rather than
 * changed in place, or its old shape would be served. Selecting an order changes `fort` and works
 * its shape out again.
 */
function formeDe(ordre: OrdrePlan, geo: Geo, s: number, fort: boolean) {
  const connue = formes.get(ordre);
  if (connue?.geo === geo && connue.s === s && connue.fort === fort) return connue;
  const forme = former(ordre, geo, s, fort);
  formes.set(ordre, forme);
  return forme;
}

export type Sujet = {
  geo: Geo;
  els: readonly OrdrePlan[];
  equipes: readonly EquipePlan[];
  alliances: readonly AllianceServeur[];
  groupes: readonly number[][];
  choisi: string | null;
  recents: ReadonlySet<string> | null;
  attenue: (ordre: OrdrePlan) => boolean;
};

export function poserOrdres(sujet: Sujet, etiquettes: readonly Etiquette[], s: number) {
  const { geo, els, equipes, alliances } = sujet;
  // One placer serves badges and magnifiers, so the magnifiers, placed last, give way to the
  // badges.
  const placer = creerPlaceur(etiquettes.map((etiquette) => boiteDe(etiquette, s)));

  const dessins = els.flatMap((ordre, rang): Dessin | [] => {
    if (ordre.d) return [];
    const fort = ordre.id === sujet.choisi;
    const { places, trace, etapes, repere } = formeDe(ordre, geo, s, fort);
    if (!places[0]) return [];
    const r = (fort ? 11 : 9.5) * s;
    const centre = placer(2 * r + 2 * s, 2 * r + 2 * s, places[0], places.slice(1));
    return {
      id: ordre.id,
      numero: rang + 1,
      act: ordre.act,
      col: couleurOrdre(ordre, alliances, equipes),
      pale: sujet.attenue(ordre),
      fort,
      recent: sujet.recents?.has(ordre.id) ?? false,
      trace,
      etapes,
      repere,
      rond: { centre, r, points: pointsOrdre(ordre, alliances, equipes) },
    };
  });

  // An order counts once in every group it touches, even if it touches several territories of that
  // group.
  const detailles = els.filter(({ d }) => d).map((ordre) => territoiresDe(geo, ordre));
  const loupes = sujet.groupes.flatMap((groupe): Loupe | [] => {
    const sieges = positionsDe(geo, groupe);
    if (sieges.length === 0) return [];
    const txt = `🔍 ${detailles.filter((territoires) => territoires.some((i) => groupe.includes(i))).length}`;
    const lw = largeurTexte(txt, 12.5 * s, true) + 12 * s;
    const [x, y] = milieu(sieges);
    return { groupe: groupe[0] ?? 0, centre: placer(lw, 20 * s, [x, y + 24 * s]), lw, txt };
  });

  return { dessins, loupes };
}
