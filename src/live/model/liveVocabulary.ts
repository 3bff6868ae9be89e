/** The kinds of score records, as the services' answers are read. */
export const SportDetailsType = {
  AMERICANFOOTBALL: 'AmericanFootballDetails',
  AUSTRALIANRULES: 'AustralianRulesDetails',
  BASEBALL: 'BaseballDetails',
  BASKETBALL: 'BasketballDetails',
  CRICKET: 'CricketDetails',
  DARTS: 'DartsDetails',
  SOCCER: 'FootballDetails',
  ICEHOCKEY: 'IceHockeyDetails',
  RUGBY: 'RugbyDetails',
  SNOOKER: 'SnookerDetails',
  TENNIS: 'TennisDetails',
  TABLETENNIS: 'TableTennisDetails',
  NONE: '',
} as const;
export type SportDetailsType = (typeof SportDetailsType)[keyof typeof SportDetailsType];

/** How a sport counts its periods. */
export const PeriodType = {
  HALF: 'HALF',
  INNINGS: 'INNINGS',
  INNING: 'INNING',
  TENNIS: 'TENNIS',
  GAME: 'GAME',
  PERIOD: 'PERIOD',
  SOCCER: 'SOCCER',
  BASKETBALL: 'BASKETBALL',
  AMERICAN_FOOTBALL: 'AMERICAN_FOOTBALL',
  BASEBALL: 'BASEBALL',
  NONE: '',
} as const;
export type PeriodType = (typeof PeriodType)[keyof typeof PeriodType];

// These three are read both ways: a number gives its name, too.
export enum EndOfQuarterStatus {
  NONE,
  FIRST,
  SECOND,
  THIRD,
  FOURTH,
  OVERTIME,
}

export enum HalfTimeStatus {
  NONE,
  HALF_TIME,
}

export enum EndOfRegulationStatus {
  NONE,
  END_OF_REGULATION,
}

/** While soccer is in one of these, its clock isn't shown. */
export const SoccerHideClockStatus = {
  FINISHED: 'FINISHED',
  HALF_TIME: 'HALF_TIME',
  HALF_TIME_OVERTIME: 'HALF_TIME_OVERTIME',
  PENALTY_SHOOTING: 'PENALTY_SHOOTING',
} as const;

/** How a side's line of a scoreboard is drawn. */
export const CompetitorStyle = {
  STANDARD: 'standard',
  COMPACT: 'compact',
  /** In the scoreboard of a placed bet. */
  BET_SCOREBOARD: 'bet_scoreboard',
} as const;
export type CompetitorStyle = (typeof CompetitorStyle)[keyof typeof CompetitorStyle];

/** What an event offers to follow it with. */
export const MediaTypes = {
  INPLAY_STATS: 'INPLAY_STATS',
  MATCH_STATS: 'MATCH_STATS',
  VISUALIZATION: 'VISUALIZATION',
  INHOUSE_VISUALIZATION: 'INHOUSE_VISUALIZATION',
  DATA_VISUALIZATION: 'DATA_VISUALIZATION',
  LIVE_VIDEO: 'LIVE_VIDEO',
  STATISTICS: 'STATISTICS',
  STANDINGS: 'STANDINGS',
  HEAD_TO_HEAD: 'HEAD_TO_HEAD',
  PLAY_BY_PLAY: 'PLAY_BY_PLAY',
  BOX_SCORE: 'BOX_SCORE',
  QUICK_BETS: 'QUICK_BETS',
} as const;
export type MediaTypes = (typeof MediaTypes)[keyof typeof MediaTypes];

export const STREAMING_MEDIA_TYPES: readonly string[] = [MediaTypes.LIVE_VIDEO];

/** Whether a player's statistic belongs to the whole market or to each selection. */
export const PlayerPropsStatOptions = { MARKET: 'MARKET', SELECTION: 'SELECTION' } as const;

/** The data model that a live record names. */
export const ModelType = {
  AMERICAN_FOOTBALL: 'AmericanFootball',
  AUSTRALIAN_RULES: 'AustralianRules',
  BASEBALL: 'Baseball',
  BASKETBALL: 'Basketball',
  CRICKET: 'Cricket',
  DARTS: 'Darts',
  FOOTBALL: 'Football',
  GAELIC_GAMES: 'GaelicGames',
  HANDBALL: 'Handball',
  ICE_HOCKEY: 'IceHockey',
  RUGBY: 'Rugby',
  SNOOKER: 'Snooker',
  TABLE_TENNIS: 'TableTennis',
  TENNIS: 'Tennis',
  VOLLEYBALL: 'Volleyball',
} as const;
