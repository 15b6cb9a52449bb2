import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { Pressable, TextInput } from 'react-native';
import { presserAuClavier } from './clavier';

const onPress = jest.fn();

beforeAll(presserAuClavier);
beforeEach(() => onPress.mockClear());

/** Tells whether the page also hears the key, and scrolls. */
function appuyer(cible: Element, key: string, repeat = false) {
  const touche = createEvent.keyDown(cible, { key, repeat });
  fireEvent(cible, touche);
  return !touche.defaultPrevented;
}

test.each([
  ['tab', 1, 1],
  ['link', 1, 0],
  ['checkbox', 0, 1],
  ['radio', 0, 1],
  ['switch', 0, 1],
] as const)('a %s is pressed %i times by Enter and %i times by Space', (role, entree, espace) => {
  render(<Pressable accessibilityRole={role} onPress={onPress} />);
  const cible = screen.getByRole(role);
  for (const [key, fois] of [
    ['Enter', entree],
    [' ', espace],
  ] as const) {
    onPress.mockClear();
    expect(appuyer(cible, key)).toBe(!fois);
    // held
    appuyer(cible, key, true);
    fireEvent.keyUp(cible, { key });
    expect(onPress).toHaveBeenCalledTimes(fois);
  }
});

test('a browser presses a button itself, and once however long the key is held', () => {
  render(<Pressable accessibilityRole="button" />);
  const bouton = screen.getByRole('button');
  expect([appuyer(bouton, 'Enter'), appuyer(bouton, 'Enter', true)]).toEqual([true, false]);
});

test('what lies inside an area is pressed without it, and a field keeps its keys', () => {
  const dedans = jest.fn();
  render(
    <Pressable accessibilityRole="none" onPress={onPress}>
      <Pressable accessibilityRole="link" onPress={dedans} />
      <TextInput />
    </Pressable>,
  );
  for (const key of ['Enter', ' ']) {
    appuyer(screen.getByRole('link'), key);
    expect(appuyer(screen.getByRole('textbox'), key)).toBe(true);
    fireEvent.keyUp(screen.getByRole('textbox'), { key });
  }
  expect(dedans).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});
