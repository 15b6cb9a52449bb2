import { useEffect, useState } from 'react';
import type { VueCarte } from '../../camera';
import type { Canal } from '../../canal';

/** The view to draw, null before the first. Call it in the drawing, not in the screen around it. */
export function useVue(canal: Canal): VueCarte | null {
  const [vue, setVue] = useState<VueCarte | null>(null);
  useEffect(() => canal.ecouter(setVue), [canal]);
  return vue;
}
