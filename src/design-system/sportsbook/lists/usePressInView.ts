import { useRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { getLastPress } from '../../layers/doublePress';

/** A panel that a press has called needs a price first, in ms. */
const PATIENCE = 3000;
/** From a finger to the end of what it has pressed, and of what floats over the list there, in points. */
const ROOM_BELOW_PRESS = 76;
/** Until a list has come to where it was sent, in ms. */
const WAY = 800;
/** After a press the finger may be on its way to what lies beside it, in ms. */
const QUIET = 1200;

interface Scroller {
  getView(): Partial<View> | null | undefined;
  getOffset(): number;
  scrollTo(offset: number): void;
}

interface Move {
  /** Where the customer had the list. */
  from: number;
  /** Where it has come to rest: its end may lie before where it was sent. Not known on the way. */
  restsAt?: number;
}

/**
 * A list that gets shorter, as when the betslip slides in below it, keeps what was just pressed in view: the customer was
 * reading there. When it gets its room back it returns, unless they have scrolled since.
 */
export function usePressInView({ getView, getOffset, scrollTo }: Scroller) {
  const size = useRef({ width: 0, height: 0 });
  const openedAt = useRef(Infinity);
  /** What has to stay in view ends there, from the start of the list's content. A panel may grow in several steps. */
  const pressed = useRef({ at: -Infinity, end: 0, room: 0 });
  const lastMove = useRef<Move>(undefined);
  const returning = useRef<ReturnType<typeof setTimeout>>(undefined);

  function move(from: number, to: number) {
    const current: Move = { from };
    lastMove.current = current;
    const [first = to, last = to] = [getOffset(), to].toSorted((one, other) => one - other);
    scrollTo(to);
    setTimeout(() => {
      // Whoever has scrolled further meanwhile has left the way: the list doesn't rest there for this move.
      current.restsAt = Math.min(Math.max(getOffset(), first), last);
    }, WAY);
  }

  /** The last move, while the list is still where that has brought it. */
  function getMoveInForce(): Move | undefined {
    const { current } = lastMove;
    // With more room, a short list is pushed back by its end.
    const end = (getView()?.scrollHeight ?? Infinity) - size.current.height;
    const offset = Math.min(getOffset(), end);
    return current && Math.abs(offset - Math.min(current.restsAt ?? offset, end)) <= 1 ? current : undefined;
  }

  /** With all the room that it had, the list may stand as it did: what was pressed at its edge was partly below that. */
  const getNeededOffset = (room: number) => (room < pressed.current.room ? pressed.current.end - room : -Infinity);

  function returnOnceQuiet() {
    const wait = getLastPress().at + QUIET - performance.now();
    if (wait > 0) {
      returning.current = setTimeout(returnOnceQuiet, wait);
      return;
    }
    const former = getMoveInForce();
    if (former) move(former.from, Math.max(former.from, getNeededOffset(size.current.height)));
  }

  return ({ nativeEvent }: LayoutChangeEvent) => {
    const { width: widthBefore, height: before } = size.current;
    const { width, height: now } = nativeEvent.layout;
    size.current = { width, height: now };
    if (openedAt.current === Infinity) openedAt.current = performance.now();
    // In another window everything lies elsewhere, also the button that leads back to the list.
    if (width !== widthBefore) {
      clearTimeout(returning.current);
      lastMove.current = undefined;
      return;
    }
    if (now === before) return;
    clearTimeout(returning.current);
    if (now > before) return returnOnceQuiet();
    const { pageY, at, parent } = getLastPress();
    if (at < openedAt.current || performance.now() - at > PATIENCE) return;
    const view = getView();
    view?.measureInWindow?.((_x, top) => {
      const offset = getOffset();
      if (pressed.current.at !== at) {
        // A sheet over the list isn't a part of it.
        const isInside = parent && view.contains?.(parent as never);
        pressed.current = { at, end: isInside ? pageY - top + ROOM_BELOW_PRESS + offset : -Infinity, room: before };
      }
      if (getNeededOffset(now) > offset) move(getMoveInForce()?.from ?? offset, getNeededOffset(now));
    });
  };
}
