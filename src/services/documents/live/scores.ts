import type { DatavizResponse } from '#/tracker/model/response';
import type { MediaTypeEntry, PlayerPropStat } from './liveStatsDocument';

/** The score stands under the key of its sport, such as `basketballDetails`. */
export interface ScoreDocument extends Readonly<Record<string, unknown>> {
  /** For the drawing of the game; says what happens on the field. */
  dataViz?: DatavizResponse;
  /** By market id. */
  playerProps?: Readonly<Record<string, PlayerPropStat>>;
}

export interface LiveEventStatusDocument {
  /** "inprogress" while the event is live. */
  status: string;
  /** The league's code, such as "NFL", where there are statistics of the league. */
  comp?: string;
  isScoreAvailable?: boolean;
  isBoxScoreAvailable?: boolean;
  isPbpAvailable?: boolean;
  isQuickBetsAvailable?: boolean;
}

type BySide<Value> = Partial<Record<'home' | 'away', Value>>;

/** What interrupts a game. */
export interface GameBreak {
  /** "timeout", "challenge" or "review". */
  type?: string;
  /** Who has asked for it: "home" or "away". */
  team?: string;
  text?: string;
}

/** By the number of the period. */
export type ScoredPeriods = Readonly<Record<string, BySide<number>>>;

/** A game of American football or basketball. */
export interface HeaderScore extends BySide<number> {
  possession?: string;
  /** "Q3 7:04" */
  clock?: string;
  /** "3rd & 7 at PAL 32" */
  location?: string;
  isRedZone?: boolean;
  break?: GameBreak;
  timeoutsTotal?: number;
  timeoutsRemaining?: BySide<number>;
  fouls?: BySide<number>;
  /** "no_bonus", "normal" or "double_bonus". */
  bonus?: BySide<string>;
  periods?: ScoredPeriods;
}

export interface HeaderBaseballScore extends BySide<{ runs?: number }> {
  balls?: number;
  strikes?: number;
  outs?: number;
  /** Those with a runner on them: 1, 2 and 3. */
  bases?: readonly number[];
  inningHalf?: string;
  currentInning?: number;
  periods?: ScoredPeriods;
}

/** The score for the header of the event's page: in `sportDetails` for baseball, in `score` for other sports. */
export interface EventPageScore {
  score?: HeaderScore;
  sportDetails?: HeaderBaseballScore;
  mediaTypes?: MediaTypeEntry[];
}

/** Where an event's video may be seen. */
export interface VideoStreamDetails {
  eventId: number;
  /** 1 serves the web build, 2 the app. */
  channelTypeId: number;
  /** Codes of countries and of their parts. */
  blockedCountries?: string[];
  /** Market areas that may watch; without the list all may. */
  allowedDmaIds?: number[];
}
