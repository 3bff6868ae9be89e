import axios from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { renderInApp } from '#/testing/renderInApp';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import { getBetLegs } from '#/services/betting/sibMethods';
import type { ImplyBetsAnswer } from '#/services/documents/implyBets';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { receiveMarkets } from '#/store/content/contentActions';
import { BetStateId } from '#/store/maths/betInput';
import { getPersistedState } from '#/store/preload/persistedState';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import { getBetslipDocument } from '../model/document/getBetslipDocument';
import { placeBet } from '../model/placeBetMessage';
import { BetslipErrorHandler } from './refusals/BetslipErrorHandler';
import { PlaceBetOrchestration } from './usePlaceBetMessageConsumer';

const runner = { marketId: '42.1', selectionId: 7 };
const odds = { trueOdds: { decimalOdds: { decimalOdds: 3 }, fractionalOdds: { numerator: 2, denominator: 1 } } };
const priced: ImplyBetsAnswer = {
  betCombinations: [
    { betType: 'SINGLE', betReference: 'ref', legCombinations: [{ runners: [runner] }], winAvgOdds: odds },
  ],
};
const success = { success: true, respCode: 'SUCCESS', results: [{ betNo: 1, totalStake: 5, totalPotentialWin: 15 }] };

beforeEach(() => void createTestFlags());

/** A logged-in customer with money and a wagered single. */
async function open({ balance = 100, runnerStatus = 'ACTIVE', isLoggedIn = true } = {}) {
  const send = vi.fn(async (_bets: BetDefinition[], ..._others: unknown[]): Promise<unknown> => success);
  const price = vi.fn(async () => priced);
  const logDev = vi.fn();
  const storage = createTestStorage();
  const app = await renderInApp(<PlaceBetOrchestration />, {
    dependencies: {
      storage,
      featureFlags: createTestFlags(),
      analytics: { log: vi.fn(), logDev },
      methods: {
        [HostType.SIB]: {
          getImplyBetsData: {
            fetch: (
              transform: (body: object, response: object) => unknown,
              singles: Parameters<typeof getBetLegs>[0],
            ) => ({ promise: price().then((data) => transform({ betLegs: getBetLegs(singles) }, { data })) }),
          },
        },
        [HostType.SPB]: {
          placeBet: {
            fetch(...request: [BetDefinition[]]) {
              const cancelToken = axios.CancelToken.source();
              const cancelled = cancelToken.token.promise.then((reason) => Promise.reject(reason));
              return { promise: Promise.race([send(...request), cancelled]), cancelToken };
            },
          },
        },
      },
    },
  });
  const { store } = app;
  if (isLoggedIn) {
    store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
    store.dispatch(accountActions.setSessionDetails({ token: 'token', sessionId: 's', created: null }));
  }
  const wallet = { type: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance };
  store.dispatch(walletActions.setWallets({ coreAccountWallets: { SPORTSBOOK_PLAYABLE: wallet }, xSellWallets: {} }));
  const setRunner = (status: string, { marketId, selectionId } = runner) => {
    const runners = [{ selectionId, runnerStatus: status, winRunnerOdds: { ...odds, americanDisplayOdds: {} } }];
    const markets = { [marketId]: { marketId, eventId: 42, marketStatus: 'OPEN', runners } };
    store.dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] } as never, false, 'SMP' as never));
  };
  setRunner(runnerStatus);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '42.1-7' };
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 3 }));
  const press = () => void store.dispatch(placeBet(BetNowSource.MAIN_BETSLIP));
  const getStatus = () => store.getState().betslip.placingBetStatus;
  return { ...app, send, price, logDev, press, getStatus, setRunner, storage };
}

type App = Awaited<ReturnType<typeof open>>;

test('two presses place the bet once, with the reference that it got meanwhile', async () => {
  const { send, price, press, getStatus, navigate, store } = await open();
  press();
  press();
  await expect
    .poll(getStatus)
    .toMatchObject({ type: 'Success', receiptScreen: { type: 'Single', totalWager: '$5.00' } });
  expect(price).toHaveBeenCalledTimes(1);
  expect(send.mock.calls.map(([bets]) => bets)).toMatchObject([[{ betReference: 'ref', stakePerLine: 5 }]]);
  expect(navigate.mock.calls).toEqual([['bet-placement']]);

  // The money for it may arrive more than once.
  press();
  store.dispatch(betslipActions.retainSelections());
  expect(send).toHaveBeenCalledTimes(1);
  press();
  await expect.poll(() => send.mock.calls.length).toBe(2);
  expect(send.mock.calls[0]?.[4]).not.toBe(send.mock.calls[1]?.[4]);
});

