/*
 * Drives the betting services against a bench that a test can steer: it holds markets, wallets and
 * a clock that can be moved. The usual path is findSelections for runners, price for bet
 * combinations, define to shape one of them as a placement, and place to send it. Afterwards
 * listBets and readBalance show what was kept of the bet and what it cost. One bench is started
 * for all the tests, so whatever a test does to it is there for the tests after it. Money and bet
 * lists stay apart because a new customer is logged in before each test, which the exact balances
 * rely on.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import { sibMethods } from '#/services/betting/sibMethods';
import { spbMethods } from '#/services/betting/spbMethods';
import { dqnMethods } from '#/services/cashOut/dqnMethods';
import { scoMethods } from '#/services/cashOut/scoMethods';
import { contentMethods } from '#/services/content/contentMethods';
import { type BetCombination, type ImplyBetsAnswer, SCOPE } from '#/services/documents/implyBets';
import { requestsTo } from '#/services/http/requests';
import { savedBetMethods } from '#/services/savedBets/savedBetMethods';
import { sharedBetsMethods } from '#/services/sharedBets/sharedBetsMethods';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
/**
 * Never set back, so a later test can't meet the bets or the spent money of an earlier one: the
 * third test runs as customer 3 and starts from 1,000 again.
 */
let customers = 0;
beforeAll(async () => {
  bench = await startServiceBench({ PERIMETER_X: true });
});
afterAll(() => bench.close());
/** Each test has a customer of its own with 1,000 dollars, in a verified place. */
beforeEach(async () => {
  customers += 1;
  await bench.logIn(`ann${customers}@example.com`);
  // Placing needs this. The test of refused bets clears the session and gets GEOLOCATION_FAILURE
  // in return.
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
});

interface Selection {
  marketId: string;
  selectionId: number;
}

/** The first selection of each football market of this type; every market is of another event. */
async function findSelections(marketType: string): Promise<(Selection & { eventId: number; otherId: number })[]> {
  // The order of the markets is kept, so callers take games from the front or the end of the list
  // with slice.
  return Object.values(await bench.getMarkets())
    .filter((market) => market.marketType === marketType)
    .map(({ marketId, eventId = 0, runners = [] }) => {
      // A runner that is lacking gives 0. The second runner, otherId, is the opposite pick of the
      // same market, from which a pair that can't win together is made.
      const [selectionId = 0, otherId = 0] = runners.map((runner) => runner.selectionId);
      return { marketId, eventId, selectionId, otherId };
    });
}

/**
 * Each selection goes out as an entry with a single leg, and how they combine is left to the
 * service. The first argument picks the data out of the answer, so callers see the combinations in
 * the order they came.
 */
const price = (selections: readonly Selection[], scope?: SCOPE): Promise<ImplyBetsAnswer> =>
  sibMethods(bench.api).getImplyBetsData.fetch(
    (_body, { data }) => data,
    selections.map(({ marketId, selectionId }) => ({ legs: [{ marketId, selectionId }] })),
    scope,
  ).promise;

/** Of games to come, which stand last. */
const priceTeasers = async () =>
  (await price((await findSelections('SPREAD')).slice(-2), SCOPE.TEASER)).betCombinations ?? [];

/** A priced bet as the betslip sends it. */
function define(bet: BetCombination | undefined, stakePerLine: number, change: Partial<BetDefinition> = {}) {
  // Without a bet the legs and the reference are undefined instead of an error here, so that it is
  // the expectation on the answer that fails. The runners are handed back just as they were
  // priced.
  const legs = bet?.legCombinations?.map(({ runners = [] }) => ({
    legType: 'SIMPLE_SELECTION' as const,
    betRunners: runners.map((runner) => ({ runner })),
  }));
  // The change is spread last and wins: { betNo: 2 } numbers the second bet of a request, and {
  // betReference: undefined } takes the reference away.
  return { betNo: 1, betReference: bet?.betReference, stakePerLine, legs, ...change };
}

