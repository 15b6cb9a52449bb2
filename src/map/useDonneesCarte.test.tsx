/*
 * Replaces the loader with a mock and calls its callbacks by hand, in an order that a slow network
 * could produce, while recording what each render returned.
 */
import { act, renderHook } from '@testing-library/react';
import { chargerRegne } from './donnees';
import { lieu } from './lieu.jest';
import { useDonneesCarte } from './useDonneesCarte';

jest.mock('./donnees', () => ({
  ...jest.requireActual('./donnees'),
  // A promise that never settles keeps the shared data out of the renders.
  chargerCommunes: () => new Promise(() => {}),
  chargerRegne: jest.fn(),
}));

test('a change of reign empties the map at once, and what the old reign still brings is dropped', () => {
  const vus: string[] = [];
  const { rerender } = renderHook(
    (regne) => vus.push(`${regne}:${useDonneesCarte(regne, 0).pois.map((un) => un[4])}`),
    { initialProps: 1 },
  );
  const livrer = (charge: number, cle: string) =>
    act(() => jest.mocked(chargerRegne).mock.calls[charge]?.[1]({ pois: [lieu({ cle })] }));
  livrer(0, 'un');
  rerender(2);
  livrer(1, 'deux');
  livrer(0, 'tard');
  // The set drops repeated renders; '2:un' or '2:tard' would show up as an extra entry.
  expect([...new Set(vus)]).toEqual(['1:', '1:un', '2:', '2:deux']);
  expect(vus.at(-1)).toBe('2:deux');
});
