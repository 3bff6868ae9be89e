import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { listBetsSincePress } from './listBetsSincePress';

test('the list is read up to the press, and no further than its first empty page', async () => {
  const bet = { betReceiptId: 'new', placedDate: new Date(60_000).toISOString() };
  const pages = [[bet], []];
  const fetch = vi.fn((_apiKey: string, isSettled: boolean) => ({
    promise: Promise.resolve({ bets: (!isSettled && pages.shift()) || [], moreAvailable: fetch.mock.calls.length < 9 }),
  }));
  const dependencies = {
    methods: { [HostType.SB_API]: { getMyBets: { fetch } } },
    runtimeEnv: { getApiKey: () => '' },
  };
  const press = { pressedAt: 60_000, serverTimeOffset: 0, region: 'nj' };
  expect(await listBetsSincePress(dependencies as unknown as Dependencies, press)).toEqual([bet]);
  expect(fetch).toHaveBeenCalledTimes(3);
});