/**
 * A new reference for each call makes each call a placement of its own. Who passes the same
 * reference twice gets the answer of the first placement again, and no second bet.
 */
const place = (bets: BetDefinition[], customerRef: string = crypto.randomUUID()) =>
  spbMethods(bench.api).placeBet.fetch(bets, false, false, {}, customerRef, {}).promise;

/**
 * Open and settled bets are two lists of the same call. A bet that is cashed out leaves the first
 * and appears in the second.
 */
const listBets = async (isSettled = false) =>
  (await contentMethods(bench.api).getMyBets.fetch('k' as never, isSettled).promise).bets;

async function readBalance(): Promise<number | undefined> {
  const { post } = requestsTo(bench.api, {
    host: HostType.ACCOUNT_API,
    accountRequest: true,
    requiresAccountAuth: true,
  });
  // A single aggregate is asked for, so the first value is the balance. An empty list gives
  // undefined, which matches no expected amount.
  const wallets = post<{ aggregated_values: { balance: number }[] }>(
    '/account/wallet/wallets',
    { aggregates: ['SPORTSBOOK_PLAYABLE'], accounts: [] },
    { needs: { aggregated_values: [{ balance: 'any' }] } },
  );
  return (await wallets.promise).aggregated_values[0]?.balance;
}

test('a parlay is priced, placed once, listed and cashed out', async () => {
  const selections = (await findSelections('MONEY_LINE')).slice(0, 2);
  const { betCombinations = [] } = await price(selections);
  // Two selections give three combinations, the parlay first and then the singles in the order
  // asked. The odds below are taken apart by these positions.
  expect(betCombinations.map(({ betType, numLines }) => [betType, numLines])).toEqual([
    ['DOUBLE', 1],
    ['SINGLE', 1],
    ['SINGLE', 1],
  ]);
  const [parlay, first, second] = betCombinations.map(
    ({ winAvgOdds }) => winAvgOdds?.trueOdds?.decimalOdds?.decimalOdds ?? 0,
  );
  // The games are independent, so the odds multiply: 2.0 and 1.5 would make 3.0.
  expect(parlay).toBeCloseTo((first ?? 0) * (second ?? 0), 8);

  const bets = [define(betCombinations[0], 10.1)];
  const placed = await place(bets, 'reference');
  // The win is rounded to whole cents. A stake of 10.1 is 1010 cents; at odds of 3.456 that makes
  // 3490.56, rounded to 3491, or 34.91 dollars.
  const win = Math.round(1010 * (parlay ?? 0)) / 100;
  expect(placed).toMatchObject({
    success: true,
    results: [{ resultCode: 'SUCCESS', totalStake: 10.1, totalPotentialWin: win, numLines: 1 }],
  });
  // The repeated reference brings back the same bet, and the stake is taken once: 1000 - 10.1 =
  // 989.9, where a second bet would leave 979.8.
  expect((await place(bets, 'reference')).results[0]?.betId).toBe(placed.results[0]?.betId);
  expect(await readBalance()).toBe(989.9);

  const betId = placed.results[0]?.betId ?? '';
  expect(await listBets()).toMatchObject([{ betId, isSettled: false, legs: [{}, {}] }]);
  const eventId = selections[0]?.eventId ?? 0;
  const ofEvent = await contentMethods(bench.api).getMyBetsEventPage.fetch({ _ak: 'k' }, eventId, 1, 100).promise;
  expect(ofEvent).toMatchObject({ eventId, numberOfMatches: 1 });

  const quotes = dqnMethods(bench.api);
  // Quotes come as a map by bet id. The token and the delay that belong to a quote have to go back
  // with the request to cash out.
  const offers = await quotes.getBetQuotes.fetch([betId]).promise;
  // A missing offer becomes a quote of 0 and fails at the next line.
  const { quote = 0, cashOutToken, betDelay } = offers[betId] ?? {};
  expect(quote).toBeGreaterThan(0);
  expect(await quotes.getEligibleBets.fetch().promise).toMatchObject({ [betId]: { quote: { status: 'ACTIVE' } } });
  const { requestCashout } = scoMethods(bench.api);
  const cashOut = (amount: number) => requestCashout.fetch({ quote: amount, cashOutToken, betDelay, betId }).promise;
  // The order of these three matters. A wrong amount is refused and leaves the bet open, so the
  // right one still succeeds; the third finds the bet already cashed out.
  expect(await cashOut(quote + 1)).toEqual({ respStatus: 'INVALID_QUOTE' });
  expect(await cashOut(quote)).toEqual({ respStatus: 'SUCCESS' });
  expect(await cashOut(quote)).toEqual({ respStatus: 'DUPLICATE_CASHOUT' });
  // The quote is credited once, although it was asked for twice.
  expect(await readBalance()).toBeCloseTo(989.9 + quote, 6);
  expect(await listBets()).toEqual([]);
  expect(await listBets(true)).toMatchObject([{ betId, isSettled: true }]);
});

