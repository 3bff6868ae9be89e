import type { UnknownAction } from '@reduxjs/toolkit';
import axios from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { betImpatiently, playClock } from '#/testing/betImpatiently';
import { renderInApp } from '#/testing/renderInApp';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import { getBetLegs } from '#/services/betting/sibMethods';
import type { ImplyBetsAnswer } from '#/services/documents/implyBets';
import { alertActions } from '#/navigation/model/alertSlice';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { receiveMarkets } from '#/store/content/contentActions';
import { BetStateId } from '#/store/maths/betInput';
import { BetNowSource } from '../model/betNowSource';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions } from '../model/betslipSlice';
import { getBetslipDocument } from '../model/document/getBetslipDocument';
import { placeBet } from '../model/placeBetMessage';
import { BetNowMSTP } from '../placeButton/BetNowMSTP';
import { BetslipErrorHandler } from './refusals/BetslipErrorHandler';
import { PlaceBetOrchestration } from './usePlaceBetMessageConsumer';

const runner = { marketId: '42.1', selectionId: 7 };
const odds = { trueOdds: { decimalOdds: { decimalOdds: 3 }, fractionalOdds: { numerator: 2, denominator: 1 } } };
const priced: ImplyBetsAnswer = {
  betCombinations: [
    { betType: 'SINGLE', betReference: 'ref', legCombinations: [{ runners: [runner] }], winAvgOdds: odds },
  ],
};
const refusalFor = (resultCode: string) => ({ success: false, respCode: 'FAILURE', results: [{ resultCode }] });
const success = { success: true, respCode: 'SUCCESS', results: [{ betNo: 1, totalStake: 5, totalPotentialWin: 15 }] };

beforeEach(() => void createTestFlags());

const writeWager = (text: string) =>
  betslipActions.changeBetFieldByUser({
    betKey: { id: BetStateId.SINGLE, marketSelectionId: '42.1-7' },
    inputField: 'WAGER',
    text,
    decimalOdds: 3,
  });

function chooseBet({ dispatch }: { dispatch: (action: UnknownAction) => unknown }) {
  dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  dispatch(writeWager('5'));
}

