/*
 * Checks which tabs the bar draws and what a tap does, with a hand-made navigator whose calls are
 * recorded.
 */
import { fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { monter } from '../essai';
import { TabBar } from './TabBar';

/**
 * The first route has no entry in `onglets`, so index 1 is the first visible tab and index 0
 * selects none.
 */
const routes = ['caché', 'a', 'b'].map((name) => ({ key: `${name}-1`, name }));
const onglets = { a: { icone: 'accueil', label: 'Accueil' }, b: { icone: 'moi', label: 'Moi' } } as const;

function ouvrir(index: number, defaultPrevented = false) {
  const navigateToTab = jest.fn();
  // The answer tells the bar whether a listener has prevented the switch.
  const emit = jest.fn(() => ({ defaultPrevented }));
  const props = { state: { routes, index }, emitter: { emit }, navigateToTab, onglets };
  monter(<TabBar {...(props as unknown as ComponentProps<typeof TabBar>)} />);
  return { navigateToTab, emit };
}

test('shows the tabs of its table, and switches to another one only', () => {
  const { navigateToTab, emit } = ouvrir(1);
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  fireEvent.click(screen.getByRole('tab', { name: 'Accueil', selected: true }));
  // A tap on the current tab is still announced, though it navigates nowhere.
  expect(emit).toHaveBeenCalledWith({ type: 'tabPress', target: 'a-1', canPreventDefault: true });
  expect(navigateToTab).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('tab', { name: 'Moi' }));
  expect(navigateToTab.mock.calls).toEqual([['b-1']]);
});

// Index 0 is the hidden route, and the emitter reports the tap as prevented.
test('a listener can stop the switch, and a hidden route selects no tab', () => {
  const { navigateToTab } = ouvrir(0, true);
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  fireEvent.click(screen.getByRole('tab', { name: 'Moi' }));
  expect(navigateToTab).not.toHaveBeenCalled();
});
