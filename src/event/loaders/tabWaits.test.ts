import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { createRefreshLoop } from '#/services/http/createRefreshLoop';
import { waitForTab } from './tabWaits';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const { TENNIS, AMERICAN_FOOTBALL, FOOTBALL } = EventTypeId;
const down = Array.from({ length: 9 }, () => false);

/** Seconds at which a tab is asked for in the first four minutes, by what becomes of each request. */
test.each([
  ['before the game, once', FOOTBALL, false, [], [0]],
  ['tennis', TENNIS, true, [], [0, 30, 60, 90, 120, 150, 180, 210, 240]],
  ['American football', AMERICAN_FOOTBALL, true, [], [0, 60, 120, 180, 240]],
  ['every other sport', FOOTBALL, true, [], [0, 120, 240]],
  ['one failure, repeated at once', FOOTBALL, true, [false], [0, 0, 120, 240]],
  ['a service that stays down', FOOTBALL, false, down, [0, 0, 5, 15, 35, 65, 95, 125, 155, 185]],
])('%s', async (_name, eventTypeId, isInPlay, outcomes, expected) => {
  const begin = Date.now();
  const left = [...outcomes];
  const times: number[] = [];
  const loop = createRefreshLoop({
    refresh: async () => {
      times.push((Date.now() - begin) / 1000);
      if (left.shift() === false) throw new Error('down');
    },
    waitInMs: (failures) => waitForTab(failures, isInPlay, eventTypeId),
    isImmediate: true,
  });
  loop.resume();
  await vi.advanceTimersByTimeAsync(240_000);
  loop.end();
  expect(times).toEqual(expected);
});
