import { isDeepStrictEqual } from 'node:util';
import { champs } from '@/core/lecture';
import { somme } from '@/core/somme';
import { type Famille, json } from '../../echange';
import { type DragonPossede, type Joueur, lireJoueur } from '../joueur';

type Releve = Record<string, unknown>;

/** The power that the player read in the game, as long as the dragon is still the one that had it. */
function puissanceLue({ power, powerAt, ...dragon }: Releve) {
  const alors = champs(powerAt);
  const meme = ['level', 'stars', 'habits'].every((cle) => isDeepStrictEqual(alors[cle], dragon[cle]));
  return typeof power === 'number' && power > 0 && meme ? power : null;
}

const estimer = ({ stars, habits }: DragonPossede, level: number) =>
  100 * level + 250 * stars + 120 * somme(habits);

/**
 * The power of each dragon of a player: as read in the game, or else our estimate. At another level it grows as
 * the estimate does.
 */
export const puissances = ({ dragons }: Joueur, data: unknown): Record<string, number> =>
  Object.fromEntries(
    dragons.map((dragon) => {
      const { fiche, level, actuel } = dragon;
      const lue = puissanceLue(champs(champs(data)[fiche.id])) ?? estimer(dragon, actuel);
      return [fiche.id, level === actuel ? lue : (lue * estimer(dragon, level)) / estimer(dragon, actuel)];
    }),
  );

/** What the roster alone tells of each dragon. */
export const estimations: Famille = {
  'POST /api/power': ({ corps }) => {
    const { data } = champs(corps);
    return json({ scores: puissances(lireJoueur({ data }), data) });
  },

  'POST /api/siege-troupes': ({ corps }) => {
    const joueur = lireJoueur(champs(corps));
    const troupes = joueur.dragons.map(({ fiche, troupes }) => [fiche.id, troupes]);
    return json({ troupes: Object.fromEntries(troupes) });
  },
};
