// These also run on the UI thread, where only functions marked as worklets can be called.

/** Past this share of its width a row that is let go leaves. */
const DELETES_BEYOND = 0.6;
/** Of the label's width. */
const STAYS_OPEN_FROM = 0.5;

export type SwipeOutcome = 'delete' | 'stayOpen' | 'close';

interface Swipe {
  /** How far the row has been moved to the left, in points. */
  distance: number;
  rowWidth: number;
  labelWidth: number;
}

/** What becomes of a row that the finger lets go. */
export function decideSwipe({ distance, rowWidth, labelWidth }: Swipe): SwipeOutcome {
  'worklet';
  if (rowWidth > 0 && distance / rowWidth > DELETES_BEYOND) return 'delete';
  return distance >= labelWidth * STAYS_OPEN_FROM ? 'stayOpen' : 'close';
}

/** The row has some of the way behind it already. */
export function getSlideOutDuration(wholeWayInMs: number, { distance, rowWidth }: Omit<Swipe, 'labelWidth'>): number {
  'worklet';
  return wholeWayInMs * (1 - Math.min(1, Math.max(0, distance / rowWidth)));
}

/** Where the row stands under the finger: never to the right of its place. */
export function followFinger(translationX: number, heldOpenBy: number): number {
  'worklet';
  return Math.min(0, translationX - heldOpenBy);
}
