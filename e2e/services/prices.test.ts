import { WebSocket } from 'ws';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { appStart } from '#/store/core/appStart';
import { appAperture } from '#/app/streams/appAperture';
import { carryOut } from '#/store/effects/carryOut';
import { interestedMarketsChangesSubscriptionBetSlip$ } from '#/markets/prices/marketPriceSubscriptions';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { createServiceMethods } from '#/services/createServiceMethods';
import { mergeMarketsAnswers, type PricedMarket, parseMarketsResponse } from '#/services/prices/priceAnswers';
import { smpMethods } from '#/services/prices/smpMethods';
import { createMarketPriceClient } from '#/services/prices/realtime/marketPriceOperations';
import { receiveMarkets } from '#/store/content/contentActions';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
let dependencies: Dependencies;
let marketIds: string[];

beforeAll(async () => {
  // Node 20 has none of its own.
  vi.stubGlobal('WebSocket', WebSocket);
  bench = await startServiceBench();
  const { api, store, featureFlags, runtimeEnv } = bench;
  const analytics = { log: vi.fn(), logDev: vi.fn() };
  const resolvePollingConfig = <Own>(_role: unknown, _method: unknown, own: Own) => own;
  const methods = createServiceMethods(api, { region: 'NJ', resolvePollingConfig, analytics });
  const router = { router: { subscribe: () => () => undefined, navigate: vi.fn() } };
  dependencies = {
    store,
    featureFlags,
    runtimeEnv,
    methods,
    router,
    analytics,
    region: 'NJ',
  } as unknown as Dependencies;

  const page = await methods[HostType.SB_API].getInPlayContent.fetch({ apiKey: 'key', sportsbookRegion: 'NJ' }).promise;
  store.dispatch(receiveMarkets({ markets: page.markets, marketsIdsToRemove: [] }));
  marketIds = Object.keys(page.markets);
});
// Only the pauses between polls are skipped; requests take the time that they take.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] }));
afterEach(async () => {
  vi.useRealTimers();
  await bench.behave();
});
afterAll(() => bench.close());

const readPrices = () => JSON.stringify(bench.store.getState().cache.runnerInfos);
const wait = { timeout: 8_000, interval: 20 };

test('the app keeps prices, site data and maintenance current, also after its services were gone', async () => {
  const { store } = bench;
  const streams = appAperture(dependencies).subscribe((effect) => carryOut(effect, dependencies));
  store.dispatch(interestedPollingDataActions.addMarkets({ live: marketIds }));
  store.dispatch(appStart());
  await vi.waitFor(() => expect(Object.keys(store.getState().static.eventTypes)).not.toEqual([]), wait);
  await vi.waitFor(() => expect(store.getState().cache.inPlayCount.count).toBeGreaterThan(0), wait);

  const letPollingGoOn = async (from: string) => {
    await vi.waitFor(() => {
      vi.advanceTimersByTime(5_000);
      expect(readPrices()).not.toBe(from);
    }, wait);
  };
  let known = readPrices();
  await bench.advance(120_000);
  await letPollingGoOn(known);

  await bench.misbehave({ role: 'SMP', kind: 'status', status: 500, times: 3 });
  known = readPrices();
  await bench.advance(120_000);
  await letPollingGoOn(known);

  streams.unsubscribe();
  const settle = () => new Promise((resolve) => setTimeout(resolve, 100));
  await settle();
  const asked = (await bench.requests('SMP')).length;
  vi.advanceTimersByTime(60_000);
  await settle();
  expect((await bench.requests('SMP')).length).toBe(asked);
});

test('a pushed price of a market on the betslip reaches the store; a closed socket comes back', async () => {
  vi.useRealTimers();
  const { store, serverUrl } = bench;
  const endpoint = `${serverUrl}/MARKET_PRICES/graphql`;
  const client = createMarketPriceClient(
    {
      aws_appsync_graphqlEndpoint: endpoint,
      aws_appsync_wssEndpoint: `${endpoint.replace('http', 'ws')}/realtime`,
      aws_appsync_region: 'us-east-1',
      aws_appsync_authenticationType: 'PIR_AUTH_KEY',
      aws_appsync_apiKey: 'key',
    },
    dependencies.analytics,
  );
  const subscriptions = interestedMarketsChangesSubscriptionBetSlip$(client, dependencies).subscribe();
  const newSelections = marketIds.slice(0, 40).map((marketId) => ({ marketId, selectionId: 1 }));
  store.dispatch(betslipActions.addToBetslip({ newSelections }));

  const expectPush = async () => {
    const known = readPrices();
    await vi.waitFor(async () => {
      await bench.advance(30_000);
      expect(readPrices()).not.toBe(known);
    }, wait);
  };
  await expectPush();
  await bench.misbehave({ role: 'MARKET_PRICES', kind: 'cut', times: 1 });
  await expectPush();
  subscriptions.unsubscribe();
});

test('a market that was asked for and is missing has closed; a null says nothing of it', async () => {
  const config = { host: HostType.SMP, metaData: { marketIds: ['1.1', '1.2'] } };
  const data = [{ marketId: '1.1', marketStatus: 'OPEN', runners: [{ selectionId: 1, runnerStatus: 'ACTIVE' }] }];
  const answer = parseMarketsResponse({ data: data as PricedMarket[], config }, false);
  expect(answer).toMatchObject({ markets: { '1.1': { marketId: '1.1' } }, marketsIdsToRemove: ['1.2'] });
  const sparse = { marketId: '1.1', marketStatus: 'OPEN', inPlay: null, runners: [{ selectionId: 1, handicap: null }] };
  const api = { post: async () => ({ status: 200, data: [sparse], config }) };
  const { getMarketPrices } = smpMethods(api as never, () => ({ refreshTimeInMs: 1, batchSize: 1 }));
  const { markets } = await getMarketPrices.fetchSmp([['1.1']]).promise;
  expect(markets['1.1']).toEqual({ marketId: '1.1', marketStatus: 'OPEN', runners: [{ selectionId: 1 }] });
  const later = { markets: { '1.1': { marketId: '1.1', marketName: 'later' } }, marketsIdsToRemove: ['1.3'] };
  expect(mergeMarketsAnswers([answer, later])).toEqual({
    markets: answer.markets,
    marketsIdsToRemove: ['1.3', '1.2'],
  });
});
