import { champs } from '@/core/lecture';
import { adversairesDe, rivauxDe } from './arene/adversaires';
import { type Arene, areneDe, type Formation, former, lireFormation } from './arene/arene';
import { CODES, TUILES } from './arene/epreuves';
import { mesurer, noter } from './arene/mesure';
import { combattre } from './combat/combat';
import { croissance, TROUPES } from './combat/combattant';
import { auNiveau, type Joueur, lireJoueur } from './joueur';

export type NoteArmee =
  | { erreur: 'armee_incomplete' | 'dragon_illisible' }
  | { note: number; parts: { beteDetruit: number; beteGarde: number; tuile: number; joueurs: number } };

/**
 * The engine's note and the score that it earns. Of armies drawn at random, half pass the score 4, one in ten 7
 * and one in a hundred 9, as the screen tells the player; a test holds that against changes to the fight.
 */
const ECHELLE = [
  [0, 0],
  [0.84, 1],
  [1.24, 4],
  [1.45, 7],
  [1.58, 9],
  [1.75, 10],
] as const;

export function surDix(note: number) {
  const rang = ECHELLE.findIndex(([seuil]) => note < seuil);
  if (rang < 1) return rang === 0 ? 0 : 10;
  const [[bas, de], [haut, a]] = [ECHELLE[rang - 1]!, ECHELLE[rang]!];
  return de + ((a - de) * (note - bas)) / (haut - bas);
}

/** The rivals' strength at each step of the duels, beside the player's. */
const PALIERS = [0.92, 1, 1.08, 1.16, 1.25];

/** How many steps, from the first, are passed before one fails. */
function franchis<T>(paliers: readonly T[], passe: (palier: T) => boolean) {
  const echec = paliers.findIndex((palier) => !passe(palier));
  return echec < 0 ? paliers.length : echec;
}

/** `reelle` holds the same dragons as they are: what the army does to the beast and the tiles. */
function noterFormation(arene: Arene, reelle: Arene, formation: Formation): NoteArmee {
  const { bete } = mesurer(reelle, formation);
  const armee = former(arene, formation);
  const armeeReelle = former(reelle, formation);
  // Between equals few fights end with a side wiped out: the winner is who loses the smaller share
  const domine = (force: number) => {
    const duels = rivauxDe(arene.adversaires.hauteur, force).map((rival) => combattre(armee, rival));
    return 2 * duels.filter(({ detruit, garde }) => detruit > 1 - garde).length > duels.length;
  };
  return {
    note: Number(surDix(noter(arene, formation).note).toFixed(2)),
    parts: {
      beteDetruit: Number(bete.detruit.toFixed(3)),
      beteGarde: Number(bete.garde.toFixed(3)),
      tuile: franchis(TUILES, (defense) => combattre(armeeReelle, defense).detruit === 1),
      joueurs: franchis(PALIERS, domine),
    },
  };
}

/**
 * The record holds only the dragons of one army, so that another one on the page changes nothing. Were the opponents
 * to follow the dragons' own worth too, a trio of the best would score no more than a trio of the worst: they follow
 * ordinary dragons that have been raised as far.
 *
 * Whoever raises one dragon must not lose by it, though the opponents grow. So all have the troops and stats of the
 * one that has been raised the furthest, and keep the abilities that they have opened.
 */
export function areneDeNotation({ dragons, ...compte }: Joueur) {
  const level = Math.max(...dragons.map((dragon) => dragon.level));
  const stars = Math.max(...dragons.map((dragon) => dragon.stars));
  const ordinaires = dragons.map((dragon) => ({
    ...dragon,
    troupes: auNiveau(dragon, level).troupes,
    facteur: croissance(level, stars) / croissance(dragon.level, dragon.stars),
  }));
  const niveles = ordinaires.map((dragon, i) => ({
    ...dragon,
    facteur: dragon.facteur * dragons[i]!.facteur,
  }));
  return areneDe({ ...compte, dragons: niveles }, adversairesDe({ ...compte, dragons: ordinaires }));
}

/** A score for each army of a request: it tells how the army is composed for its levels, not how strong it is. */
export function noterArmees(demande: Record<string, unknown>): { notes: NoteArmee[] } {
  const fosse = champs(demande.data);
  const armees: unknown[] = Array.isArray(demande.armees) ? demande.armees : [];
  return {
    notes: armees.map((armee) => {
      const { ids, troop } = champs(armee);
      const troupe = TROUPES.find((cle) => CODES.get(cle) === troop);
      const noms = Array.isArray(ids) && ids.length === 3 ? ids.filter((id) => typeof id === 'string') : [];
      if (!troupe || new Set(noms).size < 3) return { erreur: 'armee_incomplete' };
      const data = Object.fromEntries(noms.map((id) => [id, fosse[id]]));
      const joueur = lireJoueur({ ...demande, data });
      const arene = areneDeNotation(joueur);
      const formation = lireFormation(arene, ids, troupe);
      if (!formation) return { erreur: 'dragon_illisible' };
      return noterFormation(arene, areneDe(joueur, arene.adversaires), formation);
    }),
  };
}