test('who chooses the pitchers of a game finds them on the receipt', async () => {
  const markets = Object.values(await bench.getMarkets(EventTypeId.BASEBALL));
  // Games under way are left out, so the bet is made on one that has yet to start.
  const moneyLines = markets.filter(({ marketType, inPlay }) => marketType === 'MONEY_LINE' && !inPlay);
  const [{ marketId = '', runners = [] } = {}] = moneyLines;
  const { betCombinations: [bet] = [] } = await price([{ marketId, selectionId: runners[0]?.selectionId ?? 0 }]);
  // Only the optionType is sent back. The name on the receipt is the service's own reading of it,
  // so equal names show that the right option arrived.
  const { optionType = '', name } = bet?.pitcherOptions?.at(-1) ?? {};
  // The bet is defined twice: first to get its legs, then with those legs replaced by copies that
  // carry the option.
  const { legs } = define(bet, 5);
  const chosen = legs?.map((leg) => ({ ...leg, options: [{ optionType }] }));
  const { results } = await place([define(bet, 5, { legs: chosen })]);
  // Keeps the comparison below from passing with undefined on both sides.
  expect(name).toBeDefined();
  expect(results[0]?.legs?.[0]?.leg.options).toMatchObject([{ name }]);
});

test('the bet that was settled last stands first', async () => {
  const [selection] = await findSelections('MONEY_LINE');
  const betIds: string[] = [];
  // Each bet is placed and cashed out before the next one is placed, so the order of settlement is
  // the order of the stakes.
  for (const stake of [5, 6]) {
    const { betCombinations = [] } = await price(selection ? [selection] : []);
    const { results } = await place([define(betCombinations[0], stake)]);
    const betId = results[0]?.betId ?? '';
    const { [betId]: offer } = await dqnMethods(bench.api).getBetQuotes.fetch([betId]).promise;
    const { quote = 0, cashOutToken, betDelay } = offer ?? {};
    await scoMethods(bench.api).requestCashout.fetch({ quote, cashOutToken, betDelay, betId }).promise;
    // Moves the clock on by a second, so that the two settlements don't fall on the same moment
    // and their order is certain.
    await bench.advance(1000);
    // Putting each id in front builds the expected list, latest first: the bet of 6 dollars, then
    // the bet of 5.
    betIds.unshift(betId);
  }
  expect((await listBets(true)).map(({ betId }) => betId)).toEqual(betIds);
});

