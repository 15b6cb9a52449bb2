import { useCallback } from 'react';
import { findDragon } from '@/data/dragons';
import { useT } from '@/i18n/intl';
import { intlLocale } from '@/i18n/messages';
import { lister } from '@/i18n/typographie';

/** How the player's language calls a dragon; an unknown one keeps its id. */
export function useNomDragon() {
  const { tc } = useT();
  return useCallback((id: string) => tc(`dragon.${id}.name`, findDragon(id)?.nameFr ?? id), [tc]);
}

/** Joins names as the player's language does: "a, b et c". */
export function enumerer(noms: readonly string[], locale: string): string {
  try {
    return new Intl.ListFormat(intlLocale(locale), { type: 'conjunction' }).format(noms);
  } catch {
    return lister(noms, locale);
  }
}