/** A logged-in customer with money and a wagered single. */
async function open({
  balance = 100,
  runnerStatus = 'ACTIVE',
  isLoggedIn = true,
  userId = 'ann',
  storage = createTestStorage(),
  bets = [] as object[],
  ui = <PlaceBetOrchestration />,
} = {}) {
  const send = vi.fn(async (_bets: BetDefinition[], ..._others: unknown[]): Promise<unknown> => success);
  const price = vi.fn(async () => priced);
  const logDev = vi.fn();
  const listBets = vi.fn(async () => bets);
  const app = await renderInApp(ui, {
    dependencies: {
      storage,
      featureFlags: createTestFlags(),
      analytics: { log: vi.fn(), logDev },
      runtimeEnv: { getApiKey: () => 'key' },
      methods: {
        [HostType.SB_API]: {
          getMyBets: {
            fetch: (_apiKey: string, isSettled: boolean) => ({
              promise: isSettled ? Promise.resolve({ bets: [] }) : listBets().then((found) => ({ bets: found })),
              cancelToken: axios.CancelToken.source(),
            }),
          },
        },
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
    store.dispatch(accountActions.setUserDetails({ userId }));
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
  chooseBet(store);
  const press = () => void store.dispatch(placeBet(BetNowSource.MAIN_BETSLIP));
  const getStatus = () => store.getState().betslip.placingBetStatus;
  return { ...app, send, price, logDev, press, getStatus, setRunner, storage, listBets };
}

type App = Awaited<ReturnType<typeof open>>;

const settle = () => new Promise((resolve) => setTimeout(resolve, 30));

/** The customer reads a dialog of this kind that waits for them, and presses its button. */
async function answerDialog({ dispatch, getState }: App['store'], kind: string, buttonId: string) {
  const dialog = getState().alert.dialogQueue.find(({ id }) => id.startsWith(kind))!;
  dispatch(alertActions.promoteToVisible(dialog));
  dispatch(alertActions.actionAlert({ dialogId: dialog.id, buttonId }));
  await vi.advanceTimersByTimeAsync(0);
}

function changeCustomer({ dispatch }: App['store'], userId: string) {
  dispatch(accountActions.logout());
  dispatch(accountActions.setUserDetails({ userId }));
  dispatch(accountActions.setSessionDetails({ token: userId, sessionId: userId, created: null }));
}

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

test.each([
  ['is cleared', () => betslipActions.clearBetslip()],
  ['has another wager by then', () => writeWager('1')],
  ['the next window of the app has, too', () => appStateActions.updateAppState('ended')],
])('a press that waits for its price says so, and places nothing of a betslip that %s', async (_case, change) => {
  const { send, price, press, getStatus, store } = await open();
  let answer = (_priced: ImplyBetsAnswer) => {};
  price.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  press();
  await expect.poll(getStatus).toEqual({ type: 'AwaitingPrice' });
  store.dispatch(change());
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

test('another customer neither pays for a press nor learns what came of it, and finds no bets', async () => {
  const { send, price, press, getStatus, store, navigate } = await open();
  let answerPricing = (_priced: ImplyBetsAnswer) => {};
  price.mockReturnValueOnce(new Promise((resolve) => (answerPricing = resolve)));
  press();
  changeCustomer(store, 'bob');
  expect(store.getState().betslip.selectionCount).toBe(0);
  answerPricing(priced);
  await expect.poll(getStatus).toEqual({ type: 'NotPlacingBet' });
  expect(send).not.toHaveBeenCalled();

  chooseBet(store);
  let answerPlacement = (_placed: unknown) => {};
  send.mockReturnValueOnce(new Promise((resolve) => (answerPlacement = resolve)));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  changeCustomer(store, 'ann');
  answerPlacement(success);
  await settle();
  expect(getStatus()).toEqual({ type: 'NotPlacingBet' });
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('the next customer can bet while nobody knows what came of the last one’s bets', async () => {
  const { send, press, store } = await open();
  send.mockReturnValueOnce(new Promise(() => {}));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  changeCustomer(store, 'bob');
  await settle();
  chooseBet(store);
  press();
  await expect.poll(() => send.mock.calls.length).toBe(2);
});

const listed = { betId: '1', betReceiptId: 'O/1', currentSize: 5, potentialWin: 15, operationInfo: [], isSaved: false };
const placedRunner = { externalMarketId: runner.marketId, selectionId: runner.selectionId, price: 3 };
/** The bet as the list of the customer's bets has it, placed by now. */
const listBet = () => ({ ...listed, placedDate: new Date().toISOString(), legs: [{ parts: [placedRunner] }] });

test('a bet without an answer is sent again under its reference; a refusal says so only if the first try was lost', async () => {
  const { send, press, getStatus, store, listBets } = await open();
  send.mockRejectedValueOnce({ status: 408 });
  press();
  await expect.poll(getStatus).toMatchObject({ type: 'Success' });
  store.dispatch(betslipActions.retainSelections());

  playClock();
  send.mockRejectedValueOnce(new Error('cut')).mockResolvedValue(refusalFor('INSUFFICIENT_FUNDS'));
  press();
  await vi.advanceTimersByTimeAsync(25_000);
  expect(getStatus()).toMatchObject({ type: 'Error', code: 'INSUFFICIENT_FUNDS' });
  expect(listBets).toHaveBeenCalled();
  const [first, again, next, nextAgain] = send.mock.calls.map((call) => call[4]);
  expect([again, nextAgain]).toEqual([first, next]);
  expect(next).not.toBe(first);
});

test('a bet that gets lost in a tunnel has its receipt soon after it, under the reference of the first try', async () => {
  const { send, press, getStatus, listBets } = await open();
  playClock();
  const silence = new Promise<never>(() => {});
  send.mockReturnValue(silence);
  listBets.mockReturnValue(silence);
  press();
  await vi.advanceTimersByTimeAsync(10_000);
  send.mockResolvedValue(success);
  listBets.mockResolvedValue([]);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(getStatus().type).toBe('Success');
  expect(new Set(send.mock.calls.map((call) => call[4])).size).toBe(1);
});

test.each([5, 15])('a bet that is listed after %s s has its receipt, though a repeat was refused', async (seconds) => {
  const { send, press, getStatus, listBets } = await open();
  playClock();
  send.mockRejectedValueOnce(new Error('cut')).mockResolvedValue(refusalFor('INSUFFICIENT_FUNDS'));
  press();
  await vi.advanceTimersByTimeAsync(seconds * 1_000);
  expect([listBets.mock.calls.length > 0, getStatus().type]).toEqual([true, 'PlacingBet']);
  listBets.mockResolvedValue([listBet()]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getStatus().type).toBe('Success');
});

test('a bet whose repeat is refused after they have gone on has its receipt, though it is listed seconds later', async () => {
  const { send, press, getStatus, listBets } = await open();
  playClock();
  let refuse = (_refusal: object) => {};
  send.mockRejectedValueOnce(new Error('cut')).mockReturnValue(new Promise((resolve) => (refuse = resolve)));
  press();
  await vi.advanceTimersByTimeAsync(35_000);
  refuse(refusalFor('INSUFFICIENT_FUNDS'));
  await vi.advanceTimersByTimeAsync(3_000);
  listBets.mockResolvedValue([listBet()]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getStatus().type).toBe('Success');
});

test.each([20, 60, 110, 200])(
  'a bet that the service takes after %s s is sold once, whatever is pressed meanwhile',
  async (seconds) => {
    const { app, sold, told } = await betImpatiently({
      seconds,
      createBet: listBet,
      async open({ place, listBets }, storage) {
        const opened = await open({ storage });
        opened.listBets.mockImplementation(listBets);
        opened.send.mockImplementation((_bets, ...others) => place(others[3]).then(() => success));
        return opened;
      },
    });
    expect(sold.size).toBe(1);
    expect(told).toEqual(seconds > 30 ? ['Still checking your bet'] : []);

    // No second receipt comes, and the next press is for another bet.
    app.store.dispatch(betslipActions.resetPlacingBetStatus());
    await vi.advanceTimersByTimeAsync(300_000);
    expect(app.getStatus()).toEqual({ type: 'NotPlacingBet' });
    app.press();
    await vi.advanceTimersByTimeAsync(300_000);
    expect(sold.size).toBe(2);
  },
);

test('a bet for another wager is another bet, and the customer is asked whether they want both', async () => {
  const { send, press, getStatus, store } = await open();
  send.mockReturnValue(new Promise(() => {}));
  playClock();
  press();
  await vi.advanceTimersByTimeAsync(31_000);
  const [told] = store.getState().alert.dialogQueue;
  expect(told).toMatchObject({ title: 'Still checking your bet', message: expect.stringMatching(/^\$5 on /) });
  store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  expect(BetNowMSTP(store.getState())).toMatchObject({ title: 'Try $5 bet again', isDisabled: false });

  store.dispatch(writeWager('6'));
  expect(BetNowMSTP(store.getState()).title).toBe('Place $6 bet');
  const answer = async (buttonId: string) => {
    press();
    await vi.advanceTimersByTimeAsync(0);
    await answerDialog(store, 'DIALOG_ID_FURTHER_BET', buttonId);
  };
  await answer('negative');
  const references = () => new Set(send.mock.calls.map((call) => call[4]));
  expect(references().size).toBe(1);
  send.mockResolvedValue(success);
  await answer('positive');
  await expect.poll(getStatus).toMatchObject({ type: 'Success' });
  expect(references().size).toBe(2);
});

test('who is asked about a further bet while the earlier one turns up reads that this one isn’t placed', async () => {
  const { send, press, getStatus, store, listBets } = await open();
  playClock();
  send.mockReturnValue(new Promise(() => {}));
  press();
  await vi.advanceTimersByTimeAsync(31_000);
  store.dispatch(writeWager('6'));
  press();
  await vi.advanceTimersByTimeAsync(0);
  listBets.mockResolvedValue([listBet()]);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(getStatus().type).toBe('Success');
  await answerDialog(store, 'DIALOG_ID_FURTHER_BET', 'positive');
  const notPlaced = { title: 'This bet isn’t placed', message: expect.stringMatching(/^\$6 on /) };
  expect(store.getState().alert.dialogQueue).toMatchObject([notPlaced]);
});

/** The customer has pressed, and the service hasn't answered. Another app finds the attempt on the device. */
async function leaveUnanswered() {
  const { storage, send, press } = await open();
  send.mockReturnValue(new Promise(() => {}));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  const [attempt] = JSON.parse(storage.getItem('betslip/unansweredBets') || '[]');
  return { storage, attempt };
}

test('a bet that never arrived is said to be missing once the network is back, and not at each start', async () => {
  const { send, press, store, storage, listBets } = await open();
  playClock();
  send.mockReturnValue(new Promise(() => {}));
  listBets.mockRejectedValue(new Error('cut'));
  const getDialogs = () => store.getState().alert.dialogQueue.map(({ title }) => title);
  press();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(getDialogs()).toEqual(['Still checking your bet']);
  listBets.mockResolvedValue([]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getDialogs()).toEqual(['Your bet isn’t placed yet']);

  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  press();
  await vi.advanceTimersByTimeAsync(0);
  onLine.mockRestore();
  expect(getDialogs()).toEqual(['Your bet isn’t placed yet']);

  store.dispatch(accountActions.logout());
  const next = await open({ storage });
  await vi.advanceTimersByTimeAsync(60_000);
  expect([next.listBets.mock.calls.length > 0, next.store.getState().alert.dialogQueue]).toEqual([true, []]);
});

test('what was refused under a reference is another bet to the next press, though nobody can list the bets', async () => {
  const { send, press, store, listBets } = await open();
  playClock();
  send.mockRejectedValueOnce(new Error('cut')).mockResolvedValue(refusalFor('INSUFFICIENT_FUNDS'));
  listBets.mockRejectedValue({ status: 503 });
  press();
  await vi.advanceTimersByTimeAsync(31_000);
  store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  expect(BetNowMSTP(store.getState()).title).toBe('Place $5 bet');
  press();
  await vi.advanceTimersByTimeAsync(0);
  expect(store.getState().alert.dialogQueue.map(({ id }) => id)).toContain('DIALOG_ID_FURTHER_BET');
});

test.each([
  [31, 'PlacingBet'],
  [120, 'Error'],
])(
  '%i s after a press without an answer, a refused one waits only for what may still be taken',
  async (age, status) => {
    const { send, press, getStatus } = await open();
    playClock();
    send.mockReturnValue(new Promise(() => {}));
    press();
    await vi.advanceTimersByTimeAsync(age * 1_000);
    send.mockResolvedValue(refusalFor('INSUFFICIENT_FUNDS'));
    press();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(getStatus().type).toBe(status);
  },
);

test('a receipt doesn’t cover that of the other betslip', async () => {
  const { press, store, getStatus } = await open();
  store.dispatch(obpActions.placeObpBetError({ code: 'GENERAL_FAILURE' }));
  playClock();
  press();
  await vi.advanceTimersByTimeAsync(40_000);
  expect([getStatus().type, store.getState().alert.dialogQueue]).toEqual(['NotPlacingBet', []]);
  store.dispatch(obpActions.notPlacingObpBet());
  await vi.advanceTimersByTimeAsync(0);
  expect(getStatus().type).toBe('Success');
});

test('an app that starts after a refused repeat waits for the first try', async () => {
  playClock();
  const former = await open();
  former.send.mockRejectedValueOnce(new Error('cut')).mockResolvedValue(refusalFor('INSUFFICIENT_FUNDS'));
  former.press();
  await vi.advanceTimersByTimeAsync(3_000);
  former.store.dispatch(accountActions.logout());
  const { getStatus, listBets } = await open({ storage: former.storage });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getStatus().type).toBe('NotPlacingBet');
  listBets.mockResolvedValue([listBet()]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getStatus().type).toBe('Success');
});

test('what becomes of a bet while the app is closed is found out when its customer is back', async () => {
  const { storage } = await leaveUnanswered();

  const stranger = await open({ storage, userId: 'bob' });
  const back = await open({ storage });
  back.listBets.mockResolvedValue([listBet()]);
  await expect.poll(back.getStatus).toMatchObject({ type: 'Success', receiptScreen: { totalWager: '$5.00' } });
  expect(back.navigate).toHaveBeenCalledWith('bet-placement');
  expect(back.send).not.toHaveBeenCalled();
  expect(stranger.listBets).not.toHaveBeenCalled();
});

test('bets that turn up before their customer looks again are not said to be missing', async () => {
  const { storage, attempt } = await leaveUnanswered();
  const pressedAt = attempt.pressedAt - 60_000;
  const bet = { ...attempt, pressedAt, lastPressedAt: pressedAt };
  storage.setItem('betslip/unansweredBets', JSON.stringify([bet, { ...bet, customerRef: 'other' }]));
  playClock();
  const { listBets, store, getStatus } = await open({ storage });
  store.dispatch(appStateActions.updateAppState('background'));
  await vi.advanceTimersByTimeAsync(90_000);
  listBets.mockResolvedValue([listBet(), { ...listBet(), betId: '2', betReceiptId: 'O/2' }]);
  await vi.advanceTimersByTimeAsync(60_000);
  store.dispatch(appStateActions.updateAppState('active'));
  await vi.advanceTimersByTimeAsync(1_000);
  expect([getStatus().type, store.getState().alert.dialogQueue]).toEqual(['Success', []]);
});

test('who has pressed just before the window was rebuilt hears that nobody knows yet', async () => {
  const { storage } = await leaveUnanswered();
  playClock();
  const { store } = await open({ storage });
  await vi.advanceTimersByTimeAsync(31_000);
  expect(store.getState().alert.dialogQueue.map(({ title }) => title)).toEqual(['Still checking your bet']);
});

test('a tab that was opened behind another has a receipt only once it is looked at', async () => {
  const { storage } = await leaveUnanswered();
  const visibility = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  onTestFinished(() => visibility.mockRestore());
  playClock();
  const { getStatus, store } = await open({ storage, bets: [listBet()] });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getStatus().type).toBe('NotPlacingBet');
  visibility.mockReturnValue('visible');
  store.dispatch(appStateActions.updateAppState('active'));
  await vi.advanceTimersByTimeAsync(0);
  expect(getStatus().type).toBe('Success');
});

test('of several bets that are found at the same time, each has its own receipt', async () => {
  const { storage, attempt } = await leaveUnanswered();
  const wagers = [5, 6, 7];
  const attempts = wagers.map((stakePerLine) => ({
    ...attempt,
    customerRef: `${stakePerLine}`,
    bets: { ...attempt.bets, betDefinitions: [{ ...attempt.bets.betDefinitions[0], stakePerLine }] },
  }));
  storage.setItem('betslip/unansweredBets', JSON.stringify(attempts));
  const bets = wagers.map((currentSize) => ({ ...listBet(), currentSize, betReceiptId: `O/${currentSize}` }));
  const { store, getStatus } = await open({ storage, bets });
  for (const wager of wagers) {
    const receiptScreen = { totalWager: `$${wager}.00` };
    await expect.poll(getStatus).toMatchObject({ type: 'Success', receiptScreen });
    store.dispatch(betslipActions.resetPlacingBetStatus());
  }
});

test('each state has its own service: there the same bet is another one, and the customer is asked', async () => {
  const { storage, attempt } = await leaveUnanswered();
  storage.setItem('betslip/unansweredBets', JSON.stringify([{ ...attempt, region: 'PA' }]));
  const { store, ...there } = await open({ storage });
  store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  expect(BetNowMSTP(store.getState()).title).toBe('Place $5 bet');
  there.press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.id).toBe('DIALOG_ID_FURTHER_BET');
  expect(there.send).not.toHaveBeenCalled();
});

test('a bet that never arrived is said to be lost a day later, by name', async () => {
  const { storage } = await leaveUnanswered();
  vi.setSystemTime(Date.now() + 25 * 3_600_000);
  onTestFinished(() => void vi.useRealTimers());
  const { getStatus } = await open({ storage });
  const about = expect.stringMatching(/^\$5 on /);
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code: 'NOT_TAKEN', about });
});

test('a press that waits for its price while another tab sends the same bet goes under the same reference', async () => {
  const { storage, send, price, press } = await open();
  let answer = (_priced: ImplyBetsAnswer) => {};
  price.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  press();
  const other = await open({ storage });
  other.send.mockReturnValue(new Promise(() => {}));
  other.press();
  await expect.poll(() => other.send.mock.calls.length).toBe(1);
  answer(priced);
  await expect.poll(() => send.mock.calls.length).toBe(1);
  expect(send.mock.calls[0]?.[4]).toBe(other.send.mock.calls[0]?.[4]);
});

test('what one tab of the web site has told is no longer in doubt in the other', async () => {
  const { storage } = await leaveUnanswered();
  playClock();
  const { store } = await open({ storage });
  store.dispatch(betslipActions.awaitOutcome({ customerRef: 'of the bet builder', key: undefined }));
  const getNews = () => [
    Object.keys(store.getState().betslip.unansweredBets).length,
    store.getState().alert.dialogQueue.length,
  ];
  await vi.advanceTimersByTimeAsync(31_000);
  expect(getNews()).toEqual([2, 1]);
  const storageArea = localStorage;
  globalThis.dispatchEvent(new StorageEvent('storage', { key: 'betslip/unansweredBets', newValue: null, storageArea }));
  expect(getNews()).toEqual([1, 0]);
});

test('a refusal that one tab has told isn’t told again by one that nobody looked at: the bet may be placed by then', async () => {
  const { storage, attempt } = await leaveUnanswered();
  playClock();
  const hidden = await open({ storage });
  hidden.store.dispatch(appStateActions.updateAppState('background'));
  const { store, getStatus } = await open({ storage });
  const decision = { type: 'Refused', answer: refusalFor('MARKET_SUSPENDED') };
  const key = 'betslip/unansweredBets';
  storage.setItem(key, JSON.stringify([{ ...attempt, decision }]));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(getStatus()).toMatchObject({ type: 'Error', code: 'MARKET_SUSPENDED' });
  store.dispatch(betslipActions.resetPlacingBetStatus());
  globalThis.dispatchEvent(new StorageEvent('storage', { key, newValue: null, storageArea: localStorage }));
  hidden.store.dispatch(appStateActions.updateAppState('active'));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(hidden.getStatus()).toEqual({ type: 'NotPlacingBet' });
});

test('a tab that still waits when another one has told promises nothing of the same bet', async () => {
  const { storage, send, press, store, getStatus } = await open();
  send.mockReturnValue(new Promise(() => {}));
  playClock();
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  storage.setItem('betslip/unansweredBets', undefined);
  await vi.advanceTimersByTimeAsync(31_000);
  expect(getStatus()).toEqual({ type: 'NotPlacingBet' });
  expect([store.getState().betslip.unansweredBets, store.getState().alert.dialogQueue]).toEqual([{}, []]);
});

test('a tab whose request is turned away leaves the same bet to the tab that has sent it since', async () => {
  const { storage, send, press, getStatus } = await open();
  let turnAway = () => {};
  send.mockReturnValue(new Promise((_resolve, reject) => (turnAway = () => reject({ status: 403 }))));
  press();
  await expect.poll(() => send.mock.calls.length).toBe(1);
  const key = 'betslip/unansweredBets';
  const [attempt] = JSON.parse(storage.getItem(key) || '[]');
  storage.setItem(key, JSON.stringify([{ ...attempt, lastPressedAt: attempt.lastPressedAt + 1_000 }]));
  turnAway();
  await expect.poll(getStatus).toMatchObject({ type: 'Error' });
  expect(storage.getItem(key)).toContain(attempt.customerRef);
});

test('a refusal that comes after the customer has gone on is told at once, and the next press is for a new bet', async () => {
  playClock();
  const { send, press, getStatus, store } = await open();
  let answer = (_refusal: unknown) => {};
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  press();
  await vi.advanceTimersByTimeAsync(10 * 60_000);
  expect(Object.keys(store.getState().betslip.unansweredBets)).toHaveLength(1);
  answer(refusalFor('MARKET_SUSPENDED'));
  await vi.advanceTimersByTimeAsync(1_000);
  expect(getStatus()).toMatchObject({ type: 'Error', code: 'MARKET_SUSPENDED', about: expect.any(String) });
  store.dispatch(betslipActions.resetPlacingBetStatus());
  send.mockResolvedValue(success);
  press();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(getStatus().type).toBe('Success');
  expect(send.mock.lastCall?.[4]).not.toBe(send.mock.calls[0]?.[4]);
});

test.each([
  ['before that', ['first', 'second']],
  ['while the customer reads that', ['second', 'first']],
])('a bet whose repeat is refused, and that was taken %s, has its receipt', async (_when, order) => {
  playClock();
  const { send, press, getStatus, store } = await open();
  const answers: ((answer: unknown) => void)[] = [];
  send.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  press();
  await vi.advanceTimersByTimeAsync(40_000);
  press();
  await vi.advanceTimersByTimeAsync(1_000);
  for (const request of order) {
    if (request === 'first') answers[0]?.({ ...success, results: [{ betNo: 1, betReceiptId: 'O/1' }] });
    else answers.at(-1)?.(refusalFor('INSUFFICIENT_FUNDS'));
    await vi.advanceTimersByTimeAsync(2_000);
  }
  if (getStatus().type === 'Error') store.dispatch(betslipActions.resetPlacingBetStatus());
  await vi.advanceTimersByTimeAsync(1_000);
  expect(getStatus().type).toBe('Success');
});

test('what was refused in a tab that nobody looks at is a new bet in the other', async () => {
  const hidden = await open();
  const { send, press, listBets, getStatus } = await open({ storage: hidden.storage });
  hidden.send.mockResolvedValue(refusalFor('INSUFFICIENT_FUNDS'));
  hidden.press();
  hidden.store.dispatch(appStateActions.updateAppState('background'));
  await expect.poll(hidden.getStatus).toMatchObject({ type: 'Error' });
  // One that looks the same in the list was refused, too.
  const key = 'betslip/unansweredBets';
  const [refused] = JSON.parse(hidden.storage.getItem(key) || '[]');
  const wanted = { ...refused.bets.wanted, key: 'with a reward' };
  const similar = { ...refused, customerRef: 'similar', bets: { ...refused.bets, wanted } };
  hidden.storage.setItem(key, JSON.stringify([refused, similar]));
  send.mockReturnValue(new Promise(() => {}));
  listBets.mockResolvedValue([listBet()]);
  playClock();
  press();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(send.mock.calls[0]?.[4]).not.toBe(hidden.send.mock.calls[0]?.[4]);
  expect(getStatus()).toMatchObject({ type: 'Success' });
  // Should nobody look at that tab any more, "not placed" would be no news but a reason to bet once more.
  const attempts = JSON.parse(hidden.storage.getItem(key) || '[]');
  expect(attempts).toMatchObject([{ customerRef: 'similar' }, { customerRef: send.mock.calls[0]?.[4] }]);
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

  const restarted = await open({ storage, bets: [listBet()] });
  await expect.poll(restarted.getStatus).toMatchObject({ type: 'Success' });
  // A receipt that has only flashed up is news, too.
  const reopened = await open({ storage, bets: [listBet()] });
  await expect.poll(reopened.getStatus).toMatchObject({ type: 'Success' });
  await expect.poll(() => storage.getItem('betslip/unansweredBets'), { timeout: 3_000 }).toBe('');
});

test('a fee that no line has shown is not agreed: the press places nothing, the next one does', async () => {
  const { send, price, press, getStatus, store } = await open();
  const [combination] = priced.betCombinations ?? [];
  price.mockResolvedValue({ ...priced, betCombinations: [{ ...combination, betFee: { value: 0.5 } }] });
  press();
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code: 'UNSEEN_FEE' });
  expect(send).not.toHaveBeenCalled();
  store.dispatch(betslipActions.resetPlacingBetStatus());
  press();
  await expect.poll(() => send.mock.calls[0]?.[0]).toMatchObject([{ betFee: { value: 0.5 } }]);
});

test('without network nothing is sent, and the press says so', async () => {
  const { send, press, store, getStatus } = await open();
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onTestFinished(() => void vi.restoreAllMocks());
  press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.message).toContain('wasn’t sent');
  expect([send.mock.calls, getStatus()]).toEqual([[], { type: 'NotPlacingBet' }]);
});

