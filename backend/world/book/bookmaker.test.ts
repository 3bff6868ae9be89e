import { expect, test } from 'vitest';
import type { Market, Runner, RunnerResult, SportEvent, World } from '../worldTypes.ts';
import { Bookmaker, type BetRequest } from './bookmaker.ts';
import { CustomerBook, giveReward, playableBalance } from './customerBook.ts';
import { settledOdds, totalReturn } from './payout.ts';

/** A world of three markets, "1" to "3", each with selection 1 at odds 2. */
function createBook() {
  const listeners: (() => void)[] = [];
  const createRunner = (): Runner => ({
    selectionId: 1,
    name: 'Home',
    handicap: 0,
    status: 'ACTIVE',
    probability: 0.48,
    decimalOdds: 2,
    previousDecimalOdds: [],
  });
  const markets = new Map<string, Market>(
    ['1', '2', '3'].map((marketId) => [
      marketId,
      { marketId, eventId: 1, status: 'OPEN', runners: [createRunner()] } as unknown as Market,
    ]),
  );
  const clock = { now: () => 0 };
  const events = new Map<number, object>();
  const world = {
    clock,
    markets,
    events,
    outrights: new Map(),
    onMarketsChanged: (listener: () => void) => listeners.push(listener),
  } as unknown as World;
  const customers = new CustomerBook(clock);
  const { customer } = customers.logIn('sam@example.com', 'long enough');
  const runner = (marketId: string) => markets.get(marketId)!.runners[0]!;
  const settle = (results: Record<string, RunnerResult>) => {
    for (const [marketId, result] of Object.entries(results)) {
      runner(marketId).result = result;
      markets.get(marketId)!.status = 'CLOSED';
    }
    for (const listener of listeners) listener();
  };
  return { book: new Bookmaker(world), customer, runner, settle, markets, events };
}

const legs = (...marketIds: string[]) => marketIds.map((marketId) => [{ marketId, selectionId: 1 }]);
const single: BetRequest = { legs: legs('1'), foldSize: 1, stakePerLine: 1_050 };

test.each([
  [333, [1.91], 1, undefined, 636],
  [1_000, [1.91, 2.5, 1], 3, undefined, 4_775],
  [500, [2, 2, 0], 2, undefined, 2_000],
  [1_000, [2.2], 1, { kind: 'BONUS_BET', amount: 1_000 }, 1_200],
  [1_500, [2], 1, { kind: 'BONUS_BET', amount: 1_000 }, 2_000],
  [1_000, [2.2], 1, { kind: 'PROFIT_BOOST', percent: 30 }, 2_560],
  [1_000, [0], 1, { kind: 'PROFIT_BOOST', percent: 30 }, 0],
] as const)('%s cents at %s by %s return to the cent', (stake, odds, foldSize, reward, returned) => {
  expect(totalReturn(stake, odds, foldSize, reward as never)).toBe(returned);
});

test.each([
  [{ kind: 'BONUS_BET', amount: 1_000 }, 780],
  [{ kind: 'PROFIT_BOOST', percent: 50 }, 1_370],
  [undefined, 980],
] as const)('a fifth of the stake at odds of 4.9 with %o returns %i cents', (reward, returned) => {
  expect(totalReturn(1_000, [4.9 / 5], 1, reward as never, 1 / 5)).toBe(returned);
});

test('a void selection leaves the odds of the others', () => {
  const parts = [1.5, 2].map((decimalOdds) => ({ marketId: '1', selectionId: 1, handicap: 0, decimalOdds }));
  expect(settledOdds({ parts, decimalOdds: 2.6 }, ['WINNER', 'PUSH'])).toBe(1.3);
  expect(settledOdds({ parts, decimalOdds: 2.6 }, ['PUSH', 'PUSH'])).toBe(1);
  // The favourite wins, but by less than its line: the one alone is no such rarity.
  expect(settledOdds({ parts, decimalOdds: 16 }, ['WINNER', 'PUSH'])).toBe(1.5);
});

