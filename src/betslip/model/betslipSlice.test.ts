import { beforeEach, expect, test } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { betslipActions, betslipReducer, clearPlacedSelections, INITIAL_BETSLIP_STATE } from './betslipSlice';
import type { BetslipState, ImpliedBet } from './betslipTypes';
import type { BetslipDocument } from './document/betslipDocument';
import { settleBets } from './decisions/settleBets';
import { combinationOf, documentOf } from './document/testDocument';
import { restoreBetslip } from './restoreBetslip';
import type { NewSelection } from './selectionReducers';
import { stateOf } from './selectors/testBetslipState';

type Action = Parameters<typeof betslipReducer>[1];

const runners = ['1', '2', '3'].map((marketId) => ({ marketId, selectionId: 7 }));
const ids = runners.map(({ marketId }) => `${marketId}-7`);
/** As in the app's store, the bets follow whatever an action has changed. */
const reduce = (state: BetslipState | undefined, ...actions: Action[]) =>
  actions.reduce<BetslipState>(
    (current, action) => settleBets({ ...stateOf({}), betslip: betslipReducer(current, action) }).betslip,
    state as BetslipState,
  );

const combination = (decimalOdds: number, details?: Partial<ImpliedBet>) =>
  combinationOf(runners, decimalOdds, details);
const answer = ({ scope, ...details }: Partial<BetslipDocument> & { scope?: 'MULTIPLES' | 'TEASER' }) =>
  betslipActions.implyBetsDataReceived({ ...documentOf(runners, details), scope });
const wager = (text: string) => ({ inputField: 'WAGER' as const, text, decimalOdds: 3 });

let state: BetslipState;
/** Three selections with a wagered parlay. */
beforeEach(() => {
  createTestFlags();
  state = reduce(
    undefined,
    betslipActions.addToBetslip({ newSelections: [...runners, ...runners] }),
    answer({ parlay: combination(3) }),
    betslipActions.changeBetFieldByUser({ betKey: { id: BetStateId.PARLAY }, ...wager('10') }),
  );
});

test('a new price keeps the wager of a bet and says where the price went', () => {
  expect(state).toMatchObject({ selectionCount: 3, currentBetType: 'PARLAY' });
  const { parlay } = reduce(state, answer({ parlay: combination(3.5) }));
  expect(parlay.betWithOdds).toMatchObject({
    oddsChange: 'INCREASE',
    bet: { entryValue: { WAGER: { decimal: 10 }, TO_WIN: { decimal: 25 } } },
  });
  expect(reduce(state, answer({})).parlay.betWithOdds).toBeUndefined();

  // Another leg in place of one of them: the customer has changed the bet, not the bookmaker its price.
  const { legCombinations = [], ...priced } = combination(3.5);
  const other = {
    ...priced,
    legCombinations: [...legCombinations.slice(1), { runners: [{ marketId: '9', selectionId: 9 }] }],
  };
  expect(reduce(state, answer({ parlay: other })).parlay.betWithOdds?.oddsChange).toBe('NONE');
});

test('a betslip that an earlier version has stored opens with what its customer had decided', () => {
  const rewards = {
    5: { id: 5, type: 'BONUS_BET' as const, numberOfTokens: 1, balance: 25 },
    6: { id: 6, type: 'NO_SWEAT' as const, numberOfTokens: 1 },
  };
  const betKey = { id: BetStateId.PARLAY };
  const offered = reduce(state, answer({ parlay: combination(3, { rewardData: { rewards } }) }));
  const written = [
    offered,
    reduce(offered, betslipActions.changeBetFieldByUser({ betKey, ...wager('30'), inputField: 'TO_WIN' })),
    reduce(offered, betslipActions.toggleReward({ betKey, rewardId: '6' })),
    reduce(
      offered,
      betslipActions.changeBetFieldByUser({ betKey, ...wager('') }),
      betslipActions.toggleReward({ betKey, rewardId: '5' }),
    ),
  ];
  const restore = (stored: Partial<BetslipState>) =>
    restoreBetslip(INITIAL_BETSLIP_STATE, JSON.parse(JSON.stringify(stored))).decisions;
  for (const { decisions, ...stored } of written) {
    expect(restore(stored)).toEqual(decisions);
    expect(restore({ ...stored, decisions })).toEqual(decisions);
    const byName = Object.fromEntries(decisions.map(({ part, amount, reward }) => [part, { betKey, amount, reward }]));
    expect(restore({ ...stored, decisions: byName as never })).toEqual(decisions);
  }
});

