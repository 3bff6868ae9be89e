import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { BetslipMode } from '#/betslip/model/betslipTypes';
import { getBetslipDocument } from '#/betslip/model/document/getBetslipDocument';
import { betslipModeListener$ } from '#/betslip/streams/betslipModeListener';
import { clearClosedSelections$, clearExpiredSelections$ } from '#/betslip/streams/selectionCleanUp';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import { interestedLiveEventIdsChanges$ } from '#/live/streams/interestedLiveEventIds';
import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { createAppStore } from '../store/createAppStore';
import type { EffectAction } from '#/store/effects/effectActions';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { type Observable, tap } from 'rxjs';
import { APP_START } from '#/store/core/appStart';
import { cashoutEligibiltyBetslipChange$ } from '#/my-bets/cashOut/cashOutEligibility';
import { interestedMarketsPollingWithBetSlip$ } from '#/markets/prices/marketPriceStreams';
import { interestedMaintenanceMode$ } from './siteStreams';

type AppStore = Dependencies['store'];

let store: AppStore;
beforeEach(() => {
  vi.useFakeTimers();
  createTestFlags();
  store = createAppStore({ storage: createTestStorage() } as unknown as Dependencies, 'NJ', 'US', {}, null);
});
afterEach(() => void vi.useRealTimers());

const run = (stream: Observable<EffectAction | EffectAction[]>) =>
  stream.subscribe((effect) => {
    for (const { type, payload } of [effect].flat() as { type: string; payload: never }[]) {
      if (type === 'DISPATCH') store.dispatch(payload);
    }
  });

const receiveRunners = (...statuses: [string, string][]) => {
  const markets = statuses.map(([marketId, runnerStatus]) => [
    marketId,
    { marketId, marketStatus: 'OPEN', runners: [{ marketId, selectionId: 7, runnerStatus, winRunnerOdds: {} }] },
  ]);
  const answer = { markets: Object.fromEntries(markets), marketsIdsToRemove: [] };
  store.dispatch(receiveMarkets(answer as never, true, ReceiveMarketSource.SMP));
};

const addToBetslip = (...marketIds: string[]) =>
  store.dispatch(
    betslipActions.addToBetslip({ newSelections: marketIds.map((marketId) => ({ marketId, selectionId: 7 })) }),
  );
const selectionIds = () => Object.keys(store.getState().betslip.selections);

test('the betslip loses closed selections when an odds check ends, and unknown ones when prices change', () => {
  run(clearClosedSelections$(store));
  run(clearExpiredSelections$(store));
  receiveRunners(['1', 'ACTIVE'], ['2', 'SUSPENDED'], ['3', 'ACTIVE']);
  addToBetslip('1', '2', '3', '4');
  expect(selectionIds()).toHaveLength(4);

  receiveRunners(['3', 'REMOVED']);
  expect(selectionIds()).toEqual(['1-7', '2-7', '3-7']);

  store.dispatch(betslipActions.forceCheckOddsStraights());
  store.dispatch(betslipActions.implyBetsDataReceived(getBetslipDocument({}, {}, store.getState())));
  expect(selectionIds()).toEqual(['1-7', '2-7']);
});

test('which of its markets can be cashed out is asked once for each change of the betslip', async () => {
  const fetch = vi.fn((_ids: string[]) => ({ promise: Promise.resolve({}) }));
  run(
    cashoutEligibiltyBetslipChange$({
      store,
      methods: { [HostType.DQN]: { validateEligibility: { fetch } } } as never,
    }),
  );
  addToBetslip('1');
  store.dispatch(betslipActions.setAcceptLowerOdds(true));
  addToBetslip('2');
  store.dispatch(betslipActions.clearBetslip());
  await vi.runAllTimersAsync();
  expect(fetch.mock.calls.map(([ids]) => ids)).toEqual([['1'], ['1', '2']]);
});

test('live scores are asked for at once and again after each answer, a failed one too, until no event is on screen', async () => {
  const fetch = vi.fn((_key: unknown, _batches: number[][]) => ({
    promise: Promise.resolve({ liveStats: { 5: { eventId: '5' } } }),
  }));
  fetch.mockReturnValueOnce({ promise: Promise.reject(new Error('offline')) });
  run(
    interestedLiveEventIdsChanges$({
      store,
      methods: { [HostType.IPS]: { getLiveStats: { fetch } } } as never,
      runtimeEnv: { getApiKey: () => 'key' } as never,
    }),
  );
  store.dispatch(interestedPollingDataActions.addLiveEvents({ home: [5, 5], strip: [6] }));
  await vi.advanceTimersByTimeAsync(0);
  expect(fetch.mock.calls).toEqual([['key', [[5, 6]]]]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(store.getState().liveStats.records).toHaveProperty('5');

  store.dispatch(interestedPollingDataActions.removeLiveEvents(['home', 'strip']));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('the betslip opens its page, follows the page, and stays as it is under a page that opens over it', () => {
  const effects: unknown[] = [];
  const show = (name: string) =>
    updateGlobalRouterState({
      route: { name, path: '', params: {}, meta: { id: 1, params: {}, options: {}, redirected: false } },
    });
  show(RouteNames.HOME);
  run(
    betslipModeListener$(store).pipe(
      tap((effect) => {
        effects.push(effect.type === 'NAVIGATE' ? effect.payload : effect.type);
        if (effect.type === 'NAVIGATE') show(effect.payload.routeName);
      }),
    ),
  );
  const mode = () => store.getState().betslip.betslipMode;

  store.dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS));
  expect(effects).toEqual([{ routeName: RouteNames.BETSLIP }, 'ANALYTICS']);
  for (const page of [RouteNames.BETSLIP, RouteNames.LOGIN, RouteNames.DEPOSIT]) show(page);
  expect(mode()).toBe(BetslipMode.STRAIGHTS);
  show(RouteNames.ROUND_ROBIN);
  expect(mode()).toBe(BetslipMode.ROUND_ROBIN);
  show(RouteNames.HOME);
  expect(mode()).toBe(BetslipMode.CLOSED);
  expect(effects.slice(2)).toEqual(['DISPATCH', { routeName: RouteNames.ROUND_ROBIN }, 'DISPATCH', 'ANALYTICS']);
});

test('a request that nobody answers is given up, and the next one comes', async () => {
  const cancelToken = { cancel: vi.fn() };
  const fetch = vi.fn(() => ({ promise: new Promise(() => undefined), cancelToken }));
  run(
    interestedMaintenanceMode$({
      store,
      methods: { [HostType.MAINTENANCE]: { getMaintenanceMode: { fetch } } } as never,
      runtimeEnv: { target: 'PROD', getApiKey: () => 'key' } as never,
      featureFlags: createTestFlags(),
    }),
  );
  store.dispatch({ type: APP_START });
  await vi.advanceTimersByTimeAsync(3 * 60_000);
  expect(cancelToken.cancel).toHaveBeenCalledTimes(2);
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('beside the subscriptions prices are polled; a selection without one gets it at once', async () => {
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