test('selections of one event are priced together, as a bet of their own and within a parlay', async () => {
  // The first two money lines are of different events. The total is then looked up by the event of
  // the first, which gives two selections of one game and one of another.
  const [moneyLine, other] = await findSelections('MONEY_LINE');
  const total = (await findSelections('TOTAL')).find(({ eventId }) => eventId === moneyLine?.eventId);
  if (!moneyLine || !other || !total) throw new Error('The world has too few markets.');
  const { betCombinations = [] } = await price([moneyLine, total, other]);
  // Three selections make a DOUBLE here, because the two of one event count as one leg together.
  // Their legs carry a legGroup, the third has none.
  expect(betCombinations[0]).toMatchObject({ betType: 'DOUBLE', features: ['SGM_MULTIPLES'], isSGM: false });
  expect(betCombinations[0]?.legCombinations?.map(({ legGroup }) => legGroup !== undefined)).toEqual([
    true,
    true,
    false,
  ]);
  // The pair by itself comes next, and here isSGM is true; in the parlay around it the flag is
  // false and the feature tells of the pair.
  expect(betCombinations[1]).toMatchObject({ betType: 'DOUBLE', isSGM: true });
  expect((await place([define(betCombinations[0], 5)])).results[0]).toMatchObject({
    resultCode: 'SUCCESS',
    betModifiers: ['SGM_MULTIPLES'],
  });

  // Both sides of one market can't win together. The combination is reported in betFailures, yet
  // the call resolves and prices each side as a single.
  const rival = { ...moneyLine, selectionId: moneyLine.otherId };
  const { betFailures, betCombinations: singles } = await price([moneyLine, rival]);
  expect(betFailures?.map(({ failureCode }) => failureCode)).toEqual(
    Array(2).fill('IMPOSSIBLE_SAME_MARKET_COMBINATION'),
  );
  expect(singles?.map(({ betType }) => betType)).toEqual(['SINGLE', 'SINGLE']);
});

test('round robins and teasers are priced and placed', async () => {
  const { betCombinations = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 3), SCOPE.MULTIPLES);
  // Three games give the pairs AB, AC and BC. The 3 lines pick this bet out of the combinations,
  // whose type is DOUBLE like that of a parlay of two.
  const roundRobin = betCombinations.find(({ numLines }) => numLines === 3);
  expect(roundRobin?.betType).toBe('DOUBLE');
  // The stake counts for each line: 1 dollar on 3 lines costs 3.
  expect((await place([define(roundRobin, 1)])).results[0]).toMatchObject({ totalStake: 3, numLines: 3 });

  const [teaser] = await priceTeasers();
  const [offer] = teaser?.edgeOffers ?? [];
  const { marketId: teasedMarketId = '' } = teaser?.legCombinations?.[0]?.runners?.[0] ?? {};
  // The handicap as the market has it, without the points of the teaser, to compare with the
  // receipt.
  const teaserLine = (await bench.getMarkets())[teasedMarketId]?.runners?.[0]?.handicap;
  const teased = define(teaser, 1);
  // Each leg has to name the teaser and its offset. The price expected below is that of the offer,
  // not the plain odds of the two legs.
  const legs = teased.legs?.map((leg) => ({
    ...leg,
    edgeContexts: [{ edge: 'TEASER' as const, offset: offer?.offset }],
  }));
  expect((await place([{ ...teased, legs }])).results[0]).toMatchObject({
    resultCode: 'SUCCESS',
    betModifiers: ['TEASER'],
    betPrice: { trueOdds: offer?.edgePrice?.trueOdds },
    // The receipt adds the points itself.
    legs: [{ leg: { betRunners: [{ runner: { handicap: teaserLine } }] } }, {}],
  });
});

