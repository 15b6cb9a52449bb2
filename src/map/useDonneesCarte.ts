import { useEffect, useState } from 'react';
import { chargerCommunes, chargerRegne, type DonneesCarte, SANS_COMMUNES, SANS_REGNE } from './donnees';

/** The map's files as they arrive. Raising `essai` asks again for those that failed. */
export function useDonneesCarte(regne: number | null, essai: number): DonneesCarte {
  const [communes, setCommunes] = useState(SANS_COMMUNES);
  const demande = `${regne}/${essai}`;
  const [recu, setRecu] = useState({ demande, donnees: SANS_REGNE });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt is the reason to load again
  useEffect(() => {
    let present = true;
    chargerCommunes().then((arrivees) => present && setCommunes(arrivees));
    return () => {
      present = false;
    };
  }, [essai]);

  useEffect(() => {
    if (regne === null) return;
    let present = true;
    let donnees = SANS_REGNE;
    setRecu({ demande, donnees });
    chargerRegne(regne, (arrivee) => {
      donnees = { ...donnees, ...arrivee };
      if (present) setRecu({ demande, donnees });
    });
    return () => {
      present = false;
    };
  }, [regne, demande]);

  // not even for one frame do the places of another reign show
  return { ...communes, ...(recu.demande === demande ? recu.donnees : SANS_REGNE) };
}
