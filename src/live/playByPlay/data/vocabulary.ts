/** The leagues with a play-by-play, as its document names them; ice hockey has none yet. */
export const Competition = {
  NFL: 'NFL',
  NBA: 'NBA',
  NCAAF: 'NCAAF',
  NCAAB: 'NCAAB',
  MLB: 'MLB',
  NHL: 'NHL',
} as const;

/** What can stand in a half inning. */
export const HalfInningRowType = {
  HEADER: 'HEADER',
  EVENT: 'EVENT',
  UPDATE: 'UPDATE',
  BAT_MARKETS: 'BAT_MARKETS',
  PITCHER_SUB: 'PITCHER_SUB',
} as const;

/** The kinds of rows in the list. */
export enum RowType {
  Batter,
  Drive,
  DriveDetail,
  Spacer,
  DriveResult,
  MarketGroup,
  Period,
  PeriodTeamLogos,
  PeriodDetail,
  Loading,
  Inning,
  PitchDetail,
  PitchDetailHeadings,
  PitcherSub,
  HalfInning,
  BatMarketsHeading,
  BatMarkets,
  Update,
  Header,
}
