import { VISIBLE } from '@/composer/formats';
import type { AmeliorationTroupe, HabitudeConseillee } from '@/composer/manuel/protocole';
import { HABITUDE_MAX } from '@/data/limites';
import { allNodes } from '@/data/recherche';
import { type Arene, areneDe, dragonsDe } from '../arene/arene';
import { etoilesPour } from '../joueur';
import { ecarts, type Joue, jouer } from './essais';

/** What the research of the army's troop would bring at its maximum, against the same opponents. */
export function ameliorerTroupe({ joueur, adversaires }: Arene, armee: Joue): AmeliorationTroupe {
  const ouverts = allNodes()
    .filter(({ id }) => new RegExp(`^tac_(dmg|def)\\d_${armee.troupe}$`).test(id))
    .map(({ id, max }) => ({ noeud: id, actuel: joueur.research.get(id) ?? 0, max }))
    .filter(({ actuel, max }) => actuel < max);
  if (ouverts.length === 0) return { lignes: [] };
  const auMaximum = (noeuds: typeof ouverts) => {
    const research = new Map([...joueur.research, ...noeuds.map(({ noeud, max }) => [noeud, max] as const)]);
    return ecarts(jouer(areneDe({ ...joueur, research }, adversaires), armee.sieges, armee.troupe), armee);
  };
  return {
    lignes: ouverts.map((ligne) => ({ ...ligne, ...auMaximum([ligne]) })),
    toutes: auMaximum(ouverts),
  };
}

/** The next rank of each open habit that helps the army, best first. */
export const habitudes = (arene: Arene, armee: Joue): HabitudeConseillee[] =>
  dragonsDe(arene, armee)
    .flatMap((dragon) =>
      dragon.habits.flatMap((rang, habitude) => {
        if (rang >= HABITUDE_MAX || dragon.stars < etoilesPour(habitude)) return [];
        const monte = { ...dragon, habits: dragon.habits.with(habitude, rang + 1) };
        const essai = jouer(arene, armee.sieges, armee.troupe, {
          dragon: (lui) => (lui === dragon ? monte : lui),
        });
        const { dFrappe, dTenue } = ecarts(essai, armee);
        return { id: dragon.fiche.id, habitude, rang: rang + 1, gain: dFrappe, tenue: dTenue };
      }),
    )
    .filter(({ gain, tenue }) => gain + tenue >= VISIBLE && Math.max(gain, tenue) >= VISIBLE)
    .sort((a, b) => b.gain - a.gain);
