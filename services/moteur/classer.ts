import { idsDe, ouvrirArene } from './arene/arene';
import { jouerTout, type Suivi } from './arene/joutes';
import { lireJoueur } from './joueur';

export type Classement =
  { results: { ids: string[]; score: number }[]; level: number } | { erreur: 'moins de 4 dragons' };

/** The score of every army that the player can field, all dragons at the level of the highest one. */
export function classer(demande: Record<string, unknown>, suivre?: Suivi): Classement {
  const { dragons } = lireJoueur(demande);
  if (dragons.length < 4) return { erreur: 'moins de 4 dragons' };
  const level = Math.max(...dragons.map((dragon) => dragon.level));
  const arene = ouvrirArene(demande, level);
  const results = jouerTout(arene, suivre).map((armee) => ({
    ids: idsDe(arene, armee),
    score: Number(armee.note.toFixed(5)),
  }));
  return { results, level };
}
