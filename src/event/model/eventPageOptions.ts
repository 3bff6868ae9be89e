export const TeamSide = { Home: 'home', Away: 'away' } as const;
export type TeamSide = (typeof TeamSide)[keyof typeof TeamSide];

export const CardOptions = {
  PILLS: 'PILLS',
  SCOREBOARD: 'SCOREBOARD',
  DATAVIZ: 'DATAVIZ',
  PROMO_BANNERS: 'PROMO_BANNERS',
  PILL_CONTENT: 'PILL_CONTENT',
} as const;
export type CardOptions = (typeof CardOptions)[keyof typeof CardOptions];

/** The ids of the event page's pills. */
export const PillsOptions = {
  ODDS: 'odds',
  BOX_SCORE: 'box-score',
  PLAY_BY_PLAY: 'play-by-play',
  MY_BETS: 'my-bets',
  TRACK_LIVE: 'track-live',
  STREAM_LIVE: 'stream-live',
  STATS: 'stats',
} as const;
export type PillsOptions = (typeof PillsOptions)[keyof typeof PillsOptions];

/** The live media that a customer can open. */
export const LiveMedia = {
  STREAM: PillsOptions.STREAM_LIVE,
  TRACKER: PillsOptions.TRACK_LIVE,
  STATS: PillsOptions.STATS,
  EXTERNAL_STATS: 'external-stats',
} as const;
export type LiveMedia = (typeof LiveMedia)[keyof typeof LiveMedia];
