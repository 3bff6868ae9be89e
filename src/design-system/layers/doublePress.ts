import { restBeforeButton } from './holdFocus';

/**
 * Some press every button twice. The second press counts only on what took the first, and not once a page or a sheet has
 * opened or closed: it must not reach what has come to lie under the finger.
 */
export const DOUBLE_PRESS_IN_MS = 600;

/** In points: how far the finger strays between the two. */
const STRAY = 24;

/** In points: so far a phone may have neighbours overlap that only touch. */
const ROUNDING = 0.5;

interface Press {
  pageX: number;
  pageY: number;
  /** When the finger was there, in ms: an app that is busy with the first press hears of the second late. */
  time: number;
}

type Place = Pick<Press, 'pageX' | 'pageY'>;
const isNearby = (one: Place, other: Place) => Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) < STRAY;

/** A control or a part of it, as browsers and phones know it. */
type Part = Pick<Element, 'contains' | 'getBoundingClientRect' | 'parentElement'>;

/** Counts what has opened and closed. */
let ground = 0;
let first = { pageX: 0, pageY: 0, time: -Infinity, at: -Infinity, ground };
/** What took the first press, where it lay then, and in what: a price may give way to a padlock there. */
let taker: { control: Part; place: DOMRect; parent: Part | null } | undefined;
/** A press that misses, or only stops a list that runs on, is no first one. */
let isTaken = false;
let secondAt = -Infinity;

/** Something else may lie under the finger now. */
export const noteNewGround = () => void (ground += 1);

/**
 * Told by a press that lays a button which costs money under the finger, after a while. Who has pressed twice by then, as
 * nothing happened, may be later than others.
 */
export const noteSlowGround = () => void (first = { ...first, time: first.time + DOUBLE_PRESS_IN_MS });

/** In ms: nobody finds a button on the page so soon after an answer. */
const ECHO_IN_MS = 300;
let answer: { at: number; place?: Place } = { at: -Infinity };

/** Told when a window of the platform's own has been answered, and uncovers the page. */
export function noteAnswer() {
  const at = performance.now();
  // Phones tell nothing of the presses in such a window: the last one known is that which opened it.
  answer = { at, place: at - first.at < DOUBLE_PRESS_IN_MS ? first : undefined };
  restBeforeButton();
}

/** Whether a press on the page is the second one on such an answer. Browsers tell by the same clock when it was made. */
export const isEchoOfAnswer = (press: Place, madeAt = performance.now()) =>
  madeAt - answer.at < ECHO_IN_MS && (!answer.place || isNearby(answer.place, press));

/** Told by whatever has taken a press, with its event. */
export function noteTaker(event: unknown) {
  isTaken = true;
  const control = (event as { currentTarget?: Partial<Part> } | undefined)?.currentTarget;
  // A key presses nowhere: the browser names the whole document for it.
  if (!control?.getBoundingClientRect) return;
  taker = { control: control as Part, place: control.getBoundingClientRect(), parent: control.parentElement ?? null };
}

/** Told by what has done nothing with its press: customers press again, and that is no second press then. */
export const noteIdlePress = () => void (isTaken = false);

/** Who goes on to the next button presses what lay beside the first, and not what has taken its place or covers it. */
function hasLainBeside({ control, place }: NonNullable<typeof taker>, target: Part): boolean {
  let other = target;
  while (other.parentElement && !other.parentElement.contains(control as Element)) other = other.parentElement;
  const { left, right, top, bottom } = other.getBoundingClientRect();
  return (
    left > place.right - ROUNDING ||
    right < place.left + ROUNDING ||
    top > place.bottom - ROUNDING ||
    bottom < place.top + ROUNDING
  );
}

/** Told of every press before it reaches anything. Gives true where it was meant for what lay there before. */
export function notePress({ pageX, pageY, time }: Press, target?: unknown): boolean {
  // Not by the clock, which customers set.
  const at = performance.now();
  const isNear = time - first.time < DOUBLE_PRESS_IN_MS && isNearby(first, { pageX, pageY });
  const isElsewhere = isNear && taker !== undefined && !taker.control.contains(target as Element);
  if (isNear && first.ground !== ground) return true;
  if (isElsewhere && taker && !hasLainBeside(taker, target as Part)) return true;
  secondAt = isNear && isTaken && !isElsewhere ? at : -Infinity;
  first = { pageX, pageY, time, at, ground };
  taker = undefined;
  isTaken = false;
  return false;
}

/** Where the last press was, in points, when, and around what took it. */
export const getLastPress = () => ({ pageY: first.pageY, at: first.at, parent: taker?.parent });

/** Whether the press that is under way is the second one on the same control. */
export const isSecondPress = () => performance.now() - secondAt < DOUBLE_PRESS_IN_MS;

/** For what a press switches on or off: the second one would switch it back. */
export const switchOnce =
  <Args extends unknown[]>(onSwitch: ((...args: Args) => void) | null | undefined) =>
  (...args: Args) => {
    if (isSecondPress()) return;
    isTaken = true;
    onSwitch?.(...args);
  };
