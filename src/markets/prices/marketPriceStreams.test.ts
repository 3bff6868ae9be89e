import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { APP_START } from '#/store/core/appStart';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { createStreamBench } from '#/testing/streamBench';
import { interestedMarketsChangesPolling$, interestedMarketsPollingWithBetSlip$ } from './marketPriceStreams';

afterEach(() => void vi.useRealTimers());

/** Beside the subscriptions; the price service takes so long for each answer. */
function startPolling(answerInMs: number, stream = interestedMarketsPollingWithBetSlip$) {
  const { store, run, addToBetslip } = createStreamBench();
  const winRunnerOdds = { trueOdds: { decimalOdds: { decimalOdds: 2 } } };
  const fetchSmp = vi.fn(([marketIds = []]: string[][]) => {
    const markets = marketIds.map((marketId) => [marketId, { marketId, runners: [{ selectionId: 7, winRunnerOdds }] }]);
    const answer = { markets: Object.fromEntries(markets), marketsIdsToRemove: [] };
    return { promise: new Promise((resolve) => setTimeout(() => resolve(answer), answerInMs)) };
  });
  const getPollingConfig = () => ({ refreshTimeInMs: 5000, batchSize: 70 });
  run(
    stream({
      store,
      methods: { [HostType.SMP]: { getMarketPrices: { fetchSmp, getPollingConfig } } } as never,
      runtimeEnv: { target: 'PROD' } as never,
      featureFlags: createTestFlags(),
    }),
  );
  store.dispatch({ type: APP_START });
  return { store, addToBetslip, fetchSmp };
}

test('what is on the betslip gets its price at once, and is asked for again after a pause', async () => {
  const { addToBetslip, fetchSmp } = startPolling(0);
  await vi.advanceTimersByTimeAsync(1_000);
  addToBetslip('1');
  await vi.advanceTimersByTimeAsync(1_000);
  addToBetslip('1');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(fetchSmp).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(fetchSmp).toHaveBeenCalledTimes(3);
});

test.each([
  ['by polling alone', interestedMarketsChangesPolling$],
  ['beside the subscriptions', interestedMarketsPollingWithBetSlip$],
])('nobody needs prices in the background, and who comes back gets them at once: %s', async (_case, stream) => {
  const { store, addToBetslip, fetchSmp } = startPolling(0, stream);
  addToBetslip('1');
  await vi.advanceTimersByTimeAsync(1_000);
  const { BACKGROUND, ACTIVE } = QVAppStateStatus;
  store.dispatch(appStateActions.updateAppState(BACKGROUND));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetchSmp).toHaveBeenCalledTimes(1);
  store.dispatch(appStateActions.updateAppState(ACTIVE));
  await vi.advanceTimersByTimeAsync(100);
  expect(fetchSmp).toHaveBeenCalledTimes(2);
});

test('markets that come on screen all the time get their prices, however slow the service is', async () => {
  const { store, fetchSmp } = startPolling(400);
  for (let id = 1; id <= 50; id += 1) {
    store.dispatch(interestedPollingDataActions.addMarkets({ [`row-${id}`]: [String(id)] }));
    await vi.advanceTimersByTimeAsync(200);
  }
  expect(Object.keys(store.getState().cache.runnerInfos).length).toBeGreaterThan(45);
  expect(fetchSmp.mock.calls.length).toBeLessThan(26);
});

test('markets that others bring all the time don’t keep the next prices away', async () => {
  const { store, addToBetslip, fetchSmp } = startPolling(0, interestedMarketsChangesPolling$);
  addToBetslip('1');
  for (let second = 0; second < 30; second += 2) {
    store.dispatch(receiveMarkets({ markets: {}, marketsIdsToRemove: [] }, false, ReceiveMarketSource.Pulse));
    await vi.advanceTimersByTimeAsync(2_000);
  }
  expect(fetchSmp.mock.calls.length).toBeGreaterThan(5);
  expect(fetchSmp.mock.calls.length).toBeLessThan(8);
});
