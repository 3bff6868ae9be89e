import type { GestureResponderEvent } from 'react-native';

/**
 * Some press every button twice. Where the first press opens or closes a screen or a sheet, the second must not reach
 * what then lies under the finger.
 */
export const DOUBLE_PRESS_IN_MS = 600;

/** In points: how far the finger strays between the two. */
const STRAY = 24;

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'>;

let last = { pageX: 0, pageY: 0, at: 0 };

export function notePress({ nativeEvent: { pageX, pageY } }: PressEvent) {
  last = { pageX, pageY, at: Date.now() };
}

/** Whether the finger has just pressed the same place, whatever lay there. */
export function isSecondPress({ nativeEvent: { pageX, pageY } }: PressEvent): boolean {
  return Date.now() - last.at < DOUBLE_PRESS_IN_MS && Math.hypot(pageX - last.pageX, pageY - last.pageY) < STRAY;
}
