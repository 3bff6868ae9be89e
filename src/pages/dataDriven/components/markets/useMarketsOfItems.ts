import type { MarketGrid } from '#/markets/odds/oddsButtonRecords';
import { useKnownMarkets } from '#/markets/selections/references/useKnownMarkets';
import { useInterestedPollingData } from '../../DduiControllerOrchestration';
import { withInner } from '../../screenState/listData';
import type { DataDrivenUiItem } from '../../screenState/screenStateTypes';

const noEvents: readonly number[] = [];

/** An item that can't be drawn has none. */
export const marketIdsOf = (items: readonly object[]) => [
  ...new Set(
    withInner(items as readonly DataDrivenUiItem[]).flatMap(({ marketGrid }) =>
      Array.isArray(marketGrid) ? (marketGrid as MarketGrid).flat().flatMap((cell) => cell?.marketId ?? []) : [],
    ),
  ),
];

/** For items that come without their markets: gets the names that the betslip shows, and keeps the prices current. */
export function useMarketsOfItems(key: string, items: readonly object[]) {
  const marketIds = marketIdsOf(items);
  useInterestedPollingData({ key, eventIds: noEvents, marketIds });
  useKnownMarkets(marketIds);
}
