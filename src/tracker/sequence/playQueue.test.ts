/*
 * Checks the pure functions of the play queue with plays that have one-letter keys, so that a word
 * stands for a whole queue: 'cde' is three plays, c first. The first four tests merge or filter
 * single queues. The last two drive a state through receivePlays and read off what would be on
 * screen.
 */
import { expect, test } from 'vitest';
import type { PlayAction } from '../model/response';
import {
  currentPlayOf,
  emptyQueue,
  mergePlaySequence,
  moveForward,
  type QueuedPlay,
  receivePlays,
  shownBreakOf,
  validateSequenceItem,
} from './playQueue';

const steal: PlayAction = { type: 'Steal', key: 'a', coordX: 3, coordY: 4 };
const play = (key: string, look = key, actions = [steal]): QueuedPlay => ({
  play: { key, actions },
  animateActionsHash: look,
});
const list = (keys: string) => keys.split('').map((key) => play(key));
const keysOf = (plays: readonly QueuedPlay[]) => plays.map((item) => item.play.key).join('');

// In the last row seven plays wait behind c and three of them stay, hence 'chij'. In the row
// before, c isn't among the incoming plays, so these are appended from their first one.
test.each([
  ['the newest play comes first', '', 'abcde', undefined, 'e'],
  ['nothing comes of nothing', '', '', undefined, ''],
  ['new plays follow the current one', 'bc', 'abcde', 'c', 'cde'],
  ['plays that are no longer told of still wait', 'cd', 'ef', 'c', 'cdef'],
  ['whoever has fallen behind skips to the last ones', 'c', 'defghij', 'c', 'chij'],
])('%s', (_what, queue, incoming, current, merged) => {
  expect(keysOf(mergePlaySequence(list(queue), list(incoming), current))).toBe(merged);
});

// The incoming action is an equal copy, so toBe tells whether the known array itself was kept;
// toEqual would pass either way.
test('the play that is on takes new actions only when they look different', () => {
  const queue = [play('a', 'one look')];
  const merge = (look: string) => mergePlaySequence(queue, [play('a', look, [{ ...steal }])], 'a')[0]?.play.actions;
  expect(merge('one look')).toBe(queue[0]?.play.actions);
  expect(merge('another')).not.toBe(queue[0]?.play.actions);
});

test('what can’t be drawn is left out', () => {
  const block: PlayAction = { type: 'Block', key: 'b', coordX: Number.NaN, coordY: 3 };
  const foul: PlayAction = { type: 'Foul', key: 'c' };
  const { actions } = validateSequenceItem(play('a', 'a', [steal, block, foul]), ['Block', 'Foul']).play;
  expect(actions).toEqual([foul]);
});

// The second answer has no playerStats key at all: one set to undefined would overwrite the known
// stats in the spread.
test('what an answer tells of its newest play holds on when a newer one comes', () => {
  const [told] = mergePlaySequence([], [{ ...play('a'), playerStats: [{ playerId: 7, stats: [] }] }], undefined);
  const [current, next] = mergePlaySequence(told ? [told] : [], list('ab'), 'a');
  expect([current?.playerStats?.[0]?.playerId, next?.playerStats]).toEqual([7, undefined]);
});

// At the second answer with 'Break' the sequence is already over, so d becomes current without
// being started and c stays the last one played. 'InPlay' then moves on from d to e.
test('plays follow each other, breaks wait for their end and hold back what came late', () => {
  let state = emptyQueue;
  /** The play on screen, the one that was last played, and the break. */
  const look = () => [currentPlayOf(state)?.play.key, state.startedPlayKey, shownBreakOf(state)?.type];
  const receive = (keys: string, type: string) => (state = receivePlays(state, list(keys), { type }));
  receive('ab', 'InPlay');
  expect(look()).toEqual(['b', 'b', undefined]);
  receive('abc', 'Break');
  expect(look()).toEqual(['b', 'b', undefined]);
  state = moveForward(state);
  expect(look()).toEqual(['c', 'c', undefined]);
  state = moveForward(state);
  expect(look()).toEqual(['c', 'c', 'Break']);
  receive('cd', 'Break');
  expect(look()).toEqual(['d', 'c', 'Break']);
  receive('cde', 'InPlay');
  expect(look()).toEqual(['e', 'e', undefined]);
});

// Without a current play the new game state is compared with itself, so b is set without
// moveForward and the flag stays true from emptyQueue.
test('a tracker that is opened in a break shows the last play as over, and doesn’t play it', () => {
  const state = receivePlays(emptyQueue, list('ab'), { type: 'Finished' });
  expect([currentPlayOf(state)?.play.key, state.isSequenceFinished, state.startedPlayKey]).toEqual([
    'b',
    true,
    undefined,
  ]);
});
