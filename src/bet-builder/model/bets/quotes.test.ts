import { beforeEach, expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetInputField } from '#/store/maths/betInput';
import { INITIAL_OBP_STATE, type ObpState } from '../obpState';
import { obpActions } from '../obpSlice';
import { BetId, type ObpBetKey } from './betIds';
import { getOfBet } from './byBet';

const storeKey = 'global';
const eventOf: Record<string, string> = { a: '1', b: '1', x: '1', y: '1', c: '2', d: '2' };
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

const run = (obp: ObpState, ...actions: Parameters<typeof rootReducer>[1][]) =>
  actions.reduce<RootState>(rootReducer, { ...rootReducer(undefined, { type: 'start' }), obp }).obp;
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
      quoted(5, ['a', 'b'], { betType: 'SINGLE' }),
    ),
  );
  expect(betOf(state, single('a'))?.choiceCombinations).toHaveLength(1);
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
  {
    name: 'nor is that of the legs in another order',
    odds: [1.91 * 1.85 * 2.03, 1.85 * 2.03 * 1.91],
    expected: 'NONE',
  },
])('$name', ({ odds, expected }) => {
  const bets = (price: number) => [quotedSingle(2, 'a'), quotedSingle(2, 'c'), quoted(price, [])];
  const state = run(select('a', 'c'), ...odds.map((price) => answer(...bets(price))));
  expect(betOf(state, parlay)?.oddsChange).toBe(expected);
  const withLeg = run(state, answer(...bets(9), quotedSingle(2, 'd')));
  expect(betOf(withLeg, parlay)?.oddsChange).toBeUndefined();
});

test('a price for fewer legs is no news, also when a removed leg has left the cards', () => {
  const former = run(select('a', 'b', 'x'), answer(quoted(6, ['a', 'b', 'x'], { features: ['SGM'] })));
  const { x: _removed, ...choices } = former.choices;
  const state = { ...former, choices, selectedChoices: { [storeKey]: ['a', 'b'] } };
  const shorter = run(state, answer(quoted(3, ['a', 'b'], { features: ['SGM'] })));
  expect(betOf(shorter, sameGame('1'))?.oddsChange).toBeUndefined();
});

test('the stake stays while the bet does, and what it wins follows each price', () => {
  const bets = (price: number) => [quotedSingle(2, 'a'), quotedSingle(2, 'c'), quoted(price, [])];
  let state = run(select('a', 'c'), answer(...bets(2)), stake(parlay, '10'), stake(single('a'), '5'));
  expect(entryOf(state, parlay)?.TO_WIN).toMatchObject({ decimal: 10, formattedValue: '10.00' });

  state = run(state, answer(...bets(2.5)));
  expect(entryOf(state, parlay)).toMatchObject({ WAGER: { formattedValue: '10' }, TO_WIN: { decimal: 15 } });

  // The last selection takes all with it.
  const emptied = ['a', 'c'].map((choiceId) => obpActions.removeChoiceByUser({ choiceId, storeKey }));
  expect(run(state, ...emptied)).toMatchObject({ betCombinations: { global: {} }, entryValues: { global: {} } });
});

const wallet = { walletId: 1000, type: 'BONUS_CASH', redeemable: false, amount: 25 };
const offers = {
  applicableWallets: [1000],
  edgeOffers: [
    { edge: 'PROFIT_BOOST', tokenId: '77#1', edgeMaxStake: 25, edgePrice: quoted(3, []).winAvgOdds, generosity: 30 },
    { edge: 'PROFIT_BOOST', tokenId: '78#1', generosity: 20 },
    { edge: 'PROFIT_BOOST', tokenId: '78#2', generosity: 20 },
  ],
};
/** With rewards for every bet. */
function offer(...betCombinations: Bet[]) {
  const quote = { betCombinations: betCombinations.map((bet) => ({ ...bet, ...offers })), choiceFailures: [] };
  return [obpActions.receiveCombinationQuote(quote), obpActions.receiveRewards({ ...quote, wallets: [wallet] })];
}
const reward = (betKey: ObpBetKey, id: string) => obpActions.applyReward({ betKey, id });

test('a reward stays on its bet and boosts what it wins; of two highest stakes the lower one holds', () => {
  const sgp = quoted(2.5, ['a', 'b'], { features: ['SGM'], betMaxStake: 100 });
  const key = sameGame('1');
  const state = run(select('a', 'b'), ...offer(sgp), reward(key, '77'), stake(key, '10'), ...offer(sgp));
  expect(betOf(state, key)?.appliedRewardId).toBe('77');
  expect(entryOf(state, key)?.TO_WIN).toMatchObject({ formattedValue: '20.00', originalPrice: '15.00' });
  const highest = (more: ReturnType<typeof offer>) =>
    entryOf(run(state, ...more, stake(key, '80')), key)?.WAGER.error?.error;
  expect(highest([])).toContain('$25');
  expect(highest(offer({ ...sgp, betMaxStake: 20 }))).toContain('$20');
});

