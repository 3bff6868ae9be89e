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