/** All at odds of 2; of a dead heat two selections have won. */
test.each([
  ['a win', ['1'], { 1: 'WINNER' }, 'WINNER', 2_100],
  ['a loss', ['1'], { 1: 'LOSER' }, 'LOSER', 0],
  ['a push', ['1'], { 1: 'PUSH' }, 'PUSH', 1_050],
  ['a dead heat', ['1'], { 1: 'DEAD HEAT' }, 'WINNER', 1_050],
  ['a parlay with a void leg', ['1', '2'], { 1: 'WINNER', 2: 'PUSH' }, 'WINNER', 2_100],
  ['a parlay of void legs', ['1', '2'], { 1: 'PUSH', 2: 'PUSH' }, 'PUSH', 1_050],
  ['a parlay with a dead heat', ['1', '2'], { 1: 'WINNER', 2: 'DEAD HEAT' }, 'WINNER', 2_100],
] as const)('%s returns what it should', (_name, marketIds, results, result, returned) => {
  const { book, customer, settle, runner } = createBook();
  book.placeAll(customer, [{ ...single, legs: legs(...marketIds), foldSize: marketIds.length }]);
  const outcomes = Object.entries(results).map(([marketId, outcome]) => {
    if (outcome !== 'DEAD HEAT') return [marketId, outcome];
    runner(marketId).wonShare = 0.5;
    return [marketId, 'WINNER'];
  });
  settle(Object.fromEntries(outcomes));
  const [bet] = book.betsOf(customer);
  expect([bet?.results[0], bet?.returned, customer.wallets.winnings]).toEqual([result, returned, returned]);
});

test('bonus funds pay first, where the customer wants them used, also for what a bonus bet leaves and for fees', () => {
  const { book, customer } = createBook();
  const rewardId = customer.rewards[0]!.rewardId;
  customer.wallets.bonus = 1_000;
  const bet = { ...single, usesBonusFunds: true, fee: 50 };
  book.placeAll(customer, [{ ...bet, stakePerLine: 1_500, rewardId }]);
  expect(customer.wallets).toEqual({ deposit: 97_500, winnings: 0, bonus: 450 });
  book.placeAll(customer, [bet]);
  expect(customer.wallets).toEqual({ deposit: 96_850, winnings: 0, bonus: 0 });
});

test('what a bonus bet has left waits for another bet', () => {
  const { book, customer } = createBook();
  const { rewardId, expiresAt } = customer.rewards[0]!;
  book.placeAll(customer, [{ ...single, stakePerLine: 400, rewardId }]);
  const left = customer.rewards.filter((reward) => reward.kind === 'BONUS_BET' && book.isValid(reward));
  expect(left).toMatchObject([{ amount: 600, expiresAt }]);
});

test('all bets of a request are taken or none, and its rewards stay unused', () => {
  const { book, customer } = createBook();
  const rewardId = customer.rewards[0]!.rewardId;
  const requests = [single, { ...single, stakePerLine: 1_000, rewardId }, { ...single, legs: legs('9') }];
  const placements = book.placeAll(customer, requests);
  expect(placements).toMatchObject([{ failure: 'OTHER' }, { failure: 'OTHER' }, { failure: 'SELECTIONS' }]);
  expect(book.betsOf(customer)).toEqual([]);
  expect([playableBalance(customer.wallets), customer.rewards[0]!.isUsed]).toEqual([100_000, false]);
});

test('a parlay pays when its last leg is decided, though the world has forgotten the first', () => {
  const { book, customer, settle, markets } = createBook();
  book.placeAll(customer, [{ legs: legs('1', '2'), foldSize: 2, stakePerLine: 1_000 }]);
  settle({ 1: 'WINNER' });
  markets.delete('1');
  expect(customer.wallets.winnings).toBe(0);
  settle({ 2: 'WINNER' });
  expect(customer.wallets).toMatchObject({ deposit: 96_500, winnings: 4_000 });
});

test('a same game parlay that one selection has lost learns how the others end', () => {
  const { book, customer, settle, markets } = createBook();
  const parts = ['1', '2'].map((marketId) => {
    const market = markets.get(marketId)!;
    return { marketId, selectionId: 1, handicap: 0, decimalOdds: 2, market, parent: {} as SportEvent };
  });
  book.takeOver(customer, [{ parts, decimalOdds: 3 }], 1_000, 0);
  settle({ 1: 'LOSER' });
  expect(book.betsOf(customer)[0]?.state).toBe('settled');
  settle({ 2: 'WINNER' });
  expect(parts).toMatchObject([{ result: 'LOSER' }, { result: 'WINNER' }]);
});