/** A parlay of these selections; those that are suspended stand beside it. */
function priceParlay(marketIds: string, suspended = '') {
  const wanted = [...marketIds].map((marketId) => ({ marketId, selectionId: 7 }));
  const open = wanted.filter(({ marketId }) => !suspended.includes(marketId));
  const singles = wanted.map((leg) =>
    open.includes(leg)
      ? { key: 'NormalStraightBet' as const, bet: { legs: [leg], rewardData: { rewards: {} } } }
      : { ...leg, key: 'FailedRunnerStatusUpdate' as const, suspended: true },
  );
  const parlay = open.length > 1 ? combinationOf(wanted, 3) : undefined;
  return betslipActions.implyBetsDataReceived(documentOf(wanted, { singles, parlay }));
}
const add = (marketId: string, context: Pick<NewSelection, 'deepLinkUrl' | 'source'> = {}) =>
  betslipActions.addToBetslip({ newSelections: [{ marketId, selectionId: 7, ...context }] });
const byLink = { deepLinkUrl: 'link' };
const byFriends = { source: { kind: 'PASS_THE_LEG', collabBetSlipId: 'build' } };
const remove = (marketId: string) => betslipActions.removeSelection({ marketSelectionId: `${marketId}-7` });
const dropClosed = (marketId: string) => betslipActions.clearExpiredSelections({ selectionIds: [`${marketId}-7`] });
const five = betslipActions.changeBetFieldByUser({ betKey: { id: BetStateId.PARLAY }, ...wager('5') });

test.each<[string, Action[], wager?: number]>([
  ['goes along with a selection that the customer adds', [add('4'), priceParlay('1234')], 10],
  ['and without one that they remove', [remove('3'), priceParlay('12')], 10],
  ['also when they write it before the price has come', [add('4'), five, priceParlay('1234')], 5],
  ['isn’t meant for what a suspension leaves', [priceParlay('123', '3')]],
  ['comes back with the selection', [priceParlay('123', '3'), priceParlay('123')], 10],
  ['also after all others were gone', [priceParlay('123', '23'), priceParlay('123')], 10],
  [
    'but not once the bets that were left are placed',
    [priceParlay('123', '23'), betslipActions.placeBet({}), priceParlay('123')],
  ],
  ['nor after it was removed', [priceParlay('123', '3'), remove('3'), priceParlay('12')]],
  ['unless that was written meanwhile', [priceParlay('123', '3'), five, remove('3'), priceParlay('12')], 5],
  [
    'and what was written meanwhile stays with the smaller bet',
    [priceParlay('123', '3'), five, priceParlay('123')],
    10,
  ],
  ['isn’t meant for what is left of a closed selection', [dropClosed('3'), priceParlay('12')]],
  ['nor for one that comes by a link', [add('4', byLink), priceParlay('1234')]],
  ['nor for one that friends have put into a group build', [remove('3'), add('4', byFriends), priceParlay('124')]],
  ['nor is one that is written before such a price has come', [add('4', byLink), five, priceParlay('1234')]],
  ['but is there again without that', [add('4', byLink), priceParlay('1234'), remove('4'), priceParlay('123')], 10],
  ['and not after a suspension beside it', [add('4', byLink), priceParlay('1234', '1'), priceParlay('1234')]],
])('the wager of a parlay %s', (_name, actions, amount) => {
  const written = reduce(state, priceParlay('123'));
  expect(reduce(written, ...actions).parlay.betWithOdds?.bet.entryValue.WAGER?.decimal).toBe(amount);
});

