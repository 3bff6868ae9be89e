import type { MediaTypeEntry, PlayerPropStat } from '../../statistics/liveStatsDocument';

/** The score stands under the key of its sport, such as `basketballDetails`. */
export interface ScoreDocument extends Readonly<Record<string, unknown>> {
  /** For the drawing of the game; says what happens on the field. */
  dataViz?: Readonly<Record<string, unknown>>;
  /** By market id. */
  playerProps?: Readonly<Record<string, PlayerPropStat>>;
}

export interface LiveEventStatusDocument {
  /** "inprogress" while the event is live. */
  status?: string;
  /** The league's code, such as "NFL", where there are statistics of the league. */
  comp?: string;
  isScoreAvailable?: boolean;
  isBoxScoreAvailable?: boolean;
  isPbpAvailable?: boolean;
  isQuickBetsAvailable?: boolean;
}

/** The score for the header of the event's page: in `sportDetails` for baseball, in `score` for other sports. */
export interface EventPageScore {
  score?: Readonly<Record<string, unknown>>;
  sportDetails?: Readonly<Record<string, unknown>>;
  mediaTypes?: MediaTypeEntry[];
}

/** Where an event's video may be seen. */
export interface VideoStreamDetails {
  eventId: string;
  /** 1 serves the web build, 2 the app. */
  channelTypeId: number;
  /** Codes of countries and of their parts. */
  blockedCountries?: string[];
  /** Market areas that may watch; without the list all may. */
  allowedDmaIds?: number[];
}
