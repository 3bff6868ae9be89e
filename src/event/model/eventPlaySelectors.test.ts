import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import { getEventPlayState, getIsEventAhead, getIsEventFinishedByScore } from './eventPlaySelectors';

test.each([
  ['a final score and the main market closed, whatever else is still open', 'FINISHED', 'CLOSED', true],
  ['a final score that may yet be mended, as bets are still taken', 'FINISHED', 'OPEN', false],
  ['a main market that closes during the game', 'IN_PROGRESS', 'CLOSED', false],
])('%s', (_name, status, marketStatus, isFinished) => {
  const state = {
    cache: {
      cmsContent: {
        events: { 1: { primaryMarketId: '7.1' } },
        markets: { '7.1': { marketId: '7.1', marketStatus, inPlay: true } },
      },
    },
    liveStats: { records: { 1: { sportDetails: { status } } } },
  } as unknown as RootState;
  expect(getIsEventFinishedByScore(state, 1)).toBe(isFinished);
  expect(getEventPlayState(state, 1)).toBe(isFinished ? 'none' : 'live');
});

test('an event is ahead until its start; one without a start is not', () => {
  const stateWith = (openDate?: string) =>
    ({ cache: { cmsContent: { events: { 1: { openDate } } } } }) as unknown as RootState;
  const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
  const dates = [inAnHour, '2020-01-01T00:00:00Z', undefined];
  expect(dates.map((date) => getIsEventAhead(stateWith(date), 1))).toEqual([true, false, false]);
});