test('a wager given up for another on a bet of another kind doesn’t come back with a suspension', () => {
  const sameGameMultiples = {
    betCombination: combination(9),
    selections: 1,
    sameGameParlays: 1,
    hasErrorPreventingSGPMultiple: false,
  };
  const two = betslipActions.changeBetFieldByUser({ betKey: { id: BetStateId.SAME_GAME_MULTIPLE }, ...wager('2') });
  const pressed = reduce(
    undefined,
    add('1'),
    add('2'),
    priceParlay('12'),
    five,
    add('3'),
    answer({ sameGameMultiples }),
  );
  const amounts = [[], [two]].map((actions) => {
    const { parlay } = reduce(pressed, ...actions, priceParlay('123', '3'));
    return parlay.betWithOdds?.bet.entryValue.WAGER?.decimal;
  });
  expect(amounts).toEqual([5, undefined]);
});

test('a same game parlay keeps its wager, and its section open, while a selection of another game is suspended', () => {
  const betKey = { id: BetStateId.SAME_GAME, eventId: 4 };
  const markets = Object.fromEntries(['1', '2'].map((marketId) => [marketId, { marketId, eventId: 4 }]));
  const betCombinations = [combinationOf(runners.slice(0, 2), 3, { isSGM: true })];
  const sameGame = { markets, sameGameParlay: { betCombinations, nonCombinableGroups: {} } };
  const multiple = { betCombination: combination(9), selections: 1, sameGameParlays: 1 };
  const whole = answer({ ...sameGame, sameGameMultiples: { ...multiple, hasErrorPreventingSGPMultiple: false } });
  const failure = { key: 'FailedRunnerStatusUpdate' as const, marketId: '3', selectionId: 7, suspended: true };
  const written = reduce(state, whole, betslipActions.changeBetFieldByUser({ betKey, ...wager('5') }));
  const suspended = answer({ ...sameGame, singles: [failure] });
  expect(reduce(written, suspended, whole).stoppedAtPricing).toEqual([]);
  expect(reduce(written, suspended).stoppedAtPricing).toEqual(['3-7']);
  expect(reduce(written, suspended).sameGameParlay[4]?.betWithOdds?.bet.stoppedSelections).toEqual(['3-7']);
  for (const actions of [[], [whole], [suspended], [suspended, whole]]) {
    const { currentBetType, sameGameParlay, betslipExpanders } = reduce(
      written,
      ...actions,
      betslipActions.toggleExpander('sgpExpanded'),
    );
    expect(sameGameParlay[4]?.betWithOdds?.bet.entryValue.WAGER?.decimal).toBe(5);
    expect(betslipExpanders.sgpExpanded || currentBetType === 'SGP').toBe(true);
  }
});

test('a parlay that comes back leaves its reward to the bet that has got it meanwhile, and says so beside a wager', () => {
  const bonusBet = { id: 5, type: 'BONUS_BET' as const, numberOfTokens: 1, balance: 25 };
  const rewardData = { rewards: { 5: bonusBet, 6: { id: 6, type: 'NO_SWEAT' as const, numberOfTokens: 2 } } };
  const parlay = answer({ parlay: combination(3, { rewardData }) });
  const take = (betKey: BetKey, rewardId = '5') => betslipActions.toggleReward({ betKey, rewardId });
  const [leg = { marketId: '', selectionId: 0 }] = runners;
  const failure = { ...leg, key: 'FailedRunnerStatusUpdate' as const, suspended: true };
  const single = { key: 'NormalStraightBet' as const, bet: { legs: runners.slice(1, 2), rewardData } };
  const getBet = (text: string, rewardId: string, ...actions: Action[]) => {
    const betKey = { id: BetStateId.PARLAY };
    const typed = betslipActions.changeBetFieldByUser({ betKey, ...wager(text) });
    const suspended = reduce(state, typed, parlay, take(betKey, rewardId), answer({ singles: [failure, single] }));
    const { entryValue, rewardData: rewards } = reduce(suspended, ...actions, parlay).parlay.betWithOdds?.bet ?? {};
    return [entryValue?.WAGER?.decimal, rewards?.selectedReward, rewards?.isRewardLost ?? false];
  };
  expect(getBet('', '5')).toEqual([25, '5', false]);
  const other = { id: BetStateId.SINGLE, marketSelectionId: '2-7' };
  const taken = take(other);
  expect(getBet('', '5', taken)).toEqual([undefined, undefined, false]);
  expect(getBet('10', '5', taken)).toEqual([10, undefined, true]);
  // Taken off there, it doesn't come back by itself.
  expect(getBet('', '5', taken, parlay, taken)).toEqual([undefined, undefined, false]);
  // There are two of these.
  expect(getBet('10', '6', take(other, '6'))).toEqual([10, '6', false]);
});

