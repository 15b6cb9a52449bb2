import { useEffect, useState } from 'react';

/** Longer than a double tap, shorter than it takes to read a button. */
const DELAI = 500;

/**
 * The `pointerEvents` of what appears where the player has just tapped: at first it takes no tap, which was
 * meant for what stood there before.
 */
export function useTouchable(): 'auto' | 'none' {
  const [pose, setPose] = useState(false);
  useEffect(() => {
    const attente = setTimeout(() => setPose(true), DELAI);
    return () => clearTimeout(attente);
  }, []);
  return pose ? 'auto' : 'none';
}
