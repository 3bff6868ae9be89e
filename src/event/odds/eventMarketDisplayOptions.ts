import { getBlurbText } from '#/markets/model/layout/blurbText';
import {
  CompetitorNavigationEnabled,
  DisplayEventDate,
  DisplayFullScreenWebMarketBottomBorder,
  DisplayLiveStats,
  DisplayLogos,
  DisplayMarketHeaderTitle,
  DisplayMarketLayoutLiveScores,
  DisplayRankings,
  DisplayStatsButton,
} from '#/markets/model/layout/displayOptions';
import type { MarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';

/** How markets look where the page itself says which game they belong to. */
export const EVENT_MARKET_DISPLAY_OPTIONS: Readonly<MarketLayoutDisplayConfig> = {
  displayRankings: DisplayRankings.NoRankings,
  displayLogos: DisplayLogos.NoLogos,
  displayLiveStats: DisplayLiveStats.WithStats,
  displayWithDate: DisplayEventDate.NoDate,
  displayStatsButton: DisplayStatsButton.Disabled,
  enableCompetitorNavigation: CompetitorNavigationEnabled.Disabled,
  displayMarketHeaderTitle: DisplayMarketHeaderTitle.Hide,
  displayBottomBorder: DisplayFullScreenWebMarketBottomBorder.HideFullScreen,
  enableLiveScores: DisplayMarketLayoutLiveScores.Disabled,
  blurbBackgroundColor: 'plain',
  getBlurbText,
};
