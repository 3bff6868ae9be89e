import { MarketLayoutTypes } from './layoutKinds';
import type { MarketLayout } from './layoutRecords';

/** The markets whose prices a row shows. */
export function getMarketIdsOfLayout(layout: MarketLayout): readonly string[] {
  switch (layout.type) {
    case MarketLayoutTypes.Gamelines:
      return layout.orderedMarketIds;
    case MarketLayoutTypes.ExternalDoublesList:
      return [...new Set(layout.externalDoubleRows.map(({ marketId }) => marketId))];
    case MarketLayoutTypes.ScorerMarketLayout:
      return layout.columns.map(({ marketId }) => marketId);
    case MarketLayoutTypes.WinTieWin:
    case MarketLayoutTypes.HeadToHead:
      return [layout.market.marketId];
    default:
      return [layout.marketId];
  }
}
