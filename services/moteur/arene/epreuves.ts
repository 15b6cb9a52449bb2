import { somme } from '@/core/somme';
import { type CodeTroupe, TROUPE_SITE } from '@/data/troupes';
import type { Armee } from '../combat/armee';
import { combattre, type Issue } from '../combat/combat';
import { bete, joueursDe } from './adversaires';
import { type Arene, type Formation, former, idsDe, verts } from './arene';
import { mesurer } from './mesure';

type Duels = { gagnes: number; perdus: number; nonResolus: number; detruit: number; garde: number };

/** What an army does against players, tiles and the beast; shares go from 0 to 1. */
export type ArmeeMesuree = {
  ids: string[];
  troop: CodeTroupe;
  verts: number;
  /** Troops that each dragon destroys in a fight, and all together. */
  kills: number[];
  frappe: number;
  duels: number;
  nDuels: number;
  detruit: number;
  garde: number;
  /** Against the reference armies with a quarter fewer troops, as they are, and with a quarter more. */
  joueurs: Duels[];
  tuiles: { niveau: number; rasee: number; garde: number }[];
  bete: { detruit: number; garde: number };
};

/** The defenders of resource tiles, level by level from 1. Our figures. */
export const TUILES: readonly Armee[] = Array.from({ length: 13 }, (_, i) => bete(4 * (i + 1), 0.7));

export const CODES = new Map([...TROUPE_SITE].map(([code, troupe]) => [troupe, code as CodeTroupe]));

const part = (valeur: number) => Number(valeur.toFixed(3));

function bilan(issues: readonly Issue[]): Duels {
  const gagnes = issues.filter(({ detruit }) => detruit === 1).length;
  const perdus = issues.filter(({ garde, detruit }) => garde === 0 && detruit < 1).length;
  return {
    gagnes,
    perdus,
    nonResolus: issues.length - gagnes - perdus,
    detruit: part(somme(issues.map(({ detruit }) => detruit)) / issues.length),
    garde: part(somme(issues.map(({ garde }) => garde)) / issues.length),
  };
}

/** An army's measure as the showcase gives it, with weaker and stronger players and the tiles beside it. */
export function eprouver(arene: Arene, formation: Formation): ArmeeMesuree {
  const { hauteur } = arene.adversaires;
  const mesure = mesurer(arene, formation);
  const armee = former(arene, formation);
  const contre = (force: number) =>
    joueursDe({ ...hauteur, troupes: force * hauteur.troupes }).map((adverse) => combattre(armee, adverse));
  return {
    ids: idsDe(arene, formation),
    troop: CODES.get(formation.troupe)!,
    verts: verts(arene, formation),
    kills: mesure.kills.map(Math.round),
    frappe: Math.round(somme(mesure.kills)),
    duels: mesure.gagnes,
    nDuels: mesure.duels.length,
    detruit: part(mesure.detruit),
    garde: part(mesure.garde),
    joueurs: [contre(0.75), mesure.duels, contre(1.25)].map(bilan),
    tuiles: TUILES.map((defense, i) => {
      const combat = combattre(armee, defense);
      return { niveau: i + 1, rasee: part(combat.detruit), garde: part(combat.garde) };
    }),
    bete: { detruit: part(mesure.bete.detruit), garde: part(mesure.bete.garde) },
  };
}
