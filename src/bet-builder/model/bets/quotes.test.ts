import { beforeEach, expect, test, vi } from 'vitest';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetInputField } from '#/store/maths/betInput';
import { INITIAL_OBP_STATE, type ObpState } from '../obpState';
import { obpActions, obpReducer } from '../obpSlice';
import { BetId, type ObpBetKey } from './betIds';
import { getOfBet } from './byBet';

const storeKey = 'global';
const eventOf: Record<string, string> = { a: '1', b: '1', c: '2', d: '2' };
const single = (choiceId: string): ObpBetKey => ({ id: BetId.OBP_SINGLE, storeKey, choiceId });
const parlay: ObpBetKey = { id: BetId.OBP_PARLAY, storeKey };
const multi: ObpBetKey = { id: BetId.OBP_SAME_GAME_MULTI, storeKey };
const sameGame = (eventId: string): ObpBetKey => ({ id: BetId.OBP_SAME_GAME, storeKey, eventId });

type Bet = QuoteAnswer['betCombinations'][number];
const quoted = (odds: number, choiceIds: string[], more: Partial<Bet> = {}): Bet => ({
  choiceCombinations: choiceIds.map((choiceId) => ({ choiceId })),
  winAvgOdds: { trueOdds: { decimalOdds: { decimalOdds: odds } } },
  ...more,
});
const quotedSingle = (odds: number, choiceId: string) => quoted(odds, [choiceId], { betType: 'SINGLE' });
const answer = (...betCombinations: Bet[]) =>
  obpActions.receiveCombinationQuote({ betCombinations, choiceFailures: [] });
const stake = (betKey: ObpBetKey, text: string) =>
  obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text });

const run = (state: ObpState, ...actions: Parameters<typeof obpReducer>[1][]) =>
  actions.reduce<ObpState>((current, action) => obpReducer(current, action), state);
const select = (...choiceIds: string[]): ObpState => ({
  ...INITIAL_OBP_STATE,
  storeKey,
  choices: Object.fromEntries(Object.entries(eventOf).map(([id, sportexEventId]) => [id, { id, sportexEventId }])),
  selectedChoices: { [storeKey]: choiceIds },
});
const betOf = (state: ObpState, betKey: ObpBetKey) => getOfBet(state.betCombinations[storeKey], betKey);
const entryOf = (state: ObpState, betKey: ObpBetKey) => getOfBet(state.entryValues[storeKey], betKey);

beforeEach(() => vi.stubGlobal('QVFeatureFlags', { get: () => true }));

test('each bet of an answer is filed under its own key, its legs in the order of selection', () => {
  const features = ['SGM', 'SGM_MULTIPLES'];
  const state = run(
    select('b', 'a', 'c', 'd'),
    answer(
      ...['a', 'b', 'c', 'd'].map((id) => quotedSingle(2, id)),
      quoted(3, ['a', 'b'], { features: ['SGM'] }),
      quoted(4, ['c', 'd'], { features: ['SGM'] }),
      quoted(12, ['a', 'b', 'c', 'd'], { features }),
      quoted(16, []),
    ),
  );
  expect(Object.keys(state.betCombinations[storeKey] ?? {})).toHaveLength(7);
  expect(betOf(state, sameGame('1'))?.choiceCombinations.map(({ choiceId }) => choiceId)).toEqual(['b', 'a']);
  expect(betOf(state, multi)?.features).toEqual(features);
  expect(betOf(state, parlay)?.isSGM).toBe(false);
});

test.each([
  { name: 'a higher price is news', odds: [3, 4], expected: 'INCREASE' },
  { name: 'and stays news while it stands', odds: [3, 4, 4], expected: 'INCREASE' },
  { name: 'as a lower one', odds: [3, 2.5], expected: 'DECREASE' },
  { name: 'the first price is none', odds: [3], expected: undefined },
])('$name', ({ odds, expected }) => {
  const bets = (price: number) => [quotedSingle(2, 'a'), quotedSingle(2, 'c'), quoted(price, [])];
  const state = run(select('a', 'c'), ...odds.map((price) => answer(...bets(price))));
  expect(betOf(state, parlay)?.oddsChange).toBe(expected);
  const withLeg = run(state, answer(...bets(9), quotedSingle(2, 'd')));
  expect(betOf(withLeg, parlay)?.oddsChange).toBeUndefined();
});

test('the stake stays while the bet does, and what it wins follows each price', () => {
  const bets = (price: number) => [quotedSingle(2, 'a'), quotedSingle(2, 'c'), quoted(price, [])];
  let state = run(select('a', 'c'), answer(...bets(2)), stake(parlay, '10'), stake(single('a'), '5'));
  expect(entryOf(state, parlay)?.TO_WIN).toMatchObject({ decimal: 10, formattedValue: '10.00' });

  state = run(state, answer(...bets(2.5)));
  expect(entryOf(state, parlay)).toMatchObject({ WAGER: { formattedValue: '10' }, TO_WIN: { decimal: 15 } });

  // A leg of the same game makes another bet of it: nobody has typed a stake for that one.
  const grown = run(state, answer(...bets(2), quotedSingle(2, 'b'), quoted(3, ['a', 'b'], { features: ['SGM'] })));
  expect(grown.entryValues[storeKey]).toEqual({});
  // The last selection takes all with it.
  const emptied = ['a', 'c'].map((choiceId) => obpActions.removeChoiceByUser({ choiceId, storeKey }));
  expect(run(state, ...emptied)).toMatchObject({ betCombinations: { global: {} }, entryValues: { global: {} } });
});

