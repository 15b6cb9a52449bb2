import { isDeepStrictEqual } from 'node:util';
import { champs } from '@/core/lecture';
import { somme } from '@/core/somme';
import { type Famille, json } from '../../echange';
import { lireJoueur } from '../joueur';

type Releve = Record<string, unknown>;

/** The power that the player read in the game, as long as the dragon is still the one that had it. */
function puissanceLue({ power, powerAt, ...dragon }: Releve) {
  const alors = champs(powerAt);
  const meme = ['level', 'stars', 'habits'].every((cle) => isDeepStrictEqual(alors[cle], dragon[cle]));
  return typeof power === 'number' && power > 0 && meme ? power : null;
}

/** The power of each dragon of a roster: as read in the game, or else our estimate. */
export const puissances = (data: unknown): Record<string, number> =>
  Object.fromEntries(
    lireJoueur({ data }).dragons.map(({ fiche, level, stars, habits }) => {
      const estimee = 100 * level + 250 * stars + 120 * somme(habits);
      return [fiche.id, puissanceLue(champs(champs(data)[fiche.id])) ?? estimee];
    }),
  );

/** What the roster alone tells of each dragon. */
export const estimations: Famille = {
  'POST /api/power': ({ corps }) => {
    return json({ scores: puissances(champs(corps).data) });
  },

  'POST /api/siege-troupes': ({ corps }) => {
    const joueur = lireJoueur(champs(corps));
    const troupes = joueur.dragons.map(({ fiche, troupes }) => [fiche.id, troupes]);
    return json({ troupes: Object.fromEntries(troupes) });
  },
};
