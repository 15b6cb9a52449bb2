import { useMemo } from 'react';
import {
  type PanGestureConfig,
  type PinchGestureConfig,
  type TapGestureConfig,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { makeMutable } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Point, versMonde } from '../../camera';
import { arreter, lacher, lancer, type Mobile, poseDe, suivreDoigt, suivrePince } from './mouvements';

/** The world point, the scale, and the point of the gesture area. */
export type SurTap = (x: number, y: number, echelle: number, px: number, py: number) => void;

const glissement = (mobile: Mobile): PanGestureConfig => ({
  averageTouches: true,
  onBegin: () => {
    'worklet';
    arreter(mobile);
    mobile.pince.set(false);
  },
  onActivate: () => {
    'worklet';
    mobile.panActif.set(true);
  },
  onUpdate: ({ changeX, changeY }) => {
    'worklet';
    suivreDoigt(mobile, changeX, changeY);
  },
  onDeactivate: ({ velocityX, velocityY }) => {
    'worklet';
    lacher(mobile, { x: velocityX, y: velocityY });
  },
  onFinalize: () => {
    'worklet';
    // a finger that only touched may have stopped a glide, or a return into the bounds
    if (!mobile.panActif.get()) lacher(mobile, { x: 0, y: 0 });
    mobile.panActif.set(false);
  },
});

const pincement = (mobile: Mobile): PinchGestureConfig => ({
  onBegin: () => {
    'worklet';
    arreter(mobile);
  },
  onActivate: () => {
    'worklet';
    mobile.pince.set(true);
  },
  onUpdate: ({ scaleChange, focalX, focalY }) => {
    'worklet';
    suivrePince(mobile, scaleChange, { x: focalX, y: focalY });
  },
  onDeactivate: () => {
    'worklet';
    // a pan that goes on settles everything at its own end
    if (!mobile.panActif.get()) lacher(mobile, { x: 0, y: 0 });
  },
});

/** In a browser a finished tap carries no position: the middle of the fingers is kept as they come down. */
function tap({ pince }: Mobile, reglages: TapGestureConfig, agir: (point: Point) => void): TapGestureConfig {
  const appui = makeMutable<Point>({ x: 0, y: 0 });
  return {
    ...reglages,
    onBegin: ({ x, y }) => {
      'worklet';
      appui.set({ x, y });
    },
    onTouchesDown: ({ allTouches }) => {
      'worklet';
      const a = allTouches[0];
      const b = allTouches[1];
      if (a && b) appui.set({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    },
    onActivate: () => {
      'worklet';
      // a tap measures how far the middle of the fingers moves, so a quick pinch passes for one
      if (!pince.get()) agir(appui.get());
    },
  };
}

function regler(mobile: Mobile, onTap: SurTap) {
  return {
    pan: glissement(mobile),
    pinch: pincement(mobile),
    // the other taps wait for this one to fail, which after one finger would take half a second
    deuxDoigts: tap(mobile, { minPointers: 2, maxDistance: 24, maxDelay: 1 }, (point) => {
      'worklet';
      lancer(mobile, point, null, mobile.s.get() / 2);
    }),
    double: tap(mobile, { numberOfTaps: 2, maxDelay: 260, maxDistance: 24 }, (point) => {
      'worklet';
      lancer(mobile, point, null, mobile.s.get() * 2);
    }),
    simple: tap(mobile, { maxDistance: 12 }, (point) => {
      'worklet';
      const pose = poseDe(mobile);
      const { x, y } = versMonde(pose, point);
      scheduleOnRN(onTap, x, y, pose.s, point.x, point.y);
    }),
  };
}

export function useGestes(mobile: Mobile, onTap: SurTap) {
  const { pan, pinch, deuxDoigts, double, simple } = useMemo(() => regler(mobile, onTap), [mobile, onTap]);
  const taps = useExclusiveGestures(useTapGesture(deuxDoigts), useTapGesture(double), useTapGesture(simple));
  return useSimultaneousGestures(usePanGesture(pan), usePinchGesture(pinch), taps);
}
