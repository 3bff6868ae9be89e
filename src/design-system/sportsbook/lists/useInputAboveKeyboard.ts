import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import {
  Keyboard,
  TextInput,
  type FlatList,
  type KeyboardMetrics,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useIsRoomShort, useKeyboardHeight } from '../../sheets/useKeyboardHeight';

/** What the frame around an input adds below it, in points. */
const FRAME = 12;

interface KeyboardRoom {
  /** Scrolled past the keyboard's edge, in points; negative where a footer already covers part of the list. */
  additionalScrollHeight: number;
  isEnabled: boolean;
  /** Scrolls back when the keyboard goes. */
  shouldReturn: boolean;
}

/** Scrolls a list so that the input in use stands above the keyboard, and gives it the room to do so. */
export function useInputAboveKeyboard(
  list: RefObject<FlatList | null>,
  { additionalScrollHeight, isEnabled, shouldReturn }: KeyboardRoom,
) {
  const [keyboard, setKeyboard] = useState<KeyboardMetrics>();
  const keyboardHeight = useKeyboardHeight(isEnabled);
  const isRoomShort = useIsRoomShort();
  const scrolledTo = useRef(0);
  const scrolledBefore = useRef(0);

  const showInput = useEffectEvent(({ screenY }: KeyboardMetrics) => {
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + FRAME + Math.max(0, additionalScrollHeight) - screenY;
      // A footer that makes room for the input gives back what was scrolled for it. Where little room is left, it is for
      // what stands above the input and says what that is for.
      const offset = Math.max(isRoomShort ? 0 : scrolledBefore.current, scrolledTo.current + hidden);
      // Also where the list is already: it may be on its way to where a higher footer would have needed it.
      list.current?.scrollToOffset({ offset });
    });
  });
  // Only when the room is there can the last rows be scrolled into it. A footer may grow by what is written.
  useEffect(() => {
    if (keyboard) showInput(keyboard);
  }, [keyboard, additionalScrollHeight]);

  const giveBack = useEffectEvent(() => {
    setKeyboard(undefined);
    if (shouldReturn) list.current?.scrollToOffset({ offset: scrolledBefore.current });
  });

  useEffect(() => {
    if (!isEnabled) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        scrolledBefore.current = scrolledTo.current;
        setKeyboard(endCoordinates);
      }),
      Keyboard.addListener('keyboardDidHide', () => giveBack()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isEnabled]);

  return {
    keyboardRoom: keyboard ? Math.max(0, keyboardHeight + additionalScrollHeight) : 0,
    getOffset: () => scrolledTo.current,
    rememberOffset: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      scrolledTo.current = nativeEvent.contentOffset.y;
    },
  };
}
