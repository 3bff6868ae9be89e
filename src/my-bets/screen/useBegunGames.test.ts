import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { createStreamBench } from '#/testing/streamBench';
import {
  myBetsDefaultStateRecordsActions as lists,
  myBetsDefaultStateRecordsCashoutActions as cashout,
} from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';
import { betOf, legOn } from '../model/testBets';
import { renewBetsOfBegunGames } from './useBegunGames';

createTestFlags();

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
const betAt = (betId: string, minutes: number, part = {}) =>
  betOf({ betId, legs: [legOn({ startTime: inMinutes(minutes), ...part })] });

test('only bets on games that have begun are asked for again, and have a score from then on', async () => {
  const live = betAt('1', -1, { inPlay: true });
  const fetch = vi.fn((..._page: unknown[]) => ({ promise: Promise.resolve({ bets: [live] }) }));
  const { store } = createStreamBench({
    runtimeEnv: { getApiKey: () => 'k' },
    methods: { [HostType.SB_API]: { getMyBets: { fetch } } },
  });
  const future = { marketLevel: 'OUTRIGHT_EVENT' };
  const bets = [betAt('1', -1), betAt('2', 5), betAt('3', -1, { result: 'WON' }), betAt('4', -1, future)];
  store.dispatch(lists.activeBetsReceiveData({ bets, moreAvailable: false, numberOfMatches: 4 }));
  await store.dispatch(renewBetsOfBegunGames());
  expect(fetch.mock.calls).toEqual([['k', false, 1, 1, undefined, ['1']]]);
  const { activeBets } = getMyBetsState(store.getState());
  expect(activeBets.bets.map(({ legs }) => legs[0]?.parts[0]?.showScoreboard)).toEqual([true, false, true, false]);
});

test('a bet that is no longer among the open ones shows how it has ended', async () => {
  const [open, lost] = [betAt('1', -1), betAt('1', -1, { result: 'LOST' })];
  const fetch = vi.fn((_key: string, isSettled: boolean) => ({
    promise: Promise.resolve({ bets: isSettled ? [{ ...lost, isSettled }] : [] }),
  }));
  const { store } = createStreamBench({
    runtimeEnv: { getApiKey: () => 'k' },
    methods: { [HostType.SB_API]: { getMyBets: { fetch } } },
  });
  store.dispatch(lists.activeBetsReceiveData({ bets: [open], moreAvailable: false, numberOfMatches: 1 }));
  await store.dispatch(renewBetsOfBegunGames());
  await expect.poll(() => getMyBetsState(store.getState()).activeBets.bets[0]?.isSettled).toBe(true);
});

test('a bet that is cashed out while it is asked for again stays so', async () => {
  const open = betAt('1', -1);
  const { store } = createStreamBench({
    runtimeEnv: { getApiKey: () => 'k' },
    methods: { [HostType.SB_API]: { getMyBets: { fetch: () => ({ promise: Promise.resolve({ bets: [open] }) }) } } },
  });
  store.dispatch(lists.activeBetsReceiveData({ bets: [open], moreAvailable: false, numberOfMatches: 1 }));
  const renewal = store.dispatch(renewBetsOfBegunGames());
  store.dispatch(cashout.cashoutSuccess({ betId: '1', cashedOutQuote: 7 }));
  await renewal;
  const [bet] = getMyBetsState(store.getState()).activeBets.bets;
  expect(bet).toMatchObject({ isSettled: true, result: 'CASHED_OUT', pandl: 7 });
});
