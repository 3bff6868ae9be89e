/*
 * Drives the betslip store through select, price, wager and place, and checks after each placement
 * that the receipt and the wallet agree with what the selectors promised. The helpers share one
 * bench store and must run in that order: pricing needs the selections, and a wager needs the odds
 * that pricing brought. The bet definitions generator passed to place also decides which selectors
 * are read, so main, round robin and teaser bets go through the same checks. The last tests repeat
 * this path over many prices and over each kind of reward.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { type BetDefinitionsGenerator, main, roundRobin, teaser } from '#/betslip/placement/betDefinitions';
import { findInListedBets } from '#/betslip/placement/findInListedBets';
import { getBetslipDocument } from '#/betslip/model/document/getBetslipDocument';
import { createReceiptScreen } from '#/betslip/model/receipts/createReceiptScreen';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { Product } from '#/config/environment/product';
import { sibMethods } from '#/services/betting/sibMethods';
import { spbMethods } from '#/services/betting/spbMethods';
import { MY_BETS_PARAMS } from '#/services/documents/myBets';
import { contentMethods } from '#/services/content/contentMethods';
import { SCOPE } from '#/services/documents/implyBets';
import { receiveMarkets } from '#/store/content/contentActions';
import type { MarketRecord } from '#/store/content/contentRecords';
import { type BetInputField, type BetKey, BetStateId } from '#/store/maths/betInput';
import { dollarFormatter } from '#/store/maths/money';
import { getBetFromBetKey, getTrueDecimalOdds } from '#/betslip/model/selectors/betLookup';
import { calculateTotalFees } from '#/betslip/model/selectors/betslipTotals';
import type { ValidBetsSelector } from '#/betslip/model/selectors/createMoneySelectors';
import { getValidBets } from '#/betslip/model/selectors/mainBets';
import * as mainView from '#/betslip/model/selectors/mainSelectors';
import * as roundRobinView from '#/betslip/model/selectors/roundRobinSelectors';
import * as teaserView from '#/betslip/model/selectors/teaserSelectors';
import { accountApiMethods } from '#/services/account/accountApiMethods';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

// The betslip from the first selection to the placed bet, against the pricing and placement services.

let bench: ServiceBench;
let customers = 0;
beforeAll(async () => {
  bench = await startServiceBench({ [Flag.VESKO_ENABLE_ADAPTIVE_TOKEN]: true, [Multivariant.FEZZA_SWEEP]: {} }, 'IL');
});
afterAll(() => bench.close());
beforeEach(async () => {
  customers += 1;
  await bench.logIn(`bet${customers}@example.com`);
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  // The store is shared by all tests here, so selections and wagers of the test before must go.
  // The new login above does the same for balance, rewards and listed bets.
  bench.store.dispatch(betslipActions.clearBetslip());
});

/**
 * A function and not a constant, because each dispatch can replace the state and a kept betslip
 * would be out of date.
 */
const getBetslip = () => bench.store.getState().betslip;

/** Puts the first selection of each of these football markets on the betslip. */
async function select(pick: (markets: MarketRecord[]) => (MarketRecord | undefined)[]) {
  const markets = await bench.getMarkets();
  // The markets enter the store before any selection does, since a selection carries just a market
  // id and a selection id.
  bench.store.dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }));
  // A pick may contain undefined where no market was found. Such entries, and markets without
  // runners, are left out, so fewer selections than expected can reach the betslip.
  const newSelections = pick(Object.values(markets)).flatMap((market) => {
    const runner = market?.runners?.[0];
    return market && runner ? [{ marketId: market.marketId, selectionId: runner.selectionId }] : [];
  });
  bench.store.dispatch(betslipActions.addToBetslip({ newSelections }));
}

/**
 * Sends all current selections, whatever the scope. Without a scope it fetches the general prices;
 * MULTIPLES and TEASER are requested after that for round robins and teasers. The scope goes into
 * the action too, so the reducer can tell which answer it has received.
 */
