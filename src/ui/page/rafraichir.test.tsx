/*
 * Drives the refresh hook on a fake clock through one whole cycle: asked for while its owner
 * works, then let go after the owner has finished.
 */
import { act, renderHook } from '@testing-library/react';
import { useRafraichir } from './rafraichir';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const attendre = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a refresh shows as long as its owner works, and a moment longer', () => {
  const demande = jest.fn();
  const { result, rerender } = renderHook(({ enCours }) => useRafraichir(enCours, demande), {
    initialProps: { enCours: true },
  });
  expect(result.current.demande).toBe(false);
  act(() => result.current.demander());
  expect(demande).toHaveBeenCalledTimes(1);
  attendre(5000);
  expect(result.current.demande).toBe(true);
  rerender({ enCours: false });
  // The hold of 600 ms starts when the owner stops, not at the request, so 599 ms and one more
  // fall on either side of it.
  attendre(599);
  expect(result.current.demande).toBe(true);
  attendre(1);
  expect(result.current.demande).toBe(false);
});
