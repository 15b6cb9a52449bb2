import { useEffect, useState } from 'react';
import { Platform, RefreshControl } from 'react-native';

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

/** What a page is pulled down by. A browser has none: its header shows a button. */
export const tirette = (
  { demande, demander }: ReturnType<typeof useRafraichir>,
  couleur: string,
  haut: number,
) =>
  Platform.OS === 'web' ? undefined : (
    <RefreshControl
      refreshing={demande}
      onRefresh={demander}
      colors={[couleur]}
      tintColor={couleur}
      progressViewOffset={haut}
    />
  );
