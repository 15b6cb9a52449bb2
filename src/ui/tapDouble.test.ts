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

test('somebody who taps on is heard at every second tap, and at every one where each counts', () => {
  const compter = (debut: number, prudent: boolean) =>
    [0, 430, 860, 1290].filter(
      (retard) =>
        !tapDouble({ timeStamp: debut + retard, nativeEvent: { pageX: 50, pageY: 100 } as never }, prudent),
    );
  expect(compter(10_000, true)).toEqual([0, 860]);
  expect(compter(20_000, false)).toEqual([0, 430, 860, 1290]);
});