test('a token that is gone leaves the last bet that had it', () => {
  const price = (numberOfTokens: number) => {
    const rewardData = { rewards: { 6: { id: 6, type: 'NO_SWEAT' as const, numberOfTokens } } };
    const singles = runners.map((leg) => ({ key: 'NormalStraightBet' as const, bet: { legs: [leg], rewardData } }));
    return answer({ singles });
  };
  const use = (marketSelectionId: string) =>
    betslipActions.toggleReward({ betKey: { id: BetStateId.SINGLE, marketSelectionId }, rewardId: '6' });
  const getHolders = ({ selections }: BetslipState) => ids.filter((id) => selections[id]?.rewardData.selectedReward);
  const both = reduce(state, price(2), use('1-7'), use('2-7'));
  expect([both, reduce(both, price(1))].map(getHolders)).toEqual([['1-7', '2-7'], ['1-7']]);
});

test('what was wagered on a parlay isn’t meant for those selections that a late receipt leaves', () => {
  const doc = { success: true, results: [] } as never;
  const closeReceipt = (placedSelections: string[]) => {
    const placed = reduce(state, betslipActions.placeBetSuccess({ doc, placedSelections }));
    const left = reduce(placed, clearPlacedSelections(placed), answer({ parlay: combination(3) }));
    return [left.selectionCount, left.parlay.betWithOdds?.bet.entryValue.WAGER?.decimal];
  };
  expect([closeReceipt(ids.slice(0, 1)), closeReceipt(['8-7', '9-7'])]).toEqual([
    [2, undefined],
    [3, 10],
  ]);
});

test('a placed bet has done with its reward, and leaves those of others alone', () => {
  const doc = { success: true, results: [] } as never;
  const legs = [{ betRunners: [{ runner: { marketId: '1', selectionId: 7 } }] }];
  const placed = { betNo: 1, legs, wallets: [{ type: 'NO_SWEAT', walletId: '6#2' }] };
  const decisionOn = (id: string) => ({
    betKey: { id: BetStateId.SINGLE, marketSelectionId: id },
    part: id,
    hasOneLine: true,
    isBeside: false,
    legs: [id],
    missing: [],
    reward: { id: '6' },
  });
  const chosen = { ...state, decisions: ['1-7', '2-7'].map(decisionOn) };
  const { decisions } = reduce(chosen, betslipActions.placeBetSuccess({ doc, betDefinitions: [placed] }));
  expect(decisions.map(({ reward }) => reward?.id)).toEqual([undefined, '6']);
});

test('of a press that was taken in part, what was refused stays, and no wager that may be placed already', () => {
  const refused = ids.slice(0, 1);
  const doc = { success: true, results: [] } as never;
  const placed = reduce(
    state,
    betslipActions.placeBet({}),
    betslipActions.placeBetSuccess({ doc, unplacedBets: 1, unplacedSelections: refused }),
  );
  const left = reduce(placed, clearPlacedSelections(placed));
  expect([Object.keys(left.selections), left.decisions]).toEqual([refused, []]);
});

test('who goes on betting beside an open receipt finds the new selection alone, also if it was placed before', () => {
  const doc = { success: true, results: [] } as never;
  const placed = reduce(state, betslipActions.placeBet({}), betslipActions.placeBetSuccess({ doc }));
  for (const runner of [{ marketId: '9', selectionId: 7 }, ...runners.slice(0, 1)]) {
    const next = reduce(placed, betslipActions.addToBetslip({ newSelections: [runner] }));
    expect(next).toMatchObject({ selectionCount: 1, placingBetStatus: { type: 'NotPlacingBet' } });
    expect(Object.keys(next.selections)).toEqual([`${runner.marketId}-7`]);
  }
});

test('the wager of a single stays in sight when a parlay takes the first place', () => {
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1-7' };
  const add = (...newSelections: typeof runners) => betslipActions.addToBetslip({ newSelections });
  const one = reduce(undefined, add(...runners.slice(0, 1)), answer({}));
  const isExpanded = (...actions: Action[]) =>
    reduce(one, ...actions, add(...runners), answer({ parlay: combination(3) })).betslipExpanders.straightsExpanded;
  expect([isExpanded(), isExpanded(betslipActions.changeBetFieldByUser({ betKey, ...wager('10') }))]).toEqual([
    false,
    true,
  ]);
});

