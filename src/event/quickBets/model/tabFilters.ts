import type { QuickBetsMarket, QuickBetsSelection, QuickBetsTab } from '#/services/documents/live/quickBets';

/** Nothing, and no empty list, when the market has none of them. */
export function getFilteredSelections(
  { selections }: QuickBetsMarket,
  selectionIds: readonly number[],
): QuickBetsSelection[] | undefined {
  const kept = selections.filter(({ selectionId }) => selectionIds.includes(selectionId));
  return kept.length > 0 ? kept : undefined;
}

/** What each tab shows under its filter at this place. A tab whose filters end before it shows nothing. */
export const getFilteredTabs = (tabs: readonly QuickBetsTab[], filterIndex: number): QuickBetsTab[] =>
  tabs.map((tab) => {
    if (!tab.filters?.length) return tab;
    const selectionIds = tab.filters[filterIndex]?.selectionIds ?? [];
    const markets = tab.markets.flatMap((market) => {
      const selections = getFilteredSelections(market, selectionIds);
      return selections ? [{ ...market, selections }] : [];
    });
    return { ...tab, markets };
  });

export function filterTabsByMarketWithPrices(
  tabs: readonly QuickBetsTab[],
  marketIdsWithoutPrices: readonly string[] = [],
): readonly QuickBetsTab[] {
  if (marketIdsWithoutPrices.length === 0) return tabs;
  const isPriced = ({ marketId }: QuickBetsMarket) => !marketIdsWithoutPrices.includes(marketId);
  return tabs.map((tab) => ({ ...tab, markets: tab.markets.filter(isPriced) }));
}
