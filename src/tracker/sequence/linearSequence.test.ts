import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ANIMATION_MIN_DURATION } from '../model/timing';
import { createLinearSequence, LONGEST_ANIMATION } from './linearSequence';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** A sequence whose animations write down what is asked of them. */
function startSequence(...kinds: string[]) {
  const calls: string[] = [];
  const sequence = createLinearSequence();
  // False means that no further play is waiting, which is what lets the sequence count as finished
  // after the last animation.
  const advance = vi.fn(() => false);
  const register = (playId: string, names: readonly string[]) =>
    names.forEach((name, position) =>
      sequence.setCurrentPlayRef(playId, position, {
        name,
        ref: {
          animate: () => calls.push(`${name} starts`),
          terminate: () => calls.push(`${name} ends`),
          toggleDisplay: (isVisible) => calls.push(`${name} ${isVisible ? 'shows' : 'hides'}`),
        },
      }),
    );
  // The animations are registered before their play is shown, so `show` can start the first one at
  // once.
  register('first', kinds);
  sequence.show({ id: 'first', length: kinds.length }, advance);
  return {
    sequence,
    advance,
    register,
    /** What has happened since the last look. */
    take: () => calls.splice(0),
  };
}

test('a play’s animations follow each other; what they leave on the field depends on what comes next', () => {
  const { sequence, advance, take } = startSequence('SemiCircle', 'Gain', 'Line', 'Touchdown');
  expect(take()).toEqual(['SemiCircle starts']);
  sequence.onAnimationEnd('first', 0);
  expect(take()).toEqual(['SemiCircle shows', 'Gain starts']);
  sequence.onAnimationEnd('first', 1);
  // A shape stays visible under a banner, but the next shape clears both away.
  expect(take()).toEqual(['SemiCircle hides', 'Gain hides', 'Line starts']);
  sequence.onAnimationEnd('first', 2);
  expect(take()).toEqual(['Line ends', 'Touchdown starts']);
  sequence.onAnimationEnd('first', 3);
  // The highlight ended the line to have the field to itself; as the play's last step it gives the
  // line back.
  expect(take()).toEqual(['Line shows', 'Touchdown ends']);
  expect(advance).toHaveBeenCalledOnce();
  expect(sequence.isFinished()).toBe(true);
});

test('a shape from before a highlight doesn’t come back', () => {
  const { sequence, take } = startSequence('Line', 'Fumble', 'Gain');
  sequence.onAnimationEnd('first', 0);
  sequence.onAnimationEnd('first', 1);
  expect(take()).toEqual(['Line starts', 'Line ends', 'Fumble starts', 'Fumble ends', 'Gain starts']);
});

test('no animation holds up the game: neither silence nor reports that are late, doubled or of another play', () => {
  const { sequence, advance, register, take } = startSequence('Line', 'Sack');
  advance.mockReturnValue(true);
  sequence.onAnimationEnd('other', 0);
  // Position 1 hasn't started yet, so its report must not skip the line.
  sequence.onAnimationEnd('first', 1);
  expect(take()).toEqual(['Line starts']);
  vi.advanceTimersByTime(LONGEST_ANIMATION);
  expect(take()).toEqual(['Line ends', 'Sack starts']);
  // The time limit has already moved the sequence on, so this late report must not end the sack.
  sequence.onAnimationEnd('first', 0);
  expect(take()).toEqual([]);
  sequence.onAnimationEnd('first', 1);
  sequence.onAnimationEnd('first', 1);
  expect(advance).toHaveBeenCalledOnce();
  take();

  // Drawn once more before the next play has come.
  register('first', ['Line', 'Sack']);
  expect(take()).toEqual([]);
  // One of its animations is never mounted.
  sequence.show({ id: 'second', length: 2 }, advance);
  // Only one of two animations registers, so none starts, and the play gives way after the minimum
  // time.
  register('second', ['Line']);
  vi.advanceTimersByTime(ANIMATION_MIN_DURATION);
  expect(take()).toEqual([]);
  expect(advance).toHaveBeenCalledTimes(2);
});

test('a play that is told of again runs on; a play of words has its time', () => {
  const { sequence, advance, take } = startSequence('Line');
  sequence.show({ id: 'first', length: 1 }, advance);
  expect(take()).toEqual(['Line starts']);
  sequence.show({ id: 'words', length: 0 }, advance);
  vi.advanceTimersByTime(ANIMATION_MIN_DURATION - 1);
  // Showing the same play again must not restart its clock: 2999 ms have passed, and one more
  // completes the 3000.
  sequence.show({ id: 'words', length: 0 }, advance);
  expect(advance).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(advance).toHaveBeenCalledOnce();
  expect(sequence.isFinished()).toBe(true);
});
