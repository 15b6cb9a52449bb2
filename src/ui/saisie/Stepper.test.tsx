/*
 * Drives `Stepper` through the DOM with fake timers, under an owner that logs each number it is
 * given. The log `donnees` is shared by the tests and emptied before each one, so an expectation
 * covers the whole sequence of changes and not just the last value.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { IntlProvider } from '@/i18n/intl';
import { ThemeProvider } from '../theme';
import { Stepper } from './Stepper';

const donnees: number[] = [];

/** `lent`: an owner that never gets to draw the new value. */
function Proprietaire({ lent, ...props }: Partial<ComponentProps<typeof Stepper>> & { lent?: boolean }) {
  // `value` only seeds this state; from then on the owner alone decides what is drawn.
  const [valeur, setValeur] = useState(props.value ?? 10);
  return (
    <ThemeProvider>
      <IntlProvider>
        <Stepper
          min={0}
          max={60}
          label="Niveau"
          {...props}
          value={valeur}
          onChange={(nouvelle) => {
            donnees.push(nouvelle);
            // A slow owner logs the change but keeps its old value, so the next step has to start
            // from what the stepper gave out last.
            if (!lent) setValeur(nouvelle);
          }}
        />
      </IntlProvider>
    </ThemeProvider>
  );
}

const moins = () => screen.getByRole('button', { name: /Diminuer|Decrease/ });
const plus = () => screen.getByRole('button', { name: /Augmenter|Increase/ });
const valeur = () => screen.getByRole('slider', { name: 'Niveau' });

/**
 * Plays a whole press, with the click that follows the release. Below `TENU` (360 ms) it is a tap;
 * above, the button starts to repeat.
 */
function tenir(bouton: HTMLElement, ms: number) {
  fireEvent.mouseDown(bouton, { button: 0, buttons: 1 });
  act(() => void jest.advanceTimersByTime(ms));
  fireEvent.mouseUp(bouton);
  fireEvent.click(bouton);
}

beforeEach(() => {
  jest.useFakeTimers();
  donnees.length = 0;
});
afterEach(() => jest.useRealTimers());

test.each([false, true])('a held button goes down to the limit and stops (slow owner: %s)', (lent) => {
  render(<Proprietaire lent={lent} />);
  tenir(moins(), 300);
  // The tap gave 9, so the hold starts at 8. Nine steps reach 0, the tenth changes nothing and
  // ends the repeat; the extra 3 seconds show that no timer survives.
  tenir(moins(), 3000);
  act(() => void jest.advanceTimersByTime(3000));
  expect(donnees).toEqual([9, 8, 7, 6, 5, 4, 3, 2, 1, 0]);
});

test('a released button stops', () => {
  render(<Proprietaire />);
  tenir(plus(), 600);
  const vus = donnees.length;
  act(() => void jest.advanceTimersByTime(3000));
  expect(vus).toBeGreaterThan(1);
  expect(donnees).toHaveLength(vus);
});

test('a typed number counts at once within its limits, and a button steps from it', () => {
  render(<Proprietaire />);
  fireEvent.click(valeur());
  const champ = screen.getByRole<HTMLInputElement>('textbox', { name: 'Niveau' });
  // 4 counts as it is, the empty text gives no number, -3 is raised to 0 and 99 is lowered to 60:
  // three changes for four edits.
  for (const texte of ['4', '', '-3', '99']) fireEvent.change(champ, { target: { value: texte } });
  expect(donnees).toEqual([4, 0, 60]);
  expect(champ.value).toBe('99');

  // The step starts from the clamped 60, not from the 99 on show, and closes the field.
  fireEvent.click(moins());
  expect(donnees.at(-1)).toBe(59);
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(valeur().textContent).toBe('59');
});

test('behind a gate every press asks the gate, and nothing changes', () => {
  const porte = jest.fn();
  render(<Proprietaire porte={porte} />);
  tenir(plus(), 100);
  tenir(plus(), 2000);
  fireEvent.click(valeur());
  // One for the tap, one for the hold, which must not repeat, and one for the press on the number.
  expect(porte).toHaveBeenCalledTimes(3);
  expect(donnees).toEqual([]);
  expect(screen.queryByRole('textbox')).toBeNull();
});