test('round robins and teasers pay for each line what its legs have won', async () => {
  const { betCombinations = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 3), SCOPE.MULTIPLES);
  const byTwos = betCombinations.find(({ numLines }) => numLines === 3);
  const [teaser] = await priceTeasers();
  // Both bets go out in one request, so the second needs a number other than the default 1.
  const teased = define(teaser, 2, { betNo: 2 });
  const legs = teased.legs?.map((leg) => ({ ...leg, edgeContexts: [{ edge: 'TEASER' as const, offset: 6 }] }));
  expect((await place([define(byTwos, 2.5), { ...teased, legs }])).success).toBe(true);
  // Three lines of 2.5 and one of 2 cost 9.5, which leaves 990.5.
  expect(await readBalance()).toBe(990.5);

  // Five hours on, the games of both bets are over and the bets stand in the settled list.
  await bench.advance(5 * 3_600_000);
  const bets = await listBets(true);
  // The results aren't known beforehand, so the expected payout is worked out from what each leg
  // reports, and then compared with pandl and the balance.
  const returned = bets.map(({ numLines, potentialWin = 0, legs: ofBet = [] }) => {
    // A leg that hasn't won counts as odds of 0, which brings each line it belongs to down to 0
    // when multiplied.
    const odds = ofBet.map(({ result, parts }) => (result === 'WON' ? Number(parts?.[0]?.price) : 0));
    // The teaser has one line, so it pays its whole potential win or nothing.
    if (numLines === 1) return odds.includes(0) ? 0 : Number(potentialWin);
    const [first = 0, second = 0, third = 0] = odds;
    // The stake of 2.5 is 250 cents a line, and each line is rounded by itself. Odds of 2, 1.5 and
    // 0 give lines of 3, 0 and 0, so 7.5 dollars in all.
    return [first * second, first * third, second * third]
      .map((line) => Math.round(250 * line) / 100)
      .reduce((sum, line) => sum + line);
  });
  expect(bets.map(({ pandl }) => pandl)).toEqual(returned.map((amount) => expect.closeTo(amount, 6)));
  expect(await readBalance()).toBeCloseTo(990.5 + returned.reduce((sum, amount) => sum + amount), 6);
});

test('a refused bet takes the others of its request with it, and no money', async () => {
  const { betCombinations: [single] = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 1));
  const good = define(single, 5);
  // Places the bets in one request and gives one code for each: the failure of its first runner if
  // there is one, otherwise the result of the bet.
  const codes = async (...bets: BetDefinition[]) => {
    const { success, results } = await place(bets);
    expect(success).toBe(false);
    return results.map(({ resultCode, runners }) => runners?.[0]?.failureCode ?? resultCode);
  };
  // Expects odds of 900 to 1, which the service doesn't offer. Only the second bet has them; the
  // first is refused for being in the same request.
  const legs = good.legs?.map((leg) => ({
    ...leg,
    winExpectedOdds: { fractionalOdds: { numerator: 900, denominator: 1 } },
  }));
  expect(await codes(good, { ...good, betNo: 2, legs })).toEqual([
    'OTHER_FAILURE_IN_REQUEST',
    'REQUESTED_PRICE_NOT_AVAILABLE',
  ]);
  // Each stake alone is within the 1,000 dollars, but 5 + 999 = 1004 is not. The bet that goes
  // over the balance gets the reason.
  expect(await codes(good, define(single, 999))).toEqual(['OTHER_FAILURE_IN_REQUEST', 'INSUFFICIENT_FUNDS']);
  expect(await codes(define(single, 5, { betReference: undefined }))).toEqual(['GENERAL_FAILURE']);
  bench.store.dispatch(geolocationActions.clearSession());
  expect(await codes(good)).toEqual(['GEOLOCATION_FAILURE']);

  // What was refused stays so, though it could be taken by now.
  const refused = await place([good], 'refused');
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  expect(await place([good], 'refused')).toEqual(refused);
  // The full 1,000 shows that none of the refusals above took a stake, not even for the good bet.
  expect(await readBalance()).toBe(1000);
  expect(await listBets()).toEqual([]);
});

