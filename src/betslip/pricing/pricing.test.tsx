import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { appStateActions } from '#/navigation/model/appStateSlice';
import type { Reward } from '#/rewards/model/rewardKinds';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { renderInApp } from '#/testing/renderInApp';
import type { ImplyBetsAnswer } from '#/services/documents/implyBets';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { singleOf } from '../model/selectors/testBetslipState';
import { ImplyBetsOrchestration } from './ImplyBetsOrchestration';

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] }));
afterEach(() => void vi.useRealTimers());

const odds = (decimalOdds: number, americanOddsInt = 100) => ({
  trueOdds: { decimalOdds: { decimalOdds } },
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOddsInt },
});
const runner = { marketId: '42.1', selectionId: 7 };
const answer: ImplyBetsAnswer = {
  betCombinations: [{ betType: 'SINGLE', legCombinations: [{ runners: [runner] }], winAvgOdds: odds(3) }],
};
const suspension = { failureCode: 'MARKET_SUSPENDED', failedRunner: runner, suspended: true } as const;

const realTimeout = setTimeout;
/** Time goes by in steps, between which React draws. */
async function pass(durationInMs: number) {
  for (let passed = 0; passed < durationInMs; passed += 500) {
    await vi.advanceTimersByTimeAsync(Math.min(500, durationInMs - passed));
    await new Promise((resolve) => realTimeout(resolve, 5));
  }
}
const settle = () => pass(20);

async function open(betslip = INITIAL_BETSLIP_STATE) {
  const request = vi.fn(async (_scope?: string): Promise<ImplyBetsAnswer> => answer);
  const logDev = vi.fn();
  const getImplyBetsData = {
    fetch: (transform: (body: unknown, response: object) => unknown, _singles: unknown, ...details: unknown[]) => ({
      promise: request(...(details as [])).then((data) => transform({}, { data })),
      cancelToken: { cancel: vi.fn() },
    }),
  };
  const { store } = await renderInApp(<ImplyBetsOrchestration />, {
    state: { betslip },
    dependencies: {
      methods: { [HostType.SIB]: { getImplyBetsData } },
      featureFlags: createTestFlags({ [Flag.NOKK_USE_SIB_SUGGESTED_WEB]: true }),
      analytics: { logDev },
    },
  });
  const receivePrice = (decimalOdds: number, americanOddsInt?: number, runnerStatus = 'ACTIVE') => {
    const runners = [{ ...runner, runnerStatus, winRunnerOdds: odds(decimalOdds, americanOddsInt) }];
    const markets = { [runner.marketId]: { marketId: runner.marketId, marketStatus: 'OPEN', runners } };
    store.dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] } as never, true, ReceiveMarketSource.SMP));
  };
  const reasons = () => logDev.mock.calls.map(([, { reason }]) => reason);
  return { store, request, logDev, reasons, receivePrice };
}

test.each([
  ['a betslip whose odds are to be checked', { checkingOdds: true, pricedSelections: ['42.1-7'] }],
  ['a selection made', {}],
])('%s before the pricing has begun is priced as it begins', async (_case, betslip) => {
  const selections = { '42.1-7': singleOf('42.1-7') };
  const { store, request } = await open({ ...INITIAL_BETSLIP_STATE, selections, selectionCount: 1, ...betslip });
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
  expect(store.getState().betslip.checkingOdds).toBe(false);
});

test('the betslip is priced when its selections or their true odds change, and for each view by its own rules', async () => {
  const { store, request, logDev, reasons, receivePrice } = await open();
  await settle();
  expect(request).not.toHaveBeenCalled();

  receivePrice(2);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await settle();
  expect(store.getState().cache.runnerInfos['42.1-7']?.decimalDisplayOdds?.decimalOdds).toBe(3);
  expect(store.getState().betslip.requestingBetslipBets).toBe(false);

  receivePrice(2, 105);
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
  receivePrice(2.5);
  await settle();
  store.dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS));
  await settle();
  store.dispatch(betslipActions.updateMode(BetslipMode.ROUND_ROBIN));
  await settle();
  store.dispatch(betslipActions.updateMode(BetslipMode.TEASERS));
  await settle();

  expect(request.mock.calls).toEqual([
    [undefined, undefined],
    [undefined, undefined],
    [undefined, 'SUGGESTED'],
    ['MULTIPLES', undefined],
    ['TEASER', undefined],
  ]);
  expect(reasons()).toEqual([
    'Straights selections changed',
    'Straights true odds changed',
    'Straights betslip opened',
    'Round Robin betslip opened',
    'Teaser betslip opened',
  ]);
  expect(logDev).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ siteVersion: 'mobile' }));
});

