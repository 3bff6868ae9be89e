// Texts of the content service's documents. The stand-in back-end reads them from here, too.

/** The market level of an ordinary event's markets; also the key of the event card on the live page. */
export const AVB_EVENT = 'AVB_EVENT';
/** The market level of markets on a whole competition, such as its winner. */
export const OUTRIGHT_EVENT = 'OUTRIGHT_EVENT';

/**
 * How a display lays out its markets. Each row of such a display is one unit, of several markets where it names
 * several; the markets of a display without a template stand alone.
 */
export const MarketLayoutTemplate = {
  /** Spread, winner and total of one event side by side. */
  Gamelines: 'GAMELINES',
  HeadToHead: 'HEAD_TO_HEAD',
  WinTieWin: 'WIN_TIE_WIN',
  OverUnder: 'OVER_UNDER',
  AlternativeSpreads: 'ALTERNATIVE_SPREADS',
  AlternateTotalPoints: 'ALTERNATE_TOTAL_POINTS',
  /** Each row one score, in columns for home, draw and away. */
  InternalTriples: 'INTERNAL_TRIPLES',
  VerticalSelection: 'VERTICAL_SELECTION',
  /** Players in lines, with a column for each market on them. */
  Scorer: 'SCORER',
  /** Each selection with the price that it had before. */
  OddsBoostRunner: 'ODDS_BOOST_RUNNER',
  /** A header with the event's name above selections in columns. */
  MultiColumnEventName: 'MULTI_COLUMN_EVENT_NAME',
} as const;
export type MarketLayoutTemplate = (typeof MarketLayoutTemplate)[keyof typeof MarketLayoutTemplate];

/** The kinds of cards that content-managed pages and the event page are built from. */
export const CardType = {
  IN_PLAY_CARD: 'IN_PLAY_CARD',
  PROMOTION: 'PROMOTION',
  FUTURE_RACING: 'FUTURE_RACING',
  COUPON: 'COUPON',
  QUICKLINK: 'QUICKLINK',
  COMPETITION_AVB: 'COMPETITION_AVB',
  OUTRIGHT_EVENT: 'OUTRIGHT_EVENT',
  PULSE: 'PULSE',
  EVENT: 'EVENT_CARD',
  QUICK_BETS: 'QUICK_BETS',
} as const;
export type CardType = (typeof CardType)[keyof typeof CardType];

/** What a row of a list shows. */
export const EventContentDisplayTypes = {
  MarketName: 'MARKET_NAME',
  UnresolvedMarketName: 'UNRESOLVED_MARKET_NAME',
  Pill: 'PILL',
  Market: 'MARKET',
  MarketContainer: 'MARKET_CONTAINER',
  PlaceHolderMarket: 'PLACE_HOLDER_MARKET',
  MarketHeader: 'MARKET_HEADER',
  MarketToggleAll: 'MARKET_TOGGLE_ALL',
  Spacer: 'SPACER',
  CardTitle: 'CARD_TITLE',
  CardSectionTitle: 'CARD_SECTION_TITLE',
  CouponHeader: 'COUPON_HEADER',
  CardLinkFooter: 'CARD_LINK_FOOTER',
  EmptySection: 'EMPTY_SECTION',
  QuickLink: 'QUICK_LINK',
  MarketBlurb: 'MARKET_BLURB',
  BetType: 'BET_TYPE',
  LiveCasinoLink: 'LIVE_CASINO_LINK',
  SearchCompetitionLink: 'SEARCH_COMPETITION_LINK',
  SearchCompetitionSublink: 'SEARCH_COMPETITION_SUBLINK',
  Promotion: 'PROMOTION',
  Pulse: 'PULSE',
  HomePulse: 'HOME_PULSE',
  UpcomingRacesCard: 'UPCOMING_RACES_CARD',
  UpcomingRacesContainer: 'UPCOMING_RACES_CONTAINER',
  BettingOpportunityParlayHeader: 'BETTING_OPPORTUNITY_PARLAY_HEADER',
  BettingOpportunitySameGameParlayHeader: 'BETTING_OPPORTUNITY_SAME_GAME_PARLAY_HEADER',
  Kelvora: 'Kelvora',
  ProminentBanner: 'ProminentBanner',
  QuickBets: 'QuickBets',
  // No row has these.
  EventBetHeaderRow: 'EVENT_BET_HEADER_ROW',
  EventBetBetsInfo: 'EVENT_BET_BETS_INFO',
  EventBetRewardsSheetHeader: 'EVENT_BET_REWARDS_SHEET_HEADER',
  LiveRacingLink: 'LIVE_RACING_LINK',
  AcquisitionBanner: 'ACQUISITION_BANNER',
  BettingOpportunityParlay: 'BETTING_OPPORTUNITY_PARLAY',
  BettingOpportunitySameGameParlay: 'BETTING_OPPORTUNITY_SAME_GAME_PARLAY',
  BettingOpportunitySameGameParlayPlus: 'BETTING_OPPORTUNITY_SAME_GAME_PARLAY_PLUS',
  BettingOpportunitiesGrouppedByEventId: 'BETTING_OPPORTUNITIES_GROUPPED_BY_EVENT_ID',
  BettingOpportunityToggleAll: 'BETTING_OPPORTUNITY_TOGGLE_ALL',
  RewardHeaderAnnotation: 'REWARD_HEADER_ANNOTATION',
} as const;
export type EventContentDisplayTypes = (typeof EventContentDisplayTypes)[keyof typeof EventContentDisplayTypes];
