import type { MarketDraft } from './markets/marketDrafts.ts';

/** The stand-in's sports world: what the services read. Money is in whole cents, probabilities lie between 0 and 1. */
export interface WorldClock {
  /** Milliseconds since 1970, in the world's own time. */
  now(): number;
}

export type SideName = 'home' | 'away';

export interface Player {
  playerId: number;
  name: string;
  number: number;
  position: string;
}

export interface Side {
  teamId: number;
  /** "Port Alden Harbors"; for tennis the player's name. */
  name: string;
  shortName: string;
  abbreviation: string;
  /** "#rrggbb" */
  colour: string;
  /** The most important player first. */
  players: Player[];
}

export interface Competition {
  competitionId: number;
  eventTypeId: number;
  name: string;
}

type EventPhase = 'upcoming' | 'live' | 'finished';

export interface SportEvent {
  eventId: number;
  eventTypeId: number;
  competitionId: number;
  /** "Away @ Home" in American sports, "Home v Away" elsewhere. */
  name: string;
  /** ISO 8601, UTC. */
  openDate: string;
  home: Side;
  away: Side;
  phase: EventPhase;
  /** It never took place: finished without a score, and every bet on it is void. */
  isCancelled: boolean;
  score: EventScore;
  /** What has happened, oldest first. */
  plays: Play[];
  /** What the players have done so far, by player id. */
  statistics: Record<number, PlayerStatistics>;
  /** The same for each period by itself. */
  periodStatistics: Record<number, PlayerStatistics>[];
  /**
   * What each side is expected to make over the whole event: points, goals or runs; in tennis the share of points won
   * on the own serve. All prices of the event derive from this and from the score.
   */
  expected: Record<SideName, number>;
  /** Main lines first. */
  marketIds: string[];
  /** Of the markets on what happens next, which come and go with the plays. */
  nextMarketIds: string[];
  /** Of the markets that somebody has had made: no page lists them. */
  orderedMarketIds: string[];
  /** What has happened so far, by kind: each time the number of the outcome that it had. */
  happenings: Record<string, number[]>;
}

export interface EventScore {
  home: number;
  away: number;
  /** One entry for each period, quarter, inning or set played so far. In tennis they hold games, the totals sets. */
  periods: { home: number; away: number }[];
  /** 1 for the first; 0 before the start. */
  currentPeriod: number;
  /** The current period is over and the next has not begun. */
  isBreak: boolean;
  /** World time until play goes on: a break, a timeout, the minute after a goal. */
  pauseInSeconds: number;
  /** Play time left in the period, for the sports that count down; play time gone by in soccer. */
  clockInSeconds?: number;
  /** Soccer: play time added to the current half. */
  addedInSeconds?: number;
  /** Basketball: time left for the attack. */
  shotClockInSeconds?: number;
  /** Who has the ball, bats or serves. */
  possession?: SideName;
  /** American football and basketball. */
  timeoutsLeft?: Record<SideName, number>;
  /** The side whose timeout it is. */
  timeout?: SideName;
  /** Basketball: team fouls in this period. */
  fouls?: Record<SideName, number>;
  /** American football: where the attack stands. */
  drive?: { down: number; yardsToGo: number; yardsToGoal: number };
  /** Baseball: the half-inning. */
  atBat?: {
    half: 'top' | 'bottom';
    balls: number;
    strikes: number;
    outs: number;
    /** Occupied bases, 1 to 3. */
    bases: number[];
    batterId: number;
    pitcherId: number;
    /** To this batter so far. */
    pitches: Pitch[];
  };
  /** Tennis: points won in the current game, counted 0, 1, 2, 3 and on. */
  points?: Record<SideName, number>;
}

export type Statistic =
  | 'points'
  | 'rebounds'
  | 'assists'
  | 'touchdowns'
  | 'passingYards'
  | 'rushingYards'
  | 'receivingYards'
  | 'receptions'
  | 'hits'
  | 'homeRuns'
  | 'strikeouts'
  | 'goals'
  | 'shots';

/** Counted for the box score only: nobody bets on it. */
export type Tally =
  | 'passAttempts'
  | 'completions'
  | 'passingTouchdowns'
  | 'carries'
  | 'rushingTouchdowns'
  | 'receivingTouchdowns'
  | 'kicks'
  | 'kicksMade'
  | 'shotAttempts'
  | 'shotsMade'
  | 'threePointAttempts'
  | 'threePointersMade'
  | 'turnovers'
  | 'atBats'
  | 'runsBattedIn'
  | 'walks'
  | 'timesStruckOut'
  | 'outsPitched'
  | 'hitsAllowed'
  | 'runsAllowed'
  | 'walksAllowed'
  | 'saves'
  | 'goalsAllowed';

export type PlayerStatistics = Partial<Record<Statistic | Tally, number>>;

export type Pitch = 'ball' | 'strike' | 'foul' | 'inPlay';

