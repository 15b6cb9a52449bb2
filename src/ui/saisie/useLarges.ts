import { useState } from 'react';
import { chiffresDe, LARGES } from '@/core/texte';

/**
 * A field's text and what changes it, with the wide digits of a Japanese keyboard as they were typed: one that is changed
 * while it is being composed comes twice. `quitter` once the field is left.
 */
export function useLarges(value: string | undefined, onChangeText?: (saisi: string) => void) {
  const [large, setLarge] = useState('');
  return {
    saisie: {
      value: large && chiffresDe(large) === value ? large : value,
      onChangeText(saisi: string) {
        setLarge(LARGES.test(saisi) ? saisi : '');
        onChangeText?.(saisi);
      },
    },
    quitter: () => setLarge(''),
  };
}