test('a round robin waits for every line that may still win', () => {
  const { book, customer, settle } = createBook();
  book.placeAll(customer, [{ legs: legs('1', '2', '3'), foldSize: 2, stakePerLine: 100 }]);
  settle({ 1: 'LOSER', 2: 'WINNER' });
  expect(book.betsOf(customer)[0]?.state).toBe('open');
  settle({ 3: 'WINNER' });
  expect(book.betsOf(customer)[0]).toMatchObject({ state: 'settled', returned: 400 });
});

test.each([
  ['a lower price', { legs: [[{ marketId: '1', selectionId: 1, decimalOdds: 2.1 }]] }, 'SELECTIONS', 'PRICE'],
  ['a lower price of the whole bet', { decimalOdds: 2.1 }, 'SELECTIONS', 'PRICE'],
  ['another line', { legs: [[{ marketId: '1', selectionId: 1, handicap: 3.5 }]] }, 'SELECTIONS', 'HANDICAP'],
  ['an unknown market', { legs: legs('9') }, 'SELECTIONS', 'MARKET_NOT_FOUND'],
  ['more than the balance', { stakePerLine: 100_001 }, 'FUNDS', undefined],
  ['half a cent', { stakePerLine: 0.5 }, 'STAKE', undefined],
  ['a reward of nobody', { rewardId: 1 }, 'REWARD', undefined],
] as const)('%s is refused and costs nothing', (_name, change, failure, reason) => {
  const { book, customer } = createBook();
  const [placement] = book.placeAll(customer, [{ ...single, ...change } as BetRequest]);
  expect(placement).toMatchObject({ isPlaced: false, failure });
  expect(placement?.isPlaced === false && placement.refusedParts[0]?.reason).toBe(reason);
  expect(playableBalance(customer.wallets)).toBe(100_000);
});

test('a cash out pays the accepted offer once, and not while the market is suspended', () => {
  const { book, customer, markets, runner, settle } = createBook();
  book.placeAll(customer, [single]);
  const { betId } = book.betsOf(customer)[0]!;
  markets.get('1')!.status = 'SUSPENDED';
  expect(book.quoteCashOut(customer, betId)).toBe('SUSPENDED');
  markets.get('1')!.status = 'OPEN';
  runner('1').probability = 0.7;
  // 10.50 at odds 2 and a chance of 70 %, less 5 %
  expect(book.quoteCashOut(customer, betId)).toBe(1_396);
  // A quote outlives a small fall.
  expect(book.cashOut(customer, betId, 1_480)).toBeUndefined();
  expect(book.cashOut(customer, betId, 1_396)).toBe(1_396);
  expect(book.cashOut(customer, betId, 1_396)).toBeUndefined();
  settle({ 1: 'LOSER' });
  expect(book.betsOf(customer)[0]).toMatchObject({ state: 'cashedOut', results: ['LOSER'] });
  expect(customer.wallets.winnings).toBe(1_396);
});

test('neither what a bonus bet staked nor what a boost or a refund adds is bought back', () => {
  const { book, customer, runner } = createBook();
  runner('1').probability = 0.5;
  const [bonusBet, boost, refund] = customer.rewards;
  const take = (rewardId?: number) => {
    book.placeAll(customer, [{ ...single, stakePerLine: 1_000, rewardId }]);
    return book.quoteCashOut(customer, book.betsOf(customer)[0]!.betId);
  };
  const offers = [undefined, bonusBet, boost, refund].map((reward) => take(reward?.rewardId));
  expect(offers).toEqual([950, 475, 950, 950]);
});

test('neither bets nor casino games go beyond what the customer wants to stake within a day', () => {
  const { book, customer } = createBook();
  customer.dailyLimit = 3 * single.stakePerLine;
  const place = () => book.placeAll(customer, [single])[0];
  const play = () => book.playRound(customer, single.stakePerLine, 2 * single.stakePerLine);
  expect([place(), play(), place()]).toMatchObject([{ isPlaced: true }, undefined, { isPlaced: true }]);
  expect([place(), play()]).toMatchObject([{ isPlaced: false, failure: 'LIMIT' }, 'LIMIT']);
  expect(book.spendOf(customer, 1)).toEqual({ paid: customer.dailyLimit, returned: 2 * single.stakePerLine });
});

