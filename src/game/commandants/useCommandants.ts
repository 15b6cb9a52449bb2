import { useEffect, useState } from 'react';
import { COMMANDANTS_KEY, readCommandants } from '@/core/commandants';
import { ecouter, ecrireTexte, REHYDRATE } from '@/core/store';
import { useSignalDiffere } from '@/core/useSignalDiffere';
import type { RangsCommandants } from '@/data/commandants';

/** The player's commanders. What shows is what the store holds, also when it is full. */
export function useCommandants() {
  const [rangs, setRangs] = useState(readCommandants);
  const differer = useSignalDiffere();
  useEffect(() => ecouter(REHYDRATE, () => setRangs(readCommandants)), []);
  const enregistrer = (nouveaux: RangsCommandants) => {
    ecrireTexte(COMMANDANTS_KEY, JSON.stringify(nouveaux));
    setRangs(readCommandants);
    differer();
  };
  return { rangs, enregistrer };
}
