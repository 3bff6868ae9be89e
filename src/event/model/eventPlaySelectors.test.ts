import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import { getIsEventFinishedByScore } from './eventPlaySelectors';

test.each([
  ['a final score and the main market closed, whatever else is still open', 'FINISHED', 'CLOSED', true],
  ['a final score that may yet be mended, as bets are still taken', 'FINISHED', 'OPEN', false],
  ['a main market that closes during the game', 'IN_PROGRESS', 'CLOSED', false],
])('%s', (_name, status, marketStatus, isFinished) => {
  const state = {
    cache: {
      cmsContent: { events: { 1: { primaryMarketId: '7.1' } }, markets: { '7.1': { marketId: '7.1', marketStatus } } },
    },
    liveStats: { records: { 1: { sportDetails: { status } } } },
  } as unknown as RootState;
  expect(getIsEventFinishedByScore(state, 1)).toBe(isFinished);
});
