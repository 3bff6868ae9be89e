import { useRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { getLastPress } from '../../layers/doublePress';

/** A panel that a press has called needs a price first, in ms. */
const PATIENCE = 3000;
/** From a finger to the end of what it has pressed, in points. */
const ROOM_BELOW_PRESS = 40;

interface Scroller {
  getView(): Partial<View> | null | undefined;
  getOffset(): number;
  scrollTo(offset: number): void;
}

/**
 * A list that gets shorter, as when the betslip slides in below it, keeps what was just pressed in view: the customer was
 * reading there.
 */
export function usePressInView({ getView, getOffset, scrollTo }: Scroller) {
  const height = useRef(0);
  const openedAt = useRef(Infinity);
  /** From the start of the list's content. A panel may grow in several steps. */
  const pressed = useRef({ at: -Infinity, y: 0 });

  return ({ nativeEvent }: LayoutChangeEvent) => {
    const before = height.current;
    const now = nativeEvent.layout.height;
    height.current = now;
    if (openedAt.current === Infinity) openedAt.current = performance.now();
    const { pageY, at } = getLastPress();
    if (now >= before || at < openedAt.current || performance.now() - at > PATIENCE) return;
    getView()?.measureInWindow?.((_x, top) => {
      const offset = getOffset();
      if (pressed.current.at !== at) {
        const isInside = pageY > top && pageY < top + before;
        pressed.current = { at, y: isInside ? pageY - top + offset : -Infinity };
      }
      const covered = pressed.current.y + ROOM_BELOW_PRESS - offset - now;
      if (covered > 0) scrollTo(offset + covered);
    });
  };
}
