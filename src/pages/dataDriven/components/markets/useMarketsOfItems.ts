import type { MarketGrid } from '#/markets/odds/oddsButtonRecords';
import { useKnownMarkets } from '#/markets/selections/references/useKnownMarkets';
import { useInterestedPollingData } from '../../DduiControllerOrchestration';
import type { MarketLayoutItem } from './MarketLayoutComponent';

const noEvents: readonly number[] = [];

/** An item that can't be drawn has none. */
export const marketIdsOf = (items: readonly object[]) => [
  ...new Set(
    items.flatMap((item) => {
      const { marketGrid } = item as Partial<MarketLayoutItem>;
      return Array.isArray(marketGrid) ? (marketGrid as MarketGrid).flat().flatMap((cell) => cell?.marketId ?? []) : [];
    }),
  ),
];

/** For items that come without their markets: gets the names that the betslip shows, and keeps the prices current. */
export function useMarketsOfItems(key: string, items: readonly object[]) {
  const marketIds = marketIdsOf(items);
  useInterestedPollingData({ key, eventIds: noEvents, marketIds });
  useKnownMarkets(marketIds);
}
