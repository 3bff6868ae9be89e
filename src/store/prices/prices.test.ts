import { expect, test } from 'vitest';
import type { OddsRecord } from '#/services/documents/odds';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { eventContentReceived, receiveMarkets, ReceiveMarketSource } from '../content/contentActions';
import type { MarketRecord } from '../content/contentRecords';
import { calcHandicapChange, calcOddsChange, type OddsChange } from './movement';
import { getStatus, type RunnerInfo } from './runnerInfo';
import { runnerInfosReducer } from './runnerInfosSlice';

test.each<[previous: number | undefined, next: number | undefined, last: OddsChange | undefined, moved: OddsChange]>([
  [undefined, 2, undefined, 'NONE'],
  [2, 2.1, 'DECREASE', 'INCREASE'],
  [2, 1.9, 'INCREASE', 'DECREASE'],
  [2, 2, 'INCREASE', 'INCREASE'],
  [2, 2, undefined, 'NONE'],
  [2, undefined, 'DECREASE', 'DECREASE'],
  [0, -1.5, undefined, 'DECREASE'],
  // The same legs in another order.
  [1.91 * 1.85 * 2.03, 1.85 * 2.03 * 1.91, undefined, 'NONE'],
])('from %s to %s after %s: %s', (previous, next, last, moved) => {
  const toOdds = (decimalOdds: number | undefined) => (decimalOdds === undefined ? undefined : { decimalOdds });
  expect(calcOddsChange({ prevOdds: toOdds(previous), nextOdds: toOdds(next), lastMovement: last })).toBe(moved);
  expect(calcHandicapChange({ oldHandicap: previous, newHandicap: next, previousMovement: last })).toBe(moved);
});

test('a runner is as its market allows', () => {
  expect(getStatus('OPEN', 'SUSPENDED')).toBe('SUSPENDED');
  expect(getStatus('SUSPENDED', 'ACTIVE')).toBe('SUSPENDED');
  expect(getStatus('CLOSED', 'ACTIVE')).toBeUndefined();
});

const odds = (decimalOdds: number) =>
  ({
    trueOdds: { decimalOdds: { decimalOdds } },
    decimalDisplayOdds: { decimalOdds },
    americanDisplayOdds: { americanOddsInt: Math.round((decimalOdds - 1) * 100) },
  }) satisfies OddsRecord;

const runner = { marketId: 'M', selectionId: 1 };
const known: RunnerInfo = {
  marketSelectionId: 'M-1',
  runnerStatus: 'ACTIVE',
  handicap: 3.5,
  handicapChange: 'NONE',
  oddsChange: 'NONE',
  ...odds(2),
};
const moved: RunnerInfo = { ...known, oddsChange: 'INCREASE', handicapChange: 'DECREASE' };

function marketsWith(price: Partial<NonNullable<MarketRecord['runners']>[number]>, marketStatus = 'OPEN' as const) {
  const priced = { selectionId: 1, runnerStatus: 'ACTIVE', handicap: 3.5, winRunnerOdds: odds(2), ...price } as const;
  return { M: { marketId: 'M', marketStatus, runners: [priced] } };
}
const content = (...given: Parameters<typeof marketsWith>) =>
  receiveMarkets({ markets: marketsWith(...given), marketsIdsToRemove: [] });
const prices = (markets: Record<string, MarketRecord>, marketsIdsToRemove: string[] = []) =>
  receiveMarkets({ markets, marketsIdsToRemove }, true, ReceiveMarketSource.SMP);
const priced = (singles: object[]) => ({ type: betslipActions.implyBetsDataReceived.type, payload: { singles } });
const single = (price: number, handicap?: number) =>
  priced([{ key: 'NormalStraightBet', bet: { legs: [{ ...runner, handicap }] }, winAvgOdds: odds(price) }]);
const refusedSingle = (refusal: object) => priced([{ key: 'FailedRunnerStatusUpdate', ...runner, ...refusal }]);
const refusal = (failureCode: string, winOdds?: OddsRecord) => ({
  type: betslipActions.placeBetError.type,
  payload: {
    doc: {
      results: [
        {
          runners: [{ runner: { ...runner, handicap: 4.5 }, failureCode }],
          ...(winOdds && { legs: [{ leg: { betRunners: [{ runner }] }, winOdds }] }),
        },
      ],
    },
  },
});
const added = { type: betslipActions.addToBetslip.type, payload: { newSelections: [runner] } };
const toggled = { type: betslipActions.toggleSelection.type, payload: { runner } };

type Case = [name: string, before: RunnerInfo | undefined, action: { type: string }, after: RunnerInfo | undefined];

