import { useEffect, useMemo, useState } from 'react';
import { useStocke } from '@/core/store';
import { vibrer } from '@/ui';
import { estFini, lireMinuteurs, marquerTermines, ordonner } from './minuteur';

/** An end older than this wasn't watched. */
const FIN_VUE = 2500;

/** With the instant of the reading: against an older one, a new timer would show more than its duration. */
const lire = () => ({ minuteurs: lireMinuteurs(), lusA: Date.now() });

/** The timers in their order, at an instant that follows the clock while one runs in front of the player. */
export function useDecompte(actif: boolean) {
  const { minuteurs, lusA } = useStocke(lire);
  const [tic, setTic] = useState<{ lusA: number; instant: number } | null>(null);
  const maintenant = tic?.lusA === lusA ? tic.instant : lusA;
  const bat = actif && minuteurs.some((minuteur) => !estFini(minuteur, maintenant));

  useEffect(() => {
    if (!bat) return;
    let suivant: ReturnType<typeof setTimeout>;
    const battre = () => {
      const instant = Date.now();
      setTic({ lusA, instant });
      // just after the whole second, so that the figures change with the clock's
      suivant = setTimeout(battre, 1008 - (instant % 1000));
    };
    battre();
    return () => clearTimeout(suivant);
  }, [bat, lusA]);

  const aMarquer = actif && minuteurs.some((minuteur) => !minuteur.notified && estFini(minuteur, maintenant));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a store that refuses the mark signals all the same, and must not be asked again and again
  useEffect(() => {
    if (!aMarquer) return;
    const fin = marquerTermines(maintenant);
    if (fin > 0 && Date.now() - fin < FIN_VUE) vibrer('succes');
  }, [aMarquer]);

  return { maintenant, minuteurs: useMemo(() => ordonner(minuteurs, maintenant), [minuteurs, maintenant]) };
}
