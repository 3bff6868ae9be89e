import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import {
  Keyboard,
  TextInput,
  type FlatList,
  type KeyboardEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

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
  const [keyboardRoom, setKeyboardRoom] = useState(0);
  const scrolledTo = useRef(0);
  const scrolledBefore = useRef(0);

  const makeRoom = useEffectEvent(({ endCoordinates }: KeyboardEvent) => {
    setKeyboardRoom(Math.max(0, endCoordinates.height + additionalScrollHeight));
    scrolledBefore.current = scrolledTo.current;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + Math.max(0, additionalScrollHeight) - endCoordinates.screenY;
      if (hidden > 0) list.current?.scrollToOffset({ offset: scrolledTo.current + hidden });
    });
  });
  const giveBack = useEffectEvent(() => {
    setKeyboardRoom(0);
    if (shouldReturn) list.current?.scrollToOffset({ offset: scrolledBefore.current });
  });

  useEffect(() => {
    if (!isEnabled) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => makeRoom(event)),
      Keyboard.addListener('keyboardDidHide', () => giveBack()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isEnabled]);

  return {
    keyboardRoom,
    rememberOffset: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      scrolledTo.current = nativeEvent.contentOffset.y;
    },
  };
}
