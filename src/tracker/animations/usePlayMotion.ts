import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import type { AnimationHandle } from '../sequence/linearSequence';

/** What every animation of a play takes. */
export interface PlayAnimationProps {
  ref?: Ref<AnimationHandle>;
  /** It has moved and stood still long enough. It stays as it is until it is ended. */
  onEnd?(): void;
  /** Of the movement, in ms. */
  duration: number;
  /** How long it stands still before its end is reported, in ms. */
  durationStatic?: number;
}

interface PlayMotion {
  /** Hidden from the layout until it is led in. */
  isDisplayed: boolean;
  /** What plays by itself is mounted then. */
  hasStarted: boolean;
  /** From 0 to 1 during the movement; with reduced motion 1 at once. */
  progress: SharedValue<number>;
}

const easing = Easing.inOut(Easing.quad);

/**
 * How an animation of a play is led: it shows, moves, holds, reports its end once and stays. The end goes by the clock
 * and not by what the screen says of the movement, so that it comes in any case.
 */
export function usePlayMotion({ ref, onEnd, duration, durationStatic = 0 }: PlayAnimationProps): PlayMotion {
  const [isDisplayed, setIsDisplayed] = useState(false);
  const [hasStarted, setHasStarted] = useState(false);
  const progress = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  useImperativeHandle(ref, () => ({
    animate() {
      clearTimeout(timer.current);
      setIsDisplayed(true);
      setHasStarted(true);
      progress.set(0);
      progress.set(withTiming(1, { duration, easing }));
      timer.current = setTimeout(() => onEnd?.(), duration + durationStatic);
    },
    terminate() {
      clearTimeout(timer.current);
      setIsDisplayed(false);
    },
    toggleDisplay: setIsDisplayed,
  }));
  return { isDisplayed, hasStarted, progress };
}