test('a placement that breaks down before the bets are sent says so', async () => {
  const { send, press, getStatus, navigate } = await open();
  navigate.mockImplementationOnce(() => {
    throw new Error('No such page');
  });
  press();
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code: 'GENERAL_FAILURE' });
  expect(send).not.toHaveBeenCalled();
});

test('a line that moves between the press and the placement is not taken unseen', async () => {
  const { send, price, press } = await open();
  price.mockResolvedValue({ ...priced, winRunnerOdds: [{ runner: { ...runner, handicap: 3.5 }, odds }] });
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  const legs = [{ betRunners: [{ runner: { handicap: 0 } }] }];
  expect(send.mock.calls[0]?.[0]).toMatchObject([{ betReference: 'ref', legs }]);
});

test('a press that waits for its price says so, and places nothing of a betslip that is cleared meanwhile', async () => {
  const { send, price, press, getStatus, store } = await open();
  let answer = (_priced: ImplyBetsAnswer) => {};
  price.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  press();
  await expect.poll(getStatus).toEqual({ type: 'AwaitingPrice' });
  store.dispatch(betslipActions.clearBetslip());
  answer(priced);
  await expect.poll(getStatus).toEqual({ type: 'NotPlacingBet' });
  expect(send).not.toHaveBeenCalled();
});

const other = { marketId: '42.2', selectionId: 8 };
const third = { marketId: '42.3', selectionId: 9 };

/** Everything that these runners can be bet as; the others are suspended. */
const priceAll = (
  isSGM: boolean,
  runners: readonly (typeof runner)[],
  suspended: readonly (typeof runner)[] = [],
): ImplyBetsAnswer => ({
  betCombinations: [runners, ...runners.map((single) => [single])].map((legs) => ({
    betType: (['SINGLE', 'DOUBLE', 'TREBLE'] as const)[legs.length - 1],
    numLines: 1,
    isSGM: isSGM && legs.length > 1,
    betReference: `${legs.length}`,
    legCombinations: legs.map((leg) => ({ runners: [leg] })),
    winAvgOdds: odds,
  })),
  betFailures: suspended.map((failedRunner) => ({ failureCode: 'MARKET_SUSPENDED', failedRunner, suspended: true })),
});

const changes = {
  none: () => {},
  suspended: ({ setRunner, price }: App) => {
    setRunner('SUSPENDED');
    price.mockResolvedValue(priceAll(false, [other], [runner]));
  },
  added: ({ setRunner, store, price }: App, isSGM: boolean) => {
    setRunner('ACTIVE', third);
    store.dispatch(betslipActions.addToBetslip({ newSelections: [third] }));
    price.mockResolvedValue(priceAll(isSGM, [runner, other, third]));
  },
};

test.each([
  [false, 'none', { type: 'Success' }],
  [false, 'suspended', { type: 'Error', code: 'MARKET_SUSPENDED' }],
  [false, 'added', { type: 'Error', code: 'INVALID_BET_TYPE' }],
  [true, 'none', { type: 'Success' }],
  [true, 'added', { type: 'Error', code: 'INVALID_BET_TYPE' }],
] as const)(
  'a parlay (of one game: %s) is placed with the legs that were seen or not at all; change: %s',
  async (isSGM, change, status) => {
    const app = await open();
    const { press, getStatus, setRunner, store, send } = app;
    setRunner('ACTIVE', other);
    store.dispatch(betslipActions.addToBetslip({ newSelections: [other] }));
    const body = { betLegs: getBetLegs(Object.values(store.getState().betslip.selections)) };
    const response = { data: priceAll(isSGM, [runner, other]) };
    store.dispatch(betslipActions.implyBetsDataReceived(getBetslipDocument(body, response, store.getState())));
    const betKey = isSGM ? { id: BetStateId.SAME_GAME, eventId: 42 } : { id: BetStateId.PARLAY };
    store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 3 }));
    changes[change](app, isSGM);
    press();
    await expect.poll(getStatus).toMatchObject(status);
    expect(send).toHaveBeenCalledTimes(status.type === 'Success' ? 1 : 0);
  },
);

