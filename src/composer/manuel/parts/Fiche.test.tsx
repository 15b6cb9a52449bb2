import { screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { monter } from '@/ui/essai';
import { Fiche } from './Fiche';

test.each([
  [15, 'Activates at level 16.', 'Active: it is in the vanguard.'],
  [16, 'Active: it is in the vanguard.', 'Activates at level 16.'],
])('at level %i a vanguard is said to be active or not, never both', (niveau, dit, tu) => {
  localStorage.setItem('kr-locale', 'en');
  const assistant = {
    armee: { left: null, vanguard: 'vhagar', right: null },
    fiches: {},
    troupe: 'Cavalry',
    nom: (id: string) => id,
    niv: () => niveau,
    etat: () => ({ stars: 1, habits: [] }),
  };
  const props = { id: 'vhagar', place: 'vanguard', assistant };
  monter(<Fiche {...(props as unknown as ComponentProps<typeof Fiche>)} />);
  expect(screen.getByText(dit)).toBeTruthy();
  expect(screen.queryByText(tu)).toBeNull();
});
