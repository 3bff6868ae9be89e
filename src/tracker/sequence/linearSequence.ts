import { isEnumValue } from '../model/isEnumValue';
import {
  FEShape,
  FieldBannerType,
  FieldTransition,
  FreeThrow,
  HighlightField,
  HighlightFullscreen,
} from '../model/playKinds';
import { ANIMATION_MIN_DURATION } from '../model/timing';

/** How a play's animation is led. */
export interface AnimationHandle {
  animate(): void;
  /** Ends it, whatever it is doing. */
  terminate(): void;
  /** Without touching its motion. */
  toggleDisplay(isVisible: boolean): void;
}

export interface RegisteredAnimation {
  ref: AnimationHandle;
  /** Its kind. */
  name: string;
}

/** A play, or a newer version of it with other actions, has an id of its own. */
interface ShownPlay {
  id: string;
  /** How many animations it has. */
  length: number;
}

/** An animation that hasn't reported its end by then is taken for ended, in ms. */
export const LONGEST_ANIMATION = 15_000;

const vanishesAtItsEnd = [HighlightFullscreen, HighlightField, FieldTransition];
const isOneOf = (enumerations: readonly Readonly<Record<string, string>>[], entry: RegisteredAnimation | undefined) =>
  enumerations.some((enumeration) => isEnumValue(enumeration, entry?.name));

/**
 * Runs the animations of one play after the other and decides what stays on the field. The game goes on in any case: an
 * animation that never reports, reports late or twice, or belongs to a former play holds up nothing.
 */
export function createLinearSequence() {
  let play: ShownPlay | undefined;
  let moveForward: (() => boolean) | undefined;
  let registered: { id?: string; entries: (RegisteredAnimation | undefined)[] } = { entries: [] };
  /** The position that is on; absent before the first and after the last. */
  let running: number | undefined;
  let isOver = false;
  let isFinished = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function after(delayInMs: number, next: () => void) {
    clearTimeout(timer);
    timer = setTimeout(next, delayInMs);
  }

  /** The last shape up to this position shows again. One from before a highlight is over. */
  function bringBackShape(position: number) {
    const shown = registered.entries.slice(0, position + 1);
    const lastOf = (kinds: Readonly<Record<string, string>>) => shown.findLastIndex((entry) => isOneOf([kinds], entry));
    const shape = lastOf(FEShape);
    if (shape > lastOf(HighlightField)) shown[shape]?.ref.toggleDisplay(true);
  }

  function run(position: number) {
    running = position;
    after(LONGEST_ANIMATION, () => end(position));
    // It may report its end at once.
    registered.entries[position]?.ref.animate();
  }

  function end(position: number) {
    const { entries } = registered;
    if (position >= entries.length - 1) return endPlay(entries.at(-1));
    const [previous, current, next] = [entries[position - 1], entries[position], entries[position + 1]];
    if (current && next) {
      if (isOneOf(vanishesAtItsEnd, current)) current.ref.terminate();
      if (isOneOf([FieldBannerType], current)) {
        previous?.ref.toggleDisplay(false);
        current.ref.toggleDisplay(false);
      } else if (isOneOf([FieldBannerType], next)) {
        bringBackShape(position);
      } else {
        current.ref.terminate();
      }
    }
    run(position + 1);
  }

  /** What came last stays on the field until there is another play. */
  function endPlay(last: RegisteredAnimation | undefined) {
    clearTimeout(timer);
    running = undefined;
    isOver = true;
    if (isOneOf([HighlightFullscreen, FieldTransition], last)) bringBackShape(registered.entries.length);
    if (isOneOf([HighlightField, HighlightFullscreen, FreeThrow], last)) last?.ref.terminate();
    registered = { entries: [] };
    if (moveForward?.()) last?.ref.terminate();
    else isFinished = true;
  }

  function startWhenReady() {
    const isReady = play && registered.id === play.id && registered.entries.length === play.length;
    if (isReady && running === undefined && !isOver) run(0);
  }

  return {
    /** Also called with what is on already: then nothing changes but the way to the next play. */
    show(shown: ShownPlay | undefined, advance?: () => boolean) {
      moveForward = advance;
      if (play && shown?.id === play.id) return;
      play = shown;
      running = undefined;
      isOver = false;
      isFinished = false;
      // Its words are read meanwhile; animations that never come don't hold it for longer, either.
      after(ANIMATION_MIN_DURATION, () => endPlay(undefined));
      if (shown?.length) startWhenReady();
    },
    setCurrentPlayRef(playId: string, position: number, entry: RegisteredAnimation) {
      if (registered.id !== playId) registered = { id: playId, entries: [] };
      registered.entries[position] = entry;
      startWhenReady();
    },
    onAnimationEnd(playId: string, position: number) {
      if (play?.id === playId && running === position) end(position);
    },
    isFinished: () => isFinished,
    /** Its view is gone or hidden. A play that was on starts again when it comes back. */
    stop() {
      clearTimeout(timer);
      if (!isFinished) play = undefined;
    },
  };
}
