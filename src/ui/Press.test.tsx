import { fireEvent, render, screen } from '@testing-library/react';
import { monter, taperVite } from './essai';
import { Pill } from './Pill';
import { Press } from './Press';
import { Txt } from './texte/Txt';
import { vibrer } from './vibrer';

jest.mock('./vibrer');

const suite: string[] = [];

beforeEach(() => {
  suite.length = 0;
  jest.mocked(vibrer).mockImplementation((retour) => void suite.push(`vibrer ${retour}`));
});

test('the haptic comes before the handler, and an inner press is not one of the outer area', () => {
  monter(
    <Press conteneur onPress={() => suite.push('dehors')}>
      <Press retour="selection" onPress={() => suite.push('dedans')}>
        <Txt>Choisir</Txt>
      </Press>
    </Press>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(document.querySelectorAll('[tabindex="0"]')).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'Choisir' }));
  expect(suite).toEqual(['vibrer selection', 'dedans']);
});

test('a disabled area is dimmed and does nothing', () => {
  render(<Press disabled accessibilityLabel="Envoyer" onPress={() => suite.push('envoyé')} />);
  const zone = screen.getByRole('button', { name: 'Envoyer' });
  fireEvent.click(zone);
  expect(suite).toEqual([]);
  expect(zone.style.opacity).toBe('0.5');
  expect(zone.getAttribute('aria-disabled')).toBe('true');
});

test('in a browser a chosen tab is selected, and any other chosen button pressed', () => {
  monter(
    <>
      <Press accessibilityRole="tab" accessibilityState={{ selected: true }} />
      <Pill label="Rares" actif />
      <Pill label="Effacer" />
    </>,
  );
  const etats = [screen.getByRole('tab'), ...screen.getAllByRole('button')].map((zone) =>
    ['aria-selected', 'aria-pressed'].map((nom) => zone.getAttribute(nom)),
  );
  expect(etats).toEqual([
    ['true', null],
    [null, 'true'],
    [null, null],
  ]);
});

test('the second tap of a double one deletes nothing more, while steps are counted one by one', () => {
  monter(
    <>
      <Press prudent accessibilityLabel="Supprimer" onPress={() => suite.push('supprimé')} />
      <Press accessibilityLabel="Augmenter" onPress={() => suite.push('+1')} />
    </>,
  );
  taperVite(
    ['Supprimer', 'Supprimer', 'Augmenter', 'Augmenter', 'Supprimer'].map(
      (name) => () => screen.getByRole('button', { name }),
    ),
  );
  expect(suite.filter((geste) => !geste.startsWith('vibrer'))).toEqual(['supprimé', '+1', '+1']);
});
