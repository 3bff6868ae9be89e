/*
 * Collects into one record the choices that decide how a screen's market list is drawn, and gives
 * the set that screens start from. The defaults show rankings, logos, dates and live scores and
 * leave live stats and the stats button off. They are one shared object, and `Readonly` holds only
 * at compile time, so a screen has to copy before it changes a field.
 */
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
  enableLiveScores: DisplayMarketLayoutLiveScores;
  displayStatsButton: DisplayStatsButton;
  blurbBackgroundColor: 'cardHighlight' | 'plain';
  getBlurbText: GetBlurbText;
  /** Under a market's name, in search results: when it is played, and where. */
  hasMarketNameCellSubtitle?: boolean;
  /**
   * Like hasMarketNameCellSubtitle it has no default, so it is undefined, and falsy, until a
   * screen sets it.
   */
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
  enableLiveScores: DisplayMarketLayoutLiveScores.Enabled,
  displayStatsButton: DisplayStatsButton.Disabled,
  blurbBackgroundColor: 'cardHighlight',
  getBlurbText: getBlurbTextMarketTypeBlurbPrioritised,
};
