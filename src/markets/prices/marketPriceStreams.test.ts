import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { APP_START } from '#/store/core/appStart';
import { interestedMarketsPollingWithBetSlip$ } from './marketPriceStreams';
import { createStreamBench } from '#/testing/streamBench';

afterEach(() => void vi.useRealTimers());

test('beside the subscriptions prices are polled; a selection without one gets it at once', async () => {
  const { store, run, addToBetslip } = createStreamBench();
  const winRunnerOdds = { trueOdds: { decimalOdds: { decimalOdds: 2 } } };
  const fetchSmp = vi.fn(([marketIds = []]: string[][]) => {
    const markets = marketIds.map((marketId) => [marketId, { marketId, runners: [{ selectionId: 7, winRunnerOdds }] }]);
    return { promise: Promise.resolve({ markets: Object.fromEntries(markets), marketsIdsToRemove: [] }) };
  });
  const getPollingConfig = () => ({ refreshTimeInMs: 5000, batchSize: 70 });
  run(
    interestedMarketsPollingWithBetSlip$({
      store,
      methods: { [HostType.SMP]: { getMarketPrices: { fetchSmp, getPollingConfig } } } as never,
      runtimeEnv: { target: 'PROD' } as never,
      featureFlags: createTestFlags(),
    }),
  );
  store.dispatch({ type: APP_START });
  await vi.advanceTimersByTimeAsync(1_000);
  addToBetslip('1');
  await vi.advanceTimersByTimeAsync(1_000);
  addToBetslip('1');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(fetchSmp).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(fetchSmp).toHaveBeenCalledTimes(3);
});
