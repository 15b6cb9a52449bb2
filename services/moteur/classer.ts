import { atteler, jouerTout, type Suivi } from './arene/joutes';
import { lireJoueur } from './joueur';

export type Classement =
  { results: { ids: string[]; score: number }[]; level: number } | { erreur: 'moins de 4 dragons' };

/** The score of every army that the player can field, all dragons at the level of the highest one. */
export function classer(demande: Record<string, unknown>, suivre?: Suivi): Classement {
  const level = Math.max(...lireJoueur(demande).dragons.map((dragon) => dragon.level));
  const joueur = lireJoueur(demande, level);
  if (joueur.dragons.length < 4) return { erreur: 'moins de 4 dragons' };
  const results = jouerTout(atteler(joueur), suivre).map(({ places, note }) => ({
    ids: places.map((place) => joueur.dragons[place]!.fiche.id),
    score: Number(note.toFixed(5)),
  }));
  return { results, level };
}
