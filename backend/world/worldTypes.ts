/** The stand-in's sports world: what the services read. Money is in whole cents, probabilities lie between 0 and 1. */
export interface WorldClock {
  /** Milliseconds since 1970, in the world's own time. */
  now(): number;
}

export interface Player {
  playerId: number;
  name: string;
  number: number;
  position: string;
}

export interface Side {
  teamId: number;
  /** "New York Harbors"; for tennis the player's name. */
  name: string;
  shortName: string;
  abbreviation: string;
  /** "#rrggbb" */
  colour: string;
  players: Player[];
}

export interface Competition {
  competitionId: number;
  eventTypeId: number;
  name: string;
}

export type EventPhase = 'upcoming' | 'live' | 'finished';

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
  score: EventScore;
  marketIds: string[];
}

export interface EventScore {
  home: number;
  away: number;
  /** One entry for each period, quarter, inning or set played so far. */
  periods: { home: number; away: number }[];
  /** 1 for the first; 0 before the start. */
  currentPeriod: number;
  /** Play time left in the period, for the sports that count down; play time gone by in soccer. */
  clockInSeconds?: number;
  possession?: 'home' | 'away';
}

export type MarketStatus = 'OPEN' | 'SUSPENDED' | 'CLOSED';
export type RunnerResult = 'WINNER' | 'LOSER' | 'PUSH';

export interface Runner {
  selectionId: number;
  name: string;
  /** 0 when the market has no line. */
  handicap: number;
  status: 'ACTIVE' | 'SUSPENDED' | 'REMOVED';
  /** The model's own view, without margin. */
  probability: number;
  /** Offered decimal odds, with margin. */
  decimalOdds: number;
  /** Earlier offers, newest first, a few at most. */
  previousDecimalOdds: number[];
  result?: RunnerResult;
  playerId?: number;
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
  runners: Runner[];
  /** World time of the last change, in milliseconds. */
  changedAt: number;
}

export interface World {
  readonly seed: number;
  readonly clock: WorldClock;
  readonly competitions: ReadonlyMap<number, Competition>;
  readonly events: ReadonlyMap<number, SportEvent>;
  readonly markets: ReadonlyMap<string, Market>;
  /** Moves the world on; scores, prices and results follow. */
  advance(milliseconds: number): void;
  /** Called after each step with the ids of the markets that changed in it. Returns a function that ends it. */
  onMarketsChanged(listener: (marketIds: string[]) => void): () => void;
}