test('a selection that can be bet on again is priced again, be it at its former odds; so are all at a login and with other rewards', async () => {
  const { store, request, receivePrice } = await open();
  receivePrice(2);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await settle();
  receivePrice(2, 100, 'SUSPENDED');
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
  receivePrice(2);
  await settle();
  expect(request).toHaveBeenCalledTimes(2);
  store.dispatch(accountActions.logout());
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await settle();
  expect(request).toHaveBeenCalledTimes(3);
  // Used on another device.
  store.dispatch(rewardsActions.setRewards({ rewardTokens: { 5: {} as Reward } }));
  store.dispatch(rewardsActions.setRewards({}));
  await settle();
  expect(request).toHaveBeenCalledTimes(4);
  // A part of it, of which the customer's own money would pay the rest, or one of several alike.
  for (const [numberOfTokens, balance] of [
    [2, 10],
    [2, 10],
    [2, 6],
    [1, 6],
  ] as const) {
    const bonusBet: Reward = { id: 5, type: 'BONUS_BET', numberOfTokens, balance };
    store.dispatch(rewardsActions.setRewards({ rewardTokens: { 5: bonusBet } }));
    await settle();
  }
  expect(request).toHaveBeenCalledTimes(7);
});

test('where a stopped selection can’t be taken out, the others are priced without it', async () => {
  const { store, request, receivePrice } = await open();
  receivePrice(2);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  for (const mode of [BetslipMode.ROUND_ROBIN, BetslipMode.TEASERS]) {
    store.dispatch(betslipActions.updateMode(mode));
    await settle();
    request.mockClear().mockResolvedValueOnce({ betFailures: [suspension] });
    receivePrice(2, 100, 'SUSPENDED');
    await settle();
    expect(request).toHaveBeenCalledTimes(1);
    receivePrice(2);
    await settle();
  }
});

test('a price from before a selection was suspended opens it no more', async () => {
  const { store, request, receivePrice } = await open();
  receivePrice(2);
  let answerLate = (_late: ImplyBetsAnswer) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  request.mockResolvedValueOnce({ betFailures: [suspension] });
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await settle();
  receivePrice(2, 100, 'SUSPENDED');
  answerLate(answer);
  await settle();
  expect(request).toHaveBeenCalledTimes(2);
  expect(store.getState().cache.runnerInfos['42.1-7']?.runnerStatus).toBe('SUSPENDED');
  expect(store.getState().betslip.requestingBetslipBets).toBe(false);
});

test('however fast prices move, each answer arrives, and one more is asked for all that has moved since', async () => {
  const { store, request, receivePrice } = await open();
  request.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(answer), 1_000)));
  const received = vi.fn();
  store.observe(betslipActions.implyBetsDataReceived.type).subscribe(received);
  receivePrice(2);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await pass(1_500);
  expect(received).toHaveBeenCalledTimes(1);

  for (let move = 1; move <= 20; move += 1) {
    receivePrice(2 + move / 100);
    await pass(250);
    // The last price stays on offer.
    expect(store.getState().betslip.requestingBetslipBets).toBe(false);
  }
  await pass(2_000);
  expect(received.mock.calls.length).toBeGreaterThan(5);
  expect(received.mock.calls.length).toBeLessThan(9);
  expect(request).toHaveBeenCalledTimes(received.mock.calls.length);

  // Bets on other selections can't wait.
  const calls = request.mock.calls.length;
  receivePrice(3);
  await settle();
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '42.2', selectionId: 8 }] }));
  await settle();
  expect(request).toHaveBeenCalledTimes(calls + 2);
  expect(store.getState().betslip.requestingBetslipBets).toBe(true);
});