test('who reads that a bet wasn’t sent hears after that what has become of the one before', async () => {
  playClock();
  const ui = [<PlaceBetOrchestration key="bets" />, <BetslipErrorHandler key="refusals" />];
  const { send, press, store } = await open({ ui: <>{ui}</> });
  let answer = (_refusal: unknown) => {};
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  press();
  await vi.advanceTimersByTimeAsync(60_000);
  await answerDialog(store, 'DIALOG_ID_BET_UNANSWERED', 'positive');
  const isOnline = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onTestFinished(() => void vi.restoreAllMocks());
  store.dispatch(writeWager('6'));
  press();
  await vi.advanceTimersByTimeAsync(0);
  await answerDialog(store, 'DIALOG_ID_FURTHER_BET', 'positive');
  const notSent = store.getState().alert.dialogQueue[0]!;
  expect(notSent.message).toContain('wasn’t sent');
  store.dispatch(alertActions.promoteToVisible(notSent));

  isOnline.mockReturnValue(true);
  answer(refusalFor('MARKET_SUSPENDED'));
  await vi.advanceTimersByTimeAsync(1_000);
  expect(store.getState().alert.dialogQueue).toMatchObject([{ message: expect.stringMatching(/^\$5 on /) }]);
});

test('without network nobody hears that a bet wasn’t sent which may be placed already', async () => {
  const { storage } = await leaveUnanswered();
  const { send, press, store } = await open({ storage });
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onTestFinished(() => void vi.restoreAllMocks());
  press();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('Still checking your bet');
  expect(send).not.toHaveBeenCalled();
});

