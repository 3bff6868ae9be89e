import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { runnerNameContainsOverUnderKeyword } from '#/config/text/handicaps';
import type { CachedMarket, CachedRunner } from '#/store/content/contentRecords';
import { getMarketSelectionRunnerDetails } from '#/store/maths/wasPrice';
import type { RootState } from '#/store/storeTypes';

type Market = CachedMarket | undefined;
type BetslipSelections = RootState['betslip']['selections'];

/** The market and the selection behind a runner's key. */
export function splitRunnerId(runnerKey: string): { marketId: string; selectionId: number } {
  const [marketId = '', selectionId] = runnerKey.split('-');
  return { marketId, selectionId: Number(selectionId) };
}

/** One of its own for each component, which asks it for one runner only. */
const createRunnerSelector =
  <Result>(read: (runner: CachedRunner | undefined) => Result) =>
  () =>
    weakMapMemoize((market: Market, selectionId: number | string) =>
      read(market && getMarketSelectionRunnerDetails(market, Number(selectionId))),
    );

// The line of a cached runner lives with its price: only the name tells a total.
const isSideOfTotal = (runner: CachedRunner | undefined) =>
  runnerNameContainsOverUnderKeyword(runner?.runnerName ?? '');

export const createIsOverUnder = createRunnerSelector(isSideOfTotal);
/** "over" or "under" for a side of a total. */
export const createGetOverUnder = createRunnerSelector((runner) =>
  isSideOfTotal(runner) ? /\b(over|under)\b/i.exec(runner?.runnerName ?? '')?.[1]?.toLowerCase() : undefined,
);
export const createGetRunnerName = createRunnerSelector((runner) => runner?.runnerName ?? '');

export const createIsHighlighted = () => (selections: BetslipSelections, runnerKey: string) => runnerKey in selections;

/** A button for several runners is lit when all of them are on the betslip. */
export const createIsHighlightedMulti = () =>
  createSelector(
    (selections: BetslipSelections) => selections,
    (_selections: BetslipSelections, runnerKeys: readonly string[]) => runnerKeys,
    (selections, runnerKeys) => runnerKeys.length > 0 && runnerKeys.every((key) => key in selections),
  );
