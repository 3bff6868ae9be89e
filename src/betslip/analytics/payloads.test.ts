/*
 * Checks the texts and labels that analytics payloads are built from, and then the thunks that log
 * placed bets and added selections. Before each test a new store gets a small set of content, and
 * the expected values lean on its ids: markets 1.1 and 1.2 belong to event 7, market 1.3 to event
 * 8. Labels of placed bets are tested on bare results, without that content. The thunk tests read
 * the calls of a shared log mock by position, so the order of logging is part of what they check.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import { goTo } from '#/testing/goTo';
import { eventContentReceived } from '#/store/content/contentActions';
import { createAppStore } from '#/app/store/createAppStore';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { RootState } from '#/store/storeTypes';
import { getPageNameAndLastLevelPath } from '#/markets/selections/analytics/getPageNameAndLastLevelPath';
import { logAddToBetslipSuccessThunk } from '#/markets/selections/analytics/logAddToBetslipSuccessThunk';
import { makeDeepLinkInfo } from '#/markets/selections/analytics/selectionSource';
import { betslipActions } from '../model/betslipSlice';
import { getBetTypeFromResult, getBonusBetState, getProfitBoostState } from './placedBetLabels';
import { logBetPlacementSuccessThunk, toBetPlacementSuccessThunkPayload } from './placementSuccess';
import { getTokenDetails } from './rewardDetails';
import { getReward, getSelectionBetType } from './selectionDetails';

const runner = { marketId: '1.1', selectionId: 1 };
/**
 * Shared by all tests and cleared before each, as the thunk tests count its calls from 0. It
 * doesn't resolve payload functions.
 */
const log = vi.fn();
let store: Dependencies['store'];

beforeEach(() => {
  log.mockClear();
  const dependencies = { storage: createTestStorage(), analytics: { log } } as unknown as Dependencies;
  store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  // Markets differ in their id and event alone, because the event is what decides between the
  // kinds of parlay.
  const market = (marketId: string, eventId: number) => ({ marketId, eventId, marketName: 'Moneyline', inPlay: false });
  store.dispatch(
    eventContentReceived()({
      markets: { '1.1': market('1.1', 7), '1.2': market('1.2', 7), '1.3': market('1.3', 8) },
      events: { 7: { eventId: 7, name: 'Home v Away' }, 8: { eventId: 8, name: 'Other v Game' } },
      promotions: { 5: { title: 'Big Game Boost' } },
      links: { 6: { linkIdentifier: { options: { title: 'NFL Futures' } } } },
    } as never),
  );
});

/**
 * Joins the page name and the last path level with a comma, in the order in which the function
 * returns them.
 */
const atRoute = (name: string, path: string) => {
  goTo(name, {}, { path });
  return Object.values(getPageNameAndLastLevelPath()).join();
};
test('a page goes by its kind; others by the last level of their path', () => {
  // Neither the closing slash nor the query counts as a level, so nfl is the last one.
  expect(atRoute(RouteNames.COMPETITION, '/football/nfl/?tab=futures')).toBe('competition,nfl');
  expect(atRoute(RouteNames.PROMOTIONS, '/promotions')).toBe('promotions,promotions');
  expect(atRoute(RouteNames.ZIB_AI, '/zib-ai')).toBe('zib_ai,zib_ai');
});

test('the events of its selections tell the type of a bet', () => {
  const typeOf = (...marketIds: string[]) =>
    getSelectionBetType(
      marketIds.map((marketId) => ({ marketId, selectionId: 1 })),
      store.getState(),
    );
  // By event the four cases are 7; 7 and 8; 7 and 7; 7, 7 and 8. Parlay legs on separate events
  // make a normal parlay, all on one event a single game parlay, and a mix of both the plus kind.
  expect(typeOf('1.1')).toBe('single');
  expect(typeOf('1.1', '1.3')).toBe('normal_parlay');
  expect(typeOf('1.1', '1.2')).toBe('single_game_parlay');
  expect(typeOf('1.1', '1.2', '1.3')).toBe('sgp_parlay_plus');
  // No reward was put in this store, and the answer is then an empty object, which can be spread
  // into a payload.
  expect(getReward(store.getState(), '1.1', 1, 'single_game_parlay')).toEqual({});
});

