import { useEffect, useState } from 'react';

/** The tab on show: the one that the route asks for, if any, until another is tapped. */
export function useOnglet<T>(demande: T | undefined, defaut: T) {
  const [onglet, setOnglet] = useState(demande ?? defaut);
  useEffect(() => {
    if (demande) setOnglet(demande);
  }, [demande]);
  return [onglet, setOnglet] as const;
}
