import type { GestureResponderEvent } from 'react-native';

/** Longer than the pause within a double tap, whose two touches don't fall on one pixel. */
const PAUSE = 500;
const ECART = 24;

let dernier = { x: Number.NaN, y: Number.NaN, instant: 0 };

type Appui = Pick<GestureResponderEvent, 'timeStamp'> & {
  nativeEvent: Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY'>;
};

/**
 * Notes a press, and tells whether it is the second of a double tap: whatever stands there by now, it was meant for
 * what stood there before. One without a finger, as from a keyboard or a screen reader, has no place and is none.
 */
export function tapDouble({ timeStamp: instant, nativeEvent: { pageX: x, pageY: y } }: Appui): boolean {
  const avant = dernier;
  // The event's own time: while a long list is drawn again, the second touch waits
  dernier = { x, y, instant };
  if (!x && !y) return false;
  return instant - avant.instant < PAUSE && Math.hypot(x - avant.x, y - avant.y) < ECART;
}