export interface Play {
  period: number;
  clockInSeconds?: number;
  /** Baseball: the half of the inning. */
  half?: 'top' | 'bottom';
  /** Baseball. */
  batterId?: number;
  /** Baseball: all that the batter saw; the last one ended the at-bat. */
  pitches?: Pitch[];
  /** Baseball: those with a runner on them after it. */
  bases?: number[];
  side: SideName;
  description: string;
  /** Who took part, and the statistics that the play added to. */
  players: { playerId: number; statistics: (Statistic | Tally)[] }[];
  /** American football: where the attack stood before it, and what it gained. */
  drive?: EventScore['drive'];
  yards?: number;
  /** American football: who has the ball then, and where. */
  next?: { side: SideName; drive: NonNullable<EventScore['drive']> };
  /** What the side scored with it. */
  points: number;
  /** The score after it. */
  home: number;
  away: number;
}

export type MarketStatus = 'OPEN' | 'SUSPENDED' | 'CLOSED';
export type RunnerResult = 'WINNER' | 'LOSER' | 'PUSH';

/** A whole number that every finished event yields, and on which selections are decided. */
export type Quantity =
  | {
      /** "lead" is home minus away, "lower" the smaller of both scores. */
      of: 'home' | 'away' | 'lead' | 'total' | 'lower';
      /** First and last period that count; without them the event's own score, overtime included. */
      periods?: readonly [number, number];
    }
  /** 1 when the event ends with this score, else 0. */
  | { of: 'score'; home: number; away: number }
  | { of: 'player'; playerId: number; statistic: Statistic; periods?: readonly [number, number] }
  /** What players make together; what the others make counts against them. */
  | {
      of: 'players';
      playerIds: readonly number[];
      against: readonly number[];
      statistic: Statistic;
      periods?: readonly [number, number];
    };

/** The selection wins when the quantity ends between the bounds; on a bound the bet is void. */
export interface Claim {
  quantity: Quantity;
  above?: number;
  below?: number;
}

export interface Runner {
  selectionId: number;
  name: string;
  /** 0 when the market has no line. The line of a market with `lineStep` moves. */
  handicap: number;
  status: 'ACTIVE' | 'SUSPENDED' | 'REMOVED';
  /** The model's own view, without margin. */
  probability: number;
  /** Offered decimal odds, with margin. */
  decimalOdds: number;
  /** Earlier offers, newest first, a few at most. */
  previousDecimalOdds: number[];
  /** At the runner's present handicap. For a bet taken at another line ask `resultAt`. */
  result?: RunnerResult;
  /** Of a dead heat: the part of each stake that won. */
  wonShare?: number;
  playerId?: number;
  teamId?: number;
  /** What the selection stands for, where it stands for a side. */
  side?: SideName | 'draw' | 'over' | 'under';
  /** The score that a correct-score selection names. */
  score?: Record<SideName, number>;
  /** How it is decided; absent in futures, which the competition's table decides. */
  claim?: Claim;
}

export interface Market {
  /** "734.1001": a text that no number can hold by accident. */
  marketId: string;
  eventId: number;
  marketType: string;
  marketName: string;
  status: MarketStatus;
  /** It stays open once the event is live. */
  inPlay: boolean;
  /**
   * "one": exactly one runner wins. "pairs": runners stand in pairs of which one wins, as in a list of totals.
   * "any": each runner wins or loses by itself.
   */
  winners: 'one' | 'pairs' | 'any';
  /** The market has one line, which follows the event in these steps. */
  lineStep?: number;
  runners: Runner[];
  /** World time of the last change, in milliseconds. */
  changedAt: number;
}

/** A competition's futures: the season's winner and the like. Its markets are found like those of an event. */
export interface Outright {
  /** Shares the number range of the events. */
  eventId: number;
  eventTypeId: number;
  competitionId: number;
  name: string;
  /** When the season ends and the markets settle. ISO 8601, UTC. */
  openDate: string;
  marketIds: string[];
  /** Who plays for it. */
  teams: readonly Side[];
}

export interface World {
  readonly seed: number;
  /** How many times the usual number of games there are: pages show as many times more. */
  readonly size: number;
  readonly clock: WorldClock;
  readonly competitions: ReadonlyMap<number, Competition>;
  /** Upcoming, live, and those that finished within the last day. */
  readonly events: ReadonlyMap<number, SportEvent>;
  readonly outrights: ReadonlyMap<number, Outright>;
  readonly markets: ReadonlyMap<string, Market>;
  /**
   * Opens a market beyond those that every event has, and gives the same one to whoever orders the same selections.
   * Nothing once the event is over.
   */
  orderMarket(eventId: number, draft: MarketDraft): Market | undefined;
  /** Moves the prices of a live game, as if others had bet on it. */
  stirPrices(eventId: number): void;
  /** Moves the world on; scores, prices and results follow. */
  advance(milliseconds: number): void;
  /**
   * Called after each step with the ids of the markets that changed in it. Returns a function that ends it. A long
   * `advance` reports every hour, so that a bet is settled before its market has gone.
   */
  onMarketsChanged(listener: (marketIds: string[]) => void): () => void;
}
