import { beforeEach, expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { MY_BETS_RECORDS_BATCH as BATCH } from '#/services/documents/myBets';
import {
  myBetsDefaultStateFilterActions as filter,
  myBetsDefaultStateRecordsActions as own,
  myBetsDefaultStateRecordsBetBackActions as tokens,
} from './myBetsActions';
import { MY_BETS_STATE_RECORDS_INITIAL_STATE } from './myBetsRecords';
import { myBetsReducer } from './myBetsSlice';
import { MyBetsTab } from './myBetsVocabulary';
import { betOf, legOn } from './testBets';

beforeEach(() => {
  createTestFlags();
  vi.useFakeTimers({ now: Date.UTC(2026, 8, 14) });
  return () => vi.useRealTimers();
});

const page = (...betIds: number[]) =>
  own.activeBetsReceiveData({
    bets: betIds.map((betId) => betOf({ betId: String(betId) })),
    moreAvailable: true,
    numberOfMatches: 100,
  });
const stateAfter = (actions: { type: string }[], before = myBetsReducer(undefined, { type: 'start' })) =>
  actions.reduce((state, action) => myBetsReducer(state, action), before);
const reduce = (...actions: { type: string }[]) => stateAfter(actions).defaultState.records;
const range = (from: number, count: number) => Array.from({ length: count }, (_value, index) => from + index);

test('pages follow each other; one that is answered twice stands once', () => {
  const first = range(1, BATCH);
  const { activeBets } = reduce(page(...first), own.activeBetsRequestMore(), page(21, 22), page(23, 24));
  expect(activeBets.bets.map(({ betId }) => Number(betId))).toEqual([...first, 23, 24]);
  expect(activeBets).toMatchObject({ fromRecord: BATCH + 1, toRecord: 2 * BATCH, isLoadingBets: false });
});

test('a bet that has moved on to the next page stands once', () => {
  const { activeBets } = reduce(page(...range(1, BATCH)), own.activeBetsRequestMore(), page(BATCH, BATCH + 1));
  expect(activeBets.bets.map(({ betId }) => Number(betId))).toEqual(range(1, BATCH + 1));
  // Another one must have come above it.
  expect(activeBets.outdatedBetIds).toEqual([String(BATCH)]);
});

test('after a failure the same page is asked for again; a page on its way is not asked for twice', () => {
  const { activeBetsRequestMore: more, activeBetsReceiveError: fail } = own;
  const first = page(...range(1, BATCH));
  const failed = reduce(first, more(), more(), fail()).activeBets;
  expect(failed).toMatchObject({ fromRecord: BATCH + 1, isError: true, bets: { length: BATCH } });
  const again = reduce(first, more(), fail(), more()).activeBets;
  expect(again).toMatchObject({ fromRecord: BATCH + 1, isError: false, isLoadingBets: true });
});

test('another order starts the list anew', () => {
  const sortInstructions = { sortDirection: 'ASC', sortParameter: 'PLACEMENT_DATE' } as const;
  const sorted = reduce(page(1, 2), filter.filterBetsByCashout(['1']), filter.sortBets(sortInstructions));
  expect(sorted.activeBets).toMatchObject({ bets: [], fromRecord: 1, filteredBetIds: ['1'], sortInstructions });
});

test.each([
  ['nothing has changed', 1, range(1, BATCH), range(1, 60)],
  ['two have come', 1, range(-1, BATCH), range(-1, 62)],
  ['two have come above them', 41, range(29, BATCH), range(1, 60)],
  ['two have gone above them', 41, range(33, BATCH), range(1, 60)],
  ['one of them has gone', 41, [...range(31, 5), ...range(37, 15)], [...range(1, 35), ...range(37, 24)]],
])('who comes back gets a page around the bets that they see: %s', (_name, seen, answer, expected) => {
  const more = own.activeBetsRequestMore();
  const loaded = stateAfter([
    page(...range(1, BATCH)),
    more,
    page(...range(21, BATCH)),
    more,
    page(...range(41, BATCH)),
  ]);
  const returned = stateAfter([own.activeBetsOutdate(String(seen)), page(...answer)], loaded);
  const [before, after] = [loaded, returned].map(({ defaultState }) => defaultState.records.activeBets);
  expect(after?.bets.map(({ betId }) => Number(betId))).toEqual(expected);
  // What is as it was isn't drawn anew.
  expect(after?.bets.filter((bet) => before?.bets.includes(bet)).length).toBe(expected.filter((id) => id > 0).length);
  expect(after?.outdatedBetIds).not.toContain(String(seen));
  expect(after?.outdatedBetIds).toContain(seen === 1 ? '60' : '1');
});

test('who comes back further down finds the newest bets, too, on the way up', () => {
  const loaded = [page(...range(1, BATCH)), own.activeBetsRequestMore(), page(...range(21, BATCH))];
  const unchanged = reduce(...loaded, own.activeBetsOutdate('15'), page(...range(5, BATCH))).activeBets;
  expect(unchanged.outdatedBetIds).not.toContain('5');
  // Six have come: the page around the seen one brings two of them, and those around these the others.
  const returned = [...loaded, own.activeBetsOutdate('15'), page(...range(-1, BATCH))];
  const first = reduce(...returned).activeBets;
  expect([first.fromRecord, first.bets[0]?.betId]).toEqual([5, '-1']);
  expect(first.outdatedBetIds).toContain('-1');
  const { activeBets } = reduce(...returned, own.activeBetsRenew('-1'), page(...range(-5, BATCH)));
  expect(activeBets.bets.map(({ betId }) => Number(betId))).toEqual(range(-5, 46));
  expect(activeBets.outdatedBetIds).not.toContain('-5');
});

test('after bets have ended unseen, those that have moved up from the next page are asked for', () => {
  const next = own.activeBetsReceiveData({
    bets: range(24, BATCH).map((betId) => betOf({ betId: String(betId) })),
    moreAvailable: true,
    numberOfMatches: 97,
  });
  const { activeBets } = reduce(page(...range(1, BATCH)), own.activeBetsRequestMore(), next);
  expect(activeBets.outdatedBetIds).toEqual(['24']);
});

test('a tab that is left for good starts anew', () => {
  expect(reduce(page(1), own.resetMyBets(MyBetsTab.SETTLED)).activeBets.bets).toHaveLength(1);
  expect(reduce(page(1), own.resetMyBets(MyBetsTab.ACTIVE)).activeBets).toEqual(MY_BETS_STATE_RECORDS_INITIAL_STATE);
});

test('a bet-back token ends its bet, and is offered for no other one', () => {
  const offered = {
    1: [{ tokenId: 'a', tokenRef: '' }],
    2: [
      { tokenId: 'a', tokenRef: '' },
      { tokenId: 'b', tokenRef: '' },
    ],
  };
  const state = reduce(
    page(1, 2),
    tokens.receiveBetBackTokens(offered),
    tokens.applyBetBackTokensSuccess({ tokenId: 'a', tokenValue: 5, betId: '1' }),
  );
  expect(state.betBackTokens).toEqual({ 2: [{ tokenId: 'b', tokenRef: '' }] });
  expect(state.activeBets.bets).toMatchObject([
    { isSettled: true, result: 'VOID_WITH_TOKEN', appliedReward: { type: 'BET_BACK', bonusBetBalancePayout: 5 } },
    { isSettled: false },
  ]);
});

test.each([
  ['in play', legOn({ inPlay: true }), {}, true],
  ['to come', legOn(), {}, false],
  ['without a result that the service already follows', legOn({ result: null }), {}, true],
  ['an outright', legOn({ inPlay: true, marketLevel: 'AVB_COMPETITION' }), {}, false],
  ['settled an hour ago', legOn(), { settledDate: '2026-09-13T23:00:00Z' }, true],
  ['settled long ago', legOn(), { settledDate: '2026-09-12T23:00:00Z' }, false],
])('a selection %s shows a score: %3$s', (_name, leg, change, isShown) => {
  const bets = [betOf({ ...change, legs: [leg] })];
  const { activeBets } = reduce(own.activeBetsReceiveData({ bets, moreAvailable: false, numberOfMatches: 1 }));
  expect(activeBets.bets[0]?.legs[0]?.parts[0]?.showScoreboard).toBe(isShown);
  expect(activeBets.allLiveEventIds).toEqual(isShown ? [5] : []);
});