test('singles open below selections that can’t be combined, whichever came last, and can be folded', () => {
  const markets = { 1: { marketId: '1', eventId: 4 } };
  const betCombinations = [combinationOf(runners.slice(0, 2), 3)];
  const sameGame = answer({ markets, sameGameParlay: { betCombinations, nonCombinableGroups: {} } });
  const conflict = answer({ sameGameParlay: { betCombinations: [], nonCombinableGroups: { 5: [] } } });
  const add = betslipActions.addToBetslip({ newSelections: runners });
  const isExpanded = (...actions: Action[]) => reduce(undefined, add, ...actions).betslipExpanders.straightsExpanded;
  expect([isExpanded(conflict), isExpanded(sameGame), isExpanded(sameGame, conflict)]).toEqual([true, false, true]);
  expect(isExpanded(conflict, betslipActions.toggleExpander('straightsExpanded'), conflict)).toBe(false);
});

test('a bet goes with the selections that it needs, and the whole betslip with the last one', () => {
  const two = reduce(state, betslipActions.removeSelection({ marketSelectionId: '1-7' }));
  expect([two.selectionCount, two.parlay.betWithOdds?.bet.entryValue.WAGER?.decimal]).toEqual([2, 10]);
  const one = reduce(two, betslipActions.removeMultipleSelections({ marketSelectionIds: ['2-7', 'unknown'] }));
  expect(one).toMatchObject({ selectionCount: 1, parlay: {}, currentBetType: 'PARLAY' });
  const none = reduce(
    one,
    betslipActions.implyBetsDataRequested(),
    betslipActions.removeSelectionsWithMarketIds(['3']),
  );
  expect(none).toMatchObject({ selectionCount: 0, currentBetType: 'EMPTY_BETSLIP', requestingBetslipBets: false });
  // An answer that was still on its way.
  expect(reduce(none, answer({ parlay: combination(3) }))).toEqual(none);
});

test('a wager that only a bonus bet wrote is never more than the bonus bet has left', () => {
  const bonusBet = { id: 5, type: 'BONUS_BET' as const, numberOfTokens: 1, balance: 25 };
  const offered = combination(3, { rewardData: { rewards: { 5: bonusBet }, bonusBets: ['5'] } });
  const betKey = { id: BetStateId.PARLAY };
  const empty = reduce(
    state,
    betslipActions.changeBetFieldByUser({ betKey, ...wager('') }),
    answer({ parlay: offered }),
  );
  const filled = reduce(empty, betslipActions.toggleReward({ betKey, rewardId: '5' }));
  expect(filled.parlay.betWithOdds?.bet.entryValue.WAGER?.decimal).toBe(25);
  const kept = reduce(filled, answer({ parlay: offered }));
  expect(kept.parlay.betWithOdds?.bet.rewardData.selectedReward).toBe('5');
  const smaller = { ...offered, rewardData: { ...offered.rewardData, rewards: { 5: { ...bonusBet, balance: 10 } } } };
  expect(reduce(kept, answer({ parlay: smaller })).parlay.betWithOdds?.bet.entryValue).toMatchObject({
    WAGER: { decimal: 10, updatedBy: 'BONUS_BET' },
    TO_WIN: { decimal: 20 },
  });
  const gone = reduce(kept, answer({ parlay: combination(3) }));
  expect(gone.parlay.betWithOdds?.bet).toMatchObject({ entryValue: { WAGER: {}, TO_WIN: {} } });
  expect(gone.parlay.betWithOdds?.bet.entryValue.WAGER?.decimal).toBeUndefined();

  // The customer has emptied the field to write in it.
  const emptied = reduce(
    kept,
    betslipActions.changeBetFieldByUser({ betKey, ...wager('') }),
    answer({ parlay: offered }),
  );
  // A boost takes the place of the bonus bet, and nobody has typed what it paid for.
  const boost = { id: 6, type: 'PROFIT_BOOST' as const, numberOfTokens: 1, generosity: 30 };
  const boosted = reduce(
    kept,
    answer({ parlay: combination(3, { rewardData: { rewards: { 5: bonusBet, 6: boost } } }) }),
    betslipActions.toggleReward({ betKey, rewardId: '6' }),
  );
  for (const { parlay } of [emptied, boosted]) {
    expect(parlay.betWithOdds?.bet.entryValue.WAGER?.decimal).toBeUndefined();
  }
});

