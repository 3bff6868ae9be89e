import { type GetBlurbText, getBlurbTextMarketTypeBlurbPrioritised } from './blurbText';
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
  type SkeletonType,
  ToggleShowAllSelectionsWrapperDefault,
} from './displayOptions';

/** What a screen has its market list draw. */
export interface MarketLayoutDisplayConfig {
  displayRankings: DisplayRankings;
  displayLogos: DisplayLogos;
  displayLiveStats: DisplayLiveStats;
  displayWithDate: DisplayEventDate;
  enableCompetitorNavigation: CompetitorNavigationEnabled;
  displayMarketHeaderTitle: DisplayMarketHeaderTitle;
  displayBottomBorder: DisplayFullScreenWebMarketBottomBorder;
  toggleShowAllSelectionsWrapperDefault: ToggleShowAllSelectionsWrapperDefault;
  enableLiveScores: DisplayMarketLayoutLiveScores;
  displayStatsButton: DisplayStatsButton;
  enableSkeletons: EnableSkeletons;
  blurbBackgroundColor: 'cardHighlight' | 'plain';
  getBlurbText: GetBlurbText;
  skeletonType?: SkeletonType;
  /** Lists of popular parlays have no header rows. */
  displayHeader?: boolean;
  /** Under a market's name, in search results: when it is played, and where. */
  hasMarketNameCellSubtitle?: boolean;
  hideSGPIcon?: boolean;
}

/** Screens copy it and replace single fields. */
export const defaultMarketLayoutDisplayConfig: Readonly<MarketLayoutDisplayConfig> = {
  displayRankings: DisplayRankings.WithRankings,
  displayLogos: DisplayLogos.WithLogos,
  displayLiveStats: DisplayLiveStats.NoStats,
  displayWithDate: DisplayEventDate.WithDisplayDate,
  enableCompetitorNavigation: CompetitorNavigationEnabled.Enabled,
  displayMarketHeaderTitle: DisplayMarketHeaderTitle.Show,
  displayBottomBorder: DisplayFullScreenWebMarketBottomBorder.Show,
  toggleShowAllSelectionsWrapperDefault: ToggleShowAllSelectionsWrapperDefault.Open,
  enableLiveScores: DisplayMarketLayoutLiveScores.Enabled,
  displayStatsButton: DisplayStatsButton.Disabled,
  enableSkeletons: EnableSkeletons.Disabled,
  blurbBackgroundColor: 'cardHighlight',
  getBlurbText: getBlurbTextMarketTypeBlurbPrioritised,
};
