import { type Arene, type Formation, formations, former, idsDe, ouvrirArene } from './arene/arene';
import { affiner, type Suivi, triosDe } from './arene/joutes';
import { noter } from './arene/mesure';
import { combattre } from './combat/combat';
import { lireJoueur } from './joueur';

type Classement =
  { results: { ids: string[]; score: number }[]; level: number } | { erreur: 'moins de 4 dragons' };

/** Up to twenty dragons, every formation meets every opponent. With all dragons that would take over a minute. */
const TRIOS_EXACTS = 1140;
/** One reference army of each troop, near the player's strength, where formations differ most. */
const TEMOINS = [16, 21, 26, 19];
const FINALISTES = 4;

/** The best note of a trio: all its formations meet four opponents, and the best of them meet all. */
export function tamiser(arene: Arene, trio: Formation['places']): number {
  const essais = formations(trio).map((formation) => {
    const armee = former(arene, formation);
    let points = 0;
    for (const temoin of TEMOINS) {
      const { garde, detruit } = combattre(armee, arene.adversaires.joueurs[temoin]!);
      points += garde + detruit;
    }
    return { formation, points };
  });
  const finalistes = essais.sort((a, b) => b.points - a.points).slice(0, FINALISTES);
  return Math.max(...finalistes.map(({ formation }) => noter(arene, formation).note));
}

/**
 * The score of every army that the player can field, all dragons at the level of the highest one. The ranking
 * compares weak armies as well as strong ones, so all are played the same way.
 */
export function classer(demande: Record<string, unknown>, suivre: Suivi = () => {}): Classement {
  const { dragons } = lireJoueur(demande);
  if (dragons.length < 4) return { erreur: 'moins de 4 dragons' };
  const level = Math.max(...dragons.map((dragon) => dragon.level));
  const arene = ouvrirArene(demande, level);
  const trios = triosDe(arene);
  const results = trios.map((places, i) => {
    suivre(i, trios.length, 1, 1);
    const note = trios.length > TRIOS_EXACTS ? tamiser(arene, places) : affiner(arene, places).note;
    return { ids: idsDe(arene, { places, troupe: 'cavalerie' }), score: Number(note.toFixed(5)) };
  });
  return { results, level };
}
