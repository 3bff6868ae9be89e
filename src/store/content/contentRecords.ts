import type { MarketStatus, RunnerStatus } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';

export const RunnerResultType = { HOME: 'HOME', AWAY: 'AWAY', DRAW: 'DRAW' } as const;
export type RunnerResultType = (typeof RunnerResultType)[keyof typeof RunnerResultType];

/** What of the game the runner bets on: a side, or an exact score. */
export interface RunnerResult {
  type?: RunnerResultType;
  scoreHome?: number;
  scoreAway?: number;
}

/** A runner as services send it. */
export interface ContentRunner {
  selectionId: number;
  runnerName?: string;
  nameAbbr?: string;
  logo?: string;
  secondaryLogo?: string;
  playerNumber?: string | number;
  /** The runner's name opens the player's card. */
  isPlayerSelection?: boolean;
  result?: RunnerResult;
  handicap?: number;
  runnerStatus?: RunnerStatus;
  winRunnerOdds?: OddsRecord;
  previousWinRunnerOdds?: OddsRecord[];
}

/** A runner as the content cache keeps it: its price lives with the runner prices. */
export type CachedRunner = Omit<ContentRunner, 'handicap' | 'runnerStatus' | 'winRunnerOdds'>;

/** How the service itself has grouped and named the selections of a market. */
export interface SbcLayoutData {
  transformedMarketName?: string;
  /** Each group is one line, its first selection in the first column. */
  transformedRunners: readonly (readonly SbcRunner[])[];
  marketLabels: { firstRunnerName: string; secondRunnerName: string };
}

export interface SbcRunner {
  selectionId: number;
  label: string;
}

export interface MarketRecord<Runner = ContentRunner> {
  marketId: string;
  eventId?: number;
  competitionId?: number;
  eventTypeId?: number;
  marketStatus?: MarketStatus;
  marketType?: string;
  marketName?: string;
  marketTime?: string;
  marketLevels?: string[];
  inPlay?: boolean;
  runners?: Runner[];
  /** The market's ids with other products. */
  associatedMarkets?: { externalMarketId?: string }[];
  /** The market can be part of a same game parlay. */
  hasSGM?: boolean;
  shouldDisplayStatsInRunner?: boolean;
  sbcLayoutData?: SbcLayoutData;
  hasCashout?: boolean;
}
export type CachedMarket = MarketRecord<CachedRunner>;

export interface EventRecord {
  eventId: number;
  name?: string;
  eventTypeId?: number;
  competitionId?: number;
  openDate?: string;
  primaryMarketId?: string;
  videoAvailable?: boolean;
  /** Both or neither: of a baseball game whose name carried them. */
  awayPitcherName?: string;
  homePitcherName?: string;
  inPlay?: boolean;
}

export interface CompetitionRecord {
  competitionId: number;
  name?: string;
  eventTypeId?: number;
}

export type ById<Record> = Readonly<{ [id: string]: Record | undefined }>;
