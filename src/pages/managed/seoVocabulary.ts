export const SEO_PAGE_TYPES = {
  ALL_SPORTS: 'ALL_SPORTS',
  COMPETITION: 'COMPETITION',
  EVENT: 'EVENT',
  SPORT: 'SPORT',
  LIVEANDLIVETABS: 'LIVEANDLIVETABS',
  CUSTOM_PAGE: 'CUSTOM_PAGE',
} as const;

/** What the texts for search engines leave open. */
export const Placeholders = {
  EVENT_NAME: '[[EVENT_NAME]]',
  SPORT_NAME: '[[SPORT_NAME]]',
  COMPETITION_NAME: '[[COMPETITION_NAME]]',
  TAB_NAME: '[[TAB_NAME]]',
  MARKET_NAMES: '[[MARKETS]]',
} as const;
