import { useCallback } from 'react';
import { findDragon } from '@/data/dragons';
import { useT } from '@/i18n/intl';

/** How the player's language calls a dragon; an unknown one keeps its id. */
export function useNomDragon() {
  const { tc } = useT();
  return useCallback((id: string) => tc(`dragon.${id}.name`, findDragon(id)?.nameFr ?? id), [tc]);
}
