import { type Arene, dragonsDe } from '../arene/arene';
import { type Mesure, mesurer } from '../arene/mesure';
import { voletsHabitude } from '../combat/habitudes';
import { aideLesAutres } from '../combat/volets';
import type { DragonPossede } from '../joueur';

/** What a dragon's habit brings another one of its army: more damage and more troops kept, as fractions. */
type Entraide = {
  de: DragonPossede;
  habitude: number;
  a: DragonPossede;
  degats: number;
  garde: number;
};

/** Found by fighting again without the habit. */
export function entraides(arene: Arene, avec: Mesure): Entraide[] {
  const equipe = dragonsDe(arene, avec);
  return equipe.flatMap((de) =>
    de.habits.flatMap((rang, habitude) => {
      if (!voletsHabitude(de.fiche.id, habitude, rang).some(aideLesAutres)) return [];
      const prive = { ...de, habits: de.habits.with(habitude, 0) };
      const sans = mesurer(arene, avec, { dragon: (dragon) => (dragon === de ? prive : dragon) });
      return equipe
        .map((a, i) => ({
          de,
          habitude,
          a,
          degats: avec.kills[i]! / sans.kills[i]! - 1,
          garde: (a.troupes - avec.perdus[i]!) / (a.troupes - sans.perdus[i]!) - 1,
        }))
        .filter(({ a, degats, garde }) => a !== de && Math.max(degats, garde) < 1);
    }),
  );
}