test('a bet that the betslip no longer shows first gives up its wager, and the reward that another bet may want', () => {
  const rewardData = { rewards: { 5: { id: 5, type: 'BONUS_BET' as const, numberOfTokens: 1, balance: 25 } } };
  const markets = Object.fromEntries(runners.map(({ marketId }) => [marketId, { marketId, eventId: 4 }]));
  const betCombinations = [combinationOf(runners.slice(1), 3, { isSGM: true, rewardData })];
  const sameGame = { markets, sameGameParlay: { betCombinations, nonCombinableGroups: {} } };
  const betKey = { id: BetStateId.SAME_GAME, eventId: 4 };
  const paid = reduce(
    state,
    answer(sameGame),
    betslipActions.toggleReward({ betKey, rewardId: '5' }),
    answer(sameGame),
  );
  const multiple = { betCombination: combination(9), selections: 1, sameGameParlays: 1 };
  const wider = answer({ ...sameGame, sameGameMultiples: { ...multiple, hasErrorPreventingSGPMultiple: false } });
  const getBet = (current: BetslipState) => {
    const { entryValue, rewardData: rewards } = current.sameGameParlay[4]?.betWithOdds?.bet ?? {};
    return [entryValue?.WAGER?.decimal, rewards?.selectedReward];
  };
  expect([paid, reduce(paid, wider)].map(getBet)).toEqual([
    [25, '5'],
    [undefined, undefined],
  ]);
});

test('round robins go with the last selection that is ticked for them', () => {
  const priced = reduce(
    state,
    answer({ scope: 'MULTIPLES', roundRobins: [combination(2, { betType: 'DOUBLE', numLines: 3 })] }),
    betslipActions.toggleRoundRobinLeg('1-7'),
  );
  const remove = (marketSelectionId: string) => reduce(priced, betslipActions.removeSelection({ marketSelectionId }));
  expect(Object.keys(remove('2-7').roundRobin.bets)).toEqual(['DOUBLE']);
  const unticked = reduce(priced, betslipActions.toggleRoundRobinLeg('2-7'));
  expect(reduce(unticked, betslipActions.removeSelection({ marketSelectionId: '3-7' })).roundRobin.bets).toEqual({});
  expect(reduce(unticked, betslipActions.removeSelection({ marketSelectionId: 'unknown' }))).toBe(unticked);
});

test('what was typed for a round robin stays as long as the selections are enough for one', () => {
  const betKey = { id: BetStateId.ROUND_ROBIN, betType: 'DOUBLE' };
  const typed = reduce(
    state,
    betslipActions.addToBetslip({ newSelections: [{ marketId: '4', selectionId: 7 }] }),
    answer({ scope: 'MULTIPLES', roundRobins: [combination(2, { betType: 'DOUBLE', numLines: 6 })] }),
    betslipActions.changeBetFieldByUser({ betKey, ...wager('5') }),
  );
  const isKept = (marketSelectionIds: string[]) =>
    reduce(typed, betslipActions.removeMultipleSelections({ marketSelectionIds })).decisions.some(
      (decision) => decision.betKey.id === betKey.id,
    );
  expect([isKept(ids.slice(2)), isKept(ids.slice(1))]).toEqual([true, false]);
});

test('the parlay among the round robins has its wager again once the selection that made it one of several has gone', () => {
  const betKey = { id: BetStateId.ROUND_ROBIN, betType: 'TREBLE' };
  const price = (numLines: number) =>
    answer({ scope: 'MULTIPLES', roundRobins: [combination(4, { betType: 'TREBLE', numLines })] });
  const getWager = (...actions: Action[]) =>
    reduce(state, price(1), betslipActions.changeBetFieldByUser({ betKey, ...wager('5') }), ...actions).roundRobin.bets
      .TREBLE?.bet.entryValue.WAGER?.decimal;
  const add = betslipActions.addToBetslip({ newSelections: [{ marketId: '4', selectionId: 7 }] });
  const remove = betslipActions.removeSelection({ marketSelectionId: '4-7' });
  expect([getWager(add, price(4)), getWager(add, price(4), remove, price(1))]).toEqual([undefined, 5]);
});

