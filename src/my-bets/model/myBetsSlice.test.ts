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

test('pages follow each other; the bet that joins them stands once', () => {
  const first = range(1, BATCH);
  const { activeBets } = reduce(page(...first), own.activeBetsRequestMore(), page(BATCH, 21, 22));
  expect(activeBets.bets.map(({ betId }) => Number(betId))).toEqual(range(1, 22));
  expect(activeBets).toMatchObject({ fromRecord: BATCH + 1, toRecord: 2 * BATCH, isLoadingBets: false });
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

test('who comes back gets the list anew as far as they have read; what is as it was isn’t drawn again', () => {
  const pages = [page(...range(1, BATCH)), own.activeBetsRequestMore(), page(...range(BATCH, 21))];
  expect(reduce(...pages, own.activeBetsOutdate('30')).activeBets).toMatchObject({
    fromRecord: 1,
    toRecord: 49,
    bets: { length: 40 },
  });
  const loaded = stateAfter([page(...range(1, BATCH)), own.activeBetsOutdate('5')]);
  const returned = stateAfter([page(...range(0, BATCH))], loaded);
  const [old, current] = [loaded, returned].map(({ defaultState }) => defaultState.records.activeBets.bets);
  expect(current?.map(({ betId }) => Number(betId))).toEqual(range(0, BATCH));
  expect(current?.slice(1).every((bet) => old?.includes(bet))).toBe(true);
});

test('a tab that is left for good starts anew', () => {
  expect(reduce(page(1), own.resetMyBets(MyBetsTab.SETTLED)).activeBets.bets).toHaveLength(1);
  expect(reduce(page(1), own.resetMyBets(MyBetsTab.ACTIVE)).activeBets).toEqual({
    ...MY_BETS_STATE_RECORDS_INITIAL_STATE,
    renewals: 1,
  });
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
  ['followed before its game', legOn({ result: null, startTime: '2026-09-14T17:05:00Z' }), {}, false],
  ['whose game begins late', legOn({ result: null, startTime: '2026-09-13T23:55:00Z' }), {}, false],
  ['decided at the start', legOn({ result: 'WON', startTime: '2026-09-13T23:55:00Z' }), {}, true],
  ['an outright', legOn({ inPlay: true, marketLevel: 'AVB_COMPETITION' }), {}, false],
  ['settled an hour ago', legOn(), { settledDate: '2026-09-13T23:00:00Z' }, true],
  ['settled without a start', legOn({ startTime: undefined }), { settledDate: '2026-09-13T23:00:00Z' }, false],
  [
    'cashed out whose game begins late',
    legOn({ startTime: '2026-09-13T23:55:00Z' }),
    { settledDate: '2026-09-13T23:50:00Z' },
    false,
  ],
  ['settled long ago', legOn(), { settledDate: '2026-09-12T23:00:00Z' }, false],
])('a selection %s shows a score: %3$s', (_name, leg, change, isShown) => {
  const bets = [betOf({ ...change, legs: [leg] })];
  const { activeBets } = reduce(own.activeBetsReceiveData({ bets, moreAvailable: false, numberOfMatches: 1 }));
  expect(activeBets.bets[0]?.legs[0]?.parts[0]?.showScoreboard).toBe(isShown);
  expect(activeBets.allLiveEventIds).toEqual(isShown ? [5] : []);
});