const sgp = quoted(3, ['a', 'b'], { features: ['SGM'] });
const bothOpen = offer(quotedSingle(2, 'a'), quotedSingle(2, 'b'), sgp);
const oneSuspended = offer(quotedSingle(2, 'a'));
const remove = (choiceId: string) => obpActions.removeChoiceByUser({ choiceId, storeKey });

/** Of a same game parlay and of its first leg. */
test.each<[string, Parameters<typeof rootReducer>[1][], parlay: string, single: string]>([
  ['a wager', [stake(sameGame('1'), '10')], '10', ''],
  ['also beside the parlay', [stake(single('a'), '4')], '', '4'],
  ['and written anew meanwhile', [stake(single('a'), '4'), ...oneSuspended, stake(single('a'), '5')], '', '5'],
  ['a bonus bet with its money', [reward(sameGame('1'), '1000')], '1000 25', ''],
  ['a boost', [reward(sameGame('1'), '77'), stake(sameGame('1'), '10')], '77 10', ''],
  ['what was typed before a bonus bet', [stake(sameGame('1'), '10'), reward(sameGame('1'), '1000')], '1000 10', ''],
  ['but not the money of one that is gone', [reward(sameGame('1'), '1000'), reward(sameGame('1'), '77')], '77 ', ''],
  [
    'nor that of the parlay, but what was typed for the leg that was left',
    [...oneSuspended, stake(single('a'), '3')],
    '',
    '3',
  ],
  ['a bonus bet pays for one bet', [reward(single('a'), '1000'), reward(sameGame('1'), '1000')], '', '1000 25'],
  [
    'also without a wager',
    [reward(single('a'), '1000'), stake(single('a'), ''), reward(sameGame('1'), '1000')],
    '',
    '1000 ',
  ],
  [
    'nothing, once the selection was another',
    [stake(sameGame('1'), '10'), remove('b'), ...oneSuspended, ...bothOpen],
    '',
    '',
  ],
])('after a suspension the bets are as the customer left them: %s', (_name, decisions, ...expected) => {
  const state = run(select('a', 'b'), ...bothOpen, ...decisions, ...oneSuspended, ...bothOpen);
  const describe = (betKey: ObpBetKey) =>
    [betOf(state, betKey)?.appliedRewardId, entryOf(state, betKey)?.WAGER.formattedValue ?? ''].join(' ').trimStart();
  expect([sameGame('1'), single('a')].map(describe)).toEqual(expected);
});

test('a bet that comes back with its wager tells that another one has its reward, unless there were two alike', () => {
  const comeBack = (id: string, ...meanwhile: Parameters<typeof rootReducer>[1][]) => {
    const open = offer(quotedSingle(2, 'a'), quotedSingle(2, 'b'), { ...sgp, betReference: 'named' });
    const paid = [stake(sameGame('1'), '10'), reward(sameGame('1'), id)];
    const state = run(select('a', 'b'), ...open, ...paid, ...oneSuspended, ...meanwhile, ...open);
    const { appliedRewardId, isRewardLost } = betOf(state, sameGame('1')) ?? {};
    return [entryOf(state, sameGame('1'))?.WAGER.formattedValue, appliedRewardId, isRewardLost];
  };
  expect(comeBack('1000', reward(single('a'), '1000'))).toEqual(['10', undefined, true]);
  const amount = { field: BetInputField.WAGER, text: '5' };
  const boosted = obpActions.keepTrial({ betKey: single('a'), id: '78', amount });
  expect(comeBack('78', boosted, boosted)).toEqual(['10', '78', false]);
});

/** All bets that a selection makes, but for choices that can't be bet on, or not together. */
function price(choiceIds: string, { suspended = '', excluded = '' } = {}) {
  const open = [...choiceIds].filter((id) => !suspended.includes(id));
  const combinable = open.filter((id) => !excluded.includes(id));
  const games = ['1', '2'].map((eventId) => combinable.filter((id) => eventOf[id] === eventId));
  const isMulti = games.every((legs) => legs.length > 0) && games.some((legs) => legs.length > 1) && !excluded;
  const quote = answer(
    ...open.map((id) => quotedSingle(2, id)),
    ...games.flatMap((legs) => (legs.length > 1 ? quoted(3, legs, { features: ['SGM'] }) : [])),
    ...(isMulti ? [quoted(9, combinable, { features: ['SGM_MULTIPLES'] })] : []),
  );
  return [quote, obpActions.setQuotedSelection({ storeKey, choiceIds: [...choiceIds] })];
}
const add = (choiceId: string) => obpActions.selectChoiceByUser({ choiceId, storeKey });
const ten = stake(sameGame('1'), '10');

