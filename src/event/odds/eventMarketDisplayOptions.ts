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
  EnableSkeletons,
  SkeletonType,
  ToggleShowAllSelectionsWrapperDefault,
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
  toggleShowAllSelectionsWrapperDefault: ToggleShowAllSelectionsWrapperDefault.Closed,
  displayBottomBorder: DisplayFullScreenWebMarketBottomBorder.HideFullScreen,
  enableLiveScores: DisplayMarketLayoutLiveScores.Disabled,
  enableSkeletons: EnableSkeletons.Enabled,
  blurbBackgroundColor: 'plain',
  skeletonType: SkeletonType.EventList,
  getBlurbText,
};
