import { liste, nombre, type Objet, objet, texte } from '@/core/lecture';
import { couper, degrossir } from '@/core/texte';
import { COULEUR, PSEUDO_MAX, pseudoPropre } from '@/servers/alliances';
import {
  ACTIONS,
  type ContenuPlan,
  coordsLibre,
  type EquipePlan,
  estLibre,
  GENRES,
  HEURE,
  LIMITES,
  nouvelId,
  type OrdrePlan,
  pointsRequis,
  surface,
} from './modele';

/** The numbers that may be named: those of a map, or of a server's alliances. */
type Connus = { has(numero: number): boolean };

/** For the app, which leaves that judgement to the services. */
const TOUS: Connus = { has: (numero) => numero > 0 && !estLibre(numero) };

const ID = /^[a-z0-9]{1,12}$/;
const ROLE = /^\d{5,25}$/;

const conforme = (valeur: unknown, forme: RegExp) => (forme.test(texte(valeur)) ? texte(valeur) : null);
const distincts = <T>(valeurs: T[], max: number) => [...new Set(valeurs)].slice(0, max);
const premiers = (valeur: unknown, max: number): unknown[] =>
  Array.isArray(valeur) ? valeur.slice(0, max) : [];
const entier = (valeur: unknown, max: number) =>
  typeof valeur === 'number' && Number.isInteger(valeur) && valeur >= 1 && valeur <= max ? valeur : null;

/**
 * A paste can bring a NUL or half a character, for which the services refuse the whole request, and other signs that nobody
 * sees: each travels as six.
 */
const sain = (valeur: unknown, max: number) =>
  degrossir(texte(valeur), max)
    // What parts two lines of a paragraph in a word processor
    .replace(/[\v\f\x85]/g, '\n')
    .replace(/[^\P{Cc}\t\n\r]/gu, '')
    .replace(/[\ud800-\udbff][\udc00-\udfff]|[\ud800-\udfff]/g, (signe) => (signe.length === 2 ? signe : ''));

const borner = (valeur: unknown, max: number) => couper(sain(valeur, max), max);
const enUneLigne = (valeur: unknown, max: number) => couper(sain(valeur, max).replace(/[\r\n]+/g, ' '), max);

export const titrePropre = (valeur: unknown) => enUneLigne(valeur, LIMITES.titre);

function libreSurLaCarte(point: number) {
  const [x, y] = coordsLibre(point);
  return Number.isInteger(point) && estLibre(point) && x <= 2100 && y <= 3400;
}

function nettoyerOrdre(brut: unknown, points: Connus, alliances: Connus): OrdrePlan | null {
  if (!objet(brut)) return null;
  const k = GENRES.find((genre) => genre === brut.k);
  if (!k) return null;
  const gardes = liste(brut.pts, nombre)
    .filter((point) => points.has(point) || libreSurLaCarte(point))
    .slice(0, LIMITES.points);
  if (gardes.length < pointsRequis(k)) return null;
  const pts = surface(k)
    ? [...new Set(gardes)]
    : k === 'parcours'
      ? gardes
      : gardes.slice(0, pointsRequis(k));
  const act = ACTIONS.find((action) => action === brut.act) ?? 'autre';
  const eq = distincts(
    liste(brut.eq, (id) => conforme(id, ID)),
    LIMITES.porteurs,
  );
  const n = act === 'tuiles' && entier(brut.n, LIMITES.tuiles);
  return {
    id: conforme(brut.id, ID) ?? nouvelId(),
    k,
    pts,
    act,
    al: distincts(
      liste(brut.al, nombre).filter((id) => alliances.has(id)),
      LIMITES.porteurs,
    ),
    h: conforme(brut.h, HEURE),
    note: borner(brut.note, LIMITES.note),
    c: conforme(brut.c, COULEUR),
    ph: entier(brut.ph, LIMITES.phase) ?? 1,
    ...((brut.d === true || pts.some((point) => point >= 10_000)) && { d: true }),
    ...(eq.length > 0 && { eq }),
    ...(n && { n }),
  };
}

/** The orders as they are stored. Two that say the same come out as the same JSON text. */
export const nettoyerEls = (els: unknown, points = TOUS, alliances = TOUS): OrdrePlan[] =>
  liste(premiers(els, LIMITES.ordres), (brut) => nettoyerOrdre(brut, points, alliances));

export function nettoyerEquipes(equipes: unknown, alliances = TOUS): EquipePlan[] {
  const gardees = new Map<string, EquipePlan>();
  const pseudo = (nom: unknown) =>
    pseudoPropre(typeof nom === 'string' ? sain(nom, PSEUDO_MAX) : nom).trim() || null;
  for (const brut of premiers(equipes, LIMITES.equipes).filter(objet)) {
    const id = conforme(brut.id, ID);
    const al = nombre(brut.al);
    if (!id || !alliances.has(al) || gardees.has(id)) continue;
    const membres = distincts(liste(brut.membres, pseudo), LIMITES.membres);
    const [c, chef, role] = [conforme(brut.c, COULEUR), pseudo(brut.chef), conforme(brut.role, ROLE)];
    gardees.set(id, {
      id,
      al,
      nom: enUneLigne(brut.nom, LIMITES.nomEquipe),
      joueurs: borner(brut.joueurs, 300),
      ...(c && { c }),
      ...(membres.length > 0 && { membres }),
      ...(chef && membres.includes(chef) && { chef }),
      ...(role && { role }),
    });
  }
  return [...gardees.values()];
}

function aLaMinute(valeur: unknown): string | null {
  const instant = Date.parse(texte(valeur));
  if (!(instant >= 0 && instant < Date.UTC(10_000, 0))) return null;
  return new Date(instant - (instant % 60_000)).toISOString();
}

/** All that an editor writes, in the one form in which it is sent, stored and compared. */
export const nettoyerContenu = (brut: Objet, points = TOUS, alliances = TOUS): ContenuPlan => ({
  title: titrePropre(brut.title),
  body: borner(brut.body, LIMITES.consignes),
  at: aLaMinute(brut.at),
  els: nettoyerEls(brut.els, points, alliances),
  equipes: nettoyerEquipes(brut.equipes, alliances),
});

export const empreinte = (contenu: ContenuPlan) => JSON.stringify(nettoyerContenu(contenu));

/** The orders of a stored version that are new, or say something else than in `avant`. */
export function ordresChanges(avant: OrdrePlan[], stockes: OrdrePlan[]): OrdrePlan[] {
  const connus = new Set(nettoyerEls(avant).map((ordre) => JSON.stringify(ordre)));
  return stockes.filter((ordre) => !connus.has(JSON.stringify(ordre)));
}
