/*
 * Covers the colour blend, the gauge's limits, the delayed store signal and the tabs. The signal
 * is observed from outside, through a listener on the store, while a fake clock moves its timer.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { ecouter, REHYDRATE } from '@/core/store';
import { encre, Jauge, Onglets, useSignalDiffere } from './saisie';
import { ThemeProvider } from './theme';

// For #B8862F the red channel is 184, and 184 + (255 - 184) * 0.42 = 213.82 rounds to 214. The
// three-digit and rgb() forms do not fit the six-digit pattern and come back unchanged.
test.each([
  ['#B8862F', true, 'rgb(214,185,134)'],
  ['#e61eff', true, 'rgb(241,125,255)'],
  ['#FFF', true, '#FFF'],
  ['rgb(0,0,0)', true, 'rgb(0,0,0)'],
  ['#B8862F', false, '#B8862F'],
])('the ink of %s, dark: %s', (couleur, sombre, attendue) => {
  expect(encre(couleur, sombre)).toBe(attendue);
});

test.each([
  [40, '40%'],
  [-5, '0%'],
  [150, '100%'],
  [Number.NaN, '0%'],
])('a gauge at %d is filled to %s', (pct, largeur) => {
  const { container } = render(
    <ThemeProvider>
      <Jauge pct={pct} couleur="#B8862F" />
    </ThemeProvider>,
  );
  expect(container.querySelector<HTMLElement>('[style*="width"]')?.style.width).toBe(largeur);
});

describe('a burst of edits', () => {
  const signal = jest.fn();
  let taire = () => {};
  beforeEach(() => {
    jest.useFakeTimers();
    signal.mockClear();
    // The listener outlives a test unless it is removed, so the function that `ecouter` returns is
    // kept for `afterEach`.
    taire = ecouter(REHYDRATE, signal);
  });
  afterEach(() => {
    taire();
    jest.useRealTimers();
  });

  test('is told once, 400 ms after the last edit', () => {
    const { result } = renderHook(() => useSignalDiffere());
    for (let i = 0; i < 3; i++) {
      result.current();
      jest.advanceTimersByTime(100);
    }
    // The edits fall at 0, 100 and 200 ms and the clock stands at 300, so the last timer is due at
    // 600; this step stops at 599.
    jest.advanceTimersByTime(299);
    expect(signal).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1000);
    expect(signal).toHaveBeenCalledTimes(1);
  });

  test('is told at once when its editor closes, and not again', () => {
    const { result, unmount } = renderHook(() => useSignalDiffere());
    result.current();
    unmount();
    expect(signal).toHaveBeenCalledTimes(1);
    // The timer would have run out within this second, so a second call would show that closing
    // had left it alive.
    jest.advanceTimersByTime(1000);
    expect(signal).toHaveBeenCalledTimes(1);
  });
});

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

  rerender(dessin('c'));
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  act(() => void fireEvent.click(screen.getByRole('tab', { name: 'a' })));
  expect(onChange).toHaveBeenCalledWith('a');
});
