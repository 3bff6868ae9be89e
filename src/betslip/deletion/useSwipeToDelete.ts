import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { decideSwipe, followFinger, getSlideOutDuration } from './swipeDecision';

/**
 * A browser takes the end of a swipe by mouse for a press of the button at which it began, which may be the one that
 * places the bet. Phones cancel that press by themselves.
 */
function dropClickOfSwipe() {
  if (typeof document === 'undefined') return;
  const drop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', drop, { capture: true });
  // The click follows the release at once.
  const stop = () => setTimeout(() => document.removeEventListener('click', drop, { capture: true }));
  document.addEventListener('pointerup', stop, { capture: true, once: true });
  document.addEventListener('pointercancel', stop, { capture: true, once: true });
}

export const DELETE_LABEL_WIDTH = 88;
const SETTLING_MS = 150;
/** Less than this is a press; more upwards or downwards scrolls the list. */
const SWIPE_STARTS_AT = 10;

interface SwipeToDelete {
  slideOutInMs: number;
  /** The row has left the screen. */
  onGone(): void;
}

/** Follows the finger and lets the row leave without a word to the script thread until the row has gone. */
export function useSwipeToDelete({ slideOutInMs, onGone }: SwipeToDelete) {
  const rowWidth = useSharedValue(0);
  const rowX = useSharedValue(0);
  /** From its place at the right edge of the row; its width hides it. */
  const labelX = useSharedValue(DELETE_LABEL_WIDTH);
  /** How far the row stood open when the finger took it, maybe on its way. */
  const openBy = useSharedValue(0);
  const isLeaving = useSharedValue(false);
  /** The label and its colour lie behind the row only while they can be seen. */
  const [isUncovered, setIsUncovered] = useState(false);

  function slideOut() {
    'worklet';
    const width = rowWidth.get();
    // A second start would interrupt the first one, and nobody would learn that the row has gone.
    if (width === 0 || isLeaving.get()) return;
    isLeaving.set(true);
    const duration = getSlideOutDuration(slideOutInMs, { distance: -rowX.get(), rowWidth: width });
    labelX.set(withTiming(DELETE_LABEL_WIDTH - width, { duration }));
    rowX.set(
      withTiming(-width, { duration }, (isFinished) => {
        if (isFinished) scheduleOnRN(onGone);
      }),
    );
  }

  function settle(isOpen: boolean) {
    'worklet';
    labelX.set(withTiming(isOpen ? 0 : DELETE_LABEL_WIDTH, { duration: SETTLING_MS }));
    rowX.set(
      withTiming(isOpen ? -DELETE_LABEL_WIDTH : 0, { duration: SETTLING_MS }, (isFinished) => {
        if (isFinished && !isOpen) scheduleOnRN(setIsUncovered, false);
      }),
    );
  }

  const pan = Gesture.Pan()
    .activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .failOffsetY([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .onStart(() => {
      openBy.set(-rowX.get());
      scheduleOnRN(setIsUncovered, true);
      scheduleOnRN(dropClickOfSwipe);
    })
    .onUpdate(({ translationX }) => {
      if (isLeaving.get()) return;
      const x = followFinger(translationX, openBy.get());
      rowX.set(x);
      labelX.set(DELETE_LABEL_WIDTH + Math.max(x, -DELETE_LABEL_WIDTH));
    })
    .onEnd(() => {
      if (isLeaving.get() || rowWidth.get() === 0) return;
      const swipe = { distance: -rowX.get(), rowWidth: rowWidth.get(), labelWidth: DELETE_LABEL_WIDTH };
      const outcome = decideSwipe(swipe);
      if (outcome === 'delete') slideOut();
      else settle(outcome === 'stayOpen');
    });

  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: rowX.get() }] }), [rowX]);
  const labelStyle = useAnimatedStyle(() => ({ transform: [{ translateX: labelX.get() }] }), [labelX]);
  return {
    pan,
    rowStyle,
    labelStyle,
    isUncovered,
    setIsUncovered,
    slideOut,
    measure: (width: number) => rowWidth.set(width),
  };
}
