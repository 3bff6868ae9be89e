import { roomForText } from '#/config/theme/textScale';

/** Layouts of whole markets. No value stands in both lists: rows of either kind are told apart by it alone. */
export const MarketLayoutTypes = {
  InternalDoubles: 'InternalDoubles',
  InternalTriples: 'InternalTriples',
  ExternalDoubles: 'ExternalDoubles',
  ExternalDoublesList: 'ExternalDoublesList',
  ExternalTriples: 'ExternalTriples',
  WinTieWin: 'WinTieWin',
  HeadToHead: 'HeadToHead',
  Gamelines: 'Gamelines',
  ScorerMarketLayout: 'ScorerMarketLayout',
  SBCDoublesMarket: 'SBCDoublesMarket',
} as const;
export type MarketLayoutTypes = (typeof MarketLayoutTypes)[keyof typeof MarketLayoutTypes];

/** Layouts that list the runners of one market, possibly over several cells. */
export const PartialMarketLayoutTypes = {
  SingleSelection: 'SingleSelection',
  VerticalMarket: 'VerticalMarket',
  OddsBoostRunner: 'OddsBoostRunner',
  SBCGridMarket: 'SBCGridMarket',
} as const;
export type PartialMarketLayoutTypes = (typeof PartialMarketLayoutTypes)[keyof typeof PartialMarketLayoutTypes];

export type AnyMarketLayoutType = MarketLayoutTypes | PartialMarketLayoutTypes;

/** Where a market header's title comes from. */
export const MarketHeaderTitleType = {
  MARKET_NAME: 'MARKET_NAME',
  EVENT_NAME: 'EVENT_NAME',
  COMPETITION_NAME: 'COMPETITION_NAME',
} as const;
export type MarketHeaderTitleType = (typeof MarketHeaderTitleType)[keyof typeof MarketHeaderTitleType];

// Heights and widths in points. Lists compute the height of each row from them before it is drawn.
export const DEFAULT_ROW_HEIGHT = roomForText(44);
export const MARKET_HEADER_HEIGHT = roomForText(32);
export const MARKET_FOOTER_HEIGHT = roomForText(32);
export const MARKET_BLURB_HEIGHT = roomForText(32);
/** One column of odds buttons. */
export const SELECTION_WIDTH = 72;

/** The runners or lines of a market that show before the customer asks for all. */
export const MAX_ENTITIES_LIMIT = 5;
/** On the web a long market is cut into cells of so many runners. */
export const SINGLE_SELECTION_MARKET_LAYOUT_CHUNK_SIZE = 10;