async function price(scope?: SCOPE) {
  const singles = Object.values(getBetslip().selections);
  const document = await sibMethods(bench.api).getImplyBetsData.fetch(
    (body, response) => getBetslipDocument(body, response, bench.store.getState()),
    singles,
    scope,
  ).promise;
  bench.store.dispatch(betslipActions.implyBetsDataReceived({ ...document, scope }));
}

function wager(betKey: BetKey, text: string, inputField: BetInputField = 'WAGER') {
  // The odds are looked up when the amount is entered, so the bet must be priced, and a teaser's
  // offer chosen, before this call.
  const decimalOdds = getTrueDecimalOdds(bench.store.getState(), betKey);
  bench.store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField, text, decimalOdds }));
}

/**
 * The main, round robin and teaser modules export these three selectors under the same names.
 * Their selectors for valid bets are named differently, so that one is added by hand below.
 */
interface View extends Pick<
  typeof mainView,
  'getTotalWagerAmount' | 'getFormattedTotalToWin' | 'getUsedBonusBetAmount'
> {
  getValidBets: ValidBetsSelector;
}
const ofMainView: View = { ...mainView, getValidBets };
/**
 * Keyed by the generator function itself. A generator without an entry is read through the main
 * view, so a new kind of bet with its own selectors needs a line here.
 */
const views = new Map<BetDefinitionsGenerator, View>([
  [roundRobin, { ...roundRobinView, getValidBets: roundRobinView.getValidRoundRobinBets }],
  [teaser, { ...teaserView, getValidBets: teaserView.getValidTeaserBets }],
]);

/** What the place-bet button of the view promises, and what the bets will cost. */
function readPromise(generate: BetDefinitionsGenerator) {
  const view = views.get(generate) ?? ofMainView;
  const state = bench.store.getState();
  const wager = view.getTotalWagerAmount(state);
  const fees = calculateTotalFees(view.getValidBets(state.betslip, state.cache.runnerInfos));
  // Wagers of $5 and $10 with fees of $1 in total make a charge of $16. A bonus bet lowers the
  // charge but not the total wager shown on the receipt.
  const charge = wager + fees - view.getUsedBonusBetAmount(state);
  return {
    charge,
    amounts: {
      totalWager: dollarFormatter(wager),
      totalChargeIncludingFee: fees > 0 ? dollarFormatter(charge) : undefined,
      potentialWinnings: `$${view.getFormattedTotalToWin(state)}`,
    },
  };
}

async function getBalance() {
  const { wallets } = await accountApiMethods(bench.api).getWallets.fetch().promise;
  return wallets.coreAccountWallets.SPORTSBOOK_PLAYABLE?.balance ?? 0;
}

/** The receipt says what the button has said, and the balance follows to the cent. */
async function place(generate: BetDefinitionsGenerator) {
  const { betDefinitions, isIncomplete } = generate(bench.store.getState());
  expect(isIncomplete).toBe(false);
  // The promise and the balance are both taken before the bet is sent, because placement changes
  // the account they are compared with.
  const { charge, amounts } = readPromise(generate);
  const balance = await getBalance();
  const { results } = await spbMethods(bench.api).placeBet.fetch(
    betDefinitions,
    false,
    false,
    {},
    crypto.randomUUID(),
    {},
  ).promise;
  const receipt = createReceiptScreen(results, betDefinitions, 'AMERICAN_ODDS');
  expect(receipt).toMatchObject(amounts);
  expect(balance - (await getBalance())).toBeCloseTo(charge, 6);
  // Should the answer get lost, the list of bets makes the same receipt.
  const { getMyBets } = contentMethods(bench.api);
  const newestFirst = { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE };
  // Asks for as many bets as were just placed, newest first, so a parlay placed along with a
  // single is listed too.
  const { bets } = await getMyBets.fetch('key', false, 1, results.length, undefined, [], newestFirst).promise;
  const listed = findInListedBets(betDefinitions, bets)?.results ?? [];
  // Stricter than the checks above: the whole receipt has to match, not just the three amounts.
  expect(createReceiptScreen(listed, betDefinitions, 'AMERICAN_ODDS')).toEqual(receipt);
  return { codes: results.map(({ resultCode }) => resultCode), receipt };
}

/**
 * Returns a function that fits the pick parameter of select. It keeps the order of the markets and
 * gives fewer than count when there are not enough.
 */