test('another customer neither pays for a press nor learns what came of it, and finds no wagers', async () => {
  const { send, price, press, getStatus, store, navigate } = await open();
  const changeCustomer = (userId: string) => {
    store.dispatch(accountActions.logout());
    store.dispatch(accountActions.setUserDetails({ userId }));
    store.dispatch(accountActions.setSessionDetails({ token: userId, sessionId: userId, created: null }));
  };
  let answerPricing = (_priced: ImplyBetsAnswer) => {};
  price.mockReturnValueOnce(new Promise((resolve) => (answerPricing = resolve)));
  press();
  changeCustomer('bob');
  expect(store.getState().betslip.selections['42.1-7']?.entryValue.WAGER?.decimal).toBeUndefined();
  answerPricing(priced);
  await expect.poll(getStatus).toEqual({ type: 'NotPlacingBet' });
  expect(send).not.toHaveBeenCalled();

  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '42.1-7' };
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 3 }));
  let answerPlacement = (_placed: unknown) => {};
  send.mockReturnValueOnce(new Promise((resolve) => (answerPlacement = resolve)));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  changeCustomer('ann');
  answerPlacement(success);
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(getStatus()).toEqual({ type: 'NotPlacingBet' });
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('an app that ends while a bet is on its way has stored no wager, and says where to look when it is back', async () => {
  const { send, press, storage } = await open();
  send.mockReturnValue(new Promise(() => {}));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  expect(getPersistedState(storage).betslip?.selections?.['42.1-7']?.entryValue).toEqual({ WAGER: {}, TO_WIN: {} });

  const { store } = await renderInApp(<BetslipErrorHandler />, { dependencies: { storage } });
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.message).toContain('Go to ‘My Bets’');
});

test('a bet that is placed while the app is in the background is news until the customer is back', async () => {
  const { send, press, storage, store, getStatus } = await open();
  let answer = (_placed: unknown) => {};
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  store.dispatch(appStateActions.updateAppState('background'));
  answer(success);
  await expect.poll(getStatus).toMatchObject({ type: 'Success' });

  const restart = () => renderInApp(<BetslipErrorHandler />, { dependencies: { storage } });
  const restarted = await restart();
  await expect.poll(() => restarted.store.getState().alert.dialogQueue.length).toBe(1);
  await expect.poll(async () => (await restart()).store.getState().alert.dialogQueue.length).toBe(0);
});

test('a placement without an answer ends', async () => {
  const { send, press, getStatus } = await open();
  send.mockReturnValue(new Promise(() => {}));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  press();
  await expect.poll(getStatus).toEqual({ type: 'PlacingBet' });
  await vi.advanceTimersByTimeAsync(60_000);
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code: 'NETWORK_FAILURE' });
});

test('bets without an answer keep their reference when they are tried again, others get one of their own', async () => {
  const { send, press, getStatus, store } = await open();
  const pressAndAnswer = async (code: string) => {
    press();
    await expect.poll(getStatus).toMatchObject({ type: 'Error', code });
    store.dispatch(betslipActions.resetPlacingBetStatus());
  };
  send.mockRejectedValueOnce(new Error('offline')).mockRejectedValue({ status: 400 });
  await pressAndAnswer('NETWORK_FAILURE');
  await pressAndAnswer('GENERAL_FAILURE');
  await pressAndAnswer('GENERAL_FAILURE');
  const [first, second, third] = send.mock.calls.map((call) => call[4]);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

test.each([
  ['without a log-in', { isLoggedIn: false }, ['login']],
  ['without enough money', { balance: 1 }, ['deposit']],
])('%s the bet waits, and the customer is led there', async (_name, customer, route) => {
  const { send, press, navigate, getStatus } = await open(customer);
  press();
  await expect.poll(() => navigate.mock.calls).toEqual([route]);
  expect(send).not.toHaveBeenCalled();
  expect(getStatus().type).toBe('NotPlacingBet');
});

test.each([
  [
    'a refusal',
    async () => ({ success: false, respCode: 'FAILURE', results: [{ resultCode: 'INSUFFICIENT_FUNDS' }] }),
    'INSUFFICIENT_FUNDS',
  ],
  ['an ended session', () => Promise.reject({ status: 401 }), 'UNAUTHORIZED'],
  ['a cut connection', () => Promise.reject(new Error('offline')), 'NETWORK_FAILURE'],
  ['an answer that makes no sense', async () => ({ success: false, results: [{ runners: [{}] }] }), 'NETWORK_FAILURE'],
  ['a gateway that gave up', () => Promise.reject({ status: 504 }), 'NETWORK_FAILURE'],
])('%s is told by its reason', async (_name, answer, code) => {
  const { send, press, getStatus } = await open();
  send.mockImplementation(answer);
  press();
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code });
});
