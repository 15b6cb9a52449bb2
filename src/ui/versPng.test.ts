import type Svg from 'react-native-svg';
import { tailleExport, versPng } from './versPng';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [2160, 3000.4, { w: 2160, h: 3000 }],
  [2160, 70_000, { w: 860, h: 27_888 }],
  [0.2, 10, { w: 1, h: 10 }],
])('%d × %d is exported at %j', (largeur, hauteur, taille) =>
  expect(tailleExport(largeur, hauteur)).toEqual(taille),
);

type Export = (rendre: (png: unknown) => void) => void;

test.each<[string, Export, string]>([
  ['answers in lines', (rendre) => rendre('iVBO\nRw0K\n'), 'iVBORw0K'],
  ['answers no text', (rendre) => rendre(null), ''],
  ['never answers', () => {}, ''],
  ['throws', () => JSON.parse(''), ''],
])('an export that %s', async (_cas, toDataURL, png) => {
  const resultat = versPng({ toDataURL } as unknown as Svg, 10, 10);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await resultat).toBe(png);
});
