import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import {
  Keyboard,
  TextInput,
  type FlatList,
  type KeyboardMetrics,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type View,
} from 'react-native';
import { useIsRoomShort, useKeyboardHeight } from '../../sheets/useKeyboardHeight';
import { getInputGroupInUse } from './InputGroup';

/** What the frame around an input adds below it, in points. */
const FRAME = 12;
/** For its label and the name of its bet above an input, in points. */
const NAME_ROOM = 60;

/** From the window's start, in points. */
const measure = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<{ top: number; bottom: number }>((resolve) => {
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height }));
  });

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

  const showInput = useEffectEvent(async ({ screenY }: KeyboardMetrics) => {
    const input = TextInput.State.currentlyFocusedInput();
    const frame = list.current?.getNativeScrollRef() as (View & Pick<Element, 'contains'>) | null | undefined;
    // Lists of other pages hear of the keyboard, too.
    if (!input || !frame?.contains(input as unknown as Element)) return;
    const [inUse, group, room] = await Promise.all([
      measure(input),
      measure(getInputGroupInUse() ?? input),
      measure(frame),
    ]);
    const end = screenY - FRAME - Math.max(0, additionalScrollHeight);
    // What belongs to the input comes with it, but doesn't push out of sight what the input is for.
    const hidden = Math.max(inUse.bottom - end, Math.min(group.bottom - end, inUse.top - NAME_ROOM - room.top));
    // A footer that makes room for the input gives back what was scrolled for it. Where little room is left, it is for
    // what stands above the input and says what that is for.
    const offset = Math.max(isRoomShort ? 0 : scrolledBefore.current, scrolledTo.current + hidden);
    // Also where the list is already: it may be on its way to where a higher footer would have needed it.
    list.current?.scrollToOffset({ offset });
  });
  // Only when the room is there can the last rows be scrolled into it. A footer may grow by what is written.
  useEffect(() => {
    if (keyboard) void showInput(keyboard);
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