test('a bonus bet stakes no money, and only once', () => {
  const { book, customer, settle } = createBook();
  const rewardId = customer.rewards[0]!.rewardId;
  const request = { ...single, stakePerLine: 1_000, rewardId };
  book.placeAll(customer, [request]);
  expect(book.placeAll(customer, [request])[0]).toMatchObject({ isPlaced: false, failure: 'REWARD' });
  settle({ 1: 'WINNER' });
  expect(customer.wallets).toMatchObject({ deposit: 97_500, winnings: 1_000 });
});

test('the customer pays what a bonus bet leaves of the stake', () => {
  const { book, customer, settle } = createBook();
  const rewardId = customer.rewards[0]!.rewardId;
  book.placeAll(customer, [{ ...single, stakePerLine: 1_500, rewardId }]);
  settle({ 1: 'WINNER' });
  expect(customer.wallets).toMatchObject({ deposit: 97_000, winnings: 2_000 });
});

test('a fee comes on top of the stake, and back with a void bet; a bonus bet is free of it', () => {
  const { book, customer, settle } = createBook();
  const rewardId = customer.rewards[0]!.rewardId;
  book.placeAll(customer, [{ ...single, fee: 50 }]);
  expect(playableBalance(customer.wallets)).toBe(98_900);
  book.placeAll(customer, [{ ...single, stakePerLine: 1_000, rewardId, fee: 50 }]);
  expect(playableBalance(customer.wallets)).toBe(98_900);
  settle({ 1: 'PUSH' });
  expect(playableBalance(customer.wallets)).toBe(100_000);
  expect(book.betsOf(customer).map(({ fee }) => fee)).toEqual([0, 50]);
});

test('tokens give the stake of a lost bet, or of one that is given up, back as a bonus bet up to their value', () => {
  const { book, customer, settle } = createBook();
  const [, , noSweat, betBack] = customer.rewards;
  const place = (rewardId?: number) => {
    book.placeAll(customer, [{ ...single, rewardId }]);
    return book.betsOf(customer)[0]!.betId;
  };
  expect(book.voidWithToken(customer, place(), betBack!.rewardId)).toBe(500);
  place(noSweat!.rewardId);
  settle({ 1: 'LOSER' });
  const bonusBets = customer.rewards.filter(({ kind }) => kind === 'BONUS_BET');
  expect(bonusBets.map(({ amount }) => amount)).toEqual([1_000, 500, 1_050]);
});

test('an early win pays as soon as its side leads by enough, and is for bets made before the game', () => {
  const { book, customer, settle, markets, runner, events } = createBook();
  const event = { home: {}, phase: 'live', score: { home: 0, away: 0 } };
  Object.assign(markets.get('1')!, { marketType: 'MONEY_LINE', eventId: 7 });
  runner('1').side = 'home';
  events.set(7, event);
  giveReward(customer, { kind: 'EARLY_WIN', lead: 10 }, 0);
  const { rewardId } = customer.rewards.at(-1)!;
  const request = { ...single, stakePerLine: 1_000, rewardId, earlyWinMarketId: '1' };
  expect(book.placeAll(customer, [request])[0]).toMatchObject({ failure: 'REWARD' });
  event.phase = 'upcoming';
  book.placeAll(customer, [request]);
  event.phase = 'live';
  event.score.home = 9;
  settle({});
  expect(customer.wallets.winnings).toBe(0);
  expect(book.quoteCashOut(customer, book.betsOf(customer)[0]!.betId)).toBe('NOT_ELIGIBLE');
  event.score.home = 10;
  settle({});
  expect(customer.wallets.winnings).toBe(2_000);
});

test('an account needs an address and a password of some length', () => {
  const customers = new CustomerBook({ now: () => 0 });
  expect(() => customers.logIn('sam', 'long enough')).toThrow('valid email');
  expect(() => customers.logIn('sam@example.com', 'short')).toThrow('8 characters');
  const { token, customer } = customers.logIn('sam@example.com', 'long enough');
  expect(customers.logIn('SAM@example.com', 'long enough').customer).toBe(customer);
  customers.endSession(token);
  expect(customers.findSession(token)).toBeUndefined();
});
