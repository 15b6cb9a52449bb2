/*
 * Reads the width from the inline style of the filled part: shares outside 0 to 100 are clamped,
 * and NaN counts as empty.
 */
import { render } from '@testing-library/react';
import { ThemeProvider } from '../theme';
import { Jauge } from './Jauge';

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