const ofType = (marketType: string, count: number) => (markets: MarketRecord[]) =>
  markets.filter((market) => market.marketType === marketType).slice(0, count);

/** Only games to come, which stand last, can be teased. */
const teasable = (markets: MarketRecord[]) => ofType('SPREAD', 9)(markets).slice(-3);

test('a fee that the customer has not agreed to is not taken', async () => {
  await select(ofType('MONEY_LINE', 1));
  await price();
  wager({ id: BetStateId.SINGLE, marketSelectionId: Object.keys(getBetslip().selections)[0] ?? '' }, '5');
  // Removes the fee from otherwise valid bets. The request is sent directly, since place expects a
  // matching receipt and a changed balance, and this bet must be refused.
  const bets = main(bench.store.getState()).betDefinitions.map(({ betFee: _fee, ...bet }) => bet);
  const { results } = await spbMethods(bench.api).placeBet.fetch(bets, false, false, {}, crypto.randomUUID(), {})
    .promise;
  expect(results).toMatchObject([{ resultCode: 'REQUESTED_FEE_NOT_AVAILABLE' }]);
});

test('singles and their parlay are priced, wagered and placed together; a new price keeps the wagers', async () => {
  await select(ofType('MONEY_LINE', 2));
  await price();
  expect(getBetslip()).toMatchObject({ currentBetType: 'PARLAY', roundRobin: { isEligible: false } });
  const [first = ''] = Object.keys(getBetslip().selections);
  wager({ id: BetStateId.SINGLE, marketSelectionId: first }, '5');
  wager({ id: BetStateId.PARLAY }, '10');
  // Prices a second time with the wagers already entered. The $15.00 on the receipt shows that
  // both the 5 and the 10 are still there.
  await price();
  expect(await place(main)).toMatchObject({
    codes: ['SUCCESS', 'SUCCESS'],
    receipt: { type: 'List', content: 'mixed', totalWager: '$15.00', totalChargeIncludingFee: '$16.00' },
  });
});

test('selections of one event are one bet, and with another event a bigger one that drops the old wager', async () => {
  const pick = (markets: MarketRecord[]) => {
    const [moneyLine, other] = ofType('MONEY_LINE', 2)(markets);
    const total = markets.find(({ marketType, eventId }) => marketType === 'TOTAL' && eventId === moneyLine?.eventId);
    // The order counts: the first step takes the first two, which belong to one event, and the
    // third brings in another event.
    return [moneyLine, total, other];
  };
  await select((markets) => pick(markets).slice(0, 2));
  await price();
  const [eventId = ''] = Object.keys(getBetslip().sameGameParlay);
  expect(getBetslip()).toMatchObject({
    currentBetType: 'SGP',
    parlay: {},
    sameGameParlay: { [eventId]: { type: 'BETTABLE' } },
  });
  wager({ id: BetStateId.SAME_GAME, eventId }, '5');
  expect(main(bench.store.getState()).betDefinitions).toHaveLength(1);

  // Names the first two markets again along with the new one. The expected result, one same game
  // parlay and one selection, shows that the repeated ones are neither doubled nor removed.
  await select(pick);
  await price();
  expect(getBetslip()).toMatchObject({
    currentBetType: 'SGP_PLUS',
    sameGameMultiples: { selections: 1, sameGameParlays: 1 },
  });
  // The wager of 5 belonged to the same game parlay alone. Now that this is part of a bigger bet,
  // nothing is left to place until the new bet gets its own wager.
  expect(main(bench.store.getState()).betDefinitions).toEqual([]);
  wager({ id: BetStateId.SAME_GAME_MULTIPLE }, '5');
  expect(await place(main)).toMatchObject({ codes: ['SUCCESS'], receipt: { content: 'sgmMultiples' } });
});

