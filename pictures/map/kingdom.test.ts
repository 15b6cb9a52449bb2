/*
 * Builds the three maps and checks them in two ways. Short digests pin what stored data refers to,
 * and rules about spacing, numbering and reach are checked pixel by pixel on the index. kingdom
 * keeps the maps it has made, so the tests share them and must not change them.
 */
import { createHash } from 'node:crypto';
import { kingdom } from './kingdom';
import { MAPS } from './paths';
import { between, HEIGHT, pixelAt, WIDTH } from './plane';
import { placesOf, territoriesOf } from './records';

const digest = (value: Uint8Array | string) => createHash('sha256').update(value).digest('hex').slice(0, 12);

// Players' plans and the servers' ownership records hold these numbers. When this fails, undo the change.
test.each([
  [1, '908261806e44', 'd057db693457', '3f44bed27a08'],
  [2, 'fdad4577a350', 'cb18d221433f', '2b9db61e6aa1'],
  [3, '70260136f062', '570d48cb13f8', '1befa8b96974'],
])('map %i keeps its land, its territories and its places', (map, ...pinned) => {
  const made = kingdom(map);
  // Only these fields are pinned. A seat's level may change without failing here, and so may the
  // position of a place.
  const seats = made.seats.map(({ number, key, gx, gy }) => [number, key, gx, gy]);
  const places = placesOf(made).map(([number, , , category, , territory]) => [number, category, territory]);
  expect([made.index, `${seats}`, `${places}`].map(digest)).toEqual(pinned);
});

describe.each(MAPS)('map %i', (map) => {
  test('a finger can tell its seats apart, and none stands near a border', () => {
    const { index } = kingdom(map);
    const { territoires } = territoriesOf(kingdom(map));
    // A seat is cramped if a pixel less than 8 away is neither water nor its own, nobody's land
    // included, or if another seat is nearer than 20.
    const cramped = territoires.filter(({ i, x, y }) => {
      for (let dy = -7; dy <= 7; dy++)
        for (let dx = -7; dx <= 7; dx++)
          if (dx * dx + dy * dy < 64 && ![0, i].includes(index[pixelAt(x + dx, y + dy)]!)) return true;
      return territoires.some((other) => other.i !== i && between([x, y], [other.x, other.y]) < 20);
    });
    expect(cramped).toEqual([]);
  });

  test('places have a number of their own, and lie in their territory or join it to another', () => {
    const { index } = kingdom(map);
    const places = placesOf(kingdom(map));
    // The sum is 734, the counts that scatterPlaces asks for without the ruins. A repeated number
    // or a missing place would make the set smaller.
    expect(new Set(places.map(([number]) => number)).size).toBe(24 + 180 + 320 + 60 + 70 + 50 + 30);
    const wrong = places.filter(([, x, y, category, , territory, , , joins]) => {
      const passage = ['bridge', 'crossing', 'tunnel'].includes(category);
      if (passage ? new Set(joins).size < 2 || !joins.includes(territory) : joins.length) return true;
      // A bridge stands on its river, so its pixel is water.
      return index[pixelAt(x, y)] !== (category === 'bridge' ? 0 : territory);
    });
    expect(wrong).toEqual([]);
  });

  test('every territory can be reached, over land or by a passage, and the edges are sea', () => {
    const { index, places } = kingdom(map);
    const links = new Set(places.filter(({ joins }) => joins.length).map(({ joins }) => `${joins}`));
    index.forEach((value, pixel) => {
      // The remainder is 0 for both water and nobody's land. Below the last row it is NaN, which
      // makes no link either.
      for (const next of [index[pixel + 1]!, index[pixel + WIDTH]!])
        if (value !== next && value % 255 && next % 255) links.add(`${value},${next}`);
    });
    const pairs = [...links].map((link) => link.split(',').map(Number));
    const reached = new Set([1]);
    // A Set also visits what is added during the loop, so this spreads until nothing new is found.
    for (const number of reached)
      for (const pair of pairs) if (pair.includes(number)) reached.add(pair[0]!).add(pair[1]!);
    expect(reached.size).toBe(150);
    // The last term is 0 in the right column and 1 in the left.
    const onEdge = (pixel: number) =>
      pixel < WIDTH || pixel >= WIDTH * (HEIGHT - 1) || (pixel + 1) % WIDTH < 2;
    expect(index.some((value, pixel) => value !== 0 && onEdge(pixel))).toBe(false);
  });
});