test.each([
  ['without a log-in', { isLoggedIn: false }, ['login']],
  ['without enough money', { balance: 4.99 }, ['deposit']],
])('%s the bet waits, and the customer is led there', async (_name, customer, route) => {
  const { send, press, navigate, getStatus } = await open(customer);
  press();
  await expect.poll(() => navigate.mock.calls).toEqual([route]);
  expect(send).not.toHaveBeenCalled();
  expect(getStatus().type).toBe('NotPlacingBet');
});

function endSession({ store }: App) {
  store.dispatch(accountActions.logout());
  return Promise.reject({ status: 401 });
}

test.each([
  ['a refusal', async () => refusalFor('INSUFFICIENT_FUNDS'), 'INSUFFICIENT_FUNDS'],
  [
    'a refusal for a selection that it doesn’t name',
    async () => {
      const { results, ...refusal } = refusalFor('BET_PLACEMENT_RUNNER_FAILURE');
      return {
        ...refusal,
        results: results.map((bet) => ({ ...bet, runners: [{ failureCode: 'MARKET_SUSPENDED' }] })),
      };
    },
    'MARKET_SUSPENDED',
  ],
  ['an ended session', endSession, 'UNAUTHORIZED'],
  ['a refusal that makes no sense', async () => ({ success: false, results: [{ runners: [{}] }] }), 'GENERAL_FAILURE'],
])('%s is told by its reason', async (_name, answer, code) => {
  const app = await open();
  const { send, press, getStatus } = app;
  send.mockImplementation(() => answer(app));
  press();
  await expect.poll(getStatus).toMatchObject({ type: 'Error', code });
});
