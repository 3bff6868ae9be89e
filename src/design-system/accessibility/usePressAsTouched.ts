import { useRef } from 'react';

type Handler<Event extends unknown[]> = (...event: Event) => void;

/** A finger that has left without a press says nothing of the next one. */
const RELEASE_IN_MS = 500;

/**
 * A press does what the button stood for when the finger came down: meanwhile a list may have given the button to
 * another row.
 */
export function usePressAsTouched<Event extends unknown[]>({
  onPress,
  onPressIn,
  onPressOut,
}: Partial<Record<'onPress' | 'onPressIn' | 'onPressOut', Handler<Event> | null>>) {
  const touch = useRef<{ press: typeof onPress; endsAt: number }>(undefined);
  return {
    onPressIn(...event: Event) {
      touch.current = { press: onPress, endsAt: Infinity };
      onPressIn?.(...event);
    },
    onPressOut(...event: Event) {
      if (touch.current) touch.current.endsAt = Date.now() + RELEASE_IN_MS;
      onPressOut?.(...event);
    },
    onPress:
      onPress &&
      ((...event: Event) => {
        const touched = touch.current;
        touch.current = undefined;
        // Screen readers press without a finger.
        const press = touched && Date.now() < touched.endsAt ? touched.press : onPress;
        press?.(...event);
      }),
  };
}