test('a profit boost raises the price, once', async () => {
  const { betCombinations: [single] = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 1));
  const offer = single?.edgeOffers?.find(({ edge }) => edge === 'PRICE_BOOST');
  const bet = define(single, 10);
  // The offer is listed as PRICE_BOOST but redeemed as LIVE_PRICE_BOOST. The tokenId ties the two
  // together.
  const edgeContexts = [{ edge: 'LIVE_PRICE_BOOST' as const, tokenId: offer?.tokenId }];
  const boosted = {
    ...bet,
    edges: ['LIVE_PRICE_BOOST' as const],
    legs: bet.legs?.map((leg) => ({ ...leg, edgeContexts })),
  };
  const [result] = (await place([boosted])).results;
  // The receipt holds both prices: betPrice is the raised one of the offer, originalBetPrice the
  // one from before the boost.
  expect(result).toMatchObject({
    rewardUsed: { type: 'LIVE_PROFIT_BOOST' },
    betPrice: { trueOdds: offer?.edgePrice?.trueOdds },
    originalBetPrice: { trueOdds: single?.winAvgOdds?.trueOdds },
  });
  // place makes a new reference, so this counts as a second bet and not as a repeat. It is refused
  // because the first has used the token up.
  expect((await place([boosted])).results[0]?.resultCode).toBe('REWARD_CONSTRAINTS_NOT_MET');
});

test('a bet-back token returns the stake of a bet that is under way', async () => {
  const { betCombinations: [single] = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 1));
  const betId = (await place([define(single, 3)])).results[0]?.betId ?? '';
  const tokens = (await dqnMethods(bench.api).getBetTokens.fetch([betId]).promise)[betId];
  expect(tokens).toMatchObject([{ tokenStatus: 'AVAILABLE', tokenValue: 5 }]);
  const { requestVoidBetToken } = scoMethods(bench.api);
  const redeem = () => requestVoidBetToken.fetch(tokens?.[0]?.tokenRef ?? '', betId).promise;
  // The token is worth 5, but no more than the stake comes back, which is 3.
  expect(await redeem()).toEqual({ respStatus: 'SUCCESS', tokenValue: 3 });
  // This refusal arrives with status 200 and still rejects. The reason has to be read from the
  // data.
  await expect(redeem()).rejects.toMatchObject({ status: 200, data: { reason: 'BET_CLOSED' } });
});

test('markets are asked for in batches, each once', async () => {
  const marketIds = Array.from({ length: 150 }, (_, index) => `1.${index}`);
  const { validateEligibility } = dqnMethods(bench.api);
  const known = (await findSelections('MONEY_LINE'))[0]?.marketId ?? '';
  // The known id stands at both ends, so 152 ids go in and 151 different ones come out. Ids that
  // no market has are answered with false.
  const answer = await validateEligibility.fetch([known, ...marketIds, known]).promise;
  expect([Object.keys(answer).length, answer[known], answer['1.0']]).toEqual([151, true, false]);
  const requests = await bench.requests(HostType.DQN);
  // A batch holds at most 70 ids: 151 = 70 + 70 + 11. The sizes are sorted, so the order in which
  // the batches arrive doesn't matter.
  expect(
    requests
      .slice(-3)
      .map(({ query }) => String((query as { marketIds: string }).marketIds).split(',').length)
      .toSorted(),
  ).toEqual([11, 70, 70]);
  const before = requests.length;
  // No ids give an empty answer without a request, as the unchanged count shows.
  expect(await validateEligibility.fetch([]).promise).toEqual({});
  expect(await bench.requests(HostType.DQN)).toHaveLength(before);
});