// Titles are looked up in the content by id, and their spaces become underscores. Promotion 9
// isn't in the content, so its row gives no text at all, even though link 6 exists.
test.each([
  [{ kind: 'PROMO', promoId: 5, linkId: 6 }, 'promo:Big_Game_Boost:5:6'],
  [{ kind: 'PROMO', promoId: 9, linkId: 6 }, ''],
  [{ kind: 'QUICKLINK', linkId: 6 }, 'quicklink:NFL_Futures:6'],
  [{ kind: 'DEEPLINK', shareBetId: 'abc' }, 'external_social_share_abc'],
  [{ kind: 'DEEPLINK' }, 'external'],
  [{ kind: 'EXPLORE', info: 'as given' }, 'as given'],
  [{ kind: 'REWARD' }, ''],
])('a selection from %j is described as "%s"', (source, text) => {
  expect(makeDeepLinkInfo(store.getState(), runner, source)).toBe(text);
});

/**
 * The fields that the rows don't vary.
 */
const base = { numberOfTokens: 1 };
// Numbers become text in the details: id 123 turns into '123' and a generosity of 30 into '30pc'.
// An adaptive reward goes by the title of its group and has no amount.
test.each<[Reward, object]>([
  [
    { ...base, id: 123, type: 'PROFIT_BOOST', generosity: 30 },
    {
      rewardId: '123',
      rewardType: 'PROFIT_BOOST',
      rewardAmount: '30pc',
      tokenized: 'true',
      rewardLevel: 'competition',
    },
  ],
  [
    { ...base, id: 4, type: 'BONUS_BET', balance: 25 },
    { rewardAmount: '25', rewardLevel: 'generic' },
  ],
  [
    { ...base, id: 5, type: 'ADAPTIVE', content: { group: { title: 'Stack' } } },
    { rewardType: 'Stack', rewardAmount: '' },
  ],
])('the reward of a bet: %j', (reward, details) => {
  // The available kinds are named from the lists that aren't empty: profitBoosts is, so it is
  // missing from the text. No sweat comes before bonus bet, whatever the order of the keys here.
  const rewardData = { rewards: { chosen: reward }, bonusBets: ['4'], noSweatTokens: ['6'], profitBoosts: [] };
  // Reward 123 stands under both competitions and markets, and the competition wins. Rewards 4 and
  // 5 stand under neither, which makes the level of 4 generic.
  const restrictions = { competitions: { 1: [123] }, markets: { 1: [123] } };
  const rewardsAvailable = 'NO_SWEAT:BONUS_BET';
  // Without a selected reward, the details say just what could have been used.
  expect(getTokenDetails({ rewardData }, restrictions)).toEqual({ rewardsAvailable });
  expect(getTokenDetails({ rewardData: { ...rewardData, selectedReward: 'chosen' } }, restrictions)).toMatchObject({
    ...details,
    rewardsAvailable,
  });
});

const leg = { leg: {} };
// Modifiers tell a teaser and the two same-game kinds from a normal parlay with as many legs. A
// round robin shows by its lines: three legs in 4 lines, against 1 line for a parlay. Mind the
// spelling: the same-game and normal parlays have spaces here, where getSelectionBetType writes
// underscores.
test.each([
  ['single', { legs: [leg], numLines: 1 }],
  ['teaser', { legs: [leg, leg], numLines: 1, betModifiers: ['TEASER'] }],
  ['round_robin', { legs: [leg, leg, leg], numLines: 4 }],
  ['single game parlay', { legs: [leg, leg], numLines: 1, betModifiers: ['SGM'] }],
  ['sgp parlay plus', { legs: [leg, leg, leg], numLines: 1, betModifiers: ['SGM_MULTIPLES'] }],
  ['normal parlay', { legs: [leg, leg], numLines: 1 }],
])('a placed %s', (betType, result) => {
  expect(getBetTypeFromResult(result)).toBe(betType);
});

