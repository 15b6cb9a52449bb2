import { tapDouble } from './tapDouble';

test.each([
  ['is a double tap', [50, 100], [53, 108], 150, true],
  ['is another tap when it comes later', [50, 100], [50, 100], 600, false],
  ["is the neighbour's when it falls there", [50, 100], [50, 140], 150, false],
  ['has no place on a keyboard', [], [], 30, false],
  ['has no place for a screen reader', [0, 0], [0, 0], 100, false],
])('a second press %s', (_, premier, second, pause, double) => {
  const appuyer = (timeStamp: number, [pageX, pageY]: number[]) =>
    tapDouble({ timeStamp, nativeEvent: { pageX, pageY } as never });
  appuyer(1000, premier);
  expect(appuyer(1000 + pause, second)).toBe(double);
});
