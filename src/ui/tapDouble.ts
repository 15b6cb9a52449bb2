import type { GestureResponderEvent } from 'react-native';

/** Longer than the pause within a double tap, whose two touches don't fall on one pixel. */
const PAUSE = 500;
const ECART = 24;

let dernier = { x: Number.NaN, y: Number.NaN, instant: 0 };

type Appui = Pick<GestureResponderEvent, 'timeStamp'> & {
  nativeEvent: Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY'>;
};

/**
 * Tells whether a press is to be dropped as the second of a double tap: whatever stands there by now, it was meant for
 * what stood there before. Each other one counts and is noted, as does every one that isn't `prudent`. One without a
 * finger, as from a keyboard or a screen reader, has no place and is never dropped.
 */
export function tapDouble(
  { timeStamp: instant, nativeEvent: { pageX: x, pageY: y } }: Appui,
  prudent = true,
): boolean {
  // The event's own time: while a long list is drawn again, the second touch waits
  const proche = instant - dernier.instant < PAUSE && Math.hypot(x - dernier.x, y - dernier.y) < ECART;
  const double = prudent && proche && !!(x || y);
  // A dropped one starts no new pause, or somebody who taps on would never be heard
  if (!double) dernier = { x, y, instant };
  return double;
}