test('bets are saved up to a limit, and lose leg after leg', async () => {
  const saved = savedBetMethods(bench.api);
  const parts = (await findSelections('MONEY_LINE')).slice(0, 2);
  const bet = { legs: parts.map(({ marketId, selectionId }) => ({ parts: [{ marketId, selectionId }] })) };
  // The same bet is saved each time. Equal bets aren't merged, so each of them counts towards the
  // limit of 20.
  for (let count = 0; count < 20; count += 1)
    expect(await saved.saveBet.fetch(bet).promise).toEqual({ isSuccess: true });
  // A full list doesn't reject: the promise resolves with isSuccess false and keeps the status 403
  // in the answer.
  expect(await saved.saveBet.fetch(bet).promise).toEqual({
    isSuccess: false,
    errorType: 'MAX_SAVED_BETS_REACHED',
    description: expect.stringContaining('20 bets'),
    statusCode: 403,
  });
  expect((await saved.getSavedBets.fetch().promise).savedBets).toHaveLength(20);
  const [first] = (await saved.getSavedBets.fetch().promise).savedBets ?? [];
  const betId = first?.id ?? '';
  // Taking one of two legs away turns the saved bet into a single, hence the type SGL, and keeps
  // its id.
  await saved.deleteSavedBetLeg.fetch(betId, first?.legs?.[0]?.id ?? '').promise;
  expect(await saved.getSavedBet.fetch(betId).promise).toMatchObject({
    betType: 'SGL',
    legs: [{ parts: [{ isAvailable: true }] }],
  });
  await saved.deleteSavedBet.fetch(betId).promise;
  await expect(saved.getSavedBet.fetch(betId).promise).rejects.toMatchObject({ status: 404 });
});

test('friends fill a shared bet, and each takes off only what is theirs', async () => {
  const shared = sharedBetsMethods(bench.api);
  const [first, second] = await findSelections('MONEY_LINE');
  const legOf = ({ marketId, selectionId }: Selection) => ({ parts: [{ marketId, selectionId }] });
  if (!first || !second) throw new Error('The world has too few markets.');
  const { id } = await shared.createSharedBet.fetch().promise;
  await shared.addSharedBetLeg.fetch(id, legOf(first)).promise;
  // From here on the requests are those of the friend. The bet and its first leg belong to the
  // customer from before.
  await bench.logIn('friend@example.com');
  expect(await shared.addSharedBetLeg.fetch(id, legOf(second)).promise).toMatchObject({
    isSuccess: true,
    data: { isOwner: false, legs: [{ isOwner: false }, { isOwner: true, contributedBy: { displayName: 'friend' } }] },
  });
  const legs = (await shared.getSharedBet.fetch(id).promise).legs ?? [];
  // The legs were read once, so index 0 remains the owner's and index 1 the friend's, whatever has
  // been removed since.
  const remove = (index: number) => shared.deleteSharedBetLeg.fetch(id, legs[index]?.id ?? '').promise;
  expect(await remove(0)).toMatchObject({ isSuccess: false, description: expect.any(String) });
  expect(await remove(1)).toMatchObject({ isSuccess: true, data: { legs: [{}] } });
  // Adding to a bet doesn't put it in the friend's own list, though the friend can still read it
  // by its id.
  expect(await shared.getSharedBets.fetch().promise).toEqual([]);
  expect(await shared.getSharedBetSummary.fetch(id).promise).toMatchObject({ totalLegs: 1 });

  const adding = shared.addSharedBetLeg.fetch(id, legOf(second));
  // Cancelled before an answer can come. This method turns even that into an answer with isSuccess
  // false instead of a rejection.
  adding.cancelToken.cancel();
  expect(await adding.promise).toMatchObject({ isSuccess: false });
  // Bad arguments throw at the call, before there is a promise, so the call is wrapped in a
  // function and not awaited.
  expect(() => shared.getSharedBet.fetch('  ')).toThrow('Shared bet ID is required and cannot be empty');
  expect(() => shared.addSharedBetLeg.fetch(id, { parts: [] })).toThrow('Bet leg must contain at least one part');
});

test('an edited parlay is priced leg by leg; while one leg is gone there is no price for all', async () => {
  const selections = (await findSelections('MONEY_LINE')).slice(0, 2);
  const { getImplyBetsDataForEditedBettingOpportunity: edited } = sibMethods(bench.api);
  const odds = await edited.fetch(selections).promise;
  // Keys are market and selection joined by a dash, in the order asked.
  expect(Object.keys(odds.runnerIdsAndOdds)).toEqual(
    selections.map(({ marketId, selectionId }) => `${marketId}-${selectionId}`),
  );
  expect(odds.combinedDecimalOdds).toBeGreaterThan(1);
  // The unknown leg is left out of the odds and the others keep theirs. Only the combined price
  // goes, since it would no longer cover the whole bet.
  const broken = await edited.fetch([...selections, { marketId: 'gone', selectionId: 1 }]).promise;
  expect(broken.combinedDecimalOdds).toBeUndefined();
  expect(broken.runnerIdsAndOdds).toEqual(odds.runnerIdsAndOdds);
});

