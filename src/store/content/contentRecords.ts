import type { MarketStatus, RunnerStatus } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';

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
  result?: string;
  handicap?: number;
  runnerStatus?: RunnerStatus;
  winRunnerOdds?: OddsRecord;
  previousWinRunnerOdds?: OddsRecord[];
}

/** A runner as the content cache keeps it: its price lives with the runner prices. */
export type CachedRunner = Omit<ContentRunner, 'handicap' | 'runnerStatus' | 'winRunnerOdds'>;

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
  sbcLayoutData?: unknown;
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
