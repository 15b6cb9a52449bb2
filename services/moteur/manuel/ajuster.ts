import {
  CASES,
  type CapaciteArmee,
  EGAL,
  type EvaluationArmee,
  parFrappe,
} from '@/composer/manuel/protocole';
import { moyenne, somme } from '@/core/somme';
import { type Arene, dragonsDe, type Essai, formations, former, verts } from '../arene/arene';
import { CODES, TUILES } from '../arene/epreuves';
import { hausse } from '../arene/mesure';
import { combattre } from '../combat/combat';
import { capacitesDe, TROUPES } from '../combat/combattant';
import { voletsHabitude } from '../combat/habitudes';
import { DUREE, ETATS, type TagCombat, type Volet } from '../combat/volets';
import { bilan, casesDe, ecarts, idDe, type Joue, jouer } from './essais';
import { besoins, poseur, raisons } from './etats';

const ECHANGES = 6;
const PREMIERE_TUILE = 9;

/** Each state that one dragon applies for another, found by fighting again without it. */
function pourquoi(arene: Arene, armee: Joue): EvaluationArmee['pourquoi'] {
  const equipe = dragonsDe(arene, armee);
  const apport = (tag: TagCombat, pour: number, prives: number[]) => {
    const oter = (volets: readonly Volet[]) =>
      volets.filter((volet) => volet.genre !== 'etat' || volet.etat !== tag);
    const sans = jouer(arene, armee.sieges, armee.troupe, {
      capacites: (siennes, siege) =>
        prives.includes(siege)
          ? { ...siennes, ordre: oter(siennes.ordre), habitudes: oter(siennes.habitudes) }
          : siennes,
    });
    return hausse(armee.frappes[pour]!, sans.frappes[pour]!);
  };
  return equipe.flatMap((dragon, pour) =>
    besoins(dragon).flatMap((etat) => {
      const poseurs = [0, 1, 2].filter((siege) => siege !== pour && poseur(equipe[siege]!, etat));
      if (poseurs.length === 0) return [];
      const sources = poseurs.map((siege) => {
        const {
          chance = 1,
          cibles = 1,
          duree = ETATS[etat].duree ?? DUREE,
          manches,
        } = poseur(equipe[siege]!, etat)!;
        return {
          de: equipe[siege]!.fiche.id,
          chance,
          cibles,
          duree,
          manches: [...manches],
          seul: apport(etat, pour, [siege]),
        };
      });
      return { etat, pour: dragon.fiche.id, effet: apport(etat, pour, poseurs), sources };
    }),
  );
}

/** What each ability brings, likewise. */
const capacites = (arene: Arene, armee: Joue) =>
  dragonsDe(arene, armee)
    .flatMap((dragon, sien) => {
      const { id } = dragon.fiche;
      const peser = (
        type: CapaciteArmee['type'],
        habitude: number,
        volets: readonly Volet[],
        essai: Essai,
      ): CapaciteArmee => {
        const { dFrappe, dTenue } = ecarts(armee, jouer(arene, armee.sieges, armee.troupe, essai));
        const chance = volets.length > 0 ? Math.max(...volets.map((volet) => volet.chance ?? 1)) : 1;
        const manches = [...new Set(volets.flatMap((volet) => volet.manches))].sort((a, b) => a - b);
        return { id, type, habitude, frappe: dFrappe, tenue: dTenue, chance, manches };
      };
      const ouvertes = capacitesDe(dragon);
      return [
        ...(['ordre', 'avantGarde'] as const)
          .filter((type) => ouvertes[type].length > 0)
          .map((type) =>
            peser(type, 0, ouvertes[type], {
              capacites: (siennes, siege) => (siege === sien ? { ...siennes, [type]: [] } : siennes),
            }),
          ),
        ...dragon.habits.flatMap((rang, i) =>
          rang === 0
            ? []
            : peser('habitude', i + 1, voletsHabitude(id, i, rang), {
                dragon: (lui, siege) => (siege === sien ? { ...lui, habits: lui.habits.with(i, 0) } : lui),
              }),
        ),
      ];
    })
    .sort((a, b) => b.frappe - a.frappe);

/** Swaps that strike harder and don't lower the note, by which the other screens rank armies. */
function echanges(arene: Arene, armee: Joue, libres: readonly number[]) {
  const { dragons } = arene.joueur;
  return libres
    .flatMap((place) =>
      CASES.map((_, siege) => ({
        place,
        siege,
        essai: jouer(arene, armee.sieges.with(siege, place), armee.troupe),
      }))
        .filter(({ essai }) => hausse(essai.frappe, armee.frappe) >= EGAL && essai.note >= armee.note)
        .sort((a, b) => parFrappe(a.essai, b.essai))
        .slice(0, 1),
    )
    .sort((a, b) => parFrappe(a.essai, b.essai))
    .slice(0, ECHANGES)
    .map(({ place, siege, essai }) => ({
      sort: idDe(arene, armee.places[siege]!),
      entre: idDe(arene, place),
      case: CASES[siege]!,
      ...ecarts(essai, armee),
      raisons: dragonsDe(arene, essai).flatMap((autre) => [
        ...raisons(dragons[place]!, autre),
        ...raisons(autre, dragons[place]!),
      ]),
    }));
}

/** A complete lineup's measure, and that of each lineup one step away from it. */
export function ajuster(arene: Arene, armee: Joue, libres: readonly number[]): EvaluationArmee {
  const recherche = (genre: string, troupe: string) =>
    somme([1, 2].map((palier) => arene.joueur.research.get(`tac_${genre}${palier}_${troupe}`) ?? 0)) / 100;
  const tuiles = TUILES.slice(PREMIERE_TUILE - 1).map((defense) => combattre(former(arene, armee), defense));
  const mesure = {
    ...bilan(armee),
    vitesse: moyenne(armee.duels.filter(({ detruit }) => detruit === 1).map(({ manches }) => manches)),
    tuile: moyenne(tuiles.map(({ detruit, garde }) => detruit + garde)),
    chasse: armee.bete.detruit + armee.bete.garde,
    tient: armee.duels.filter(({ detruit }) => detruit >= 0.5).length,
    kills: armee.kills.map(Math.round),
  };
  const troupes = TROUPES.map((troupe) => jouer(arene, armee.sieges, troupe))
    .sort(parFrappe)
    .map((essai) => ({
      troop: CODES.get(essai.troupe)!,
      ...ecarts(essai, armee),
      verts: verts(arene, essai),
      rouges: dragonsDe(arene, essai).filter(({ fiche }) => fiche.red.includes(essai.troupe)).length,
      gagnes: essai.gagnes,
      n: essai.duels.length,
      bonusAtt: recherche('dmg', essai.troupe),
      bonusDef: 1 / (1 + recherche('def', essai.troupe)) - 1,
    }));
  const variantes = formations(armee.places)
    .filter(({ troupe }) => troupe === armee.troupe)
    .map(({ places, troupe }) => jouer(arene, places, troupe))
    .sort(parFrappe)
    .map((essai) => ({
      armee: casesDe(arene, essai.sieges),
      actuelle: essai.places.join() === armee.places.join(),
      ...ecarts(essai, armee),
    }));
  return {
    ajustement: { mesure, troupes, variantes, echanges: echanges(arene, armee, libres) },
    pourquoi: pourquoi(arene, armee),
    capacites: capacites(arene, armee),
  };
}