test('what a placed bet took of the bonus bets and boosts that the customer had', () => {
  // Builds just the two parts of the state that the labels read: the wallets and the number of
  // boost tokens.
  const inState = (redeemable: boolean, numberOfRewardTokens: number) =>
    ({
      betslip: { wallets: { 1: { redeemable } } },
      rewards: { rewardTypes: { PROFIT_BOOST: { numberOfRewardTokens } } },
    }) as unknown as RootState;
  const bonusBet = { type: 'BONUS_CASH', nonRedeemableAmount: 5 };
  const deposits = { type: 'DEPOSITS' };
  const bonusState = (redeemable: boolean, ...wallets: (typeof bonusBet | typeof deposits)[]) =>
    getBonusBetState({ placeBetResult: { wallets }, state: inState(redeemable, 0) });
  // A redeemable wallet means that there was no bonus bet to use, and this is decided before
  // looking at what the placed bet was paid with.
  expect(bonusState(true, bonusBet)).toBe('free_bet_not_available');
  expect(bonusState(false, deposits)).toBe('free_bet_available_not_applied');
  expect(bonusState(false, bonusBet)).toBe('free_bet_available_applied_full');
  // Any other wallet beside the bonus one makes the use partial. On the next line that holds for
  // bonus cash without a nonRedeemableAmount too.
  expect(bonusState(false, bonusBet, deposits)).toBe('free_bet_available_applied_partial');
  expect(bonusState(false, bonusBet, { type: 'BONUS_CASH' })).toBe('free_bet_available_applied_partial');

  const boostState = (tokens: number, ...betModifiers: string[]) =>
    getProfitBoostState({ placeBetResult: { betModifiers }, state: inState(true, tokens) });
  // Without tokens a boost isn't available; with 2 of them the modifier of the placed bet decides
  // whether it was applied.
  expect(boostState(0)).toBe('profit_boost_not_available');
  expect(boostState(2)).toBe('profit_boost_not_applied');
  expect(boostState(2, 'PRICE_BOOST')).toBe('profit_boost_applied');
});

test('placed bets are logged with where their selections came from and how they were paid', async () => {
  // The source and the saved bet are recorded when a selection is added and not in the placement
  // result, so the selection has to be in the betslip before the bets are logged.
  store.dispatch(
    betslipActions.addToBetslip({ newSelections: [{ ...runner, analyticsModule: 'coupon', savedBetKey: 'saved' }] }),
  );
  // The first bet is paid with a bonus bet token. The second has 4 lines, no betId and bonus funds
  // as its reward.
  const results = [
    {
      betId: 987,
      totalStake: 10,
      totalPotentialWin: 20,
      runners: [{ runner }],
      rewardUsed: { type: 'BONUS_BET', balance: 10 },
    },
    {
      numLines: 4,
      totalStake: 10,
      totalPotentialWin: 50,
      runners: [{ runner }],
      wallets: [{ type: 'BONUS_CASH', nonRedeemableAmount: 0 }],
      rewardUsed: { type: 'BONUS_FUNDS' },
    },
  ];
  const bets = toBetPlacementSuccessThunkPayload(results as never);
  // Bonus funds are told by their utilization and not as a reward type, so the second bet has
  // 'full' and no rewardTypeUsed. A number as betId becomes text; a missing one stays undefined.
  expect(bets).toMatchObject([
    { betId: '987', bonusFundsUtilization: 'none', rewardTypeUsed: 'BONUS_BET', selections: [runner] },
    { betId: undefined, bonusFundsUtilization: 'full', rewardTypeUsed: undefined, selections: [runner] },
  ]);

  await store.dispatch(logBetPlacementSuccessThunk({ bets, betPlacedModule: 'betslip', customerRef: 'ref' }));
  // The bonus bet event directly follows its own bet, and the betslip as a whole comes last. The
  // second bet is therefore call 2.
  expect(log.mock.calls.map(([eventName]) => eventName)).toEqual([
    'Bet Success',
    'Bonus Bet Used',
    'Bet Success',
    'Betslip Success',
  ]);
  // The source is the coupon, where the selection was added, although the bet was placed from the
  // betslip. The odds aren't plain return over stake, which would give 20 / 10 = 2 for the bet and
  // 70 / 20 = 3.5 for the betslip.
  expect(log.mock.calls[0]?.[1]).toMatchObject({
    eventName: ['Home v Away'],
    selectionSource: ['coupon'],
    betSettings: [{ savedBet: 'true', rewardsAvailable: '' }],
    customerRef: 'ref',
    betOdds: 3,
    betslipOdds: 4,
  });
  // The reward of a single or parlay isn't the round robin's.
  expect(log.mock.calls[2]?.[1]).toMatchObject({
    betSettings: [expect.not.objectContaining({ rewardsAvailable: '' })],
  });
});

test('an add is logged by selection, with what the content says about each', async () => {
  await store.dispatch(logAddToBetslipSuccessThunk({ selections: [runner], analyticsModule: 'coupon' }));
  const [eventName, payload] = log.mock.calls[0] ?? [];
  expect(eventName).toBe('Add Selection To Betslip');
  // This payload is a function, unlike those of the placed bets above, and needs no container to
  // be called. The event id is text here, though the content holds the number 7.
  expect(payload()).toMatchObject({ eventId: '7', marketName: 'Moneyline', externalMarketId: '1.1', module: 'coupon' });
});