test('a reward stays on its bet, boosts what it wins and sets the highest stake', () => {
  const edgeOffers = [
    { edge: 'PROFIT_BOOST', tokenId: '77#1', edgeMaxStake: 25, edgePrice: quoted(3, []).winAvgOdds, generosity: 30 },
  ];
  const sgp = quoted(2.5, ['a', 'b'], { features: ['SGM'], edgeOffers, betMaxStake: 100 });
  const key = sameGame('1');
  const state = run(
    select('a', 'b'),
    answer(sgp),
    obpActions.applyReward({ betKey: key, id: '77' }),
    stake(key, '10'),
    answer(sgp),
  );
  expect(betOf(state, key)?.appliedRewardId).toBe('77');
  expect(entryOf(state, key)?.TO_WIN).toMatchObject({ formattedValue: '20.00', originalPrice: '15.00' });
  expect(entryOf(run(state, stake(key, '30')), key)?.WAGER.error).toMatchObject({ type: 'MAX' });
});

test.each([
  ['on its card', [obpActions.removeChoiceByUser({ choiceId: 'c', storeKey })], 25],
  [
    'on the betslip',
    [obpActions.clearSelectedChoice({ choiceId: 'c' }), obpActions.updateOptimisticCombinationQuote({ choiceId: 'a' })],
    25,
  ],
  [
    'with its own, and its own is back',
    ['c', 'a'].map((choiceId) => obpActions.removeChoiceByUser({ choiceId, storeKey })),
    undefined,
  ],
  [
    'while its own gives way to another for a moment',
    [
      obpActions.removeChoiceByUser({ choiceId: 'c', storeKey }),
      obpActions.selectChoiceByUser({
        choiceId: 'b',
        storeKey,
        opposingChoiceIds: ['a'],
        shouldRemoveOpposingChoices: true,
      }),
      answer(quotedSingle(2, 'b')),
    ],
    undefined,
  ],
])('the wager of a bonus bet is never left without it: another selection goes %s', (_name, changes, wager) => {
  const key = single('a');
  const state = run(
    select('a', 'c'),
    answer(quotedSingle(2, 'a'), quotedSingle(2, 'c'), quotedSingle(2, 'b'), quoted(4, [])),
    obpActions.applyReward({ betKey: key, id: 'w1' }),
    obpActions.changeBetFieldByReward({ betKey: key, inputField: BetInputField.WAGER, text: '25' }),
    ...changes,
    answer(quotedSingle(2, 'a')),
  );
  expect([betOf(state, key)?.appliedRewardId, entryOf(state, key)?.WAGER.decimal]).toEqual([wager && 'w1', wager]);
});

test.each([
  { odds: 1.67, toWin: '0.80', wager: 1.2 },
  { odds: 1.91, toWin: '0.46', wager: 0.5 },
  { odds: 1.5, toWin: '0.50', wager: 1 },
  { odds: 1, toWin: '5', wager: undefined },
])('at $odds, who wants to win $toWin stakes $wager', ({ odds, toWin, wager }) => {
  const field = { betKey: single('a'), inputField: BetInputField.TO_WIN, text: toWin };
  const state = run(select('a'), answer(quotedSingle(odds, 'a')), obpActions.changeBetFieldByUser(field));
  expect(entryOf(state, single('a'))?.WAGER.decimal).toBe(wager);
});

test('a first choice is a bet at once if its price is known; another that opposes it takes its place', () => {
  const price = quoted(2, []).winAvgOdds;
  const priced = { ...select(), prices: { a: { winAvgOdds: price }, b: { winAvgOdds: price } } };
  const chosen = run(priced, obpActions.selectChoiceByUser({ choiceId: 'a', storeKey }));
  expect(betOf(chosen, single('a'))?.winAvgOdds).toEqual(price);
  const opposing = { choiceId: 'b', storeKey, opposingChoiceIds: ['a'], shouldRemoveOpposingChoices: true };
  const swapped = run(chosen, obpActions.selectChoiceByUser(opposing));
  expect(swapped.selectedChoices[storeKey]).toEqual(['b']);
  expect(Object.keys(swapped.betCombinations[storeKey] ?? {})).toEqual(['b']);
});

test('a quote of the cards keeps the prices that have not moved', () => {
  const quoteCards = (...betCombinations: Bet[]) =>
    obpActions.receiveQuotation({ betCombinations, choiceFailures: [] });
  const priced = run(select(), quoteCards(quotedSingle(2, 'a'), quotedSingle(2, 'b')));
  const moved = run(priced, quoteCards(quotedSingle(2, 'a'), quotedSingle(3, 'b')));
  expect(moved.prices.a).toBe(priced.prices.a);
  expect(moved.prices.b?.winAvgOdds).toEqual(quoted(3, []).winAvgOdds);
  expect(run(moved, quoteCards(quotedSingle(3, 'b')))).toBe(moved);
});