test('round robins and teasers have wagers of their own', async () => {
  // Of the first nine spreads at most, the last three are kept. Three selections are also what the
  // round robin and the three teaser legs below rely on.
  await select(teasable);
  await price();
  expect(getBetslip()).toMatchObject({ roundRobin: { isEligible: true }, teaser: { isEligible: true } });
  await price(SCOPE.MULTIPLES);
  // Three selections make three doubles (1-2, 1-3 and 2-3), so $2 on each is $6.00 in total,
  // though the service answers with a single result.
  wager({ id: BetStateId.ROUND_ROBIN, betType: 'DOUBLE' }, '2');
  expect(await place(roundRobin)).toMatchObject({
    codes: ['SUCCESS'],
    receipt: { content: 'roundRobin', totalWager: '$6.00' },
  });

  await price(SCOPE.TEASER);
  const [group] = Object.values(getBetslip().teaser.bets);
  expect(group).toMatchObject({ displayLegs: [{}, {}, {}], teaserBet: { chosenOffer: { offset: 6 } } });
  const groupId = group?.groupId ?? 0;
  const chosenOffer = group?.teaserBet?.bet.offers?.[1];
  if (!chosenOffer) throw new Error('There is no second spread.');
  // The other offer is chosen before the wager, because wager reads the odds of the bet as it
  // stands at that moment.
  bench.store.dispatch(betslipActions.changeTeaserChosenOffset({ groupId, chosenOffer }));
  wager({ id: BetStateId.TEASER, groupId }, '100');
  expect(await place(teaser)).toMatchObject({ codes: ['SUCCESS'], receipt: { content: 'singleTeaser' } });
  // The round robin and teaser wagers are still separate from the main view, which finds no bet of
  // its own to place.
  expect(main(bench.store.getState()).betDefinitions).toEqual([]);
});

test('every price pays to the cent what the betslip has promised', async () => {
  const amounts = ['0.50', '1.10', '2.55', '3.33', '0.75', '1.15'];
  // Goes through the first 40 markets in 20 pairs, clearing the betslip each time so that one
  // pair's wagers don't join the next.
  for (let first = 0; first < 40; first += 2) {
    bench.store.dispatch(betslipActions.clearBetslip());
    await select((markets) => markets.slice(first, first + 2));
    await price();
    const { selections, parlay } = getBetslip();
    const singles = Object.keys(selections).map((marketSelectionId) => ({ id: BetStateId.SINGLE, marketSelectionId }));
    // Not every pair can be combined, so the parlay is included only when pricing gave it odds.
    const betKeys: BetKey[] = parlay.betWithOdds ? [...singles, { id: BetStateId.PARLAY }] : singles;
    for (const [index, betKey] of betKeys.entries()) {
      // The amounts rotate with the pair. For first = 4 the first single wagers 0.75, the second
      // is entered as 1.15 to win, and the parlay takes index 6 % 6 = 0, so 0.50. The TO_WIN entry
      // also tests a wager worked out backwards from the winnings.
      wager(betKey, amounts[(first + index) % amounts.length] ?? '', index === 1 ? 'TO_WIN' : 'WAGER');
    }
    await place(main);
  }
});

/** What a bet can have. The first bonus bet leaves something to pay, the second has something left. */
const gifts = [
  { kind: 'BONUS_BET', amount: 10 },
  { kind: 'BONUS_BET', amount: 20 },
  { kind: 'PROFIT_BOOST', percent: 33 },
  { kind: 'LIVE_PROFIT_BOOST', percent: 25 },
  { kind: 'BOOST_BUILDER' },
  { kind: 'EARLY_WIN', lead: 7 },
  { kind: 'NO_SWEAT', amount: 20 },
  { kind: 'ADAPTIVE', amount: 20 },
  { kind: 'SWEEPSTAKE' },
];
/**
 * BONUS_BET stands here twice because gifts holds two of them, and the final comparison counts
 * duplicates.
 */
const forAnyBet = ['BONUS_BET', 'BONUS_BET', 'PROFIT_BOOST', 'NO_SWEAT', 'ADAPTIVE'];

const sameGame = (markets: MarketRecord[]) => {
  const [moneyLine] = ofType('MONEY_LINE', 1)(markets);
  return [
    moneyLine,
    markets.find(({ marketType, eventId }) => marketType === 'TOTAL' && eventId === moneyLine?.eventId),
  ];
};
/**
 * These are functions because the ids are not known when the table of cases is built. They are
 * called after pricing, and the teaser groups come with the TEASER prices.
 */
