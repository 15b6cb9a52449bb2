import { CASES, type Cases } from '@/composer/manuel/protocole';
import { somme } from '@/core/somme';
import type { Arene, Essai, Formation } from '../arene/arene';
import { hausse, mesurer } from '../arene/mesure';
import type { TroupeArmee } from '../combat/combattant';

/** The places of a lineup's dragons in the player's list, by seat; null for an empty one. */
export type Sieges = readonly (number | null)[];

export type Joue = ReturnType<typeof jouer>;

const AUCUNE = { ordre: [], habitudes: [], avantGarde: [], commandant: [] };

/** A lineup's measure, with its strike: the troops that it destroys in a round. */
export function jouer(arene: Arene, sieges: Sieges, troupe: TroupeArmee, essai?: Essai) {
  // A fight needs three: an empty seat is held by a single soldier without abilities
  const figurant: Essai = {
    dragon: (dragon, siege) => (sieges[siege] === null ? { ...dragon, troupes: 1 } : dragon),
    capacites: (capacites, siege) =>
      sieges[siege] === null ? AUCUNE : (essai?.capacites?.(capacites, siege) ?? capacites),
  };
  const premier = sieges.find((place) => place !== null) ?? 0;
  const places: Formation['places'] = [sieges[0] ?? premier, sieges[1] ?? premier, sieges[2] ?? premier];
  const mesure = mesurer(arene, { places, troupe }, sieges.includes(null) ? figurant : essai);
  const combats = [...mesure.duels, mesure.bete];
  const manches = somme(combats.map((combat) => combat.manches)) / combats.length;
  const frappes = mesure.kills.map((tues) => tues / manches);
  return { ...mesure, sieges, frappes, frappe: somme(frappes) };
}

export const ecarts = (apres: Joue, avant: Joue) => ({
  dFrappe: hausse(apres.frappe, avant.frappe),
  dTenue: apres.garde - avant.garde,
});

export const bilan = ({ frappe, garde, gagnes, duels, detruit, note }: Joue) => ({
  frappe,
  garde,
  duels: gagnes,
  nDuels: duels.length,
  detruit,
  note,
});

export const idDe = ({ joueur }: Arene, place: number) => joueur.dragons[place]!.fiche.id;

export const casesDe = (arene: Arene, sieges: Sieges) =>
  Object.fromEntries(
    sieges.map((place, siege) => [CASES[siege], place === null ? null : idDe(arene, place)]),
  ) as Cases;
