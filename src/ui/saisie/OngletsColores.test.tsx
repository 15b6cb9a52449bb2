/*
 * Renders the coloured tabs inside the theme and follows one mock callback through three steps: a
 * press on the chosen tab, a value that fits no option, and a press on another tab.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ThemeProvider } from '../theme';
import { Onglets } from './OngletsColores';

test('only a press on another option changes the choice; an unknown value marks none', () => {
  const onChange = jest.fn();
  const options = ['a', 'b'].map((value) => ({ value, label: value, accent: '#B8862F' }));
  const dessin = (value: string) => (
    <ThemeProvider>
      <Onglets options={options} value={value} onChange={onChange} />
    </ThemeProvider>
  );
  const { rerender } = render(dessin('b'));
  fireEvent.click(screen.getByRole('tab', { name: 'b', selected: true }));
  expect(onChange).not.toHaveBeenCalled();

  // With 'c' the pill still has a place to rest, so the test looks at the announced state instead.
  rerender(dessin('c'));
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  act(() => void fireEvent.click(screen.getByRole('tab', { name: 'a' })));
  expect(onChange).toHaveBeenCalledWith('a');
});
