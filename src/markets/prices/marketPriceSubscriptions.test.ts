import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestStorage } from '#/config/storage/testStorage';
import { createMarketPriceClient } from '#/services/prices/realtime/marketPriceOperations';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { receiveMarkets } from '#/store/content/contentActions';
import { createAppStore } from '#/app/store/createAppStore';
import { interestedMarketsChangesSubscriptionBetSlip$ } from './marketPriceSubscriptions';
import { flushPrices, gatherPushes } from './pushedPrices';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/** The betslip holds one market, perhaps from the last time; what the price service says about it is up to the test. */
function start({ isRestored = false } = {}) {
  const socket = { send: vi.fn(), close: vi.fn() } as Partial<WebSocket>;
  vi.stubGlobal(
    'WebSocket',
    vi.fn(function open() {
      return socket;
    }),
  );
  const receive = (message: object) =>
    socket.onmessage?.call(socket as WebSocket, { data: JSON.stringify(message) } as MessageEvent);
  const logDev = vi.fn();
  const config = {
    aws_appsync_graphqlEndpoint: 'https://prices/graphql',
    aws_appsync_region: '',
    aws_appsync_authenticationType: 'API_KEY',
    aws_appsync_apiKey: 'key',
  };
  const store = createAppStore({ storage: createTestStorage() } as unknown as Dependencies, 'NJ', 'US', {}, null);
  const surroundings = { store, analytics: { logDev }, featureFlags: { get: () => false }, region: 'NJ' };
  const client = createMarketPriceClient(config, { logDev });
  const listen = () => interestedMarketsChangesSubscriptionBetSlip$(client, surroundings as never).subscribe();
  if (!isRestored) listen();

  const winRunnerOdds = { americanDisplayOdds: { americanOddsInt: 100 } };
  const runners = [{ selectionId: 1, runnerStatus: 'ACTIVE' as const, winRunnerOdds }];
  store.dispatch(
    receiveMarkets({ markets: { '1.1': { marketId: '1.1', marketStatus: 'OPEN', runners } }, marketsIdsToRemove: [] }),
  );
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  if (isRestored) listen();
  else vi.advanceTimersByTime(100);
  receive({ type: 'connection_ack' });
  const send = (update: object) =>
    receive({ type: 'data', id: '1', payload: { data: { onUpdateMarketPrice: update } } });
  const push = (update: object) => {
    send(update);
    vi.advanceTimersByTime(200);
  };
  const reported = (event: string) => logDev.mock.calls.filter(([name]) => name === event).map(([, get]) => get());
  return { store, receive, send, push, reported };
}

test('an update of another form is reported; it is stored as far as it can be read, and later ones still count', () => {
  const capture = vi.spyOn(errorReporting, 'captureException');
  const { store, push, reported } = start();
  const status = () => store.getState().cache.runnerInfos['1.1-1']?.runnerStatus;
  push({ marketId: '1.1', runnerDetails: [null] });
  expect(status()).toBe('ACTIVE');
  push({ marketId: '1.1', marketStatus: 'OPEN', runnerDetails: [{ selectionId: 1, runnerStatus: 'SUSPENDED' }] });
  expect(status()).toBe('SUSPENDED');
  expect(capture).toHaveBeenCalledTimes(2);
  expect(reported(EventNames.MARKET_PRICE_SUBSCRIPTION_UPDATE_ERROR)).toMatchObject([
    { region: 'NJ', marketIds: [['1.1']], error: { 'runnerDetails.0': [expect.any(String)] } },
    { originalPayload: { marketId: '1.1' } },
  ]);
});

test('a betslip that was there before the app started follows its prices from the start', () => {
  const { store, push } = start({ isRestored: true });
  push({ marketId: '1.1', marketStatus: 'OPEN', runnerDetails: [{ selectionId: 1, runnerStatus: 'SUSPENDED' }] });
  expect(store.getState().cache.runnerInfos['1.1-1']?.runnerStatus).toBe('SUSPENDED');
});

test('pushes that come together change the store once, at the latest when the customer presses', () => {
  const { store, send } = start();
  const getRunner = () => store.getState().cache.runnerInfos['1.1-1'];
  const changes = vi.fn();
  store.observe(receiveMarkets.type).subscribe(changes);
  const market = { marketId: '1.1', marketStatus: 'OPEN' };
  const priced = (americanOddsInt: number) => ({
    selectionId: 1,
    winRunnerOdds: { trueOdds: { decimalOdds: { decimalOdds: 2 } }, americanDisplayOdds: { americanOddsInt } },
  });
  send({ ...market, runnerDetails: [priced(110)] });
  // What a push leaves out stands as the one before has told it.
  send({ ...market, runnerDetails: [{ selectionId: 1, runnerStatus: 'SUSPENDED' }] });
  expect(getRunner()?.americanDisplayOdds?.americanOddsInt).toBe(100);
  vi.advanceTimersByTime(200);
  expect(getRunner()).toMatchObject({ runnerStatus: 'SUSPENDED', americanDisplayOdds: { americanOddsInt: 110 } });
  expect(changes).toHaveBeenCalledTimes(1);

  send({ ...market, runnerDetails: [priced(120)] });
  flushPrices();
  expect(getRunner()?.americanDisplayOdds?.americanOddsInt).toBe(120);
  send({ marketId: '1.1', marketStatus: 'CLOSED' });
  vi.advanceTimersByTime(200);
  expect(getRunner()?.runnerStatus).toBe('REMOVED');
  expect(changes).toHaveBeenCalledTimes(3);
});

const suspended = { marketId: '1.1', marketStatus: 'SUSPENDED' };
test.each([
  ['suspended twice', [suspended, suspended], 'SUSPENDED'],
  ['suspended with an empty list of selections', [{ ...suspended, runnerDetails: [] }], 'SUSPENDED'],
  [
    'suspended after news of another selection',
    [{ ...suspended, marketStatus: 'OPEN', runnerDetails: [{ selectionId: 2 }] }, suspended],
    'SUSPENDED',
  ],
  [
    'suspended before news of another selection',
    [suspended, { ...suspended, runnerDetails: [{ selectionId: 2 }] }],
    'SUSPENDED',
  ],
  [
    'closed before news of another selection',
    [
      { ...suspended, marketStatus: 'CLOSED' },
      { ...suspended, runnerDetails: [{ selectionId: 2 }] },
    ],
    'REMOVED',
  ],
])('a whole market that is %s, at nearly the same time, is', (_when, updates, status) => {
  const { store, send } = start();
  for (const update of updates) send(update);
  vi.advanceTimersByTime(200);
  expect(store.getState().cache.runnerInfos['1.1-1']?.runnerStatus).toBe(status);
});

test('what a push has told is not told again with the next one', () => {
  const told: string[][] = [];
  const { add } = gatherPushes(({ markets }) => told.push(Object.keys(markets)));
  for (const marketId of ['1.1', '1.2']) {
    add({ markets: { [marketId]: { marketId } }, marketsIdsToRemove: [] });
    flushPrices();
  }
  expect(told).toEqual([['1.1'], ['1.2']]);
});

test.each([
  ['a subscription that the service ends', { type: 'error', id: '1', payload: { errors: [{ message: 'Too many' }] } }],
  ['an answer with errors', { type: 'data', id: '1', payload: { errors: [{ message: 'Too many' }] } }],
])('%s is reported', (_case, message) => {
  const { receive, reported } = start();
  receive(message);
  expect(reported(EventNames.MARKET_PRICE_SUBSCRIPTION_ERROR)).toEqual([
    expect.objectContaining({ marketIds: [['1.1']], error: expect.stringContaining('Too many') }),
  ]);
});