test('a round robin whose selection is suspended has its wager again with that, but not once what was left is placed', () => {
  const betKey = { id: BetStateId.ROUND_ROBIN, betType: 'DOUBLE' };
  const price = (legs: typeof runners, numLines: number) =>
    answer({ scope: 'MULTIPLES', roundRobins: [combinationOf(legs, 4, { betType: 'DOUBLE', numLines })] });
  const getWager = (...actions: Action[]) =>
    reduce(
      state,
      price(runners, 3),
      betslipActions.changeBetFieldByUser({ betKey, ...wager('5') }),
      price(runners.slice(1), 1),
      ...actions,
      price(runners, 3),
    ).roundRobin.bets.DOUBLE?.bet.entryValue.WAGER?.decimal;
  expect([getWager(), getWager(betslipActions.placeBet({}))]).toEqual([5, undefined]);
});

test('what was typed for a double when its selections had just been unticked is not for the next double', () => {
  const betKey = { id: BetStateId.ROUND_ROBIN, betType: 'DOUBLE' };
  const price = (...legs: typeof runners) =>
    answer({
      scope: 'MULTIPLES',
      roundRobins: legs.length > 1 ? [combinationOf(legs, 4, { betType: 'DOUBLE' })] : [],
      selections: { requested: legs, all: runners },
    });
  const [first, second, third] = runners;
  const typed = reduce(
    state,
    betslipActions.toggleRoundRobinLeg('3-7'),
    price(first!, second!),
    ...['3-7', '2-7', '1-7'].map((id) => betslipActions.toggleRoundRobinLeg(id)),
    betslipActions.changeBetFieldByUser({ betKey, ...wager('5') }),
    price(third!),
    betslipActions.toggleRoundRobinLeg('1-7'),
    price(first!, third!),
  );
  expect(typed.roundRobin.bets.DOUBLE?.bet.entryValue.WAGER?.decimal).toBeUndefined();
});

test('a reward on a bet of the round robins is free again once there are none', () => {
  const rewardData = { rewards: { 5: { id: 5, type: 'BONUS_BET' as const, numberOfTokens: 1, balance: 25 } } };
  const rewarded = reduce(
    state,
    answer({ scope: 'MULTIPLES', parlay: combination(9, { rewardData }) }),
    betslipActions.toggleReward({
      betKey: { id: BetStateId.ROUND_ROBIN, betType: 'TREBLE' },
      rewardId: '5',
    }),
  );
  const getReward = (alternativeScopes: BetslipDocument['alternativeScopes']) =>
    reduce(rewarded, answer({ alternativeScopes })).roundRobin.bets.TREBLE?.bet.rewardData.selectedReward;
  expect([getReward(['MULTIPLES']), getReward([])]).toEqual(['5', undefined]);
});

test('each view keeps its own bets: an answer for one leaves those of the others alone', () => {
  const roundRobins = [combination(2, { betType: 'DOUBLE', numLines: 3 })];
  const next = reduce(state, answer({ scope: 'MULTIPLES', parlay: combination(9), roundRobins }));
  expect(next.parlay).toBe(state.parlay);
  expect(Object.keys(next.roundRobin.bets)).toEqual(['TREBLE', 'DOUBLE']);
  expect(next.roundRobin.bets.TREBLE?.bet.entryValue.WAGER?.decimal).toBeUndefined();
});