test.each<[string, Parameters<typeof rootReducer>[1][], wager?: string]>([
  ['takes along the leg that the customer adds', [ten, add('x'), ...price('abx')], '10'],
  ['and does without the one that they remove', [add('x'), ...price('abx'), ten, remove('x'), ...price('ab')], '10'],
  ['is not for what a suspension leaves of it', [add('x'), ...price('abx'), ten, ...price('abx', { suspended: 'x' })]],
  [
    'nor is it there again once what was left is placed',
    [add('x'), ...price('abx'), ten, ...price('abx', { suspended: 'x' }), obpActions.placingObpBet(), ...price('abx')],
  ],
  ['nor for what goes together', [ten, add('x'), add('y'), ...price('abxy', { excluded: 'by' })]],
  [
    'is there again without the leg that stood in its way',
    [ten, add('x'), add('y'), ...price('abxy', { excluded: 'by' }), remove('y'), ...price('abx')],
    '10',
  ],
  ['doesn’t go with it beside a larger bet', [ten, add('c'), ...price('abc')]],
  ['but returns with it', [ten, add('c'), ...price('abc'), remove('c'), ...price('ab')], '10'],
  [
    'also after a look at the rewards of the larger bet',
    [ten, add('c'), ...price('abc'), obpActions.removeReward({ betKey: multi }), remove('c'), ...price('ab')],
    '10',
  ],
  [
    'unless another was written for the larger bet',
    [ten, add('c'), ...price('abc'), stake(multi, '5'), remove('c'), ...price('ab')],
  ],
  [
    'doesn’t come back to what is left without a suspended leg that the customer removes',
    [add('x'), ...price('abx'), ten, ...price('abx', { suspended: 'x' }), remove('x'), ...price('ab')],
  ],
  [
    'is gone with a suspended leg that the customer removes, also if that is back before the next price',
    [ten, ...price('ab', { suspended: 'b' }), remove('b'), add('b'), ...price('ab')],
  ],
  [
    'stays with what is left if it was meant for that',
    [
      add('x'),
      ...price('abx'),
      ten,
      ...price('abx', { suspended: 'x' }),
      stake(sameGame('1'), '5'),
      remove('x'),
      ...price('ab'),
    ],
    '5',
  ],
])('the wager of a same game parlay %s', (_name, actions, wager = '') => {
  const state = run(select('a', 'b'), ...price('ab'), ...actions);
  expect(entryOf(state, sameGame('1'))?.WAGER.formattedValue ?? '').toBe(wager);
});

test('a wager stays with its selection, whatever happens to the others, and unfolds what it stands in', () => {
  const state = run(select('a', 'b'), ...price('ab'), stake(single('a'), '4'));
  for (const more of [[add('c'), ...price('abc')], [...price('ab', { suspended: 'b' })], [remove('b'), ...price('a')]])
    expect(entryOf(run(state, ...more), single('a'))?.WAGER.decimal).toBe(4);
  const first = run(select('a'), ...price('a'), stake(single('a'), '4'), add('b'), ...price('ab'), ten);
  expect(entryOf(run(first, remove('b'), ...price('a')), single('a'))?.WAGER.decimal).toBe(4);
  const ofSeveral = run(select('a', 'b', 'c'), ...price('abc'));
  expect(ofSeveral.betslip.sameGameParlaysExpanded).toBe(false);
  expect(run(ofSeveral, ten).betslip.sameGameParlaysExpanded).toBe(true);
});

test('what was wagered on selections that are placed by now is not meant for the others', () => {
  const bets = answer(quotedSingle(2, 'a'), quotedSingle(2, 'c'), quotedSingle(2, 'd'), quoted(8, []));
  const placed = { placedChoices: { storeKey, choiceIds: ['a'] } };
  const state = run(
    select('a', 'c', 'd'),
    bets,
    stake(parlay, '10'),
    stake(single('c'), '3'),
    obpActions.placeObpBetSuccess(placed),
    obpActions.clearPlacedChoices(),
    bets,
  );
  expect([parlay, single('c')].map((betKey) => entryOf(state, betKey)?.WAGER.decimal)).toEqual([undefined, 3]);
});

test('a placed bet has done with its reward', () => {
  const state = run(
    select('a', 'b'),
    answer(quotedSingle(2, 'a'), quotedSingle(2, 'b')),
    reward(single('a'), '1'),
    reward(single('b'), '2'),
    obpActions.placeObpBetSuccess({ legsOfBets: [['a']] }),
  );
  expect(state.decisions[storeKey]?.map(({ rewardId }) => rewardId)).toEqual([undefined, '2']);
});

test('who goes on building beside an open receipt finds the new selection alone', () => {
  const state = run(
    select('a', 'b'),
    obpActions.placingObpBet(),
    obpActions.placeObpBetSuccess({}),
    obpActions.selectChoiceByUser({ choiceId: 'c', storeKey }),
  );
  expect(state.selectedChoices[storeKey]).toEqual(['c']);
  expect(state.betPlacementStatus).toEqual({ type: 'NotPlacingBet' });
});

test.each([
  { odds: 1.67, toWin: '0.80', wager: 1.2 },
  { odds: 1.91, toWin: '0.46', wager: 0.5 },
  { odds: 1.5, toWin: '0.50', wager: 1 },
  { odds: 2, toWin: '5.01', wager: 5.01 },
  { odds: 5_000, toWin: '5', wager: 0.01 },
  { odds: 1, toWin: '5', wager: undefined },
  { odds: 2, toWin: '.', wager: undefined },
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
