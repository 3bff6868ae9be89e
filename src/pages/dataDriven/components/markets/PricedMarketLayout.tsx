import { isNative } from '#/config/platform/platformChecks';
import { MarketLayout, type MarketLayoutProps } from '#/content-components/marketLayout/MarketLayout';
import type { RouteName } from '#/config/routes/routeNames';
import type { MarketGrid } from '#/markets/odds/oddsButtonRecords';
import { MARKET_LAYOUT_TYPE_TO_SCROLLING_MAP } from '#/markets/odds/oddsButtonTexts';
import { useGetOddsButtonData } from '#/markets/odds/useGetOddsButtonData';

interface PricedMarketLayoutProps extends Omit<MarketLayoutProps, 'oddsButtonGridProps'> {
  marketGrid: MarketGrid;
  marketLayoutType: string;
  headerLabels?: readonly string[];
  routeName: RouteName;
  /** What reports of a press on a price say of the statistics beside it. */
  statsAnalyticsStatus?: string;
}

/** A market with its prices. Nothing else follows them: a price that moves leaves names and scores alone. */
export function PricedMarketLayout({
  marketGrid,
  marketLayoutType,
  headerLabels,
  routeName,
  statsAnalyticsStatus,
  ...layout
}: PricedMarketLayoutProps) {
  const odds = useGetOddsButtonData({
    marketGrid,
    marketLayoutType,
    routeName,
    eventLabel: statsAnalyticsStatus,
    supportNativePricing: isNative,
  });
  return (
    <MarketLayout
      {...layout}
      oddsButtonGridProps={{ ...odds, headerLabels }}
      isScrolling={MARKET_LAYOUT_TYPE_TO_SCROLLING_MAP[marketLayoutType]}
    />
  );
}
