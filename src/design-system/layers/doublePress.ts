/**
 * Some press every button twice. The second press counts only on what took the first, and not once a page or a sheet has
 * opened or closed: it must not reach what has come to lie under the finger.
 */
export const DOUBLE_PRESS_IN_MS = 600;

/** In points: how far the finger strays between the two. */
const STRAY = 24;

interface Place {
  pageX: number;
  pageY: number;
}

/** A button, as the platform knows it: it holds its texts and icons. */
interface Control {
  contains(target: unknown): boolean;
}

/** Counts what has opened and closed. */
let ground = 0;
let first = { pageX: 0, pageY: 0, at: -Infinity, ground };
let taker: Control | undefined;
let secondAt = -Infinity;

/** Something else may lie under the finger now. */
export const noteNewGround = () => void (ground += 1);

/** Told by whatever has taken a press, with its event. */
export function noteTaker(event: unknown) {
  taker = (event as { currentTarget?: Control } | undefined)?.currentTarget;
}

/** Told of every press before it reaches anything. Gives true where it was meant for what lay there before. */
export function notePress({ pageX, pageY }: Place, target?: unknown): boolean {
  // Not by the clock, which customers set.
  const at = performance.now();
  const isSecond = at - first.at < DOUBLE_PRESS_IN_MS && Math.hypot(pageX - first.pageX, pageY - first.pageY) < STRAY;
  secondAt = isSecond ? at : -Infinity;
  if (isSecond && (first.ground !== ground || taker?.contains(target) === false)) return true;
  first = { pageX, pageY, at, ground };
  taker = undefined;
  return false;
}

/** Where the last press was, in points, and when. */
export const getLastPress = () => ({ pageY: first.pageY, at: first.at });

/** Whether the press that is under way is a second one, for a button that moves in or changes by itself. */
export const isSecondPress = () => performance.now() - secondAt < DOUBLE_PRESS_IN_MS;
