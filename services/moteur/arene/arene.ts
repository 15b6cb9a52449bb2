import { champs } from '@/core/lecture';
import type { CleCommandant } from '@/data/commandants';
import { type Armee, aligner, CENTRE } from '../combat/armee';
import {
  type Capacites,
  type Combattant,
  capacitesDe,
  combattant,
  TROUPES,
  type TroupeArmee,
} from '../combat/combattant';
import { voletsCommandant } from '../combat/talents';
import { type DragonPossede, type Joueur, lireJoueur } from '../joueur';
import { type Adversaires, adversairesDe } from './adversaires';

/** Three dragons by their places in the player's list, from the left flank to the right, and their troop. */
export type Formation = { places: readonly [number, number, number]; troupe: TroupeArmee };

/** A player and the opponents of all their armies. */
export type Arene = {
  joueur: Joueur;
  adversaires: Adversaires;
  /** The dragons that have been made ready, by place and troop. */
  prets: Partial<Record<TroupeArmee, Combattant>>[];
};

/** To learn what a change of the account brings, give the opponents that it had before. */
export const areneDe = (joueur: Joueur, adversaires = adversairesDe(joueur)): Arene => ({
  joueur,
  adversaires,
  prets: joueur.dragons.map(() => ({})),
});

/**
 * The arena of the record that a request carries. Dragons named in `pris` serve in other armies: they can't be
 * fielded, but the opponents stay those of the whole roster.
 */
export function ouvrirArene(demande: Record<string, unknown>, niveau?: number): Arene {
  const pris: unknown[] = Array.isArray(demande.pris) ? demande.pris : [];
  const fosse = Object.entries(champs(demande.data)).map(([id, dragon]) => [
    id,
    pris.includes(id) ? { ...champs(dragon), owned: true } : dragon,
  ]);
  const entier = lireJoueur({ ...demande, data: Object.fromEntries(fosse) }, niveau);
  const dragons = entier.dragons.filter(({ fiche }) => !pris.includes(fiche.id));
  return areneDe({ ...entier, dragons }, adversairesDe(entier));
}

/** The formation that a request names; null unless these are three dragons of the player's and a troop. */
export function lireFormation({ joueur }: Arene, ids: unknown, troop: unknown): Formation | null {
  const places = (Array.isArray(ids) ? ids : []).map((id) =>
    joueur.dragons.findIndex(({ fiche }) => fiche.id === id),
  );
  const troupe = TROUPES.find((cle) => cle === troop);
  if (!troupe || places.length !== 3 || places.includes(-1) || new Set(places).size < 3) return null;
  return { places: [places[0]!, places[1]!, places[2]!], troupe };
}

export const dragonsDe = ({ joueur }: Arene, { places }: Formation) =>
  places.map((place) => joueur.dragons[place]!);

export const idsDe = (arene: Arene, formation: Formation) =>
  dragonsDe(arene, formation).map(({ fiche }) => fiche.id);

/** How many of the army's dragons lead its troop well. */
export const verts = (arene: Arene, formation: Formation) =>
  dragonsDe(arene, formation).filter(({ fiche }) => fiche.green.includes(formation.troupe)).length;

const PLACEMENTS = [
  [0, 1, 2],
  [0, 2, 1],
  [1, 0, 2],
  [1, 2, 0],
  [2, 0, 1],
  [2, 1, 0],
] as const;

/** The six placements and four troops of three dragons. */
export const formations = (trio: Formation['places']): Formation[] =>
  PLACEMENTS.flatMap(([gauche, centre, droit]) =>
    TROUPES.map((troupe) => ({ places: [trio[gauche], trio[centre], trio[droit]] as const, troupe })),
  );

/** "What if": the same army with a commander, or with something changed in the dragon of a seat. */
export type Essai = {
  commandant?: CleCommandant;
  dragon?: (dragon: DragonPossede, siege: number) => DragonPossede;
  capacites?: (capacites: Capacites, siege: number) => Capacites;
};

/** Draws up a formation. A commander's talents act from the centre. */
export function former(arene: Arene, formation: Formation, essai?: Essai): Armee {
  const { joueur, prets } = arene;
  const { places, troupe } = formation;
  const pret = (siege: 0 | 1 | 2) => {
    const place = places[siege];
    const sien = joueur.dragons[place]!;
    if (!essai) {
      prets[place]![troupe] ??= combattant(joueur, sien, troupe);
      return prets[place]![troupe];
    }
    const dragon = essai.dragon?.(sien, siege) ?? sien;
    const commandant =
      essai.commandant && siege === CENTRE ? voletsCommandant(essai.commandant, idsDe(arene, formation)) : [];
    const capacites = { ...capacitesDe(dragon), commandant };
    return combattant(joueur, dragon, troupe, essai.capacites?.(capacites, siege) ?? capacites);
  };
  return aligner([pret(0), pret(1), pret(2)], troupe);
}
