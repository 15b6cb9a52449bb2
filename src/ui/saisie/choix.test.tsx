/*
 * Checks what three choice controls report when tapped: faction chips, emoji tabs and a checkbox.
 * All of them are drawn by `dessiner` and given the same `onChange` mock, which is cleared before
 * each test.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { IntlProvider } from '@/i18n/intl';
import { ThemeProvider } from '../theme';
import { Case } from './Case';
import { ChoixFaction } from './ChoixFaction';
import { Onglets } from './OngletsEmoji';

const onChange = jest.fn();
const dessiner = (widget: React.ReactNode) =>
  render(
    <ThemeProvider>
      <IntlProvider>{widget}</IntlProvider>
    </ThemeProvider>,
  );

beforeEach(() => onChange.mockClear());

test('the chosen faction can be tapped again, a disabled choice cannot', () => {
  const { unmount } = dessiner(<ChoixFaction regne={3} value="vale" onChange={onChange} />);
  expect(screen.getAllByRole('radio')).toHaveLength(4);
  fireEvent.click(screen.getByRole('radio', { checked: true }));
  expect(onChange).toHaveBeenCalledWith('vale');
  // Removes the first set of radios, so that the queries below find only the disabled ones.
  unmount();

  dessiner(<ChoixFaction regne={1} onChange={onChange} disabled />);
  for (const puce of screen.getAllByRole('radio', { checked: false })) fireEvent.click(puce);
  // Still the one call from the first half: the mock isn't cleared within a test, so a disabled
  // chip that answered would make it two.
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('only a tap on another tab changes the tab', () => {
  const options = ['plan', 'roles'].map((value) => ({ value, emoji: '🗺️', label: value }));
  dessiner(<Onglets options={options} actif="plan" onChange={onChange} />);
  fireEvent.click(screen.getByRole('tab', { name: 'plan', selected: true }));
  // `actif` is "plan", so this tap must be dropped before the next one can be told apart.
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('tab', { name: 'roles' }));
  expect(onChange).toHaveBeenCalledWith('roles');
});

test('a checkbox gives the opposite of its value', () => {
  // A bare `value` means true, hence the false expected below.
  dessiner(<Case label="Chefs" value onChange={onChange} />);
  fireEvent.click(screen.getByRole('checkbox', { name: 'Chefs', checked: true }));
  expect(onChange).toHaveBeenCalledWith(false);
});