test('a placement that is refused or lost rejects', async () => {
  const { betCombinations: [single] = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 1));
  // With times: 1 only the next request is hit, so each fault meets just the placement that
  // follows it.
  await bench.misbehave({ role: HostType.SPB, kind: 'status', status: 403, times: 1 });
  await expect(place([define(single, 5)])).rejects.toMatchObject({ status: 403 });
  // A cut line leaves no status to compare, so it is enough that the call rejects.
  await bench.misbehave({ role: HostType.SPB, kind: 'cut', times: 1 });
  await expect(place([define(single, 5)])).rejects.toThrow();
  expect(await listBets()).toEqual([]);
});

test('an id from a shared link reaches no other resource', async () => {
  const { id } = await sharedBetsMethods(bench.api).createSharedBet.fetch().promise;
  const ask = (betId: string) => sharedBetsMethods(bench.api).getSharedBet.fetch(betId).promise;
  // The bet with this id exists. Were the dots and slashes followed as a path, it would be found;
  // sent as one odd id, it gives 404.
  await expect(ask(`../shared-bets/${id}`)).rejects.toMatchObject({ status: 404 });
  // Counted after the request above, which did go out. Neither call with two dots may add to it:
  // one rejects, the other resolves with isSuccess false.
  const sent = (await bench.requests(HostType.SBS)).length;
  await expect(ask('..')).rejects.toThrow();
  expect(await sharedBetsMethods(bench.api).deleteSharedBetLeg.fetch(id, '..').promise).toMatchObject({
    isSuccess: false,
  });
  expect(await bench.requests(HostType.SBS)).toHaveLength(sent);
});

test('a bet is paid out when its event is over', async () => {
  const { betCombinations: [single] = [] } = await price((await findSelections('MONEY_LINE')).slice(0, 1));
  const [placed] = (await place([define(single, 10)])).results;
  await bench.advance(4 * 3_600_000);
  const [bet] = await listBets(true);
  // Either side may win, so the expected payout follows from the result: the potential win of the
  // receipt, or 0.
  const returned = bet?.result === 'WON' ? placed?.totalPotentialWin : 0;
  expect(bet).toMatchObject({ betId: placed?.betId, pandl: returned, legs: [{ result: bet?.result }] });
  expect(bet?.legs?.[0]?.parts?.[0]).toMatchObject({ eventDescription: expect.stringContaining('@') });
  // The stake of 10 is gone in any case, so the balance is 990 plus what came back.
  expect(await readBalance()).toBeCloseTo(990 + (returned ?? 0), 6);
});

test('the open bet whose next game starts soonest stands first, whatever of it is over', async () => {
  await bench.giveBets(60);
  // Twelve hours let some games end while others are still to come, so that open bets can have
  // finished legs.
  await bench.advance(12 * 3_600_000);
  const nextStarts = (await listBets()).map(({ legs = [] }) => {
    // A part without a result is still open. Finished ones are dropped, as their earlier start
    // would otherwise decide the place of the bet.
    const open = legs.flatMap(({ parts = [] }) => parts.filter(({ result }) => !result));
    return Math.min(...open.map(({ startTime = '' }) => Date.parse(startTime)));
  });
  // A list of none or one would always be in order, so there have to be enough bets for the next
  // line to mean something.
  expect(nextStarts.length).toBeGreaterThan(5);
  expect(nextStarts).toEqual(nextStarts.toSorted((first, second) => first - second));
});
