export const DatavizMode = {
  /** Whoever shows the tracker asks for score and players. */
  PROPS: 'props',
  /** The tracker is given two addresses and asks itself. */
  STANDALONE: 'standalone',
} as const;
export type DatavizMode = (typeof DatavizMode)[keyof typeof DatavizMode];

export const Sport = { FOOTBALL: 'FOOTBALL', BASKET: 'BASKET' } as const;
export type Sport = (typeof Sport)[keyof typeof Sport];

export const FootballCompetition = { NFL: 'NFL', NCAA: 'NCAA' } as const;
export type FootballCompetition = (typeof FootballCompetition)[keyof typeof FootballCompetition];

export const BasketCompetition = { NBA: 'NBA', WNBA: 'WNBA', NCAAB: 'NCAAB' } as const;
export type BasketCompetition = (typeof BasketCompetition)[keyof typeof BasketCompetition];

export type Competition = FootballCompetition | BasketCompetition;

/** Team records are stored under the same words in lower case. */
export const TeamSide = { Home: 'Home', Away: 'Away' } as const;
export type TeamSide = (typeof TeamSide)[keyof typeof TeamSide];

/** A half of the field or court as it is drawn. */
export const CourtSide = { Left: 'left', Right: 'right' } as const;
export type CourtSide = (typeof CourtSide)[keyof typeof CourtSide];

export const ContentCardTabType = {
  CurrentPlayTab: 'CurrentPlayTab',
  PlayersTab: 'PlayersTab',
  BetTrackingTab: 'BetTrackingTab',
  /** How to read the drawing. */
  CustomTab: 'CustomTab',
} as const;
export type ContentCardTabType = (typeof ContentCardTabType)[keyof typeof ContentCardTabType];

/** What a competition's configuration can switch off. */
export const Features = {
  PlayerStats: 'PlayerStats',
  PlayerHeadshots: 'PlayerHeadshots',
  FreeThrowPOV: 'FreeThrowPOV',
  PlayerCards: 'PlayerCards',
  /** Configurations may name these two: the tracker has nothing to switch by them. */
  SentryLogs: 'SentryLogs',
  DuplicatedPlay: 'DuplicatedPlay',
} as const;
export type Features = (typeof Features)[keyof typeof Features];
