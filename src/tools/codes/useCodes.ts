import { useCallback, useEffect, useState } from 'react';
import { dernierLu, lireCodes } from './sources';

/** The codes of one opening of the screen: the stored ones at once, and a read that fails leaves them standing. */
export function useCodes() {
  const [codes, setCodes] = useState(() => ({ etat: dernierLu(), lecture: true, echec: false }));
  const charger = useCallback(async () => {
    setCodes((avant) => ({ ...avant, lecture: true }));
    const lu = await lireCodes();
    setCodes((avant) => ({ etat: lu ?? avant.etat, lecture: false, echec: !lu }));
  }, []);
  useEffect(() => void charger(), [charger]);
  return { ...codes, charger };
}