test.each<Case>([
  ['content brings the first price', undefined, content({}), known],
  ['content without American odds brings none', undefined, content({ winRunnerOdds: {} }), undefined],
  ['content without a line', undefined, content({ handicap: undefined }), { ...known, handicap: 0 }],
  ['content never overwrites a price', known, content({ winRunnerOdds: odds(9) }), known],
  ['an event page brings prices, too', undefined, eventContentReceived()({ markets: marketsWith({}) }), known],

  [
    'a higher price',
    known,
    prices(marketsWith({ winRunnerOdds: odds(2.2) })),
    { ...known, ...odds(2.2), oddsChange: 'INCREASE' },
  ],
  [
    'a lower line',
    known,
    prices(marketsWith({ handicap: 2.5 })),
    { ...known, handicap: 2.5, handicapChange: 'DECREASE' },
  ],
  ['the same price keeps a movement on show', moved, prices(marketsWith({})), moved],
  [
    'a suspended market',
    known,
    prices({ M: { ...marketsWith({ winRunnerOdds: odds(2.2) }).M, marketStatus: 'SUSPENDED' } }),
    { ...known, ...odds(2.2), oddsChange: 'INCREASE', runnerStatus: 'SUSPENDED' },
  ],
  [
    'a suspended market without its runners',
    known,
    prices({ M: { marketId: 'M', marketStatus: 'SUSPENDED' } }),
    { ...known, runnerStatus: 'SUSPENDED' },
  ],
  [
    'a price without any status',
    known,
    prices({ M: { ...marketsWith({ runnerStatus: undefined }).M, marketStatus: undefined } }),
    known,
  ],
  ['a closed market', known, prices({}, ['M']), { ...known, runnerStatus: 'REMOVED' }],
  ['another market closes', known, prices({}, ['M-']), known],

  [
    'a priced single, whose winnings follow at once',
    known,
    single(1.8, 3.5),
    { ...known, ...odds(1.8), trueOdds: known.trueOdds, pricedTrueOdds: odds(1.8).trueOdds, oddsChange: 'DECREASE' },
  ],
  [
    'the market’s own price after that',
    { ...known, pricedTrueOdds: odds(1.8).trueOdds, oddsChange: 'DECREASE' },
    prices(marketsWith({ winRunnerOdds: odds(1.8) })),
    { ...known, ...odds(1.8), oddsChange: 'DECREASE' },
  ],
  [
    'a priced single of an unknown runner',
    undefined,
    single(1.8),
    { ...known, handicap: 0, ...odds(1.8), trueOdds: undefined, pricedTrueOdds: odds(1.8).trueOdds },
  ],
  ['a priced single that says nothing new', moved, single(2, 3.5), moved],
  ['a closed single', known, refusedSingle({ isClosed: true, suspended: true }), { ...known, runnerStatus: 'REMOVED' }],
  [
    'a single that the customer’s country may not bet on',
    known,
    refusedSingle({ suspended: true, failureCode: 'SELECTION_BLOCKED_FOR_USER_COUNTRY' }),
    { ...known, runnerStatus: 'SUSPENDED', isBlockedHere: true },
  ],
  [
    'the next price of it',
    { ...known, runnerStatus: 'SUSPENDED', isBlockedHere: true },
    prices(marketsWith({})),
    { ...known, runnerStatus: 'SUSPENDED', isBlockedHere: true },
  ],
  ['one that it may bet on after all', { ...known, isBlockedHere: true }, single(2, 3.5), known],
  ['a closed single of an unknown runner', undefined, refusedSingle({ isClosed: true }), undefined],

  ['adding settles the movements', moved, added, known],
  ['so does a toggle', moved, toggled, known],
  ['adding an unknown runner', undefined, added, undefined],

  [
    'a refused price',
    known,
    refusal('REQUESTED_PRICE_NOT_AVAILABLE', odds(1.5)),
    {
      ...known,
      ...odds(1.5),
      oddsChange: 'DECREASE',
      handicap: 4.5,
      handicapChange: 'INCREASE',
    },
  ],
  ['a market that has gone', known, refusal('MARKET_NOT_FOUND'), { ...known, runnerStatus: 'REMOVED' }],
  ['a refusal of an unknown runner', undefined, refusal('RUNNER_SUSPENDED'), { runnerStatus: 'SUSPENDED' }],
])('%s', (_name, before, action, after) => {
  const other = { ...known, marketSelectionId: 'N-1' };
  const infos = { 'N-1': other, ...(before && { 'M-1': before }) };
  const next = runnerInfosReducer(infos, action);
  expect(next['M-1']).toEqual(after);
  expect(next['N-1']).toBe(other);
  // Views compare by identity: nothing new is the same object.
  if (before === after) expect(next).toBe(infos);
});
