import { useCallback, useEffect, useRef, useState } from 'react';
import { ecouter, REHYDRATE } from '@/core/store';
import { useSignalDiffere } from '@/core/useSignalDiffere';

/**
 * A record of the store while a screen edits it. A change shows and is stored at once, or not at all when the
 * store refuses it; the other holders hear of it when the burst is over.
 */
export function useEdition<T>(lire: () => T, ecrire: (record: T) => boolean) {
  const [record, setRecord] = useState(lire);
  // changes that follow each other before the next drawing build on the latest record
  const dernier = useRef(record);
  const differer = useSignalDiffere();

  const publier = useCallback((nouveau: T) => {
    dernier.current = nouveau;
    setRecord(nouveau);
  }, []);
  useEffect(() => ecouter(REHYDRATE, () => publier(lire())), [lire, publier]);

  const modifier = useCallback(
    (changer: (record: T) => T) => {
      const nouveau = changer(dernier.current);
      if (!ecrire(nouveau)) return;
      publier(nouveau);
      differer();
    },
    [publier, ecrire, differer],
  );
  return [record, modifier] as const;
}
