import { type CodeTroupe, TROUPE_SITE } from '@/data/troupes';
import { type Armee, aligner, armeeVide } from '../combat/armee';
import { combattre, faits } from '../combat/combat';
import { NIVEAU_MAX } from '../joueur';
import { bete, joueursDe } from './adversaires';
import { type Ecurie, equipeDe, type Formation } from './joutes';

type Duels = { gagnes: number; perdus: number; nonResolus: number; detruit: number; garde: number };

/** What an army does against players, tiles and the beast; shares go from 0 to 1. */
export type ArmeeMesuree = {
  ids: string[];
  troop: CodeTroupe;
  verts: number;
  /** Troops that each dragon destroys in a duel, and all together. */
  kills: number[];
  frappe: number;
  duels: number;
  nDuels: number;
  detruit: number;
  garde: number;
  /** Against players a quarter weaker, as strong, and a quarter stronger. */
  joueurs: Duels[];
  tuiles: { niveau: number; rasee: number; garde: number }[];
  bete: { detruit: number; garde: number };
};

const FORCES = [0.75, 1, 1.25];
const EGAUX = 1;
/** The defenders of resource tiles, level by level from 1. */
const TUILES: readonly Armee[] = Array.from({ length: 13 }, (_, i) => bete(4 * (i + 1), 0.7));

const CODES = new Map([...TROUPE_SITE].map(([code, troupe]) => [troupe, code as CodeTroupe]));

const somme = (valeurs: readonly number[]) => valeurs.reduce((total, valeur) => total + valeur, 0);
const part = (valeur: number) => Number(valeur.toFixed(3));

/** The opponents of all the player's armies: the strongest ones that the best of these armies holds. */
export function choisirAdversaires(ecurie: Ecurie, meilleure: Formation) {
  const armee = aligner(armeeVide(), equipeDe(ecurie, meilleure), meilleure.troupe);
  const tient = (niveau: number) => {
    const duels = joueursDe(niveau).map((adverse) => combattre(armee, adverse));
    return somme(duels.map(({ garde, detruit }) => garde + detruit - 1)) >= 0;
  };
  let niveau = 1;
  while (niveau < NIVEAU_MAX && tient(niveau + 1)) niveau++;
  return { joueurs: FORCES.map((force) => joueursDe(niveau, force)), bete: bete(niveau) };
}
export type Adversaires = ReturnType<typeof choisirAdversaires>;

export function eprouver(ecurie: Ecurie, { joueurs, bete }: Adversaires, formation: Formation): ArmeeMesuree {
  const equipe = equipeDe(ecurie, formation);
  const armee = aligner(armeeVide(), equipe, formation.troupe);
  const kills = [0, 0, 0];
  const duels = joueurs.map((adversaires, force): Duels => {
    const issues = adversaires.map((adverse) => {
      const issue = combattre(armee, adverse);
      if (force === EGAUX)
        for (const [i, pris] of faits().pris.entries()) kills[i]! += pris / adversaires.length;
      return issue;
    });
    const gagnes = issues.filter(({ detruit }) => detruit === 1).length;
    const perdus = issues.filter(({ garde }) => garde === 0).length;
    return {
      gagnes,
      perdus,
      nonResolus: issues.length - gagnes - perdus,
      detruit: part(somme(issues.map(({ detruit }) => detruit)) / issues.length),
      garde: part(somme(issues.map(({ garde }) => garde)) / issues.length),
    };
  });
  const { gagnes, detruit, garde } = duels[EGAUX]!;
  const chasse = combattre(armee, bete);
  return {
    ids: equipe.map(({ dragon }) => dragon.fiche.id),
    troop: CODES.get(formation.troupe)!,
    verts: equipe.filter(({ dragon }) => dragon.fiche.green.includes(formation.troupe)).length,
    kills: kills.map(Math.round),
    frappe: Math.round(somme(kills)),
    duels: gagnes,
    nDuels: joueurs[EGAUX]!.length,
    detruit,
    garde,
    joueurs: duels,
    tuiles: TUILES.map((defense, i) => {
      const combat = combattre(armee, defense);
      return { niveau: i + 1, rasee: part(combat.detruit), garde: part(combat.garde) };
    }),
    bete: { detruit: part(chasse.detruit), garde: part(chasse.garde) },
  };
}
