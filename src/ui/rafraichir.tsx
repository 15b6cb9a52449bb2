import { useEffect, useState } from 'react';

/** How long a refresh shows at least, so that a fast one is seen. */
const MINIMUM = 600;

/** Whether a refresh that the player asked for still shows; the owner's own refreshes never do. */
export function useRafraichir(enCours: boolean, onRefresh?: () => void) {
  const [demande, setDemande] = useState(false);
  useEffect(() => {
    if (!demande || enCours) return;
    const fin = setTimeout(() => setDemande(false), MINIMUM);
    return () => clearTimeout(fin);
  }, [demande, enCours]);
  const demander = () => {
    setDemande(true);
    onRefresh?.();
  };
  return { demande, demander };
}
