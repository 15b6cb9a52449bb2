import { useCallback, useEffect, useRef, useState } from 'react';
import { useAuth } from './auth';

type Etat<T> = {
  /** The last answer for this very request; a read that fails later leaves it standing. */
  valeur: T | undefined;
  enCours: boolean;
  /** The last read has failed: without a `valeur` the screen says so, and never "nothing here". */
  echec: boolean;
  /** What it threw. */
  erreur?: unknown;
};

export type Chargement<T> = Etat<T> & {
  /** Reads again. It never fails, and ends when the read has. */
  recharger(): Promise<void>;
  /** Changes the value after a write. A read that is still under way is older than that, and is dropped. */
  poser(changer: (valeur: T) => T): void;
};

type Charger<T> = (signal: AbortSignal) => Promise<T>;

const DEBUT = { valeur: undefined, enCours: true, echec: false };

/**
 * What `charger` answers for the request that `cle` names; null asks for nothing yet. An answer belongs to its
 * key: under another one it is neither shown nor kept, and of two reads only the later counts.
 */
export function useChargement<T>(cle: string | null, charger: Charger<T>): Chargement<T> {
  const [tenu, setTenu] = useState<Etat<T> & { cle: string | null }>({ ...DEBUT, cle });
  if (tenu.cle !== cle) setTenu({ ...DEBUT, cle });
  const courant = useRef<{ cle: string | null; charger: Charger<T>; lue: boolean } | null>(null);
  const lecture = useRef<AbortController | null>(null);
  useEffect(() => {
    courant.current = { cle, charger, lue: tenu.valeur !== undefined };
    return () => {
      courant.current = null;
    };
  });

  // Both may be called long after the screen has moved on, at the end of a write: they then do nothing
  const recharger = useCallback(async () => {
    if (cle === null || courant.current?.cle !== cle) return;
    lecture.current?.abort();
    lecture.current = new AbortController();
    const { signal } = lecture.current;
    const noter = (suite: Partial<Etat<T>>) => {
      if (!signal.aborted) setTenu((avant) => (avant.cle === cle ? { ...avant, ...suite } : avant));
    };
    noter({ enCours: true });
    try {
      const valeur = await courant.current.charger(signal);
      noter({ valeur, enCours: false, echec: false, erreur: undefined });
    } catch (erreur) {
      noter({ enCours: false, echec: true, erreur });
    }
  }, [cle]);

  const poser = useCallback(
    (changer: (valeur: T) => T) => {
      if (courant.current?.cle !== cle || !courant.current.lue) return;
      lecture.current?.abort();
      setTenu((avant) =>
        avant.valeur === undefined ? avant : { ...avant, valeur: changer(avant.valeur), enCours: false },
      );
    },
    [cle],
  );

  useEffect(() => {
    recharger();
    return () => lecture.current?.abort();
  }, [recharger]);

  const { valeur, enCours, echec, erreur } = tenu;
  return { valeur, enCours, echec, erreur, recharger, poser };
}

/** The same for what depends on who asks: it waits for the session, and starts anew with another account. */
export function useChargementDuCompte<T>(cle: string | null, charger: Charger<T>): Chargement<T> {
  const { ready, user } = useAuth();
  return useChargement(ready && cle !== null ? `${user?.id ?? ''} ${cle}` : null, charger);
}
