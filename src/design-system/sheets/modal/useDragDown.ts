import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { CLOSING_MS } from './useCommonModalValues';

/** More than a list needs to start scrolling: a list inside goes first. */
const DRAG_STARTS_AT = 16;
const ASKS_TO_LEAVE_AT = 80;

/** Lets the finger pull a sheet down. Pulled far enough, the sheet asks to be closed. */
export function useDragDown(onLeave?: () => void) {
  const offset = useSharedValue(0);
  const startY = useRef(0);

  const pulled = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - startY.current);
  // Also when the sheet is closing: it then goes on downwards from where the finger has left it.
  const giveBack = () => offset.set(withTiming(0, { duration: CLOSING_MS, easing: Easing.in(Easing.quad) }));

  const dragHandlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      startY.current = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponder: (event) => pulled(event) > DRAG_STARTS_AT,
    onResponderMove: (event) => offset.set(pulled(event)),
    onResponderRelease: (event) => {
      if (pulled(event) > ASKS_TO_LEAVE_AT) onLeave?.();
      giveBack();
    },
    onResponderTerminate: giveBack,
  };
  const dragStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }), [offset]);
  return { dragStyle, dragHandlers: onLeave && dragHandlers };
}
