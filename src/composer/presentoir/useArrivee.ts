import { useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BARRE_H } from '@/ui/page/bas';

/** The block's drawing follows the result's within this time, or not at all. */
const DELAI = 2000;

/**
 * The block that the page moves to once a run has ended, at the instant `fin`, while the player watched its
 * progress. Whoever has scrolled elsewhere by then stays there.
 */
export function useArrivee(fin: number, bloc: string) {
  const progres = useRef<ViewInstance>(null);
  const haut = useSafeAreaInsets().top + BARRE_H;
  const [vers, setVers] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of a run moves the page
  useEffect(() => {
    if (!fin) return;
    progres.current?.measureInWindow((_x, y) => y >= haut && setVers(bloc));
    const oubli = setTimeout(() => setVers(undefined), DELAI);
    return () => clearTimeout(oubli);
  }, [fin]);
  return { progres, vers };
}
