import { useRef } from 'react';
import { ageOf } from '#/config/dates/pastTime';
import { noteTaker, switchOnce } from '../layers/doublePress';
import { isSwitch, type SwitchState } from './isSwitch';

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
  ...state
}: Partial<Record<'onPress' | 'onPressIn' | 'onPressOut', Handler<Event> | null>> & SwitchState) {
  const touch = useRef<{ press: typeof onPress; releasedAt?: number }>(undefined);
  return {
    onPressIn(...event: Event) {
      touch.current = { press: onPress };
      onPressIn?.(...event);
    },
    onPressOut(...event: Event) {
      if (touch.current) touch.current.releasedAt = Date.now();
      onPressOut?.(...event);
    },
    onPress:
      onPress &&
      ((...event: Event) => {
        noteTaker(event[0]);
        const touched = touch.current;
        touch.current = undefined;
        // Screen readers press without a finger.
        const press = touched && ageOf(touched.releasedAt ?? Date.now()) < RELEASE_IN_MS ? touched.press : onPress;
        if (isSwitch(state)) switchOnce(press)(...event);
        else press?.(...event);
      }),
  };
}