test('a teaser keeps its spread while that is on offer, and shows its legs until they leave the betslip', () => {
  const offers = (...offsets: number[]) =>
    offsets.map((offset) => ({ edge: 'TEASER' as const, offset, edgeMaxStake: offset * 10 }));
  const teasers = (...offsets: number[]) => ({
    9: {
      competitionId: '9',
      betCombination: combination(2, { availableEdges: ['TEASER'], edgeOffers: offers(...offsets) }),
      eligibleRunners: runners,
      teaserCompetition: { name: 'NFL', startingSpread: 6.5 },
    },
  });
  const price = (current: BetslipState, ...offsets: number[]) =>
    reduce(current, answer({ scope: 'TEASER', teasers: teasers(...offsets) }));
  const getTeaser = (current: BetslipState) => current.teaser.bets[9];

  const first = price(state, 7, 6, 6.5);
  expect(getTeaser(first)?.teaserBet).toMatchObject({ chosenOffer: { offset: 6.5 }, bet: { betMaxStake: 65 } });
  const [, , widest] = getTeaser(first)?.teaserBet?.bet.offers ?? [];
  if (!widest) throw new Error('There is no third spread.');
  const moved = reduce(first, betslipActions.changeTeaserChosenOffset({ groupId: 9, chosenOffer: widest }));
  expect(getTeaser(price(moved, 6, 7))?.teaserBet?.chosenOffer?.offset).toBe(7);
  expect(getTeaser(price(moved, 6, 6.5))?.teaserBet?.chosenOffer?.offset).toBe(6);

  // What was typed for a teaser goes with the last leg but one, whatever else is on the betslip.
  const teaserKey = { id: BetStateId.TEASER, groupId: 9 };
  const typed = reduce(
    moved,
    betslipActions.changeBetFieldByUser({ betKey: teaserKey, ...wager('5') }),
    betslipActions.addToBetslip({ newSelections: ['4', '5'].map((marketId) => ({ marketId, selectionId: 7 })) }),
  );
  const isKept = (marketSelectionIds: string[]) =>
    reduce(typed, betslipActions.removeMultipleSelections({ marketSelectionIds })).decisions.some(
      (decision) => decision.betKey.id === teaserKey.id,
    );
  expect([isKept(ids.slice(2)), isKept(ids.slice(1))]).toEqual([true, false]);

  // Selections that exclude each other make none: its wager isn't placed beside another's, so it mustn't stand there.
  const { 9: teaser } = teasers(6, 6.5);
  const runnerFailures = [{ failureCode: 'INVALID_TEASER_COMBINATION' as const }];
  const excluded = reduce(typed, answer({ scope: 'TEASER', teasers: { 9: { ...teaser, runnerFailures } } }));
  const getWager = (current: BetslipState) => getTeaser(current)?.teaserBet?.bet.entryValue.WAGER?.decimal;
  expect([getWager(typed), getWager(excluded), getWager(price(excluded, 6, 6.5))]).toEqual([5, undefined, 5]);

  // Too few ticked legs have no price: they stay on show, and can't be placed.
  const unpriced = reduce(moved, answer({ scope: 'TEASER' }));
  expect(getTeaser(unpriced)).toMatchObject({ displayLegs: runners, teaserBet: { bet: { legs: [] } } });
  expect(reduce(moved, betslipActions.removeMultipleSelections({ marketSelectionIds: ids })).teaser.bets).toEqual({});
});

test('clearing keeps what the customer has set, and the trending legs as the region has them', () => {
  createTestFlags({ [Flag.VOLTI_ENABLE_BETSLIP_TRENDING_LEGS_EXPANDED_BY_DEFAULT]: true });
  const set = [betslipActions.setAcceptLowerOdds(true), betslipActions.toggleExpander('sgpExpanded')];
  expect(reduce(state, ...set, betslipActions.clearBetslip())).toMatchObject({
    acceptLowerOdds: true,
    selections: {},
    parlay: {},
    betslipExpanders: { sgpExpanded: false, trendingLegsExpanded: true },
  });
});

test.each([
  [{ id: BetStateId.PARLAY }, undefined, true],
  [{ id: BetStateId.SAME_GAME, eventId: 1 }, 'SGP', true],
  [{ id: BetStateId.SAME_GAME, eventId: 1 }, 'SGP_PLUS', false],
  [{ id: BetStateId.ROUND_ROBIN, betType: 'DOUBLE' }, undefined, false],
] as const)('a cursor in %o on a betslip of type %s shows the overlay: %s', (betKey, currentBetType, isVisible) => {
  const focus = { betKey, currentBetType, inputField: 'WAGER' as const, isFocused: true };
  expect(reduce(state, betslipActions.focusInputField(focus)).isOverlayVisible).toBe(isVisible);
});
