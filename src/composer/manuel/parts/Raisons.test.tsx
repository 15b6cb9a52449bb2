/*
 * Mounts the card of reasons in English with one state from one source, and looks for the full
 * sentence.
 */
import { screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { monter } from '@/ui/essai';
import { Pourquoi } from './Raisons';

// First strike is in the list of states given to one's own side, so it must speak of allies; panic
// is not, so it speaks of enemies. The counts 1 and 2 also cover the singular and the plural.
test.each([
  ['firststrike', 1, 'syrax has a 20% chance to apply First strike on 1 ally for 1 round.'],
  ['panic', 2, 'syrax has a 20% chance to apply Panic on 2 enemies for 1 round.'],
])('a reason names the side that %s goes to', (etat, cibles, phrase) => {
  localStorage.setItem('kr-locale', 'en');
  const sources = [{ de: 'syrax', chance: 0.2, cibles, duree: 1, manches: [], seul: 0 }];
  const props = {
    assistant: { armee: {}, ids: [], nom: (id: string) => id, troupe: 'Cavalry' },
    aj: { pourquoi: [{ etat, pour: 'caraxes', effet: 0, sources }] },
  };
  monter(<Pourquoi {...(props as unknown as ComponentProps<typeof Pourquoi>)} />);
  expect(screen.getByText(phrase)).toBeTruthy();
});
