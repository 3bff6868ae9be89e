import type { QuickBetsMarket, QuickBetsSelection } from '#/services/documents/live/quickBets';
import type { Market, Runner } from '../../../world/worldTypes.ts';

const selectionsInShortList = 5;

export const toSelections = (
  { marketId }: Market,
  runners: readonly Runner[],
  shorten?: (runner: Runner) => string,
): QuickBetsSelection[] =>
  runners.map((runner) => ({
    key: `${marketId}-${runner.selectionId}`,
    selectionId: runner.selectionId,
    selectionName: runner.name,
    ...(shorten && { shortSelectionName: shorten(runner) }),
  }));

/** A market by itself, under its own name. */
export function toQuickBetsMarket(market: Market): QuickBetsMarket {
  const { marketId, marketName, winners, runners } = market;
  const isList = winners !== 'one';
  const columns = runners.length === 3 ? 'ThreeByOne' : 'TwoByOne';
  return {
    key: marketId,
    marketId,
    marketName,
    type: isList ? 'SelectionList' : runners.length > 3 ? 'TwoColumnList' : columns,
    ...(isList && { displayLimit: selectionsInShortList }),
    selections: toSelections(market, runners),
  };
}
