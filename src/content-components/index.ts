/**
 * The public surface of the content components, by family: for those who build on them from outside. The app's own rooms
 * import each file by itself, so that a screen loads no more than it draws.
 */
export { ComponentThemeProvider, ThemeOptions } from './theme/ComponentThemeProvider';
export { quorvelDarkTheme, quorvelLightTheme } from './theme/contentThemes';
export {
  allThemeOverrides,
  colorOverrides,
  darkThemeOverrides,
  lightThemeOverrides,
  sizeOverrides,
  spaceOverrides,
} from './theme/overrides';
export { COLORS, FONTS, LETTER_SPACINGS, RADII, SIZING, SPACING } from './theme/tokens';
export { Icon } from './theme/Icon';
export { KeyInsight } from './insight/KeyInsight';
export { OddsFormat, priceMarkets, updateOddsDisplayFormat, updateSMPDetails } from '#/shell/nativePricing';

export { CMSAppText } from './text/CMSAppText';
export { EventInfo } from './eventInfo/EventInfo';
export { LiveTag } from './eventInfo/LiveTag';
export { DEFAULT_PLAYER_IMAGE_SRC } from './players/defaultPlayerImage';
export { FeaturedPlayerCarousel } from './players/FeaturedPlayerCarousel';
export { FeaturedPlayerIcon } from './players/FeaturedPlayerIcon';
export { ItemPosition, PlayerImage } from './players/PlayerImage';
export { LiveTime } from './scoreboards/homeAndLive/LiveTime';
export { BaseballLive } from './scoreboards/bases/BaseballLive';
export { FilterButtonLoadingSkeleton } from './loading/FilterButtonLoadingSkeleton';
export { LoadingSkeleton } from './loading/LoadingSkeleton';
export { ScrollList } from './scrollList/ScrollList';
export { SafeAreaProvider, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
export { getTabTokens } from './pills/getTabTokens';
export { Pill } from './pills/Pill';
export { PillBarLoadingSkeleton } from './pills/PillBarLoadingSkeleton';
export { PillLoadingSkeleton } from './pills/PillLoadingSkeleton';
export { Tab } from './pills/Tab';
export { TabLoadingSkeleton } from './pills/TabLoadingSkeleton';

export * from './banners/announcementLimits';
export { Announcements } from './banners/Announcements';
export { CTA_BANNER_BUTTON_HEIGHT, CTA_BANNER_BUTTON_MAX_WIDTH, CTABanner } from './banners/CTABanner';

export { DashedHorizontalLine, LinePosition } from './graphLine/DashedHorizontalLine';
export { SeasonStatsItem } from './statistics/SeasonStatsItem';
export { StatisticsGraph } from './statistics/StatisticsGraph';
export { StatisticsGraphLegend } from './statistics/StatisticsGraphLegend';

export { FloatingCard, statsItemsFlexContainerProps } from './frames/FloatingCard';
export { GradientBackgroundCard } from './tiles/GradientBackgroundCard';
export { LinearGradient } from './frames/LinearGradient';
export { PopularCardHeader } from './tiles/PopularCardHeader';

export { ExpandedLegItem } from './legs/ExpandedLegItem';
export { ExpandedLegsList } from './legs/ExpandedLegsList';
export { HeaderLegItem } from './legs/HeaderLegItem';
export { ExpandedLegItemVariant } from './legs/leg';
export { LegItem } from './legs/LegItem';
export { LegList } from './legs/LegList';
export { PopularCardLink } from './legs/PopularCardLink';
export { SolidVerticalLine } from './legs/SolidVerticalLine';

export { Stepper } from './controls/Stepper';

export { ExpandedNarrative } from './tiles/ExpandedNarrative';
export { Narrative } from './tiles/Narrative';
export { PopularCard } from './tiles/PopularCard';
export { RadioCard } from './tiles/RadioCard';
export { format12HourDateTime } from '#/config/dates/dateFormats';
export { FilterButton } from './chips/FilterButton';
export { Indicator } from './chips/Indicator';
export { IndividualScore } from './scoreboards/homeAndLive/IndividualScore';
export { LongText } from './chips/LongText';
export { MiniEventInfo } from './chips/MiniEventInfo';

export { OddsChange } from '#/store/prices/movement';
export { OddsButton } from './oddsButton/OddsButton';
export { OddsButtonSchema, OddsButtonVariant, OddsMovement } from './oddsButton/oddsButtonSchema';
export { HandicapVariant } from './oddsButton/marketRecord';
export { MarketSelectionButton } from './oddsButton/MarketSelectionButton';

export { MarketSelectionGrid } from './oddsGrid/MarketSelectionGrid';
export { OddsButtonGrid } from './oddsGrid/OddsButtonGrid';
export { OddsButtonGridHeader } from './oddsGrid/OddsButtonGridHeader';
export { OddsButtonGridSchema } from './oddsGrid/oddsButtonGridSchema';

export { MarketDetails } from './marketDetails/MarketDetails';
export { MarketLabel } from './marketDetails/MarketLabel';
export { RunnerList } from './marketDetails/RunnerList';
export { ScoreList } from './scoreboards/homeAndLive/ScoreList';

export { GameTime } from './marketLayout/GameTime';
export { Market } from './marketLayout/Market';
export { MarketHeader } from './marketLayout/MarketHeader';
export { MarketLayout } from './marketLayout/MarketLayout';
export { MarketLayoutTitleBar } from './marketLayout/MarketLayoutTitleBar';
export { MarketMatchupHeader } from './marketLayout/MarketMatchupHeader';

export { MarketDetailsLoadingSkeleton } from './marketLoading/MarketDetailsLoadingSkeleton';
export { MarketHeaderLoadingSkeleton } from './marketLoading/MarketHeaderLoadingSkeleton';
export { MarketLayoutLoadingSkeleton } from './marketLoading/MarketLayoutLoadingSkeleton';
export { MarketLayoutTitleBarLoadingSkeleton } from './marketLoading/MarketLayoutTitleBarLoadingSkeleton';
export { MarketLoadingSkeleton } from './marketLoading/MarketLoadingSkeleton';
export { OddsButtonGridLoadingSkeleton } from './marketLoading/OddsButtonGridLoadingSkeleton';
export { OddsButtonLoadingSkeleton } from './marketLoading/OddsButtonLoadingSkeleton';

export { CollapsibleHeader } from './headers/CollapsibleHeader';
export { ContentHeader, ContentHeaderVariant } from './headers/ContentHeader';
export { IconTile } from './chips/IconTile';
export { DefaultVariant } from './linkRows/DefaultVariant';
export { LinkListVariant } from './linkRows/LinkListVariant';
export { LinkRow, LinkRowVariant } from './linkRows/LinkRow';

// No page draws these.
export { Grid } from './grid/Grid';
export { BulletListCard } from './cards/BulletListCard';
export { ContentCardWithLink } from './cards/ContentCardWithLink';
export { ContentCardWithLinkGrid } from './cards/ContentCardWithLinkGrid';
export { DescriptiveButton } from './cards/DescriptiveButton';
export { CounterCTABanner } from './banners/CounterCTABanner';
export { CounterCTABannerVariant } from './banners/counterCTABannerVariant';
export { SeasonStatUnit } from './statistics/SeasonStatUnit';
export { NotificationButton, NotificationIntent } from './controls/NotificationButton';
export { MiniContentTile } from './tiles/MiniContentTile';
export { MiniTeamInfo } from './tiles/MiniTeamInfo';
export { MultiLineText } from './tiles/MultiLineText';
export { SimpleDescription } from './tiles/SimpleDescription';
export { BetLegRowDivider } from './legs/BetLegRowDivider';
export { PopularParlaysTag } from './tags/PopularParlaysTag';
export { ChatInput, ChatSubmitButton, StraightCard, SuggestedChatInput } from './placeholders';