const firstSingle = () => ({ id: BetStateId.SINGLE, marketSelectionId: Object.keys(getBetslip().selections)[0] ?? '' });
const firstSameGame = () => ({ id: BetStateId.SAME_GAME, eventId: Object.keys(getBetslip().sameGameParlay)[0] ?? '' });
const firstTeaser = () => ({
  id: BetStateId.TEASER,
  groupId: Object.values(getBetslip().teaser.bets)[0]?.groupId ?? 0,
});

// Each row holds a name, the markets to pick, how to find the bet, the kinds of reward it must
// accept, and an extra scope to price. An empty list of kinds, as for the round robin, means that
// no gift may be offered on that bet.
test.each<[string, (markets: MarketRecord[]) => (MarketRecord | undefined)[], () => BetKey, string[], SCOPE?]>([
  ['single', ofType('MONEY_LINE', 1), firstSingle, [...forAnyBet, 'LIVE_PROFIT_BOOST', 'SWEEPSTAKE']],
  [
    'single on a game to come',
    (markets) => ofType('MONEY_LINE', 9)(markets).slice(-1),
    firstSingle,
    [...forAnyBet, 'EARLY_WIN', 'SWEEPSTAKE'],
  ],
  ['parlay', ofType('MONEY_LINE', 3), () => ({ id: BetStateId.PARLAY }), [...forAnyBet, 'BOOST_BUILDER', 'EARLY_WIN']],
  ['same game parlay', sameGame, firstSameGame, [...forAnyBet, 'LIVE_PROFIT_BOOST', 'BOOST_BUILDER']],
  [
    'same game parlay with another game',
    (markets) => [...sameGame(markets), ofType('MONEY_LINE', 2)(markets)[1]],
    () => ({ id: BetStateId.SAME_GAME_MULTIPLE }),
    [...forAnyBet, 'BOOST_BUILDER', 'EARLY_WIN'],
  ],
  [
    'round robin',
    ofType('MONEY_LINE', 3),
    () => ({ id: BetStateId.ROUND_ROBIN, betType: 'DOUBLE' }),
    [],
    SCOPE.MULTIPLES,
  ],
  ['teaser', teasable, firstTeaser, ['BONUS_BET', 'BONUS_BET', 'ADAPTIVE'], SCOPE.TEASER],
])('each reward on a %s costs and wins what the betslip has promised', async (_name, pick, findKey, kinds, scope) => {
  const used: string[] = [];
  for (const gift of gifts) {
    bench.store.dispatch(betslipActions.clearBetslip());
    // The gift comes before pricing, since the rewards are read from the data of the priced bet.
    await bench.giveReward(gift);
    await select(pick);
    await price();
    if (scope) await price(scope);
    const betKey = findKey();
    const { rewards = {} } = getBetFromBetKey(betKey)(bench.store.getState())?.rewardData ?? {};
    // If the bet offers several rewards of this kind, the last one is used.
    const reward = Object.values(rewards).findLast(({ type }) => type === gift.kind);
    // A missing reward is no failure yet. The comparison at the end decides whether this bet
    // should have had it.
    if (!reward) continue;
    // An early win applies to one leg, so the last eligible runner is passed along. Other rewards
    // need no leg.
    const leg = reward.type === 'EARLY_WIN' ? reward.eligibleRunners?.at(-1) : undefined;
    bench.store.dispatch(betslipActions.toggleReward({ betKey, rewardId: String(reward.id), selectedLeg: leg }));
    // With the bonus bet of 10 this leaves 2.55 to pay before any fee, and with the one of 20 it
    // leaves 7.45 of the bonus unused.
    wager(betKey, '12.55');
    // The round robin row expects no rewards and so never gets here, which is why two generators
    // are enough.
    await place(scope === SCOPE.TEASER ? teaser : main);
    used.push(gift.kind);
  }
  // Sorted on both sides, so the order of the gifts doesn't matter, but a reward that is missing
  // or offered unexpectedly fails the test.
  expect(used.toSorted()).toEqual(kinds.toSorted());
});