test('a reward leaves the betslip when it ends', async () => {
  const { store, request, receivePrice } = await open();
  const expirationDate = new Date(Date.now() + 2_000).toISOString();
  const wallet = { walletId: '5', type: 'BONUS_CASH', redeemable: false, amount: 10, label: 'Bonus', expirationDate };
  const betCombinations = answer.betCombinations?.map((bet) => ({ ...bet, applicableWallets: ['5'] }));
  request.mockResolvedValueOnce({ betCombinations, wallets: [wallet] });
  const rewardIds = () => Object.keys(store.getState().betslip.selections['42.1-7']?.rewardData.rewards ?? {});
  receivePrice(2);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await settle();
  expect(rewardIds()).toEqual(['5']);
  await pass(4_000);
  expect(rewardIds()).toEqual([]);
  expect(request).toHaveBeenCalledTimes(2);
});

test('a pricing service that is down is asked again with longer and longer pauses, until it answers', async () => {
  const { store, request } = await open();
  request.mockRejectedValue(new Error('down'));
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await settle();
  expect(request).toHaveBeenCalledTimes(2);
  await pass(1_000);
  expect(request).toHaveBeenCalledTimes(3);
  await pass(1_500);
  expect(request).toHaveBeenCalledTimes(3);

  // Any other reason is served at once, in place of the request that waits.
  store.dispatch(betslipActions.forceCheckOddsStraights());
  await settle();
  expect(request).toHaveBeenCalledTimes(4);
  await pass(60_000);
  const callsInAMinute = request.mock.calls.length - 4;
  expect(callsInAMinute).toBeLessThan(6);
  const failures = request.mock.calls.length;
  for (const status of ['OFFLINE', 'ONLINE'] as const) store.dispatch(appStateActions.updateNetworkStatus(status));
  await settle();
  expect(request.mock.calls.length).toBeGreaterThan(failures);

  request.mockResolvedValue(answer);
  await pass(30_000);
  expect(store.getState().betslip.checkingOdds).toBe(false);
  const calls = request.mock.calls.length;
  await pass(60_000);
  expect(request).toHaveBeenCalledTimes(calls);

  request.mockRejectedValueOnce(new Error('once'));
  store.dispatch(betslipActions.retainSelections());
  await settle();
  expect(request).toHaveBeenCalledTimes(calls + 2);
});

test.each([
  ['used again', betslipActions.retainSelections()],
  ['chosen once more beside it', betslipActions.addToBetslip({ newSelections: [runner] })],
])('the selections of a receipt are priced anew when they are %s', async (_case, reuse) => {
  const { store, request } = await open();
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await settle();
  store.dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
  store.dispatch(reuse);
  await settle();
  expect(request).toHaveBeenCalledTimes(2);
});

test('an open view of teasers is priced again, too, and with the same pauses while it fails', async () => {
  const { store, request } = await open();
  const countTeasers = () => request.mock.calls.filter(([scope]) => scope === 'TEASER').length;
  // A busy machine draws late.
  const expectTeasers = (count: number) =>
    expect.poll(async () => settle().then(countTeasers), { timeout: 5_000, interval: 5 }).toBe(count);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  store.dispatch(betslipActions.updateMode(BetslipMode.TEASERS));
  await expectTeasers(1);
  store.dispatch(betslipActions.placeBetError({ code: 'RUNNER_SUSPENDED' }));
  await expectTeasers(2);
  // The game begins.
  const market = { marketId: runner.marketId, inPlay: true, runners: [] };
  store.dispatch(receiveMarkets({ markets: { [market.marketId]: market }, marketsIdsToRemove: [] }));
  await expectTeasers(3);

  request.mockImplementation(async (scope?: string) => {
    if (scope === 'TEASER') throw new Error('down');
    return answer;
  });
  store.dispatch(betslipActions.forceCheckOddsStraights());
  await expectTeasers(5);
  await pass(60_000);
  expect(countTeasers()).toBeGreaterThan(7);
  expect(countTeasers()).toBeLessThan(13);

  store.dispatch(betslipActions.updateMode(BetslipMode.CLOSED));
  await settle();
  const calls = request.mock.calls.length;
  await pass(60_000);
  expect(request).toHaveBeenCalledTimes(calls);
});
